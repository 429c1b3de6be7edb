/*
 * Models a torn sack and sets it down with three stars spilled beside it. Create makes new objects
 * on each call, while the sculpted Model is shared between them.
 */
using Engine;
using Workshop;
using static Content.Frisel.Snow;

namespace Content.Frisel;

/// <summary>The star seller's sack, which did not survive the argument.</summary>
public static class BurstSack
{
    public const string Name = "Burst sack";
    static readonly Colour cloth = 0x9A7440, inside = 0x4A3420, cord = 0xC23A2A;

    public static readonly Sculpt Model = new("burst-sack", cell: 0.025f, triangles: 700, static s =>
    {
        // The body reaches to about x = 0.23, so the stars in Create, from x = 0.62 on, lie clear
        // of it on the torn side.
        s.Ball("root", new(-0.25f, 0.16f, 0), 0.42f, cloth).Squashed(1.15f, 0.62f, 1).Soft(0.08f);
        s.Limb("root", new(-0.6f, 0.16f, 0), new(-0.98f, 0.1f, 0.1f), 0.16f, 0.19f, cloth).Squashed(1, 0.6f, 1).Soft(0.06f);
        s.Ring("root", new(-0.68f, 0.15f, 0.02f), 0.14f, 0.03f, cord).Turned(0, 0, 90).Hard();
        // Torn open on one side, with its rags turned out.
        s.Ball("root", new(0.24f, 0.26f, 0.02f), 0.3f, inside).Carving().Hard();
        // The rags come after the carving, or it would cut them away. They stand in pairs, one at
        // each edge of the tear, and i / 2 lifts each pair by 0.1.
        for (var i = 0; i < 6; i++)
            s.Gem("root", new(0.12f + 0.06f * (i % 2), 0.2f + 0.1f * (i / 2), -0.24f + i % 2 * 0.5f), 0.17f, i % 3 == 0 ? inside : cloth).Squashed(1.2f, 0.2f, 0.7f).Turned(0, i * 25, 20 - i * 16).Hard();
    });

    /// <summary>
    /// A pitch of 90 lays the stars flat, and the yaw then turns each its own way.
    /// </summary>
    public static SceneObject Create() => new(Name)
    {
        new SceneObject("Sack") { new ModelView(Model) },
        from star in ((float X, float Z, float Yaw)[])[(0.62f, 0.1f, 20), (0.95f, -0.5f, 150), (1.35f, 0.45f, 260)]
        select new SceneObject("Star", at: new(star.X, 0.06f, star.Z), angles: new(90, star.Yaw, 0), scale: new(0.55f)) { new ModelView(SnowFinds.ZodiacStone) { IsLookedAt = true } },
    };
}
