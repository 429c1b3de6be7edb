/*
 * Plays through the world map: choosing a door, buying a world, travelling to it and reading its
 * progress. A test sets up GameData and gems first, reaches the map through the pause window with
 * OpenMap, then taps doors and buttons and compares the door states, the gems and the front popup.
 * Doors gives the states in list order as one string, so a single comparison covers three doors.
 * Door openings are animated, so the tests wait for a state or a shown button before they go on.
 */
using Engine;
using Wyrmbinder;
using static Tests.MenuVisit;
using static Wyrmbinder.UIBeastDoor;

namespace Tests;

public class WorldMapTests
{
    /// <summary>Those of the worlds that these tests are about. More may follow them.</summary>
    static string Doors => string.Join(' ', Map.doors.Take(3).Select(static door => door.doorState));

    /// <summary>
    /// Frisel has to be unlocked before the map is opened. The escape brings up the pause window
    /// that holds the map button, so this needs a visit with no popup in front.
    /// </summary>
    static void OpenMap(MenuVisit visit)
    {
        GameData.UnlockedStageFrisel = true;
        visit.Escape();
        visit.Tap("MapButton/Button");
    }

    [Theory, Played]
    public void TheFirstDoorOpensByItselfAndOneWithoutAWorldSellsNothing(bool inWindow)
    {
        using var visit = new MenuVisit(inWindow, withTitle: true);
        Own(99);
        // The new name matches no world, which makes this the door that is ComingSoon below. From
        // here on its button is found under "Unbuilt".
        Map.GetDoorFromName("Skae")!.Owner.Name = "Unbuilt";
        visit.Tap("PlayButton");
        visit.Game.Until(static () => !UIStartPage.IsFading);
        visit.Game.TakePicture("map-first");
        visit.Tap("Kelmar/DoorButton");
        // While the first door has yet to open, there is neither a way to play nor a way to close
        // the map.
        Expect.All((null, false, false), (Front, Map.btPlay.IsShown(), Map.btClose.IsShown()));
        Assert.True(Map.FirstDoorSign!.IsActive);
        visit.Game.Until(static () => Map.doors[0].IconBeast!.IsActive);
        visit.Game.Wait(0.25f);
        visit.Game.TakePicture("map-opens");
        visit.Game.Until(static () => Map.btPlay.IsShown());
        Assert.Equal(("Selected Available ComingSoon", true), (Doors, GameData.UnlockedStageFrisel));
        Assert.False(Map.FirstDoorSign.IsActive);

        visit.Tap("Unbuilt/DoorButton");
        // An empty world brings up no purchase window and leaves the 99 gems alone.
        Assert.Equal((null, 99), (Front, GameData.Gems));
        visit.Game.CheckLooks(Map.Owner, "map-empty");
        visit.Tap("btPlay", times: 2);
        visit.Game.Wait(1.5f);
        Assert.True(IsFree && GameData.FriselStarted && Scenes.Current == "Frisel");
    }

    [Theory, Played]
    public void AWorldIsBoughtOnceAndTravelledTo(bool inWindow)
    {
        using var visit = new MenuVisit(inWindow);
        // Kelmar costs 20 gems, as the fall from 45 to 25 below shows. With 19 the purchase is one
        // short and leads to the store.
        Own(19);
        OpenMap(visit);
        visit.Tap("Kelmar/UnlockButton");
        visit.Game.CheckLooks(Screen("BuyWorldPopup"), "map-buy");
        visit.Tap("BuyWorldPopup/btBuy");
        Assert.Equal(("StorePopup", 19), (Front, GameData.Gems));
        // The first escape leaves the store, the second the purchase window beneath it, so that
        // the door can be tapped afresh.
        visit.Escape();
        visit.Escape();

        Own(45);
        visit.Tap("Kelmar/UnlockButton", times: 2);
        Assert.Equal(45, GameData.Gems);
        // The second tap must not pay again: 45 gems become 25, not 5.
        visit.Tap("BuyWorldPopup/btBuy", times: 2);
        visit.Escape();
        visit.Game.Until(static () => Doors == "Opened Selected Available");
        Expect.All((25, 0, true), (GameData.Gems, GameData.CurrentWorldGemsSpent, ArtifactsManager.Instance.ArtifactsEnabled()));

        visit.Tap("btPlay");
        visit.Game.Until(static () => Scenes.Current == "Kelmar");
        visit.Game.Wait(1);
        Assert.True(IsFree && GameData.KelmarStarted);
        Assert.Equal(25, GameData.Gems);
    }

    [Fact]
    public void AKeyThatIsHeldDoesNotPlayBehindTheShopThatHasCome()
    {
        using var visit = new MenuVisit();
        Own(45);
        OpenMap(visit);
        // Enter is already down when the purchase window appears. 45 gems would be enough for the
        // price of 20, so a key press that leaked through would show in the gems or in the page.
        visit.Game.Hold(Keyboard.Enter, () => visit.Tap("Kelmar/DoorButton"));
        visit.Game.Wait(2);
        Expect.All(("BuyWorldPopup", "WorldMapPage", 45), (Front, Pages.ActivePageName, GameData.Gems));
    }

    [Fact]
    public void AKillWhileTheDoorOpensLosesNothing()
    {
        using var visit = new MenuVisit();
        Own(30);
        OpenMap(visit);
        visit.Tap("Skae/DoorButton");
        visit.Game.Tap(Shown("BuyWorldPopup/btBuy"));
        // After a single frame the door is still in its opening animation, which is the moment the
        // kill has to hit.
        visit.Game.Frames(1);
        Assert.Equal(DoorStates.OpeningAnimating, Map.doors[2].doorState);
        visit.KillAndStartAgain();
        OpenMap(visit);
        // Both halves of the purchase survive the restart: the 30 gems are gone and the third door
        // is open.
        Assert.Equal((0, "Selected Available Opened"), (GameData.Gems, Doors));
    }

    [Theory, Played]
    public void ItTellsHowFarEachWorldIsAndLeadsBackToThisOne(bool inWindow)
    {
        using var visit = new MenuVisit(inWindow);
        (GameData.UnlockedStageKelmar, GameData.UnlockedStageSkae) = (true, true);
        (GameData.ArmorLevel, GameData.SwordLevel, GameData.ShieldLevel) = (5, 6, 6);
        DataManager.SavePlayerData();
        DataManager.SetGenericData("FriselTreasuresCollected", 12);
        var worlds = WyrmbinderDataLoader.Instance.WorldsDataDictionary;
        // 12 treasures out of 41 are 29.3 percent, shown as 29%. The entry is replaced by a
        // changed copy, so the other values of the world stay as loaded.
        worlds["world_frisel"] = worlds["world_frisel"] with { treasuresCount = 41 };
        foreach (var tier in AchievementsManager.Instance.GetWorldAchievements(WorldType.FRISEL).Values.Take(14).SelectMany(static one => one.Steps))
            tier.IsCompleted = true;
        Own(GameData.MAX_VAL);
        GameData.AddGold(GameData.MAX_VAL, false, false);
        OpenMap(visit);
        Expect.All(("52%", "29%", "34%", "39%"),
            (Map.Achievements.Percent!.text, Map.Treasures.Percent!.text, Map.Equipment.Percent!.text, Map.tfWorldProgress!.text));
        visit.Game.CheckLooks(Map.Owner, "map-full");

        visit.Tap("Skae/DoorButton");
        // The treasures and achievements set above belong to Frisel, and the equipment levels
        // alone do not lift Skae above 0%.
        Assert.Equal(("The Embers of Skae", "0%"), (Map.tfWorldName!.text, Map.tfWorldProgress.text));
        visit.Tap("Frisel/DoorButton");
        var hub = WorldGame.IfAny;
        visit.Tap("btPlay");
        // The hub must be the very same object as before: playing the world he is already in
        // closes the map without building the world again.
        Assert.True(IsFree && WorldGame.IfAny == hub);
    }

    /// <summary>
    /// The notice needs three things together: a play time of at least 600, Frisel started, and
    /// Skae not started. Each row after 600 with Frisel breaks one of them, and 599 is just below
    /// the limit.
    /// </summary>
    [Theory]
    [InlineData(599, "Frisel", null)]
    [InlineData(600, "Frisel", "UpdateNoticePopup")]
    [InlineData(600, "none", null)]
    [InlineData(600, "Skae", null)]
    public void OnlyThoseWhoKnewTheGameButNotTheNewDoorHearOfItAndOnlyOnce(float played, string been, string? notice)
    {
        using var visit = new MenuVisit();
        (GameData.UnlockedStageFrisel, GameData.FriselStarted, GameData.SkaeStarted) = (true, been != "none", been == "Skae");
        Wyrmbinder_PlayTimeCounter.Instance!.OverridePlayTime(played);
        Pages.GoToPage("WorldMapPage");
        Assert.Equal(notice, Front);
        while (!IsFree && visit.Game.Host.Now < 10) visit.Escape();
        // The saved play time is now far beyond 600, yet a second visit to the map must bring no
        // notice. This also holds for the row that began with 599.
        Preferences.Set("total_play_time", 9999f);
        OpenMap(visit);
        Assert.Equal((null, "WorldMapPage"), (Front, Pages.ActivePageName));
    }
}
