/*
 * Links the general list of providers to FlurryAnalyticsManager. It holds no state, and its first
 * call to Instance creates the manager if there is none yet.
 */
using Analytics.Core;
using Analytics.Managers.Flurry;

namespace Analytics.Providers;

/// <summary>Hands everything to the manager of the agent.</summary>
public sealed class FlurryProvider : Provider
{
    public override void Init() => FlurryAnalyticsManager.Instance.Init();
    public override void Stop() => FlurryAnalyticsManager.Instance.Stop();

    public override void SendEvent(string customEventName, IReadOnlyDictionary<string, string>? eventData = null) =>
        FlurryAnalyticsManager.Instance.SendEvent(customEventName, eventData);
}
