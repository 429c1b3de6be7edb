using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A finger that touches a thing of the world.</summary>
public static class Tap
{
    /// <summary>How near the player must be to most things that he picks up.</summary>
    public const float COLLECT_DISTANCE = 6.2f;

    /// <summary>The finger went down on a collider of this very object, and neither a button nor anything on those layers is before it.</summary>
    public static bool IsOn(SceneObject thing, uint mask, float reach = 2 * COLLECT_DISTANCE)
    {
        if (Touches.First is not { Phase: TouchPhase.Began } touch || TimeManager.Instance?.MasterSource is { IsPaused: true } || Camera.Main is not { } camera) return false;
        if (!WorldGame.IsValidInput) return false;
        var (from, direction) = camera.RayThrough(touch.Position);
        return Physics.Ray(from, direction, reach, mask)?.Collider.Owner == thing;
    }

    internal static bool IsPlayerNear(SceneObject thing, float distance) =>
        WorldGame.Instance?.PlayerTransform is { } player && Vector3.DistanceSquared(thing.Position, player.Position) <= distance * distance;
}
