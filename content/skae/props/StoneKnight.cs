/*
 * Sculpts a kneeling knight in stone who looks along +z, both hands on a sword before him.
 * Shoulders and arms are mirrored, while the legs are made one by one because they differ.
 */
using Engine;
using Workshop;

namespace Content.Skae;

/// <summary>A statue of one of the king's men. It has never got up.</summary>
public static class StoneKnight
{
    static readonly Colour stone = 0x5E5A66, dark = 0x443E46;

    public static readonly Sculpt Model = new("stone-knight", cell: 0.04f, triangles: 620, s =>
    {
        // Deep enough for a slope.
        s.Box("root", new(0, -0.47f, 0.2f), new(0.95f, 0.55f, 1.15f), 0.3f, dark).Hard(0.03f);
        s.Limb("root", new(0, 0.75f, -0.1f), new(0, 1.3f, 0.08f), 0.3f, 0.4f, stone).Soft(0.03f);
        s.Ball("root", new(0, 1.78f, 0.28f), 0.27f, stone).Squashed(0.9f, 1.1f, 1).Hard();
        // Cuts the slit of the visor, so it must follow the head, whose front is at z = 0.55.
        s.Box("root", new(0, 1.74f, 0.53f), new(0.17f, 0.03f, 0.06f), 0.01f, dark).Turned(25, 0, 0).Carving().Hard();
        s.Limb("root", new(0, 1.95f, 0.2f), new(0, 2.2f, -0.12f), 0.05f, 0.1f, dark).Soft(0.03f);
        s.BothSides((_, x) =>
        {
            s.Ball("root", new(x * 0.46f, 1.45f, 0.05f), 0.25f, dark).Squashed(1, 0.8f, 1).Hard();
            // Shoulder, elbow, hand: the hands end 8 cm from the middle, just behind the sword at
            // z = 0.85.
            s.Strand("root", new(x * 0.48f, 1.35f, 0.1f), new(x * 0.5f, 1, 0.5f), new(x * 0.08f, 1.12f, 0.78f), 0.13f, 0.1f, stone).Soft(0.02f);
        });
        // This foot stands in front with its knee raised; the other knee is on the ground, its
        // foot stretched out behind.
        s.Strand("root", new(0.2f, 0.7f, 0), new(0.3f, 0.75f, 0.65f), new(0.28f, 0.05f, 0.6f), 0.2f, 0.13f, stone).Soft(0.03f);
        s.Strand("root", new(-0.2f, 0.7f, 0), new(-0.28f, 0.15f, 0.2f), new(-0.28f, 0.1f, -0.6f), 0.2f, 0.12f, stone).Soft(0.03f);
        // Point down, with the cross-guard at 1.2 m, just above the hands.
        s.Limb("root", new(0, 1.5f, 0.85f), new(0, 0, 0.85f), 0.07f, 0.05f, stone).Hard();
        s.Limb("root", new(-0.3f, 1.2f, 0.85f), new(0.3f, 1.2f, 0.85f), 0.05f, 0.05f, dark).Hard();
    });
}
