using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;

namespace Tests;

/// <summary>What is drawn around a place, surface by surface, whether or not anybody made it solid.</summary>
/// <param name="faintest">What has faded further isn't there.</param>
sealed class Scenery(float faintest = 0.5f)
{
    const float Wide = 22, LooksAgainAfter = 8;

    static readonly ConditionalWeakTable<Model, Triangles> surfaces = [];
    static readonly Vector3[] sides = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ];

    readonly List<Part> near = [];
    Vector3? middle;

    readonly record struct Part(ModelView View, Model Model, Vector3 Min, Vector3 Max);

    public void ComeTo(Vector3 place)
    {
        if (middle is { } known && Vector3.Distance(known, place) < LooksAgainAfter) return;
        middle = place;
        near.Clear();
        foreach (var view in ModelView.All)
            if (view is { Model: { } name, Pose: null } && float.IsPositiveInfinity(view.SeenWithin) && !view.SharedMaterial.Finish.IsSheer)
                foreach (var model in Models.Pieces(name))
                    if (Corners(model, view.Owner) is var (min, max) && Vector3.Distance(Vector3.Clamp(place, min, max), place) < Wide)
                        near.Add(new(view, model, min, max));
    }

    /// <summary>The first thing that is seen on the way, and how far it is.</summary>
    public (ModelView Thing, float Distance)? First(Vector3 from, Vector3 to)
    {
        var (length, found) = (Vector3.Distance(from, to), default(ModelView));
        foreach (var part in Along(from, to))
            if (Meets(part, from, to - from, ref length)) found = part.View;
        return found == null ? null : (found, length);
    }

    /// <summary>What somebody's body is in: from all sides one gets into it more often than out of it.</summary>
    public ModelView? Around(Vector3 point)
    {
        const float Far = 6;
        foreach (var part in Along(point, point))
            if (sides.All(side => Count(part, point + side * Far, -side, Far) > Count(part, point, side, Far))) return part.View;
        return null;
    }

    static int Count(Part part, Vector3 from, Vector3 way, float left)
    {
        for (var count = 0; ; count++)
        {
            var length = left;
            if (!Meets(part, from, way, ref length)) return count;
            (from, left) = (from + way * (length + 0.002f), left - length - 0.002f);
        }
    }

    IEnumerable<Part> Along(Vector3 from, Vector3 to)
    {
        var (min, max) = (Vector3.Min(from, to), Vector3.Max(from, to));
        foreach (var part in near)
            if (part.View.IsAlive() && part.View.IsOn && part.View.Tint.A > faintest && Vector3.Max(min, part.Min) == Vector3.Min(Vector3.Max(min, part.Min), Vector3.Min(max, part.Max)))
                yield return part;
    }

    static bool Meets(Part part, Vector3 from, Vector3 way, ref float length)
    {
        if (!Matrix4x4.Invert(part.View.Owner.ToWorld, out var toLocal)) return false;
        var surface = surfaces.GetValue(part.Model, static model => new([model]));
        return surface.Ray(Vector3.Transform(from, toLocal), Vector3.TransformNormal(Vector3.Normalize(way), toLocal), ref length, out _);
    }

    static (Vector3 Min, Vector3 Max) Corners(Model model, SceneObject at)
    {
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        var (a, b) = model.Bounds;
        for (var i = 0; i < 8; i++)
        {
            var corner = at.PointToWorld(new((i & 1) == 0 ? a.X : b.X, (i & 2) == 0 ? a.Y : b.Y, (i & 4) == 0 ? a.Z : b.Z));
            (min, max) = (Vector3.Min(min, corner), Vector3.Max(max, corner));
        }
        return (min, max);
    }
}
