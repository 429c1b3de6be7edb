/*
 * Sends requests about contests to the page and hands each answer to the event of the same name. A
 * request method packs its arguments into JSON, and Send passes it on under the one service name,
 * with the method as a member. The answer comes back through ProcessData, which reads that method
 * name to choose the event. A name must therefore be the same in the request and in the switch.
 */
namespace Wyrmbinder.Publisher;

/// <summary>The JSON that the portal has answered.</summary>
public sealed record LeaderboardsEventArgs(string data);

public delegate void LeaderboardsEvents(LeaderboardsEventArgs args);

/// <summary>The portal's contests and their tables. Each request is answered by the event of its name.</summary>
public sealed class PVLeaderboards
{
    public event LeaderboardsEvents? RegisterUser, ListActiveEvents, GetEvent, ShowLeaderboard, SubmitScore, GetRawLeaderboard;

    public void registerUser(string event_id) => Send("registerUser", new() { ["event_id"] = event_id });
    public void listActiveEvents() => Send("listActiveEvents", []);
    public void getEvent(string event_id) => Send("getEvent", new() { ["event_id"] = event_id });
    public void showLeaderboard(string level) => Send("showLeaderboard", new() { ["level"] = level });
    public void getRawLeaderboard(string level) => Send("getRawLeaderboard", new() { ["level"] = level });
    public void submitScore(string score, string level) => Send("submitScore", new() { ["score"] = score, ["level"] = level });

    public void ProcessData(string json)
    {
        JSCaller.Call("flashtracer", $"PVLeaderboards::ProcessData ({json.Length} characters)");
        // Without a "method" member the name is "default", which no case takes, so the answer is
        // only logged.
        var (method, answer) = PlovistaUtils.Unwrap(json, notFound: "response data not found");
        JSCaller.Call("flashtracer", "PVLeaderboards xxx: notice_id: " + method);
        var answered = method switch
        {
            "registerUser" => RegisterUser,
            "listActiveEvents" => ListActiveEvents,
            "getEvent" => GetEvent,
            "showLeaderboard" => ShowLeaderboard,
            "getRawLeaderboard" => GetRawLeaderboard,
            "submitScore" => SubmitScore,
            _ => static unknown => JSCaller.consoleLog("##: " + unknown.data),
        };
        // Null when nobody listens to the chosen event; the answer is then dropped.
        answered?.Invoke(new(answer));
    }

    /// <summary>
    /// The members must not include "method": JSCaller adds that itself, and if it can't, the call
    /// goes out under the method's name instead of the service's.
    /// </summary>
    static void Send(string method, OrderedDictionary<string, string> members) =>
        JSCaller.Call(NoticeID.LEADERBOARDS_API, method, JSCaller.BuildJSON(members));
}
