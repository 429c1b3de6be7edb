/*
 * Makes attacks and whole fighters for tall beasts from a name prefix. The public attack methods
 * only choose a variant, and two private ones fill in the data: Straight for blows that either
 * side evades, and the longer Hook for those with one safe side. Fighter wraps a finished body in
 * the components a fight needs and takes its defence from BeastLogic. The prefix becomes part of
 * each animation name, so a beast can use these only if its animations follow the same pattern.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>How those fight who are four metres tall. Their animations have the same names, each with its owner's before it.</summary>
public static class HeavyBlows
{
    /// <summary>
    /// One object shared by all attacks that Straight makes, for whichever beast, so a change to it
    /// shows in all of them.
    /// </summary>
    static readonly SceneObject dust = new("Heavy fists") { EffectKit.Puff(0xEEF4FF, 1.4f, 22, 4, 1.2f), EffectKit.Splinters(0xEEF4FF, 20, 7, 0.13f) };

    /// <summary>An arm comes across. Safe is the side where it came from; who steps the way it goes is hit a moment later.</summary>
    public static AttackMoveData Hook(string who, EvadeDirections safeSide) => Hook(who, safeSide, "charge", hasReturn: true);

    /// <summary>A hook that another one follows at once.</summary>
    public static AttackMoveData FirstHook(string who, EvadeDirections safeSide) => Hook(who, safeSide, "charge", hasReturn: false);
    /// <summary>
    /// Differs from Hook only in its charge animation and in being marked as the second part of a
    /// combo. It has a return, so the pair ends here and the beast gets back to its stance.
    /// </summary>
    public static AttackMoveData SecondHook(string who, EvadeDirections safeSide) => Hook(who, safeSide, "second", hasReturn: true);

    /// <summary>Both fists from above. Either side is safe.</summary>
    public static AttackMoveData Hammer(string who) => Straight(who, "hammer", chargeWait: 0.15f);

    /// <summary>A fist from below. Either side is safe.</summary>
    public static AttackMoveData Uppercut(string who) => Straight(who, "uppercut", chargeWait: 0.1f);

    /// <summary>
    /// Joins prefix and move into every name: "Golem" and "hammer" give Golem_hammer_charge,
    /// Golem_hammer_attack and Golem_hammer_return. The blocked animation has no move in its name,
    /// so all attacks of a beast share it.
    /// </summary>
    static AttackMoveData Straight(string who, string move, float chargeWait) => new($"{who}_{move}")
    {
        chargeAnim = $"{who}_{move}_charge", attackAnim = $"{who}_{move}_attack", attackReturnAnim = $"{who}_{move}_return", beingBlockedAnim = $"{who}_being_blocked",
        chargeWaitTime = chargeWait, whiffLockTime = 0.7f, hitLockTime = 0.14f, blockLockTime = 0.16f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.5f, firstHitMaxTime = 0.64f, correctEvade = EvadeDirections.LeftOrRight, rallentyMinCheckTime = 0.15f, rallentyMaxCheckTime = 0.49f,
        shieldDamage = 4, shakeType = ShakeTypes.MoreDown, shakeIntensity = 0.2f, shakeDuration = 0.3f, shakeSmoothEnd = 0.15f, groundSmashFx = dust, effectOffset = new(0, 0, 3.6f),
    };

    /// <summary>
    /// With hasReturn off, two animation names are empty, the lock after a miss is 0 and the
    /// rallenty range is -1 to -1, below any time that can pass. The next hook has to finish the
    /// movement.
    /// </summary>
    static AttackMoveData Hook(string who, EvadeDirections safeSide, string charge, bool hasReturn)
    {
        // Decides name, second hit zone and hit direction together, so they cannot disagree. Any
        // side but Left counts as right here, though correctEvade keeps the value as given, so
        // pass only Left or Right.
        var isLeft = safeSide == EvadeDirections.Left;
        var name = $"{who}_hook{(isLeft ? "L" : "R")}";
        return new(name)
        {
            chargeAnim = $"{name}_{charge}", attackAnim = name + "_attack", attackReturnAnim = hasReturn ? name + "_return" : "", beingBlockedAnim = hasReturn ? $"{who}_being_blocked" : "",
            isSecondPartOfCombo = charge == "second", chargeWaitTime = 0.12f, whiffLockTime = hasReturn ? 0.4f : 0, hitLockTime = 0.12f, blockLockTime = 0.14f, beingBlockedAnticipation = 0.03f,
            firstHitMinTime = 0.46f, firstHitMaxTime = 0.6f, secondHitMinTime = 0.64f, secondHitMaxTime = 0.78f, secondHitZone = isLeft ? EvadeDirections.Right : EvadeDirections.Left,
            correctEvade = safeSide, hitDirection = isLeft ? HitDirections.CenterRight : HitDirections.CenterLeft,
            rallentyMinCheckTime = hasReturn ? 0.15f : -1, rallentyMaxCheckTime = hasReturn ? 0.45f : -1, shieldDamage = 3,
            shakeType = ShakeTypes.Random, shakeIntensity = 0.1f, shakeDuration = 0.2f, shakeSmoothEnd = 0.1f,
        };
    }

    /// <summary>A body with all that makes it fight.</summary>
    public static SceneObject Fighter(string who, ID id, SceneObject body, GenericAnimData stance, string name, Vector3 at, float yaw)
    {
        // The body must have bones called handR and handL for these to follow. They go into the
        // body first, and FightSenses.Struck then gets the same two objects.
        var (right, left) = (new SceneObject("handR") { new OnBone("handR") }, new SceneObject("handL") { new OnBone("handL") });
        body.Add(right);
        body.Add(left);
        // Here name is only the outer object's name, such as beast_golem, while who is the prefix
        // for animations, such as Golem. The guard is held for 0.7 to 1.1 seconds, longer than the
        // 0.6 to 0.9 that BeastLogic gives by default.
        return new(name, at, yaw)
        {
            new LogicsManager(),
            new Character { id = id, idleData = stance, stunAnimData = new($"{who}_stun") { animName = $"{who}_stun" } },
            new CharacterAnimator(),
            BeastLogic.Create(who, guardMin: 0.7f, guardMax: 1.1f),
            new CharacterScriptedMovement(),
            FightSenses.Struck(body, chest: new(0, 1.9f, 0.7f), right, left),
            FightSenses.Frisel(),
            body,
        };
    }
}
