namespace Wyrmbinder;

/// <summary>Plans what the device may remind the player of.</summary>
public sealed class Wyrmbinder_LocalNotificationsManager : Manager<Wyrmbinder_LocalNotificationsManager>
{
    /// <summary>A reminder needs its text.</summary>
    public bool HasTexts { get; private set; }

    public void OnLocalizationsParsed() => HasTexts = true;
}
