using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>Makes the model that the game draws from its description.</summary>
sealed class ModelMaker
{
    // Each level has this share of the first one's triangles.
    static readonly float[] levels = [1, 0.4f, 0.15f, 0.06f];

    readonly Sculpt sculpt;
    readonly Clay clay;
    readonly Rest rest;
    readonly Hanging hanging;
    readonly Skin skin;

    public static Model Make(Sculpt sculpt, Sculptor sculptor) => new ModelMaker(sculpt, sculptor).Run();

    ModelMaker(Sculpt sculpt, Sculptor sculptor)
    {
        this.sculpt = sculpt;
        clay = new(sculptor.Parts);
        rest = new(sculptor);
        hanging = new(sculptor, clay);
        skin = new(clay, hanging, rest, sculpt.Cell);
    }

    Model Run()
    {
        var meshes = clay.Lumps.AsParallel().AsOrdered().Select(Mesher.Make).ToArray();
        var (points, owners, corners) = (new List<float>(), new List<Lump>(), new List<int>());
        foreach (var (lump, mesh) in clay.Lumps.Zip(meshes))
        {
            corners.AddRange(mesh.Corners.Select(c => c + owners.Count));
            points.AddRange(mesh.Points.AsParallel().AsOrdered().SelectMany(p => Measures(lump, p)));
            owners.AddRange(Enumerable.Repeat(lump, mesh.Points.Length));
        }
        var weights = new float[corners.Count / 3];
        Array.Fill(weights, 1);
        var simplifier = new Simplifier([.. points], [.. corners], weights);
        var made = new List<ModelLevel>();
        foreach (var share in levels)
        {
            simplifier.ReduceTo((int)(sculpt.Triangles * share));
            made.Add(Dress(simplifier, owners));
        }
        return new(sculpt.Name, rest.Bones.Length > 1 ? new(rest.Bones) : null, [.. made]);
    }

    float[] Measures(Lump lump, Vector3 point)
    {
        var colour = lump.Look(point, lump.Field.Normal(point, sculpt.Cell / 4)).Colour * sculpt.Cell * 2;
        var hold = Vector3.Zero;
        foreach (var (bone, weight) in hanging.Of(lump, point)) hold += rest.Bones[bone].Head * weight * 0.2f;
        return [point.X, point.Y, point.Z, colour.X, colour.Y, colour.Z, hold.X, hold.Y, hold.Z];
    }

    ModelLevel Dress(Simplifier mesh, List<Lump> owners)
    {
        var corners = mesh.Corners.ToArray();
        var points = corners.Distinct().ToArray();
        if (points.Length > ushort.MaxValue) throw new InvalidDataException($"\"{sculpt.Name}\" has {points.Length} vertices, more than {ushort.MaxValue}.");
        var numbers = new Dictionary<int, ushort>();
        foreach (var point in points) numbers[point] = (ushort)numbers.Count;
        var vertices = new Vertex[points.Length];
        Parallel.For(0, vertices.Length, i =>
        {
            var (point, lump) = (mesh.At(points[i]), owners[points[i]]);
            vertices[i] = skin.Vertex(lump, point, lump.Field.Normal(point, lump.Cell / 4));
        });
        return new(vertices, Array.ConvertAll(corners, c => numbers[c]), mesh.Error);
    }
}
