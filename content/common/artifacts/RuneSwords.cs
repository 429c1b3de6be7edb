/*
 * Builds five swords from one hilt and five blades. Sword lays down grip, pommel, guard and gem,
 * then calls the blade's own function on the same Sculptor. Blades run along z from about 0.1,
 * where the hilt ends, with their width along y and their thickness along x, which Edge relies on.
 */
using Engine;
using Workshop;

namespace Content;

/// <summary>What each rune makes of the hero's sword. They lie as <see cref="Weapons.Sword"/> does, and are as long.</summary>
public static class RuneSwords
{
    /// <summary>
    /// Kept above the swords, since static fields are set in the order of the text and black and
    /// gold are passed on at once as guards.
    /// </summary>
    static readonly Colour gold = 0xD9A02E, steel = 0xA9B9CC, black = 0x2A2230;

    public static readonly Sculpt Fire = Sword("fire", black, 0xFF7420, s =>
    {
        for (var i = 0; i < 7; i++)
        {
            // Makes the blade wavy: each piece crosses from y to -y, where the next begins, 0.1
            // further on. The last goes from 0.71 to 0.81 and narrows to a point.
            var (y, z, width) = (i % 2 == 0 ? 0.016f : -0.016f, 0.11f + i * 0.1f, 0.05f - i * 0.003f);
            Edge(s.Limb("root", new(0, y, z), new(0, -y, z + 0.1f), width, i == 6 ? 0.006f : width, 0xE84814)).Glowing(0.55f);
        }
        // About 0.017 thick to each side where the blade has 0.013, so the glowing core shows on
        // both flats.
        s.Limb("root", new(0, 0, 0.12f), new(0, 0, 0.66f), 0.02f, 0.014f, 0xFFD040).Squashed(0.85f, 1, 1).Hard().Glowing(0.9f);
    });

    public static readonly Sculpt Ice = Sword("ice", 0xC8E4F4, 0x52C4FF, s =>
    {
        s.Gem("root", new(0, 0, 0.36f), 0.48f, 0x58BCF0).Squashed(0.05f, 0.15f, 1).Hard().Shining(1).Glowing(0.35f);
        // The side is used along y here, so the spikes leave both edges of the blade.
        s.BothSides((_, y) =>
        {
            Edge(s.Limb("root", new(0, 0, 0.12f), new(0, y * 0.11f, 0.28f), 0.035f, 0.006f, 0xB8ECFF)).Glowing(0.4f);
            Edge(s.Limb("root", new(0, 0, 0.34f), new(0, y * 0.09f, 0.52f), 0.035f, 0.006f, 0xB8ECFF)).Glowing(0.4f);
        });
    });

    public static readonly Sculpt Leech = Sword("leech", 0xE6D3A4, 0xF02040, s =>
    {
        Edge(s.Strand("root", new(0, 0, 0.1f), new(0, -0.06f, 0.55f), new(0, 0.07f, 0.82f), 0.055f, 0.012f, 0x48285C));
        // The barbs point back to the hilt: the first goes from z = 0.3 to 0.22.
        for (var i = 0; i < 3; i++) Edge(s.Limb("root", new(0, 0, 0.3f + i * 0.13f), new(0, 0.085f, 0.22f + i * 0.14f), 0.032f, 0.006f, 0x48285C));
        s.Strand("root", new(0, 0, 0.12f), new(0, -0.05f, 0.48f), new(0, 0.02f, 0.7f), 0.018f, 0.01f, 0xF02040).Hard().Glowing(0.8f);
    });

    public static readonly Sculpt Fighter = Sword("fighter", gold, 0xB8322D, s =>
    {
        Edge(s.Limb("root", new(0, 0, 0.13f), new(0, 0, 0.66f), 0.056f, 0.07f, steel));
        // Continues at the radius 0.07 that the blade has reached, then tapers to the tip.
        Edge(s.Limb("root", new(0, 0, 0.66f), new(0, 0, 0.82f), 0.07f, 0.008f, steel));
        s.Limb("root", new(0, 0, 0.12f), new(0, 0, 0.64f), 0.021f, 0.021f, 0xFFC83C).Hard().Shining().Glowing(0.4f);
    });

    public static readonly Sculpt Fencer = Sword("fencer", gold, 0x70F0C8, s =>
    {
        s.Ball("root", new(0, 0, 0.11f), 0.08f, gold).Squashed(1, 1, 0.4f).Hard().Shining();
        // Bows round the hand on one side only, hence no mirroring.
        s.Strand("root", new(0, -0.07f, 0.1f), new(0, -0.13f, -0.02f), new(0, -0.02f, -0.1f), 0.011f, 0.011f, gold).Hard().Shining();
        // Not an Edge: so slim a blade is flattened to 0.6 instead of 0.26.
        s.Limb("root", new(0, 0, 0.1f), new(0, 0, 0.86f), 0.026f, 0.011f, 0x20A888).Squashed(0.6f, 1, 1).Hard().Shining(1).Glowing(0.25f);
    });

    static Sculpt Sword(string name, Colour guard, Colour gem, Action<Sculptor> blade) => new("sword-of-" + name, cell: 0.008f, triangles: 650, s =>
    {
        s.Limb("root", new(0, 0, -0.075f), new(0, 0, 0.07f), 0.017f, 0.018f, 0x4E2C1A).Hard();
        s.Ball("root", new(0, 0, -0.1f), 0.03f, guard).Hard().Shining();
        s.Strand("root", new(0, -0.125f, 0.12f), new(0, 0, 0.05f), new(0, 0.125f, 0.12f), 0.018f, 0.018f, guard).Hard().Shining();
        s.Gem("root", new(0, 0, 0.088f), 0.04f, gem).Hard().Shining().Glowing(0.6f);
        s.Detail(0.005f, () => blade(s));
    });

    /// <summary>
    /// Flattens across x, so it suits only shapes that lie in the plane of y and z. Returns the
    /// shape, so a glow can follow.
    /// </summary>
    static Shape Edge(Shape shape) => shape.Squashed(0.26f, 1, 1).Hard().Shining(0.9f);
}
