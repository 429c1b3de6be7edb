using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>All that the goblin chief can do in a fight.</summary>
public static class ChiefFights
{
    const float Size = 1.6f;

    public static readonly GenericAnimData Stance = new("Chief_idle_fight") { animName = "Chief_idle_fight" };
    public static readonly SpecialMoveData Walk = new("Chief_walk") { firstAnimName = "Chief_walk" };
    public static readonly SpecialMoveData Call = new("Chief_call") { firstAnimName = "Chief_call" };
    public static readonly SpecialMoveData Death = new("Chief_death") { firstAnimName = "Chief_death", finishToIdle = false };

    /// <summary>From above. Either side is safe.</summary>
    public static readonly AttackMoveData Chop = Blow("Chief_chop", EvadeDirections.LeftOrRight, HitDirections.CenterCenter);
    /// <summary>Across, from the hero's left and from his right. He has to duck under it, towards the club.</summary>
    public static readonly AttackMoveData Swing = Blow("Chief_swing", EvadeDirections.Left, HitDirections.CenterRight);
    public static readonly AttackMoveData Backhand = Blow("Chief_backhand", EvadeDirections.Right, HitDirections.CenterLeft);

    /// <summary>With both feet and the club at once. Only the shield helps.</summary>
    public static readonly AttackMoveData Leap = new("Chief_leap")
    {
        chargeAnim = "Chief_leap_charge", attackAnim = "Chief_leap_attack", attackReturnAnim = "Chief_leap_return", beingBlockedAnim = "Chief_being_blocked",
        chargeWaitTime = 0.2f, whiffLockTime = 0.45f, hitLockTime = 0.15f, blockLockTime = 0.15f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.54f, firstHitMaxTime = 0.7f, correctEvade = EvadeDirections.None, hitType = HitTypes.Heavy, shieldDamage = 4,
    };

    public static SceneObject Create(string name, Vector3 at = default, float yaw = 0)
    {
        var body = GoblinChief.Create("chief");
        body.LocalScale = new(Size);
        return new(name, at, yaw)
        {
            new LogicsManager(),
            new Character { id = ID.GoblinChief, idleData = Stance, stunAnimData = new("Chief_stun") { animName = "Chief_stun" } },
            new CharacterAnimator(),
            BeastLogic.Create("Chief"),
            new CharacterScriptedMovement(),
            FightSenses.Struck(body, new(0, 1.1f, 0.3f)),
            FightSenses.Goblin(),
            body,
        };
    }

    static AttackMoveData Blow(string name, EvadeDirections safeSide, HitDirections from) => new(name)
    {
        chargeAnim = name + "_charge", attackAnim = name + "_attack", attackReturnAnim = name + "_return", beingBlockedAnim = "Chief_being_blocked",
        chargeWaitTime = 0.15f, whiffLockTime = 0.3f, hitLockTime = 0.1f, blockLockTime = 0.12f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.48f, firstHitMaxTime = 0.62f, secondHitMinTime = 0.66f, secondHitMaxTime = 0.8f,
        secondHitZone = safeSide switch { EvadeDirections.Left => EvadeDirections.Right, EvadeDirections.Right => EvadeDirections.Left, _ => EvadeDirections.None },
        correctEvade = safeSide, hitDirection = from, rallentyMinCheckTime = 0.15f, rallentyMaxCheckTime = 0.47f, shieldDamage = 2,
        shakeType = ShakeTypes.MoreDown, shakeIntensity = 0.08f, shakeDuration = 0.18f, shakeSmoothEnd = 0.1f,
    };
}
