/*
 * Congratulates the player when the popup is enabled, but pays only when he presses the button.
 * Collecting pays the reward through the video service, closes this popup and opens the next one,
 * which offers another video or says that there are no more.
 */
using Engine;
using static Wyrmbinder.LocalizationsManager;
using static Wyrmbinder.UIAnotherVideoPopup;

namespace Wyrmbinder;

/// <summary>Pays the gems for a video that was watched to its end.</summary>
public sealed class UIVideoRewardMenu : Component
{
    public UITextField InfoText = null!, InfoText2 = null!;
    public UIBitmapTextField AmountText = null!;

    static Wyrmbinder_CoinsServiceManager? Videos => Wyrmbinder_CoinsServiceManager.IfAny;

    public void OnCollectVideoReward(UIButton pButton)
    {
        if (Videos is not { } videos) return;
        var pages = UIManager.Instance;
        videos.PayReward();
        // This popup has to go before the next is pushed, or the pop would take away the new one.
        pages.PopPopup();
        GameAudioManager.Instance.PlaySound("get_diamond", playInPause: true);
        pages.PushPopup("AnotherVideoMenu");
        pages.FrontPopup.Needed().Need<UIAnotherVideoPopup>()
            .Initialize(videos.IsFreeGemsVideoAvailable() ? State.AnotherVideo : State.NoMoreVideos);
    }

    protected override void WhenEnabled()
    {
        InfoText.Show(GetLocaleString("popup_free_coins_congrat"));
        InfoText2.Show(GetLocaleString("popup_free_coins_text"));
        AmountText.text = $"+{Videos?.NumGemsReward}";
        GameAudioManager.Instance.PlaySound("quest_completed", playInPause: true);
    }
}
