/*
 * Turns a chart into a picture. The constructor surveys the land, drops marks that would be too
 * small and prepares one portrait for each kind of thing that is left; Make then paints the ground
 * and blends the painted portraits over it. The portraits are painted here, or handed in by a
 * caller that already has them. Recipe condenses the same inputs into a text, with a ground
 * painted at a quarter of the width.
 */
using System.Numerics;
using System.Security.Cryptography;
using Engine;

namespace Workshop;

/// <summary>Paints the ground of a chart, and stamps portraits of its things on it, the northernmost first.</summary>
sealed class ChartMaker
{
    /// <summary>In metres: what is smaller would only be a speck.</summary>
    const float Smallest = 3.2f;
    const int Samples = 3;

    readonly Chart chart;
    readonly Func<float, float, Colour> colourAt;
    readonly Chart.Mark[] marks;
    readonly Dictionary<Sculpt, int> stampOf = [];

    public ChartMaker(Chart chart)
    {
        this.chart = chart;
        colourAt = chart.Survey();
        var all = chart.Marks.ToArray();
        var extents = all.Select(m => m.Thing).Distinct().ToDictionary(thing => thing, ExtentOf);
        // Length times size decides: a thing with a diagonal of 2 m is dropped at size 1, but
        // stays at size 2 with 4 m. Southern marks come last and so cover northern ones.
        marks = [.. all.Where(m => extents[m.Thing].Size.Length() * m.Size >= Smallest).OrderByDescending(m => m.At.Y)];
        // The stored number is the place the portrait is about to take in Stamps, so the two must
        // grow together.
        foreach (var mark in marks)
            if (stampOf.TryAdd(mark.Thing, Stamps.Count)) Stamps.Add(Stamp(mark.Thing, extents[mark.Thing]));
    }

    /// <summary>One for each kind of thing, with its foot in the middle.</summary>
    public List<Portrait> Stamps { get; } = [];

    // A rough sketch tells whether the land has changed.
    public string Recipe => Workshop.Recipe.Of(Maker.OfCharts, chart.Pixels, Convert.ToHexString(SHA256.HashData(PaintGround(chart.Pixels / 4))), marks);

    float PixelsPerMetre => chart.Pixels / chart.Land.Width;

    /// <summary>The chart is a sheet of its own, one unit wide.</summary>
    public static Sprite SpriteOf(Chart chart) =>
        new(chart.Name, new(chart.Name), new(0, 0, chart.Pixels, chart.Rows), new(chart.Pixels / 2f, chart.Rows / 2f), chart.Pixels);

    public Picture Make() => Make([.. Stamps.Select(stamp => Painter.Paint(stamp, stamp.Describe()).Pixels)]);

    /// <summary>
    /// The painted stamps must lie in the order of Stamps, with four bytes for each pixel.
    /// </summary>
    public Picture Make(byte[][] paintedStamps)
    {
        var picture = new Picture(chart.Pixels, chart.Rows, PaintGround(chart.Pixels));
        foreach (var mark in marks) Press(picture, mark, Stamps[stampOf[mark.Thing]], paintedStamps[stampOf[mark.Thing]]);
        return picture;
    }

    byte[] PaintGround(int side)
    {
        var rows = chart.Rows * side / chart.Pixels;
        var (metres, pixels) = (chart.Land.Width / side, new byte[side * rows * 4]);
        // Each row writes only its own bytes, so the rows need no lock, but colourAt is called
        // from several threads at once.
        Parallel.For(0, rows, row =>
        {
            for (var column = 0; column < side; column++)
                Write(pixels, row * side + column, colourAt(chart.Land.X + (column + 0.5f) * metres, chart.Land.Top - (row + 0.5f) * metres));
        });
        return pixels;
    }

    static Extent ExtentOf(Sculpt thing)
    {
        var sculptor = thing.Describe();
        new Rest(sculptor).Settle(sculptor);
        return new Clay(sculptor.Parts).Extent;
    }

    /// <summary>
    /// Twice the distance from the foot to the farthest corner, so that the thing fits at any
    /// angle. Reaching 1 m sideways, 2 m up and 1 m deep gives 2.45 m, and a height of 4.9 m.
    /// </summary>
    static Portrait Stamp(Sculpt thing, Extent extent) => new(thing.Name + "-stamp", thing)
    {
        Middle = default(Vector3), Height = 2 * Vector3.Max(-extent.Min, extent.Max).Length(), Yaw = 0, Pitch = 35, Pixels = (160, 160),
    };

    void Press(Picture on, Chart.Mark mark, Portrait stamp, byte[] painted)
    {
        var wide = stamp.Height!.Value * mark.Size * PixelsPerMetre;
        var corner = new Vector2(mark.At.X - chart.Land.X, chart.Land.Top - mark.At.Y) * PixelsPerMetre - new Vector2(wide / 2);
        var side = stamp.Pixels.Width;
        for (var row = Math.Max(0, (int)corner.Y); row < Math.Min(on.Height, corner.Y + wide); row++)
            for (var column = Math.Max(0, (int)corner.X); column < Math.Min(on.Width, corner.X + wide); column++)
            {
                var ink = Vector4.Zero;
                for (var i = 0; i < Samples * Samples; i++)
                {
                    // Nine points in a grid within the pixel, carried over to the stamp's own
                    // pixels; those outside the stamp add nothing.
                    var at = (new Vector2(column + (i % Samples + 0.5f) / Samples, row + (i / Samples + 0.5f) / Samples) - corner) / wide * side;
                    if (at is not { X: >= 0, Y: >= 0 } || at.X >= side || at.Y >= side) continue;
                    var seen = Read(painted, (int)at.Y * side + (int)at.X);
                    // Colour is weighted by its opacity, so clear parts of the stamp don't tint
                    // the edge.
                    ink += seen with { W = 1 } * seen.W / (Samples * Samples);
                }
                var pixel = row * on.Width + column;
                // The ink already holds its share of colour, so only what lies below is scaled.
                Write(on.Pixels, pixel, ink + Read(on.Pixels, pixel) * (1 - ink.W));
            }
    }

    static Vector4 Read(byte[] pixels, int at) => new Vector4(pixels[at * 4], pixels[at * 4 + 1], pixels[at * 4 + 2], pixels[at * 4 + 3]) / 255;

    static void Write(byte[] pixels, int at, Vector4 colour)
    {
        colour = Vector4.Clamp(colour, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        for (var part = 0; part < 4; part++) pixels[at * 4 + part] = (byte)colour[part];
    }
}
