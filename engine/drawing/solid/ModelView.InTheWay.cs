using System.Numerics;

namespace Engine;

// Whether it stands in the way of somebody who looks. A figure counts as it was sculpted, not as it is posed.
public sealed partial class ModelView
{
    /// <summary>No thing reaches farther from where its object is.</summary>
    const float Widest = 16;
    /// <summary>What is so wide and so thin is a water.</summary>
    const float Pond = 4, Thin = 0.2f;

    static readonly List<Piece> pieces = [];

    /// <summary>It is the ground of a world or its cliffs, which come in tiles.</summary>
    public bool IsLand => Model != null && Models.Pieces(Model).Length > 1;

    /// <summary>It is somebody, and not a thing that sways.</summary>
    public bool HasLegs => Model != null && Models.Pieces(Model) is [{ Skeleton.Legs.Length: > 0 }];

    /// <summary>All whose box reaches into a ball, but no land, no waters, and nothing that is clear.</summary>
    public static void Near(Vector3 centre, float radius, List<ModelView> into)
    {
        into.Clear();
        foreach (var view in All)
            if (Vector3.DistanceSquared(view.Owner.Position, centre) < (radius + Widest) * (radius + Widest) && view.IsNear(centre, radius))
                into.Add(view);
    }

    /// <summary>Whoever looks from one point to the other sees some of it before that.</summary>
    public bool IsBetween(Vector3 from, Vector3 to)
    {
        if (Surface is not { } surface || !Matrix4x4.Invert(Owner.ToWorld, out var toLocal)) return false;
        var length = Vector3.Distance(from, to);
        return surface.Ray(Vector3.Transform(from, toLocal), Vector3.TransformNormal((to - from) / length, toLocal), ref length, out _);
    }

    /// <summary>How many points are hidden behind it from somebody.</summary>
    public int CountHidden(Vector3 from, ReadOnlySpan<Vector3> points)
    {
        if (Surface is not { } surface || !Matrix4x4.Invert(Owner.ToWorld, out var toLocal)) return 0;
        var (eye, count) = (Vector3.Transform(from, toLocal), 0);
        foreach (var point in points)
        {
            var length = 1f;
            if (surface.Ray(eye, Vector3.Transform(point, toLocal) - eye, ref length, out _)) count++;
        }
        return count;
    }

    /// <summary>Some of its surface is in a ball.</summary>
    public bool ReachesInto(Vector3 centre, float radius)
    {
        if (Surface is not { } surface || !Matrix4x4.Invert(Owner.ToWorld, out var toLocal)) return false;
        var half = Seen.HalfIn(toLocal, new(radius));
        var middle = Vector3.Transform(centre, toLocal);
        pieces.Clear();
        surface.Gather(middle - half, middle + half, Owner.ToWorld, null!, pieces);
        foreach (ref readonly var piece in Physics.Span(pieces))
            if (Vector3.DistanceSquared(piece.Closest(centre), centre) < radius * radius) return true;
        return false;
    }

    Triangles? Surface => Model == null ? null : MeshCollider.SurfaceOf(Model);

    bool IsNear(Vector3 centre, float radius)
    {
        if (Model is null or LiveMesh || SharedMaterial.Finish.IsSheer || Models.Pieces(Model) is not [var model]) return false;
        var (min, max) = model.Bounds;
        if (max.Y - min.Y < Thin && MathF.Min(max.X - min.X, max.Z - min.Z) > Pond) return false;
        var closest = Owner.PointToWorld(Vector3.Clamp(Owner.PointToLocal(centre), min, max));
        return Vector3.DistanceSquared(closest, centre) < radius * radius;
    }
}
