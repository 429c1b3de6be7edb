/*
 * Holds the wolf's moves as data and builds a wolf that can use them. The moves name their
 * animations by string, so a renamed animation must be renamed here as well. Create makes the
 * body, has Beasts.Create turn it into a fighter, then adds the wandering, which uses Walk and
 * Roar from above, and the senses. The moves are static, one set for all wolves, so they should be
 * treated as fixed once loaded.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.PlayerFightLogic;

namespace Content.Frisel;

/// <summary>All that a wolf can do in a fight. It is the first enemy, and teaches what the shield and the two arrows are for.</summary>
public static class WolfFights
{
    /// <summary>A wolf that fights is larger than those that run away.</summary>
    const float Size = 1.45f;

    public static readonly SpecialMoveData Walk = new("Wolf_walk") { firstAnimName = "Wolf_walk" };
    public static readonly SpecialMoveData Run = new("Wolf_run") { firstAnimName = "Wolf_run" };
    public static readonly SpecialMoveData Roar = new("Wolf_roar") { firstAnimName = "Wolf_roar" };
    /// <summary>
    /// A dead wolf must not go back to its idle animation, hence finishToIdle is false.
    /// </summary>
    public static readonly SpecialMoveData Death = new("Wolf_death") { firstAnimName = "Wolf_death", finishToIdle = false };

    /// <summary>Straight at the throat. Either side is safe.</summary>
    public static readonly AttackMoveData Bite = new("Wolf_bite")
    {
        chargeAnim = "Wolf_bite_charge", attackAnim = "Wolf_bite_attack", attackReturnAnim = "Wolf_bite_return", beingBlockedAnim = "Wolf_being_blocked",
        callbackForCharge = nameof(Telltales.OnWindUp), chargeWaitTime = 0.15f, whiffLockTime = 0.25f, hitLockTime = 0.1f, blockLockTime = 0.12f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.5f, firstHitMaxTime = 0.65f, correctEvade = EvadeDirections.LeftOrRight,
        rallentyMinCheckTime = 0.15f, rallentyMaxCheckTime = 0.49f, shieldDamage = 2,
        shakeType = ShakeTypes.MoreDown, shakeIntensity = 0.08f, shakeDuration = 0.18f, shakeSmoothEnd = 0.1f,
    };

    /// <summary>A paw comes from one side across to the other. Who steps the way it goes is hit a moment later.</summary>
    public static readonly AttackMoveData SweepL = Sweep("Wolf_sweepL", EvadeDirections.Left, HitDirections.CenterRight);
    /// <summary>
    /// Here the right is the safe side, so the second hit waits on the left, from 0.66 to 0.8.
    /// </summary>
    public static readonly AttackMoveData SweepR = Sweep("Wolf_sweepR", EvadeDirections.Right, HitDirections.CenterLeft);

    /// <summary>Everything it weighs, from above. Only the shield helps.</summary>
    public static readonly AttackMoveData Slam = new("Wolf_slam")
    {
        chargeAnim = "Wolf_slam_charge", attackAnim = "Wolf_slam_attack", attackReturnAnim = "Wolf_slam_return", beingBlockedAnim = "Wolf_being_blocked",
        callbackForCharge = nameof(Telltales.OnWindUp), chargeWaitTime = 0.25f, whiffLockTime = 0.45f, hitLockTime = 0.15f, blockLockTime = 0.15f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.52f, firstHitMaxTime = 0.68f, correctEvade = EvadeDirections.None,
        hitType = HitTypes.Heavy, shieldDamage = 4, targetOffset = new(0, 0.3f, 0), sourceOffset = new(0, 0, 0.35f),
    };

    public static SceneObject Create(string name, Vector3 at = default, float yaw = 0)
    {
        var body = Wolf.Create("wolf", begins: "Wolf_idle_fight");
        // The size is set on the body, not on the object that is placed and turned below.
        body.LocalScale = new(Size);
        // The right hand goes before the left; both are bones, so nothing would complain if they
        // were swapped.
        var wolf = Beasts.Create(name, "Wolf", ID.HungryWolf, body, chest: new(0, 0.85f, 0.8f), Beasts.Bone(body, "handR"), Beasts.Bone(body, "handL"), handSize: 0.3f, guard: (0.6f, 0.9f));
        (wolf.LocalPosition, wolf.LocalRotation) = (at, Angles.Turn(yaw));
        // This logic belongs to the open world. The wolf stands in a pose, walks, and roars where
        // it stops.
        wolf.Add(new BeastWanderingLogic { gameplayType = GameplayTypes.OpenWorld, wanderMoveSpeed = 1.1f, stopDuration = 2, idleMove = Beasts.Pose("Wolf_idle"), wanderMove = Walk, stopMove = Roar });
        wolf.Add(FightSenses.Wolf());
        return wolf;
    }

    /// <summary>
    /// The name is the stem of three animations: Wolf_sweepL gives Wolf_sweepL_charge, _attack and
    /// _return. The second hit covers the side opposite the safe one. Anything but Left counts as
    /// Right there, so pass only these two. The hit direction is not derived, and the caller has to
    /// choose the one that fits. The rallenty check ends at 0.47, just before the first hit can
    /// land at 0.48.
    /// </summary>
    static AttackMoveData Sweep(string name, EvadeDirections safeSide, HitDirections side) => new(name)
    {
        chargeAnim = name + "_charge", attackAnim = name + "_attack", attackReturnAnim = name + "_return", beingBlockedAnim = "Wolf_being_blocked",
        callbackForCharge = nameof(Telltales.OnWindUp), chargeWaitTime = 0.15f, whiffLockTime = 0.25f, hitLockTime = 0.1f, blockLockTime = 0.12f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.48f, firstHitMaxTime = 0.62f,
        secondHitMinTime = 0.66f, secondHitMaxTime = 0.8f, secondHitZone = safeSide == EvadeDirections.Left ? EvadeDirections.Right : EvadeDirections.Left,
        correctEvade = safeSide, hitDirection = side, rallentyMinCheckTime = 0.15f, rallentyMaxCheckTime = 0.47f, shieldDamage = 2,
        shakeType = ShakeTypes.Random, shakeIntensity = 0.06f, shakeDuration = 0.15f, shakeSmoothEnd = 0.1f,
    };
}
