using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Has somebody run into one of each kind of solid thing, as a player does, and finds those that stop him and aren't drawn there.</summary>
/// <param name="isLand">Where he can be.</param>
sealed class Stops(PlayedGame game, Func<Vector3, bool> isLand)
{
    const float Widest = 12, RunUp = 1.2f, Speed = 5, Thick = 0.28f, Touching = 0.15f;

    static readonly float[] heights = [0.1f, 0.35f, 0.6f, 1, 1.5f];

    readonly SceneObject hero = WorldGame.Instance.PlayerTransform;
    readonly Scenery scenery = new(faintest: 0.3f);

    public List<string> Find()
    {
        var found = new List<string>();
        foreach (var kind in Scenes.FindAll<Collider>().Where(IsThing).GroupBy(static collider => collider.Owner.Name).ToArray())
            foreach (var yaw in (float[])[0, 90, 180, 270])
                if (RunsInto(kind.First(), yaw) && !IsSomethingAhead(yaw))
                    found.Add($"{kind.Key} at {kind.First().Owner.Position:F0}: nothing is seen before him at {hero.Position:F1}, who looks to {yaw}");
        return found;
    }

    // What shrinks from afar is left out of the scenery.
    static bool IsThing(Collider collider) => !collider.IsTrigger && collider is not Mover && collider.Owner.Layer is Layers.Default or WorldCamera.GroundLayer
        && collider.Owner.Get<ModelView>() is not { IsLand: true } && collider.Owner.GetAbove<Mover>() == null
        && collider.Owner.GetBelow<ModelView>() is not { SeenWithin: < float.PositiveInfinity };

    /// <summary>He comes from one side, and it stops him.</summary>
    bool RunsInto(Collider thing, float yaw)
    {
        var (way, centre) = (Vector3.Transform(Vector3.UnitZ, Angles.Turn(yaw)), thing.Owner.PointToWorld(thing.Centre));
        var ground = Layers.Mask(WorldCamera.GroundLayer, Layers.Default);
        // From afar the way to the thing shows where it begins.
        var (chest, far) = (Vector3.UnitY * 0.9f, centre - way * Widest);
        if (!thing.IsAlive() || Physics.Ray(far with { Y = thing.Owner.Position.Y + chest.Y }, way, Widest, ground) is not { } hit || hit.Collider != thing) return false;
        var start = hit.Point - way * RunUp;
        if (Physics.Ray(start + Vector3.UnitY, -Vector3.UnitY, 3, ground) is not { } floor || !isLand(floor.Point)) return false;
        (hero.Position, hero.Rotation) = (floor.Point + new Vector3(0, 0.05f, 0), Angles.Turn(yaw));
        WorldGame.Instance.Cam.RestoreCam();
        game.Frames(2);
        game.Hold(Keyboard.W, () => game.Wait(RunUp / Speed + 0.6f));
        return Array.Exists(heights, height => Physics.Sphere(hero.Position + new Vector3(0, height, 0), Thick, way, Touching, ground)?.Collider == thing);
    }

    bool IsSomethingAhead(float yaw)
    {
        const float Near = 1.5f, Thin = 0.03f;
        var turn = Angles.Turn(yaw);
        scenery.ComeTo(hero.Position);
        foreach (var height in heights)
            for (var side = -0.35f; side < 0.36f; side += Thin)
                if (hero.Position + Vector3.Transform(new(side, height, -0.7f), turn) is var from && scenery.First(from, from + Vector3.Transform(Vector3.UnitZ, turn) * Near) != null)
                    return true;
        return false;
    }
}
