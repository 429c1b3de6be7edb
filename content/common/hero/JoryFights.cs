using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MoveData;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>All that Jory can do in a fight.</summary>
public static class JoryFights
{
    public static readonly GenericAnimData Stance = new("Pla_idle_fight") { animName = "Pla_idle_fight" };
    public static readonly SpecialMoveData DrawSword = new("Pla_drawSword") { firstAnimName = "Pla_drawSword" };
    public static readonly SpecialMoveData Cheer = new("Pla_cheer") { firstAnimName = "Pla_cheer" };
    /// <summary>Stays in the last blow for a moment, then draws it back: the end of a fight.</summary>
    public static readonly SpecialMoveData EndBlow = new("specialReturn") { firstAnimName = "specialReturn" };

    static readonly GenericAnimData recoil = new("Pla_beingBlocked") { animName = "Pla_beingBlocked" };

    /// <summary>The hero as a fight needs him.</summary>
    public static SceneObject Create(Vector3 at = default, float yaw = 0)
    {
        var body = Jory.Create("jory", begins: "Pla_idle_fight");
        var target = new SceneObject("player_projectiles_collider", at: new(0, 1.15f, 0), active: false, layer: Layers.Volumes) { new SphereCollider { Radius = 0.35f, IsTrigger = true } };
        return new("Player", at, yaw, tag: "Player", layer: Layers.Player)
        {
            new LogicsManager(),
            new Character { id = ID.Jory, idleData = Stance, beingBlockedData = recoil },
            new CharacterAnimator(),
            Logic(target),
            new PlayerInputs(),
            new CharacterScriptedMovement(),
            FightSenses.Jory(),
            FightSenses.Charge(body.Child("handR/Sword")),
            body, target,
        };
    }

    static PlayerFightLogic Logic(SceneObject target) => new()
    {
        gameplayType = GameplayTypes.Fight, projectile_target_anchor = target,
        attackLeftToRightData = Cut(PlayerAttackTypes.leftToRight, HitDirections.CenterRight),
        attackDownToRightData = Cut(PlayerAttackTypes.leftToUp, HitDirections.CenterRight),
        attackLeftToDownData = Cut(PlayerAttackTypes.leftToDown, HitDirections.CenterRight),
        attackRightToLeftData = Cut(PlayerAttackTypes.rightToLeft, HitDirections.CenterLeft),
        attackDownToleftData = Cut(PlayerAttackTypes.rightToUp, HitDirections.CenterLeft),
        attackRightToDownData = Cut(PlayerAttackTypes.rightToDown, HitDirections.CenterLeft),
        attackDownToUpData = Cut(PlayerAttackTypes.downUp, HitDirections.CenterCenter),
        attackUpToDownData = Cut(PlayerAttackTypes.UpDown, HitDirections.CenterCenter),
        powerAttackMove = new AttackMoveData("Pla_powerAttack")
        {
            chargeAnim = "Pla_powerAttack_charge", attackAnim = "Pla_powerAttack_attack", attackReturnAnim = "Pla_powerAttack_return",
            playerAttackType = PlayerAttackTypes.charged, hitDirection = HitDirections.CenterCenter, effectPrefab = Slashes.Of(PlayerAttackTypes.charged),
        },

        playerBlockMoveData = Guard("Pla_block", MoveTypes.Block, EvadeDirections.None),
        playerEvadeLeftMoveData = Guard("Pla_evade_left", MoveTypes.Evade, EvadeDirections.Left),
        playerEvadeRightMoveData = Guard("Pla_evade_right", MoveTypes.Evade, EvadeDirections.Right),

        centerCenterHitData = Hit("Pla_hit_center", HitDirections.CenterCenter),
        centerLeftHitData = Hit("Pla_hit_left", HitDirections.CenterLeft),
        centerRightHitData = Hit("Pla_hit_right", HitDirections.CenterRight),
        leftLeftHitData = Hit("Pla_hit_leftleft", HitDirections.LeftLeft),
        rightRightHitData = Hit("Pla_hit_rightright", HitDirections.RightRight),
        heavyHitCenterData = Hit("Pla_hit_heavy", HitDirections.HeavyCenter, HitTypes.Heavy, freezeTime: 0.45f),
        blockHitData = Hit("Pla_hit_block", HitDirections.BlockHit),
    };

    static AttackMoveData Cut(PlayerAttackTypes way, HitDirections side) => new($"Pla_attack_{way}")
    {
        attackAnim = $"Pla_attack_{way}", attackReturnAnim = $"Pla_attack_{way}_return", playerAttackType = way, hitDirection = side, effectPrefab = Slashes.Of(way),
    };

    static DefenseMoveData Guard(string name, MoveTypes type, EvadeDirections side) => new(name, type)
    {
        startAnimName = name + "_start", loopAnimName = name + "_loop", endAnimName = name + "_end", evadeDir = side,
    };

    static HitData Hit(string name, HitDirections side, HitTypes type = HitTypes.Normal, float freezeTime = 0.05f) => new(name)
    {
        startAnimName = name, returnAnimName = name + "_return", hitDirection = side, hitType = type, freezeTime = freezeTime,
    };
}
