using Engine;

namespace Wyrmbinder;

// The game rests: everything is saved, and the player comes back to a popup that waits for him.
public sealed partial class WorldGame
{
    const float SecondsBeforeFirstPause = 3;

    public void PushPausePopupIngame()
    {
        if (!CanPause || UIManager.IfAny is not { } pages || pages.IsPopupInStack("PausePopup")) return;
        // The finger that holds the run button will be lifted over the popup.
        HUD?.ForceRunButtonReleaseIfPressed();
        Player?.Stop();
        pages.PushPopup("PausePopup");
    }

    bool CanPause => TimeManager.time - m_fFirstStartTime >= SecondsBeforeFirstPause
        && HUD.IsAlive() && BattleHUD.IsAlive()
        && UILevelUpPopup.CanShowPausePopup && Wyrmbinder_RateItManager.CanShowPausePopup
        && !IsFading && !StartPage.IsShown() && !WorldMap.IsShown() && !QuestMenu.IsShown();

    protected override void WhenPaused(bool paused)
    {
        if (!paused) return;
        if (GameData.Loaded)
        {
            DataManager.SaveGlobalData();
            DataManager.SavePlayerData();
        }
        PushPausePopupIngame();
    }
}
