using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Writes a text that never changes into the field on its object, in the player's language.</summary>
public sealed class Translated : Component
{
    public string Key = "";

    protected override void WhenEnabled() => Get<UITextField>()?.Show(LocalizationsManager.GetLocaleString(Key));
}
