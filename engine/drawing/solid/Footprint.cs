using System.Numerics;

namespace Engine;

/// <summary>
/// Where a model touches the ground as it was sculpted: a foot, a trunk, a rock's whole base. The bone is the one that
/// moves it, or -1.
/// </summary>
readonly record struct Footprint(int Bone, Vector3 Centre, float Radius)
{
    /// <summary>One for each bone that reaches the lowest tenth of the model.</summary>
    public static Footprint[] Of(Model model)
    {
        var floor = model.Bounds.Min.Y + (model.Bounds.Max.Y - model.Bounds.Min.Y) * 0.1f;
        var areas = new Dictionary<int, (Vector3 Min, Vector3 Max)>();
        foreach (ref readonly var vertex in model.Levels[0].Vertices.AsSpan())
        {
            if (vertex.Position.Y > floor) continue;
            var bone = model.Skeleton == null ? -1 : vertex.Bone0;
            var (min, max) = areas.TryGetValue(bone, out var area) ? area : (vertex.Position, vertex.Position);
            areas[bone] = (Vector3.Min(min, vertex.Position), Vector3.Max(max, vertex.Position));
        }
        return [.. areas.Select(a => new Footprint(a.Key, (a.Value.Min + a.Value.Max) / 2,
            (a.Value.Max.X - a.Value.Min.X + a.Value.Max.Z - a.Value.Min.Z) / 4))];
    }
}
