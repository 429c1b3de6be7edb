/*
 * Moves a thrown weapon by its own reckoning and decides what its contacts mean. Both Throw
 * methods go through Begin, which sets the state of the flight anew; EachFrame then calls Fly,
 * while WhenEntered passes a contact on to MeetHero or, for a dagger of the hero's, to KillMinion.
 * throwStartTime tells whether it flies, throwEndTime when it is switched off: Stop, Bounce and an
 * evaded throw set that end, and EachFrame does the rest.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// A dagger on its way to the hero. It flies past him if he evades, and bounces off his shield. Thrown back, it finishes
/// the minion that it came from.
/// </summary>
public sealed class MinionProjectile : Component
{
    /// <summary>Who meets nobody is gone after this time.</summary>
    const float LongestFlight = 5;

    public float startSpeed = 3, acc, downAcc = 1;
    /// <summary>The blow that it brings.</summary>
    public AttackMoveData attackMoveData = null!;
    public bool bounceOnBlock;
    /// <summary>Turns over as it flies. A spear doesn't.</summary>
    public SceneObject? gfxMdl;
    public Particles TrailFX = null!;

    Vector3 throwDir;
    /// <summary>
    /// Despite its name, currentDownAcc serves as a falling speed: Fly multiplies it by the frame's
    /// time to get a distance, and raises it by downAcc per second after a bounce.
    /// </summary>
    float currentSpeed, currentAcc, currentDownAcc, throwStartTime = -1, throwEndTime = -1;
    bool bouncing, isPlayerDagger, isQteProjectile;

    static float Now => TimeManager.time;
    static SceneObject HeroObject => GameManager.Instance.playerGO;

    public bool IsFlying => throwStartTime >= 0;

    /// <summary>A minion throws it.</summary>
    public void Throw(SceneObject startTr, Vector3 targetPos, bool isQteProjectile)
    {
        this.isQteProjectile = isQteProjectile;
        Begin(startTr, targetPos, acc, byHero: false);
    }

    /// <summary>The hero throws it back.</summary>
    public void Throw(SceneObject startTr, Vector3 targetPos, float customAcc) => Begin(startTr, targetPos, customAcc, byHero: true);

    void Begin(SceneObject from, Vector3 target, float acceleration, bool byHero)
    {
        gfxMdl?.SetActive(true);
        // Fly sets the position itself, so physics must not move the body as well.
        Need<RigidBody>().IsKinematic = true;
        (bouncing, isPlayerDagger) = (false, byHero);
        (Owner.Position, Owner.Rotation) = (from.Position, from.Rotation);
        // Fly turns this part alone; without the reset it would start with the turn left from its
        // last flight.
        if (gfxMdl != null) (gfxMdl.LocalPosition, gfxMdl.LocalRotation) = (default, Quaternion.Identity);
        var way = target - from.Position;
        // A target closer than about 0.001 gives no direction that can be normalized, so the
        // start's own forward is taken.
        throwDir = way.LengthSquared() > 1e-6f ? Vector3.Normalize(way) : from.Forward;
        (currentSpeed, currentAcc, currentDownAcc) = (startSpeed, acceleration, 0);
        (throwStartTime, throwEndTime) = (Now, Now + LongestFlight);
        TrailFX.Owner.SetActive(true);
        TrailFX.Clear();
        TrailFX.Play();
    }

    protected override void EachFrame()
    {
        if (IsFlying) Fly(TimeManager.deltaTime);
        if (!throwEndTime.IsDue()) return;
        gfxMdl?.SetActive(false);
        TrailFX.Owner.SetActive(false);
        Owner.SetActive(false);
    }

    protected override void WhenDisabled() => throwStartTime = throwEndTime = -1;

    void Fly(float seconds)
    {
        currentSpeed += seconds * currentAcc;
        Owner.Position += throwDir * currentSpeed * seconds;
        // For the first 0.1 seconds after the throw it flies straight, without turning over.
        if (Now - throwStartTime <= 0.1f) return;
        if (bouncing)
        {
            Owner.Position -= Vector3.UnitY * currentDownAcc * seconds;
            currentDownAcc += seconds * downAcc;
        }
        gfxMdl?.TurnAround(gfxMdl.Position + gfxMdl.Forward * 0.04f, gfxMdl.Right, seconds * (bouncing ? -870 : 580));
    }

    protected override void WhenEntered(Collider other)
    {
        if (!IsFlying || !other.Owner.Name.Contains("projectiles_collider")
            || GameplaysManager.Instance is not { completedBattle: false } rules)
            return;
        if (other.Owner.Name.Contains("minion"))
        {
            // A dagger that a minion threw passes through minions, so it can't finish its own
            // thrower on the way out.
            if (isPlayerDagger) KillMinion(other.Owner.Parent.Needed());
        }
        // Once it has met him, it is over.
        else if (!isPlayerDagger && !bouncing) MeetHero(HeroObject.Need<Character>(), rules);
    }

    void KillMinion(SceneObject minion)
    {
        Stop();
        Effects.AddCachedEffect(Owner.Position, EffectsManager.Instance.Fx_Snow_puff, 2.6f, true);
        minion.Send(Messages.OnDieQte, required: true);
    }

    void MeetHero(Character hero, GameplaysManager rules)
    {
        var isInQte = rules.CurrentGameplayType == GameplayTypes.KillQTE;
        // Evading helps only against a blow to the center. While a minion is being finished, a
        // dagger thrown before that passes him too. The combo is sent only if he is evading now,
        // not if he was merely hit during an evasion.
        if (attackMoveData.firstHitZone == Character.EvadeDirections.Center
            && (hero.IsEvading || hero.IsHitDuringEvading || (isInQte && !isQteProjectile)))
        {
            throwEndTime = Now + 1;
            if (hero.IsEvading) rules.Owner.Send(Messages.OnComboEvade, required: true);
            return;
        }
        hero.Owner.Send(Messages.OnNotifyHeroHit, new HitByBeastData(attackMoveData), required: true);
        if (hero.IsBlocking && bounceOnBlock) Bounce(rules.CurrentGameplayType == GameplayTypes.Fight);
        else Stop();
    }

    // It is taken away in the next frame.
    void Stop() => (throwStartTime, throwEndTime) = (-1, Now);

    void Bounce(bool isInFight)
    {
        var aside = Vector3.Cross(throwDir, Vector3.UnitY);
        var (back, up, side) = (0.55f, 0.75f + Chance.Range(0, 0.1f), Chance.Range(-0.6f, 0.6f));
        if (isInFight)
        {
            currentSpeed *= 0.6f;
            GameAudioManager.Instance.PlaySound("goblin_knife_bounce", 1f);
        }
        else
        {
            (back, up, side) = (0.18f, 0.89f, 0);
            currentDownAcc += 0.49f;
            currentSpeed *= 0.45f;
        }
        // Mostly upwards and a little back: outside a fight, a flight along (0, 0, 1) turns to
        // about (0, 0.98, -0.20). Normalizing leaves the speed to currentSpeed alone.
        throwDir = Vector3.Normalize(up * Vector3.UnitY + side * aside - back * throwDir);
        (bouncing, throwEndTime) = (true, Now + 2.25f);
    }
}
