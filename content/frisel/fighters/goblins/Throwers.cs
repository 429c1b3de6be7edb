using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Content.Frisel;

/// <summary>The goblins with more daggers than anybody could need, at the sides of a fight.</summary>
public static class Throwers
{
    public static readonly Sculpt Figure = new("goblin", cell: 0.009f, triangles: 3500, Goblin.Describe);

    static Sidekick Sidekick => new(Character.ID.IceMarauderRanger)
    {
        Attack = ThrowerMoves.Throw, Waits = ThrowerMoves.Lurk, Hit = ThrowerMoves.Hit, Enters = ThrowerMoves.Enter, Flees = ThrowerMoves.Flee, Voice = GoblinCries.Voice,
    };

    /// <summary>What a world needs once for all its fights with them: two bodies, and two daggers that fly.</summary>
    public static IEnumerable<SceneObject> InReserve(FriselEffects effects)
    {
        var (left, right) = (Body("goblin_left"), Body("goblin_right"));
        (effects.leftDagger, effects.rightDagger) = (Daggers.Create("leftDagger", distance: 2.8f), Daggers.Create("rightDagger", distance: 4.3f));
        return [new("MinionPool") { new MinionPool { typeALeft = left, typeARight = right }, left, right }, effects.leftDagger, effects.rightDagger];
    }

    /// <summary>They end by their own daggers.</summary>
    public static void Join(Battlefield field, BattleData battle)
    {
        TakePlaces(field, battle);
        LastDagger.Join(battle);
    }

    /// <summary>They lose their patience, and end in a leap at the hero.</summary>
    public static void JoinAndPounce(Battlefield field, BattleData battle)
    {
        TakePlaces(field, battle);
        var (left, right) = (battle.minionLeftPos!, battle.minionRightPos!);
        battle.minionLeft!.Add(Pouncing(left));
        battle.minionRight!.Add(Pouncing(right));
        battle.Owner.Add(new PlayerQteLogic { gameplayType = GameplayTypes.KillQTE, leftPos = left.Child("Hero"), rightPos = right.Child("Hero"), hitData = Defence.Hit });
    }

    static MinionQteLogic Pouncing(SceneObject spot) => new()
    {
        gameplayType = GameplayTypes.KillQTE, minionQteAttack = ThrowerMoves.Pounce,
        deathsByCut = ThrowerMoves.Falls.ToDictionary(static fall => fall.Key, static fall => fall.Value.Data),
        killCamTr = spot.Child("Leap"), killCamFinishTr = spot.Child("Kill"), killCamFailedTr = spot.Child("Miss"),
    };

    /// <summary>Gives a battle their places and their turns, but no way in which they are finished.</summary>
    public static void TakePlaces(Battlefield field, BattleData battle, KillQteCamera? camera = null)
    {
        battle.minionLeftPos = field.Place(Spot("minionLeftPos", new(-3.4f, 0, 0.4f), isLeft: true));
        battle.minionRightPos = field.Place(Spot("minionRightPos", new(1.2f, 0, 4.7f), isLeft: false));
        battle.usePlayerProjectilesCollider = true;
        Sidekick.Join(battle, MinionPool.MinionType.TypeA);
        foreach (var thrower in (SceneObject[])[battle.minionLeft!, battle.minionRight!])
        {
            var hand = new SceneObject("Release", at: new(0.12f, 0.85f, 0.35f));
            thrower.Add(new MinionProjectilesManager { startTr = hand });
            thrower.Add(hand);
        }
        battle.Owner.Add(camera ?? new KillQteCamera());
        battle.Owner.Add(new Patience());
    }

    static SceneObject Body(string name)
    {
        var body = new SceneObject(name, active: false, scale: new(1.15f))
        {
            new ModelView(Figure),
            new Animator { States = new AnimatorStates().With([.. ThrowerMoves.All, LastDagger.Struck]) },
        };
        body.Add(new MinionGfxHider { weaponToHide = GoblinArms.Give(body, GoblinArms.Dagger) });
        body.Add(Warnings.On(body, Goblin.Measures with { Fist = GoblinArms.DaggersPoint }, [ThrowerMoves.Throw]));
        return body;
    }

    /// <summary>Where one stands, and around it where the hero finishes him and where that is filmed from.</summary>
    static SceneObject Spot(string name, Vector3 at, bool isLeft)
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
}
