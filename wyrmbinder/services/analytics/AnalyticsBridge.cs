namespace Analytics.Managers.Flurry;

/// <summary>The way to the agent of a platform. What a platform can't do is left undone.</summary>
public abstract class AnalyticsBridge
{
    public virtual void Init() { }
    public virtual void OnStartSession() { }
    public virtual void OnEndSession() { }
    public virtual void SendEvent(string eventId, IReadOnlyDictionary<string, string>? parameters = null) { }
    public virtual void OnError(string errorId, string message, string errorClass) { }
    public virtual void OnPageView() { }
    public virtual void SetUserID(string userId) { }
    public virtual void SetAge(int age) { }
    public virtual void SetReportLocation(bool reportLocation) { }
    public virtual void SetCrashReporting(bool enabled) { }
    public virtual void SetLogEnabled(bool enabled) { }
    public virtual void Dispose() { }
}

/// <summary>Where there is no agent: nothing leaves the machine.</summary>
public sealed class FlurryBridgeEditor : AnalyticsBridge;
