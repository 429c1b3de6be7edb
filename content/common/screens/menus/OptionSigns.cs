/*
 * Describes the pictures for the options page as solids that all hang on one root. Each goes
 * through Sign, which gives them the same height and pixels, so Stroke lines up when it is laid
 * over Music or Sounds.
 */
using Engine;
using Workshop;
using static Content.Spokes;

namespace Content;

/// <summary>The signs of the options, seen from the front as the <see cref="Icons"/>.</summary>
public static class OptionSigns
{
    static readonly Colour cream = 0xF4E9CF;

    public static readonly Portrait Cog = Sign("cog", static s =>
    {
        // The quarter turn about x makes the ring show its hole to the front.
        s.Ring("root", default, 0.42f, 0.2f, cream).Turned(90, 0, 0).Soft(0.03f);
        // Each tooth is turned 45 degrees further so that it points outwards: tooth 2 is turned by
        // -90.
        for (var i = 0; i < 8; i++) s.Box("root", new(Way(i, 8) * 0.66f, 0), new(0.13f, 0.16f, 0.12f), 0.05f, cream).Turned(0, 0, i * -45).Soft(0.03f);
    });

    public static readonly Portrait Music = Sign("music", static s =>
    {
        foreach (var (x, y) in ((float, float)[])[(-0.42f, -0.5f), (0.34f, -0.36f)])
        {
            s.Ball("root", new(x, y, 0), 0.26f, cream).Squashed(1.1f, 0.85f, 0.7f).Soft(0.03f);
            s.Limb("root", new(x + 0.2f, y, 0), new(x + 0.2f, y + 1, 0), 0.08f, 0.08f, cream).Soft(0.03f);
        }
        // The beam joins the stems, whose tops are at (-0.22, 0.5) and (0.54, 0.64), so it has to
        // be moved when a head is.
        s.Limb("root", new(-0.18f, 0.46f, 0), new(0.5f, 0.6f, 0), 0.13f, 0.13f, cream).Soft(0.03f);
    });

    /// <summary>A bell.</summary>
    public static readonly Portrait Sounds = Sign("sounds", static s =>
    {
        s.Limb("root", new(0, 0.25f, 0), new(0, -0.1f, 0), 0.36f, 0.42f, cream).Squashed(1, 1, 0.6f).Soft(0.12f);
        s.Limb("root", new(-0.52f, -0.4f, 0), new(0.52f, -0.4f, 0), 0.12f, 0.12f, cream).Soft(0.12f);
        foreach (var y in (float[])[0.68f, -0.66f]) s.Ball("root", new(0, y, 0), 0.13f, cream).Hard();
    });

    /// <summary>Lies over what is switched off.</summary>
    public static readonly Portrait Stroke = Sign("stroke", static s =>
        s.Limb("root", new(-0.75f, -0.75f, 0), new(0.75f, 0.75f, 0), 0.12f, 0.12f, 0xE8402F).Hard());

    static Portrait Sign(string name, Action<Sculptor> describe) =>
        new(name, describe) { IsFlat = true, Height = 2, Pixels = (160, 160), ShownAt = 60 };
}
