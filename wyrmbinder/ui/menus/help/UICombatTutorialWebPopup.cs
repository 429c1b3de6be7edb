using Engine;

namespace Wyrmbinder;

/// <summary>Teaches the keys of a fight.</summary>
public sealed class UICombatTutorialWebPopup : UIControlsPopup
{
    public void OnCloseClick(UIButton button)
    {
        UIManager.Instance?.PopPopup();
        Watched("Combat_TutorialWebPopupWatched");
        WorldButtons.Restore();
    }

    protected override void EachFrame()
    {
        if (Keyboard.Space.WentDown && ReadyButton("AnimatedObj/btClose") is { } close) OnCloseClick(close);
    }
}
