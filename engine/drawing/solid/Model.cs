using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The name of a model, kept by whoever describes it. A scene refers to the description, so a wrong name does not compile.
/// </summary>
public class ModelName(string name)
{
    public string Name { get; } = name;
    public override string ToString() => Name;
}

/// <summary>
/// A corner of a mesh. Colour is albedo (sRGB) with shade from the corners worked in; <see cref="Glow"/> is how much of it
/// shines by itself, <see cref="Shine"/> how hard and polished it is.
/// </summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
public struct Vertex
{
    public Vector3 Position;
    public sbyte NormalX, NormalY, NormalZ;
    public byte Shine;
    public byte Red, Green, Blue, Glow;
    public byte Bone0, Bone1, Bone2, Bone3;
    public byte Weight0, Weight1, Weight2, Weight3;
}

/// <summary>
/// One level of detail. Triangles run clockwise seen from outside.
/// <paramref name="Error"/> is how far, in metres, the surface may be from the finest one: the drawing picks the coarsest
/// level whose error can't be seen.
/// </summary>
public sealed record ModelLevel(Vertex[] Vertices, ushort[] Indices, float Error)
{
    /// <summary>For a mesh made by code: where each vertex lies in a texture (x, y) and in a lightmap (z, w).</summary>
    public Vector4[]? Coordinates { get; init; }
}

/// <summary>A figure or thing, ready to be drawn. Faces +z, stands on y = 0.</summary>
public sealed class Model(string name, Skeleton? skeleton, ModelLevel[] levels)
{
    public string Name { get; } = name;
    public Skeleton? Skeleton { get; } = skeleton;
    /// <summary>Finest first. Those of a pack's model may be read anew each time, so ask once.</summary>
    public ModelLevel[] Levels => held ?? readAgain!();

    internal int LevelCount => sizes?.Length ?? held!.Length;
    internal (int Triangles, float Error) SizeOf(int level) => held is { } levels ? SizeOf(levels[level]) : sizes![level];
    static (int, float) SizeOf(ModelLevel level) => (level.Indices.Length / 3, level.Error);

    /// <summary>Keeps only what is asked in every frame. The graphics card has a copy of the rest.</summary>
    internal void Shed(Func<ModelLevel[]> read)
    {
        if (held == null || Version > 0) return;
        // In this order, for a ground's tree may be in the making.
        (sizes, readAgain) = (Array.ConvertAll(held, SizeOf), read);
        held = null;
    }

    /// <summary>Has to be called after vertices were rewritten, as those of moving water are, or a level was replaced by another.</summary>
    public void Changed() => (hasChanged, Bounds, Version) = (true, BoundsOf(Levels[0].Vertices), Version + 1);

    internal int Version { get; private set; }

    volatile ModelLevel[]? held = levels;
    Func<ModelLevel[]>? readAgain;
    (int Triangles, float Error)[]? sizes;
    bool hasChanged;
    MeshBuffer[]? buffers;

    /// <summary>The levels on the graphics card, sent there when they are first needed.</summary>
    internal MeshBuffer[] Buffers
    {
        get
        {
            buffers ??= MeshBuffer.Load(this);
            if (hasChanged)
                for (var i = 0; i < buffers.Length; i++) buffers[i].Rewrite(Levels[i]);
            hasChanged = false;
            return buffers;
        }
    }

    internal void Unload()
    {
        foreach (var buffer in buffers ?? []) buffer.Unload();
        buffers = null;
    }

    public (Vector3 Min, Vector3 Max) Bounds { get; private set; } = BoundsOf(levels[0].Vertices);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static (Vector3, Vector3) BoundsOf(Vertex[] vertices)
    {
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var vertex in vertices) (min, max) = (Vector3.MinNative(min, vertex.Position), Vector3.MaxNative(max, vertex.Position));
        return vertices.Length == 0 ? default : (min, max);
    }

    public void Write(BinaryWriter to)
    {
        var bones = Skeleton?.Bones ?? [];
        to.Write(Name);
        to.Write(bones.Length);
        foreach (var bone in bones)
        {
            to.Write(bone.Name);
            to.Write(bone.Parent);
            to.Write(bone.Head.X);
            to.Write(bone.Head.Y);
            to.Write(bone.Head.Z);
        }
        to.Write(Levels.Length);
        foreach (var level in Levels)
        {
            to.Write(level.Error);
            to.Write(level.Vertices.Length);
            to.Write(MemoryMarshal.AsBytes(level.Vertices.AsSpan()));
            to.Write(level.Indices.Length);
            to.Write(MemoryMarshal.AsBytes(level.Indices.AsSpan()));
        }
    }

    public static Model Read(BinaryReader from)
    {
        var name = from.ReadString();
        var bones = new Bone[from.ReadInt32()];
        for (var i = 0; i < bones.Length; i++)
            bones[i] = new(from.ReadString(), from.ReadInt32(), new(from.ReadSingle(), from.ReadSingle(), from.ReadSingle()));
        var levels = new ModelLevel[from.ReadInt32()];
        for (var i = 0; i < levels.Length; i++)
        {
            var error = from.ReadSingle();
            var vertices = new Vertex[from.ReadInt32()];
            from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(vertices.AsSpan()));
            var indices = new ushort[from.ReadInt32()];
            from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(indices.AsSpan()));
            levels[i] = new(vertices, indices, error);
        }
        if (bones.Length == 0) return new(name, null, levels);
        var soles = Soles.Of(bones, levels[0].Vertices);
        return new(name, new(bones) { Soles = soles, FreeLimbs = FreeLimbs.Of(bones, levels[0].Vertices, soles) }, levels);
    }
}
