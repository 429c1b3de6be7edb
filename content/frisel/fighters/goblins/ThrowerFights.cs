using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Content.Frisel;

/// <summary>The dagger throwers at the sides of a fight: what they do, and how they are finished.</summary>
public static class ThrowerFights
{
    public static readonly SpecialMoveData Enter = new("Goblin_enter") { firstAnimName = "Goblin_enter", crossFadeFirst = false };
    public static readonly SpecialMoveData Flee = new("Goblin_flee") { firstAnimName = "Goblin_flee" };

    static readonly GenericAnimData stance = new("Goblin_lurk") { animName = "Goblin_lurk" };
    static readonly HitData struck = new("Goblin_hit") { startAnimName = "Goblin_hit", returnAnimName = "Goblin_hit_return" };

    /// <summary>The blade catches the sun as the arm whips forward: now the shield has to go up.</summary>
    static readonly SceneObject glint = new("DaggerGlint") { EffectKit.Flare(0xFF9410, 1.6f, 0.35f), EffectKit.Glow(0xFF9410, 0.9f, 0.35f) };
    static readonly SceneObject cut = new("GoblinCut") { EffectKit.Flare(0xFFC83C, 2.2f, 0.2f), EffectKit.Ring(0xFFE9B0, 1.9f), EffectKit.Sparks(0xFFB038, 30, 7, 0.055f, 0.5f), EffectKit.Puff(0xEEF4FF, 0.5f) };

    /// <summary>The hand itself hits nobody: its times never come.</summary>
    static readonly AttackMoveData fling = new("Goblin_throw")
    {
        chargeAnim = "Goblin_throw_charge", attackAnim = "Goblin_throw_attack", attackReturnAnim = "Goblin_throw_return",
        chargeWaitTime = 0.1f, whiffLockTime = 0.1f, throwTime = 0.5f, ammoReloadTime = 0.45f, firstHitMinTime = -1, firstHitMaxTime = -1,
        effect = 0, effectTime = 0, effectLocalOffset = new(0.42f, 1.08f, 0),
    };

    static readonly AttackMoveData pounce = new("Goblin_pounce")
    {
        chargeAnim = "Goblin_pounce_charge", attackAnim = "Goblin_pounce_attack", attackReturnAnim = "Goblin_pounce_return", firstHitMinTime = -1, firstHitMaxTime = -1,
    };

    /// <summary>Where a minion stands, and around it where the hero finishes it and where that is filmed from.</summary>
    public static SceneObject Spot(string name, Vector3 at, bool isLeft)
    {
        // The chief belongs into the background, so the camera is on the other side.
        var side = isLeft ? 1 : -1;
        return new(name, at, yaw: Angles.Of(Angles.Look(-at)).Y)
        {
            new SceneObject("Hero", at: new(0, 0, 1.7f), yaw: 180),
            View("Leap", from: new(side * 2.7f, 1.35f, 3.1f), to: new(side * 0.05f, 1.1f, 0.7f)),
            View("Kill", from: new(side * 3.2f, 0.9f, 1.1f), to: new(0, 1, 0.8f)),
            View("Miss", from: new(side * 2.6f, 1.3f, -0.6f), to: new(0, 1.15f, 1.2f)),
        };
    }

    /// <summary>A place in a battle, for a body that comes when the battle begins.</summary>
    public static SceneObject Slot(string name, SceneObject spot)
    {
        var hand = new SceneObject("Release", at: new(0.12f, 0.85f, 0.35f));
        return new(name, active: false)
        {
            new LogicsManager(),
            new Character { id = ID.IceMarauderRanger, hp = 50, hpMax = 50 },
            new CharacterAnimator(),
            new MinionFightLogic { gameplayType = GameplayTypes.Fight, minionAttacks = [fling], minionIdleData = stance, hitGoToLeftData = struck, hitGoToRightData = struck },
            new MinionQteLogic
            {
                gameplayType = GameplayTypes.KillQTE, minionQteAttack = pounce,
                deathsByCut = GoblinThrower.Cuts.ToDictionary(static way => way, Fall),
                killCamTr = spot.Child("Leap"), killCamFinishTr = spot.Child("Kill"), killCamFailedTr = spot.Child("Miss"),
            },
            new MinionProjectilesManager { startTr = hand },
            new CharacterScriptedMovement(),
            new BeastEffects { attackEffect1 = glint },
            FightSenses.Goblin(),
            hand,
        };
    }

    static SpecialMoveData Fall(PlayerFightLogic.PlayerAttackTypes way) => new(GoblinThrower.FallFrom(way))
    {
        firstAnimName = GoblinThrower.FallFrom(way), finishToIdle = false, crossFadeFirst = false,
        FxPrefab = cut, fxLocalOffset = new(0, 1.15f, 0.45f), shakeType = CameraManager.ShakeTypes.Random, shakeIntensity = 0.09f, shakeDuration = 0.22f, shakeSmoothEnd = 0.1f,
    };
}
