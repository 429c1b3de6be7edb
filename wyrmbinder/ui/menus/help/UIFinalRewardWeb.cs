/*
 * Fills in the texts when the page is shown, starts the page's own clip and holds the slide show
 * still until the next EachFrame sets it going. The button and the space bar both end in
 * Signal_OnPlayAgainRelease, which clears the data kept by DataManager.
 */
using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>The last page of a trial version: pictures of what the whole game has, and a button that begins it all again.</summary>
public sealed class UIFinalRewardWeb : Component
{
    public UIButton btPlayAgain = null!;
    public UITextField tfJurney = null!, tfPlayMobile = null!, tfAreYouReady = null!, tfPrize = null!;
    public float slideShowAnimSpeed = 1;

    bool slideShowStarted;

    ClipPlayer SlideShow => Owner.Need<ClipPlayer>("TopCenterScale/Images");

    public void Signal_OnPlayAgainRelease(UIButton button)
    {
        GameAudioManager.Instance.PlaySound("Interface/click");
        DataManager.Clear();
    }

    public void OnShow(UIPage page)
    {
        tfJurney.Show(GetLocaleString("web_end_game_journey"));
        tfPlayMobile.Show(GetLocaleString("web_end_game_play_mobile"));
        tfAreYouReady.Show(GetLocaleString("web_end_game_are_you_ready"));
        tfPrize.Show(GetLocaleString("web_end_game_prize"));
        Owner.Need<UITextField>("BottomCenter/Badges/windowsPhone/disabled/comingsoon").Show(GetLocaleString("coming_soon"));
        Play(Need<ClipPlayer>(), speed: 1);
        Play(SlideShow, speed: 0);
        slideShowStarted = false;
    }

    protected override void EachFrame()
    {
        // Happens once per showing: OnShow left the slide show at speed 0, and this starts it
        // again from time 0 at its real speed.
        if (!slideShowStarted) Play(SlideShow, slideShowAnimSpeed);
        slideShowStarted = true;
        // Space counts only when the page's own clip has stopped and the button is active and not
        // disabled.
        if (Keyboard.Space.WentDown && !Need<ClipPlayer>().IsPlaying
            && btPlayAgain is { Owner.IsActive: true, State: not UIButton.StateType.Disabled })
            Signal_OnPlayAgainRelease(btPlayAgain);
    }

    static void Play(ClipPlayer player, float speed)
    {
        if (player.Current is not { } clip) return;
        player.Play();
        (clip.Time, clip.Speed) = (0, speed);
        player.Sample();
    }
}
