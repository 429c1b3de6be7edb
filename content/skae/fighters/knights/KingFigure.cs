/*
 * Shapes the King: a broad Armour with a bearded helmet, a crown and a cloak in two parts.
 * EternalKing hands Describe to its Sculpt. The armour comes first because it makes the bones,
 * then the hem gets a bone of its own, and only then can head and cloak be hung on them. Head and
 * cloak have fixed coordinates, so they do not follow a change in Build.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Skae;

/// <summary>The tallest armour in the world, under a crown that nobody has told him to take off.</summary>
static class KingFigure
{
    static readonly Colour cloak = 0xB23A48, lining = 0x3A1A26, ermine = 0xD8CFC0, gold = 0xE0A63A, dark = 0x141C28;

    static readonly Armour armour = new()
    {
        Steel = 0x8792A2, OldSteel = 0x5A6474, Trim = 0xD09A3C, Cloth = 0xB23A48, Girth = 1.06f,
        Build = new()
        {
            Hips = 0.93f, Waist = 1.03f, Chest = 1.19f, Neck = new(0, 1.55f, 0.03f), Head = new(0, 1.61f, 0.06f),
            Shoulder = new(0.39f, 1.45f, 0), UpperArm = 0.3f, Forearm = 0.31f, ArmsSpread = 50, ArmsAtEase = 18,
            Leg = new(0.15f, 0.89f, 0), Knee = new(0.18f, 0.52f, 0.015f), Ankle = new(0.195f, 0.13f, -0.01f),
        },
    };

    public static void Describe(Sculptor s)
    {
        armour.Describe(s);
        // Lies exactly where the upper part of the cloak ends and the lower begins. Both are 0.355
        // thick there, so the cloth stays closed when the hem swings.
        s.Bone("clothHem", "cloth", new(0, 0.95f, -0.27f));
        Head(s);
        Cloak(s);
    }

    static void Head(Sculptor s)
    {
        s.Detail(0.014f, () =>
        {
            s.Ball("head", new(0, 1.76f, 0.06f), 0.155f, armour.Steel).Squashed(1, 1.3f, 1.08f).Hard(0.01f).Shining(0.5f);
            // The cheeks of his helmet come down like a beard.
            s.BothSides((_, x) => s.Strand("head", new(x * 0.1f, 1.72f, 0.14f), new(x * 0.1f, 1.56f, 0.24f), new(x * 0.03f, 1.46f, 0.22f), 0.07f, 0.014f, armour.Steel)
                .Hard(0.01f).Shining(0.5f));
            s.Ball("head", new(0, 1.71f, 0.25f), 0.1f, dark).Squashed(0.95f, 1.35f, 1.3f).Carving().Hard();
        });
        Armour.Face(s, new(0, 1.68f, 0.14f), size: 1.15f);
        s.Detail(0.01f, () =>
        {
            s.Ring("head", new(0, 1.855f, 0.05f), 0.158f, 0.032f, gold).Squashed(1, 1.3f, 1.05f).Turned(-6, 0, 4).Hard().Shining();
            for (var i = 0; i < 7; i++)
            {
                // The f matters: whole numbers would make 360 / 7 into 51, and the last gap would
                // be 54 degrees wide instead of about 51.4.
                var way = Vector3.Transform(Vector3.UnitZ, Angles.Turn(360f / 7 * i));
                // The third point is the broken one: it rises 0.09 instead of 0.26, ends blunt,
                // and has no light at its foot.
                var (foot, height) = (new Vector3(0, 1.87f, 0.05f) + way * 0.16f, i == 2 ? 0.09f : 0.26f);
                // One point is broken off.
                s.Limb("head", foot, foot + way * 0.055f + Vector3.UnitY * height, 0.034f, i == 2 ? 0.026f : 0.006f, gold).Hard().Shining();
                if (i != 2) s.Ball("head", foot + way * 0.02f - Vector3.UnitY * 0.01f, 0.026f, Armour.Light).Hard().Glowing(0.9f);
            }
        });
    }

    static void Cloak(Sculptor s)
    {
        s.Detail(0.02f, () =>
        {
            s.Limb("cloth", new(0, 1.47f, -0.14f), new(0, 0.95f, -0.27f), 0.3f, 0.355f, cloak).Squashed(1.25f, 1, 0.5f).Soft(0.02f);
            s.Limb("clothHem", new(0, 0.95f, -0.27f), new(0, 0.34f, -0.42f), 0.355f, 0.42f, cloak).Squashed(1.25f, 1, 0.5f).Soft(0.02f);
            // Hollows out both parts at once, and reaches down to 0.2, below the 0.34 of the hem,
            // so that the cloak is open underneath.
            s.Limb("cloth", new(0, 1.55f, 0.06f), new(0, 0.2f, -0.22f), 0.3f, 0.4f, lining).Squashed(1.3f, 1, 0.58f).Carving().Hard();
            // Cuts a ragged edge: notches with an odd i sit at 0.1, the others at 0.03. This holds
            // for negative i too, as -3 & 1 is 1.
            for (var i = -3; i <= 3; i++) s.Gem("clothHem", new(0.17f * i, 0.03f + 0.07f * (i & 1), -0.48f), 0.22f, cloak).Squashed(0.4f, 1.3f, 4).Carving().Hard();
        });
        s.Detail(0.016f, () =>
        {
            // Collar and clasps hang on the chest and not on the cloth, so they keep still while
            // the cloak moves.
            s.Ring("chest", new(0, 1.53f, -0.02f), 0.2f, 0.07f, ermine).Squashed(1.3f, 1, 1).Turned(12, 0, 0).Soft(0.02f);
            s.BothSides((_, x) => s.Ball("chest", new(x * 0.17f, 1.5f, 0.16f), 0.045f, gold).Hard().Shining());
        });
    }
}
