using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Touches the things of the world for those who have no mouse: the nearest one, and rather what the player looks at.</summary>
// Before the things look whether they are touched.
[Order(-10)]
public sealed class TouchKey : Component
{
    const float Reach = 9;
    /// <summary>So many metres further away seems what lies at the side of the picture, 45 degrees from its middle.</summary>
    const float Sideways = 6;

    static readonly Vector3 head = new(0, 1.5f, 0);

    readonly List<Collider> near = [];
    readonly List<RayHit> hits = [];

    protected override void EachFrame()
    {
        if (Controls.Touch.WentDown) Tap.ByKey = Find();
        else if (Tap.ByKey is { } held)
            Tap.ByKey = held.Phase == TouchPhase.Ended ? null : held with { Phase = Controls.Touch.WentUp ? TouchPhase.Ended : TouchPhase.Stationary };
    }

    protected override void WhenDisabled() => Tap.ByKey = null;

    Tap.Hold? Find()
    {
        if (!WorldGame.CanInteractWithWorld || Camera.Main is not { Owner: var eye }) return null;
        var player = WorldGame.Instance.PlayerTransform;
        Physics.Near(player.Position, Reach, Layers.Mask(Layers.Tappable), near);
        var (found, least) = ((Tap.Hold?)null, float.MaxValue);
        foreach (var thing in near)
        {
            var way = thing.Owner.PointToWorld(thing.Centre) - eye.Position;
            var aside = MathF.Acos(Math.Clamp(Vector3.Dot(Vector3.Normalize(way), eye.Forward), -1, 1)) / (MathF.PI / 4);
            var cost = Vector3.Distance(thing.Owner.Position, player.Position) + Sideways * aside;
            if (cost >= least || IsSpent(thing.Owner)) continue;
            var seen = AwayFrom(eye.Position, thing);
            if (seen == null && AwayFrom(player.Position + head, thing) == null) continue;
            (found, least) = (new(thing.Owner, TouchPhase.Began, seen ?? way.Length()), cost);
        }
        return found;
    }

    /// <summary>An opened chest still stands in the way, and would be touched again and again.</summary>
    static bool IsSpent(SceneObject thing) => thing.GetAbove<IGoal>() is { IsOver: true };

    /// <summary>How far it is, or nothing if something solid hides it.</summary>
    float? AwayFrom(Vector3 from, Collider thing)
    {
        var way = thing.Owner.PointToWorld(thing.Centre) - from;
        Physics.RayAll(from, way, way.Length(), Tap.Felt, hits);
        foreach (var hit in hits)
        {
            if (hit.Collider == thing) return hit.Distance;
            if (!hit.Collider.IsTrigger) return null;
        }
        return way.Length();
    }
}
