using Engine;

namespace Wyrmbinder;

/// <summary>The last word of the whole story. The scene that tells its end opens it.</summary>
public sealed class UIGameCompletedPopup : Component
{
    public void Signal_OnBtOkRelease(UIButton button)
    {
        GameAudioManager.Instance.PlaySound("Interface/click");
        UIRoot.Instance.ClosePopup(Owner);
    }
}
