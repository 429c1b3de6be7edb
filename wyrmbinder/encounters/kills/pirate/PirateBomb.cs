/*
 * Flies a bomb to the target of its lane and decides whether it hurts the hero. Two times hold its
 * state, with -1 for unset: it flies while only throwStartTime is set, and throwEndTime is the
 * moment it goes off. Throw starts a flight; Fly ends it by planting the bomb or after too long,
 * and WhenEntered by a hit in the air. EachFrame then calls Explode, which switches the object
 * off, and WhenDisabled puts both times back to -1.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>A lobbed bomb. The one in the middle hits whoever does not evade; one at his side only who steps onto it.</summary>
public sealed class PirateBomb : Component
{
    public enum BombLane { left, center, right }

    const float Flies = 1.45f, LongestFlight = 5, Radius = 0.2f;

    public AttackMoveData attackMoveData = null!;
    public SceneObject gfxMdl = null!;
    public SceneObject? ExplosionFxPrefab, SandExplosionFx;
    /// <summary>The second shows where it will land.</summary>
    public Particles TrailFX = null!, MarkerFX = null!;
    public SceneObject? bombLeftTarget, bombCenterTarget, bombRightTarget;

    Vector3 targetPos;
    float throwStartTime = -1, throwEndTime = -1;
    bool planted;

    public BombLane bombLane { get; private set; }

    static float Now => TimeManager.time;
    static Character Hero => GameManager.Instance.playerGO.Need<Character>();
    static GameplayTypes Mode => GameplaysManager.Instance.CurrentGameplayType;
    RigidBody Body => Need<RigidBody>();
    /// <summary>
    /// Goes by the object's name and not by the lane, so the sound WhenDisabled stops is the one
    /// Throw started.
    /// </summary>
    string Fuse => Owner.Name.Contains("right", StringComparison.OrdinalIgnoreCase) ? "fuse_right" : "fuse";
    bool IsFlying => throwStartTime >= 0 && throwEndTime < 0;

    public void Throw(SceneObject startTr, BombLane lane)
    {
        // A lane without a target falls back on where the hero stands. The place is read once, at
        // the throw, so he can still leave it.
        var target = lane switch { BombLane.left => bombLeftTarget, BombLane.right => bombRightTarget, _ => bombCenterTarget };
        (bombLane, targetPos, planted, throwStartTime, throwEndTime) = (lane, (target ?? Hero.Owner).Position, false, Now, -1);
        (Owner.Position, Owner.Rotation) = (startTr.Position, startTr.Rotation);
        (gfxMdl.LocalPosition, gfxMdl.LocalRotation) = (default, Quaternion.Identity);
        (Body.IsKinematic, Body.HasGravity) = (false, true);
        (Body.Spin, Body.Velocity) = (default, calculateBestThrowSpeed(startTr.Position, targetPos, Flies));

        GameAudioManager.Instance.PlaySound(Fuse);
        GameAudioManager.Instance.PlaySoundRange("swish", 3);
        MarkerFX.Owner.Position = targetPos;
        foreach (var effect in (ReadOnlySpan<Particles>)[TrailFX, MarkerFX])
        {
            effect.Clear();
            effect.Play();
        }
    }

    /// <summary>
    /// The even speed for the way, plus an upward part that gravity uses up during the flight. Over
    /// 5.8 metres of level ground in 1.45 seconds that is 4 metres per second ahead and, with a
    /// gravity of 10, 0.5 * 10 * 1.45 = 7.25 up.
    /// </summary>
    static Vector3 calculateBestThrowSpeed(Vector3 origin, Vector3 target, float timeToTarget) =>
        (target - origin) / timeToTarget + Vector3.UnitY * 0.5f * Physics.Gravity * timeToTarget;

    protected override void EachFrame()
    {
        // Flying comes first, so that an end which Fly sets to this very moment can be acted on in
        // the same frame.
        if (IsFlying) Fly();
        if (throwEndTime.IsDue()) Explode();
    }

    /// <summary>
    /// Set anew each frame, so the marker stays at the landing place whatever the bomb does.
    /// </summary>
    protected override void EachFrameLate() => MarkerFX.Owner.Position = targetPos;

    protected override void WhenDisabled()
    {
        throwStartTime = throwEndTime = -1;
        GameAudioManager.Instance.StopSound(Fuse);
    }

    void Fly()
    {
        var flown = Now - throwStartTime;
        if (flown > 0.1f) gfxMdl.TurnAround(gfxMdl.Position + gfxMdl.Forward * 0.04f, gfxMdl.Right, 500 * TimeManager.deltaTime);
        // Only a falling bomb can land, or one thrown from low down would be planted as it rises.
        // One that never gets there goes off after 5 seconds, unplanted.
        if (Body.Velocity.Y <= 0 && Owner.Position.Y < targetPos.Y + Radius) Plant();
        else if (flown > LongestFlight) throwEndTime = Now;
    }

    void Plant()
    {
        (planted, Body.IsKinematic) = (true, true);
        // Setting the end also ends IsFlying, so from here on touching the bomb does nothing and
        // Explode alone decides. At a side it lies for 0.55 to 0.65 seconds.
        throwEndTime = Now + (bombLane == BombLane.center ? 0.34f : 0.55f + Chance.Range(0, 0.1f));
        Owner.Position = targetPos + Vector3.UnitY * Radius;
        (gfxMdl.LocalPosition, gfxMdl.Rotation) = (default, Quaternion.Identity);
    }

    protected override void WhenEntered(Collider other)
    {
        if (!IsFlying || bombLane != BombLane.center || !other.Owner.Name.Contains("player_projectiles_collider")) return;
        // Evading helps only against a move whose first zone is the center; with another zone the
        // bomb hits him even then. One that passes flies on and may still hurt him when it goes
        // off.
        var passes = attackMoveData.firstHitZone == EvadeDirections.Center
            && (Hero.IsEvading || Hero.IsHitDuringEvading || Mode == GameplayTypes.KillQTE);
        if (!passes)
        {
            Hurt();
            throwEndTime = Now;
        }
        else if (Hero.IsEvading) GameplaysManager.Instance.Owner.Send(Messages.OnComboEvade, required: true);
    }

    void Explode()
    {
        GameAudioManager.Instance.PlaySound("explosion");
        Effects.AddCachedEffect(Owner.Position, ExplosionFxPrefab, 2.2f, true);
        FightFeedback.Shake(CameraManager.ShakeTypes.Random, 0.2f, 0.25f, target: false);
        CameraManager.Instance.Need<FightCamera>().UnlockTargetAndSourceMovements();
        Owner.SetActive(false);
        // A bomb that went off in the air has already hit him or missed its place, so the ground
        // is left out. The flag outlives the switching off, since only Throw and Plant change it.
        if (!planted) return;
        Effects.AddCachedEffect(targetPos, SandExplosionFx, 2.5f, true);
        var side = bombLane == BombLane.left ? EvadeDirections.Left : EvadeDirections.Right;
        // In the middle any evasion saves him. At a side he is hurt only when fully evaded towards
        // the bomb: with one at the left, standing still or going right is harmless.
        if (bombLane == BombLane.center ? !Hero.IsEvading : Hero.IsEvadingMax && Hero.EvadingDir == side) Hurt();
    }

    void Hurt()
    {
        if (!Hero.IsHitStart && Mode == GameplayTypes.Fight)
            Hero.Owner.Send(Messages.OnNotifyHeroHit, new HitByBeastData(attackMoveData), required: true);
    }
}
