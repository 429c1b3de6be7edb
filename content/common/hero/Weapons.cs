using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>
/// What hands hold, lying as an arm that hangs down holds it: the grip at the origin, blades and bows along z. The shield
/// sits on a left forearm and faces away from it.
/// </summary>
public static class Weapons
{
    static readonly Colour blade = 0x8494A8, gold = 0xD9A02E, leather = 0x4E2C1A, red = 0xA52A22, cream = 0xE6D3A4,
        wood = 0x7B4A26, darkWood = 0x4B2B18, cord = 0xEADFC8, gem = 0x2E7FD0;

    public static readonly Sculpt Sword = new("sword", cell: 0.008f, triangles: 500, s =>
    {
        s.Limb("root", new(0, 0, -0.075f), new(0, 0, 0.07f), 0.017f, 0.018f, leather).Hard();
        s.Ball("root", new(0, 0, -0.1f), 0.03f, gold).Hard().Shining();
        s.Strand("root", new(0, -0.115f, 0.11f), new(0, 0, 0.06f), new(0, 0.115f, 0.11f), 0.017f, 0.017f, gold).Hard().Shining();
        s.Gem("root", new(0, 0, 0.088f), 0.034f, gem).Hard().Shining().Glowing(0.3f);
        s.Detail(0.005f, () =>
        {
            s.Limb("root", new(0, 0, 0.1f), new(0, 0, 0.68f), 0.04f, 0.034f, blade).Squashed(0.24f, 1, 1).Hard().Shining(0.9f);
            s.Limb("root", new(0, 0, 0.68f), new(0, 0, 0.82f), 0.034f, 0.006f, blade).Squashed(0.24f, 1, 1).Hard().Shining(0.9f);
        });
    });

    /// <summary>It ends where the blade of the <see cref="Sword"/> in it begins.</summary>
    public static readonly Sculpt Scabbard = new("scabbard", cell: 0.01f, triangles: 160, s =>
    {
        s.Limb("root", new(0, 0, 0.12f), new(0, 0, 0.8f), 0.055f, 0.042f, leather).Squashed(0.42f, 1, 1).Hard();
        foreach (var z in (float[])[0.13f, 0.44f])
            s.Ring("root", new(0, 0, z), 0.052f, 0.012f, gold).Squashed(0.5f, 1, 1).Turned(90, 0, 0).Hard().Shining();
        s.Ball("root", new(0, 0, 0.83f), 0.03f, gold).Squashed(0.8f, 1, 1).Hard().Shining();
    });

    public static readonly Sculpt Shield = new("shield", cell: 0.01f, triangles: 700, s =>
    {
        s.Ball("root", new(-0.06f, 0, 0), 0.272f, red).Squashed(0.2f, 1.06f, 1).Hard().Shining(0.3f);
        s.Ball("root", new(-0.035f, 0, 0), 0.268f, leather).Squashed(0.16f, 1.06f, 1).Hard();
        s.Ring("root", new(-0.05f, 0, 0), 0.25f, 0.03f, gold).Squashed(1.06f, 1, 1).Turned(0, 0, 90).Hard().Shining();
        // A star of four rays.
        s.Gem("root", new(-0.112f, 0, 0), 0.19f, cream).Squashed(0.1f, 1, 0.3f).Hard();
        s.Gem("root", new(-0.112f, 0, 0), 0.16f, cream).Squashed(0.12f, 0.36f, 1).Hard();
        s.Ball("root", new(-0.118f, 0, 0), 0.036f, gold).Squashed(0.7f, 1, 1).Hard().Shining();
    });

    public static readonly Sculpt Bow = new("bow", cell: 0.008f, triangles: 400, s =>
    {
        foreach (var end in new[] { 1f, -1f })
        {
            s.Strand("root", new(0, 0, end * 0.06f), new(0, -0.07f, end * 0.34f), new(0, 0.13f, end * 0.56f), 0.018f, 0.009f, wood).Hard();
            s.Strand("root", new(0, 0.13f, end * 0.56f), new(0, 0.15f, end * 0.6f), new(0, 0.12f, end * 0.63f), 0.01f, 0.006f, darkWood).Hard();
            s.Limb("root", new(0, 0.135f, end * 0.56f), new(0, 0.135f, 0), 0.0035f, 0.0035f, cord).Hard();
        }
        s.Limb("root", new(0, 0, -0.07f), new(0, 0, 0.07f), 0.021f, 0.021f, leather).Hard();
    });
}
