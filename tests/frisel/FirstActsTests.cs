/*
 * Lets a simulated player go through the opening quests and restarts the game at chosen moments to
 * see what was kept. PlayedGame holds the running game, and Traveller plays it until a condition
 * on screen or in the quests is met. StartAgain comes between two stretches of play, so what is
 * checked after it must have survived the restart.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The snow world from the storm to Orvin's chest.</summary>
public class FirstActsTests(ITestOutputHelper output)
{
    /// <summary>
    /// A quest that is not found, or an object without a Quest, counts as not done.
    /// </summary>
    static bool IsDone(string quest) => Scenes.Find(quest)?.Get<Quest>() is { IsCompleted: true };
    /// <summary>
    /// Inactive things are searched too, and a missing one gives false. Assert.False therefore
    /// accepts both a thing that is switched off and one that is gone.
    /// </summary>
    static bool IsThere(string thing) => Scenes.Find(thing, inactiveToo: true) is { IsActiveSelf: true };

    [Fact, Long]
    public void AnAveragePlayerGetsThroughAndFindsItAllSoNextTime()
    {
        using var game = PlayedGame.Start(Worlds.First, inWindow: false);
        TutorialsManager.TutorialsEnabled = true;
        Chance.Seed(1);
        var traveller = new Traveller(game, Skill.Average);
        // Waits for a free screen as well as for the quest, so no talk or page is still open when
        // the checks begin.
        traveller.PlayUntil(static () => Shown.IsFree && IsDone("20_OpenTheWizardsChest"));
        output.WriteLine($"{traveller.Diary}");
        foreach (var lesson in (string[])["UseShield", "Evade", "Attack", "ChargedAttack", "RunButton", "MoveCamera", "QuestMenu", "Collectables"])
            Assert.True(TutorialsManager.Instance.HasWatched(lesson + "_Tutorial"), lesson);
        // The range leaves room for how an average player's fights turn out, and a change to
        // rewards or to the fights on the way can push him out of it.
        Assert.InRange(GameData.PlayerLevel, 6, 9);
        Assert.Empty(game.Warnings.Distinct());
        // The valley has its own sky back.
        Assert.All((string[])["The storm", "Evening"], static sky => Assert.False(IsThere(sky)));

        game.StartAgain();
        traveller.PlayUntil(static () => Shown.IsFree);
        Assert.True(ArtifactsManager.Instance.ArtifactsEnabled());
        // What the story put up must stand after the restart, and in the next check what it took
        // away must stay away.
        Assert.All((string[])["DeadTrunkBridge", "GoblinBridge", "GoblinFenceAnim", "goblin_light", "OrvinMagicChest_BaseCamp"], static thing => Assert.True(IsThere(thing)));
        Assert.All((string[])["GoblinFenceNormal", "WoodcuttersRockfall", "WatchmensRockfall", "staticBell", "wolf_light"], static thing => Assert.False(IsThere(thing)));
    }

    [Fact]
    public void WhoLeavesBeforeTheFirstFootprintsAreFollowedSeesThePrologueAgain()
    {
        using var game = PlayedGame.Start(Worlds.First, inWindow: false);
        TutorialsManager.TutorialsEnabled = false;
        var traveller = new Traveller(game, Skill.Good);
        traveller.PlayUpTo("00_FollowFriselFootprints");
        // What the herbs are for.
        Assert.Equal((70, "TP_SnowTrail"), (WorldGame.Instance.PlayerChar.Hp, GameData.LastGateName));
        game.StartAgain();
        traveller.PlayUntil(static () => Shown.IsTalking || Shown.IsFree);
        // The storm's talk has to be running again. With no current dialog the name is null, and
        // the check fails.
        Assert.StartsWith("00_Storm", DialogsManager.Instance.CurrentDialog?.Owner.Name);

        traveller.PlayUpTo("01_GatherArcticHerbs");
        game.StartAgain();
        traveller.PlayUntil(static () => Shown.IsTalking || Shown.IsFree);
        // One quest later the restart skips the talk and leaves him free on the trail, so the
        // prologue is repeated only before the footprints are followed.
        Assert.Equal((false, "3_SnowTrail"), (Shown.IsTalking, HabitatsManager.Instance.CurrentHabitat?.Owner.Name));
    }

    [Fact]
    public void WhoLeavesDuringTheTalkAboutHerbsIsTaughtToPickThemWhenHeComesBack()
    {
        using var game = PlayedGame.Start(Worlds.First, inWindow: false);
        game.HasLessons = true;
        var traveller = new Traveller(game, Skill.Good);
        traveller.PlayUntil(static () => Shown.IsTalking && Shown.Step?.Owner.Name == "01_GatherArcticHerbs");
        // Gives a lesson one second in which it could start too early, because it must not open
        // over the talk.
        game.Wait(1);
        Assert.Equal((true, false), (Shown.IsTalking, TutorialsManager.Instance.InTutorial));
        game.StartAgain();
        // The restart came before the lesson was shown, so it can only be marked as watched if the
        // return brings it up.
        traveller.PlayUntil(static () => IsDone("01_GatherArcticHerbs"));
        Assert.True(TutorialsManager.Instance.HasWatched("Collectables_Tutorial"));
    }
}
