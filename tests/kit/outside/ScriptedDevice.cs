/*
 * Stands in for six services at once and does nothing but take notes. Calls from nearly all of
 * them go as short texts into one shared list, in the order in which they come, so a test can
 * check the order across services. Reminders are kept apart, with their delay. What the game may
 * ask back is set by the test beforehand.
 */
using Wyrmbinder;

namespace Tests;

/// <summary>The small services in one: it writes down what it is asked, and has what the test gives it.</summary>
public sealed class ScriptedDevice : IAlerts, INewsBoard, IReminders, IInterstitials, IEventCounter, IAnalyticsAgent
{
    public List<string> Asked { get; } = [];
    public List<(string Text, int Delay)> Planned { get; } = [];

    public bool IsThere => true;
    public int Unread { get; set; }
    public int Total { get; set; }
    /// <summary>
    /// Only kept here: a test that wants the game to hear of an advert calls it itself.
    /// </summary>
    public IInterstitialListener? Listener { get; set; }
    public bool HasInterstitial { get; set; }

    public void Open(string title, string message, string button, IReadOnlyList<string> otherButtons, bool pausesGame) => Asked.Add("alert");

    public void Show(bool onlyWhatIsUrgent) => Asked.Add("news");
    public void Dismiss() => Asked.Add("no news");
    public void SetInGame(bool isInGame) => Asked.Add($"in game {isInGame}");

    public void Schedule(string text, string action, int delay, string title) => Planned.Add((text, delay));
    /// <summary>
    /// Empties the plan, so it holds just what was scheduled since the last cancelling.
    /// </summary>
    public void CancelAll() => Planned.Clear();

    public void Initialise() => Asked.Add("adverts");
    public void Load(string tag) => Asked.Add("load " + tag);
    /// <summary>
    /// One answer for every tag, and showing an advert does not use it up.
    /// </summary>
    public bool IsReady(string tag) => HasInterstitial;
    public void Show(string tag) => Asked.Add("show " + tag);
    public void SetPaused(bool paused) => Asked.Add($"paused {paused}");

    public void Count(string name) => Asked.Add(name);

    public void Initialise(string key) => Asked.Add("agent");
    public void StartSession() => Asked.Add("start");
    public void EndSession() => Asked.Add("end");
    /// <summary>
    /// Each parameter follows the id as a pair in brackets, such as "buy[item, sword]"; with null
    /// the id stands alone.
    /// </summary>
    public void LogEvent(string id, IReadOnlyDictionary<string, string>? parameters) => Asked.Add(id + string.Concat(parameters?.AsEnumerable() ?? []));
    public void LogError(string id, string message, string errorClass) => Asked.Add("error " + id);
    public void LogPageView() => Asked.Add("page");
    public void SetUser(string id) => Asked.Add("user " + id);
    public void SetAge(int age) => Asked.Add($"age {age}");
    public void ReportLocation(bool isOn) => Asked.Add($"location {isOn}");
    public void ReportCrashes(bool isOn) => Asked.Add($"crashes {isOn}");
    public void WriteLog(bool isOn) => Asked.Add($"log {isOn}");
}
