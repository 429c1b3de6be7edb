using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>How those fight who are four metres tall. Their animations have the same names, each with its owner's before it.</summary>
public static class HeavyBlows
{
    /// <summary>So near that a sword reaches them.</summary>
    public const float Apart = 3.3f;

    /// <summary>The picture has room for the hero's feet and for fists raised above their heads.</summary>
    public const float FieldOfView = 52;
    public static readonly Vector3 FilmedFrom = new(2.4f, 1.9f, -3.7f), FilmedTo = new(0, 1.85f, 2.1f);

    static readonly SceneObject dust = new("Heavy fists") { EffectKit.Puff(0xEEF4FF, 1.4f, 22, 4, 1.2f), EffectKit.Splinters(0xEEF4FF, 20, 7, 0.13f) };

    /// <summary>An arm comes across. Safe is the side where it came from; who steps the way it goes is hit a moment later.</summary>
    public static AttackMoveData Hook(string who, EvadeDirections safeSide) => Hook(who, safeSide, "charge", hasReturn: true);

    /// <summary>A hook that another one follows at once.</summary>
    public static AttackMoveData FirstHook(string who, EvadeDirections safeSide) => Hook(who, safeSide, "charge", hasReturn: false);
    public static AttackMoveData SecondHook(string who, EvadeDirections safeSide) => Hook(who, safeSide, "second", hasReturn: true);
    /// <summary>A hook out of the guard, with little warning.</summary>
    public static AttackMoveData Counter(string who, EvadeDirections safeSide) => Hook(who, safeSide, "counter", hasReturn: true);

    /// <summary>Both fists from above. Either side is safe; who stays is thrown down.</summary>
    public static AttackMoveData Hammer(string who) => Straight(who, "hammer", chargeWait: 0.15f);

    /// <summary>A fist from below. Either side is safe; who stays is thrown down.</summary>
    public static AttackMoveData Uppercut(string who) => Straight(who, "uppercut", chargeWait: 0.1f);

    static AttackMoveData Straight(string who, string move, float chargeWait) => new($"{who}_{move}")
    {
        chargeAnim = $"{who}_{move}_charge", attackAnim = $"{who}_{move}_attack", attackReturnAnim = $"{who}_{move}_return", beingBlockedAnim = $"{who}_being_blocked",
        callbackForCharge = nameof(Telltales.OnWindUp), chargeWaitTime = chargeWait, whiffLockTime = 0.7f, hitLockTime = 0.14f, blockLockTime = 0.16f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.5f, firstHitMaxTime = 0.64f, correctEvade = EvadeDirections.LeftOrRight, rallentyMinCheckTime = 0.15f, rallentyMaxCheckTime = 0.49f,
        hitType = HitTypes.Heavy, shieldDamage = 4, shakeType = ShakeTypes.MoreDown, shakeIntensity = 0.2f, shakeDuration = 0.3f, shakeSmoothEnd = 0.15f,
    };

    static AttackMoveData Hook(string who, EvadeDirections safeSide, string charge, bool hasReturn)
    {
        var isLeft = safeSide == EvadeDirections.Left;
        var name = $"{who}_hook{(isLeft ? "L" : "R")}";
        return new(name)
        {
            chargeAnim = $"{name}_{charge}", attackAnim = name + "_attack", attackReturnAnim = hasReturn ? name + "_return" : "", beingBlockedAnim = hasReturn ? $"{who}_being_blocked" : "",
            callbackForCharge = nameof(Telltales.OnWindUp), isSecondPartOfCombo = charge == "second",
            chargeWaitTime = 0.12f, whiffLockTime = hasReturn ? 0.4f : 0, hitLockTime = 0.12f, blockLockTime = 0.14f, beingBlockedAnticipation = 0.03f,
            firstHitMinTime = 0.46f, firstHitMaxTime = 0.6f, secondHitMinTime = 0.64f, secondHitMaxTime = 0.78f, secondHitZone = isLeft ? EvadeDirections.Right : EvadeDirections.Left,
            correctEvade = safeSide, hitDirection = isLeft ? HitDirections.CenterRight : HitDirections.CenterLeft,
            rallentyMinCheckTime = hasReturn ? 0.15f : -1, rallentyMaxCheckTime = hasReturn ? 0.45f : -1, shieldDamage = 3,
            shakeType = ShakeTypes.Random, shakeIntensity = 0.1f, shakeDuration = 0.2f, shakeSmoothEnd = 0.1f,
        };
    }

    /// <summary>The end of such a fight: the ground shakes, and the wind takes what is left.</summary>
    public static Cutscene Fall(Battlefield field, SpecialMoveData death)
    {
        var cloud = SnowBurst.Cloud();
        field.BeastPlace.Add(cloud);
        return field.Victory(seconds: 4.8f,
            (0.1f, Beast(death)),
            (0.1f, field.Film(from: new(5.4f, 1.5f, -1.6f), to: new(0, 1.5f, 2.2f), seconds: 2, EasingTypes.EaseOutCubic)),
            (1.75f, Shake(ShakeTypes.MoreDown, 0.2f, seconds: 0.3f, fade: 0.25f)),
            (1.75f, Effect(CutscenesManager.CutsceneEffectsType.groundHitBig, field.BeastPlace)),
            (1.75f, Sound("rocks_big")),
            (2.6f, Tell(cloud, nameof(Particles.Play))));
    }

    /// <summary>A body with all that makes it fight. It sleeps until then.</summary>
    public static SceneObject Fighter(string name, string who, ID id, SceneObject body, BeastSounds voice)
    {
        var (right, left) = (Beasts.Bone(body, "handR", at: new(0, -0.3f, 0.2f)), Beasts.Bone(body, "handL", at: new(0, -0.3f, 0.2f)));
        var giant = Beasts.Create(name, who, id, body, chest: new(0, 1.6f, 1), right, left, handSize: 1.1f, guard: (0.7f, 1.1f));
        giant.Add(new Sleeper { Sleep = Beasts.Pose($"{who}_asleep") });
        giant.Add(new FriselLogic { effectPrefab = dust, effectLocalOffset = new(0, 0, Apart - 0.7f), shakeType = ShakeTypes.MoreDown, shakeIntensity = 0.2f, shakeDuration = 0.3f, shakeSmoothEnd = 0.15f });
        giant.Add(voice);
        return giant;
    }
}
