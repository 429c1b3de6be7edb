using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>The surface of some clay as a mesh that can be simplified, and given its colours and bones at any stage of that.</summary>
sealed class Skin
{
    // A coat is drawn back onto the clay, but not all the way: what is thin stays thick enough to be seen.
    const float Tight = 0.85f;

    readonly Clay clay;
    readonly Rest rest;
    readonly Hanging hanging;
    readonly float cell;
    readonly Coat? coat;
    // For each point of the first mesh: the lump it lies on, its place, and its colour, with its weight in the last number.
    readonly List<Lump> owners = [];
    readonly List<Vector3> points = [];
    readonly Vector4[] colours;

    public Skin(Clay clay, Rest rest, Hanging hanging, float cell, Coat? coat = null)
    {
        (this.clay, this.rest, this.hanging, this.cell, this.coat) = (clay, rest, hanging, cell, coat);
        var lumps = coat == null ? clay.Lumps : [coat.AsLump()];
        var corners = new List<int>();
        foreach (var (lump, mesh) in lumps.Zip(lumps.AsParallel().AsOrdered().Select(Mesher.Make)))
        {
            corners.AddRange(mesh.Corners.Select(c => c + points.Count));
            points.AddRange(mesh.Points);
            owners.AddRange(Enumerable.Repeat(lump, mesh.Points.Length));
        }

        var measures = new float[points.Count * Simplifier.Dimensions];
        var (importance, thickness) = (new float[points.Count], new float[points.Count]);
        colours = new Vector4[points.Count];
        Parallel.For(0, points.Count, i =>
        {
            var (lump, point, hold) = (owners[i], points[i], hanging.Of(owners[i], points[i]));
            var normal = lump.At(point).Normal(point, lump.Cell / 4);
            // What is hidden may be as coarse as it likes, and draws back so that it never pokes through.
            var depth = coat == null ? Depth(point, lump, hold) : 0;
            var shade = coat == null ? clay.Shade(point, normal, 3 * cell) : 1;
            var colour = coat?.Below(point).Colour ?? lump.Look(point, normal).Colour;
            var back = coat?.Gap * Tight ?? 0;
            importance[i] = depth > lump.Cell / 2 ? 0.01f : cell / lump.Cell;
            thickness[i] = lump.ThicknessAt(point, normal) - back;
            back += MathF.Min(depth, lump.Thickness / 2);
            Measure(point - normal * back, colour, shade, hold, measures.AsSpan(i * Simplifier.Dimensions));
            // From afar things are seen from the side, and what lies in the dark is hardly noticed.
            colours[i] = new Vector4(colour * shade, 1) * shade * shade * (1.15f - normal.Y * normal.Y) * lump.Cell * lump.Cell;
        });
        Mesh = new(measures, [.. corners], importance, thickness);
    }

    public Simplifier Mesh { get; }

    /// <summary>The same clay in a coat with cells of some size.</summary>
    public Skin InCoat(float wide) => new(clay, rest, hanging, wide, new(clay, wide, points.Zip(colours)));

    /// <summary>How deep a point lies inside another lump, as far as both move together.</summary>
    float Depth(Vector3 point, Lump owner, Hold hold)
    {
        var depth = 0f;
        foreach (var other in clay.Lumps)
        {
            if (other == owner || other.Extent.Distance(point) > 0) continue;
            var deep = -other.At(point).Distance(point);
            if (deep > depth) depth = MathF.Max(depth, deep * Math.Clamp(2 * hold.Shared(hanging.Of(other, point)) - 1, 0, 1));
        }
        return depth;
    }

    /// <summary>
    /// What the simplifier keeps: a change from black to white is at least as bad as a shift by two fine cells, and hanging on the
    /// wrong bone as a shift by a fifth of the way to it.
    /// </summary>
    void Measure(Vector3 point, Vector3 colour, float shade, Hold hold, Span<float> to)
    {
        colour *= (coat == null ? 2 : 0.4f) * cell;
        var joint = Vector3.Zero;
        foreach (var (bone, weight) in hold) joint += rest.Bones[bone].Head * weight * 0.2f;
        point.CopyTo(to);
        colour.CopyTo(to[3..]);
        joint.CopyTo(to[6..]);
        to[9] = colour.Length() * shade;
    }

    public ModelLevel Dress(bool isFinest)
    {
        // Corners at one point are one vertex, unless an edge of the clay runs between them. Large triangles have more to say.
        var crease = isFinest ? 50 : 85;
        int[] corners = [.. Mesh.Corners];
        var normals = new Vector3[corners.Length];
        Parallel.For(0, corners.Length, i => normals[i] = NormalAt(i, corners));
        var vertices = new List<(int Point, Vector3 Normal)>();
        var indices = new ushort[corners.Length];
        foreach (var around in Enumerable.Range(0, corners.Length).GroupBy(i => corners[i]))
        {
            var first = vertices.Count;
            foreach (var corner in around.OrderByDescending(c => normals[c].LengthSquared()))
            {
                var same = first;
                while (same < vertices.Count && Angles.Apart(vertices[same].Normal, normals[corner]) > crease) same++;
                if (same == vertices.Count) vertices.Add((around.Key, normals[corner]));
                else vertices[same] = (around.Key, vertices[same].Normal + normals[corner]);
                indices[corner] = (ushort)same;
            }
        }
        if (vertices.Count > ushort.MaxValue) throw new InvalidDataException($"There are {vertices.Count} vertices, more than {ushort.MaxValue}: ask for fewer triangles.");

        // A vertex stands for a wide surface, which may look otherwise than its one point.
        var means = new Vector4[colours.Length];
        for (var i = 0; i < colours.Length; i++) means[Mesh.HeirOf(i)] += colours[i];
        var dressed = new Vertex[vertices.Count];
        Parallel.For(0, dressed.Length, i =>
        {
            var (index, normal) = (vertices[i].Point, Vector3.Normalize(vertices[i].Normal + Vector3.UnitY * 1e-15f));
            var (lump, point) = (owners[index], Mesh.At(index));
            var look = (coat == null ? lump : clay.Nearest(point).Lump).Look(point, normal);
            var colour = means[index].AsVector3() / means[index].W;
            var hold = hanging.Of(lump, point);
            var way = rest.Way(hold);
            dressed[i] = Vertices.Make(Vector3.Transform(point, way), Vector3.Normalize(Vector3.TransformNormal(normal, way)), look with { Colour = colour }, hold);
        });
        return new(dressed, indices, Mesh.Error);
    }

    /// <summary>The normal of the clay at a triangle's corner, as long as the triangle is large.</summary>
    Vector3 NormalAt(int corner, int[] corners)
    {
        var at = Mesh.At(corners[corner]);
        var next = Mesh.At(corners[corner % 3 == 2 ? corner - 2 : corner + 1]) - at;
        var last = Mesh.At(corners[corner % 3 == 0 ? corner + 2 : corner - 1]) - at;
        var flat = Vector3.Cross(next, last);
        if (coat != null) return flat;

        // Measured a little inside the triangle, and no farther around than its sides: each side of an edge has its own.
        var lump = owners[corners[corner]];
        var way = MathF.Min(lump.Cell / 8, MathF.Min(next.Length(), last.Length()) / 4);
        (next, last) = (Vector3.Normalize(next), Vector3.Normalize(last));
        var step = MathF.Max(0.00001f, 0.1f * way * Vector3.Cross(next, last).Length());
        var point = at + (next + last) * way;
        point -= lump.At(point).Normal(point, step) * lump.At(point).Distance(point);
        var normal = lump.At(point).Normal(point, step);
        // Where the mesh has left the clay, this may be the normal of another side.
        return Angles.Apart(normal, flat) < 70 ? normal * MathF.Max(flat.Length(), 1e-12f) : flat;
    }
}
