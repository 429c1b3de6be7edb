using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A finger that touches a thing of the world.</summary>
public static class Tap
{
    /// <summary>How near the player must be to most things that he picks up.</summary>
    public const float COLLECT_DISTANCE = 6.2f;

    /// <summary>What a finger feels in a world: things to tap, things to shoot at, and the ground that hides them.</summary>
    public const uint Felt = 1 << Layers.Tappable | 1 << Layers.ArrowHit | 1 << WorldCamera.GroundLayer;

    /// <summary>The finger went down on a collider of this very object, and neither a button nor anything on those layers is before it.</summary>
    public static bool IsOn(SceneObject thing, uint mask, float reach = 2 * COLLECT_DISTANCE)
    {
        if (Under(TouchPhase.Began, mask, reach) != thing || IsPaused) return false;
        LastFelt = Time.Now;
        return true;
    }

    /// <summary>When a finger last found a thing that could be reached.</summary>
    internal static float LastFelt { get; private set; } = float.NegativeInfinity;

    static Tap() => Game.Forgotten += static () => LastFelt = float.NegativeInfinity;

    internal static bool IsPaused => TimeManager.Instance.MasterSource is { IsPaused: true };

    /// <summary>What is under a finger that has just gone down or up, unless that is a button.</summary>
    internal static SceneObject? Under(TouchPhase phase, uint mask, float reach = 2 * COLLECT_DISTANCE)
    {
        if (Touches.First is not { } touch || touch.Phase != phase || Camera.Main is not { } camera) return null;
        var (from, direction) = camera.RayThrough(touch.Position);
        return Physics.Ray(from, direction, reach, mask) is { } hit && WorldGame.IsValidInput ? hit.Collider.Owner : null;
    }

    internal static bool IsPlayerNear(SceneObject thing, float distance) => SquareToPlayer(thing) <= distance * distance;

    /// <summary>The square of the way to whom the player steers. Without a world everything is far away.</summary>
    internal static float SquareToPlayer(SceneObject thing) =>
        WorldGame.IfAny is { } hub ? Vector3.DistanceSquared(thing.Position, hub.PlayerTransform.Position) : float.PositiveInfinity;
}
