using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>
/// The real game with a player who is a test. Time passes only while the player does something, in frames of the same
/// length everywhere, so that a game in a window goes as one without.
/// </summary>
public sealed class PlayedGame : TestGame
{
    readonly bool inWindow, withStory;
    readonly Action? registers;

    PlayedGame(bool inWindow, bool withStory, Action? registers) : base(isWhole: registers == null) =>
        (this.inWindow, this.withStory, this.registers) = (inWindow, withStory, registers);

    /// <summary>A test's player knows the game already, unless this says that he is new to it.</summary>
    public bool HasLessons { get; set => TutorialsManager.TutorialsEnabled = field = value; }

    /// <summary>How seldom a window draws. A long journey can't wait for more than the pictures that it takes.</summary>
    public int FramesToAPicture { get; set; } = SteppedWindow.UsualFramesToAPicture;

    /// <param name="registers">Puts scenes of the test's own in the place of the game's.</param>
    public static PlayedGame Start(string scene, bool inWindow, bool withStory = true, Action? registers = null)
    {
        var game = new PlayedGame(inWindow, withStory, registers);
        game.Begin(scene);
        return game;
    }

    /// <summary>Closes the game and opens it as a player does the next day: only what was saved is still there.</summary>
    public void StartAgain() => Begin(Content.Worlds.First);

    /// <summary>Somebody ends the game from outside, so it says no goodbye: only what had reached the disk is there when it starts again.</summary>
    public void StartAfterAKill()
    {
        // Here frames are faster than the disk. It catches up, and what is asked for after the last frame never gets there.
        _ = SaveFile.Reader;
        Frames(1);
        _ = SaveFile.Reader;
        var files = Directory.GetFiles(Folder).ToDictionary(static path => path, File.ReadAllBytes);
        Game.End();
        foreach (var path in Directory.GetFiles(Folder)) File.Delete(path);
        foreach (var (path, content) in files) File.WriteAllBytes(path, content);
        StartAgain();
    }

    public SceneObject Find(string name) => Scenes.Find(name) ?? throw new Xunit.Sdk.XunitException($"Nobody is called \"{name}\".");

    /// <summary>Keeps what the window shows as a file to look at: pictures/NAME.png.</summary>
    public void TakePicture(string name)
    {
        if (Host is not WindowHost) return;
        var path = Project.Folder($"pictures/{name}.png");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        Assert.True(Drawing.Save(path));
    }

    /// <summary>The same at the lowest quality and at the highest. It tells how many triangles each took.</summary>
    public (int Lowest, int Highest) TakePictures(string name)
    {
        var before = Quality.Current;
        var triangles = (Take(Quality.Steps[0], "low"), Take(Quality.Steps[^1], "high"));
        Quality.Current = before;
        return triangles;

        int Take(Quality quality, string ending)
        {
            if (Host is not WindowHost) return 0;
            Quality.Current = quality;
            Thrift.Forget();
            // The first pictures of a quality also draw the shadows of all that stands still, part after part.
            for (var frame = 0; frame == 0 || (frame < 30 && !Shadows.AreSettled); frame++) Drawing.DrawFrame();
            TakePicture($"{name}.{ending}");
            return DrawList.Triangles;
        }
    }

    /// <summary>Waits for the reward page, and takes all that is on it.</summary>
    public void TakeReward()
    {
        var page = WorldGame.Instance.RewardPopup.Owner;
        Until(() => page.IsActive);
        Wait(1);
        foreach (var circle in page.GetAllBelow<UIRewardElement>()) Tap(circle.Owner);
        Until(() => !page.IsActive);
    }

    /// <summary>He has keys alone.</summary>
    public bool HasNoPointer { get; set; }

    /// <summary>Taps a place of the screen, in pixels from the bottom left.</summary>
    public void Touch(Vector2 at) => Drag(at, at);

    /// <summary>Taps a button of the interface.</summary>
    public void Tap(SceneObject button)
    {
        var at = UIManager.Instance.UICamera!.ToScreen(button.Position);
        Touch(new Vector2(at.X, at.Y));
    }

    /// <param name="isMouse">The view turns with the mouse otherwise than with a finger.</param>
    public void Drag(Vector2 from, Vector2 to, float seconds = 0.1f, bool isMouse = false)
    {
        Assert.False(HasNoPointer, "Nothing but a pointer does this.");
        var finger = Host.Input.Finger(0);
        finger.Begin(from, isMouse);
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
        registers?.Invoke();
        if (HasLessons) TutorialsManager.TutorialsEnabled = true;
        Begin(inWindow ? new SteppedWindow(Folder, () => FramesToAPicture) : new HeadlessHost { Folder = Folder, Blind = true }, scene);
        Frames(1);
    }
}
