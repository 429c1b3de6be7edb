using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A finger that touches a thing of the world, or the key that does the same.</summary>
public static class Tap
{
    /// <summary>How near the player must be to most things that he picks up.</summary>
    public const float COLLECT_DISTANCE = 6.2f;

    const float Haste = 1;

    /// <summary>What a finger feels in a world: things to tap, things to shoot at, and the ground that hides them.</summary>
    public const uint Felt = 1 << Layers.Tappable | 1 << Layers.ArrowHit | 1 << WorldCamera.GroundLayer;

    static readonly List<RayHit> hits = [];
    static readonly List<(SceneObject Thing, float Reach)> listeners = [];
    static long heardIn = -1;
    static float heldAt = float.NegativeInfinity;

    /// <summary>What the key touches, what it does there, and how far that is from the camera.</summary>
    public readonly record struct Hold(SceneObject Thing, TouchPhase Phase, float Away);

    /// <summary>The key needs no place on the screen: it also finds what lies beside the picture or under a button.</summary>
    public static Hold? ByKey
    {
        get;
        internal set
        {
            if (value != null) heldAt = Time.Now;
            field = value;
        }
    }

    /// <summary>The key goes down, and there is nothing to touch. Whoever presses again at once still means what has just gone.</summary>
    public static bool KeyFindsNothing => Controls.Touch.WentDown && ByKey == null && !WorldGame.IsCovered && Time.Now - heldAt > Haste;

    /// <summary>What the finger or the key does in this frame.</summary>
    public static TouchPhase? Phase => ByKey?.Phase ?? Touches.First?.Phase;

    /// <summary>
    /// The finger went down on a collider of this very object, and neither a button nor anything on those layers is before it.
    /// </summary>
    public static bool IsOn(SceneObject thing, uint mask, float reach = 2 * COLLECT_DISTANCE)
    {
        if (IsPaused) return false;
        Await(thing, reach);
        if (Under(TouchPhase.Began, mask, reach) != thing) return false;
        LastFelt = Time.Now;
        return true;
    }

    /// <summary>
    /// Says that a thing would hear a tap in this frame. The key touches what has said so, and nothing else: it finds what a finger does.
    /// </summary>
    /// <param name="reach">From the camera. From further away the thing only answers that it is too far.</param>
    public static void Await(SceneObject thing, float reach)
    {
        if (heardIn != Frame.Number) listeners.Clear();
        heardIn = Frame.Number;
        listeners.Add((thing, reach));
    }

    /// <summary>From how far away a thing would have heard a tap in the last frame, or nothing if it would not.</summary>
    internal static float? ReachOf(SceneObject thing)
    {
        float? most = null;
        if (heardIn < Frame.Number - 1) return most;
        foreach (var (listener, reach) in listeners)
            if (listener == thing) most = Math.Max(most ?? 0, reach);
        return most;
    }

    /// <summary>When a finger last found a thing that could be reached.</summary>
    internal static float LastFelt { get; private set; } = float.NegativeInfinity;

    static Tap() => Game.Forgotten += static () =>
    {
        (LastFelt, heldAt, heardIn) = (float.NegativeInfinity, float.NegativeInfinity, -1);
        listeners.Clear();
    };

    public static bool IsPaused => TimeManager.Instance.MasterSource is { IsPaused: true };

    /// <summary>What is under a finger that has just gone down or up, unless that is a button.</summary>
    internal static SceneObject? Under(TouchPhase phase, uint mask, float reach = 2 * COLLECT_DISTANCE)
    {
        if (Phase != phase) return null;
        if (ByKey is { } held) return held.Away <= reach && (mask & Layers.Mask(held.Thing.Layer)) != 0 ? held.Thing : null;
        return Touches.First is { } touch && Camera.Main is { } camera && At(touch.Position, camera, mask, reach) is { } thing
            && WorldGame.IsValidInput ? thing : null;
    }

    /// <summary>
    /// What a finger feels at a place on the screen. Of things whose reach overlaps, such as levers in a row,
    /// it is the one that is hit best.
    /// </summary>
    static SceneObject? At(Vector2 place, Camera camera, uint mask, float reach)
    {
        var (from, direction) = camera.RayThrough(place);
        Physics.RayAll(from, direction, reach, mask, hits);
        var (best, least) = ((SceneObject?)null, float.MaxValue);
        foreach (var (collider, _, _, _) in hits)
        {
            // What is solid hides all that is behind it.
            if (!collider.IsTrigger) return best ?? collider.Owner;
            var miss = Vector3.Cross(direction, collider.Owner.PointToWorld(collider.Centre) - from).Length();
            if (miss < least) (best, least) = (collider.Owner, miss);
        }
        return best;
    }

    internal static bool IsPlayerNear(SceneObject thing, float distance) => SquareToPlayer(thing) <= distance * distance;

    /// <summary>The square of the way to whom the player steers. Without a world everything is far away.</summary>
    internal static float SquareToPlayer(SceneObject thing) =>
        WorldGame.IfAny is { } hub ? Vector3.DistanceSquared(thing.Position, hub.PlayerTransform.Position) : float.PositiveInfinity;
}
