/*
 * Models the golem as a pile of separate stones, with glowing ice between them. Describe lays down
 * the bones first, then hangs stones, head, mortar, legs and arms on them by bone name. Stone and
 * Mortar do the shaping for the rest, and the Build supplies both the skeleton and the points
 * along the arms, so a change to its measures moves the arm stones too. The trunk, head and leg
 * stones have their places written out and must be moved by hand.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>A cairn: flat stones from wide to small, held together by ice. Two more stones are its fists.</summary>
static class GolemFigure
{
    // Warm stone, or he would be lost in the blue of his lake.
    static readonly Colour slate = 0xA8845C, granite = 0xC0A47C, basalt = 0x84603E;
    static readonly Colour ice = 0x8FD8F2, snow = 0xF1F6FC, glow = 0x7DF3FF, socket = 0x101828;

    /// <summary>
    /// Bone places for the skeleton. UpperArm and Forearm are also the distances at which Arm below
    /// changes from one bone to the next: elbow at 0.62, wrist at 1.24.
    /// </summary>
    static readonly Build build = new()
    {
        Hips = 0.95f, Waist = 1.4f, Chest = 1.95f, Neck = new(0, 2.45f, 0), Head = new(0, 2.8f, 0),
        Shoulder = new(1.05f, 2.2f, 0), UpperArm = 0.62f, Forearm = 0.62f, ArmsSpread = 60, ArmsAtEase = 30,
        Leg = new(0.52f, 0.85f, 0), Knee = new(0.55f, 0.52f, 0), Ankle = new(0.56f, 0.25f, 0),
    };

    public static void Describe(Sculptor s)
    {
        // Has to come first: all shapes below name a bone that this call makes.
        build.Bones(s);
        Stone(s, "hips", new(0.03f, 1.08f, 0), new(1.12f, 0.31f, 0.92f), (2, 10, 3), basalt);
        Stone(s, "spine", new(-0.07f, 1.66f, 0.02f), new(0.92f, 0.25f, 0.8f), (-3, 50, -4), granite);
        Stone(s, "chest", new(0.05f, 2.18f, 0), new(0.86f, 0.25f, 0.66f), (3, -12, 4), slate);
        Stone(s, "neck", new(-0.05f, 2.61f, 0), new(0.58f, 0.17f, 0.5f), (-2, 30, -5), basalt);
        Head(s);
        // Each height is the gap between two stones. The hip stone ends at 1.08 + 0.31 = 1.39 and
        // the next begins at 1.66 - 0.25 = 1.41, so the ice sits at 1.4. Move a stone and its
        // mortar must follow.
        Mortar(s, "hips", 1.4f, 0.72f);
        Mortar(s, "spine", 1.93f, 0.58f);
        Mortar(s, "chest", 2.44f, 0.4f);
        s.BothSides((side, x) =>
        {
            Stone(s, "leg" + side, new(x * 0.54f, 0.62f, 0), new(0.33f, 0.17f, 0.35f), (0, x * 25, x * 5), granite);
            Stone(s, "foot" + side, new(x * 0.58f, 0.23f, 0.08f), new(0.44f, 0.23f, 0.55f), (0, x * 12, 0), slate);
            Arm(s, side, x);
        });
    }

    // One eye, in a slit. Wanderers have gone on putting pebbles on top.
    static void Head(Sculptor s)
    {
        s.Detail(0.025f, () =>
        {
            s.Box("head", new(0, 3.02f, 0), new(0.42f, 0.25f, 0.38f), 0.21f, granite).Turned(0, 0, 3).Hard();
            // The slit is cut at 0.115 and then painted a little wider and deeper, at 0.125, so
            // that its walls are dark as well as its floor.
            s.Limb("head", new(-0.18f, 3.02f, 0.4f), new(0.18f, 3.03f, 0.4f), 0.115f, 0.115f, socket).Carving().Hard();
            s.Limb("head", new(-0.18f, 3.02f, 0.38f), new(0.18f, 3.03f, 0.38f), 0.125f, 0.125f, socket).Painting().Soft(0.02f);
        });
        // The eye reaches forward to 0.3 + 0.1 * 0.8 = 0.38, level with the front of the head, so
        // it fills the slit without bulging out of it.
        s.Detail(0.02f, () => s.Ball("head", new(0, 3.025f, 0.3f), 0.1f, glow).Squashed(1.5f, 0.85f, 0.8f).Hard().Glowing(1));
        Stone(s, "head", new(0.04f, 3.37f, 0.03f), new(0.33f, 0.1f, 0.3f), (6, 20, -7), slate);
        Stone(s, "head", new(-0.01f, 3.55f, 0), new(0.19f, 0.08f, 0.17f), (0, 60, 8), basalt);
        Stone(s, "head", new(0.02f, 3.69f, 0), new(0.1f, 0.07f, 0.09f), (0, 0, -6), granite);
    }

    /// <summary>
    /// The second argument of build.Arm is the distance from the shoulder along the arm. The
    /// glowing cores run from -0.25, inside the body, to the elbow and on to 1.25, so ice shows
    /// wherever the stones leave a gap.
    /// </summary>
    static void Arm(Sculptor s, string side, float x)
    {
        Stone(s, "arm" + side, build.Arm(x, 0.08f), new(0.28f, 0.22f, 0.3f), (0, 0, x * 60), granite, isSnowy: false);
        Stone(s, "arm" + side, build.Arm(x, 0.48f), new(0.22f, 0.14f, 0.24f), (0, 0, x * 54), basalt, isSnowy: false);
        Stone(s, "fore" + side, build.Arm(x, 0.84f), new(0.3f, 0.17f, 0.3f), (0, 0, x * 66), slate, isSnowy: false);
        Stone(s, "hand" + side, build.Arm(x, 1.5f), new(0.46f, 0.44f, 0.48f), (14, 0, x * 50), granite, isSnowy: false);
        s.Detail(0.04f, () => s.Limb("arm" + side, build.Arm(x, -0.25f), build.Arm(x, 0.62f), 0.12f, 0.12f, glow).Hard().Glowing(0.7f));
        s.Detail(0.04f, () => s.Limb("fore" + side, build.Arm(x, 0.62f), build.Arm(x, 1.25f), 0.12f, 0.16f, glow).Hard().Glowing(0.7f));
        s.Detail(0.03f, () =>
        {
            // Three ice knuckles beyond the fist, side by side. The outer two are turned by 0.24 *
            // 70, about 17 degrees, in opposite directions, so they spread.
            foreach (var ahead in (float[])[-0.24f, 0, 0.24f])
                s.Gem("hand" + side, build.Arm(x, 1.9f, 0, ahead), 0.34f, ice)
                    .Squashed(0.42f, 1, 0.42f).Turned(-ahead * 70, 0, x * 60).Hard().Shining().Glowing(0.3f);
        });
    }

    // Each is a part of its own, so that it turns as a whole; a lump on its side keeps it from being a box.
    static void Stone(Sculptor s, string bone, Vector3 at, Vector3 half, Bend turn, Colour colour, bool isSnowy = true) =>
        s.Detail(Math.Clamp(half.Y / 4, 0.02f, 0.05f), () =>
        {
            // The ball has the radius half.Y and is stretched to the other two sizes: for the hips
            // 1.12 / 0.31 makes it 3.6 times as wide as high. half.Y must therefore not be zero.
            s.Ball(bone, at, half.Y, colour)
                .Squashed(half.X / half.Y, 1.08f, half.Z / half.Y).Turned(turn.Pitch, turn.Yaw, turn.Roll).Hard(0.012f);
            s.Box(bone, at, half * 0.84f, MathF.Min(half.Y * 0.6f, 0.14f), colour).Turned(turn.Pitch, turn.Yaw + 18, turn.Roll).Hard(0.012f);
            // A ball of radius 3 would cover the whole stone, so it is OnTop that keeps the snow
            // to the upper faces.
            if (isSnowy) s.Ball(bone, at + Vector3.UnitY * half.Y, 3, snow).Painting().Soft(0.02f).OnTop(0.86f);
        });

    // The ice between two stones glows, and has dripped.
    static void Mortar(Sculptor s, string bone, float height, float radius) => s.Detail(0.035f, () =>
    {
        s.Ball(bone, new(0, height, 0), radius, glow).Squashed(1, 0.22f, 0.9f).Hard().Glowing(0.8f);
        for (var i = 0; i < 5; i++)
        {
            // Five icicles, 72 degrees apart, near the lower edge of the stone beneath. The height
            // adds to the angle, 126 degrees at 1.4 and about 174 at 1.93, so the rings do not
            // line up. Their lengths go 0.2, 0.27, 0.34 and begin again.
            var at = Vector3.Transform(new(0, height - 0.5f, radius * 1.28f), Angles.Turn(72 * i + 90 * height));
            s.Limb(bone, at, at - Vector3.UnitY * (0.2f + 0.07f * (i % 3)), 0.075f, 0.025f, ice).Hard().Shining().Glowing(0.3f);
        }
    });
}
