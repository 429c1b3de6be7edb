/*
 * Shows the play time of the local and the cloud game and lets the player pick one. Both buttons
 * go through Choose, which closes the popup and marks the choice as made. Keeping the local game
 * needs nothing more; the cloud game is then loaded.
 */
using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>Lets the player choose between the game on this device and the one that the platform keeps.</summary>
public sealed class UICloudPopup : Component
{
    public UITextField tfTitle = null!, tfText = null!, tfLocal = null!, tfCloud = null!, tfLocalPlaytime = null!, tfCloudPlaytime = null!;
    public UIButton btUseMine = null!, btUseCloud = null!;

    static WyrmbinderDBManager Database => WorldGame.Instance.WyrmbinderDB;

    public void Signal_OnUseMine(UIButton button) => Choose();

    public void Signal_OnUseCloud(UIButton button)
    {
        // Choose must come first, since a false from it stops the load. The play time is replaced
        // only when the load succeeds, so the counter keeps matching the game in use.
        if (Choose() && Database.LoadFromCloud())
            Wyrmbinder_PlayTimeCounter.IfAny?.OverridePlayTime(Database.LoadFromCloudTime());
    }

    /// <summary>
    /// Afterwards neither button answers a release until a target is added again.
    /// </summary>
    public void FreeTargetsFromEvents()
    {
        btUseMine.onReleaseEvent.RemoveAllTargets();
        btUseCloud.onReleaseEvent.RemoveAllTargets();
    }

    protected override void WhenEnabled()
    {
        tfTitle.Show(GetLocaleString("icloud_load_title"));
        tfText.Show(GetLocaleString("icloud_load_text"));
        tfLocal.Show(GetLocaleString("icloud_load_local"));
        tfCloud.Show(GetLocaleString("icloud_load_cloud"));
        tfLocalPlaytime.Show(Played((int)(Wyrmbinder_PlayTimeCounter.IfAny?.GetPlayTime() ?? 0)));
        tfCloudPlaytime.Show(Played(Database.LoadFromCloudTime()));

        // Whole hours and the minutes left over: 7384 seconds give 2 and 3, and the remaining 4
        // seconds are dropped.
        static string Played(int seconds) =>
            GetLocaleString("icloud_play_time").Replace("$1", $"{seconds / 3600}").Replace("$2", $"{seconds / 60 % 60}");
    }

    /// <summary>False for a second choice while the popup is going: it must not undo the first.</summary>
    bool Choose()
    {
        if (Need<UIAnimatedPopup>().IsClosing) return false;
        GameAudioManager.Instance.PlaySound("Interface/click");
        UIRoot.Instance.ClosePopup("CloudPopup");
        Wyrmbinder_CloudManager.IsChoiceDue = false;
        return true;
    }
}
