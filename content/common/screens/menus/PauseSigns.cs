/*
 * Describes three portraits for the pause window by placing simple shapes on a Sculptor. The two
 * chests share one description and differ in name and colours, while the way out is a flat drawing
 * of its own.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>The two chests that can be opened from afar, small enough for a button, and the way out of the game.</summary>
public static class PauseSigns
{
    public static readonly Portrait MagicChest = Chest("magic-chest-sign", body: 0x6A3AA8, bands: 0xE0A030, jewel: 0x2FB4E0);
    public static readonly Portrait AncientChest = Chest("ancient-chest-sign", body: 0x4E7A6A, bands: 0xA8B0B8, jewel: 0xB455E0);

    /// <summary>An open door, and an arrow that leads through it.</summary>
    public static readonly Portrait WayOut = new("way-out", static s =>
    {
        Colour cream = 0xF4E9CF;
        // Three strokes make the frame: top, left side and bottom. The right side stays open, and
        // there the arrow leaves.
        s.Limb("root", new(0.05f, 0.62f, 0), new(-0.55f, 0.62f, 0), 0.1f, 0.1f, cream).Soft(0.05f);
        s.Limb("root", new(-0.55f, 0.62f, 0), new(-0.55f, -0.62f, 0), 0.1f, 0.1f, cream).Soft(0.05f);
        s.Limb("root", new(-0.55f, -0.62f, 0), new(0.05f, -0.62f, 0), 0.1f, 0.1f, cream).Soft(0.05f);
        s.Limb("root", new(-0.18f, 0, 0), new(0.66f, 0, 0), 0.11f, 0.11f, cream).Soft(0.05f);
        // Both strokes of the head end at x = 0.68, just past the shaft's 0.66, so the point
        // closes over the shaft.
        foreach (var y in (float[])[-0.34f, 0.34f]) s.Limb("root", new(0.34f, y, 0), new(0.68f, 0, 0), 0.11f, 0.11f, cream).Soft(0.05f);
    })
    { IsFlat = true, Height = 2, ShownAt = 42 };

    static Portrait Chest(string name, Colour body, Colour bands, Colour jewel) => new(name, s =>
    {
        s.Box("root", new(0, -0.3f, 0), new(0.72f, 0.28f, 0.42f), 0.05f, body).Hard();
        // The lid spans 0.24 ± 0.26 and the body -0.3 ± 0.28, so they meet at y = -0.02. Move one
        // and the other must follow, along with the band that covers the seam.
        s.Box("root", new(0, 0.24f, 0), new(0.74f, 0.26f, 0.44f), 0.22f, body).Hard();
        s.Box("root", default, new(0.76f, 0.045f, 0.46f), 0.02f, bands).Hard().Shining();
        // Slightly taller and deeper than body and lid together, so that the bands stand out from
        // the wood instead of sinking into it.
        s.BothSides((_, side) => s.Box("root", new(0.46f * side, -0.03f, 0), new(0.08f, 0.56f, 0.47f), 0.07f, bands).Hard().Shining());
        s.Gem("root", new(0, -0.02f, -0.48f), 0.24f, jewel).Squashed(0.8f, 1, 0.5f).Hard().Shining(0.9f).Glowing(0.2f);
    })
    { Yaw = 196, Pitch = 14, Middle = default(Vector3), Height = 2, Pixels = (160, 160), ShownAt = 68 };
}
