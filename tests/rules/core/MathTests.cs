using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class MathTests
{
    [Fact]
    public void NumbersStayInTheirLimits()
    {
        Assert.Equal((0.75f, 0f), (RNXMath.Frac(-0.25f), RNXMath.Frac(3)));
        Expect.All((2f, -3f, 1f), (RNXMath.RateLimit(0, 10, 2, 3), RNXMath.RateLimit(0, -10, 2, 3), RNXMath.RateLimit(0, 1, 2, 3)));
        for (var i = 0; i < 100; i++)
            Assert.True(Angles.Apart(Vector3.UnitX, RNXMath.RandomDirection(new(5, 0, 0), 30)) < 30.1f);
    }

    [Fact]
    public void SpringsComeToRest()
    {
        var (x, v) = (0f, 0f);
        for (var i = 0; i < 600; i++) RNXMath.Spring(ref x, ref v, 5, 0.4f, 8, 1 / 60f);
        Assert.Equal(5, x, 3);
        RNXMath.Spring(ref x, ref v, 0, 1, 100, 1000); // a huge step stays calm
        Assert.InRange(x, -0.1f, 0.1f);
        RNXMath.SpringParams(1, 0, 1, out var zeta, out _);
        Assert.Equal(float.PositiveInfinity, zeta);
    }

    [Fact]
    public void BoxesAndAreasKnowWhatTheyHold()
    {
        var (box, inner) = (new Box(Vector3.Zero, Vector3.One), new Box(new(0.2f, 0, 0), new(0.8f)));
        Assert.Equal(RNXMath.ClipStatus.Inside, RNXMath.GetClipStatus(box, inner));
        Assert.Equal(RNXMath.ClipStatus.Overlapping, RNXMath.GetClipStatus(box, box));
        Assert.Equal(RNXMath.ClipStatus.Outside, RNXMath.GetClipStatus(box, new(new(3, 0, 0), Vector3.One)));
        Assert.Equal(RNXMath.ClipStatus.Inside, RNXMath.GetClipStatus(new Area(0, 0, 2, 2), new Area(0, 0, 2, 2)));
        Assert.Equal(RNXMath.ClipStatus.Overlapping, RNXMath.GetClipStatus(new Area(0, 0, 2, 2), new Area(2, 0, 2, 2)));
        Assert.Equal(MathF.Sqrt(2), box.Transform(Matrix4x4.CreateRotationZ(MathF.PI / 4)).Extents.X, 4);
        Assert.Equal(8, box.GetVertices().Distinct().Count());
    }

    [Fact]
    public void MatricesUndoAndFollowEachOther()
    {
        var a = RNXMath.MatrixLookAt(new(1, 2, 3), new(4, 2, 3), Vector3.UnitY);
        Expect.All((Vector3.UnitX, -Vector3.UnitZ, new Vector3(1, 2, 3)), (a.GetZAxis(), a.GetXAxis(), a.GetPosition()));
        var b = Matrix4x4.CreateScale(2, 3, 4) * Matrix4x4.CreateRotationX(1) * Matrix4x4.CreateTranslation(5, 6, 7);
        Near(new(7, 8, 9), Vector3.Transform(new(7, 8, 9), b.GetFastInverse().FastMultiply(b)));
        Near(Vector3.Transform(Vector3.Transform(Vector3.One, b), a), Vector3.Transform(Vector3.One, a.FastMultiply(b)));
        Assert.Equal(Matrix4x4.Identity, Matrix4x4.CreateScale(1, 0, 1).GetFastInverse());
        Assert.True(Angles.Apart(Angles.Turn(180), Matrix4x4.CreateRotationY(MathF.PI).GetRotation()) < 0.1f);
        Assert.Equal((0, Quaternion.Identity), (QuaternionExtensions.Normalize(default, out var none), none));
    }

    [Fact]
    public void PolygonsAreCutByPlanes()
    {
        Vector3[] square = [new(-1, -1, 0), new(1, -1, 0), new(1, 1, 0), new(-1, 1, 0)];
        var (left, up) = (new Plane(-Vector3.UnitX, 0), new Plane(Vector3.UnitY, -0.5f));
        var cut = new List<RNXClip.Vertex>();
        Assert.True(RNXClip.ClipPolygon(square, [left, up], cut));
        var corners = cut.Select(v => v.Sample<Vector3, Vector3Mix>(square)).ToArray();
        Assert.Equal([new(-1, 0.5f, 0), new(0, 0.5f, 0), new(0, 1, 0), new(-1, 1, 0)], corners.OrderBy(c => MathF.Atan2(c.Y - 0.75f, c.X + 0.5f)));
        Assert.All(cut, v => Assert.Equal(1, v.ratios.Sum(), 5));
        Assert.False(RNXClip.ClipPolygon(square, [new(Vector3.UnitX, -2), left], cut));
        Assert.Equal(4, cut.Count);
    }

    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"expected {expected}, got {actual}");
}
