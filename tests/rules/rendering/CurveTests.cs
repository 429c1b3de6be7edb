/*
 * Checks curves that are measured and walked by their length: against a helix whose length is
 * known, against a curve built anew after each edit, and with points that give no length. The
 * search switches of Curve are static and shared, so tests set them before measuring and Dispose
 * turns both on again.
 */
using System.Numerics;
using RNX.Math;
using Curve = RNX.Math.Curve;

namespace Tests;

public sealed class CurveTests : IDisposable
{
    /// <summary>
    /// Runs after each test case, so that the switches one case chose do not reach the next.
    /// </summary>
    public void Dispose() => (Curve.UseNewton, Curve.LinearSearch) = (true, true);

    /// <summary>Points around y at a radius of 10, rising so much a turn.</summary>
    internal static Vector3[] Helix(int points, float turns, float rise) => [.. Enumerable.Range(0, points + 1).Select(i => OnHelix(turns * i / points, rise))];

    static Vector3 OnHelix(float turns, float rise) => new(10 * MathF.Cos(turns * MathF.Tau), rise * turns, 10 * MathF.Sin(turns * MathF.Tau));

    [Theory]
    [InlineData(0, true, true)]
    [InlineData(0, false, false)]
    [InlineData(30, true, false)]
    public void ACircleAndAHelixAreAsLongAsTheyShouldBeAndAreWalkedEvenly(float rise, bool newton, bool linearSearch)
    {
        (Curve.UseNewton, Curve.LinearSearch) = (newton, linearSearch);
        // Without a rise the last of the 33 points falls on the first, so the closed circle also
        // holds an arc of almost no length.
        var curve = new Curve(Interpolation.CatmullRom, closed: rise == 0, Helix(32, 1, rise));
        // Unrolled, one turn is the long side of a right triangle: 62.83 around and 30 up give
        // 69.63.
        Assert.Equal(float.Hypot(10 * MathF.Tau, rise), curve.Length, 0.02f);
        // Keeps away from both ends, because start and end of the closed circle are one place with
        // two lengths, 0 and the whole.
        for (var share = 0.05f; share < 0.95f; share += 0.07f)
        {
            Assert.InRange(Vector3.Distance(OnHelix(share, rise), curve.EvaluateAtSpace(share * curve.Length).f0), 0, 0.03f);
            Assert.Equal(share * curve.Length, curve.GetClosestSpace(OnHelix(share, rise)), 0.1f);
        }
        var onAPoint = curve.EvaluateAtSpace(curve.GetSpaceAt(5));
        // A point where two arcs meet counts as the end of the earlier one: point 5 is arc 4 at
        // time 1, not arc 5 at time 0.
        Assert.Equal((4, 1), (onAPoint.index, MathF.Round(onAPoint.time, 2)));
        // Measured backwards, from time 1 to 0, a length is negative.
        Assert.Equal(-curve.GetArcLenght(3), curve.ComputeArcLength(3, 1, 0));
    }

    [Theory]
    [InlineData(Interpolation.Linear, false)]
    [InlineData(Interpolation.CatmullRom, false)]
    [InlineData(Interpolation.CatmullRom, true)]
    public void AfterAnyEditItMeasuresAsIfBuiltAnew(Interpolation kind, bool closed)
    {
        var (curve, chance) = (new Curve(kind, closed), new Random(1));
        for (var edit = 0; edit < 400; edit++)
        {
            // On an empty curve Next(0) gives 0, and the index goes unused because only Add is
            // chosen then.
            var (point, index) = (new Vector3(chance.Next(9), chance.Next(9), chance.Next(9)), chance.Next(curve.Count));
            // Up to 8 points, three of the five draws add one, so the curve grows. Beyond 8 the
            // draw starts at 2, which leaves one removal, one change and one addition, and the
            // size hovers.
            switch (curve.Count == 0 ? 0 : chance.Next(curve.Count > 8 ? 2 : 0, 5))
            {
                case 0: curve.Add(point); break;
                case 1: curve.Insert(index, point); break;
                case 2: curve.RemoveAt(index); break;
                case 3: curve[index] = point; break;
                default: curve.Add(point); break;
            }
            var fresh = new Curve(kind, closed, Enumerable.Range(0, curve.Count).Select(i => curve[i]));
            // Compared without any tolerance, so an edit has to refresh each length it touches
            // exactly as a full build would.
            Assert.Equal(Enumerable.Range(0, fresh.Count).Select(fresh.GetSpaceAt), Enumerable.Range(0, curve.Count).Select(curve.GetSpaceAt));
        }
    }

    [Theory]
    [InlineData(Interpolation.Linear, true)]
    [InlineData(Interpolation.CatmullRom, true)]
    [InlineData(Interpolation.CatmullRom, false)]
    public void NoLengthAndDoubledPointsStillGivePlaces(Interpolation kind, bool newton)
    {
        Curve.UseNewton = newton;
        Vector3 a = new(1, 2, 3), b = new(1, 9, 3);
        foreach (var points in (Vector3[][])[[a], [a, a], [a, a, a, b, b], [a, b, a]])
        {
            var curve = new Curve(kind, closed: false, points);
            // The points lie 7 apart, so 8 leaves a little room. A NaN from dividing by no length
            // fails too, since it sorts below 0.
            foreach (var share in (float[])[0, 0.25f, 0.5f, 1]) Assert.InRange(Vector3.Distance(a, curve.EvaluateAtSpace(share * curve.Length).f0), 0, 8);
            Assert.InRange(curve.GetClosestSpace(default), 0, curve.Length);
        }
        Expect.All((0, 0, 0), (new Curve().ArcCount, new Curve().Length, new Curve().GetClosestSpace(a)));
    }
}
