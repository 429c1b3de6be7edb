using Engine;
using static Wyrmbinder.GameCenterAchievements;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>Offers to tell friends of a deed. It stays until that has worked, or until the player closes it.</summary>
public sealed class UIShareOnFacebookMenu : Component
{
    public UITextField InfoText = null!, InfoText2 = null!, InfoText3 = null!, shareText = null!;

    static UIShareOnFacebookMenu() => Game.Forgotten += static () => AchiToShare = null;

    public static GameCenterAchievement? AchiToShare { get; set; }

    static Wyrmbinder_FacebookManager? Network => Wyrmbinder_FacebookManager.IfAny;

    public static string GetLocalizedAchievementMessaege() =>
        GetLocaleString("facebook_feed_message").Replace("$achievement$", AchiToShare?.LocalizedTitle);

    /// <summary>The notice layer says whose turn it is.</summary>
    public void Setup(AchievementType achievement)
    {
        AchiToShare = GameCenterAchievements.IfAny?.GetAchievement(achievement);
        InfoText.Show(GetLocaleString("share_on_facebook_info1"));
        InfoText2.Show(AchiToShare?.LocalizedTitle ?? "");
        InfoText3.Show(GetLocaleString("share_on_facebook_info2"));
        shareText.Show(GetLocaleString("share"));
    }

    public void OnShareClick(UIButton pButton)
    {
        if (AchiToShare == null) Log.Warn("No achievement has been set , check your code!");
        Click();
        if (Network is { IsLoggedIn: true }) ShareOnFacebook();
        else Network?.LogIn(OnFacebookLoginSuccess, OnFacebookLoginFail, OnFacebookLoginFail);
    }

    public void OnCloseClick(UIButton pButton)
    {
        Click();
        Hide();
    }

    // A player who has closed the offer meanwhile wants nothing posted.
    public void OnFacebookLoginSuccess()
    {
        if (this.IsShown()) ShareOnFacebook();
    }

    public void OnFacebookLoginFail() => Log.Info("Nothing is shared without a login.");

    public void ShareOnFacebook()
    {
        if (Network is not { IsLoggedIn: true } network || AchiToShare is not { } deed) return;
        network.Feed(GetLocalizedAchievementMessaege(), isPosted =>
        {
            // By now this may be the offer for the next deed.
            if (isPosted && this.IsShown() && AchiToShare == deed) Hide();
        });
    }

    protected override void WhenEnabled() => GameAudioManager.Instance.PlaySound("Interface/popup_dialogue", 0.5f);

    static void Hide() => WorldGame.Instance.GenericHUD.HideFacebookSharePopup();
    static void Click() => GameAudioManager.Instance.PlaySound("Interface/click");
}
