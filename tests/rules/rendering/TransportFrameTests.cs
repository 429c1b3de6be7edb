/*
 * Checks a frame that is carried along a curve without needless twisting, and the meshes built
 * from it. Through turns a list of points into a path whose markers are its children, so moving
 * the path moves the curve. Tests advance it with Step, MoveToSpace or ResetAtSpaceFast and read
 * Frame afterwards; Extrude and DuplicateMerge walk the same path to fill a mesh.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class TransportFrameTests : GameTest
{
    static ParallelTransportFrame Through(Vector3[] points, bool closed = false, Vector3 at = default)
    {
        var path = new ParallelTransportFrame { curveIsClosed = closed, points = [.. points.Select(static _ => new PTFPoint())] };
        Scenes.Add(new SceneObject("Path", at) { path, points.Select((point, i) => new SceneObject("Marker", point) { path.points[i] }) });
        return path;
    }

    static void Near(Vector3 expected, Vector3 actual, float within = 0.01f) => Assert.True(Vector3.Distance(expected, actual) < within, $"{actual}, not {expected}");

    [Theory]
    [InlineData(0.5f)]
    [InlineData(0.005f)]
    public void OnALevelCircleItLooksAlongAndStaysUprightHoweverSmallTheSteps(float step)
    {
        // The ring is closed by the path itself, so the helix's last point is dropped rather than
        // doubling the first.
        var path = Through(CurveTests.Helix(32, 1, 0)[..^1], closed: true, at: new(0, 7, 0));
        while (path.Space < path.Length / 4) path.Step(step);
        // The loop stops at the first step past the quarter, so the place may be up to 0.5 too far
        // and the heading 0.5 / 10 = 0.05 radians off.
        Near(new(0, 7, 10), path.Frame.GetPosition(), within: 0.6f);
        Near(-Vector3.UnitX, path.Frame.GetZAxis(), within: 0.06f);
        Near(Vector3.UnitY, path.Frame.GetYAxis());
    }

    [Fact]
    public void OnAHelixItFallsBehindTheLevelFrameByTheTorsion()
    {
        var path = Through(CurveTests.Helix(96, 1.5f, 20));
        var turn = path.Length / 1.5f;
        path.ResetAtSpaceFast(turn / 4);
        var side = path.Frame.GetXAxis();
        // One whole turn on, the tangent is the same again, so the angle between the X axes is
        // pure roll: 360 * 20 / 65.9 = 109 degrees. Beginning a quarter turn in keeps clear of the
        // curve's ends.
        path.MoveToSpace(0.2f, turn * 1.25f);
        Assert.Equal(360 * 20 / float.Hypot(10 * MathF.Tau, 20), Angles.Apart(side, path.Frame.GetXAxis()), 1.5f);
    }

    [Fact]
    public void ItRollsStopsAtTheEndAndComesBackToASavedState()
    {
        var path = Through([default, new(0, 0, 10)]);
        path.data = static share => share;
        // Popping with nothing saved must be harmless.
        path.PopState();
        path.PushState();
        // A step this tiny is ignored, while one of 50 on a path of 10 stops at the end.
        path.Step(1e-6f);
        Assert.Equal(0, path.Space);
        Near(new(0, 0, 10), path.Step(50).f0);
        Near(Vector3.UnitY, path.Frame.GetXAxis());
        path.PopState();
        Near(Vector3.UnitX, path.Frame.GetXAxis());
    }

    [Fact]
    public void StraightUpAndNoLengthGiveAFrameToo()
    {
        foreach (var points in (Vector3[][])[[default, new(0, 5, 0), new(0, 5, 0), new(3, 8, 0)], [default, default]])
        {
            var path = Through(points);
            // Forty checks at 0.3 apart run beyond the end too. A determinant of 1 rules out
            // collapsed, mirrored and NaN axes.
            for (var i = 0; i < 40; i++, path.Step(0.3f)) Assert.Equal(1, path.Frame.GetFastDeterminant(), 0.001f);
        }
    }

    [Fact]
    public void MeshesFollowIt()
    {
        var (mesh, path) = (new LiveMesh(), Through([default, new(0, 0, 10)]));
        path.InterpolationType = RNX.Math.Interpolation.Linear;
        path.Extrude(mesh, Matrix4x4.CreateTranslation(0, -1, 0), [new(1, 0, 0), new(-1, 0, 0)], [[new(0, 0), new(1, 0)], [new(0, 1), new(1, 1)]], false, 2.6f, 99, 0.01f);
        // Ten vertices are five rows of two, and the four gaps hold two triangles each: 4 * 2 * 3
        // = 24. Vertex 7 is the second in row 3, which takes the second row of uvs.
        Expect.All((10, 24, new Vector2(1, 1)), (mesh.Vertices.Length, mesh.Triangles.Length, mesh.Uvs[7]));
        Near(new(-1, -1, 7.83f), mesh.Vertices[^1]);
        Near(Vector3.UnitY, mesh.Normals[5]);

        // A closed tube round a ring has no edge: each one is shared by two triangles.
        var ring = Through(CurveTests.Helix(16, 1, 0)[..^1], closed: true);
        ring.Extrude(mesh, Matrix4x4.Identity, [new(1, 0, 0), new(0, 1, 0), new(-1, 0, 0)], null, true, 3, 99, 0.01f);
        // Edges keep their direction, so finding each one reversed also proves that neighbouring
        // triangles are wound alike.
        var edges = mesh.Triangles.Chunk(3).SelectMany(static t => ((int, int)[])[(t[0], t[1]), (t[1], t[2]), (t[2], t[0])]).ToHashSet();
        Assert.All(edges, edge => Assert.Contains((edge.Item2, edge.Item1), edges));

        ring.Reset();
        var flag = new LiveMesh { Vertices = [default, new(0, 1, 0), new(0, 0, 1)], Triangles = [0, 1, 2] };
        ring.DuplicateMerge(mesh, Matrix4x4.Identity, flag, [default, new(0, 2, 0)], orient: true, skipLast: true, ring.Length / 3.999f, 99, 0.01f);
        // Three places times two offsets make six flags of three vertices, each copy's indices
        // shifted by 3. Vertex 11 is the tip of the flag a quarter round, on the higher offset.
        Assert.Equal(Enumerable.Range(0, 18), mesh.Triangles);
        Near(new(-1, 2, 10), mesh.Vertices[11], within: 0.1f);
    }
}
