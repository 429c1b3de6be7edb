using System.Numerics;

namespace Engine;

/// <summary>
/// A model that code makes and may change in any frame. It is shown like any other: <c>new ModelView(mesh)</c>. What is left
/// empty is white, faces up, or lies at 0, 0. Nothing is seen of a change before <see cref="Changed"/>.
/// </summary>
public sealed class LiveMesh(string name = "mesh") : ModelName(name)
{
    public Vector3[] Vertices { get; set; } = [];
    public Vector3[] Normals { get; set; } = [];
    public Colour[] Colours { get; set; } = [];
    public Vector2[] Uvs { get; set; } = [];
    public Vector2[] LightmapUvs { get; set; } = [];
    /// <summary>Three vertices each, clockwise seen from outside.</summary>
    public int[] Triangles { get; set; } = [];

    internal Model[] Pieces { get; } = [new(name, null, [new([], [], 0)])];

    public void Clear() => (Vertices, Normals, Colours, Uvs, LightmapUvs, Triangles) = ([], [], [], [], [], []);

    /// <summary>Each vertex faces as the triangles around it do, the large ones more than the small.</summary>
    public void RecalculateNormals()
    {
        if (Normals.Length != Vertices.Length) Normals = new Vector3[Vertices.Length];
        Array.Clear(Normals);
        for (var i = 0; i < Triangles.Length; i += 3)
        {
            var first = Vertices[Triangles[i]];
            var normal = Vector3.Cross(Vertices[Triangles[i + 1]] - first, Vertices[Triangles[i + 2]] - first);
            foreach (var corner in Triangles.AsSpan(i, 3)) Normals[corner] += normal;
        }
        foreach (ref var normal in Normals.AsSpan()) normal = normal.LengthSquared() > 1e-30f ? Vector3.Normalize(normal) : Vector3.UnitY;
    }

    /// <summary>Shows it as it is now. As long as its counts stay the same, this makes no garbage.</summary>
    public void Changed()
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(Vertices.Length, ushort.MaxValue + 1);
        ref var level = ref Pieces[0].Levels[0];
        if (level.Vertices.Length != Vertices.Length || level.Indices.Length != Triangles.Length)
            level = new(new Vertex[Vertices.Length], new ushort[Triangles.Length], 0) { Coordinates = new Vector4[Vertices.Length] };
        for (var i = 0; i < Triangles.Length; i++)
            level.Indices[i] = (uint)Triangles[i] < Vertices.Length ? (ushort)Triangles[i]
                : throw new InvalidDataException($"{Name} has no vertex {Triangles[i]}.");
        for (var i = 0; i < Vertices.Length; i++)
        {
            var (normal, colour) = (At(Normals, i, Vector3.UnitY) * 127,
                Vector4.Clamp(At(Colours, i, Colour.White), default, Vector4.One) * 255);
            level.Vertices[i] = new()
            {
                Position = Vertices[i],
                NormalX = (sbyte)normal.X, NormalY = (sbyte)normal.Y, NormalZ = (sbyte)normal.Z,
                Red = (byte)colour.X, Green = (byte)colour.Y, Blue = (byte)colour.Z,
            };
            level.Coordinates![i] = new(At(Uvs, i, default), At(LightmapUvs, i, default).X, At(LightmapUvs, i, default).Y);
        }
        Pieces[0].Changed();
    }

    static T At<T>(T[] values, int i, T otherwise) => i < values.Length ? values[i] : otherwise;
}
