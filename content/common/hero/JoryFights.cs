using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>All that Jory can do in a fight.</summary>
public static class JoryFights
{
    /// <summary>Stays in the last blow for a moment, then draws it back: the end of a fight.</summary>
    public static readonly SpecialMoveData EndBlow = new("specialReturn") { firstAnimName = "specialReturn" };

    /// <summary>The hero as a fight needs him.</summary>
    public static SceneObject Create(Vector3 at = default, float yaw = 0)
    {
        var body = Jory.Create("jory", begins: Swordplay.Stance.Name);
        body.Add(new Footwork());
        var target = new SceneObject("player_projectiles_collider", at: new(0, 1.15f, 0), active: false, layer: Layers.Volumes) { new SphereCollider { Radius = 0.35f, IsTrigger = true } };
        return new("Player", at, yaw, tag: "Player", layer: Layers.Player)
        {
            new LogicsManager(),
            new Character { id = ID.Jory, idleData = Swordplay.Stance.AsStance, beingBlockedData = Swordplay.Recoil.AsStance },
            new CharacterAnimator(),
            Logic(target),
            new PlayerInputs(),
            new Lunge { Body = body },
            Silhouette.Of(body, ("head", new(0, 0.42f, 0)), ("handR", new(0, -0.1f, 0.3f)), ("handL", default), ("hips", default), ("footL", default), ("footR", default)),
            new BothInThePicture(),
            new CharacterScriptedMovement(),
            FightSenses.Jory(),
            HeroLooks.Artifacts(body),
            HeroLooks.Blessings(body),
            FightSenses.Charge(body.Child("handR/Sword")!),
            body, target,
        };
    }

    static PlayerFightLogic Logic(SceneObject target) => new()
    {
        gameplayType = GameplayTypes.Fight, projectile_target_anchor = target,
        attackLeftToRightData = Cut(PlayerAttackTypes.leftToRight),
        attackDownToRightData = Cut(PlayerAttackTypes.leftToUp),
        attackLeftToDownData = Cut(PlayerAttackTypes.leftToDown),
        attackRightToLeftData = Cut(PlayerAttackTypes.rightToLeft),
        attackDownToleftData = Cut(PlayerAttackTypes.rightToUp),
        attackRightToDownData = Cut(PlayerAttackTypes.rightToDown),
        attackDownToUpData = Cut(PlayerAttackTypes.downUp),
        attackUpToDownData = Cut(PlayerAttackTypes.UpDown),
        powerAttackMove = Swordplay.Power.Data,

        playerBlockMoveData = Defence.Block, playerEvadeLeftMoveData = Defence.EvadeLeft, playerEvadeRightMoveData = Defence.EvadeRight,

        centerCenterHitData = Defence.Hit, centerLeftHitData = Defence.HitLeft, centerRightHitData = Defence.HitRight,
        leftLeftHitData = Defence.CaughtLeft, rightRightHitData = Defence.CaughtRight,
        heavyHitCenterData = Defence.Fall, blockHitData = Defence.OnTheShield,
    };

    static AttackMoveData Cut(PlayerAttackTypes way) => Swordplay.Cuts.Single(cut => cut.Way == way).Data;
}
