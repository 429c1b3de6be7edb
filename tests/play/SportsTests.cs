/*
 * Builds two small yards, each with a chapter of its own, and lets a Traveller play them through
 * without a window. Each yard is registered as the scene "Try" before the game starts there, and
 * the run ends when every normal quest is complete and the hero is free again. The diary must then
 * show between half a minute and six minutes, and errors are let through only if they mention a
 * key.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The traveller fishes, shoots and solves puzzles, as the later worlds ask him to.</summary>
public class SportsTests
{
    static bool IsTold => Shown.IsFree && QuestManager.Instance.HasCompletedAllNormalQuests();

    sealed class ByTheSea : Chapter
    {
        protected override void Write() => Quest("01_Supper", "Supper", Catch("Fish.", 2), At(new Vector3(-7.5f, 1.6f, 14)));
    }

    sealed class ByTheFire : Chapter
    {
        protected override void Write()
        {
            // Four jars hang at x -9, -3, 4 and 9 and three are asked for, so one may be left
            // whole.
            Quest("01_Jars", "Jars", Do("Shoot three jars off their lanterns.", 3, QuestStep.GenericTaskTypes.BrokeJar,
                from x in (float[])[-9, -3, 4, 9] select Jars.Target($"Jar {x}", new(x, 2, 24))));
            Quest("02_Bridge", "A bridge", WaitFor("Turn the stones.", SkaeMinigame_Platforms.Completed), At(new Vector3(-38.6f, 0, 22)));
            Quest("03_Levers", "Levers", WaitFor("Pull the levers.", nameof(Lock)), At(new Vector3(20, 0, 0)));
        }
    }

    /// <summary>
    /// Ties the levers to the quest: the finished combination calls Open, which sends the event
    /// name that the step "03_Levers" waits for. Both sides take the name from nameof(Lock), so
    /// they stay the same if the class is renamed.
    /// </summary>
    sealed class Lock : Component
    {
        public void Open() => QuestManager.Instance.Notify(QuestManager.QUEST_MSG_EVENT, nameof(Lock), false);
    }

    static IEnumerable<SceneObject> FireYard()
    {
        SceneObject[] levers = [.. Enumerable.Range(0, 3).Select(static i => Levers.Lever($"Lever {i}", new(20 + 2 * i, 0, i), -90))];
        // The levers stand at x 20, 22 and 24 but must be pulled as third, first, second, so going
        // along the row doesn't solve it.
        var group = new SwitchGroup { Combination = [levers[2].Get<Switch>()!, levers[0].Get<Switch>()!, levers[1].Get<Switch>()!] };
        SceneObject door = new("Door") { new Lock(), group, levers };
        group.OnCombinationComplete.Add(door, nameof(Lock.Open));
        return Yard.OfFire([TurningPlatforms.Puzzle(new(-36, 0, 24), 0), door], story: new(new ByTheFire()));
    }

    [Fact]
    public void HeShootsBuildsABridgeAndFindsOutTheOrderOfLevers()
    {
        Scenes.Register("Try", FireYard);
        using var game = PlayedGame.Start("Try", inWindow: false);
        (Wyrmbinder.Ysolde.BowDiscovered, Wyrmbinder.Ysolde.CannotShoot) = (true, false);
        var traveller = new Traveller(game, Skill.Average);
        traveller.PlayUntil(static () => IsTold);
        Assert.InRange(traveller.Diary.Minutes, 0.5, 6);
        Assert.All(game.Errors, static error => Assert.Contains("key", error));
    }

    [Fact]
    public void HeFishesForHisSupper()
    {
        Scenes.Register("Try", static () => ShoreYard.With(new(new ByTheSea())));
        using var game = PlayedGame.Start("Try", inWindow: false);
        // A fixed seed, so that luck with the fish doesn't differ from run to run.
        Chance.Seed(5);
        var traveller = new Traveller(game, Skill.Average);
        traveller.PlayUntil(static () => IsTold);
        Assert.InRange(traveller.Diary.Minutes, 0.5, 6);
        // The yard's quests are in no translation.
        Assert.All(game.Errors, static error => Assert.Contains("key", error));
    }
}
