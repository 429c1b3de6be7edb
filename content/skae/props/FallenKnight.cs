/*
 * Models a dead knight who leans on a rock beside a road, and his sword and shield as a model of
 * their own. Both are shaped around the same origin, so the gear needs no offset when Sitting
 * hangs it on him. Sitting returns the knight and gives out the gear, which can then be hidden
 * without him.
 */
using Engine;
using Workshop;
using static Content.Placing;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>He sat down beside the road a long time ago. There is nobody in him any more, and his gear is as good as new.</summary>
public static class FallenKnight
{
    static readonly Colour steel = 0x8A90A4, dark = 0x2E2A34, leather = 0x6A4630;

    /// <summary>He leans back, and looks along z.</summary>
    public static readonly Sculpt Model = new("fallen-knight", cell: 0.02f, triangles: 900, s =>
    {
        s.Ball("root", new(0, 0.25f, -0.62f), 0.5f, 0x4A4450).Squashed(1.3f, 0.9f, 0.8f).Soft(0.1f);
        s.Limb("root", new(0, 0.16f, 0), new(0, 0.62f, -0.2f), 0.2f, 0.25f, steel).Squashed(1, 1, 0.8f).Hard().Shining(0.5f);
        // The belt is tipped by 22 to go with the lean of the body, which goes back 0.2 over a
        // rise of 0.46, or about 23 degrees.
        s.Ring("root", new(0, 0.24f, -0.03f), 0.2f, 0.04f, leather).Turned(-22, 0, 0).Hard();
        s.Ball("root", new(0.05f, 0.98f, -0.22f), 0.17f, steel).Squashed(0.95f, 1.1f, 1).Turned(14, 0, -12).Hard().Shining(0.5f);
        // The slit for the eyes is cut after the helmet and turned by the same angles. Turn one,
        // and the other has to follow.
        s.Box("root", new(0.06f, 0.98f, -0.06f), new(0.12f, 0.018f, 0.06f), 0, dark).Turned(14, 0, -12).Carving().Hard();
        s.Limb("root", new(0.08f, 1.1f, -0.24f), new(0.2f, 1.42f, -0.4f), 0.03f, 0.07f, 0xA8322C).Soft(0.02f);
        s.BothSides((_, x) =>
        {
            s.Ball("root", new(x * 0.27f, 0.72f, -0.22f), 0.13f, steel).Hard().Shining(0.5f);
            s.Limb("root", new(x * 0.3f, 0.66f, -0.2f), new(x * 0.42f, 0.14f, 0.1f), 0.075f, 0.06f, steel).Hard();
            // Each part of the leg begins where the one before it ends, or close by, so a knee or
            // foot has to be moved in both lines.
            s.Limb("root", new(x * 0.12f, 0.12f, 0.1f), new(x * 0.24f, 0.3f, 0.52f), 0.1f, 0.085f, steel).Hard();
            s.Limb("root", new(x * 0.24f, 0.3f, 0.52f), new(x * 0.28f, 0.05f, 0.92f), 0.085f, 0.07f, leather).Hard();
            s.Limb("root", new(x * 0.28f, 0.06f, 0.92f), new(x * 0.3f, 0.16f, 1.04f), 0.075f, 0.06f, leather).Hard();
        });
    });

    public static readonly Sculpt Gear = new("fallen-gear", cell: 0.018f, triangles: 500, s =>
    {
        s.Ball("root", new(0.72f, 0.42f, -0.2f), 0.44f, 0xB4302A).Squashed(0.2f, 1, 1).Turned(0, 0, 22).Hard().Shining(0.4f);
        // The rim lies flat unless turned, while the shield is thin along x. It therefore needs a
        // quarter turn besides the tilt of the shield: 22 - 90 = -68.
        s.Ring("root", new(0.72f, 0.42f, -0.2f), 0.42f, 0.03f, WarThings.Gold).Turned(0, 0, -68).Hard().Shining();
        s.Ball("root", new(0.8f, 0.45f, -0.2f), 0.09f, WarThings.Gold).Hard().Shining();
        s.Limb("root", new(-0.78f, 0, 0.1f), new(-0.66f, 0.95f, -0.1f), 0.02f, 0.045f, steel).Squashed(1, 1, 0.4f).Hard().Shining();
        s.Limb("root", new(-0.85f, 0.97f, -0.13f), new(-0.47f, 0.94f, -0.08f), 0.03f, 0.03f, WarThings.Gold).Hard().Shining();
        s.Limb("root", new(-0.655f, 0.97f, -0.1f), new(-0.63f, 1.18f, -0.15f), 0.026f, 0.034f, leather).Hard();
    });

    /// <param name="gear">Sword and shield, which somebody may borrow.</param>
    public static SceneObject Sitting(Spot spot, out SceneObject gear)
    {
        var knight = Solid(Model, spot);
        knight.Name = "Fallen knight";
        // As a child of the knight it stands and moves with him, and goes when he goes.
        knight.Add(gear = new("Gear") { Shown(Gear) });
        return knight;
    }
}
