using System.Numerics;

namespace Engine;

/// <summary>
/// Where a model touches the ground as it was sculpted: a foot, a trunk, a rock's whole base. The bone is the one that
/// moves it, or -1.
/// </summary>
readonly record struct Footprint(int Bone, Vector3 Centre, float HalfWidth, float HalfLength)
{
    /// <summary>One for each bone that reaches the ground.</summary>
    public static Footprint[] Of(Model model)
    {
        var ground = MathF.Max(model.Bounds.Min.Y, MathF.Min(0, model.Bounds.Max.Y));
        var top = ground + (model.Bounds.Max.Y - ground) * (model.Skeleton == null ? 0.1f : 0.025f);
        var areas = new Dictionary<int, (Vector3 Min, Vector3 Max)>();
        foreach (ref readonly var vertex in model.Levels[0].Vertices.AsSpan())
        {
            if (vertex.Position.Y > top) continue;
            var bone = model.Skeleton == null ? -1 : vertex.Bone0;
            var (min, max) = areas.TryGetValue(bone, out var area) ? area : (vertex.Position, vertex.Position);
            areas[bone] = (Vector3.Min(min, vertex.Position), Vector3.Max(max, vertex.Position));
        }
        return
        [
            .. from area in areas
               let half = (area.Value.Max - area.Value.Min) / 2
               select new Footprint(area.Key, (area.Value.Min + half) with { Y = ground }, half.X, half.Z),
        ];
    }
}
