/*
 * Shows two lines of text when enabled, then closes its own popup once more than `duration` has
 * passed on TimeManager.time and has the saved game note it as watched.
 */
using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>Says for a moment that what glows can be picked up.</summary>
public sealed class UICollectTutorialWeb : Component
{
    const float Off = -1;

    public UITextField tfGlowing = null!, tfClick = null!;
    public float duration = 4;

    double showStartTime = Off;

    protected override void WhenEnabled()
    {
        tfGlowing.Show(GetLocaleString("web_tutorial_glowing_items"));
        tfClick.Show(GetLocaleString("web_tutorial_glowing_items_click"));
        UIControlsPopup.Greet(Owner);
        showStartTime = TimeManager.time;
    }

    protected override void EachFrame()
    {
        if (showStartTime == Off || TimeManager.time - showStartTime <= duration) return;
        // Reset before closing, so later frames return early and the popup is closed and noted
        // once per showing.
        showStartTime = Off;
        UIRoot.Instance.ClosePopup("Collect_TutorialWebPopup");
        UIControlsPopup.Watched("Collect_TutorialWebPopupWatched");
    }
}
