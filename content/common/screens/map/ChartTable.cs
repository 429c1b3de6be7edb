using Engine;
using Workshop;
using static Content.Relief;

namespace Content;

/// <summary>The planks on which the map of the worlds lies, in the light of a lamp above it. Wide screens see them at its sides.</summary>
public static class ChartTable
{
    const float HalfWide = 100, HalfHigh = 34, Plank = 11;

    static readonly Colour wood = 0x7A4E2C, dark = 0x4A2C1A, joint = 0x1E1008;

    public static readonly Colour Night = 0x140C10;

    public static readonly Chart Chart = new("chart-table", new(-HalfWide, -HalfHigh, 2 * HalfWide, 2 * HalfHigh), pixels: 1280, static () => ColourAt, static () => []);

    static Colour ColourAt(float x, float y)
    {
        var plank = MathF.Floor(y / Plank);
        var within = y - plank * Plank;
        // Each plank was cut from another place, and a grain runs along it.
        var along = x + plank * 37;
        var grain = Wave(along * 0.05f, y * 1.9f + plank * 5 + Wave(along * 0.11f, plank)) + 0.5f * Wave(along * 0.16f, y * 4.3f);
        var colour = Colour.Mix(wood, dark, 0.5f + 0.35f * grain + 0.12f * Wave(plank * 2.3f, 1));
        colour = Colour.Mix(colour, joint, Rise(MathF.Min(within, Plank - within), 0.45f, 0.1f));
        // Nails where a plank ends.
        var end = MathF.Abs(float.Ieee754Remainder(along, 61));
        colour = Colour.Mix(colour, joint, Rise(end, 0.35f, 0.08f));
        var light = 1 - MathF.Min(1, (x * x / (105 * 105)) + (y * y / (60 * 60)));
        // The widest screens see where the planks end, in the dark.
        return Colour.Mix(Night, colour, (0.25f + 0.75f * light) * Rise(HalfWide - MathF.Abs(x), 0, 18));
    }
}
