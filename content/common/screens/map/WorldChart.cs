/*
 * Paints a chart of three lands point by point and lists the small pictures that stand on it.
 * ColourAt takes one point, asks Inland how deep it lies in each land, and then lays sea, land,
 * coast line, route, compass and sheet over one another in that order. Marks joins hand-placed
 * pictures with scattered ones, which ask the same Inland, so they keep to the painted shores. The
 * door positions share these units, and the two outer ones are treated as mirror images.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Relief;

namespace Content;

/// <summary>Orvin's map of the three worlds, in ink and water colours. It is measured in tenths of the interface's unit.</summary>
public static class WorldChart
{
    /// <summary>Where the doors stand.</summary>
    public static readonly Vector2 Rimewold = new(-27.5f, 8), Shallows = new(0, 3), Cinders = new(27.5f, 8);

    static readonly Vector2 half = new(56, 31.5f), compass = new(-46.5f, -19);
    static readonly Colour paper = 0xE6D2A2, burnt = 0x8A5E34, ink = 0x4A3320, sea = 0x8DB8B0, shoal = 0x6FD0C4, route = 0xA8302A;

    /// <summary>
    /// Static fields are set in the order they are written, so half must stand above this, or Land
    /// would be made from zeros. As it is, Land lies around 0 and measures 112 by 63.
    /// </summary>
    public static readonly Chart Chart = new("world-chart", new(-half.X, -half.Y, 2 * half.X, 2 * half.Y), pixels: 1792, static () =>
        ColourAt, Marks);

    /// <summary>How far a point lies within each land; below 0 it is at sea.</summary>
    static (float Snow, float Sand, float Ash) Inland(Vector2 at)
    {
        // One wobble is added to all three lands, so it bends the shores but doesn't change which
        // land is deepest at a point.
        var coast = 1.5f * Wave(at.X * 0.27f, at.Y * 0.31f + 1) + 0.55f * Wave(at.X * 0.8f + 2, at.Y * 0.73f);
        return (
            coast + MathF.Max(Isle(at, new(-29, 8), 14.5f, 16), Isle(at, new(-40, 10), 11, 13)),
            coast + MathF.Max(Isle(at, new(0, 0.5f), 12.5f, 11.5f), MathF.Max(Isle(at, new(-6, 19), 5, 2.8f), Isle(at, new(7.5f, 17), 3.6f, 2.4f))),
            coast + MathF.Max(Isle(at, new(29, 8), 14, 16), Isle(at, new(40, 6), 11, 14)));
    }

    /// <summary>
    /// Measures how far a point lies in from the rim of an ellipse: 0 on the rim, the smaller
    /// radius at the middle, negative outside. With radii 12.5 and 11.5 the middle gives 11.5, and
    /// a point 25 to its side gives -11.5.
    /// </summary>
    static float Isle(Vector2 at, Vector2 middle, float wide, float high) =>
        (1 - ((at - middle) / new Vector2(wide, high)).Length()) * MathF.Min(wide, high);

    static Colour ColourAt(float x, float y)
    {
        var at = new Vector2(x, y);
        var (snow, sand, ash) = Inland(at);
        var (inland, stain) = (MathF.Max(snow, MathF.Max(sand, ash)), Wave(x * 0.13f + 4, y * 0.17f));

        var colour = Sea(at, inland, sand, stain);
        // Max returns one of the three values unchanged, so testing for equality works here. On a
        // tie snow goes before sand, and sand before ash.
        var land = inland == snow ? Snow(at, snow) : inland == sand ? Sand(sand, stain) : Ash(at, ash);
        colour = Colour.Mix(colour, land, Rise(inland, -0.1f, 0));
        colour = Colour.Mix(colour, ink, Line(inland, 0.13f));
        colour = Colour.Mix(colour, route, Route(at));
        return Sheet(at, Compass(at - compass, colour), stain);
    }

    static Colour Sea(Vector2 at, float inland, float sand, float stain)
    {
        var colour = Colour.Mix(Colour.Mix(paper, sea, 0.5f + 0.1f * stain + 0.35f * Rise(inland, -6, 0)), shoal, 0.7f * Rise(sand, -4.5f, 0));
        // The coast's echoes, and farther out a little wave here and there.
        var echoes = 0.36f * Line(inland + 0.8f, 0.06f) + 0.22f * Line(inland + 1.8f, 0.05f) + 0.12f * Line(inland + 3, 0.05f);
        var row = MathF.Round(at.Y / 3.4f);
        // The square of the row shifts its waves unevenly, by 0, 2.9 and 11.6 for rows 0, 1 and 2,
        // so they don't stand in columns. The remainder is the distance to the nearest wave's
        // middle, from -5.5 to 5.5.
        var along = float.Ieee754Remainder(at.X + row * row * 2.9f, 11);
        var wave = Line(at.Y - row * 3.4f + 0.4f * MathF.Abs(MathF.Sin(along * 2.4f)), 0.07f)
            * Rise(MathF.Abs(along), 1.4f, 1.2f) * Rise(inland, -3.6f, -4.4f);
        return Colour.Mix(colour, 0x2E5058, echoes + 0.42f * wave);
    }

    static Colour Snow(Vector2 at, float inland) =>
        Colour.Mix(0xF7F5EE, 0xA9BBD8, 0.7f * Rise(inland, 1.8f, 0) + 0.35f * Rise(Wave(at.X * 0.35f, at.Y * 0.9f), 0.2f, 0.9f));

    static Colour Sand(float inland, float stain) => Colour.Mix(0xF2DC9A, Colour.Mix(0x8DBB5E, 0x5E9A50, 0.5f + stain), Rise(inland, 1.5f, 2));

    static Colour Ash(Vector2 at, float inland)
    {
        var crack = Wave(at.X * 0.3f + 0.5f * MathF.Sin(at.Y * 1.1f), at.Y * 0.33f + 0.4f * MathF.Sin(at.X * 0.9f));
        var heat = Rise(inland, 0.8f, 3);
        var ground = Colour.Mix(Colour.Mix(0x94766A, 0x5A4448, Rise(inland, 0, 2.5f)), 0xB8442A, 0.7f * heat * Rise(MathF.Abs(crack), 0.16f, 0));
        return Colour.Mix(ground, 0xFFA838, heat * Rise(MathF.Abs(crack), 0.045f, 0.02f));
    }

    /// <summary>Dashes from door to door.</summary>
    static float Route(Vector2 at)
    {
        // The distance from the middle serves both halves at once, which holds only while the
        // outer doors mirror each other and Shallows stands at x 0. The line climbs from -2 at a
        // distance of 8 to 2 at 20.
        var far = MathF.Abs(at.X);
        if (far is < 8 or > 20) return 0;
        var height = float.Lerp(Shallows.Y - 5, Cinders.Y - 6, Rise(far, 8, 20));
        return Line(at.Y - height, 0.2f) * Rise(MathF.Sin(far * 4.2f), -0.3f, 0);
    }

    static Colour Compass(Vector2 at, Colour below)
    {
        var far = at.Length();
        if (far > 6) return below;
        var colour = Colour.Mix(Colour.Mix(below, paper, Rise(far, 3.6f, 3.5f)), ink, Line(far - 3.6f, 0.08f) + Line(far - 3.1f, 0.04f));
        foreach (var (turn, length) in (ReadOnlySpan<(float, float)>)[(MathF.PI / 4, 3.4f), (0, 5.4f)])
        {
            // The angle is counted from straight up and folded onto the nearest of four points, so
            // one shape serves for all four. For length 5.4, inside is 0 at the tip and about 0.92
            // at the centre.
            var off = float.Ieee754Remainder(MathF.Atan2(at.X, at.Y) - turn, MathF.PI / 2);
            var inside = (length - far * MathF.Cos(off)) * 0.17f - MathF.Abs(far * MathF.Sin(off));
            var face = off > 0 ? ink : turn == 0 && at.Y > MathF.Abs(at.X) ? route : (Colour)0xF7EED2;
            colour = Colour.Mix(Colour.Mix(colour, face, Rise(inside, -0.04f, 0.04f)), ink, Line(inside, 0.05f));
        }
        return colour;
    }

    /// <summary>It was folded, carried about, and is worn at its edges.</summary>
    static Colour Sheet(Vector2 at, Colour colour, float stain)
    {
        var margin = half - Vector2.Abs(at);
        var edge = MathF.Min(margin.X, margin.Y);
        colour = Colour.Mix(colour, paper, Rise(edge, 2.5f, 2.4f));
        colour = Colour.Mix(colour, ink, 0.8f * Line(edge - 2.45f, 0.08f) + 0.5f * Line(edge - 2.05f, 0.04f));
        // The folds lie at y 0 and at x 18.67 to either side, which parts the sheet into three by
        // two equal fields.
        var fold = MathF.Min(MathF.Abs(at.Y), MathF.Abs(MathF.Abs(at.X) - half.X / 3));
        colour = Colour.Mix(colour, burnt, 0.1f * Rise(fold, 0.5f, 0) + (0.3f + 0.1f * stain) * Rise(edge, 9, 0));
        if (edge > 2) return colour;
        // With no wave, worn is 1.3 where edge is 2, beyond both ramps below, so the early return
        // leaves no seam.
        var worn = edge - 0.7f + 0.3f * Wave(at.X * 0.5f, at.Y * 0.6f) + 0.14f * Wave(at.X * 2.1f, at.Y * 2.3f);
        return Colour.Mix(colour, ink, 0.7f * Rise(worn, 0.7f, 0)).WithAlpha(Rise(worn, 0, 0.1f));
    }

    /// <summary>
    /// Fades from full to nothing over 0.08 around halfWidth. Below a halfWidth of 0.04 even
    /// distance 0 would not give full strength.
    /// </summary>
    static float Line(float distance, float halfWidth) => Rise(MathF.Abs(distance), halfWidth + 0.04f, halfWidth - 0.04f);

    static IEnumerable<Chart.Mark> Marks() =>
    [
        new(ChartMarks.Peak, new(-42, 15), 1), new(ChartMarks.Peak, new(-37, 19), 0.8f), new(ChartMarks.Peak, new(-29, 20), 0.7f),
        new(ChartMarks.Peak, new(-46, 9), 0.65f), new(ChartMarks.Peak, new(-20, 17), 0.6f),
        new(ChartMarks.Volcano, new(42, 11), 1.15f), new(ChartMarks.Volcano, new(31, 20), 0.7f), new(ChartMarks.Volcano, new(21, 17), 0.5f),
        new(ChartMarks.Palm, new(-7.5f, 18.5f), 1), new(ChartMarks.Palm, new(-4.5f, 19), 0.8f), new(ChartMarks.Palm, new(7.5f, 16.6f), 0.9f),
        new(ChartMarks.Palm, new(-10, 0), 1.1f), new(ChartMarks.Palm, new(10, 1), 1.2f),
        new(ChartMarks.Coils, new(-27, -15.5f), 1), new(ChartMarks.Boat, new(24, -16), 1), new(ChartMarks.Whale, new(45, -20), 1),
        new(ChartMarks.Boat, new(13, 22.5f), 0.7f),
        .. Scattered(ChartMarks.Fir, new(-50, -7, 34, 17), static at => Inland(at).Snow),
        .. Scattered(ChartMarks.Crag, new(16, -7, 34, 14), static at => Inland(at).Ash).Where(static (_, i) => i % 2 == 0),
    ];

    static IEnumerable<Chart.Mark> Scattered(Sculpt thing, Area area, Func<Vector2, float> inland)
    {
        const float apart = 2.8f;
        // A fixed seed puts things in the same places each time. The third number is drawn only
        // for a thing that is kept, so changing the test below also moves the things after it.
        var random = new Random(5);
        for (var y = area.Y; y < area.Top; y += apart)
            for (var x = area.X; x < area.Right; x += apart)
            {
                var at = new Vector2(x, y) + new Vector2(random.NextSingle(), random.NextSingle()) * apart * 0.7f;
                // Keeps 9 units free on both sides of an outer door: x -40 lies 12.5 from it and
                // may hold a fir, x -30 lies 2.5 from it and may not.
                var isBesideDoor = MathF.Abs(MathF.Abs(at.X) - Cinders.X) > 9;
                if (isBesideDoor && inland(at) > 1.2f) yield return new(thing, at, 0.8f + 0.4f * random.NextSingle());
            }
    }
}
