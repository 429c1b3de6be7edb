/*
 * Checks that Plot.Of cuts a ground into plots without losing or doubling a triangle, and that
 * each plot's box holds its corners. The ground is a made-up grid of bumps, small enough to
 * compare whole.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class PlotTests
{
    /// <summary>A hole in the ground, or a triangle that is left out where it is seen, would show at once.</summary>
    [Fact]
    public void TheyHoldEachTriangleOfAGroundOnceAndLieAroundIt()
    {
        // 13 x 13 corners make 144 squares, so 288 triangles.
        var level = Ground(side: 48, step: 4);
        var (plots, indices) = Plot.Of(level);
        Assert.InRange(plots.Length, 9, 25);
        // Sorting lets the plots reorder triangles, but the corners within each must keep their
        // order.
        Assert.Equal(Triangles(level.Indices).Order(), Triangles(indices).Order());
        Assert.Equal(indices.Length, plots.Sum(static plot => plot.Count));
        var next = 0;
        foreach (var plot in plots)
        {
            Assert.Equal(next, plot.First);
            next += plot.Count;
            // The count was added just above, so the range ends where this plot does.
            foreach (var corner in indices[plot.First..next])
                Assert.True(Vector3.LessThanOrEqualAll(Vector3.Abs(level.Vertices[corner].Position - plot.Centre), plot.Half + new Vector3(0.001f)));
        }
    }

    static IEnumerable<(int, int, int)> Triangles(ushort[] indices) => indices.Chunk(3).Select(static t => ((int)t[0], (int)t[1], (int)t[2]));

    static ModelLevel Ground(int side, int step)
    {
        var across = side / step + 1;
        var vertices = Enumerable.Range(0, across * across).Select(i => new Vertex { Position = new(i % across * step - 10, i % 7, i / across * step + 30) });
        // The last corner of a row starts no square: number 12 would be joined to 13, which begins
        // the next row.
        var indices = from square in Enumerable.Range(0, across * (across - 1))
                      where square % across < across - 1
                      from corner in (int[])[square, square + across, square + 1, square + 1, square + across, square + across + 1]
                      select (ushort)corner;
        return new([.. vertices], [.. indices], 0);
    }
}
