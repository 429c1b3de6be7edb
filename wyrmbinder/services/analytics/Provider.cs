/*
 * Sets what AnalyticsManager asks of a provider: Init first, then events, and Stop.
 */
namespace Analytics.Core;

/// <summary>One of those who count.</summary>
public abstract class Provider
{
    public abstract void Init();
    public abstract void Stop();
    public abstract void SendEvent(string customEventName, IReadOnlyDictionary<string, string>? eventData = null);
}
