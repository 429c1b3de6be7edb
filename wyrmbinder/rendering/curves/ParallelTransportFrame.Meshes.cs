using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Meshes along the path, from where the frame is now. They carry it on: PushState before, if it is still needed.
public sealed partial class ParallelTransportFrame
{
    /// <summary>Draws a profile out into a band or, closed, into a tube.</summary>
    /// <param name="invWorld">From the world into the space of the mesh.</param>
    /// <param name="uvs">Two rows, one entry for each point of the profile; the rings take them in turn.</param>
    public void Extrude(LiveMesh mesh, Matrix4x4 invWorld, Vector3[] points, Vector2[][]? uvs, bool closeFigure,
        float spaceStep, float relSpace, float maxError)
    {
        var (steps, stride) = Divide(spaceStep, relSpace, maxError);
        var (width, vertices, triangles) = (points.Length, new List<Vector3>(), new List<int>());
        for (var ring = 0; ring <= steps; ring++)
        {
            if (ring > 1) Step(stride);
            var toMesh = invWorld.FastMultiply(Frame);
            vertices.AddRange(points.Select(point => Vector3.Transform(point, toMesh)));
        }
        for (var band = 0; band < (IsClosed ? steps + 1 : steps); band++)
            for (var edge = 0; edge < (closeFigure ? width : width - 1); edge++)
            {
                var (near, far, beside) = (band * width, (band + 1) % (steps + 1) * width, (edge + 1) % width);
                triangles.AddRange(near + edge, near + beside, far + beside, far + beside, far + edge, near + edge);
            }

        mesh.Clear();
        (mesh.Vertices, mesh.Triangles) = ([.. vertices], [.. triangles]);
        if (uvs != null) mesh.Uvs = [.. Enumerable.Range(0, vertices.Count).Select(i => uvs[i / width % 2][i % width])];
        mesh.RecalculateNormals();
        mesh.Changed();
    }

    /// <summary>Sets a copy of a mesh at each of some points of the frame, step after step.</summary>
    /// <param name="orient">Whether the copies turn with the frame.</param>
    public void DuplicateMerge(LiveMesh mesh, Matrix4x4 invWorld, LiveMesh baseMesh, Vector3[] points, bool orient, bool skipLast,
        float spaceStep, float relSpace, float maxError)
    {
        var (steps, stride) = Divide(spaceStep, relSpace, maxError);
        var copies = new List<Matrix4x4>();
        for (var step = 0; step < (skipLast ? steps - 1 : steps); step++)
        {
            if (step > 0) Step(stride);
            var frame = Frame;
            copies.AddRange(points.Select(point =>
                invWorld.FastMultiply((orient ? frame : Matrix4x4.Identity) with { Translation = Vector3.Transform(point, frame) })));
        }

        mesh.Clear();
        mesh.Vertices = [.. copies.SelectMany(copy => baseMesh.Vertices.Select(vertex => Vector3.Transform(vertex, copy)))];
        mesh.Triangles = [.. copies.SelectMany((_, i) => baseMesh.Triangles.Select(corner => corner + i * baseMesh.Vertices.Length))];
        mesh.Colours = [.. copies.SelectMany(_ => baseMesh.Colours)];
        mesh.Uvs = [.. copies.SelectMany(_ => baseMesh.Uvs)];
        mesh.Normals = [.. copies.SelectMany(_ => baseMesh.Normals)];
        if (baseMesh.Normals.Length == 0) mesh.RecalculateNormals();
        mesh.Changed();
    }

    (int Steps, float Stride) Divide(float spaceStep, float relSpace, float maxError)
    {
        var way = MathF.Min(relSpace, Length - Space);
        var steps = Math.Max(0, (int)MathF.Ceiling(way / spaceStep));
        return (steps, steps == 0 ? 0 : Stride(spaceStep, way, steps, maxError));
    }
}
