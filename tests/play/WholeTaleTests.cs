/*
 * Plays a new game through three worlds and on to the credits with an average Traveller, while a
 * Ledger notes the doors bought. Play holds the course and the final checks that both tests share;
 * each test hands it a way of playing until something is true. The first plays straight through,
 * the second under a Reaper that keeps killing the game, with the later worlds in another order.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>All three worlds and the ending in one saved game, played by somebody who has never seen it.</summary>
public class WholeTaleTests
{
    const string Ending = "the ending";

    static bool IsTold => Shown.IsFree && QuestManager.Instance.HasCompletedAllNormalQuests();
    /// <summary>
    /// Asks for the UI manager only if there is one, so it is simply false while there is none.
    /// </summary>
    static bool AreCreditsShown => UIManager.IfAny?.IsPopupInStack("CreditsPopup") == true;

    static PlayedGame NewGame()
    {
        var game = PlayedGame.Start(Worlds.First, inWindow: false);
        game.HasLessons = true;
        Chance.Seed(1);
        return game;
    }

    [Fact, Long(minutes: 2)]
    public void WhatAPlayerEarnsOpensEachDoorAndAllDeedsAreDoneOnTheWay()
    {
        using var game = NewGame();
        var (traveller, ledger) = (new Traveller(game, Skill.Average), new Ledger());
        // The ledger has to look between frames to notice purchases, which Play checks at the end.
        game.BetweenFrames = () => ledger.Look();
        Play(["Frisel", "Kelmar", "Skae"], traveller, ledger, (place, isDone) => traveller.PlayUntil(isDone, place));
    }

    [Fact, Long(minutes: 3)]
    public void WhoeverKillsTheGameAnywhereCheatsThePlayerOfNothing()
    {
        const int Kills = 100, KillsInAWorld = 32;
        using var game = NewGame();
        var (traveller, ledger) = (new Traveller(game, Skill.Average), new Ledger());
        var reaper = new Reaper(game, ledger, seed: 1);
        Play(["Frisel", "Skae", "Kelmar"], traveller, ledger, (place, isDone) =>
        {
            // A world's limit counts from the deaths so far: entered after 30, it allows up to 62.
            // Three worlds can thus use up 96 at most, which leaves some of the 100 for the
            // ending.
            var (most, secondsBetween) = place == Ending ? (Kills, 20) : (reaper.Deaths + KillsInAWorld, 40);
            reaper.Watch(most, secondsBetween, () => traveller.PlayUntil(isDone, place));
        });
        // He goes on until death has had enough of him.
        reaper.Watch(Kills, secondsBetween: 10, () => traveller.PlayUntil(() => reaper.Deaths == Kills));
        // Whatever the reaper still lists as spared was never put to the test, so the list must be
        // empty.
        Assert.True(!reaper.Spared.Any(), $"Nobody died {string.Join(" or ", reaper.Spared)}:\n{reaper}");
    }

    /// <param name="playUntil">Plays at a place until something has happened.</param>
    static void Play(string[] worlds, Traveller traveller, Ledger ledger, Action<string, Func<bool>> playUntil)
    {
        var before = 0.0;
        foreach (var world in worlds)
        {
            traveller.World = world;
            // The quests of the world before are still complete when this starts, so without the
            // check of the scene it would be over at once.
            playUntil(world, () => Scenes.Current == world && IsTold);
            Terminal.Say($"{world}: {traveller.Diary.Minutes - before:F0} minutes, level {GameData.PlayerLevel}, {GameData.Gems} gems");
            // The diary's minutes run on through all worlds: 50 after one and 90 after the next
            // are reported as 40 for the second.
            before = traveller.Diary.Minutes;
        }
        playUntil(Ending, static () => AreCreditsShown);
        foreach (var (door, gems, left) in ledger.DoorsBought) Terminal.Say($"The door to {door}: {gems} gems before, {left} after");
        // The game begins in the first world, so only the others have doors to buy, in the order
        // they were visited.
        Assert.Equal(worlds[1..], ledger.DoorsBought.Select(static one => one.Door));
        Assert.DoesNotContain(GameCenterAchievements.InOrder, static deed => !GameCenterAchievements.Instance!.IsDone(deed));
    }
}
