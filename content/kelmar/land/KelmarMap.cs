/*
 * Draws the map from the Shallows' landscape, its own hill shape and the landmarks of the sea
 * props.
 */
using Engine;
using Workshop;

namespace Content.Kelmar;

/// <summary>The drawn map of the sea world.</summary>
public static class KelmarMap
{
    static readonly Sculpt hill = new("map-hill", cell: 0.25f, triangles: 0, s =>
    {
        foreach (var (x, z, size) in ((float, float, float)[])[(0, 0, 4.6f), (-4, 1.4f, 3), (3.8f, 1.2f, 3.3f)])
            s.Ball("root", new(x, 0, z), size, 0x7FA850).Squashed(1, 1.1f, 0.8f).Soft(0.5f);
        s.Ball("root", new(0, 7, 0), 4.4f, 0xB4C878).Painting().Soft(0.6f);
    });

    /// <summary>
    /// Static fields are set from top to bottom, so hill must stay above this or the chart gets
    /// null.
    /// </summary>
    public static readonly Chart Chart = new LandChart(Shallows.Landscape, hill) { Ground = 0xF6E4B4, Shade = 0xC8A468 }
        .Draw("kelmar-map", static () => new SeaProps(areWaysOpen: true).Landmarks);
}
