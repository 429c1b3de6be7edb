using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>The surface of a model or of the ground. It has no inside: as a trigger it reports who touches the surface.</summary>
public sealed class MeshCollider : Collider
{
    static readonly ConditionalWeakTable<Model[], Lazy<Triangles>> known = [];

    Triangles? surface;
    Matrix4x4 toWorld, toLocal;

    public MeshCollider() { }
    public MeshCollider(ModelName model) => Model = model;
    public MeshCollider(Triangles triangles) => Triangles = triangles;

    /// <summary>A thing, or a ground with all its tiles.</summary>
    public ModelName? Model { get; set { field = value; surface = null; Reshape(); } }

    /// <summary>A surface made by code, in place of a model's.</summary>
    public Triangles? Triangles { get; set { field = value; surface = null; Reshape(); } }

    // The tree of a model is made when somebody first comes near, so that a large world starts at once.
    Triangles Surface => surface ??= Triangles ?? (Model is LiveMesh ? new(Pieces) : Sorted(Pieces));

    /// <summary>Has another core make the tree of a ground on which somebody will stand at once.</summary>
    public static void Prepare(ModelName ground) => Task.Run(() => Sorted(Models.Pieces(ground)));

    /// <summary>That of a model which nobody changes, whether or not it is solid.</summary>
    internal static Triangles SurfaceOf(ModelName model) => Sorted(Models.Pieces(model));

    static Triangles Sorted(Model[] pieces) => known.GetValue(pieces, static pieces => new(() => new(pieces))).Value;

    Model[] Pieces => Model == null ? [] : Models.Pieces(Model);

    internal override (Vector3 Min, Vector3 Max) Place()
    {
        toWorld = Owner.ToWorld;
        // An object without any width has no surface either.
        if (!Matrix4x4.Invert(toWorld, out toLocal)) toLocal = default;
        if (Triangles != null) return Box(Triangles.Bounds, toWorld);
        var pieces = Pieces;
        if (pieces.Length == 0) return (Owner.Position, Owner.Position);
        var (min, max) = pieces[0].Bounds;
        foreach (var piece in pieces) (min, max) = (Vector3.Min(min, piece.Bounds.Min), Vector3.Max(max, piece.Bounds.Max));
        return Box((min, max), toWorld);
    }

    internal override void Gather(Vector3 min, Vector3 max, List<Piece> into)
    {
        if (toLocal == default) return;
        var (localMin, localMax) = Box((min, max), toLocal);
        Surface.Gather(localMin, localMax, toWorld, this, into);
    }

    internal override bool Ray(Vector3 from, Vector3 direction, ref float length, out Vector3 normal)
    {
        normal = default;
        if (toLocal == default) return false;
        // The local direction keeps its length in world units, so a way means the same on both sides.
        if (!Surface.Ray(Vector3.Transform(from, toLocal), Vector3.TransformNormal(direction, toLocal), ref length, out normal))
            return false;
        normal = Vector3.Normalize(Vector3.TransformNormal(normal, Matrix4x4.Transpose(toLocal)));
        return true;
    }

    static (Vector3 Min, Vector3 Max) Box((Vector3 Min, Vector3 Max) box, in Matrix4x4 way)
    {
        var (middle, half) = (Vector3.Transform((box.Min + box.Max) / 2, way), (box.Max - box.Min) / 2);
        var reach = Vector3.Abs(new(way.M11, way.M12, way.M13)) * half.X + Vector3.Abs(new(way.M21, way.M22, way.M23)) * half.Y
            + Vector3.Abs(new(way.M31, way.M32, way.M33)) * half.Z;
        return (middle - reach, middle + reach);
    }
}
