/*
 * Holds the goblin chief's moves and attacks as data and puts together the chief himself. The
 * attacks only name their animations, so clips under those names must exist. Blow fills in what
 * the three swings of the club have in common, while Leap is written out because its times, its
 * heaviness and its missing way out differ. Create builds the body, finds the club on it, and
 * hands both to Beasts.Create before it adds wandering and senses.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.PlayerFightLogic;

namespace Content.Frisel;

/// <summary>All that the goblin chief can do in a fight.</summary>
public static class ChiefFights
{
    const float Size = 1.8f;

    public static readonly SpecialMoveData Walk = new("Chief_walk") { firstAnimName = "Chief_walk" };
    /// <summary>
    /// The walk's own animation at double speed, so a change to that clip changes both.
    /// </summary>
    public static readonly SpecialMoveData Run = new("Chief_walk") { firstAnimName = "Chief_walk", firstAnimSpeed = 2 };
    public static readonly SpecialMoveData Call = new("Chief_call") { firstAnimName = "Chief_call" };
    /// <summary>
    /// He stays down at the end of the clip instead of going back to his idle pose.
    /// </summary>
    public static readonly SpecialMoveData Death = new("Chief_death") { firstAnimName = "Chief_death", finishToIdle = false };

    /// <summary>From above. Either side is safe.</summary>
    public static readonly AttackMoveData Chop = Blow("Chief_chop", EvadeDirections.LeftOrRight, HitDirections.CenterCenter);
    /// <summary>Across, from the hero's left and from his right. He has to duck under it, towards the club.</summary>
    public static readonly AttackMoveData Swing = Blow("Chief_swing", EvadeDirections.Left, HitDirections.CenterRight);
    /// <summary>
    /// Swing with both sides exchanged. Blow derives the second hit zone from the safe side, so
    /// here it becomes Left.
    /// </summary>
    public static readonly AttackMoveData Backhand = Blow("Chief_backhand", EvadeDirections.Right, HitDirections.CenterLeft);

    /// <summary>With both feet and the club at once. Only the shield helps.</summary>
    public static readonly AttackMoveData Leap = new("Chief_leap")
    {
        chargeAnim = "Chief_leap_charge", attackAnim = "Chief_leap_attack", attackReturnAnim = "Chief_leap_return", beingBlockedAnim = "Chief_being_blocked",
        callbackForCharge = nameof(Telltales.OnWindUp), chargeWaitTime = 0.2f, whiffLockTime = 0.45f, hitLockTime = 0.15f, blockLockTime = 0.15f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.54f, firstHitMaxTime = 0.7f, correctEvade = EvadeDirections.None, hitType = HitTypes.Heavy, shieldDamage = 4,
    };

    public static SceneObject Create(string name)
    {
        var body = GoblinChief.Create("chief");
        // The scale goes on the body alone, not on the fighter that Beasts.Create makes around it.
        body.LocalScale = new(Size);
        // From whichever side it comes, it is the head of his club.
        var club = Beasts.Bone(body, "handR", at: new(-0.03f, -0.095f, 0.46f));
        var chief = Beasts.Create(name, "Chief", ID.GoblinChief, body, chest: new(0, 0.75f, 0.3f), club, club, handSize: 0.3f, guard: (0.6f, 0.9f));
        // Works in the open world only. There he walks about, and calls whenever he stops.
        chief.Add(new BeastWanderingLogic
        {
            gameplayType = GameplayTypes.OpenWorld, wanderMoveSpeed = 1.2f, stopDuration = 2, idleMove = Beasts.Pose("Chief_idle_fight"), wanderMove = Walk, stopMove = Call,
        });
        chief.Add(FightSenses.Goblin());
        return chief;
    }

    /// <summary>
    /// The name is the stem of three clips: "Chief_chop" needs "Chief_chop_charge",
    /// "Chief_chop_attack" and "Chief_chop_return". The second hit zone lies opposite the safe
    /// side, so Left gives Right; Chop, with both sides safe, falls through to None. The time
    /// windows follow one another without touching: the rallenty check ends at 0.47, the first hit
    /// runs from 0.48 to 0.62, the second from 0.66 to 0.8. Keep that order when one is moved.
    /// </summary>
    static AttackMoveData Blow(string name, EvadeDirections safeSide, HitDirections from) => new(name)
    {
        chargeAnim = name + "_charge", attackAnim = name + "_attack", attackReturnAnim = name + "_return", beingBlockedAnim = "Chief_being_blocked",
        callbackForCharge = nameof(Telltales.OnWindUp), chargeWaitTime = 0.15f, whiffLockTime = 0.3f, hitLockTime = 0.1f, blockLockTime = 0.12f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.48f, firstHitMaxTime = 0.62f, secondHitMinTime = 0.66f, secondHitMaxTime = 0.8f,
        secondHitZone = safeSide switch { EvadeDirections.Left => EvadeDirections.Right, EvadeDirections.Right => EvadeDirections.Left, _ => EvadeDirections.None },
        correctEvade = safeSide, hitDirection = from, rallentyMinCheckTime = 0.15f, rallentyMaxCheckTime = 0.47f, shieldDamage = 2,
        shakeType = ShakeTypes.MoreDown, shakeIntensity = 0.08f, shakeDuration = 0.18f, shakeSmoothEnd = 0.1f,
    };
}
