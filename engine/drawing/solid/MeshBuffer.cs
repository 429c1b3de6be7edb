using System.Buffers;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Where one of many equal things is: the rows of its way into the world, and its tint.</summary>
struct Instance(in Matrix4x4 m)
{
    public Vector4 X = new(m.M11, m.M21, m.M31, m.M41), Y = new(m.M12, m.M22, m.M32, m.M42), Z = new(m.M13, m.M23, m.M33, m.M43);
    public Vector4 Tint = Vector4.One;

    public readonly bool Equals(in Instance other) => X == other.X && Y == other.Y && Z == other.Z && Tint == other.Tint;

    /// <summary>The same at a share of its size, standing where it stood.</summary>
    public readonly Instance Shrunk(float share)
    {
        var by = new Vector4(share, share, share, 1);
        return this with { X = X * by, Y = Y * by, Z = Z * by };
    }
}

/// <summary>One level of a model on the graphics card.</summary>
sealed unsafe class MeshBuffer
{
    const int SignedByte = 0x1400, UnsignedByte = 0x1401, Float = 0x1406;
    // The bytes of a vertex that come before its bones. Ground and rock are most of a world, and have none.
    const int WithoutBones = 20;

    static readonly List<Model> loaded = [];

    readonly int stride;
    readonly bool hasBones;
    uint array, vertices, indices, coordinates, instances;
    int count, room;
    Plot[] plots = [];
    // The first place that the graphics card has.
    Instance? placed;
    (int Vertices, int Indices) held;

    public static MeshBuffer[] Load(Model model)
    {
        loaded.Add(model);
        return [.. model.Levels.Select(level => new MeshBuffer(level, model.Skeleton != null))];
    }

    public static void UnloadAll()
    {
        foreach (var model in loaded) model.Unload();
        loaded.Clear();
    }

    MeshBuffer(ModelLevel level, bool hasBones)
    {
        (this.hasBones, stride) = (hasBones, hasBones ? sizeof(Vertex) : WithoutBones);
        Load(level);
    }

    void Load(ModelLevel level)
    {
        (count, held, coordinates, instances, room, placed) = (level.Indices.Length, (level.Vertices.Length, level.Indices.Length), 0, 0, 0, null);
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        vertices = Rlgl.LoadVertexBuffer(null, level.Vertices.Length * stride, false);
        Send(level.Vertices);
        var at = 0;
        Describe(0, 3, Float, false, ref at);
        Describe(1, 3, SignedByte, true, ref at);
        Describe(2, 1, UnsignedByte, true, ref at);
        Describe(3, 4, UnsignedByte, true, ref at);
        if (at < stride)
        {
            Describe(4, 4, UnsignedByte, false, ref at);
            Describe(5, 4, UnsignedByte, true, ref at);
        }
        if (level.Coordinates != null)
        {
            fixed (Vector4* first = level.Coordinates) coordinates = Rlgl.LoadVertexBuffer(first, held.Vertices * sizeof(Vector4), false);
            Rlgl.SetVertexAttribute(10, 4, Float, false, sizeof(Vector4), 0);
            Rlgl.EnableVertexAttribute(10);
        }
        (plots, var sorted) = hasBones ? ([], level.Indices) : Plot.Of(level);
        fixed (ushort* first = sorted)
            indices = Rlgl.LoadVertexBufferElement(first, count * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Send(Vertex[] corners)
    {
        var bytes = ArrayPool<byte>.Shared.Rent(corners.Length * stride + sizeof(Vertex));
        // Each is written whole, and the next one over what is not wanted of it.
        for (var i = 0; i < corners.Length; i++) MemoryMarshal.Write(bytes.AsSpan(i * stride), corners[i]);
        fixed (byte* first = bytes) Rlgl.UpdateVertexBuffer(vertices, first, corners.Length * stride, 0);
        ArrayPool<byte>.Shared.Return(bytes);
    }

    void Describe(uint place, int parts, int type, bool normalised, ref int at)
    {
        Rlgl.SetVertexAttribute(place, parts, type, normalised, stride, at);
        Rlgl.EnableVertexAttribute(place);
        at += parts * (type == Float ? 4 : 1);
    }

    public int Triangles => count / 3;

    /// <summary>The parts of a ground's tile that can be drawn alone.</summary>
    public ReadOnlySpan<Plot> Plots => plots;

    public void Rewrite(ModelLevel level)
    {
        if (level.Vertices.Length > held.Vertices || level.Indices.Length > held.Indices || level.Coordinates != null != (coordinates != 0))
        {
            Unload();
            Load(level);
            return;
        }
        (count, plots) = (level.Indices.Length, []);
        Rlgl.EnableVertexArray(array);
        Send(level.Vertices);
        fixed (ushort* first = level.Indices) Rlgl.UpdateVertexBufferElements(indices, first, count * sizeof(ushort), 0);
        if (level.Coordinates == null) return;
        fixed (Vector4* first = level.Coordinates) Rlgl.UpdateVertexBuffer(coordinates, first, level.Vertices.Length * sizeof(Vector4), 0);
    }

    public void Draw()
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArrayElements(0, count, null);
    }

    /// <param name="part">Some of its indices; all, if there are none.</param>
    public void Draw(ReadOnlySpan<Instance> places, (int First, int Count) part = default)
    {
        Rlgl.EnableVertexArray(array);
        if (places.Length > room) MakeRoom(places.Length);
        // Most of the world stands where it stood.
        if (places.Length > 1 || placed is not { } there || !places[0].Equals(there))
            fixed (Instance* first = places) Rlgl.UpdateVertexBuffer(instances, first, places.Length * sizeof(Instance), 0);
        placed = places[0];
        Rlgl.DrawVertexArrayElementsInstanced(part.First, part.Count == 0 ? count : part.Count, null, places.Length);
    }

    void MakeRoom(int wanted)
    {
        if (instances != 0) Rlgl.UnloadVertexBuffer(instances);
        // In few, large steps: a driver that sees a mesh laid out anew too often builds its programs again.
        placed = null;
        room = wanted <= 32 ? 32 : Math.Max(1024, 4 * wanted);
        instances = Rlgl.LoadVertexBuffer(null, room * sizeof(Instance), true);
        for (var i = 0u; i < 4; i++)
        {
            Rlgl.SetVertexAttribute(6 + i, 4, Float, false, sizeof(Instance), (int)i * sizeof(Vector4));
            Rlgl.EnableVertexAttribute(6 + i);
            Rlgl.SetVertexAttributeDivisor(6 + i, 1);
        }
    }

    public void Unload()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(vertices);
        Rlgl.UnloadVertexBuffer(indices);
        if (coordinates != 0) Rlgl.UnloadVertexBuffer(coordinates);
        if (instances != 0) Rlgl.UnloadVertexBuffer(instances);
    }
}
