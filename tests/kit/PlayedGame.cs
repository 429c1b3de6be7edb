using System.Numerics;
using Engine;

namespace Tests;

/// <summary>
/// The real game with a player who is a test. Time passes only while the player does something, in frames of the same
/// length everywhere, so that a game in a window goes as one without.
/// </summary>
public sealed class PlayedGame : TestGame
{
    readonly bool inWindow, withStory;

    PlayedGame(bool inWindow, bool withStory) => (this.inWindow, this.withStory) = (inWindow, withStory);

    public static PlayedGame Start(string scene, bool inWindow, bool withStory = true)
    {
        var game = new PlayedGame(inWindow, withStory);
        game.Begin(scene);
        return game;
    }

    /// <summary>Closes the game and opens it as a player does the next day: only what was saved is still there.</summary>
    public void StartAgain() => Begin(Content.Worlds.First);

    public SceneObject Find(string name) => Scenes.Find(name) ?? throw new Xunit.Sdk.XunitException($"Nobody is called \"{name}\".");

    /// <summary>Keeps what the window shows as a file to look at: pictures/NAME.png.</summary>
    public void TakePicture(string name)
    {
        if (Host is not WindowHost) return;
        var path = Project.Folder($"pictures/{name}.png");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        Assert.True(Drawing.Save(path));
    }

    /// <summary>The same at the lowest quality and at the highest.</summary>
    public void TakePictures(string name)
    {
        var before = Quality.Current;
        foreach (var (quality, ending) in ((Quality, string)[])[(Quality.Steps[0], "low"), (Quality.Steps[^1], "high")])
        {
            Quality.Current = quality;
            TakePicture($"{name}.{ending}");
        }
        Quality.Current = before;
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
        var finger = Host.Input.Finger(0);
        finger.Begin(from);
        for (var start = Host.Now; Host.Now < start + seconds;)
        {
            Frames(1);
            finger.Move(Vector2.Lerp(from, to, Math.Min(1, (float)(Host.Now - start) / seconds)));
        }
        finger.End();
        Frames(1);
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
        Host.Input.Key(key).Begin();
        Frames(1);
        meanwhile();
        Host.Input.Key(key).End();
        Frames(1);
    }

    void Begin(string scene)
    {
        Game.End();
        Content.Worlds.Register(withStory);
        Begin(inWindow ? new SteppedWindow(Folder) : new HeadlessHost { Folder = Folder }, scene);
        Frames(1);
    }
}
