/*
 * Registers one small world under several names and gives derived tests a finger and keys to work
 * its menus. Build joins the managers, the interface, the derived test's Pages and the Things
 * whenever a world is made. Input begins, lasts at least one frame and ends before another frame,
 * so that the game sees both press and release.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A small world with the real menus, and a finger on them.</summary>
public abstract class MenuTest : SavedWorldTest
{
    /// <summary>Further pages and popups.</summary>
    protected readonly List<Func<SceneObject>> Pages = [];

    protected static UIManager Manager => UIManager.Instance;
    protected static UIRoot Root => UIRoot.Instance;
    protected static GameplaysManager Rules => GameplaysManager.Instance;

    protected MenuTest()
    {
        foreach (var world in (string[])["Frisel", "Frisel_WEB", "Kelmar", "Skae"]) Scenes.Register(world, Build);
    }

    IEnumerable<SceneObject> Build()
    {
        // Kept as an array because it is walked twice. A lazy sequence could make new managers the
        // second time and lose the two added below.
        var managers = WorldManagers.Create().ToArray();
        var rules = managers.First(static o => o.Tag == "GameManagers");
        rules.Add(new GameplaysManager());
        rules.Add(new CutscenesManager());
        return
        [
            WorldInterface.Build(
            [
                new("IngamePage") { new UIIngamePage(), new UIPage() },
                .. Menus.InWorld(FriselMap.Chart), .. Pages.Select(make => make()),
            ]),
            .. managers, .. Things.Select(make => make()),
        ];
    }

    /// <summary>
    /// Counts 60 frames to a second and rounds up: 0.51 seconds are 30.6 frames, so 31 run.
    /// </summary>
    protected void Seconds(float seconds) => Frames((int)MathF.Ceiling(seconds * 60));

    /// <summary>Taps a button where it is seen, so that whatever lies over it gets the tap.</summary>
    protected void Tap(string path) => Hold(path, static () => { });

    /// <summary>Does something while a finger lies on a button.</summary>
    protected void Hold(string path, Action meanwhile)
    {
        var button = Root.Owner.Child(path) ?? throw new Xunit.Sdk.XunitException($"There is no \"{path}\".");
        Assert.True(button.IsActive, $"{path} is not shown.");
        var at = Manager.UICamera!.ToScreen(button.Position);
        Host.Input.Finger(0).Begin(new(at.X, at.Y));
        Frames(1);
        meanwhile();
        Host.Input.Finger(0).End();
        Frames(1);
    }

    protected void PressEscape() => Press(Keyboard.Back);

    protected void Press(Keyboard key)
    {
        Host.Input.Key(key).Begin();
        Frames(1);
        Host.Input.Key(key).End();
        Frames(1);
    }

    public override void Dispose()
    {
        // The world is ended first, so that errors raised on the way out count too.
        base.Dispose();
        Assert.Empty(Errors);
    }
}
