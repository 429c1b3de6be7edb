/*
 * Follows the game from the preloader through the loading screen into a world and on to other
 * worlds, with restarts, quitting and minimising in between. The constructor registers the two
 * scenes that lead there and a small UI with a start page and a pause popup. Tests enter or load a
 * world and call ArriveIn, which runs frames until the world stands and the loading objects are
 * gone. Progress is carried between starts by the saved data, so Game.End comes before the next
 * Enter.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The way from the start of the program into a world, and from world to world.</summary>
public class BootTests : SavedWorldTest
{
    public BootTests()
    {
        Things.Add(() => new("UI", tag: "UI") { new UIManager(), new SceneObject("StartPage") { new UIPage() }, new SceneObject("PausePopup") { new UIPopup() } });
        Scenes.Register("preloader", Preloader.Build);
        Scenes.Register("loading", LoadingWorld.Build);
    }

    void ArriveIn(string world)
    {
        // Waits at most 20 frames. If the world is not reached by then the loop simply ends, and
        // the asserts below report the failure.
        for (var i = 0; i < 20 && !(Scenes.Current == world && Scenes.Find("Boot") == null && Scenes.Find("LoadingScreen") == null); i++) Frames(1);
        Assert.Equal(world, Scenes.Current);
        Assert.True(GameData.Loaded);
        // Whatever survives a change of scenes is there once, and what showed the way is gone.
        var roots = Scenes.FindAll<Component>().Select(c => c.Owner.Root).Distinct().Select(r => r.Name).ToArray();
        // A root name that occurs twice would mean that something which survives scene changes was
        // created a second time.
        Assert.Equal(roots.Distinct(), roots);
        Assert.DoesNotContain("Camera", roots);
    }

    [Fact]
    public void ThePlayerComesBackToWhereHeWasWithWhatHeHad()
    {
        Enter("preloader");
        ArriveIn("Frisel");
        Assert.Equal("StartPage", UIManager.Instance.ActivePageName);
        GameData.AddGold(40, false, false);
        LoadingScreen.LevelToLoad = "Kelmar";
        Scenes.Load("loading");
        ArriveIn("Kelmar");
        // 40 gold from the first world and 2 from the second make the 42 that must be there after
        // the restart.
        GameData.AddGold(2, false, false);
        Game.End();

        Enter("preloader");
        ArriveIn("Kelmar");
        Assert.Equal(42, GameData.Gold);
        UIManager.Instance.PushPopup("PausePopup");
        // Quitting from the pause popup must lead back into the same world with the clock running
        // again.
        GameManager.Instance.QuitGame();
        Frames(1);
        ArriveIn("Kelmar");
        Assert.Equal((42, false), (GameData.Gold, TimeManager.Instance.MasterSource!.IsPaused));
        // Clearing the data takes the player back to the first world with no gold, as on a first
        // start.
        DataManager.Clear();
        Frames(1);
        ArriveIn("Frisel");
        Assert.Equal(0, GameData.Gold);
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheBarGrowsWhileAWorldIsRead()
    {
        Enter("Kelmar");
        GameManager.LoadWorld("Frisel");
        var lengths = new List<float>();
        for (var i = 0; i < 20 && Scenes.Current != "Frisel"; i++, Frames(1))
            if (Scenes.Find("LoadingBar")?.Get<UIBar>() is { } bar) lengths.Add(bar.Bar!.LocalScale.X);
        // Lengths below 1 are the steps on the way. There must be at least five different ones, in
        // rising order, so the bar may neither jump straight to the end nor shrink.
        float[] steps = [.. lengths.Where(static length => length < 1).Distinct()];
        Assert.True(steps.Length >= 5 && steps.SequenceEqual(steps.Order()), string.Join(' ', lengths));
    }

    [Fact]
    public void WhoPutsTheGameAwayWhileAWorldIsReadArrivesAllTheSame()
    {
        Enter("Frisel");
        // Each round puts the game away one frame later into the load, from 0 to 8, and keeps it
        // away for 1 to 3 frames. The worlds alternate, so each load leads somewhere new.
        for (var moment = 0; moment < 9; moment++)
        {
            var world = moment % 2 == 0 ? "Kelmar" : "Frisel";
            GameManager.LoadWorld(world);
            Frames(moment);
            (Host.Minimised, Host.Focus) = (true, false);
            Frames(1 + moment % 3);
            (Host.Minimised, Host.Focus) = (false, true);
            ArriveIn(world);
            Frames(2);
            Assert.False(TimeManager.Instance.MasterSource!.IsPaused);
        }
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("Skae", "Skae")]
    [InlineData("Frisel_WEB", "Frisel_WEB")]
    [InlineData("FriselValley", "Frisel")] // a place without a title
    [InlineData("Gone", "Frisel")]
    public void TheGameOpensWhereThereIsATitle(string last, string opened)
    {
        Scenes.Register("FriselValley", WorldManagers.Create);
        Enter("FriselValley");
        Assert.Equal("Vilemaw", LocalizationsManager.GetLocaleString("BlackWolf"));
        // The last stage is written before the game ends, so the next start reads it. A place
        // without a title, or one that does not exist, must open Frisel instead.
        Preferences.Set("LastStagePlayed", last);
        Game.End();
        Enter("preloader");
        ArriveIn(opened);
        Assert.Equal("StartPage", UIManager.Instance.ActivePageName);
    }
}
