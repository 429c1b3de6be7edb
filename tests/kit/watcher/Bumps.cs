using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Runs somebody against some of each kind of thing, from all sides, and finds those that he gets into.</summary>
/// <param name="isLand">Where he can be.</param>
sealed class Bumps(SceneObject hero, Func<Vector3, bool> isLand)
{
    const float Step = 0.1f, Lowest = 0.7f, Widest = 14;
    const int OfEachKind = 3, Sides = 8;

    readonly Mover body = hero.Get<Mover>()!;
    readonly Scenery scenery = new();

    public List<string> Find()
    {
        var found = new List<string>();
        foreach (var kind in ModelView.All.Where(IsInTheWay).GroupBy(static view => view.Model!.Name).ToArray())
            foreach (var thing in kind.Take(OfEachKind).ToArray())
                if (Enumerable.Range(0, Sides).Count(side => GetsInto(thing, side * 360f / Sides)) is var times and > 0)
                    found.Add($"{kind.Key} at {thing.Owner.Position:F0}: {times} of {Sides} times");
        return found;
    }

    // What can be taken or broken gives way, and so does what moves.
    bool IsInTheWay(ModelView view) => view is { Model.Name: var name, Pose: null } && float.IsPositiveInfinity(view.SeenWithin) && !view.HidesWhatIsBehind
        && !view.SharedMaterial.Finish.IsSheer && !Watcher.IsLeafy(name)
        && view.Bounds is var (min, max) && max.Y - min.Y > Lowest && MathF.Max(max.X - min.X, max.Z - min.Z) < Widest && IsStill(view.Owner);

    static bool IsStill(SceneObject thing)
    {
        for (var above = thing; above != null; above = above.Parent)
            if (above.Layer == Layers.Tappable || above.Get<Animator>() != null || above.Get<ClipPlayer>() != null) return false;
        return true;
    }

    bool GetsInto(ModelView thing, float yaw)
    {
        var ((min, max), way) = (thing.Bounds, Vector3.Transform(Vector3.UnitZ, Angles.Turn(yaw)));
        var reach = Vector2.Distance(new(min.X, min.Z), new(max.X, max.Z)) / 2 + 1;
        var above = ((min + max) / 2 - way * reach) with { Y = max.Y + 1 };
        if (Physics.Ray(above, -Vector3.UnitY, max.Y - min.Y + 3, Layers.Mask(WorldCamera.GroundLayer)) is not { Point: var ground }
            || MathF.Abs(ground.Y - min.Y) > 1.5f || !isLand(ground)) return false;
        hero.Position = ground + new Vector3(0, 0.1f, 0);
        scenery.ComeTo(hero.Position);
        if (scenery.Around(Watcher.ChestOf(hero)) != null) return false;
        for (var gone = 0f; gone < 2 * reach; gone += Step)
        {
            body.Move(way * Step + WorldGame.Fall);
            if (scenery.Around(Watcher.ChestOf(hero)) == thing) return true;
        }
        return false;
    }
}
