using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>The hero: a young man with a friendly face, a blue tunic and more courage than armour.</summary>
public static partial class Jory
{
    static readonly Build build = new();
    static readonly Colour skin = 0xE8A77E, blush = 0xD87A62, hair = 0x5A3018, tunic = 0x1F58A8, trim = 0xD9A02E,
        trousers = 0x40342F, leather = 0x6B3D20, darkLeather = 0x41251A, steel = 0x8D9AAC, scarf = 0xB83228;

    public static readonly Sculpt Figure = new("jory", cell: 0.012f, triangles: 6000, s =>
    {
        build.Bones(s);
        s.Bone("cloth", "chest", new(0, 1.25f, -0.1f));
        Mien.Bones(s, browsEnd: new(0.098f, 1.609f, 0.12f), mouth: 1.44f);
        Body(s);
        Legs(s);
        Arms(s);
        Head(s);
        Hair(s);
        Mien.Features(s, eye: new(0.06f, 1.547f, 0.12f), eyeSize: 0.039f, mouth: 1.44f, skin, lips: 0x8C3B33);
    });

    static readonly AnimatorStates moves = WhoRuns(JoryRuns.Strides);
    /// <summary>All that he does, for as long as his left leg hurts.</summary>
    internal static readonly AnimatorStates Limping = WhoRuns(JoryRuns.Limps);

    static AnimatorStates WhoRuns(Motion strides) => new AnimatorStates
    {
        [Gestures.Grieve.Name] = Gestures.Grieve,
        [Gestures.Mourn.Name] = Gestures.Mourn,
        ["Pla_idle"] = Human.Idle,
        ["Pla_guard"] = Human.Guard,
        ["Pla_walk"] = Motion.Loop(JoryRuns.Steps, "Pla_walk"),
        ["Pla_run"] = Motion.Loop(strides, "Pla_run"),
        ["Pla_settle"] = new(Motion.Once(Running.Settles, "Pla_settle")) { Then = "Pla_idle_simple" },
        ["Pla_idle_simple"] = new(Human.Idle) { After = { ["Pla_run"] = "Pla_settle" } },
        ["Pla_wave"] = new(Gestures.Wave) { Then = "Pla_idle_simple" },
        // While somebody else is played, he waits to be found.
        ["Pla_idle_cutscene"] = new(Gestures.Wave) { Then = "Pla_idle_cutscene" },
        ["Pla_happy_raise_sword"] = new(Motion.Once(Swordplay.Cheer.Motion)) { Then = "Pla_idle_simple" },
    }.With(
    [
        .. Swordplay.All, .. Defence.All, .. Finishing.All,
        .. FlyingCut.All, .. Weaving.All, .. Carried.All,
        .. Swimming.All, .. Holding.All,
    ]).WithTalk(hasMien: true).WithCrafts();

    /// <summary>Jory with his sword and shield in hand.</summary>
    public static SceneObject Create(string name, Vector3 at = default, float yaw = 0, string? begins = null) => new(name, at, yaw)
    {
        new ModelView(Figure),
        new Animator { States = moves, Begins = begins, OverlayBones = ["chest"] },
        new Talker { Who = Wyrmbinder.Dialog.DialogPortraitTypes.JORY },
        new FreeHands(),
        new SceneObject("handR") { new OnBone("handR"), new SceneObject("Sword", at: new(-0.03f, -0.1f, 0.01f)) { new ModelView(Weapons.Sword) } },
        new SceneObject("foreL") { new OnBone("foreL"), new SceneObject("Shield", at: new(-0.05f, -0.12f, 0)) { new ModelView(Weapons.Shield) } },
        OnHisBack.Create(), ToolInHand.Create(),
    };

    /// <summary>The same with all that on his back, for a picture in which nobody fights and he himself is not seen.</summary>
    public static SceneObject AtPeace(string name, Vector3 at = default, float yaw = 0, string? begins = null)
    {
        var jory = Create(name, at, yaw, begins);
        jory.Add(new Double());
        foreach (var (part, isThere) in ((string, bool)[])[("handR/Sword", false), ("foreL/Shield", false), ("chest/Scabbard", false), ("chest/Arms", true)])
            jory.Child(part)!.SetActive(isThere);
        return jory;
    }

    static void Body(Sculptor s)
    {
        s.Limb("spine", new(0, 0.95f, 0), new(0, 1.06f, 0), 0.108f, 0.128f, tunic).Soft(0.05f).Squashed(1, 1, 0.85f);
        s.Limb("chest", new(-0.085f, 1.16f, 0), new(0.085f, 1.16f, 0), 0.13f, 0.13f, tunic).Soft(0.07f).Squashed(1, 1, 0.88f);
        // The tunic's skirt belongs half to the legs, and is cut off straight.
        s.Limb("hips", new(0, 0.91f, 0), new(0, 0.8f, 0), 0.115f, 0.15f, tunic).Soft(0.03f).Squashed(1, 1, 0.88f);
        s.BothSides((side, x) => s.Limb("leg" + side, new(x * 0.06f, 0.82f, 0), new(x * 0.085f, 0.7f, 0), 0.11f, 0.125f, tunic).Soft(0.05f));
        s.Box("hips", new(0, 0.52f, 0), new(0.4f, 0.2f, 0.4f), 0, tunic).Carving().Hard();

        s.Detail(0.008f, () =>
        {
            s.Ring("spine", new(0, 0.925f, 0), 0.117f, 0.02f, trim).Squashed(1, 1.3f, 0.87f).Hard().Shining(0.4f);
            s.Box("spine", new(0, 0.925f, 0.118f), new(0.036f, 0.032f, 0.014f), 0.008f, trim).Hard().Shining();
            // The strap that carries the scabbard.
            s.Ring("chest", new(0, 1.1f, 0), 0.162f, 0.014f, darkLeather).Squashed(1.1f, 1.8f, 0.83f).Turned(0, 0, 42).Hard();
        });
        s.Detail(0.01f, () =>
        {
            s.Ring("chest", new(0, 1.275f, -0.005f), 0.078f, 0.038f, scarf).Turned(10, 0, 0).Soft(0.01f);
            s.Strand("cloth", new(0.05f, 1.25f, -0.09f), new(0.09f, 1.2f, -0.16f), new(0.1f, 0.98f, -0.18f), 0.025f, 0.045f, scarf).Soft(0.015f).Squashed(1, 1, 0.6f);
            s.Strand("cloth", new(0.02f, 1.25f, -0.09f), new(0.02f, 1.2f, -0.16f), new(0, 1.05f, -0.17f), 0.025f, 0.04f, scarf).Soft(0.015f).Squashed(1, 1, 0.6f);
        });
    }

    static void Legs(Sculptor s) => s.BothSides((side, x) =>
    {
        s.Limb("leg" + side, new(x * 0.085f, 0.78f, 0), new(x * 0.11f, 0.48f, 0.01f), 0.086f, 0.066f, trousers).Hard(0.01f);
        s.Limb("shin" + side, new(x * 0.11f, 0.46f, 0.01f), new(x * 0.12f, 0.14f, 0), 0.066f, 0.056f, trousers).Soft(0.03f);
        // High boots with a turned-down cuff.
        s.Limb("shin" + side, new(x * 0.113f, 0.33f, 0.005f), new(x * 0.12f, 0.13f, 0), 0.073f, 0.062f, leather).Soft(0.01f);
        s.Limb("foot" + side, new(x * 0.12f, 0.075f, -0.02f), new(x * 0.13f, 0.065f, 0.11f), 0.072f, 0.066f, leather).Soft(0.03f);
        s.Box("foot" + side, new(x * 0.125f, -0.08f, 0.05f), new(0.2f, 0.08f, 0.3f), 0, darkLeather).Carving().Hard();
        s.Detail(0.01f, () => s.Limb("shin" + side, new(x * 0.112f, 0.38f, 0.005f), new(x * 0.113f, 0.33f, 0.005f), 0.085f, 0.076f, darkLeather).Squashed(1, 0.8f, 1).Soft(0.01f));
    });

    static void Arms(Sculptor s) => s.BothSides((side, x) =>
    {
        s.Limb("arm" + side, build.Arm(x, 0), build.Arm(x, 0.21f), 0.068f, 0.056f, tunic).Soft(0.05f);
        s.Limb("fore" + side, build.Arm(x, 0.22f), build.Arm(x, 0.42f), 0.056f, 0.046f, tunic).Soft(0.02f);
        s.Detail(0.01f, () =>
        {
            s.Limb("fore" + side, build.Arm(x, 0.28f), build.Arm(x, 0.41f), 0.063f, 0.054f, leather).Soft(0.01f);
            s.Limb("fore" + side, build.Arm(x, 0.265f), build.Arm(x, 0.275f), 0.07f, 0.07f, darkLeather).Soft(0.01f);
        });
        build.Hand(s, side, x, 0.25f, skin);
        s.Detail(0.009f, () =>
        {
            var slope = x * -38;
            s.Ball("arm" + side, build.Arm(x, 0.075f) + new Vector3(x * 0.01f, 0.01f, 0), 0.088f, steel).Squashed(1.05f, 0.8f, 1).Turned(0, 0, slope).Hard().Shining();
            s.Ball("arm" + side, build.Arm(x, 0.02f) + new Vector3(x * 0.005f, 0.03f, 0), 0.1f, steel).Squashed(1.12f, 0.66f, 1.08f).Turned(0, 0, slope).Hard().Shining();
            s.Ring("arm" + side, build.Arm(x, 0.03f) + new Vector3(x * 0.004f, 0.022f, 0), 0.105f, 0.009f, trim).Squashed(1.12f, 1, 1.08f).Turned(0, 0, slope).Hard().Shining();
        });
    });

    static void Skull(Sculptor s)
    {
        s.Limb("neck", new(0, 1.23f, -0.02f), new(0, 1.42f, -0.015f), 0.052f, 0.046f, skin).Soft(0.03f);
        s.Ball("head", new(0, 1.57f, -0.005f), 0.16f, skin).Squashed(0.97f, 1, 1).Soft(0.015f);
        s.Limb("head", new(0, 1.49f, 0.035f), new(0, 1.435f, 0.06f), 0.12f, 0.08f, skin).Soft(0.04f);
        s.Ball("head", new(0, 1.405f, 0.095f), 0.036f, skin).Soft(0.05f);
        s.BothSides((_, x) =>
        {
            s.Ball("head", new(x * 0.068f, 1.48f, 0.09f), 0.048f, skin).Soft(0.05f);
            s.Ball("head", new(x * 0.16f, 1.52f, -0.005f), 0.04f, skin).Squashed(0.5f, 1, 0.7f).Turned(0, x * -20, 0).Soft(0.015f);
            s.Ball("head", new(x * 0.092f, 1.468f, 0.13f), 0.028f, blush).Painting().Soft(0.05f);
        });
        s.Ball("head", new(0, 1.503f, 0.162f), 0.021f, skin).Soft(0.03f);
    }

    static void Head(Sculptor s)
    {
        Skull(s);
        Face.Eyes(s, apart: 0.06f, height: 1.547f, size: 0.039f, iris: 0x2F66A0, skin);
        Face.Brows(s, apart: 0.064f, height: 1.612f, halfLength: 0.034f, tilt: 5, thickness: 0.0105f, hair, moves: true);
        Face.Mouth(s, height: 1.44f, halfWidth: 0.04f, smile: 0.011f, thickness: 0.006f, lips: 0x8C3B33, bone: "smile");
    }

    static void Hair(Sculptor s) => s.Detail(0.01f, () =>
    {
        s.Ball("head", new(0, 1.59f, -0.025f), 0.168f, hair).Soft(0.03f);
        s.Ball("head", new(0, 1.51f, 0.17f), 0.145f, hair).Squashed(1.1f, 1.1f, 0.9f).Carving().Soft(0.03f);
        // Broad tufts from the crown to the neck.
        for (var i = -2; i <= 2; i++) Tuft(i * 36 + 8, 1.62f, i % 2 == 0 ? 1.44f : 1.46f, 0.07f);
        for (var i = -1; i <= 1; i++) Tuft(i * 48 - 14, 1.7f, 1.53f, 0.08f);
        // Swept to one side, with the lock that never stays where it was combed.
        s.Strand("head", new(-0.08f, 1.69f, 0.03f), new(0.03f, 1.8f, 0.17f), new(0.155f, 1.61f, 0.1f), 0.07f, 0.016f, hair).Soft(0.02f);
        s.Strand("head", new(-0.06f, 1.7f, -0.03f), new(0.07f, 1.81f, 0.03f), new(0.185f, 1.62f, 0.01f), 0.075f, 0.016f, hair).Soft(0.02f);
        s.Strand("head", new(-0.04f, 1.69f, 0.02f), new(-0.13f, 1.76f, 0.12f), new(-0.165f, 1.57f, 0.08f), 0.06f, 0.014f, hair).Soft(0.02f);
        s.Strand("head", new(-0.03f, 1.71f, 0.09f), new(0, 1.79f, 0.22f), new(0.04f, 1.64f, 0.18f), 0.038f, 0.009f, hair).Soft(0.01f);

        void Tuft(float around, float from, float to, float thickness)
        {
            var back = Angles.Rotation(0, 180 + around);
            Vector3 Out(float y, float away) => Vector3.Transform(new(0, 0, away), back) + new Vector3(0, y, -0.02f);
            s.Strand("head", Out(from, 0.08f), Out((from + to) / 2 - 0.02f, 0.18f), Out(to, 0.135f), thickness, 0.01f, hair).Soft(0.025f);
        }
    });
}
