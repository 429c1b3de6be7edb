/*
 * Models the tools that Crafts names as a craft's Tool and ToolInHand shows in the right hand. All
 * hang on the single bone "root" and are measured from the grip, so moving a shape along z changes
 * where the hand holds it.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>What he works with. The grip is at the origin, and the tool lies along z, as a sword does.</summary>
public static class Tools
{
    static readonly Colour handle = 0x9A6A3C, iron = 0x626C7C, rope = 0xC09A5C, staves = 0x7A5232, tar = 0x1C1A20;

    public static readonly Sculpt Hammer = new("hammer", cell: 0.01f, triangles: 220, s =>
    {
        s.Limb("root", new(0, 0, -0.08f), new(0, 0, 0.3f), 0.018f, 0.016f, handle).Hard();
        s.Box("root", new(0, -0.01f, 0.31f), new(0.036f, 0.085f, 0.04f), 0.012f, iron).Hard().Shining(0.6f);
    });

    public static readonly Sculpt Shovel = new("shovel", cell: 0.014f, triangles: 260, s =>
    {
        s.Limb("root", new(0, 0, -0.42f), new(0, 0, 0.62f), 0.019f, 0.019f, handle).Hard();
        s.Limb("root", new(-0.07f, 0, -0.42f), new(0.07f, 0, -0.42f), 0.02f, 0.02f, handle).Hard();
        // Squashed to about 0.027 either way in y, the blade is a thin leaf. It reaches from z
        // 0.59 to 0.93 and so overlaps the shaft, which ends at 0.62.
        s.Ball("root", new(0, 0, 0.76f), 0.17f, iron).Squashed(0.72f, 0.16f, 1).Hard().Shining(0.6f);
    });

    /// <summary>It hangs from a forearm that is held level.</summary>
    public static readonly Sculpt Bucket = new("work-bucket", cell: 0.014f, triangles: 320, s =>
    {
        s.Limb("root", new(0, 0, -0.22f), new(0, 0, -0.4f), 0.14f, 0.115f, staves).Squashed(1, 1, 1).Hard();
        // This box and the next cut the two ends of the barrel flat; the tar is added after them,
        // just inside the upper end.
        s.Box("root", new(0, 0, -0.05f), new(0.3f, 0.3f, 0.12f), 0, staves).Carving().Hard();
        s.Box("root", new(0, 0, -0.57f), new(0.3f, 0.3f, 0.12f), 0, staves).Carving().Hard();
        s.Ball("root", new(0, 0, -0.18f), 0.118f, tar).Squashed(1, 1, 0.12f).Hard().Shining(0.9f);
        // A ring lies flat round y, so it is turned by 90 to go round the barrel, which runs along
        // z.
        foreach (var z in (float[])[-0.2f, -0.4f]) s.Ring("root", new(0, 0, z), 0.138f, 0.012f, iron).Turned(90, 0, 0).Hard().Shining(0.5f);
        s.Strand("root", new(-0.14f, 0, -0.2f), new(0, 0, 0.16f), new(0.14f, 0, -0.2f), 0.011f, 0.011f, iron).Hard();
    });

    public static readonly Sculpt Rope = new("work-rope", cell: 0.01f, triangles: 300, s =>
    {
        // Three loops side by side, at x -0.018, 0 and 0.018, fanned out by turns of 84, 90 and
        // 96. Their centres lie about one radius below the grip, so the coil passes through the
        // hand.
        for (var i = 0; i < 3; i++) s.Ring("root", new(0.018f * i - 0.018f, -0.11f + 0.01f * i, 0.02f), 0.115f, 0.012f, rope).Turned(0, 0, 84 + 6 * i).Hard();
        s.Strand("root", new(0, -0.02f, 0.05f), new(-0.1f, 0.04f, 0.16f), new(-0.3f, -0.02f, 0.12f), 0.013f, 0.013f, rope).Hard();
    });
}
