using System.Numerics;

namespace Wyrmbinder;

/// <summary>
/// Cuts a convex polygon by planes. The corners that come out are mixtures of the old ones, so that whatever belongs to a
/// corner can be mixed the same way.
/// </summary>
public static class RNXClip
{
    public readonly struct Vertex
    {
        public readonly int[] vertexIndices;
        public readonly float[] ratios;

        Vertex(int[] vertexIndices, float[] ratios) => (this.vertexIndices, this.ratios) = (vertexIndices, ratios);

        public Vertex(int index) : this([index], [1]) { }
        public Vertex(int index0, int index1, float r) : this([index0, index1], [1 - r, r]) { }

        /// <summary>The point some way from p to q.</summary>
        public static Vertex Merge(Vertex p, Vertex q, float ratio) =>
            p.vertexIndices.Length == 1 && q.vertexIndices.Length == 1
                ? new(p.vertexIndices[0], q.vertexIndices[0], ratio)
                : new([.. p.vertexIndices, .. q.vertexIndices],
                    [.. p.ratios.Select(r => r * (1 - ratio)), .. q.ratios.Select(r => r * ratio)]);

        public T Sample<T, M>(IReadOnlyList<T> buffer) where M : IMix<T>, new() => RNXMix<T, M>.Mix(buffer, vertexIndices, ratios);
    }

    public static bool ClipPolygon(IReadOnlyList<Vector3> vertices, Plane[] clipPlanes, List<Vertex> output) =>
        ClipPolygon(vertices, clipPlanes, output, 0, vertices.Count);

    /// <summary>Appends what is left in front of all planes; false if nothing is.</summary>
    public static bool ClipPolygon(IReadOnlyList<Vector3> vertices, Plane[] clipPlanes, List<Vertex> output, int offset, int count)
    {
        var polygon = Enumerable.Range(offset, count).Select(i => new Vertex(i)).ToList();
        foreach (var plane in clipPlanes)
        {
            var distances = polygon.ConvertAll(v => Plane.DotCoordinate(plane, v.Sample<Vector3, Vector3Mix>(vertices)));
            if (distances.TrueForAll(d => d >= 0)) continue;
            var whole = polygon;
            polygon = [];
            for (var k = 0; k < whole.Count; k++)
            {
                var next = (k + 1) % whole.Count;
                var (d, dNext) = (distances[k], distances[next]);
                if (d >= 0) polygon.Add(whole[k]);
                if (d >= 0 != dNext >= 0) polygon.Add(Vertex.Merge(whole[k], whole[next], d / (d - dNext)));
            }
        }
        output.AddRange(polygon);
        return polygon.Count > 0;
    }
}
