/*
 * Draws the map of Rimewold's landscape with a small sculpted mountain as the sign for peaks, and
 * with the landmarks of a story whose ways are all open.
 */
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>The drawn map of the snow world.</summary>
public static class FriselMap
{
    static readonly Sculpt peak = new("map-peak", cell: 0.2f, triangles: 0, s =>
    {
        Colour rock = 0x8F7650, snow = 0xF7F5EE;
        // Four limbs lean together to each summit, at 0.9 of its height.
        foreach (var (x, z, height) in ((float, float, float)[])[(0, 0, 8), (-4.4f, 1.5f, 4.6f), (4.4f, 1, 3.8f)])
            foreach (var (east, south) in ((float, float)[])[(-0.62f, 0), (-0.25f, 0.3f), (0.2f, 0.32f), (0.62f, 0)])
                s.Limb("root", new(x + east * height, 0, z + south * height), new(x, height * 0.9f, z), height * 0.13f, height * 0.07f,
                    rock).Soft(height * 0.3f);
        // The ball reaches down to 5, so it whitens the summit at 7.2 but not the lower ones at
        // 4.14 and 3.42.
        s.Ball("root", new(0, 9, 0), 4, snow).Painting().Soft(0.1f);
    });

    public static readonly Chart Chart = new LandChart(Rimewold.Landscape, peak).Draw("frisel-map",
        static () => new StoryProps(areWaysOpen: true).Landmarks);
}
