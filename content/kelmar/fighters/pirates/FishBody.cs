/*
 * Holds what the fish folk have in common: joints, measures, and the shapes of limbs, belt, fins,
 * tail and eyes. A figure calls Bones first, with its own jaw and eye, and then hangs the other
 * parts on those bones, adding a head and clothes of its own. Paired parts are written once and
 * run through BothSides, which gives the ending of the bone's name and a sign x that mirrors the
 * shape. Nothing is remembered between calls.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Kelmar;

/// <summary>A fish that has learnt to walk upright and is proud of its boots. Heads, fins and clothes are each one's own.</summary>
public static class FishBody
{
    static readonly Colour white = 0xFBF7EC, black = 0x17131A, brass = 0xE0A934, sole = 0x2A1A12;

    /// <summary>
    /// The arms in Limbs follow these numbers through Build.Arm, but the legs repeat them by hand:
    /// 0.075 and 0.42 for the hip, 0.095 for the knee, 0.1 for the ankle. Whoever moves a leg joint
    /// must move the shapes in Limbs too.
    /// </summary>
    public static readonly Build Build = new()
    {
        Hips = 0.44f, Waist = 0.51f, Chest = 0.59f, Neck = new(0, 0.7f, 0), Head = new(0, 0.76f, 0.03f),
        Shoulder = new(0.165f, 0.66f, 0), UpperArm = 0.17f, Forearm = 0.18f, ArmsAtEase = 22,
        Leg = new(0.075f, 0.42f, 0), Knee = new(0.095f, 0.25f, 0.02f), Ankle = new(0.1f, 0.08f, -0.01f),
    };

    /// <summary>
    /// Made for one with a cutlass in his right hand. Those who hold something else, or have a
    /// longer snout, replace single values by "with", as Corsair and Deckhands do.
    /// </summary>
    public static readonly Measures Measures = new()
    {
        Target = ("chest", new(0, 0.12f, 0.16f)),
        Fist = PirateArms.CutlassPoint, LeftFist = new(0, -0.1f, 0), Snout = new(0, 0.08f, 0.28f), Crown = new(0, 0.5f, 0), Thickness = 0.12f,
    };

    public static Portrait Icon(string name, Sculpt figure) =>
        new(name, figure) { Middle = new(0, 0.98f, 0.05f), Height = 0.95f, ShownAt = 80, IsInRing = true };

    /// <summary>With a jaw, lids that close and frown, and a tail that curls up behind.</summary>
    public static void Bones(Sculptor s, Vector3 jaw, Vector3 eye)
    {
        // The jaw and the lids hang on "head" and the tail on "hips", so these must be there
        // first.
        Build.Bones(s);
        s.Bone("jaw", "head", jaw);
        s.BothSides((side, x) => s.Bone("lid" + side, "head", eye with { X = x * eye.X }));
        s.Bone("tail", "hips", new(0, 0.46f, -0.12f));
        s.Bone("tailTip", "tail", new(0, 0.5f, -0.32f));
    }

    /// <summary>From the belt down, and the arms. Boots are always the best that he could steal.</summary>
    public static void Limbs(Sculptor s, Colour sleeve, Colour skin, Colour breeches, Colour boots) => s.BothSides((side, x) =>
    {
        // The sleeve ends at 0.17, which is UpperArm, and the bare forearm starts just past it on
        // a bone of its own, so that the arm bends between the two.
        s.Limb("arm" + side, Build.Arm(x, 0), Build.Arm(x, 0.17f), 0.056f, 0.05f, sleeve).Soft(0.03f);
        s.Limb("fore" + side, Build.Arm(x, 0.18f), Build.Arm(x, 0.31f), 0.038f, 0.04f, skin).Soft(0.02f);
        Build.Hand(s, side, x, 0.26f, skin);
        s.Limb("leg" + side, new(x * 0.075f, 0.42f, 0), new(x * 0.095f, 0.27f, 0.02f), 0.078f, 0.066f, breeches).Soft(0.02f);
        s.Limb("shin" + side, new(x * 0.095f, 0.22f, 0.015f), new(x * 0.1f, 0.09f, -0.01f), 0.056f, 0.054f, boots).Soft(0.012f);
        s.Limb("foot" + side, new(x * 0.1f, 0.064f, -0.02f), new(x * 0.115f, 0.062f, 0.12f), 0.06f, 0.07f, boots).Soft(0.025f);
        // Makes the sole flat. The top of the box is at -0.08 + 0.08 = 0, the ground, while the
        // round toe would reach 0.062 - 0.07 = -0.008, below it.
        s.Box("foot" + side, new(x * 0.11f, -0.08f, 0.05f), new(0.12f, 0.08f, 0.2f), 0, sole).Carving().Hard();
        // The cuff of the boot, wide enough to hide the knee, where the breeches stop at 0.27 and
        // the boot begins only at 0.22.
        s.Detail(0.01f, () => s.Limb("shin" + side, new(x * 0.095f, 0.27f, 0.02f), new(x * 0.096f, 0.2f, 0.015f), 0.09f, 0.07f, Colour.Mix(boots, sole, 0.35f)).Soft(0.01f));
    });

    public static void Belt(Sculptor s, float radius, Colour leather) => s.Detail(0.01f, () =>
    {
        s.Ring("hips", new(0, 0.465f, 0.005f), radius, 0.022f, leather).Squashed(1, 1.4f, 1).Hard();
        // The buckle moves out with the belt: a radius of 0.148 puts it at z 0.164.
        s.Box("hips", new(0, 0.465f, radius + 0.016f), new(0.045f, 0.036f, 0.014f), 0.01f, brass).Hard().Shining();
    });

    /// <summary>Rays with skin between them: each from a point of the body to its tip.</summary>
    public static void Fin(Sculptor s, string bone, Colour colour, Vector3 thin, params (Vector3 From, Vector3 To)[] rays) => s.Detail(0.009f, () =>
    {
        // There is no shape for the skin: the rays are soft enough to flow together where they lie
        // close, and rays set too far apart would stay single spikes. The smallest number in thin
        // tells which way the fin is flat, x for a sail, z for one at the side.
        foreach (var (from, to) in rays) s.Limb(bone, from, to, 0.065f, 0.024f, colour).Squashed(thin.X, thin.Y, thin.Z).Soft(0.04f);
    });

    /// <summary>Gold on the shoulders.</summary>
    public static void Epaulettes(Sculptor s, float size) => s.BothSides((side, x) => s.Detail(0.01f, () =>
        s.Ball("arm" + side, Build.Arm(x, 0) + new Vector3(x * 0.015f, 0.035f, 0), size, brass).Squashed(1.1f, 0.42f, 1.05f).Turned(0, 0, x * -24).Hard().Shining()));

    /// <summary>It forks at the height of his shoulders, where one sees it behind him.</summary>
    public static void Tail(Sculptor s, Colour skin, Colour fin)
    {
        s.Limb("tail", new(0, 0.48f, -0.06f), new(0, 0.5f, -0.28f), 0.11f, 0.055f, skin).Soft(0.05f);
        s.Limb("tailTip", new(0, 0.5f, -0.29f), new(0, 0.6f, -0.38f), 0.052f, 0.035f, skin).Soft(0.03f);
        var root = new Vector3(0, 0.59f, -0.38f);
        // All rays start from one root. Their tips sink from 0.88 at the outside to 0.76 near the
        // middle, and that makes the fork.
        s.BothSides((_, x) => Fin(s, "tailTip", fin, new(1, 1, 0.4f),
            (root, new(x * 0.37f, 0.88f, -0.47f)), (root, new(x * 0.27f, 0.86f, -0.46f)),
            (root, new(x * 0.17f, 0.81f, -0.44f)), (root, new(x * 0.06f, 0.76f, -0.42f))));
    }

    /// <summary>Bulging eyes, each in a lid that is a shell around it.</summary>
    public static void Eyes(Sculptor s, Vector3 at, float size, Colour iris, Colour lid) => s.BothSides((side, x) =>
    {
        var middle = at with { X = x * at.X };
        // The fineness goes with the size, so that a small eye is as round as a big one: 0.052
        // gives 0.0036.
        s.Detail(size * 0.07f, () =>
        {
            s.Ball("head", middle, size, white).Hard(0.001f).Shining();
            // Each layer comes out a little further than the last, or it would be hidden. In eye
            // sizes the white ends at 1, the iris at 0.5 + 0.7 * 0.85 = 1.095, and the pupil at
            // 1.03 + 0.32 * 0.4 = 1.158. Both are turned by the same 16 degrees as Out, so that
            // they lie flat on the ball.
            s.Ball("head", middle + Out(0.5f), size * 0.7f, iris).Turned(0, x * 16, 0).Squashed(1, 1, 0.85f).Hard(0.001f).Shining();
            s.Ball("head", middle + Out(1.03f), size * 0.32f, black).Turned(0, x * 16, 0).Squashed(1, 1.15f, 0.4f).Hard(0.001f).Shining();
            // The shift is not multiplied by x, so the glint sits on the same side in both eyes,
            // as from one light.
            s.Ball("head", middle + Out(1.12f) + new Vector3(0.14f, 0.14f, 0) * size, size * 0.11f, white).Hard(0.001f).Glowing();
        });
        s.Detail(size * 0.1f, () =>
        {
            s.Ball("lid" + side, middle, size * 1.16f, lid).Hard(0.001f);
            var up = Vector3.Transform(Vector3.UnitY, Angles.Rotation(LidsAtRest, 0));
            // The box lies 1.5 sizes below the middle and reaches 1.5 sizes up again, so its face
            // goes right through the middle and leaves half a shell. Its centre is moved along the
            // tilted up, for a tilt of the box alone would shift the cut. The lid has a Detail
            // apart from the eyeball, which must not be cut.
            s.Box("lid" + side, middle - up * size * 1.5f, new(size * 1.5f), 0, lid).Turned(LidsAtRest, 0, 0).Carving().Hard(0.001f);
        });

        Vector3 Out(float far) => Vector3.Transform(new(0, 0, size * far), Angles.Rotation(0, x * 16));
    });

    // They are sculpted half way up.
    const float LidsAtRest = -28;
}
