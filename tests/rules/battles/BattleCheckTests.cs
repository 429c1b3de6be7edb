/*
 * Checks that BattleCheck finds mistakes in the data of battles and that the game's own scenes
 * have none. Some tests load a whole scene and read Errors, where the complaints arrive; others
 * build one battle, spoil a single thing in it and pass it to ProblemsWith directly. Bite, Guard
 * and Taunt make moves that are sound by default, so that each argument can break one rule.
 * Assert.Single then shows both that the mistake is found and that nothing else is blamed.
 */
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.MoveData;

namespace Tests;

public class BattleCheckTests : GameTest
{
    static BattleData BattleIn(SceneObject spawner) => spawner.GetBelow<BattleData>(inactiveToo: true)!;

    /// <summary>
    /// Taken from the list of worlds itself, so a world that is added there is tested without a
    /// change here.
    /// </summary>
    public static TheoryData<string> SceneNames => [.. Worlds.All.Keys];

    [Theory, MemberData(nameof(SceneNames))]
    public void EverySceneIsBuiltWithoutAComplaint(string scene)
    {
        Worlds.Register();
        // Has to be set before Scenes.Load, which builds the scene and so sets off the checks.
        Needs.StandIn = null;
        Scenes.Load(scene);
        Frames(1);
        Assert.Equal(scene, Scenes.Current);
        Frames(5);
        Assert.Empty(Errors);
    }

    [Fact]
    public void WhatIsHiddenIsCheckedTooAndSoIsTheHero()
    {
        Scenes.Register("Faulty", static () =>
        {
            var goblins = Ulgrot.Duel.Roaming("goblins");
            goblins.SetActive(false);
            BattleIn(goblins).minionLeft!.Get<MinionFightLogic>()!.minionIdleData = new("lurk") { animName = "Goblin_naps" };
            // ToArray fixes the objects that were built, so the hero spoiled in the next line is
            // the very one returned to the scene.
            var arena = Arena.Build().ToArray();
            arena.Single(static root => root.Tag == "Player").Get<PlayerFightLogic>()!.blockHitData = null!;
            return [.. arena, goblins];
        });
        Needs.StandIn = null;
        Scenes.Load("Faulty");
        Frames(3);
        // The whole list is compared: one complaint each for the hero and for the minion below an
        // inactive object, with the name of the move, here lurk, in brackets.
        Assert.Equal(["Player.PlayerFightLogic: blockHitData is missing.", "minion_left: minionIdleData (lurk): animName: there is no animation \"Goblin_naps\"."], Errors);
    }

    [Fact]
    public void AFightMayHaveAnyName()
    {
        // The name contains both "Player" and "minion", the latter inside "Dominion". What kind of
        // fighter the wolf is must therefore not be read from the names of objects.
        Scenes.Register("Named", static () => [.. Arena.Around(static at => HungryWolf.Duel.Roaming("the Players' Dominion", at))]);
        Scenes.Load("Named");
        Frames(1);
        var wolf = Scenes.FindFirst<BeastFightLogic>()!.Need<Character>();
        Assert.Equal((true, false), (wolf.IsBeast, wolf.IsMinion));
    }

    /// <summary>
    /// By default the bite strikes once, in the Center, and is evaded to the Left. A second hit on
    /// the Left would strike where the correct evade leads, which is reported as a mistake.
    /// </summary>
    static AttackMoveData Bite(string charge = "Bite_charge", string back = "Bite_return", float speed = 1, float until = 0.5f,
        EvadeDirections zone = EvadeDirections.Center, EvadeDirections second = EvadeDirections.None, float secondUntil = 0.8f) => new("m")
        {
            chargeAnim = charge, attackAnim = "Bite_attack", attackReturnAnim = back, attackSpeed = speed, correctEvade = EvadeDirections.Left,
            firstHitMaxTime = until, firstHitZone = zone, secondHitMaxTime = secondUntil, secondHitZone = second,
        };

    /// <summary>
    /// A guard needs no evadeDir and no counter. If it has a counter, that move is checked as well,
    /// so a mistake inside it is found through the guard.
    /// </summary>
    static DefenseMoveData Guard(float seconds = 1, EvadeDirections side = EvadeDirections.None, MoveData? counter = null) => new("m", MoveTypes.Block)
    {
        startAnimName = "Guard_start", loopAnimName = "Guard_loop", endAnimName = "Guard_end", maxLoopDuration = seconds, evadeDir = side, counterMoveData = counter,
    };

    static SpecialMoveData Taunt(string state, MoveTypes type = MoveTypes.Taunt) => new("m", type) { firstAnimName = state, finishToIdle = false };

    /// <summary>
    /// The first value is a piece of the expected complaint, the second a move with just that
    /// mistake.
    /// </summary>
    public static TheoryData<string, MoveData> Moves => new()
    {
        { "Wolf_barks", Bite(charge: "Wolf_barks") },
        { "attackAnim stands still", Bite(speed: 0) },
        { "firstHitMaxTime never comes", Bite(until: 0) },
        { "secondHitMaxTime never comes", Bite(second: EvadeDirections.Right, secondUntil: 0) },
        { "ever hit", Bite(zone: EvadeDirections.Right) },
        { "where it hits", Bite(second: EvadeDirections.Left) },
        { "follow at once", Bite(back: "") },
        { "report its end", Hounds.Manner.Roar },
        { "loops", Taunt("Walk") },
        { "nobody hears", Taunt("Roar", MoveTypes.SpecialTwo) },
        { "does not fit", Taunt("Roar", MoveTypes.Attack) },
        { "over before it begins", Guard(seconds: 0) },
        { "evadeDir", Guard(side: EvadeDirections.Left) },
        { "counterMoveData", Guard(counter: Bite(speed: 0)) },
    };

    /// <summary>
    /// The moves are made when the test runs and not when tests are listed, since they are objects
    /// that cannot simply be written down as text.
    /// </summary>
    [Theory, MemberData(nameof(Moves), DisableDiscoveryEnumeration = true)]
    public void AMoveThatWouldStopTheBeastIsNamed(string problem, MoveData move)
    {
        var battle = BattleIn(HungryWolf.Duel.Roaming("first"));
        // The first sequence is sound and must draw no complaint. Its bite has no return
        // animation, which is allowed because the guard follows at once; the same bite alone in
        // the second sequence is a mistake.
        battle.slices[0].MoveSequences = [new() { { 0, Bite(back: "") }, { 0, Guard() }, { 1, Taunt("Roar") } }, new() { { 0, move } }];
        var named = Assert.Single(BattleCheck.ProblemsWith(battle));
        Assert.StartsWith("battle_first: slices[0].MoveSequences[1]", named);
        Assert.Contains(problem, named);
    }

    /// <summary>
    /// The key serves twice, as the start of the expected complaint and as the name by which the
    /// test finds the change to make. The theory thus passes plain strings, and a new case needs
    /// only one entry here.
    /// </summary>
    static readonly Dictionary<string, Action<BattleData>> mistakes = new()
    {
        ["battle_goblins: slices[0].endSliceCutscene is missing"] = static battle => battle.slices[0].endSliceCutscene = null,
        ["battle_goblins: slices[0].endSliceCutscene needs mustChangeSlice"] = static battle => battle.slices = [battle.slices[^1], battle.slices[^1]],
        ["battle_goblins: slices[0].playerPosTr"] = static battle => battle.slices[0].playerPosTr = null,
        ["battle_goblins: slices[0].randomBlocks"] = static battle => (battle.slices[0].randomBlocks, battle.mainBeastGO!.Get<BeastFightLogic>()!.blockMoveData) = (5, null),
        ["battle_goblins: slices[0].MoveSequences can stun"] = static battle => battle.mainBeastGO!.Get<Character>()!.stunAnimData = null,
        ["battle_goblins: firstCutscene is missing"] = static battle => battle.firstCutscene = null,
        ["battle_goblins: no cut-scene has a minionCall"] = static battle => battle.Owner.GetAllBelow<CutsceneData>(inactiveToo: true).ForEach(static data => data.flowEventType = default),
        ["beast_GoblinChief: stunAnimData (reel): animName stands still"] = static battle => battle.mainBeastGO!.Get<Character>()!.stunAnimData = new("reel") { animName = "Stun", animSpeed = 0 },
        ["beast_GoblinChief: gameplayType"] = static battle => battle.mainBeastGO!.Get<BeastFightLogic>()!.gameplayType = default,
        ["minion_right: it is active"] = static battle => battle.minionRight!.SetActive(true),
    };

    public static TheoryData<string> Mistakes => [.. mistakes.Keys];

    [Theory, MemberData(nameof(Mistakes))]
    public void AMistakeInABattleIsNamedWithObjectAndField(string problem)
    {
        // Built anew for each case, because the change is made in the battle itself.
        var battle = BattleIn(Ulgrot.Duel.Roaming("goblins"));
        mistakes[problem](battle);
        Assert.StartsWith(problem, Assert.Single(BattleCheck.ProblemsWith(battle)));
    }
}
