using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The story of a world, played by somebody who is called away in the middle of talks, scenes, lessons and rewards.</summary>
public abstract class InterruptionTest(string world)
{
    const float SecondsBetweenPauses = 2.5f, SecondsUntilClosing = 7;

    [Fact, Long]
    public void ItGoesOnFromASoundPlaceAndNobodyComplains()
    {
        using var game = PlayedGame.Start(world, inWindow: false);
        game.HasLessons = true;
        Chance.Seed(3);
        var (traveller, dice, closedAt) = (new Traveller(game, Skill.Good) { World = world, Curiosity = 8 }, new Random(3), new HashSet<string>());
        var (before, pauses) = (game.Played, 0);
        traveller.PlayUntil(() =>
        {
            var seconds = game.Played - before;
            if (!Shown.IsFree && QuestManager.IfAny is { Started: true } && !Scenes.IsLoading) Disturb(Math.Min(seconds, 1));
            before = game.Played;
            return Shown.IsFree && QuestManager.Instance.HasCompletedAllNormalQuests();
        });
        Assert.True(closedAt.Count > 15 && pauses > 30, $"It was closed {closedAt.Count} times and paused {pauses} times.");
        Assert.Empty(game.Warnings.Distinct());

        void Disturb(double seconds)
        {
            // Once for each step, or he would never see the end of a long scene.
            if (dice.NextDouble() < seconds / SecondsUntilClosing && closedAt.Add($"{Shown.Step?.StepID}")) game.StartAgain();
            else if (dice.NextDouble() < seconds / SecondsBetweenPauses) Pause();
        }

        void Pause()
        {
            WorldGame.Instance.PushPausePopupIngame();
            if (!UIManager.Instance.IsPopupInStack("PausePopup")) return;
            pauses++;
            game.Wait(0.7f);
            game.Press(Keyboard.Back);
            Assert.False(UIManager.Instance.IsPopupInStack("PausePopup"), $"The pause over {Shown.Page} stays at {Shown.Step?.StepID}.");
        }
    }
}
