/*
 * Shapes the body of a burning hound for the Sculpt that is given Describe: glowing limbs first,
 * then lumps of stone set on them, all tied to the bones of Hound. The order in Describe matters,
 * since Plates and HalfOfFace ask the Sculptor with Touch where the surface lies, and need the
 * fire and the brow in place by then. Colours come from Flame, Crust and Ash, while Chimneys and
 * HasHorns change the shape, which lets AshHound make a burnt-out hound from the same steps.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Skae;

/// <summary>
/// A furnace on four legs: a fire in the shape of a hound, under lumps of crust that belong to one bone each. So it cracks
/// wherever he bends. He has the bones of a <see cref="Hound"/>, and neither fur nor ears.
/// </summary>
public sealed record Cinderhound(Flame Flame)
{
    /// <summary>
    /// What is not named here stays as in Hound. HellHound gives these to its Fighter and AshHound
    /// gets them through that, so a change reaches both.
    /// </summary>
    public static readonly Measures Measures = Hound.Measures with
    {
        Target = ("head", new(0, -0.06f, 0.24f)),
        Snout = new(0, -0.08f, 0.28f),
        Crown = new(0, 0.34f, -0.1f),
        Thickness = 0.17f,
    };

    public Colour Crust { get; init; } = 0x2C2A34;
    /// <summary>Of the crust that looks up, where ash lies.</summary>
    public Colour Ash { get; init; } = 0x5E5A68;
    /// <summary>The chimneys along his back.</summary>
    public float Chimneys { get; init; } = 1;

    public bool HasHorns { get; init; } = true;

    /// <summary>His face, for the page of a fight.</summary>
    public static Portrait Icon(string name, Sculpt figure, float height = 0.95f) =>
        new(name, figure) { Middle = new(0, 0.75f + 0.39f * height, 0.68f), Height = height, Yaw = 28, ShownAt = 80, IsInRing = true };

    public void Describe(Sculptor s)
    {
        // Goes first, because the parts that follow are tied to their bones by name.
        Hound.Bones(s);
        Fire(s);
        Back(s);
        Plates(s);
        s.BothSides((side, x) => Leg(s, side, new(x, 1, 1)));
        Head(s);
        Tail(s);
    }

    // What burns inside. All that is above the belly gets its crust.
    void Fire(Sculptor s)
    {
        // Along the trunk the gaps between one limb's end and the next one's start, 0.02 to 0.08,
        // are far smaller than the limbs are thick, so they run together though each follows its
        // own bone. A glow of 0.85 is over the 0.75 from which the shader in Coals takes a spot as
        // fully burning.
        s.Limb("hips", new(0, 0.8f, -0.46f), new(0, 0.83f, -0.22f), 0.15f, 0.145f, Flame.Body).Soft(0.05f).Glowing(0.85f);
        s.Limb("spine", new(0, 0.84f, -0.2f), new(0, 0.82f, 0.05f), 0.15f, 0.21f, Flame.Body).Soft(0.05f).Glowing(0.85f);
        s.Limb("chest", new(0, 0.82f, 0.07f), new(0, 0.85f, 0.3f), 0.24f, 0.28f, Flame.Body).Soft(0.05f).Glowing(0.85f);
        s.Limb("neck", new(0, 0.9f, 0.38f), new(0, 1.05f, 0.62f), 0.22f, 0.15f, Flame.Body).Soft(0.05f).Glowing(0.85f);
        // Stays in sight because the rings in Plates are open below: a span of 250 degrees leaves
        // 110 free, and one of 290 leaves 70.
        s.Limb("chest", new(0, 0.62f, -0.1f), new(0, 0.58f, 0.45f), 0.07f, 0.13f, Flame.Heart).Painting().Soft(0.05f).Glowing(1);
    }

    // Lumps around the trunk, from one flank over the back to the other. At the throat they close.
    void Plates(Sculptor s)
    {
        (string Bone, float Z, float Y, float Span, int Count, float Size)[] rings =
        [
            ("hips", -0.5f, 0.8f, 210, 4, 0.135f), ("hips", -0.3f, 0.82f, 230, 5, 0.125f), ("spine", -0.1f, 0.83f, 240, 5, 0.125f),
            ("chest", 0.11f, 0.83f, 250, 5, 0.155f), ("chest", 0.34f, 0.86f, 290, 6, 0.16f), ("neck", 0.54f, 1, 300, 6, 0.12f),
        ];
        // All on the bare fire, and none on another.
        var lumps = rings.SelectMany((ring, row) => Enumerable.Range(0, ring.Count).Select(i =>
        {
            // A share of the span, from -0.5 to 0.5. The sine shifts a lump by at most 0.22 of a
            // step, so neighbours keep their order and none leaves the span. For the first lump of
            // the first ring it is 0.5 / 4 - 0.5 = -0.375, or about 79 degrees of the 210 to one
            // side of the ridge.
            var place = (i + 0.5f + 0.22f * MathF.Sin(5 * i + 3 * row)) / ring.Count - 0.5f;
            var outward = Vector3.Transform(Vector3.UnitY, Angles.Rotation(0, 0, ring.Span * place));
            // Looks inwards from one metre off the ring's middle, so the lumps follow the fire
            // when its limbs change their thickness.
            var skin = s.Touch(new Vector3(0, ring.Y, ring.Z + 0.025f * MathF.Sin(4 * i + row)) + outward, -outward);
            // A lump of 0.135 gets its middle 0.089 under the skin. Up is 1 on the ridge, 0.5 at
            // 60 degrees from it, and 0 from the flanks down, where the crust stays bare.
            return (ring.Bone, At: skin - outward * ring.Size * 0.66f, ring.Size, Up: MathF.Max(outward.Y, 0));
        })).ToArray();
        // ToArray has made each Touch by now. Left lazy, the query would look for the skin between
        // one ball and the next, and meet lumps already laid.
        foreach (var (bone, at, size, up) in lumps) s.Ball(bone, at, size, Colour.Mix(Crust, Ash, up)).Hard(0.008f);
    }

    void Back(Sculptor s)
    {
        (string Bone, Vector3 At, float High)[] chimneys =
        [
            ("neck", new(0.05f, 1.08f, 0.42f), 0.2f), ("chest", new(-0.08f, 1.07f, 0.28f), 0.34f), ("chest", new(0.07f, 1.06f, 0.14f), 0.4f),
            ("spine", new(-0.05f, 1, -0.02f), 0.3f), ("spine", new(0.04f, 0.95f, -0.17f), 0.22f), ("hips", new(-0.03f, 0.92f, -0.33f), 0.15f),
        ];
        foreach (var (bone, at, high) in chimneys)
        {
            // Leans back, and away from the middle on the side where it stands. Chimneys scales
            // this whole way but not the thickness below: with 0.4 high it rises 0.4 at 1, and
            // 0.14 at the 0.35 of AshHound, just as stout.
            var top = at + new Vector3(at.X * 1.3f, high, -high * 0.62f) * Chimneys;
            s.Limb(bone, at - new Vector3(0, 0.06f, 0), top, 0.05f + 0.16f * high, 0.026f + 0.05f * high, Crust).Hard(0.01f);
            s.Ball(bone, top + new Vector3(0, 0.016f, -0.01f), 0.016f + 0.045f * high, Flame.Heart).Hard().Glowing(1);
        }
    }

    void Leg(Sculptor s, string side, Vector3 mirror)
    {
        // The offset is added before mirroring, so a positive apart leads outwards on both sides
        // and one set of numbers serves both legs.
        Vector3 At(Vector3 joint, float up = 0, float ahead = 0, float apart = 0) => (joint + new Vector3(apart, up, ahead)) * mirror;

        s.Limb("arm" + side, At(Hound.Shoulder, 0.03f), At(Hound.Elbow), 0.14f, 0.085f, Flame.Body).Soft(0.04f).Glowing(0.85f);
        s.Limb("fore" + side, At(Hound.Elbow, -0.02f), At(Hound.Wrist, 0.02f), 0.085f, 0.07f, Flame.Body).Soft(0.02f).Glowing(0.85f);
        s.Ball("arm" + side, At(Hound.Shoulder, 0.02f, -0.02f, 0.06f), 0.17f, Crust).Squashed(0.8f, 1.05f, 1).Hard(0.008f);
        s.Ball("arm" + side, At(Hound.Elbow, 0.09f, 0.04f, 0.02f), 0.1f, Crust).Squashed(1, 1.1f, 1).Hard(0.008f);
        s.Limb("fore" + side, At(Hound.Elbow, -0.06f, 0.02f), At(Hound.Wrist, 0.1f), 0.096f, 0.092f, Crust).Hard(0.008f);
        // With Y at 0 the sole lies on the ground right under the wrist, whatever the height of
        // that joint.
        Paw(s, "hand" + side, At(Hound.Wrist with { Y = 0 }, 0, 0.04f), 0.115f);

        s.Limb("leg" + side, At(Hound.Hip, -0.02f), At(Hound.Knee, 0.02f), 0.14f, 0.085f, Flame.Body).Squashed(0.8f, 1, 1).Soft(0.04f).Glowing(0.85f);
        s.Limb("shin" + side, At(Hound.Knee), At(Hound.Hock), 0.075f, 0.05f, Flame.Body).Soft(0.02f).Glowing(0.85f);
        s.Ball("leg" + side, At(Hound.Hip, -0.08f, 0.02f, 0.03f), 0.15f, Crust).Squashed(0.75f, 1.1f, 1).Hard(0.008f);
        s.Ball("shin" + side, At(Hound.Knee, -0.02f, 0.01f), 0.086f, Crust).Hard(0.008f);
        s.Limb("foot" + side, At(Hound.Hock, 0.01f, -0.01f), At(Hound.Hock, -0.2f, 0.05f), 0.062f, 0.068f, Crust).Hard(0.008f);
        Paw(s, "foot" + side, At(Hound.Hock with { Y = 0 }, 0, 0.08f), 0.09f);
    }

    // A stone with three glowing claws.
    void Paw(Sculptor s, string bone, Vector3 sole, float size)
    {
        s.Ball(bone, sole + new Vector3(0, size * 0.62f, 0), size, Crust).Squashed(1, 0.7f, 1.1f).Hard(0.008f);
        foreach (var toe in (float[])[-1, 0, 1])
        {
            // The outer toes stand back by 0.2 of the size, so the claws form an arc: at 0.115 the
            // middle one starts 0.104 ahead, the others 0.081.
            var root = sole + new Vector3(toe * size * 0.6f, size * 0.45f, size * (0.9f - 0.2f * toe * toe));
            s.Detail(0.012f, () => s.Limb(bone, root, root + new Vector3(toe * 0.01f, -size * 0.3f, size * 0.55f), size * 0.3f, size * 0.1f, Flame.Heart).Hard().Glowing(0.9f));
        }
    }

    void Head(Sculptor s)
    {
        s.Ball("head", new(0, 1.1f, 0.72f), 0.15f, Flame.Body).Soft(0.03f).Glowing(0.9f);
        // A mask of crust: brow, cheeks, and a muzzle like an anvil.
        s.Ball("head", new(0, 1.17f, 0.7f), 0.165f, Crust).Squashed(1.1f, 0.72f, 1.05f).Hard(0.01f);
        s.Limb("head", new(0, 1.135f, 0.8f), new(0, 1.09f, 1.0f), 0.115f, 0.095f, Crust).Squashed(1.1f, 0.72f, 1).Hard(0.012f);
        s.Detail(0.011f, () =>
        {
            // The oven door.
            s.Limb("jaw", new(0, 0.985f, 0.76f), new(0, 0.96f, 0.98f), 0.115f, 0.1f, Crust).Squashed(1.15f, 0.55f, 1).Hard(0.01f);
            // Lies 0.035 above the crust of the jaw and is narrower, so a rim of stone is left
            // around it. Both hang on the same bone, and the fire moves with the mouth.
            s.Limb("jaw", new(0, 1.02f, 0.78f), new(0, 0.995f, 0.98f), 0.085f, 0.07f, Flame.Heart).Squashed(1.15f, 0.5f, 1).Hard().Glowing(1);
        });
        s.BothSides((_, x) => HalfOfFace(s, x));
    }

    void HalfOfFace(Sculptor s, float x)
    {
        s.Detail(0.011f, () =>
        {
            // The teeth belong to the jaw and not to the head, so they go down with it when he
            // opens his mouth.
            s.Limb("jaw", new(x * 0.085f, 0.985f, 0.95f), new(x * 0.105f, 1.1f, 0.99f), 0.026f, 0.006f, 0xE8DCC8).Hard();
            s.Limb("jaw", new(x * 0.1f, 0.99f, 0.85f), new(x * 0.115f, 1.06f, 0.87f), 0.02f, 0.006f, 0xE8DCC8).Hard();
        });
        // Comes from far ahead, at z = 2, and stops at the front of the mask. Eye and brow are
        // both placed from this spot, so they move along when the mask is reshaped.
        var eye = s.Touch(new(x * 0.085f, 1.185f, 2), -Vector3.UnitZ);
        s.Detail(0.006f, () =>
        {
            s.Limb("head", eye + new Vector3(-x * 0.03f, -0.014f, 0.004f), eye + new Vector3(x * 0.038f, 0.016f, -0.028f), 0.021f, 0.014f, Flame.Heart).Hard().Glowing(1);
        });
        // Rises outwards more steeply than the eye and begins 0.022 ahead of it, as a ledge that
        // overhangs the inner corner.
        s.Limb("head", eye + new Vector3(-x * 0.045f, 0.012f, 0.022f), eye + new Vector3(x * 0.06f, 0.062f, -0.05f), 0.03f, 0.026f, Crust).Hard(0.01f);
        // Whatever is added below this is left out on a hound without horns.
        if (!HasHorns) return;
        // Like a bull's, with a glow at the tips.
        var root = new Vector3(x * 0.1f, 1.23f, 0.64f);
        s.Strand("head", root, root + new Vector3(x * 0.26f, 0.02f, -0.02f), root + new Vector3(x * 0.27f, 0.24f, 0.1f), 0.062f, 0.02f, Ash).Hard(0.01f);
        // Repeats the end of the strand with a little more height, so both must be changed
        // together.
        s.Ball("head", root + new Vector3(x * 0.27f, 0.245f, 0.102f), 0.024f, Flame.Heart).Hard().Glowing(1);
    }

    void Tail(Sculptor s)
    {
        s.Strand("tail", new(0, 0.88f, -0.56f), new(0, 0.93f, -0.72f), new(0, 0.72f, -0.86f), 0.055f, 0.034f, Crust).Hard(0.01f);
        // Starts at the very point and thickness where the first strand ends, 0.034, so that no
        // step shows where the bones change.
        s.Strand("tailTip", new(0, 0.72f, -0.86f), new(0, 0.58f, -0.98f), new(0, 0.58f, -1.14f), 0.034f, 0.026f, Crust).Hard(0.01f);
        s.Ball("tailTip", new(0, 0.6f, -1.18f), 0.075f, Flame.Heart).Squashed(1, 1, 1.25f).Hard().Glowing(1);
    }
}
