using Engine;

namespace Workshop;

/// <summary>Makes the model that the game draws from its description.</summary>
static class ModelMaker
{
    public static Product ProductOf(Sculpt sculpt)
    {
        var sculptor = sculpt.Describe();
        return new("models/" + sculpt.Name, Recipe.Of(format, sculpt.Cell, sculpt.Triangles, sculptor), () => Write(Make(sculpt, sculptor)));
    }

    // A tiny model as the engine writes it: when the engine changes the format, all models are made again.
    static readonly byte[] format = Write(new("", new([new("root", -1, new(1, 2, 3))]), [new([new()
    {
        Position = new(4, 5, 6), NormalX = 7, NormalY = 8, NormalZ = 9, Shine = 10, Red = 11, Green = 12, Blue = 13, Glow = 14,
        Bone0 = 15, Bone1 = 16, Bone2 = 17, Bone3 = 18, Weight0 = 19, Weight1 = 20, Weight2 = 21, Weight3 = 22,
    }], [23, 24, 25], 26)]));

    static byte[] Write(Model model)
    {
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        model.Write(writer);
        return bytes.ToArray();
    }

    public static Model Make(Sculpt sculpt, Sculptor sculptor)
    {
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
