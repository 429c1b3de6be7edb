using Engine;

namespace Wyrmbinder;

/// <summary>Lets its button be heard as soon as it is pressed.</summary>
public sealed class UIButtonSound : Component
{
    public string sound = "Interface/click";

    protected override void WhenCreated()
    {
        // The copy of a button is heard already.
        Need<UIButton>().onPressedEvent.RemoveTarget(Owner, nameof(UIButtonSound_OnPressed));
        Need<UIButton>().onPressedEvent.AddTarget(Owner, nameof(UIButtonSound_OnPressed));
    }

    void UIButtonSound_OnPressed()
    {
        if (Enabled) GameAudioManager.Instance.PlaySound(sound, playInPause: true);
    }
}
