/*
 * Closing plays a sound and saves a flag made of the object's name and "Watched", so renaming the
 * object loses the record of lessons read.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Teaches some keys, until the player has read them.</summary>
public abstract class UILessonPopup : UIControlsPopup
{
    public void OnCloseClick(UIButton button)
    {
        if (Get<UIAnimatedPopup>() != null) UIRoot.Instance.ClosePopup(Owner);
        else UIManager.Instance.PopPopup();
        Watched(Owner.Name + "Watched");
    }

    protected override void EachFrame()
    {
        if (Keyboard.Space.WentDown) UIBackButton.PressBelow(Owner);
    }
}
