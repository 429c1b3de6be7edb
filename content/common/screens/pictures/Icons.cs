/*
 * Describes button signs and small things as functions that place simple shapes on a Sculptor.
 * Sign and Thing wrap such a function with its view, the first with a pixel size of its own, and
 * Arrow makes both directions from one drawing. Within a function the order can matter, as where a
 * box carves a gem that must already be there.
 */
using Engine;
using Workshop;

namespace Content;

/// <summary>The signs and things on buttons and counters, seen from the front: x is right, y is up, and what is nearer has a smaller z.</summary>
public static class Icons
{
    /// <summary>
    /// Static fields are set from top to bottom, so the colours stay above the portraits that use
    /// them.
    /// </summary>
    static readonly Colour cream = 0xF4E9CF, gold = 0xE0A030, paleGold = 0xF8CC50, steel = 0xC9D6E4, leather = 0x7A4426, red = 0xB8322D, glass = 0xBFD8E0;

    public static readonly Portrait Close = Sign("close", s =>
    {
        s.Limb("root", new(-0.5f, -0.5f, 0), new(0.5f, 0.5f, 0), 0.17f, 0.17f, cream).Soft(0.06f);
        s.Limb("root", new(-0.5f, 0.5f, 0), new(0.5f, -0.5f, 0), 0.17f, 0.17f, cream).Soft(0.06f);
    });

    public static readonly Portrait Left = Arrow("left", -1);
    public static readonly Portrait Right = Arrow("right", 1);

    public static readonly Portrait Pause = Sign("pause", s =>
    {
        foreach (var x in (float[])[-0.3f, 0.3f]) s.Limb("root", new(x, -0.45f, 0), new(x, 0.45f, 0), 0.17f, 0.17f, cream).Soft(0.04f);
    });

    public static readonly Portrait Plus = Sign("plus", s =>
    {
        s.Limb("root", new(-0.5f, 0, 0), new(0.5f, 0, 0), 0.18f, 0.18f, cream).Soft(0.06f);
        s.Limb("root", new(0, -0.5f, 0), new(0, 0.5f, 0), 0.18f, 0.18f, cream).Soft(0.06f);
    });

    public static readonly Portrait Sword = Thing("sword-icon", s =>
    {
        // Puts both ends on the diagonal x = y, so one number says how far along the sword a part
        // begins or ends. It returns the shape so that each part can still be flattened or
        // polished.
        Shape Along(float from, float to, float radiusFrom, float radiusTo, Colour colour) =>
            s.Limb("root", new(from, from, 0), new(to, to, 0), radiusFrom, radiusTo, colour).Hard();
        Along(-0.72f, -0.4f, 0.07f, 0.065f, leather);
        s.Ball("root", new(-0.76f, -0.76f, 0), 0.11f, gold).Hard().Shining();
        Along(-0.28f, 0.5f, 0.15f, 0.13f, steel).Squashed(1, 1, 0.4f).Shining(0.9f);
        // Begins where the blade ends, at 0.5 with the same radius of 0.13, so the point grows out
        // of it without a step.
        Along(0.5f, 0.84f, 0.13f, 0.01f, steel).Squashed(1, 1, 0.4f).Shining(0.9f);
        // A thin ridge, stretched in depth where the blade is flattened: 0.03 * 2.4 = 0.072
        // against 0.15 * 0.4 = 0.06, so it shows on the surface.
        Along(-0.26f, 0.62f, 0.03f, 0.02f, 0x8FA3BC).Squashed(1, 1, 2.4f);
        // Lies across the diagonal, with its middle at (-0.33, -0.33), where the red stone sits.
        s.Limb("root", new(-0.58f, -0.08f, -0.02f), new(-0.08f, -0.58f, -0.02f), 0.08f, 0.08f, gold).Hard().Shining();
        s.Ball("root", new(-0.33f, -0.33f, -0.07f), 0.1f, red).Hard().Shining();
    });

    public static readonly Portrait Shield = Thing("shield-icon", s =>
    {
        Heraldry.Shield(s, size: 0.92f, depth: 0, gold, shine: 0.7f);
        // Smaller and 0.1 nearer than the gold shield, which therefore remains as a rim.
        Heraldry.Shield(s, size: 0.74f, depth: -0.1f, red);
        foreach (var x in (float[])[-1, 1]) s.Limb("root", new(0, 0.22f, -0.26f), new(0.4f * x, -0.12f, -0.2f), 0.1f, 0.08f, cream).Squashed(1, 1, 0.6f).Hard();
    });

    public static readonly Portrait Potion = Thing("potion-icon", s =>
    {
        s.Ball("root", new(0, -0.25f, 0), 0.56f, 0xD8263A).Soft(0.05f).Shining(0.9f);
        s.Limb("root", new(0, 0.2f, 0), new(0, 0.5f, 0), 0.2f, 0.18f, glass).Soft(0.1f).Shining();
        s.Ball("root", new(0, 0.54f, 0), 0.26f, glass).Squashed(1, 0.3f, 1).Hard().Shining();
        s.Limb("root", new(0, 0.6f, 0), new(0, 0.76f, 0), 0.14f, 0.16f, 0x8A5A34).Hard();
        // A glint on the belly: its upper end is 0.57 from the centre of a ball of radius 0.56, so
        // it lies right on the glass.
        s.Limb("root", new(-0.3f, -0.05f, -0.44f), new(-0.36f, -0.2f, -0.4f), 0.05f, 0.04f, 0xFFC0C8).Hard().Glowing();
    });

    public static readonly Portrait Coin = Thing("coin-icon", s =>
    {
        s.Ball("root", default, 0.8f, gold).Squashed(1, 1, 0.2f).Hard().Shining();
        // Flattened to 0.124 and moved forward by 0.08, it reaches z = -0.204, past the -0.16 of
        // the larger disc. At the same depth it would be swallowed.
        s.Ball("root", new(0, 0, -0.08f), 0.62f, paleGold).Squashed(1, 1, 0.2f).Hard().Shining(0.5f);
        s.Gem("root", new(0, 0, -0.2f), 0.36f, gold).Squashed(0.7f, 1, 0.2f).Hard().Shining();
    });

    public static readonly Portrait Gem = Thing("gem-icon", s =>
    {
        s.Gem("root", new(0, 0.2f, 0), 0.95f, 0x2FB4E0).Squashed(0.9f, 1, 0.9f).Turned(0, 22, 0).Hard().Shining(0.9f).Glowing(0.1f);
        // Cuts off whatever is above y = 0.6 (1.1 - 0.5) and leaves the stone a flat top.
        s.Box("root", new(0, 1.1f, 0), new(1, 0.5f, 1), 0, 0x8DEBFF).Carving().Hard();
    });

    /// <summary>For what is to be hit at once.</summary>
    public static readonly Portrait Target = Sign("target", s =>
    {
        // A ring lies flat until it is turned by 90 degrees to face the viewer.
        s.Ring("root", default, 0.6f, 0.13f, cream).Turned(90, 0, 0).Hard();
        s.Ball("root", default, 0.24f, 0xE8573F).Hard().Shining();
    });

    /// <summary>A flash around a button.</summary>
    public static readonly Portrait Ring = Sign("ring", s => s.Ring("root", default, 0.85f, 0.07f, 0xFFF6D8).Turned(90, 0, 0).Hard().Glowing(1));

    /// <summary>
    /// Multiplies x by 1 or -1, so the head is at x = 0.6 for right and -0.6 for left.
    /// </summary>
    static Portrait Arrow(string name, float to) => Sign(name, s =>
    {
        s.Limb("root", new(-0.55f * to, 0, 0), new(0.5f * to, 0, 0), 0.17f, 0.17f, cream).Soft(0.06f);
        foreach (var up in (float[])[-1, 1]) s.Limb("root", new(0.6f * to, 0, 0), new(0.1f * to, 0.5f * up, 0), 0.17f, 0.17f, cream).Soft(0.06f);
    });

    /// <summary>
    /// The square view, 2 high around the origin, shows -1 to 1 both ways; strokes have to end
    /// inside that, thickness included.
    /// </summary>
    static Portrait Sign(string name, Action<Sculptor> describe) => new(name, describe) { IsFlat = true, Height = 2, Pixels = (192, 192), ShownAt = 56 };
    static Portrait Thing(string name, Action<Sculptor> describe) => new(name, describe) { IsFlat = true, Height = 2, ShownAt = 72 };
}
