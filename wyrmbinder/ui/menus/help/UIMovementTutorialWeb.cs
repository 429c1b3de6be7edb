using Engine;

namespace Wyrmbinder;

/// <summary>Teaches the keys of the road.</summary>
public sealed class UIMovementTutorialWeb : UIControlsPopup
{
    public void OnCloseClick(UIButton button)
    {
        UIRoot.Instance?.ClosePopup("Movement_TutorialWebPopup");
        Watched("Movement_TutorialWebPopupWatched");
        WorldButtons.Restore();
    }

    protected override void EachFrame()
    {
        if (Keyboard.Space.WentDown && ReadyButton("AnimatedObj/btClose") is { } close) OnCloseClick(close);
    }
}
