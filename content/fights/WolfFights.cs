/*
 * Holds the numbers and clip names of a wolf's fighting moves, and builds a wolf that can fight.
 * The moves are static objects shared by all wolves, so a change to one at run time reaches each
 * wolf that uses it. Create makes the body with its two hands first, then hangs it under an outer
 * object together with the logic, and hands the same body and hands to the fight senses. The two
 * paw attacks come from one recipe, Sweep, so that they stay mirror images.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>All that a wolf can do in a fight. It is the first enemy, and teaches what the shield and the two arrows are for.</summary>
public static class WolfFights
{
    /// <summary>A wolf that fights is larger than those that run away.</summary>
    const float Size = 1.35f;

    /// <summary>
    /// Create gives this to the Character as its idle and also starts the body in the clip of the
    /// same name, so a new clip name has to be written in both places.
    /// </summary>
    public static readonly GenericAnimData Stance = new("Wolf_idle_fight") { animName = "Wolf_idle_fight" };
    /// <summary>
    /// The wandering logic in Create makes its own move from the same clip, so a change here does
    /// not reach it.
    /// </summary>
    public static readonly SpecialMoveData Walk = new("Wolf_walk") { firstAnimName = "Wolf_walk" };
    /// <summary>
    /// Also serves in Create as the move for a stop while wandering, so a change to it is seen
    /// outside of attacks too.
    /// </summary>
    public static readonly SpecialMoveData Roar = new("Wolf_roar") { firstAnimName = "Wolf_roar" };
    /// <summary>
    /// Walk and Roar leave finishToIdle as it is; here it is off, because a dead wolf must not go
    /// back to its stance.
    /// </summary>
    public static readonly SpecialMoveData Death = new("Wolf_death") { firstAnimName = "Wolf_death", finishToIdle = false };

    /// <summary>Straight at the throat. Either side is safe.</summary>
    public static readonly AttackMoveData Bite = new("Wolf_bite")
    {
        chargeAnim = "Wolf_bite_charge", attackAnim = "Wolf_bite_attack", attackReturnAnim = "Wolf_bite_return", beingBlockedAnim = "Wolf_being_blocked",
        chargeWaitTime = 0.15f, whiffLockTime = 0.25f, hitLockTime = 0.1f, blockLockTime = 0.12f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.5f, firstHitMaxTime = 0.65f, correctEvade = EvadeDirections.LeftOrRight,
        rallentyMinCheckTime = 0.15f, rallentyMaxCheckTime = 0.49f, shieldDamage = 2,
        shakeType = ShakeTypes.MoreDown, shakeIntensity = 0.08f, shakeDuration = 0.18f, shakeSmoothEnd = 0.1f,
    };

    /// <summary>A paw comes from one side across to the other. Who steps the way it goes is hit a moment later.</summary>
    public static readonly AttackMoveData SweepL = Sweep("Wolf_sweepL", EvadeDirections.Left, HitDirections.CenterRight);
    /// <summary>
    /// With Right as the safe side, secondHitZone becomes Left: who steps left meets the second
    /// window, 0.66 to 0.8, just after the first has closed at 0.62.
    /// </summary>
    public static readonly AttackMoveData SweepR = Sweep("Wolf_sweepR", EvadeDirections.Right, HitDirections.CenterLeft);

    /// <summary>Everything it weighs, from above. Only the shield helps.</summary>
    public static readonly AttackMoveData Slam = new("Wolf_slam")
    {
        chargeAnim = "Wolf_slam_charge", attackAnim = "Wolf_slam_attack", attackReturnAnim = "Wolf_slam_return", beingBlockedAnim = "Wolf_being_blocked",
        chargeWaitTime = 0.25f, whiffLockTime = 0.45f, hitLockTime = 0.15f, blockLockTime = 0.15f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.52f, firstHitMaxTime = 0.68f, correctEvade = EvadeDirections.None,
        hitType = HitTypes.Heavy, shieldDamage = 4,
    };

    /// <summary>
    /// Place and yaw go to the outer object, while the size is set on the body alone.
    /// </summary>
    public static SceneObject Create(string name, Vector3 at = default, float yaw = 0)
    {
        var body = Wolf.Create("wolf", begins: "Wolf_idle_fight");
        body.LocalScale = new(Size);
        // The names must match bones of the wolf's model. Both hands go below the body, and later
        // to Struck in the same order, right before left.
        var (right, left) = (new SceneObject("handR") { new OnBone("handR") }, new SceneObject("handL") { new OnBone("handL") });
        body.Add(right);
        body.Add(left);
        return new(name, at, yaw)
        {
            new LogicsManager(),
            new Character { id = ID.HungryWolf, idleData = Stance, stunAnimData = new("Wolf_stun") { animName = "Wolf_stun" } },
            new CharacterAnimator(),
            BeastLogic.Create("Wolf"),
            new BeastWanderingLogic
            {
                gameplayType = GameplayTypes.OpenWorld, wanderMoveSpeed = 1.1f, stopDuration = 5,
                idleMove = new("Wolf_idle") { animName = "Wolf_idle" }, wanderMove = new SpecialMoveData("Wolf_walk") { firstAnimName = "Wolf_walk" }, stopMove = Roar,
            },
            new CharacterScriptedMovement(),
            FightSenses.Struck(body, chest: new(0, 0.9f, 0.6f), right, left),
            FightSenses.Wolf(),
            body,
        };
    }

    /// <summary>
    /// The clip names grow from the name, so "Wolf_sweepL" needs "Wolf_sweepL_charge", "_attack"
    /// and "_return". Pass only Left or Right as safeSide: any other value would get Left as its
    /// second zone.
    /// </summary>
    static AttackMoveData Sweep(string name, EvadeDirections safeSide, HitDirections side) => new(name)
    {
        chargeAnim = name + "_charge", attackAnim = name + "_attack", attackReturnAnim = name + "_return", beingBlockedAnim = "Wolf_being_blocked",
        chargeWaitTime = 0.15f, whiffLockTime = 0.25f, hitLockTime = 0.1f, blockLockTime = 0.12f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.48f, firstHitMaxTime = 0.62f,
        secondHitMinTime = 0.66f, secondHitMaxTime = 0.8f, secondHitZone = safeSide == EvadeDirections.Left ? EvadeDirections.Right : EvadeDirections.Left,
        correctEvade = safeSide, hitDirection = side, rallentyMinCheckTime = 0.15f, rallentyMaxCheckTime = 0.47f, shieldDamage = 2,
        shakeType = ShakeTypes.Random, shakeIntensity = 0.06f, shakeDuration = 0.15f, shakeSmoothEnd = 0.1f,
    };
}
