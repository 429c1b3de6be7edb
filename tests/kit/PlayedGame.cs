using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;

namespace Tests;

/// <summary>
/// The real game with a player who is a test. Time passes only while the player does something, in frames of the same
/// length everywhere, so that a game in a window goes as one without.
/// </summary>
public sealed class PlayedGame : IDisposable
{
    const double FrameTime = 1 / 60.0;

    readonly List<string> errors = [];
    readonly string folder = Directory.CreateTempSubdirectory("wyrmbinder-").FullName;
    readonly bool inWindow;
    Host host = null!;
    Action<double> pass = null!;

    PlayedGame(bool inWindow)
    {
        this.inWindow = inWindow;
        Log.Written += Note;
    }

    public static PlayedGame Start(string scene, bool inWindow)
    {
        var game = new PlayedGame(inWindow);
        game.Begin(scene);
        return game;
    }

    /// <summary>Closes the game and opens it as a player does the next day: only what was saved is still there.</summary>
    public void StartAgain()
    {
        Game.End();
        Begin(Content.Worlds.First);
    }

    public void Wait(float seconds)
    {
        for (var end = host.Now + seconds; host.Now < end;) NextFrame();
    }

    /// <summary>Waits for something to happen.</summary>
    public void Until(Func<bool> happened, float within = 10, [CallerArgumentExpression(nameof(happened))] string what = "")
    {
        for (var end = host.Now + within; !happened(); NextFrame())
            if (host.Now > end) Assert.Fail($"In {within} seconds this did not happen: {what}");
    }

    public SceneObject Find(string name) => Scenes.Find(name) ?? throw new Xunit.Sdk.XunitException($"Nobody is called \"{name}\".");

    /// <summary>Keeps what the window shows as a file to look at: pictures/NAME.png.</summary>
    public void TakePicture(string name)
    {
        if (host is not WindowHost) return;
        var path = Project.Folder($"pictures/{name}.png");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        Assert.True(Drawing.Save(path));
    }

    /// <summary>Taps a place of the screen, in pixels from the bottom left.</summary>
    public void Touch(Vector2 at) => Drag(at, at);

    /// <summary>Taps a button of the interface.</summary>
    public void Tap(SceneObject button)
    {
        var at = Wyrmbinder.UIManager.Instance!.UICamera!.ToScreen(button.Position);
        Touch(new Vector2(at.X, at.Y));
    }

    public void Drag(Vector2 from, Vector2 to, float seconds = 0.1f)
    {
        var finger = host.Input.Finger(0);
        finger.Begin(from);
        for (var start = host.Now; host.Now < start + seconds;)
        {
            NextFrame();
            finger.Move(Vector2.Lerp(from, to, Math.Min(1, (float)(host.Now - start) / seconds)));
        }
        finger.End();
        NextFrame();
    }

    /// <summary>Swipes from the middle of the screen, for example to (1, 0), which is right.</summary>
    public void Swipe(float x, float y)
    {
        var middle = new Vector2(Screen.Width, Screen.Height) / 2;
        Drag(middle, middle + new Vector2(x, y) * Screen.Height / 3);
    }

    public void Press(Keyboard key) => Hold(key, () => Wait(0.1f));

    /// <summary>Does something while a key is held.</summary>
    public void Hold(Keyboard key, Action meanwhile)
    {
        host.Input.Key(key).Begin();
        NextFrame();
        meanwhile();
        host.Input.Key(key).End();
        NextFrame();
    }

    public void Dispose()
    {
        Game.End();
        Log.Written -= Note;
        Directory.Delete(folder, recursive: true);
        Assert.Empty(errors);
    }

    void Begin(string scene)
    {
        if (inWindow)
        {
            var window = new SteppedWindow(folder);
            (host, pass) = (window, window.Pass);
        }
        else
        {
            var headless = new HeadlessHost { Folder = folder };
            (host, pass) = (headless, headless.Pass);
        }
        Content.Worlds.Register();
        Game.Begin(host, scene);
        NextFrame();
    }

    void NextFrame()
    {
        pass(FrameTime);
        Game.NextFrame();
    }

    void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Error) errors.Add(text);
    }
}
