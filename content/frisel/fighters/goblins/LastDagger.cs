using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.SmallFolkPoses;
using static Engine.Ease;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Content.Frisel;

/// <summary>How a thrower ends: his dagger bounces off the shield, hangs in the air, and is struck back to him.</summary>
public static class LastDagger
{
    const float Apart = 3.3f;

    static readonly SceneObject clang = new("DaggerComesHome") { EffectKit.Flare(0xFFC83C, 1.5f, 0.2f), EffectKit.Sparks(0xFFB038, 24, 6) };

    /// <summary>Off his feet, and on his back.</summary>
    public static readonly Act Struck = new(
    [
        (0, Dizzy(0, 1)), (0.1f, Down(0.45f, 4, 0.25f, 0.45f), Out), (0.3f, Down(1.1f, 10, 0.65f, 0.6f)), (0.52f, Down(1, 12, 0.95f), In),
        (0.62f, Down(1.08f, 8, 1.05f, 0.1f), Out), (0.74f, Down(1, 12, 1.12f), In), (1.1f, Down(1, 12, 1.14f)),
    ]) { Stays = true, IsAbrupt = true, Shows = (clang, 0, new(0, 0.85f, 0.25f)) };

    public static void Join(BattleData battle) => battle.Owner.Add(new PlayerGoblinQteLogic
    {
        gameplayType = GameplayTypes.KillQTE, playerBlockMoveData = Defence.Block,
        leftPos = Arm(battle, battle.minionLeft!, battle.minionLeftPos!, side: 1, heroAside: 0),
        // From his place the hero could not see past the chief.
        rightPos = Arm(battle, battle.minionRight!, battle.minionRightPos!, side: -1, heroAside: -1.2f),
    });

    /// <returns>Where the hero stands.</returns>
    static SceneObject Arm(BattleData battle, SceneObject thrower, SceneObject spot, float side, float heroAside)
    {
        var hero = new SceneObject("Hero", at: new(0, 0, Apart), yaw: 180);
        var flight = View("Flight", from: new(side * 3.9f, 1.45f, 3.2f), to: new(0, 1.15f, 1.75f));
        var end = View("End", from: new(side * 2.7f, 1, 1.9f), to: new(0, 0.7f, -0.1f));
        spot.Add(new SceneObject("LastDagger", yaw: float.RadiansToDegrees(MathF.Asin(heroAside / Apart))) { hero, flight, end });

        var dagger = Dagger($"{thrower.Name}_dagger");
        battle.Owner.Add(dagger.Owner);
        thrower.Get<MinionProjectilesManager>()!.qteProjectile = dagger;
        thrower.Add(new SceneObject("minion_projectiles_collider", at: Vector3.UnitY * 0.8f, layer: Layers.Volumes)
        {
            new SphereCollider { Radius = 0.35f, IsTrigger = true },
        });

        var leavesHand = ThrowerMoves.Throw.WindUp.Length + ThrowerMoves.Throw.Throws!.Value.At;
        thrower.Add(new GoblinQteLogic
        {
            gameplayType = GameplayTypes.KillQTE, minionQteAttack = ThrowerMoves.Throw, minionQteDeath = Struck, aimHeight = 0.85f,
            miniGameMinStartDelay = leavesHand + 0.12f, miniGameMaxStartDelay = leavesHand + 0.17f, miniGameDuration = 1.7f, miniGameTwoDuration = 1.8f,
            killCamTr = flight, killCamFinishTr = end,
        });
        return hero;
    }

    // It flies evenly. So the shield sends it up in a bow that ends where the blade passes, when the blade passes.
    static MinionProjectile Dagger(string name)
    {
        var dagger = Daggers.Create(name).Get<MinionProjectile>()!;
        (dagger.startSpeed, dagger.acc, dagger.downAcc) = (6.5f, 0, 3);
        return dagger;
    }
}
