using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Content.Kelmar;

/// <summary>Small crabs at the sides of a fight. One sees a trail in the sand, and then one sees the crab.</summary>
public static class CrabBand
{
    /// <summary>From his hole to the hero, so that the trail ends a step before him.</summary>
    const float Away = 5.8f;

    /// <summary>Red, so that nobody takes one of them for the one they fight for.</summary>
    public static readonly Sculpt Figure = new("crab-friend", cell: 0.02f, triangles: 3500,
        (Crab.Look with { Shell = 0xE4593A, Legs = 0xB23A34, Spots = 0xFFB08A, Tips = 0x9A3A5A, Eyes = 0x8CF0FF }).Describe);

    static Sidekick Sidekick => new(Character.ID.Crab)
    {
        Attack = CrabBandMoves.Burst, Waits = CrabBandMoves.Lurk, Hit = CrabBandMoves.Hit, Enters = CrabBandMoves.Enter, Flees = CrabBandMoves.Flee, Voice = CrabCries.Voice,
    };

    /// <summary>What a world needs once for all its fights with them.</summary>
    public static IEnumerable<SceneObject> InReserve(MinionPool pool) => [pool.typeBLeft = Body("crab_left"), pool.typeBRight = Body("crab_right")];

    public static void Join(Battlefield field, BattleData battle)
    {
        battle.minionLeftPos = field.Place(Spot("minionLeftPos", yaw: -33, isLeft: true));
        battle.minionRightPos = field.Place(Spot("minionRightPos", yaw: 23, isLeft: false));
        var turns = Sidekick.Join(battle, MinionPool.MinionType.TypeB);
        // A trail takes its time, and two at once could not be told apart.
        (turns.minInterventionTime, turns.maxInterventionTime, turns.mainBeastDelay, turns.attackSequence) = (5, 8, 2.6f, new(MinionAttackTypes.SingleCompanion));
        Digs(battle.minionLeft!, battle.minionLeftPos, CrabBandMoves.Felled, vanishes: true);
        Digs(battle.minionRight!, battle.minionRightPos, CrabBandMoves.Booted, vanishes: false);
        battle.Owner.Add(new KillQteCamera());
        battle.Owner.Add(new PlayerCrabQteLogic
        {
            gameplayType = GameplayTypes.KillQTE, playerLeftAttackData = Finishing.Swat.Data, playerRightAttackData = Finishing.Boot.Data, hitData = Defence.Hit,
            leftPos = battle.minionLeftPos.Child("Hero"), rightPos = battle.minionRightPos.Child("Hero"),
        });
    }

    static SceneObject Body(string name)
    {
        var body = new SceneObject(name, active: false, scale: new(0.85f))
        {
            new ModelView(Figure), new Animator { States = new AnimatorStates().With(CrabBandMoves.All) }, new Tunneller(),
        };
        Digger.On(body);
        body.Add(Warnings.On(body, Crab.Measures, [CrabBandMoves.Burst]));
        return body;
    }

    /// <summary>Where one has his hole, and around the line from there to the hero all that his end needs.</summary>
    static SceneObject Spot(string name, float yaw, bool isLeft)
    {
        var side = isLeft ? 1 : -1;
        return new(name, at: Vector3.Transform(Vector3.UnitZ * Away, Angles.Turn(yaw)), yaw + 180)
        {
            new SceneObject("Hero", at: new(0, 0, Away), yaw: 180),
            View("Trail", from: new(side * 3.7f, 1.05f, Away + 1.9f), to: new(0, 1, Away - 2.2f)),
            View("Kill", from: new(-side * 3.9f, 1, Away + 0.5f), to: new(0, 1.5f, Away - 0.4f)),
            View("Miss", from: new(-side * 3.2f, 1.3f, Away + 0.9f), to: new(0, 1.1f, Away - 0.5f)),
        };
    }

    static void Digs(SceneObject crab, SceneObject spot, Act death, bool vanishes)
    {
        var fighter = crab.Get<Character>()!;
        (fighter.hasDeadFx, fighter.deadFxOffset) = (vanishes, new(0, 0, Away - 2));
        crab.Add(new CrabMinionAttackFx());
        crab.Add(new CrabQteLogic
        {
            gameplayType = GameplayTypes.KillQTE, minionQteAttack = CrabBandMoves.Burst, minionQteDeath = death, miniGameStartDelay = 2, miniGameDuration = 1.3f,
            killCamTr = spot.Child("Trail"), killCamFinishTr = spot.Child("Kill"), killCamFailedTr = spot.Child("Miss"),
        });
    }
}
