/*
 * Plays one long visit to a world that the test itself adds: buying its door on the map, running
 * in it, travelling to Frisel and back, and starting the game again. Travel leaves a world by way
 * of the map and ends in Go, which enters the world that was chosen. SwordLevel is the value that
 * shows whether each world keeps its own progress.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Tests.MenuVisit;

namespace Tests;

public class FourthWorldTests : IDisposable
{
    static World World => EmptyWorld.World;

    /// <summary>
    /// xUnit calls this after the test, whether it passed or failed. The test introduced World to
    /// the game; introducing none here keeps it from later tests.
    /// </summary>
    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Worlds.Introduce();
    }

    [Fact]
    public void ANewWorldNeedsNothingButToBeNamed()
    {
        using var game = PlayedGame.Start("Frisel", inWindow: false, withStory: false, registers: static () => Worlds.Introduce(World));
        game.Until(static () => Pages.ActivePageName == "StartPage");
        game.Wait(2.5f);
        Tap("PlayButton");
        game.Until(static () => Pages.ActivePageName == "WorldMapPage" && Map.btPlay.IsShown());

        // He buys its door, and runs along its road.
        game.Wait(1);
        Tap($"{World.Scene}/UnlockButton");
        Tap("BuyWorldPopup/btBuy");
        Go(World.Scene);
        var start = WorldGame.Instance.Player.Owner.Position;
        game.Hold(Keyboard.W, () => game.Wait(2));
        // Less than 5 in two seconds would mean that he is stuck, and more than 20 that something
        // other than running has moved him.
        Assert.InRange(Vector3.Distance(start, WorldGame.Instance.Player.Owner.Position), 5, 20);
        Assert.Equal((World.Type, true), (WorldGame.Instance.CurrentWorld, QuestManager.IsToldToTheEnd(World.Scene)));
        GameData.SwordLevel = 4;

        // What he has there is neither in the first world nor lost.
        Travel("Frisel");
        // The 4 was set in the other world, so a 1 here shows that Frisel has a level of its own.
        Assert.Equal((WorldType.FRISEL, 1), (WorldGame.Instance.CurrentWorld, GameData.SwordLevel));
        Travel(World.Scene);
        Assert.Equal(4, GameData.SwordLevel);
        game.StartAgain();
        game.Until(static () => Scenes.Current == World.Scene);
        game.Wait(1);
        Assert.Equal((4, true, true), (GameData.SwordLevel, GameData.IsUnlocked(World.Type), GameData.IsStarted(World.Type)));

        void Tap(string path)
        {
            game.Tap(Shown(path));
            game.Wait(0.5f);
        }

        void Travel(string world)
        {
            // There is no pause in a world's first seconds.
            game.Wait(3.1f);
            game.Press(Keyboard.Back);
            game.Wait(0.5f);
            Tap("MapButton/Button");
            Tap($"{world}/DoorButton");
            Go(world);
        }

        void Go(string world)
        {
            // The button itself names no world, so the right door has to be selected before btPlay
            // is tapped.
            game.Until(() => Map.GetDoorFromName(world)!.doorState == UIBeastDoor.DoorStates.Selected && Map.btPlay.IsShown());
            Tap("btPlay");
            game.Until(() => Scenes.Current == world);
            game.Wait(1);
        }
    }
}
