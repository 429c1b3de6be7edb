/*
 * Checks CutsceneCheck, which reads a written cut-scene and names what would hang or go missing
 * before it is played. Most of the faults stand in one table of cases, which a single theory looks
 * up by name. The other tests need more around the story: a battle with its beast, a chain of
 * dialogs, or a whole scene that reports its problems when it begins.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Tests;

public class CutsceneCheckTests : CutsceneTest
{
    const GameplaysManager.GameplayTypes Fight = GameplaysManager.GameplayTypes.Fight;

    /// <summary>
    /// It carries no components, so a message sent to it is heard by nobody.
    /// </summary>
    static readonly SceneObject place = new("place");

    /// <summary>What is written, and a word of the complaint.</summary>
    static readonly Dictionary<string, (Cutscene Head, (float At, CutsceneData What)[] Entries, string Complaint)> cases = new()
    {
        ["it hands over"] = (new() { totalDuration = 1, nextGameplay = Fight }, [(0, Cut(place)), (0.5f, Speed(0.2f)), (0.7f, Speed(1))], ""),
        ["it never hands over"] = (new() { totalDuration = 1 }, [], "nextGameplay is None"),
        ["it never ends"] = (new() { totalDuration = -1, nextGameplay = Fight }, [(0, Cut(place))], "could end it"),
        ["a finale waits for the player"] = (new() { totalDuration = -1 }, [(0, Event(CutsceneFlowEventTypes.rewardPos))], ""),
        ["blessings that nobody offers"] = (new() { totalDuration = 1, nextGameplay = Fight, hasBoosters = true }, [], "boosterActivation"),
        ["something after the end"] = (new() { totalDuration = 1, nextGameplay = Fight }, [(1.5f, Cut(place))], "\"1.5 camera\" comes after the end"),
        ["a lock that only an entry undoes"] = (new() { totalDuration = 5, nextGameplay = Fight },
            [(1, Event(CutsceneFlowEventTypes.lockCutscene)), (2, Event(CutsceneFlowEventTypes.unlockCutscene))], "nobody would undo \"1.0 flowEvent\""),
        ["its own clock stopped"] = (new() { totalDuration = 1, nextGameplay = Fight }, [(0, Speed(0)), (0.5f, Speed(1))], "stops the clock"),
        ["a view that is missing"] = (new() { totalDuration = 1, nextGameplay = Fight }, [(0, Cut(null!))], "needs startCameraTr"),
        ["a dialog that is missing"] = (new() { totalDuration = 1, nextGameplay = Fight },
            [(0, new CutsceneData { type = CutsceneDataTypes.dialog, dialogName = "07_hello" })], "no dialog \"07_hello\""),
        ["an animation that is missing"] = (new() { totalDuration = 1, nextGameplay = Fight },
            [(0, Beast(new SpecialMoveData("dances") { firstAnimName = "Frisel_dance" }))], "animation \"Frisel_dance\""),
        ["a message that nobody hears"] = (new() { totalDuration = 1, nextGameplay = Fight }, [(0, Tell(place, "OnBeat"))], "does not hear \"OnBeat\""),
    };

    /// <summary>
    /// Only the names travel as test data; the test fetches the components from the table.
    /// </summary>
    public static IEnumerable<TheoryDataRow<string>> Cases => cases.Keys.Select(static name => new TheoryDataRow<string>(name));

    [Theory]
    [MemberData(nameof(Cases))]
    public void WhatWouldHangIsNamedBeforeAnybodyPlaysIt(string name)
    {
        var (head, entries, complaint) = cases[name];
        var written = new SceneObject("Story") { head };
        foreach (var (at, what) in entries) written.Add(at, what);
        var problems = CutsceneCheck.ProblemsWith(head);
        if (complaint == "") Assert.Empty(problems);
        else Assert.Contains(complaint, Assert.Single(problems));
    }

    [Fact]
    public void AnAnimationIsSoughtInTheBattlesBeast()
    {
        // Both figures own an animation, but only the beast belongs to the battle. The wolf stands
        // in the scene to show that an animation found elsewhere does not count.
        SceneObject wolf = Figure("Wolf", "Wolf_howl"), beast = Figure("Beast", "Beast_roar");
        SceneObject Story(string animation) => new(animation)
        {
            new Cutscene { totalDuration = 1, nextGameplay = Fight },
            { 0, Beast(new SpecialMoveData("cries") { firstAnimName = animation }) },
        };
        var battle = Scenes.Add(new("Battle") { new BattleData { mainBeastGO = beast }, Story("Beast_roar"), Story("Wolf_howl") });
        Scenes.Add(wolf);
        // The children keep the order in which they were written, so 0 is the roar and 1 is the
        // howl.
        Assert.Empty(CutsceneCheck.ProblemsWith(battle.Children[0].Get<Cutscene>()!));
        Assert.Single(CutsceneCheck.ProblemsWith(battle.Children[1].Get<Cutscene>()!));

        static SceneObject Figure(string name, string animation) => new(name) { new Animator { States = new() { [animation] = new Clip("Cry", 1) } } };
    }

    [Theory]
    [InlineData("OnUnlockCutscene", 0)]
    [InlineData("OnOther", 1)]
    public void ALockNeedsATalkThatUndoesIt(string lastWord, int problems)
    {
        // The talk that undoes the lock is not the one the story opens but the next in the chain,
        // so the check has to follow NextDialog. With OnOther as its last word nobody would undo
        // the lock, which makes one problem.
        var last = new Dialog { TriggerSpecificEvent = true, OnCloseDialog = true, Caller = Player.Owner, FunctionName = lastWord };
        Scenes.Add(new("Dialogs") { new DialogsManager(), new SceneObject("first") { new Dialog { NextDialog = last } }, new SceneObject("last") { last } });
        var story = Add(new("Story")
        {
            new Cutscene { totalDuration = 1, nextGameplay = Fight },
            { 0, Say("first") },
            { 0, Event(CutsceneFlowEventTypes.lockCutscene) },
        });
        Assert.Equal(problems, CutsceneCheck.ProblemsWith(story).Count());
    }

    [Fact]
    public void ASceneSaysSoWhenItBegins()
    {
        // The cut-scene lies on an inactive object and is still checked when the scene begins; its
        // problem is logged as an error under the name of that object.
        Scenes.Register("Stage", static () => [new("GameManagers", tag: "GameManagers") { new CutscenesManager() }, new("Hidden", active: false) { new Cutscene() }]);
        Scenes.Load("Stage");
        Frames(2);
        Assert.Contains("The cut-scene \"Hidden\": nextGameplay is None", Assert.Single(Errors));
    }
}
