/*
 * Models one character and puts him into a scene. Bust shapes what a portrait needs and can be
 * called alone with a mood; Figure calls it without one and then adds Legs. OnRoof, Sitting and
 * Create differ only in the state they hand to InState, which joins the game's own Corwen
 * component with the body it moves. Shapes are laid down in order: bones come first because shapes
 * name them, and painting or carving works on what is already there.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Wyrmbinder.Corwen;
using static Wyrmbinder.Dialog;

namespace Content;

/// <summary>The last trapper of Rimewold: a long face between a fur cap and a fur collar, and everything on it hangs.</summary>
public static class Corwen
{
    /// <summary>
    /// Sleeves, cuffs and mittens all take their places from this one build, so they stay together
    /// when the arms are changed.
    /// </summary>
    static readonly Build build = new() { ArmsAtEase = 20 };
    /// <summary>
    /// Must stay above Features, which reads skin and hair at once: static fields are set from top
    /// to bottom.
    /// </summary>
    static readonly Colour skin = 0xDDAA88, nose = 0xD0584C, stubble = 0x9A8478, hair = 0x4E3A2C, coat = 0x743C22, fur = 0xB8A484, cap = 0x5C4A3C,
        trousers = 0x3E4A44, leather = 0x3E281A, mittens = 0x3F7A5E;

    /// <summary>
    /// The mouth at 1.418 sits between the halves of the moustache, which start at 1.464 and hang
    /// down to 1.35. Move them together.
    /// </summary>
    public static readonly Features Features = new(skin, Iris: 0x6A4A2A, Brows: hair) { Lids = 0.45f, BrowThickness = 0.014f, MouthHeight = 1.418f, MouthWidth = 0.036f };

    public static readonly Sculpt Figure = new("corwen", cell: 0.013f, triangles: 5000, s =>
    {
        Bust(s, mood: null);
        Legs(s);
    });

    /// <summary>He cowers, looks down and calls for help. The place is where his feet are.</summary>
    public static SceneObject OnRoof(Vector3 at, float yaw = 0, string name = "Corwen") => InState(at, yaw, name, States.SCARED);

    /// <summary>The place is the ground below a seat that is 0.45 m high.</summary>
    public static SceneObject Sitting(Vector3 at, float yaw = 0, string name = "Corwen") => InState(at, yaw, name, States.SIT);

    public static SceneObject Create(Vector3 at = default, float yaw = 0, string name = "Corwen") => InState(at, yaw, name, States.NONE);

    /// <summary>All of him that a portrait shows.</summary>
    public static void Bust(Sculptor s, DialogMoodTypes? mood)
    {
        build.Bones(s);
        // Made here and not in Figure, because the tail of the cap, which Bust also shapes, hangs
        // on it.
        s.Bone("cloth", "head", new(0, 1.66f, -0.18f));
        Folk.Chest(s, coat, belly: 0.15f);
        Folk.Sleeves(s, build, coat, shoulder: 0.074f, wrist: 0.058f);
        Trimmings(s);
        Folk.Head(s, skin, jowls: 0.92f);
        // Only tints the skin, so it follows the head, and comes before the face and moustache,
        // which keep their own colours.
        s.Ball("head", new(0, 1.37f, 0.08f), 0.11f, stubble).Squashed(1.2f, 0.8f, 1).Painting().Soft(0.03f);
        s.BothSides((_, x) => s.Ball("head", new(x * 0.062f, 1.508f, 0.14f), 0.024f, 0xA87878).Squashed(1.3f, 0.6f, 2).Painting().Soft(0.015f));
        Features.Show(s, mood);
        Folk.Nose(s, length: 0.06f, tip: 0.024f, skin, nose);
        s.Detail(0.007f, () => s.BothSides((_, x) =>
            s.Strand("head", new(x * 0.014f, 1.464f, 0.158f), new(x * 0.085f, 1.47f, 0.16f), new(x * 0.08f, 1.35f, 0.125f), 0.018f, 0.008f, hair).Soft(0.008f)));
        Cap(s);
    }

    /// <summary>
    /// The place and the turn belong to the outer object, and the body hangs below it at rest.
    /// </summary>
    static SceneObject InState(Vector3 at, float yaw, string name, States state)
    {
        // One animator for two holders: it sits on the body and is also given to the Corwen
        // component, so that what the component plays is seen on this model. The Talker's Idle
        // must be a key of CorwenMoves.All.
        var figure = new Animator { States = CorwenMoves.All, OverlayBones = ["chest"] };
        return new(name, at, yaw)
        {
            new Wyrmbinder.Corwen { CorwenAnimator = figure, State = state },
            new SceneObject("corwen") { new ModelView(Figure), figure, new Talker { Who = DialogPortraitTypes.CORWEN, Idle = "Corwen_Idle" }, ToolInHand.Create() },
        };
    }

    static void Trimmings(Sculptor s) => s.Detail(0.011f, () =>
    {
        s.Ring("chest", new(0, 1.27f, -0.015f), 0.115f, 0.052f, fur).Turned(14, 0, 0).Squashed(1.15f, 1, 1).Soft(0.02f);
        s.Limb("chest", new(0, 1.2f, 0.115f), new(0, 1, 0.135f), 0.032f, 0.026f, fur).Soft(0.02f);
        // Runs once for each side: the letter in side completes the bone's name, and the sign of x
        // mirrors the place.
        s.BothSides((side, x) =>
        {
            // Turned with the spread of the arm, and mirrored by x, so that the cuff sits square
            // on the sleeve.
            s.Ring("fore" + side, build.Arm(x, 0.4f), 0.05f, 0.026f, fur).Turned(0, 0, x * build.ArmsSpread).Hard();
            s.Limb("hand" + side, build.Arm(x, 0.46f), build.Arm(x, 0.53f, 0.01f), 0.048f, 0.052f, mittens).Hard();
            s.Limb("hand" + side, build.Arm(x, 0.46f, 0.01f, 0.03f), build.Arm(x, 0.5f, 0.03f, 0.07f), 0.024f, 0.022f, mittens).Hard();
        });
    });

    static void Cap(Sculptor s) => s.Detail(0.011f, () =>
    {
        s.Ball("head", new(0, 1.68f, -0.03f), 0.16f, cap).Squashed(1.02f, 0.8f, 1.02f).Soft(0.02f);
        s.Ring("head", new(0, 1.655f, -0.015f), 0.15f, 0.042f, fur).Turned(-17, 0, 0).Soft(0.012f);
        s.Ball("head", new(0, 1.53f, -0.07f), 0.13f, hair).Soft(0.012f);
        s.BothSides((_, x) => s.Limb("head", new(x * 0.168f, 1.6f, -0.01f), new(x * 0.185f, 1.45f, 0.01f), 0.062f, 0.052f, cap).Squashed(0.55f, 1, 1.1f).Soft(0.015f));
        // Begins close to the root of the cloth bone, so the tail swings from the back of the cap
        // when a clip turns that bone.
        s.Strand("cloth", new(0, 1.68f, -0.17f), new(0.02f, 1.62f, -0.3f), new(0.04f, 1.34f, -0.25f), 0.03f, 0.05f, cap).Soft(0.015f);
        // Stripes on the tail, painted after it. The boxes come forward no further than -0.3 +
        // 0.09 = -0.21, and the hair ends at -0.07 - 0.13 = -0.2, so it gets none.
        foreach (var height in (float[])[1.53f, 1.42f, 1.31f]) s.Box("cloth", new(0, height, -0.3f), new(0.12f, 0.022f, 0.09f), 0, leather).Painting().Hard();
    });

    static void Legs(Sculptor s)
    {
        // The skirt of the coat belongs half to the legs, and is cut off straight above its fur.
        s.Limb("hips", new(0, 0.9f, 0), new(0, 0.82f, 0), 0.145f, 0.16f, coat).Soft(0.03f).Squashed(1, 1, 0.9f);
        s.BothSides((side, x) => s.Limb("leg" + side, new(x * 0.06f, 0.82f, 0), new(x * 0.09f, 0.66f, 0), 0.12f, 0.135f, coat).Soft(0.05f));
        // Takes away the rounded lower ends of the coat. Trousers, shins and boots must come
        // later, or they would be cut too; the same goes for the fur painted next.
        s.Box("hips", new(0, 0.45f, 0), new(0.4f, 0.2f, 0.4f), 0, fur).Carving().Hard();
        s.Box("hips", new(0, 0.67f, 0), new(0.26f, 0.04f, 0.3f), 0, fur).Painting().Hard();
        s.Detail(0.009f, () =>
        {
            s.Ring("spine", new(0, 0.93f, 0), 0.158f, 0.02f, leather).Squashed(1, 1.3f, 0.9f).Hard();
            s.Box("spine", new(0, 0.93f, 0.155f), new(0.034f, 0.03f, 0.014f), 0.008f, 0xA8B0B8).Hard().Shining();
        });
        s.BothSides((side, x) =>
        {
            s.Limb("leg" + side, new(x * 0.09f, 0.76f, 0), new(x * 0.11f, 0.48f, 0.01f), 0.085f, 0.064f, trousers).Hard(0.01f);
            s.Limb("shin" + side, new(x * 0.11f, 0.46f, 0.01f), new(x * 0.12f, 0.14f, 0), 0.064f, 0.056f, trousers).Soft(0.03f);
            s.Limb("shin" + side, new(x * 0.115f, 0.3f, 0), new(x * 0.12f, 0.14f, 0), 0.082f, 0.072f, fur).Soft(0.01f);
            s.Limb("foot" + side, new(x * 0.12f, 0.07f, -0.02f), new(x * 0.135f, 0.062f, 0.13f), 0.072f, 0.066f, leather).Soft(0.012f);
        });
    }
}
