/*
 * Polls the keyboard each frame and, while cheats are allowed and Control is held, turns a digit
 * that has just gone down into a change of the running game. The digits are tested one by one, so
 * two that go down together both act. No state is kept here: the results live in the clock, the
 * game data and the managers it calls.
 */
using Engine;

namespace Wyrmbinder;

// Control and a digit, for those who make the game.
public sealed partial class CheatsManager
{
    const float Slow = 0.25f, Fast = 4;

    protected override void EachFrame()
    {
        if (CHEATS_ENABLED && Keyboard.Control.IsDown) HandleCheats();
    }

    static void HandleCheats()
    {
        if (Keyboard.One.WentDown) ToggleSpeed(Slow);
        if (Keyboard.Two.WentDown) ToggleSpeed(Fast);
        if (Keyboard.Three.WentDown) GameData.AddPotions(1);
        if (Keyboard.Four.WentDown) GameData.AddGems(100, countForAchievement: false);
        if (Keyboard.Five.WentDown) GameData.AddExp((int)(GameData.PlayerExpNext * 0.35f));
        if (Keyboard.Six.WentDown) QuestManager.Instance.DebugCompleteQuest();
        if (Keyboard.Seven.WentDown) DoNextDeed();
        if (Keyboard.Eight.WentDown) AchievementsManager.Instance.UnlockAll();
    }

    static void ToggleSpeed(float factor)
    {
        var clock = TimeManager.Instance.MasterSource;
        // The same digit again goes back to 1, while the other switches straight over: at 0.25,
        // Two gives 4. The exact comparison holds because the multiplier was set from the same
        // constant. A paused clock is left alone.
        if (!clock.IsPaused) clock.TimeMultiplier = clock.TimeMultiplier == factor ? 1 : factor;
    }

    static void DoNextDeed()
    {
        if (GameCenterAchievements.IfAny is not { } deeds) return;
        foreach (var deed in GameCenterAchievements.InOrder.Where(deed => !deeds.IsDone(deed)).Take(1)) deeds.AchievementEvent(deed, 1);
    }
}
