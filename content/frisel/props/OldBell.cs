using System.Numerics;
using Engine;

namespace Content.Frisel;

/// <summary>What becomes of the bell when its knot gives: it jumps over the parapet of its tower and rolls off the ledge.</summary>
public static class OldBell
{
    public const float HitsTheTower = 0.36f, HitsTheGround = 1.7f, Seconds = 3.3f, HitsTheRocks = 0.5f, StopsRolling = 1.5f;

    const float OnItsSide = 0.9f;

    /// <summary>It falls whenever it is shown.</summary>
    public static SceneObject Falling(Spot tower)
    {
        var bell = new SceneObject("Falling bell", tower.OnGround(), tower.Yaw, active: false) { new SceneObject("Bell") { new ModelView(WatchThings.Bell) } };
        var flight = new ObjectClip("falling", Seconds);
        var (at, turned) = (flight["Bell"].Position, flight["Bell"].Angles);
        at.Add(0, new(0, WatchThings.Yoke, 0));
        at.Add(HitsTheTower, new(0.1f, 9.9f, 0), Ease.In);
        at.Add(0.62f, new(0.9f, 10.9f, 0.1f), Ease.Out);
        at.Add(1, new(2.8f, 9.8f, 0.4f), Ease.In);
        turned.Add(0, default);
        turned.Add(HitsTheTower, new(0, 0, 6));
        turned.Add(1, new(0, 0, 95), Ease.In);
        foreach (var (seconds, right, ahead, above, degrees) in
            ((float, float, float, float, float)[])[(HitsTheGround, 4.6f, 1.2f, 0, 200), (2, 6, 2.2f, 0.9f, 262), (2.3f, 7.6f, 3.4f, 0, 280), (Seconds, 15, 11, 0, 290)])
        {
            at.Add(seconds, bell.PointToLocal(tower.Moved(right, ahead).OnGround(OnItsSide + above)), above > 0 ? Ease.Out : Ease.In);
            turned.Add(seconds, new(seconds < Seconds ? 0 : 720, 0, degrees), Ease.Linear);
        }
        bell.Add(new ClipPlayer(flight) { StartsByItself = true });
        return bell;
    }

    /// <summary>Where it has come to lie. It comes flying whenever it is shown, from somewhere above the path and over the rocks that lay there.</summary>
    public static SceneObject AtRest(Spot spot)
    {
        var (lying, flight) = (new Vector3(82, 40, 0), new ObjectClip("landing", StopsRolling));
        var (at, turned) = (flight["Bell"].Position, flight["Bell"].Angles);
        at.Add(0, new(-1.1f, 5.2f, -9.5f));
        at.Add(HitsTheRocks, new(-2.4f, 0.5f, -2), Ease.In);
        at.Add(0.85f, new(-1.3f, 1.7f, -0.8f), Ease.Out);
        at.Add(1.15f, new(-0.3f, 0, -0.1f), Ease.In);
        at.Add(StopsRolling, default, Ease.Out);
        turned.Add(0, lying - new Vector3(720, 0, 0));
        turned.Add(1.15f, lying - new Vector3(30, 0, 0));
        turned.Add(StopsRolling, lying, Ease.Out);
        return new("The old bell", spot.OnGround(0.7f), spot.Yaw, active: false)
        {
            new ClipPlayer(flight) { StartsByItself = true },
            new SceneObject("Bell", angles: lying) { new ModelView(WatchThings.Bell) },
            new SceneObject("Body", angles: lying) { new SphereCollider { Radius = 1, Centre = new(0, -1.2f, 0) } },
        };
    }
}
