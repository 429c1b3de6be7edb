using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A player in small worlds that have all the real screens. Each is a yard with the two chests and the stone hand.</summary>
sealed class MenuVisit : IDisposable
{
    public MenuVisit(bool inWindow = false, bool withTitle = false)
    {
        Game = PlayedGame.Start("Interface", inWindow);
        foreach (var world in (string[])["Frisel", "Kelmar", "Skae"]) Scenes.Register(world, Build);
        Engine.Game.End();
        Begin(withTitle);
    }

    public PlayedGame Game { get; }

    public static UIManager Pages => UIManager.Instance;
    public static string? Front => Pages.FrontPopup?.Owner.Name;
    public static UIWorldMapPage Map => WorldGame.Instance.WorldMap;

    /// <summary>Nothing is open, the clock runs, and he can look around.</summary>
    public static bool IsFree => (Front, Pages.ActivePageName) == (null, "WorldHUD") && WorldGame.Instance.Cam.InputEnabled
        && !TimeManager.Instance.MasterSource!.IsPaused && WorldGame.Instance.HUD.ButtonsAnchor!.IsActive && WorldGame.Instance.HUD.RunButton.IsShown();

    /// <summary>The one that is shown, by its name and some of those above it.</summary>
    public static SceneObject Shown(string path) =>
        Assert.Single(UIRoot.Instance.Owner.GetAllBelow<Component>().Select(static part => part.Owner).Distinct(), thing =>
            IsAt(thing, path));

    public static SceneObject Screen(string name) => UIRoot.Instance.Owner.Child(name)!;

    public static void Own(int gems) => GameData.AddGems(gems - GameData.Gems, countForAchievement: false);

    /// <summary>Opens a menu by its name, and taps what follows after commas.</summary>
    public void Open(string menu)
    {
        var steps = menu.Split(", ");
        var name = steps[0];
        if (name == "MagicChestHUD") Scenes.FindFirst<OrvinMagicChest>()!.EnableMagicChest();
        else if (name == "ArtifactChestHUD") Scenes.FindFirst<ArtifactsChest>()!.EnableArtifactsChest();
        else if (Screen(name).Get<UIPage>() != null) Pages.GoToPage(name);
        else if (Screen(name).Get<UIAnimatedPopup>() != null) UIRoot.Instance.OpenPopup(name);
        else Pages.PushPopup(name);
        Game.Wait(2);
        foreach (var step in steps.Skip(1)) Tap(step);
    }

    /// <summary>Taps, and waits for what that opens or closes.</summary>
    public void Tap(string path, int times = 1)
    {
        var button = Shown(path);
        for (var i = 0; i < times; i++) Game.Tap(button);
        Game.Wait(0.5f);
    }

    public void Escape()
    {
        Game.Press(Keyboard.Back);
        Game.Wait(0.5f);
    }

    /// <summary>Goes on from the saved game as it is on the disk now.</summary>
    public void KillAndStartAgain()
    {
        var file = Path.Combine(Game.Folder, "WyrmbinderDB.bytes");
        _ = WorldGame.Instance.WyrmbinderDB!.HasGenericData(""); // waits for the disk
        var left = File.ReadAllBytes(file);
        Engine.Game.End();
        File.WriteAllBytes(file, left);
        Begin(withTitle: false);
    }

    public void Dispose() => Game.Dispose();

    void Begin(bool withTitle)
    {
        UIStartPage.ChangedScene = !withTitle;
        Game.Begin(Game.Host is WindowHost ? new SteppedWindow(Game.Folder) : new HeadlessHost { Folder = Game.Folder }, "Frisel");
        // There is no pause in a world's first seconds.
        Game.Wait(3.1f);
    }

    static SceneObject[] Build()
    {
        SceneObject[] yard = [.. Yard.With([PrizeChests.Orvins(new(-4, 0, 5), 150), PrizeChests.Ancient(new(4, 0, 5), 210),
            Secrets.Hand(new(0, 0, 4), 180)])];
        // Other yards pass it over.
        yard.Select(static root => root.GetBelow<UIStartPage>(inactiveToo: true)).OfType<UIStartPage>().Single().IsPassedOver = false;
        return yard;
    }

    /// <summary>Whether it has the last name of a path, and lies somewhere below the others.</summary>
    public static bool IsAt(SceneObject thing, string path) => EndsWith(thing, path.Split('/'));

    static bool EndsWith(SceneObject? thing, ReadOnlySpan<string> names) =>
        names.IsEmpty || (thing?.Name == names[^1] && IsBelow(thing.Parent, names[..^1]));

    static bool IsBelow(SceneObject? thing, ReadOnlySpan<string> names) => EndsWith(thing, names) || (thing != null && IsBelow(thing.Parent, names));
}
