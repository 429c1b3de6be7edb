/*
 * Draws the chart of the Cinders from their landscape, with a modelled peak for its mountains and
 * the landmarks FireProps gives when the ways are open.
 */
using Engine;
using Workshop;

namespace Content.Skae;

/// <summary>The drawn map of the fire world.</summary>
public static class CindersMap
{
    static readonly Sculpt peak = new("map-crag", cell: 0.2f, triangles: 0, s =>
    {
        // Three limbs lean together at each summit, their feet spread by its height: for 7 they
        // start at x -2.8, 0.7 and 2.94.
        foreach (var (x, z, height) in ((float, float, float)[])[(0, 0, 7), (-3.6f, 1.5f, 4), (3.8f, 1, 4.8f)])
            foreach (var (east, south) in ((float, float)[])[(-0.4f, 0), (0.1f, 0.3f), (0.42f, 0)])
                s.Limb("root", new(x + east * height, 0, z + south * height), new(x, height, z), height * 0.16f, height * 0.05f, 0x6A4A44)
                    .Soft(height * 0.2f);
        s.Ball("root", new(0, 7.6f, 0), 2.2f, 0xE06A30).Painting().Soft(0.1f);
    });

    public static readonly Chart Chart = new LandChart(Cinders.Landscape, peak)
    {
        Ground = 0xD8C4B4, Shade = 0x8E7478, Shallows = 0xFFB040, Deeps = 0xE0481C,
    }.Draw("skae-map", static () => new FireProps(areWaysOpen: true).Landmarks);
}
