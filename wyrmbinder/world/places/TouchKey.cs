using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Touches the things of the world for those who have no mouse: of those that would hear a finger the nearest one, and rather what the
/// player looks at.
/// </summary>
// Before the things look whether they are touched.
[Order(-10)]
public sealed class TouchKey : Component
{
    const float Reach = 9;
    /// <summary>So many metres further away seems what lies at the side of the picture, 45 degrees from its middle.</summary>
    const float Sideways = 6;
    /// <summary>Beside the picture he touches nothing that lies so many metres behind him.</summary>
    const float Behind = 1;
    /// <summary>What is too far away only says so, and is touched only if there is nothing else.</summary>
    const float TooFar = 100;

    static readonly Vector3 head = new(0, 1.5f, 0);

    readonly List<Collider> near = [];
    readonly List<RayHit> hits = [];

    protected override void EachFrame()
    {
        if (Controls.Touch.WentDown) Tap.ByKey = Find();
        else if (Tap.ByKey is { } held)
            Tap.ByKey = held.Phase == TouchPhase.Ended
                ? null : held with { Phase = Controls.Touch.WentUp ? TouchPhase.Ended : TouchPhase.Stationary };
    }

    protected override void WhenDisabled() => Tap.ByKey = null;

    /// <summary>What the key would touch now.</summary>
    internal Tap.Hold? Find()
    {
        if (!WorldGame.CanInteractWithWorld || WorldGame.IsCovered || Camera.Main is not { Owner: var eye }) return null;
        var player = WorldGame.Instance.PlayerTransform;
        Physics.Near(player.Position, Reach, Tap.Felt, near);
        var (found, least) = ((Tap.Hold?)null, float.MaxValue);
        foreach (var thing in near)
        {
            if (Tap.ReachOf(thing.Owner) is not { } reach) continue;
            var way = thing.Owner.PointToWorld(thing.Centre) - eye.Position;
            var aside = MathF.Acos(Math.Clamp(Vector3.Dot(Vector3.Normalize(way), eye.Forward), -1, 1)) / (MathF.PI / 4);
            if (aside > 1 && Vector3.Dot(thing.Owner.Position - player.Position, eye.Forward) < -Behind) continue;
            var seen = AwayFrom(eye.Position, thing);
            if (seen == null && AwayFrom(player.Position + head, thing) == null) continue;
            var away = seen ?? way.Length();
            var cost = Vector3.Distance(thing.Owner.Position, player.Position) + Sideways * aside + (away > reach ? TooFar : 0);
            if (cost < least) (found, least) = (new(thing.Owner, TouchPhase.Began, away), cost);
        }
        return found;
    }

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
