/*
 * Holds the list of providers and hands events and the stop signal to each of them. Init fills the
 * list on creation, so the first use of Instance is enough to start counting.
 */
using Analytics.Providers;
using Analytics.Utils;
using Engine;

namespace Analytics.Core;

/// <summary>Passes what is worth counting to all who count.</summary>
public sealed class AnalyticsManager : Singleton<AnalyticsManager>
{
    readonly List<Provider> Providers = [];

    /// <summary>
    /// Read from the game's folder at the first request and kept from then on.
    /// </summary>
    public AnalyticsManagerSettings Settings => field ??= AnalyticsManagerSettings.Load(Folders.Game);

    public void Stop() => Providers.ForEach(static provider => provider.Stop());
    public void SendEvent(string name, IReadOnlyDictionary<string, string>? data = null) =>
        Providers.ForEach(provider => provider.SendEvent(name, data));

    protected override void WhenCreated() => Init();

    void Init()
    {
        Providers.Add(new FlurryProvider());
        Providers.ForEach(static provider => provider.Init());
    }
}
