using Engine;
using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

// The offer to tell friends of a success. It waits until the world is calm, and comes one at a time.
public sealed partial class UIGenericHUD
{
    /// <summary>It hears "Setup" with the achievement. Without it nothing is offered.</summary>
    public SceneObject? ShareOnFBObj;

    readonly List<AchievementType> shareOnFBList = [];
    bool shareOnFBFlag;

    public bool IsFacebookSharePopupActive => ShareOnFBObj is { IsActive: true };

    public void ShowFacebookSharePopup(AchievementType kAchievType)
    {
        if (ShareOnFBObj == null) return;
        if (!shareOnFBFlag) Lasting.Start(ShareOnFacebookTask(kAchievType));
        else if (!shareOnFBList.Contains(kAchievType)) shareOnFBList.Add(kAchievType);
    }

    public void HideFacebookSharePopup()
    {
        shareOnFBFlag = false;
        ShareOnFBObj?.SetActive(false);
        if (shareOnFBList is [var next, ..])
        {
            shareOnFBList.RemoveAt(0);
            ShowFacebookSharePopup(next);
        }
        else WorldPage?.SetHUDButtonsVisibility(true);
    }

    public bool CanOpen() => !WorldGame.IsFading && !IsFacebookSharePopupActive && WorldPage.IsShown()
        && UIRoot.Instance?.ThereAreActivePopups() != true
        && DialogsManager.Instance is not { IsInDialog: true }
        && GameplaysManager.Instance is { CurrentGameplayType: GameplaysManager.GameplayTypes.OpenWorld }
        && CutscenesManager.Instance?.InCutscene() != true;

    IEnumerator<Wait> ShareOnFacebookTask(AchievementType achievement)
    {
        Log.Info(nameof(ShareOnFacebookTask));
        shareOnFBFlag = true;
        yield return Wait.Seconds(1);
        while (!CanOpen()) yield return Wait.Frame;
        Restart(ShareOnFBObj);
        ShareOnFBObj?.Send("Setup", achievement);
        WorldPage?.SetHUDButtonsVisibility(false);
    }
}
