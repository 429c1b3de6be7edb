using Engine;

namespace Wyrmbinder;

// The game rests: everything is saved, and the player comes back to a popup that waits for him.
public sealed partial class WorldGame
{
    const float SecondsBeforeFirstPause = 3;

    public void PushPausePopupIngame()
    {
        if (!CanPause || UIManager.Instance.IsPopupInStack("PausePopup")) return;
        // The finger that holds the run button will be lifted over the popup.
        HUD.ForceRunButtonReleaseIfPressed();
        if (isWorld) Player.Stop();
        UIManager.Instance.PushPopup("PausePopup");
    }

    bool CanPause => TimeManager.time - m_fFirstStartTime >= SecondsBeforeFirstPause
        && HUD.IsAlive() && BattleHUD.IsAlive()
        && UILevelUpPopup.CanShowPausePopup && Wyrmbinder_RateItManager.CanShowPausePopup
        && !IsFading && !(isWorld && (StartPage.IsShown() || WorldMap.IsShown() || QuestMenu.IsShown()));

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
