using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>Makes the model that the game draws from its description.</summary>
sealed class ModelMaker
{
    // Each level has this share of the first one's triangles.
    static readonly float[] levels = [1, 0.45f, 0.2f, 0.09f, 0.045f];
    // With fewer triangles nothing is itself any more.
    const int Fewest = 20;

    readonly Sculpt sculpt;
    readonly Clay clay;
    readonly Rest rest;
    readonly Hanging hanging;
    // For each point of the first mesh: the lump it lies on, and its colour, with its weight in the last number.
    readonly List<Lump> owners = [];
    Vector4[] colours = [];

    public static Model Make(Sculpt sculpt, Sculptor sculptor) => new ModelMaker(sculpt, sculptor).Run();

    ModelMaker(Sculpt sculpt, Sculptor sculptor)
    {
        this.sculpt = sculpt;
        clay = new(sculptor.Parts);
        rest = new(sculptor);
        hanging = new(sculptor, clay);
    }

    Model Run()
    {
        var meshes = clay.Lumps.AsParallel().AsOrdered().Select(Mesher.Make).ToArray();
        var (points, corners) = (new List<Vector3>(), new List<int>());
        foreach (var (lump, mesh) in clay.Lumps.Zip(meshes))
        {
            corners.AddRange(mesh.Corners.Select(c => c + points.Count));
            points.AddRange(mesh.Points);
            owners.AddRange(Enumerable.Repeat(lump, mesh.Points.Length));
        }

        var measures = new float[points.Count * Quadric.Dimensions];
        var importance = new float[points.Count];
        colours = new Vector4[points.Count];
        Parallel.For(0, points.Count, i =>
        {
            var (lump, hold) = (owners[i], hanging.Of(owners[i], points[i]));
            var normal = lump.Field.Normal(points[i], lump.Cell / 4);
            // What is hidden may be as coarse as it likes, and draws back so that it never pokes through.
            var depth = Depth(points[i], lump, hold);
            var shade = ShadeAt(points[i], normal);
            importance[i] = depth > lump.Cell / 2 ? 0.01f : sculpt.Cell / lump.Cell;
            var place = points[i] - normal * MathF.Min(depth, lump.Thickness / 2);
            var colour = lump.Look(points[i], normal).Colour * shade;
            Measure(place, colour, hold).CopyTo(measures, i * Quadric.Dimensions);
            // From afar things are seen from the side, and what lies in the dark is hardly noticed.
            colours[i] = new Vector4(colour, 1) * shade * shade * (1.15f - normal.Y * normal.Y) * lump.Cell * lump.Cell;
        });
        var simplifier = new Simplifier(measures, [.. corners], importance);
        var made = new List<ModelLevel>();
        foreach (var share in levels)
        {
            simplifier.Reduce(Math.Max(Fewest, (int)(sculpt.Triangles * share)));
            // What nobody can see is not worth a triangle, even if there are some left.
            simplifier.Reduce(0, sculpt.Cell / 50);
            made.Add(Dress(simplifier, isFinest: made.Count == 0));
        }
        return new(sculpt.Name, rest.Bones.Length > 1 ? new(rest.Bones) : null, [.. made]);
    }

    /// <summary>How deep a point lies inside another lump, as far as both move together.</summary>
    float Depth(Vector3 point, Lump owner, Hold hold)
    {
        var depth = 0f;
        foreach (var other in clay.Lumps)
        {
            if (other == owner || other.Extent.Distance(point) > 0) continue;
            var deep = -other.Field.Distance(point);
            if (deep > depth) depth = MathF.Max(depth, deep * Math.Clamp(2 * hold.Shared(hanging.Of(other, point)) - 1, 0, 1));
        }
        return depth;
    }

    /// <summary>
    /// What the simplifier keeps: a change from black to white is as bad as a shift by two cells, and hanging on the wrong bone
    /// as a shift by a fifth of the way to it.
    /// </summary>
    float[] Measure(Vector3 point, Vector3 colour, Hold hold)
    {
        colour *= 2 * sculpt.Cell;
        var joint = Vector3.Zero;
        foreach (var (bone, weight) in hold) joint += rest.Bones[bone].Head * weight * 0.2f;
        return [point.X, point.Y, point.Z, colour.X, colour.Y, colour.Z, joint.X, joint.Y, joint.Z];
    }

    ModelLevel Dress(Simplifier mesh, bool isFinest)
    {
        // Corners at one point are one vertex, unless an edge of the clay runs between them. Large triangles have more to say.
        var crease = isFinest ? 50 : 85;
        int[] corners = [.. mesh.Corners];
        var normals = new Vector3[corners.Length];
        Parallel.For(0, corners.Length, i => normals[i] = NormalAt(i, corners, mesh));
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

        // A coarse vertex stands for a wide surface, which may look otherwise than its one point.
        var means = new Vector4[colours.Length];
        if (!isFinest) for (var i = 0; i < colours.Length; i++) means[mesh.HeirOf(i)] += colours[i];
        var dressed = new Vertex[vertices.Count];
        Parallel.For(0, dressed.Length, i =>
        {
            var (index, normal) = (vertices[i].Point, Vector3.Normalize(vertices[i].Normal));
            var (lump, point) = (owners[index], mesh.At(index));
            var look = lump.Look(point, normal);
            var colour = isFinest ? look.Colour * ShadeAt(point, normal) : means[index].AsVector3() / means[index].W;
            var hold = hanging.Of(lump, point);
            var way = rest.Way(hold);
            dressed[i] = Vertices.Make(Vector3.Transform(point, way), Vector3.Normalize(Vector3.TransformNormal(normal, way)), look with { Colour = colour }, hold);
        });
        return new(dressed, indices, mesh.Error);
    }

    /// <summary>The normal of the clay at a triangle's corner, as long as the triangle is large.</summary>
    Vector3 NormalAt(int corner, int[] corners, Simplifier mesh)
    {
        var at = mesh.At(corners[corner]);
        var next = mesh.At(corners[corner % 3 == 2 ? corner - 2 : corner + 1]) - at;
        var last = mesh.At(corners[corner % 3 == 0 ? corner + 2 : corner - 1]) - at;
        var flat = Vector3.Cross(next, last);

        // Measured a little inside the triangle, and no farther around than its sides: each side of an edge has its own.
        var lump = owners[corners[corner]];
        var way = MathF.Min(lump.Cell / 8, MathF.Min(next.Length(), last.Length()) / 4);
        (next, last) = (Vector3.Normalize(next), Vector3.Normalize(last));
        var step = MathF.Max(0.00001f, 0.1f * way * Vector3.Cross(next, last).Length());
        var point = at + (next + last) * way;
        point -= lump.Field.Normal(point, step) * lump.Field.Distance(point);
        var normal = lump.Field.Normal(point, step);
        // Where the mesh has left the clay, this may be the normal of another side.
        return Angles.Apart(normal, flat) < 70 ? normal * MathF.Max(flat.Length(), 1e-12f) : flat;
    }

    float ShadeAt(Vector3 point, Vector3 normal) => clay.Shade(point, normal, 3 * sculpt.Cell);
}
