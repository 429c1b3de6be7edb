using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;
using Engine;
using Xunit.Sdk;

namespace Tests;

/// <summary>
/// The one way in which a test has a game: with a data folder of its own and a clock that is moved by hand. An error that is
/// logged and that the test did not look at fails it, and so does a message that no class can hear.
/// </summary>
public class TestGame : IDisposable
{
    public const double FrameTime = 1 / 60.0;

    readonly List<string> errors = [];
    readonly Deafness deafness = new();
    int errorsSeen, starts;
    XunitException? failure;

    /// <param name="isWhole">Its scenes are the game's own, and lack nothing.</param>
    public TestGame(bool isWhole = false)
    {
        Log.Written += Note;
        AppDomain.CurrentDomain.FirstChanceException += NoteFailure;
        (Needs.AreChecked, Needs.StandIn) = (true, isWhole ? null : Extras.For);
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory("wyrmbinder-").FullName;
    public List<string> Warnings { get; } = [];

    /// <summary>Whoever looks at them answers for those that are there by now.</summary>
    public List<string> Errors
    {
        get
        {
            errorsSeen = errors.Count;
            return errors;
        }
    }

    /// <summary>Seconds that have passed, over all starts.</summary>
    public double Played { get; private set; }
    public Host Host { get; private set; } = null!;

    /// <summary>Called between two frames, also while a player is in the middle of something. It may throw to stop him.</summary>
    public Action? BetweenFrames { get; set; }

    /// <summary>Ends the game if it runs, and starts it. Its chance is the same in every run, and another at each start.</summary>
    public void Begin(Host host, string scene)
    {
        Game.End();
        Chance.Seed(++starts);
        Game.Begin(Host = host, scene);
    }

    public void Frames(int count, double seconds = FrameTime)
    {
        for (var i = 0; i < count; i++)
        {
            if (Game.Host is SteppedWindow window) window.Pass(seconds);
            else ((HeadlessHost)Game.Host!).Pass(seconds);
            Played += seconds;
            Game.NextFrame();
            BetweenFrames?.Invoke();
        }
    }

    public void Wait(float seconds)
    {
        for (var end = Host.Now + seconds; Host.Now < end;) Frames(1);
    }

    /// <summary>Waits for something to happen.</summary>
    public void Until(Func<bool> happened, float within = 10, [CallerArgumentExpression(nameof(happened))] string what = "")
    {
        for (var end = Host.Now + within; !happened(); Frames(1))
            if (Host.Now > end) Assert.Fail($"In {within} seconds this did not happen: {what}");
    }

    public void Dispose()
    {
        Game.End();
        Log.Written -= Note;
        AppDomain.CurrentDomain.FirstChanceException -= NoteFailure;
        var wrong = errors.Skip(errorsSeen).Distinct().Concat(deafness.End()).ToArray();
        Directory.Delete(Folder, recursive: true);
        GC.SuppressFinalize(this);
        Assert.True(wrong.Length == 0, string.Join('\n', wrong) + (failure == null ? "" : $"\nBefore that: {failure.Message}\n{failure.StackTrace}"));
    }

    // What is thrown here takes the place of what the test itself has complained of.
    void NoteFailure(object? sender, FirstChanceExceptionEventArgs thrown) => failure = thrown.Exception as XunitException ?? failure;

    void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Warning) Warnings.Add(text);
        if (level != LogLevel.Error) return;
        // The test may have emptied the list.
        errorsSeen = Math.Min(errorsSeen, errors.Count);
        errors.Add(text);
    }
}
