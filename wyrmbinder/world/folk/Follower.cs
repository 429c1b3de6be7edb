using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Takes somebody along at the side of his target, out of the camera's way, and fetches him when he is lost or stuck.</summary>
public sealed class Follower : Component
{
    /// <summary>Nearer than this their elbows would meet.</summary>
    const float ArmsLength = 0.95f;
    /// <summary>The least <see cref="SPEED"/> while his target runs: with less he would drop back beside the lens.</summary>
    const float KeepsUp = 5;
    const float SlowestPace = 3, FastestPace = 9, NearEnough = 0.35f, SecondsUntilStuck = 1.2f, SecondsUntilMissed = 0.8f;
    // How quickly he turns, standing and running, and from how many degrees a second on it is called a turn.
    const float Turning = 3, Steering = 10, Noticeable = 60;

    static readonly List<Collider> standing = [];

    public SceneObject? Target;
    /// <summary>The share of the way to his place that he goes in a second.</summary>
    public float SPEED = 1;
    /// <summary>He sets out beyond the first, and is fetched beyond the second.</summary>
    public float MIN_DISTANCE = 5, TELEPORT_DISTANCE = 25;
    /// <summary>His place, as the camera sees it: so far beside the target, and so far ahead.</summary>
    public float Aside = 3, Ahead;
    public bool StayStill;
    /// <summary>He is fetched in the next frame, wherever he is.</summary>
    public bool TeleportInstant;
    public bool lookAtPlayerInCutscene;

    Mover m_pController = null!;
    bool keepsToTrack;
    float secondsHeldUp, secondsHidden;

    /// <summary>What he has done in this frame.</summary>
    public bool IsMoving { get; private set; }
    /// <inheritdoc cref="IsMoving"/>
    public bool IsRotatingLeft { get; private set; }
    /// <inheritdoc cref="IsMoving"/>
    public bool IsRotatingRight { get; private set; }
    /// <summary>Metres per second, while he moves.</summary>
    public float Pace { get; private set; }

    static uint Ground => WorldGame.Instance.Cam.groundLayer;
    static bool HeroRuns => WorldGame.Instance.Player.State == WorldPlayer.States.RUN;

    protected override void WhenCreated()
    {
        keepsToTrack = World.Current.HasNarrowWays;
        if (keepsToTrack) (SPEED, MIN_DISTANCE, TELEPORT_DISTANCE, TeleportInstant) = (1, 5.2f, 9, true);
        m_pController = Need<Mover>();
    }

    protected override void WhenDisabled() => IsMoving = IsRotatingLeft = IsRotatingRight = false;

    protected override void EachFrame()
    {
        var wasMoving = IsMoving;
        IsMoving = IsRotatingLeft = IsRotatingRight = false;
        if (!lookAtPlayerInCutscene && Attention.IsOn(Sight.Cutscene)) return;
        if (!m_pController.Enabled || Target.OrNone() is not { } target) return;

        var isLost = IsBeyond(target.Position, TELEPORT_DISTANCE) || secondsHeldUp > SecondsUntilStuck;
        if (TeleportInstant || (isLost && !StayStill)) Teleport(target);
        secondsHidden = IsHiddenBy(target) ? secondsHidden + TimeManager.deltaTime : 0;
        var isTooFar = IsBeyond(target.Position, MIN_DISTANCE);
        // On narrow ways he catches up in his target's track.
        if (!StayStill && (isTooFar || wasMoving || IsOutOfPlace(target)))
        {
            var place = keepsToTrack && isTooFar ? null : PlaceBeside(target, ViewOf(target));
            Move(Past(target, place ?? (isTooFar ? target : Owner).Position), isTooFar);
        }
        if (!StayStill) GiveWay(target);
        if (!IsMoving) Face(target);
    }

    protected override void EachFrameLate()
    {
        if (!IsMoving) m_pController.Walk(Vector3.Zero);
    }

    bool IsBeyond(Vector3 point, float distance) => MathF.Round(Vector3.DistanceSquared(point, Owner.Position)) > distance * distance;

    void Move(Vector3 goal, bool isTooFar)
    {
        var (from, way, seconds) = (Owner.Position, (goal - Owner.Position) with { Y = 0 }, TimeManager.deltaTime);
        var length = way.Length();
        if (length < NearEnough)
        {
            // Right above or below his place he is as stuck as behind a wall.
            secondsHeldUp = MathF.Abs(goal.Y - from.Y) > 2 ? secondsHeldUp + seconds : 0;
            return;
        }
        Pace = Math.Clamp(length * (HeroRuns ? Math.Max(SPEED, KeepsUp) : SPEED), SlowestPace, FastestPace);
        m_pController.Walk(way / length * Pace);
        Owner.Rotation = Quaternion.Slerp(Owner.Rotation, Angles.Look(way), Math.Min(1, Steering * seconds));

        var getsOn = Vector3.Dot(Owner.Position - from, way / length) >= 0.4f * Pace * seconds;
        secondsHeldUp = getsOn ? Math.Max(0, secondsHeldUp - seconds) : secondsHeldUp + (isTooFar ? seconds : 0);
        // Near enough to his target, he does not run against what stands on his place.
        IsMoving = getsOn || isTooFar;
    }

    void Face(SceneObject target)
    {
        var way = (target.Position - Owner.Position) with { Y = 0 };
        if (way.LengthSquared() < 0.01f) return;
        var left = MathF.Atan2(-Vector3.Dot(way, Owner.Right), Vector3.Dot(way, Owner.Forward)) * 180 / MathF.PI;
        (IsRotatingLeft, IsRotatingRight) = (left * Turning > Noticeable, left * Turning < -Noticeable);
        Owner.Rotation = Quaternion.Slerp(Owner.Rotation, Angles.Look(way), Math.Min(1, Turning * TimeManager.deltaTime));
    }

    static (Vector3 Right, Vector3 Forward) ViewOf(SceneObject target)
    {
        var right = Vector3.Normalize((Camera.Main?.Owner ?? target).Right with { Y = 0 });
        return (right, new(-right.Z, 0, right.X));
    }

    /// <summary>As the camera sees it. A view that only turns past them hides him for no more than a moment.</summary>
    bool IsHiddenBy(SceneObject target) => MathF.Abs(Vector3.Dot(Owner.Position - target.Position, ViewOf(target).Right)) < 0.4f;

    /// <summary>
    /// He hides his target from the camera or is long hidden by him, stands too near to him,
    /// or is about to be left standing before the lens.
    /// </summary>
    bool IsOutOfPlace(SceneObject target)
    {
        if (Attention.IsOn(Sight.LookRound)) return false;
        var ((right, forward), way) = (ViewOf(target), Owner.Position - target.Position);
        var isOvertaken = Ahead > 0 && HeroRuns;
        return Missing(way) > 0.1f || secondsHidden > SecondsUntilMissed
            || (Vector3.Dot(way, forward) < 0.3f && (isOvertaken || MathF.Abs(Vector3.Dot(way, right)) < 0.7f));
    }

    /// <summary>
    /// On the side where he is, so that he never crosses the picture for nothing.
    /// Before a wall he comes closer, and stays back rather than in the way.
    /// </summary>
    Vector3? PlaceBeside(SceneObject target, (Vector3 Right, Vector3 Forward) view)
    {
        var (right, forward) = view;
        var side = Vector3.Dot(Owner.Position - target.Position, right) > 0.1f ? right : -right;
        return At(Aside, Ahead) ?? At(Aside * 0.7f, 0.3f) ?? At(Aside * 0.7f, -0.7f) ?? At(Aside * -0.7f, 0.3f) ?? At(Aside * -0.7f, -0.7f);

        Vector3? At(float aside, float ahead) => Foothold(target, target.Position + side * aside + forward * ahead);
    }

    /// <summary>How much two who are so far apart lack to an arm's length.</summary>
    static float Missing(Vector3 apart) => MathF.Abs(apart.Y) > 1.5f ? 0 : ArmsLength - (apart with { Y = 0 }).Length();

    /// <summary>The next point of a way that does not lead through the target.</summary>
    Vector3 Past(SceneObject target, Vector3 goal)
    {
        var (way, toTarget) = ((goal - Owner.Position) with { Y = 0 }, (target.Position - Owner.Position) with { Y = 0 });
        var along = Vector3.Dot(toTarget, way) / Math.Max(way.LengthSquared(), 0.01f);
        var aside = way * along - toTarget;
        if (along is <= 0 or >= 1 || aside.Length() is var length && length >= ArmsLength) return goal;
        return target.Position + (length > 0.01f ? aside / length : target.Right) * ArmsLength * 1.2f;
    }

    /// <summary>Whoever runs into him finds him gone: backwards, or along the wall behind him to the side where he is.</summary>
    void GiveWay(SceneObject target)
    {
        var apart = Owner.Position - target.Position;
        if (Missing(apart) <= 0) return;
        var away = apart with { Y = 0 } is var way && way.LengthSquared() > 1e-4f ? Vector3.Normalize(way) : target.Right;
        var (aside, right) = (Vector3.Cross(Vector3.UnitY, away), ViewOf(target).Right);
        if (Vector3.Dot(aside, right) * Vector3.Dot(apart, right) < 0) aside = -aside;
        m_pController.Move(away * Missing(apart));
        // Sideways it takes more steps to get as far away.
        if (Missing(Owner.Position - target.Position) is var missing and > 0)
            m_pController.Move(aside * MathF.Sqrt(missing * (2 * ArmsLength - missing)));
    }

    /// <summary>The ground at a place, if the target could walk there and nothing stands on it.</summary>
    static Vector3? Foothold(SceneObject target, Vector3 place)
    {
        const float reach = 1.5f;
        var above = place with { Y = target.Position.Y + reach };
        if (Physics.IsBlocked(target.Position + new Vector3(0, 1, 0), above, Ground | Layers.Mask(Layers.Default))) return null;
        if (Physics.Ray(above, -Vector3.UnitY, 2 * reach, Ground) is not { Normal.Y: > 0.7f, Point: var ground }) return null;
        Physics.Near(ground + new Vector3(0, 0.8f, 0), 0.35f, Ground | Layers.Mask(Layers.Default), standing);
        foreach (var thing in standing)
            if (!thing.IsTrigger) return null;
        return ground;
    }

    void Teleport(SceneObject target)
    {
        (TeleportInstant, secondsHeldUp) = (false, 0);
        // Where there is no room for two, he comes to where the hero has just been.
        var safe = WorldGame.Instance.Player.LastSafePos;
        var isNear = safe != default && Vector3.Distance(safe, target.Position) < MIN_DISTANCE;
        // The camera may still be on its way behind the target.
        Owner.Position = PlaceBeside(target, (target.Right, target.Forward)) ?? (isNear ? safe : target.Position);
    }
}
