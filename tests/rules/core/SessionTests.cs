using System.Text;
using Engine;
using Wyrmbinder;

namespace Tests;

public class SessionTests : GameTest
{
    sealed class Listener : Component
    {
        public readonly List<string> Heard = [];
        public Action? Expired;
        void OnSessionBegin() => Heard.Add("begin");
        void OnSessionEnd() => Heard.Add("end");
        void OnTimerExpired(Wyrmbinder.Timer timer)
        {
            Heard.Add($"{timer.id} {timer.remainingTime.TotalSeconds}");
            Expired?.Invoke();
        }
    }

    readonly Listener listener = new();
    readonly DateTimeManager dates = new() { requestURL = "http://time.test/v1/timestamp" };
    string? answer;

    SessionsManager Open()
    {
        Host.Answer ??= _ => Download.Answered(200, Encoding.UTF8.GetBytes(
            answer ?? $$"""{"error":"ok","data":{{new DateTimeOffset(Host.UtcNow).ToUnixTimeSeconds()}}}"""));
        var sessions = new SessionsManager();
        Scenes.Add(new SceneObject("Services") { dates, sessions, listener });
        return sessions;
    }

    [Fact]
    public void BeginAndEndWithTheGame()
    {
        var sessions = Open();
        Frames(3);
        Expect.All((true, true, 0L), (sessions.IsFirstSession(), sessions.IsCurrentSessionBeginValid(), sessions.GetSecondsPassedSinceLastSessionEnd()));
        sessions.SetTimer("hour", TimeSpan.FromHours(1), true);
        sessions.SetTimer("minute", TimeSpan.FromMinutes(1), true);
        Host.Minimised = true;
        Frames(1);
        Host.Pass(600);
        Host.Minimised = false;
        Frames(2);
        Assert.False(sessions.IsFirstSession());
        Assert.Equal(600, sessions.GetSecondsPassedSinceLastSessionEnd());
        Assert.True(sessions.TryGetTimer("hour", out var hour));
        Assert.Equal(3000, hour.remainingTime.TotalSeconds, 1.0);
        Assert.Equal(["begin", "end", "minute 0", "begin"], listener.Heard);

        sessions.SetTimer("hour", TimeSpan.FromSeconds(hour.elapsedTime.TotalSeconds + 5), resetTime: false);
        Frames(6, 1);
        Assert.Equal("hour 0", listener.Heard[^1]);
        sessions.SetTimer("kept", TimeSpan.FromDays(2), true);
        Host.Minimised = true;
        Frames(1);
        Assert.Equal("end", listener.Heard[^1]);
        Assert.Equal(1, Preferences.Get("tc", 0));

        var again = Scenes.Add(new SceneObject("Again")).Add<SessionsManager>();
        Assert.True(again.TryGetTimer("kept", out var kept) && kept.remainingTime > TimeSpan.FromDays(1.9));
    }

    [Fact]
    public void ATimerMayEndAnotherWithoutHurryingTheRest()
    {
        var sessions = Open();
        Frames(3);
        foreach (var (id, seconds) in (ReadOnlySpan<(string, int)>)[("ended", 100), ("short", 1), ("long", 100)])
            sessions.SetTimer(id, TimeSpan.FromSeconds(seconds), resetTime: true);
        listener.Expired = () => sessions.RemoveTimer("ended");
        Frames(1, 10);
        Assert.False(sessions.HasTimer("ended"));
        Assert.True(sessions.TryGetTimer("long", out var left));
        Assert.Equal(90, left.remainingTime.TotalSeconds, 0.5);
    }

    [Fact]
    public void LeftBeforeTheDateIsKnownNeverWere()
    {
        Host.Answer = _ => Download.Failed("slow");
        dates.requestURL = "";
        var sessions = Open();
        Host.Minimised = true;
        Frames(1); // starts, asks, and is left at once
        Host.Minimised = false;
        Frames(5);
        Assert.Equal("begin", listener.Heard[^1]);
        Assert.Single(listener.Heard, "begin");
        Assert.True(sessions.IsFirstSession());
        sessions.GetDaysPassedSinceFirstSession(out var days);
        Assert.Equal(0, days);
    }

    [Fact]
    public void GoByTheServersClock()
    {
        Open();
        Frames(3);
        Host.StartedAt += TimeSpan.FromSeconds(250);
        dates.GetDate(out var now, out var isValid);
        Assert.Equal((Host.UtcNow, true), (now, isValid));
        Host.StartedAt += TimeSpan.FromHours(2);
        dates.GetDate(out now, out _);
        Assert.Equal(Host.UtcNow - TimeSpan.FromSeconds(7450), now, TimeSpan.FromSeconds(2));
        var (date, valid) = (now.AddSeconds(-90), false);
        Assert.True(dates.GetDeltaSeconds(ref date, ref valid, out var delta));
        Assert.InRange(delta, 88, 91);
    }

    [Theory]
    [InlineData("nonsense")]
    [InlineData("[]")]
    [InlineData("{\"error\":\"no\",\"data\":5}")]
    [InlineData("{\"error\":\"ok\",\"data\":\"5\"}")]
    [InlineData("{\"error\":\"ok\",\"data\":999999999999999}")]
    [InlineData("{\"error\":\"ok\",\"data\":253402300799}")] // the last second that a date can have
    public void DistrustWrongAnswers(string wrong)
    {
        answer = wrong;
        Open();
        Frames(5);
        dates.GetDate(out _, out var isValid);
        Assert.False(isValid);
        bool? validated = null;
        var (date, valid) = (Host.UtcNow, false);
        dates.GetDeltaSecondsWithValidation(ref date, ref valid, out _, 30, result => validated = result);
        Frames(200, 0.05);
        Assert.Null(validated);
        Frames(600, 0.05);
        Assert.False(validated);
        Assert.Empty(Errors);
    }
}
