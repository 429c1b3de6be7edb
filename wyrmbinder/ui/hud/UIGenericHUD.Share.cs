using Engine;
using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

// The offer to tell friends of a success. It waits until the world is calm, and comes one at a time.
public sealed partial class UIGenericHUD
{
    /// <summary>It hears "Setup" with the achievement. Without it nothing is offered.</summary>
    public SceneObject? ShareOnFBObj;
    /// <summary>Names a deed where it can't be shared. It has a field "tfName" below it.</summary>
    public SceneObject DeedNotice = null!;

    readonly List<AchievementType> shareOnFBList = [];
    bool shareOnFBFlag;

    public bool IsFacebookSharePopupActive => ShareOnFBObj is { IsActive: true };

    public void ShowDeedNotice(string title) => Lasting.Start(AnnounceInTurn(title));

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
    }

    public bool CanOpen() => WorldPage.IsShown() && !Manners.ShareOffer.MustWait;

    IEnumerator<Wait> AnnounceInTurn(string title)
    {
        yield return Wait.Seconds(1);
        while (!WorldPage.IsShown() || Manners.Deed.MustWait) yield return Wait.Frame;
        Showing = true;
        GameAudioManager.Instance.PlaySound("Interface/achievement_popup");
        RestartWithName(DeedNotice, title);
        var seen = 0f;
        for (; DeedNotice.IsActive && !Manners.Deed.MustGo; seen += Time.Delta) yield return Wait.Frame;
        Showing = false;
        if (IsLost(DeedNotice, Manners.Deed, seen)) ShowDeedNotice(title);
    }

    IEnumerator<Wait> ShareOnFacebookTask(AchievementType achievement)
    {
        Log.Info(nameof(ShareOnFacebookTask));
        shareOnFBFlag = true;
        yield return Wait.Seconds(1);
        while (!CanOpen()) yield return Wait.Frame;
        ShareOnFBObj?.Restart();
        ShareOnFBObj?.Send(Messages.Setup, achievement);
    }
}
