using Engine;

namespace Workshop;

/// <summary>Makes the model that the game draws from its description.</summary>
static class ModelMaker
{
    public static Model Make(Sculpt sculpt)
    {
        var sculptor = sculpt.Describe();
        var skin = new Skin(sculptor, sculpt.Cell);
        var vertices = new List<Vertex>();
        var indices = new List<ushort>();
        foreach (var lump in sculptor.Parts.SelectMany(Lump.Of))
        {
            var mesh = Mesher.Make(lump.Clay, lump.Cell);
            var made = new Vertex[mesh.Points.Count];
            Parallel.For(0, made.Length, i => made[i] = skin.Vertex(lump, mesh.Points[i], lump.Clay.Normal(mesh.Points[i], lump.Cell / 4)));
            indices.AddRange(mesh.Corners.Select(c => (ushort)(c + vertices.Count)));
            vertices.AddRange(made);
        }
        if (vertices.Count > ushort.MaxValue) throw new InvalidDataException($"has {vertices.Count} vertices, more than {ushort.MaxValue}");
        var bones = new Rest(sculptor).Skeleton;
        return new(sculpt.Name, bones.Bones.Length > 1 ? bones : null, [new([.. vertices], [.. indices], 0)]);
    }
}
