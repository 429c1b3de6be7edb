/*
 * Holds the great beast's animations and attacks as shared data, and builds the beast that
 * performs them. The attacks are static objects which a battle puts into its sequences, and the
 * hooks among them all come from one private method. Create makes the body, fastens hand objects
 * to its bones, and wraps it in an owner with the character, its fight logic and its senses.
 * Animations are found by name, so the strings here have to match those of the body.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MoveData;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>All that the great beast can do in a fight.</summary>
public static class FriselFights
{
    /// <summary>
    /// Used both as the character's idle data in Create and as the idle data of a battle's slices.
    /// Create also starts the body in the animation of the same name.
    /// </summary>
    public static readonly GenericAnimData Stance = new("Frisel_idle_fight") { animName = "Frisel_idle_fight" };
    public static readonly SpecialMoveData Roar = new("Frisel_roar") { firstAnimName = "Frisel_roar", firstAnimSpeed = 1.2f };
    /// <summary>
    /// With finishToIdle off the beast stays down. Otherwise it would return to its idle animation
    /// after dying.
    /// </summary>
    public static readonly SpecialMoveData Death = new("Frisel_death") { firstAnimName = "Frisel_death", finishToIdle = false };

    /// <summary>
    /// Must stay above Hammer. Static fields are set in the order they are written, so below it
    /// Hammer would take a null as its groundSmashFx.
    /// </summary>
    static readonly SceneObject dust = new("Frisel's fists") { EffectKit.Puff(0xEEF4FF, 1.4f, 22, 4, 1.2f), EffectKit.Splinters(0xEEF4FF, 20, 7, 0.13f) };

    /// <summary>An arm comes across. Safe is where it came from.</summary>
    public static readonly AttackMoveData HookL = Hook("Frisel_hookL", EvadeDirections.Left, HitDirections.CenterRight);
    /// <summary>
    /// Mirror of HookL: right is the safe side, the blow lands as CenterLeft, and the late second
    /// hit covers the left.
    /// </summary>
    public static readonly AttackMoveData HookR = Hook("Frisel_hookR", EvadeDirections.Right, HitDirections.CenterLeft);

    /// <summary>One arm, and in the same breath the other.</summary>
    public static readonly AttackMoveData FirstOfTwo = Hook("Frisel_hookL", EvadeDirections.Left, HitDirections.CenterRight, hasReturn: false);
    /// <summary>
    /// Charges with Frisel_hookR_second instead of Frisel_hookR_charge, which also marks it as the
    /// second part of a combo. It belongs directly after FirstOfTwo, which has no return animation
    /// of its own and no lock time after a miss.
    /// </summary>
    public static readonly AttackMoveData SecondOfTwo = Hook("Frisel_hookR", EvadeDirections.Right, HitDirections.CenterLeft, charge: "second");

    /// <summary>Both fists from above. Either side is safe.</summary>
    public static readonly AttackMoveData Hammer = new("Frisel_hammer")
    {
        chargeAnim = "Frisel_hammer_charge", attackAnim = "Frisel_hammer_attack", attackReturnAnim = "Frisel_hammer_return", beingBlockedAnim = "Frisel_being_blocked",
        chargeWaitTime = 0.15f, whiffLockTime = 0.7f, hitLockTime = 0.14f, blockLockTime = 0.16f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.5f, firstHitMaxTime = 0.64f, correctEvade = EvadeDirections.LeftOrRight, rallentyMinCheckTime = 0.15f, rallentyMaxCheckTime = 0.49f,
        shieldDamage = 4, shakeType = ShakeTypes.MoreDown, shakeIntensity = 0.2f, shakeDuration = 0.3f, shakeSmoothEnd = 0.15f, groundSmashFx = dust, effectOffset = new(0, 0, 3.6f),
    };

    /// <summary>Horns first. Only the shield helps.</summary>
    public static readonly AttackMoveData Ram = new("Frisel_ram")
    {
        chargeAnim = "Frisel_ram_charge", attackAnim = "Frisel_ram_attack", attackReturnAnim = "Frisel_ram_return", beingBlockedAnim = "Frisel_being_blocked",
        chargeWaitTime = 0.2f, whiffLockTime = 0.5f, hitLockTime = 0.18f, blockLockTime = 0.18f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.5f, firstHitMaxTime = 0.66f, hitType = HitTypes.Heavy, shieldDamage = 6,
    };

    /// <summary>
    /// The name is that of the outer object. The body inside is called frisel whatever is passed
    /// here.
    /// </summary>
    public static SceneObject Create(string name, Vector3 at = default, float yaw = 0)
    {
        var body = FriselBeast.Create("frisel", begins: "Frisel_idle_fight");
        // Each hand is an empty object that follows the bone of its name. They are added to the
        // body, which has those bones, and then handed to FightSenses.Struck along with a point
        // for the chest.
        var (right, left) = (new SceneObject("handR") { new OnBone("handR") }, new SceneObject("handL") { new OnBone("handL") });
        body.Add(right);
        body.Add(left);
        return new(name, at, yaw)
        {
            new LogicsManager(),
            new Character { id = ID.Frisel, idleData = Stance, stunAnimData = new("Frisel_stun") { animName = "Frisel_stun" } },
            new CharacterAnimator(),
            new BeastFightLogic
            {
                gameplayType = GameplayTypes.Fight,
                hitGoToLeftData = Hit("Frisel_hit_left", HitDirections.CenterLeft),
                hitGoToRightData = Hit("Frisel_hit_right", HitDirections.CenterRight),
                blockMoveData = new DefenseMoveData("Frisel_block", MoveTypes.Block)
                {
                    startAnimName = "Frisel_block_start", loopAnimName = "Frisel_block_loop", endAnimName = "Frisel_block_end", minLoopDuration = 0.7f, maxLoopDuration = 1.1f,
                },
            },
            new CharacterScriptedMovement(),
            FightSenses.Struck(body, chest: new(0, 1.9f, 0.7f), right, left),
            FightSenses.Frisel(),
            body,
        };
    }

    /// <summary>
    /// Makes a hook with two hit windows, 0.46 to 0.6 and 0.64 to 0.78 seconds. For HookL the safe
    /// side is Left, so the second zone is Right and whoever steps that way is caught by the later
    /// window. Pass only Left or Right, since every value but Left gives a second zone of Left.
    /// Without a return the return and blocked animations are empty, the lock after a miss is 0,
    /// and the rallenty range is -1 to -1, which no time from zero upwards can reach.
    /// </summary>
    static AttackMoveData Hook(string name, EvadeDirections safeSide, HitDirections side, string charge = "charge", bool hasReturn = true) => new(name)
    {
        chargeAnim = $"{name}_{charge}", attackAnim = name + "_attack", attackReturnAnim = hasReturn ? name + "_return" : "", beingBlockedAnim = hasReturn ? "Frisel_being_blocked" : "",
        isSecondPartOfCombo = charge == "second", chargeWaitTime = 0.12f, whiffLockTime = hasReturn ? 0.4f : 0, hitLockTime = 0.12f, blockLockTime = 0.14f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.46f, firstHitMaxTime = 0.6f,
        secondHitMinTime = 0.64f, secondHitMaxTime = 0.78f, secondHitZone = safeSide == EvadeDirections.Left ? EvadeDirections.Right : EvadeDirections.Left,
        correctEvade = safeSide, hitDirection = side, rallentyMinCheckTime = hasReturn ? 0.15f : -1, rallentyMaxCheckTime = hasReturn ? 0.45f : -1, shieldDamage = 3,
        shakeType = ShakeTypes.Random, shakeIntensity = 0.1f, shakeDuration = 0.2f, shakeSmoothEnd = 0.1f,
    };

    /// <summary>
    /// The way back is found by adding _return, so Frisel_hit_left needs a Frisel_hit_left_return
    /// beside it.
    /// </summary>
    static HitData Hit(string name, HitDirections side) => new(name) { startAnimName = name, returnAnimName = name + "_return", hitDirection = side };
}
