using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

// Whether it stands in the way of somebody who looks.
public sealed partial class ModelView
{
    /// <summary>No thing reaches farther from where its object is.</summary>
    const float Widest = 16;
    /// <summary>What is so wide and so thin is a water.</summary>
    const float Pond = 4, Thin = 0.2f;

    static readonly List<Piece> pieces = [];
    static readonly ConditionalWeakTable<Model, Triangles[]> known = [];

    /// <summary>It is the ground of a world or its cliffs, which come in tiles.</summary>
    public bool IsLand => Model != null && Models.Pieces(Model).Length > 1;

    /// <summary>It is somebody, and not a thing that sways.</summary>
    public bool HasLegs => Model != null && Models.Pieces(Model) is [{ Skeleton.Legs.Length: > 0 }];

    /// <summary>All whose box reaches into a ball, but no land, no waters, and nothing that is clear or shrinks away before the lens.</summary>
    public static void Near(Vector3 centre, float radius, List<ModelView> into)
    {
        into.Clear();
        foreach (var view in All)
            if (Vector3.DistanceSquared(view.Owner.Position, centre) < (radius + Widest) * (radius + Widest) && view.IsNear(centre, radius))
                into.Add(view);
    }

    /// <summary>Some of its surface is in a ball. Somebody counts as a pole, for he was sculpted with open arms.</summary>
    public bool ReachesInto(Vector3 centre, float radius)
    {
        if (HasLegs) return Vector3.Distance(centre, Owner.Position with { Y = Math.Clamp(centre.Y, Owner.Position.Y, Bounds.Max.Y) }) < radius;
        if (Model == null) return false;
        if (Pose == null) return Reaches(MeshCollider.SurfaceOf(Model), Owner.ToWorld, centre, radius);
        var limbs = known.GetValue(Models.Pieces(Model)[0], LimbsOf);
        for (var i = 0; i < limbs.Length; i++)
            if (Reaches(limbs[i], Pose[i] * Owner.ToWorld, centre, radius)) return true;
        return false;
    }

    static bool Reaches(Triangles surface, in Matrix4x4 toWorld, Vector3 centre, float radius)
    {
        if (!Matrix4x4.Invert(toWorld, out var toLocal)) return false;
        var half = Seen.HalfIn(toLocal, new(radius));
        var middle = Vector3.Transform(centre, toLocal);
        pieces.Clear();
        surface.Gather(middle - half, middle + half, toWorld, null!, pieces);
        foreach (ref readonly var piece in Physics.Span(pieces))
            if (Vector3.DistanceSquared(piece.Closest(centre), centre) < radius * radius) return true;
        return false;
    }

    /// <summary>What hangs on each bone. The wing of a door moves as a whole; what bends is measured as if it didn't.</summary>
    static Triangles[] LimbsOf(Model model)
    {
        var (vertices, corners, _) = model.Levels[0];
        var points = Array.ConvertAll(vertices, static vertex => vertex.Position);
        var limbs = corners.Chunk(3).ToLookup(triangle => vertices[triangle[0]].Bone0);
        return [.. model.Skeleton!.Bones.Select((_, bone) => new Triangles(points, [.. limbs[(byte)bone].SelectMany(static triangle => triangle)]))];
    }

    bool IsNear(Vector3 centre, float radius)
    {
        if (Owner.Layer == Layers.Interface || float.IsFinite(SeenWithin) || SharedMaterial.Finish.IsSheer) return false;
        if (Model is null or LiveMesh || Models.Pieces(Model) is not [var model]) return false;
        var (min, max) = model.Bounds;
        if (max.Y - min.Y < Thin && MathF.Min(max.X - min.X, max.Z - min.Z) > Pond) return false;
        // An open door reaches out of the box in which it was sculpted.
        var swing = new Vector3(Pose == null || HasLegs ? 0 : Vector3.Distance(min, max));
        var closest = Owner.PointToWorld(Vector3.Clamp(Owner.PointToLocal(centre), min - swing, max + swing));
        return Vector3.DistanceSquared(closest, centre) < radius * radius;
    }
}
