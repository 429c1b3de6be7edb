namespace Wyrmbinder;

/// <summary>Reports to the publisher when and how the game is played.</summary>
public interface IAnalyticsAgent
{
    void Initialise(string key);
    void StartSession();
    void EndSession();
    void LogEvent(string id, IReadOnlyDictionary<string, string>? parameters);
    void LogError(string id, string message, string errorClass);
    void LogPageView();
    void SetUser(string id);
    void SetAge(int age);
    void ReportLocation(bool isOn);
    void ReportCrashes(bool isOn);
    void WriteLog(bool isOn);
}
