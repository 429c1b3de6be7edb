/*
 * Forwards calls to the agent, most of them by way of After, which writes a line to the log first.
 * Dispose drops the agent, and from then on calls reach nobody, though those lines are still
 * written.
 */
using Engine;
using Wyrmbinder;

namespace Analytics.Managers.Flurry;

/// <summary>Where there is an agent: it hears everything until the bridge is given up.</summary>
public sealed class FlurryBridgeAndroid(IAnalyticsAgent? agent, string key) : AnalyticsBridge
{
    public override void Init() => After("Analytics Init")?.Initialise(key);
    public override void OnStartSession() => After("Session started")?.StartSession();
    public override void OnEndSession() => After("Session ended")?.EndSession();

    public override void SendEvent(string eventId, IReadOnlyDictionary<string, string>? parameters = null) =>
        After((parameters == null ? "Log event: " : "Log event with data : ") + eventId)?.LogEvent(eventId, parameters);

    /// <summary>
    /// Goes to the agent directly, so unlike SendEvent it leaves no line in the log here.
    /// </summary>
    public override void OnError(string errorId, string message, string errorClass) => agent?.LogError(errorId, message, errorClass);
    public override void OnPageView() => agent?.LogPageView();
    public override void SetUserID(string userId) => After("Set unique user id: " + userId)?.SetUser(userId);
    public override void SetAge(int age) => After("Set user age: " + age)?.SetAge(age);
    public override void SetReportLocation(bool reportLocation) =>
        After("Set report location: " + reportLocation)?.ReportLocation(reportLocation);
    public override void SetCrashReporting(bool enabled) => agent?.ReportCrashes(enabled);
    public override void SetLogEnabled(bool enabled) => agent?.WriteLog(enabled);
    /// <summary>
    /// The constructor's parameter serves as the field, so clearing it turns off the other methods
    /// through their null checks.
    /// </summary>
    public override void Dispose() => agent = null;

    /// <summary>
    /// May return null; callers use ?. on the result.
    /// </summary>
    IAnalyticsAgent? After(string line)
    {
        Log.Info(line);
        return agent;
    }
}
