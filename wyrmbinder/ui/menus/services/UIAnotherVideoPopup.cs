/*
 * Shows one of two groups, chosen by the state given to Initialize: the offer of another video, or
 * the notice that there are no more. Accepting pops the popup and then asks the coins service for
 * free coins; closing only pops it.
 */
using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>Offers the next video, or says that there is none today.</summary>
public sealed class UIAnotherVideoPopup : Component
{
    public enum State { AnotherVideo, NoMoreVideos }

    public UITextField InfoText = null!, ButtonNextText = null!, ButtonCancelText = null!, ButtonOkText = null!;
    public SceneObject anotherVideosGroup = null!, noMoreVideosGroup = null!;

    /// <summary>
    /// Call this whenever the state may have changed: enabling the popup only plays a sound, and
    /// leaves groups and texts as they were.
    /// </summary>
    public void Initialize(State popupState)
    {
        anotherVideosGroup.SetActive(popupState == State.AnotherVideo);
        noMoreVideosGroup.SetActive(popupState == State.NoMoreVideos);
        InfoText.Show(popupState == State.AnotherVideo ? GetLocaleString("another_video_text") : GetLocaleString("no_more_videos_text"));
        ButtonNextText.Show(GetLocaleString("yes"));
        ButtonCancelText.Show(GetLocaleString("no"));
        ButtonOkText.Show(GetLocaleString("ok"));
    }

    public void OnGoToNextVideo(UIButton pButton)
    {
        UIManager.Instance.PopPopup();
        Wyrmbinder_CoinsServiceManager.IfAny?.OnFreeCoinsSelected(Wyrmbinder_CoinsServiceManager.SourceType.None);
    }

    public void OnClosePopup(UIButton pButton) => UIManager.Instance.PopPopup();

    protected override void WhenEnabled() => GameAudioManager.Instance.PlaySound("Interface/popup_dialogue");
}
