/*
 * Picks the bridge for the platform, applies the publisher's settings to it and passes events
 * through. Init has to come from outside, while pausing and resuming reach the bridge as the end
 * and the start of a session.
 */
using Analytics.Utils;
using Engine;
using Wyrmbinder;

namespace Analytics.Managers.Flurry;

/// <summary>Starts the agent, and tells it when the game is put away and taken up again.</summary>
public sealed class FlurryAnalyticsManager : Singleton<FlurryAnalyticsManager>
{
    readonly FlurryAnalyticsSettings settings = FlurryAnalyticsSettings.Load(Folders.Game);

    /// <summary>
    /// Chosen once, at first use. iOS is tested first, so an agent that is present there is not
    /// used.
    /// </summary>
    public AnalyticsBridge Bridge => field ??=
        OperatingSystem.IsIOS() ? new FlurryBridgeiOS()
        : Outside.Current.AnalyticsAgent is { } agent ? new FlurryBridgeAndroid(agent, settings.Android_ApplicationKey)
        : new FlurryBridgeEditor();

    public void Init()
    {
        Bridge.Init();
        SetLogEnabled(settings.EnableFlurryLog);
        SetCrashReporting(settings.CrashReporting);
        SetReportLocation(settings.ReportLocation);
    }

    public void SetLogEnabled(bool enabled) => Bridge.SetLogEnabled(enabled);
    public void SetCrashReporting(bool enabled) => Bridge.SetCrashReporting(enabled);
    public void SetReportLocation(bool enabled) => Bridge.SetReportLocation(enabled);
    public void SendEvent(string name, IReadOnlyDictionary<string, string>? data = null) => Bridge.SendEvent(name, data);
    public void Stop() => Bridge.OnEndSession();

    protected override void WhenPaused(bool paused)
    {
        if (paused) Bridge.OnEndSession();
        else Bridge.OnStartSession();
    }

    protected override void WhenDestroyed()
    {
        // The base call clears the singleton; without it Instance would go on returning this
        // destroyed component.
        base.WhenDestroyed();
        Bridge.Dispose();
    }
}
