/*
 * Flies a fireball and decides whether it meets the hero. Throw sets lane, direction and times;
 * EachFrame then moves the ball until throwEndTime is due and switches its object off, which lets
 * a pool hand it out again. On contact WhenEntered asks Meets, and either explodes the ball or
 * lets it fly on. A caller that wants another speed must set currentSpeed after Throw, which
 * overwrites it.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// A ball of fire on its way to the hero or past him. One in the middle misses whoever evades; one at his side meets only who
/// steps into its way; the giant one is everywhere.
/// </summary>
public sealed class SkaeFireball : Component
{
    const float LongestFlight = 5, FasterAtTheSides = 4.2f;

    public float startSpeed = 3, acc;
    /// <summary>The blow that it brings.</summary>
    public AttackMoveData attackMoveData = null!;
    public SceneObject gfxMdl = null!;

    Vector3 throwDir;
    float currentAcc, throwStartTime = -1, throwEndTime = -1;
    EvadeDirections lane;

    static float Now => TimeManager.time;

    public float currentSpeed { get; set; }

    public void Throw(SceneObject startTr, SceneObject targetPos)
    {
        GameAudioManager.Instance.PlaySound("helldog_fire_ball", 1f);
        gfxMdl.SetActive(true);
        Need<RigidBody>().IsKinematic = true;
        // The target's name picks the lane; with neither word in it, in lower case, the ball
        // counts as a middle one.
        lane = targetPos.Name.Contains("left")
            ? EvadeDirections.Left : targetPos.Name.Contains("right") ? EvadeDirections.Right : EvadeDirections.Center;
        (Owner.Position, Owner.Rotation) = (startTr.Position, startTr.Rotation);
        throwDir = Vector3.Normalize(targetPos.Position - startTr.Position);
        (currentSpeed, currentAcc) = (startSpeed, lane == EvadeDirections.Center ? acc : acc + FasterAtTheSides);
        (throwStartTime, throwEndTime) = (Now, Now + LongestFlight);
    }

    protected override void EachFrame()
    {
        if (throwStartTime > 0)
        {
            // With startSpeed 3 and acc 0, a side ball flies at 7.2 after one second, a middle one
            // still at 3.
            currentSpeed += TimeManager.deltaTime * currentAcc;
            Owner.Position += throwDir * currentSpeed * TimeManager.deltaTime;
            Owner.LookAt(Owner.Position + throwDir);
        }
        if (!throwEndTime.IsDue()) return;
        gfxMdl.SetActive(false);
        throwStartTime = -1;
        Owner.SetActive(false);
    }

    protected override void WhenEntered(Collider other)
    {
        if (throwEndTime < 0 || !other.Owner.Name.Contains("projectiles_collider")) return;
        var hero = GameManager.Instance.playerGO.Need<Character>();
        if (lane != EvadeDirections.Center) Log.Info($"left or right ball {lane == EvadeDirections.Left}");
        if (Meets(hero)) Explode(hero);
        else
        {
            // A ball that missed flies on for one more second, in place of what was left of its
            // five.
            throwEndTime = Now + 1;
            if (hero.IsEvading) GameplaysManager.Instance.Owner.Send(Messages.OnComboEvade, required: true);
        }
    }

    bool Meets(Character hero)
    {
        // Outside a fight even the giant ball passes through, so this test comes first.
        if (GameplaysManager.Instance.CurrentGameplayType != GameplayTypes.Fight) return false;
        if (Owner.Name.Contains("Giant")) return true;
        return lane == EvadeDirections.Center
            ? !hero.IsHitHeavy && !hero.IsEvading && !hero.IsHitDuringEvading
            : hero.IsEvadingMax && hero.EvadingDir == lane;
    }

    void Explode(Character hero)
    {
        // Kept from before the hit message, whose handling may change his guard, so that the last
        // step goes by the same answer as the explosion.
        var isBlocked = hero.IsBlocking;
        if (SkaeEffects.Instance.fireballExplosionFX is { } explosion)
        {
            // On the shield, or where he stands.
            explosion.Position = Owner.Position + (isBlocked
                ? new Vector3(0, 0.2f, 0) - throwDir * 0.1f : new Vector3(0, 0.05f, 0) + throwDir * 0.1f);
            explosion.Restart();
        }
        if (!hero.IsHitStart) hero.Owner.Send(Messages.OnNotifyHeroHit, new HitByBeastData(attackMoveData), required: true);
        throwEndTime = Now;
        // Unblocked, the ball stops here; blocked, it still moves until EachFrame finds the end
        // time due.
        if (!isBlocked) throwStartTime = -1;
    }
}
