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

/// <summary>The levels of a model side by side in the same buffers: a driver keeps more about each buffer than many a level has.</summary>
sealed unsafe class MeshStore
{
    public const int MostCorners = ushort.MaxValue + 1;

    const int SignedByte = 0x1400, UnsignedByte = 0x1401, Float = 0x1406;
    // The bytes of a vertex that come before its bones. Ground and rock are most of a world, and have none.
    const int WithoutBones = 20;

    readonly int stride, cornerRoom, indexRoom;
    uint array, vertices, indices, coordinates, instances;
    int room;
    // The first place that the graphics card has.
    Instance? placed;

    public MeshStore(ReadOnlySpan<ModelLevel> levels, bool hasBones)
    {
        stride = hasBones ? sizeof(Vertex) : WithoutBones;
        foreach (var level in levels) (cornerRoom, indexRoom) = (cornerRoom + level.Vertices.Length, indexRoom + level.Indices.Length);
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        vertices = Rlgl.LoadVertexBuffer(null, cornerRoom * stride, false);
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
        // Only what code makes has them, and that has one level.
        if (levels is [{ Coordinates: { } places }])
        {
            fixed (Vector4* first = places) coordinates = Rlgl.LoadVertexBuffer(first, cornerRoom * sizeof(Vector4), false);
            Rlgl.SetVertexAttribute(10, 4, Float, false, sizeof(Vector4), 0);
            Rlgl.EnableVertexAttribute(10);
        }
        indices = Rlgl.LoadVertexBufferElement(null, indexRoom * sizeof(ushort), false);
        var (corner, index) = (0, 0);
        foreach (var level in levels)
        {
            Send(level, corner, index);
            (corner, index) = (corner + level.Vertices.Length, index + level.Indices.Length);
        }
        Rlgl.DisableVertexArray();
    }

    void Describe(uint place, int parts, int type, bool normalised, ref int at)
    {
        Rlgl.SetVertexAttribute(place, parts, type, normalised, stride, at);
        Rlgl.EnableVertexAttribute(place);
        at += parts * (type == Float ? 4 : 1);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Send(ModelLevel level, int corner, int index)
    {
        var (corners, ends) = (level.Vertices, level.Indices);
        var bytes = ArrayPool<byte>.Shared.Rent(Math.Max(corners.Length * stride + sizeof(Vertex), ends.Length * sizeof(ushort)));
        // Each is written whole, and the next one over what is not wanted of it.
        for (var i = 0; i < corners.Length; i++) MemoryMarshal.Write(bytes.AsSpan(i * stride), corners[i]);
        fixed (byte* first = bytes) Rlgl.UpdateVertexBuffer(vertices, first, corners.Length * stride, corner * stride);
        var moved = MemoryMarshal.Cast<byte, ushort>(bytes.AsSpan());
        for (var i = 0; i < ends.Length; i++) moved[i] = (ushort)(ends[i] + corner);
        fixed (byte* first = bytes) Rlgl.UpdateVertexBufferElements(indices, first, ends.Length * sizeof(ushort), index * sizeof(ushort));
        ArrayPool<byte>.Shared.Return(bytes);
    }

    /// <summary>Puts another level in the place of the only one. False if it has no room there.</summary>
    public bool Rewrite(ModelLevel level)
    {
        if (level.Vertices.Length > cornerRoom || level.Indices.Length > indexRoom || level.Coordinates != null != (coordinates != 0))
            return false;
        Rlgl.EnableVertexArray(array);
        Send(level, 0, 0);
        if (level.Coordinates != null)
            fixed (Vector4* first = level.Coordinates)
                Rlgl.UpdateVertexBuffer(coordinates, first, level.Vertices.Length * sizeof(Vector4), 0);
        return true;
    }

    public void Draw(int first, int count)
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArrayElements(first, count, null);
    }

    public void Draw(int first, int count, ReadOnlySpan<Instance> places)
    {
        Rlgl.EnableVertexArray(array);
        if (places.Length > room) MakeRoom(places.Length);
        // Most of the world stands where it stood.
        if (places.Length > 1 || placed is not { } there || !places[0].Equals(there))
            fixed (Instance* place = places) Rlgl.UpdateVertexBuffer(instances, place, places.Length * sizeof(Instance), 0);
        placed = places[0];
        Rlgl.DrawVertexArrayElementsInstanced(first, count, null, places.Length);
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
        if (array == 0) return;
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(vertices);
        Rlgl.UnloadVertexBuffer(indices);
        if (coordinates != 0) Rlgl.UnloadVertexBuffer(coordinates);
        if (instances != 0) Rlgl.UnloadVertexBuffer(instances);
        array = 0;
    }
}
