/*
 * Stands between the advert service and the components that want adverts. It registers as listener
 * when enabled and initialises the service when started; OnConfigLoaded then runs the waiting
 * actions, which may call LoadInterstitial. An available advert is announced through
 * adIsAvailable, and a closed interstitial is loaded anew under the same tag.
 */
using Engine;
using Wyrmbinder;

namespace KVTR;

/// <summary>Loads and shows adverts that fill the screen, and loads the next one when one is closed.</summary>
public sealed class TapdaqManager : Sole<TapdaqManager>, IInterstitialListener
{
    /// <summary>
    /// Taken when the component is made, so replacing Outside.Current afterwards does not change
    /// the service used here.
    /// </summary>
    readonly IInterstitials adverts = Outside.Current.Interstitials;
    Action? tapdaqConfigIsLoaded;
    bool isTapdaqConfigLoaded;

    public event Action<AdEvent>? adIsAvailable;

    /// <summary>The action runs when adverts can be asked for; at once, if they can.</summary>
    public void AddActionToBeCalledWhenTapdaqConfigIsLoaded(Action action)
    {
        if (isTapdaqConfigLoaded) action();
        else tapdaqConfigIsLoaded += action;
    }

    public void LoadInterstitial(string placementTag)
    {
        Note(isTapdaqConfigLoaded ? $"Loading \"{placementTag}\"" : "The configuration is not loaded");
        // A request made before the configuration is loaded is dropped, not queued, so callers
        // wait for the configuration action first.
        if (isTapdaqConfigLoaded) adverts.Load(placementTag);
    }

    public void ShowInterstitial(string placementTag)
    {
        if (!adverts.IsReady(placementTag))
        {
            Log.Warn($"Interstitials: \"{placementTag}\" can't be shown");
            return;
        }
        Note($"Showing \"{placementTag}\"");
        adverts.Show(placementTag);
    }

    public void OnConfigLoaded()
    {
        Note("Ready");
        // Set before the actions run, because they may call LoadInterstitial, which loads nothing
        // while this is false.
        isTapdaqConfigLoaded = true;
        tapdaqConfigIsLoaded?.Invoke();
    }

    /// <summary>
    /// The flag stays false, so actions that wait for the configuration go on waiting.
    /// </summary>
    public void OnConfigFailed() => Log.Warn("Interstitials: Failed to initialise");

    public void OnAdAvailable(AdEvent advert)
    {
        Note($"\"{advert.Tag}\" is available");
        adIsAvailable?.Invoke(advert);
    }

    public void OnAdNotAvailable(AdEvent advert) => Note($"\"{advert.Tag}\" is not available");

    public void OnAdClosed(AdEvent advert)
    {
        if (advert.IsInterstitial) LoadInterstitial(advert.Tag);
    }

    protected override void WhenEnabled() => adverts.Listener = this;
    protected override void WhenDisabled() => adverts.Listener = null;
    protected override void WhenStarted() => adverts.Initialise();
    protected override void WhenPaused(bool paused) => adverts.SetPaused(paused);

    static void Note(string text) => Log.Info("Interstitials: " + text);
}
