using System.Numerics;
using Engine;
using Workshop;

namespace Content.Skae;

/// <summary>What the knights were buried with. Grips are at the origin, and point along z; the shield faces away from a left forearm.</summary>
static class KnightArms
{
    static readonly Colour blade = 0xA4B2C2, notch = 0x6E7886, grip = 0x3A2A22, trim = 0xC2954A, wood = 0x6B4A30, field = 0x5796A6, sun = 0xE6D3A4;

    /// <summary>From the right wrist of whoever holds them.</summary>
    public static readonly Vector3 SwordsPoint = Held(0.95f), SpearsPoint = Held(1.1f), GreatSwordsPoint = Held(1.42f);

    /// <summary>Broad and short, with a bite out of it.</summary>
    public static readonly Sculpt Sword = new("knight-sword", cell: 0.009f, triangles: 500, s =>
    {
        Hilt(s, 0.15f);
        s.Detail(0.008f, () =>
        {
            s.Limb("root", new(0, 0, 0.1f), new(0, 0, 0.78f), 0.058f, 0.05f, blade).Squashed(0.24f, 1, 1).Hard().Shining(0.8f);
            s.Limb("root", new(0, 0, 0.78f), new(0, 0, 0.96f), 0.05f, 0.008f, blade).Squashed(0.24f, 1, 1).Hard().Shining(0.8f);
            s.Gem("root", new(0, -0.062f, 0.52f), 0.034f, notch).Squashed(3, 1, 1).Carving().Hard();
        });
    });

    /// <summary>As tall as a cottage door. The King's hand makes it look like a sword.</summary>
    public static readonly Sculpt GreatSword = new("great-sword", cell: 0.012f, triangles: 900, s =>
    {
        Hilt(s, 0.24f);
        s.Detail(0.01f, () =>
        {
            s.Limb("root", new(0, 0, 0.1f), new(0, 0, 1.14f), 0.085f, 0.1f, blade).Squashed(0.2f, 1, 1).Hard().Shining(0.8f);
            s.Limb("root", new(0, 0, 1.14f), new(0, 0, 1.42f), 0.1f, 0.012f, blade).Squashed(0.2f, 1, 1).Hard().Shining(0.8f);
            s.Gem("root", new(0, 0.1f, 0.66f), 0.045f, notch).Squashed(3, 1, 1).Carving().Hard();
            s.Gem("root", new(0, -0.1f, 0.95f), 0.038f, notch).Squashed(3, 1, 1).Carving().Hard();
        });
        // Somebody's name, worn away but still alight.
        s.Detail(0.009f, () => s.Limb("root", new(0, 0, 0.2f), new(0, 0, 0.98f), 0.016f, 0.012f, Armour.Light).Squashed(1.6f, 1, 1).Hard().Glowing(0.9f));
    });

    public static readonly Sculpt Spear = new("knight-spear", cell: 0.01f, triangles: 420, s =>
    {
        s.Limb("root", new(0, 0, -0.75f), new(0, 0, 0.78f), 0.017f, 0.019f, wood).Hard();
        s.Limb("root", new(0, 0, 0.7f), new(0, 0, 0.8f), 0.028f, 0.026f, trim).Hard().Shining();
        s.Detail(0.008f, () =>
        {
            s.Limb("root", new(0, 0, 0.86f), new(0, 0, 1.12f), 0.062f, 0.006f, blade).Squashed(0.24f, 1, 1).Hard().Shining(0.8f);
            s.BothSides((_, y) => s.Limb("root", new(0, 0, 0.78f), new(0, y * 0.1f, 0.87f), 0.018f, 0.008f, blade).Hard().Shining());
        });
    });

    /// <summary>Tall enough to hide behind. Its top is at +z, where a bent arm holds it upright.</summary>
    public static readonly Sculpt Shield = new("knight-shield", cell: 0.014f, triangles: 1100, s =>
    {
        Plate(s, 1.18f, 0, trim, shine: 0.7f);
        Plate(s, 1.07f, -0.022f, field, shine: 0.25f);
        // Half of a sun: the other half was somebody's axe.
        s.Detail(0.011f, () =>
        {
            s.Ball("root", new(-0.105f, 0, 0.02f), 0.105f, sun).Squashed(0.25f, 1, 1).Hard().Shining(0.4f);
            for (var ray = 0; ray < 8; ray++)
            {
                var way = Vector3.Transform(Vector3.UnitY, Angles.Rotation(45 * ray + 22, 0, 0));
                s.Limb("root", new Vector3(-0.098f, 0, 0.02f) + way * 0.13f, new Vector3(-0.085f, 0, 0.02f) + way * 0.2f, 0.02f, 0.008f, sun).Hard().Shining(0.4f);
            }
        });
    });

    /// <summary>Puts one into a knight's hand.</summary>
    public static SceneObject Give(SceneObject body, Sculpt arm)
    {
        var held = body.Place("handR", new(-0.03f, -0.1f, 0.01f));
        held.Add(new ModelView(arm));
        return held;
    }

    public static void GiveShield(SceneObject body) => body.Place("foreL", new(-0.09f, -0.14f, 0)).Add(new ModelView(Shield));

    /// <summary>A sword upright in the ground, for a statue to lean on.</summary>
    public static void Plant(Sculptor s, Vector3 at)
    {
        s.Bone("planted", null, at);
        s.Detail(0.016f, () => s.Limb("planted", at - Vector3.UnitY * 0.05f, at + Vector3.UnitY * 0.8f, 0.04f, 0.056f, blade).Squashed(1, 1, 0.35f).Hard().Shining(0.8f));
        s.Detail(0.016f, () =>
        {
            s.Limb("planted", at + new Vector3(-0.15f, 0.84f, 0), at + new Vector3(0.15f, 0.84f, 0), 0.026f, 0.026f, trim).Hard().Shining();
            s.Limb("planted", at + Vector3.UnitY * 0.84f, at + Vector3.UnitY * 1.08f, 0.024f, 0.036f, trim).Hard().Shining();
        });
    }

    static Vector3 Held(float point) => new(-0.03f, -0.1f, point);

    static void Hilt(Sculptor s, float guard)
    {
        s.Limb("root", new(0, 0, -0.1f), new(0, 0, 0.07f), 0.021f, 0.022f, grip).Hard();
        s.Ball("root", new(0, 0, -0.13f), 0.038f, trim).Hard().Shining();
        s.Strand("root", new(0, -guard, 0.12f), new(0, 0, 0.04f), new(0, guard, 0.12f), 0.022f, 0.022f, trim).Hard().Shining();
    }

    // Bowed, broad at the top, with a point below and a piece missing.
    static void Plate(Sculptor s, float size, float ahead, Colour colour, float shine) => s.Detail(0.013f, () =>
    {
        s.Box("root", new(-0.05f + ahead, 0, 0.14f), new(0.026f, 0.27f * size, 0.25f * size), 0.02f, colour).Hard(0.01f).Shining(shine);
        s.Gem("root", new(-0.05f + ahead, 0, -0.1f), 0.36f * size, colour).Squashed(0.085f, 0.95f, 1.05f).Hard(0.01f).Shining(shine);
        s.Ball("root", new(-0.05f + ahead, -0.26f, 0.4f), 0.1f, colour).Squashed(2, 1, 0.9f).Carving().Hard();
    });
}
