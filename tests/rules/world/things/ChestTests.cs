/*
 * Tests chests and the key that touches what is near, with the stress on paying once and saving in
 * time. A typical test calls Begin with a yard or its own things, walks up with GoTo or StandAt,
 * taps or presses the key, and then reads the wealth, the quest news in Told and the saved count
 * in Found. KillAndStartAgain and ComeBack in between show what survives an interrupted game.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class ChestTests : ThingsTest
{
    /// <summary>
    /// The count is kept under the name of the current scene, so it has to be read while that scene
    /// is open.
    /// </summary>
    static string Found => DataManager.GetGenericData(Scenes.Current + "TreasuresCollected", 0);

    [Fact]
    public void AChestOpensOnceAndItsPagePaysWithTheDoublerCountedOnce()
    {
        Begin();
        GameData.ActivateCoinsDoubler();
        var (gems, potions) = (GameData.Gems, GameData.Potions);
        var chest = GoTo("Yard_BigChest");
        // The second tap must not open it again, which the single reward below confirms.
        Tap(chest, times: 2);
        Play.Until(static () => Hub.RewardPopup.currentRD != null);
        // The page is showing but nothing is paid yet, since the coins come with taking the
        // reward.
        Assert.Equal(0, GameData.Gold);
        Assert.Single(Hub.RewardPopup.rewardDatas);

        Play.TakeReward();
        // No artifact can be found yet, so there is a gem more.
        Expect.All((GameData.ApplyCoinsMultiplier(150), gems + 3, potions + 1), (GameData.Gold, GameData.Gems, GameData.Potions));
        Assert.Equal(["Yard_BigChest"], Told);
        Assert.Null(chest.GetBelow<MapIcon>());
    }

    /// <summary>
    /// The times fall into different moments of the opening, from just after the tap to 3 seconds
    /// later, because a cut at any of them could lose the reward or pay it twice.
    /// </summary>
    [Theory]
    [InlineData("kill", 0.02f), InlineData("kill", 0.5f), InlineData("kill", 1.1f), InlineData("kill", 3)]
    [InlineData("leave", 0.02f), InlineData("leave", 3), InlineData("pause", 0.2f), InlineData("hide", 0.1f)]
    public void WhateverCutsTheOpeningShortItPaysOnce(string what, float after)
    {
        Begin();
        var gems = GameData.Gems;
        var chest = GoTo("Yard_MiddleChest");
        Tap(chest);
        Play.Wait(after);
        if (what == "pause") PauseAndGoOn();
        if (what == "hide") chest.Parent!.SetActive(false);
        // After a pause or a hidden parent the opening must still reach its page before the game
        // is killed.
        if (what is "pause" or "hide") Play.Until(static () => Hub.RewardPopup.currentRD != null);
        if (what == "leave") ComeBack();
        else KillAndStartAgain();

        // Tapping again pays if the cut came too early and must add nothing if it was already
        // paid. Both ways end with 80 gold and one gem.
        Tap(chest = GoTo("Yard_MiddleChest"));
        Play.Wait(3);
        Expect.All((80, gems + 1, "1"), (GameData.Gold, GameData.Gems, Found));
        Assert.Equal(["Yard_MiddleChest"], Told);
        // The lid's up direction points down when it has been thrown open, so the chest also looks
        // opened.
        Assert.True(chest.Child("model/body/Lid")!.Up.Y < 0);
    }

    [Fact]
    public void TheKeyThatTouchesPassesOverAnOpenedChest()
    {
        // The chest is nearer than the log, so the second press would choose it again if opened
        // chests were not passed over.
        Begin(static () => [Chests.Small("Opened", new(0, 0, 4)), Pickups.PineLog("Log", new(1.6f, 0, 5))]);
        StandAt(0, 0);
        Play.Press(Controls.Touch);
        Play.Until(static () => Hub.RewardPopup.currentRD != null);
        Play.TakeReward();
        Play.Until(static () => IsFree);
        Play.Wait(1);
        Play.Press(Controls.Touch);
        Play.Wait(0.5f);
        Assert.Equal(["Opened", "PineLog"], Told);
    }

    [Fact]
    public void TheKeyPassesOverALeverThatIsDown()
    {
        // Near is the closer lever. The second press reaches Far only if a lever that is down no
        // longer counts.
        SceneObject near = Levers.Lever("Near", new(0, 0, 3), 180), far = Levers.Lever("Far", new(1, 0, 5), 180);
        Switch[] both = [near.Get<Switch>()!, far.Get<Switch>()!];
        Begin(() => [new("Levers") { new SwitchGroup { Combination = both }, near, far }]);
        StandAt(0, 0);
        for (var i = 0; i < 2; i++)
        {
            Play.Press(Controls.Touch);
            Play.Wait(0.5f);
        }
        Assert.All(both, static lever => Assert.True(lever.Triggered));
    }

    [Theory]
    [InlineData(Keyboard.Back), InlineData(Controls.Quests)]
    public void TheKeyTouchesNothingThroughWhatLiesOverTheWorld(Keyboard opens)
    {
        Begin(static () => [Jars.Clay("Pot", new(0, 0, 3))]);
        StandAt(0, 0);
        Play.Wait(3);
        Play.Press(opens);
        Play.Wait(1);
        Assert.NotNull(UIManager.Instance.FrontPopup);
        // Pressed while a popup is in front, so the jar has to stay whole until the popup is
        // closed and the key is pressed again.
        Play.Press(Controls.Touch);
        Play.Press(Keyboard.Back);
        Play.Until(static () => IsFree && UIManager.Instance.FrontPopup == null);
        Play.Wait(0.5f);
        Assert.True(Play.Find("Pot").Child("jar")!.IsActive);
        Play.Press(Controls.Touch);
        Assert.False(Play.Find("Pot").Child("jar")!.IsActive);
    }

    /// <summary>
    /// The reach depends on direction as well as distance: a jar 4.6 away at his side breaks, and
    /// so does one 3.2 away behind him, but one 5 away behind him does not.
    /// </summary>
    [Theory]
    [InlineData(0, 4, true), InlineData(4.5f, -1, true), InlineData(-1, -3, true), InlineData(3, -4, false)]
    public void TheKeyBreaksAJarAlsoBesideThePictureButNotFarBehindHim(float x, float z, bool isBroken)
    {
        Begin(() => [Jars.Clay("Pot", new(x, 0, z))]);
        StandAt(0, 0);
        Play.Press(Controls.Touch);
        Assert.Equal(isBroken, !Play.Find("Pot").Child("jar")!.IsActive);
    }

    [Fact]
    public void TheKeyOpensTheWizardsChest()
    {
        Begin(static () => [PrizeChests.Orvins(new(0, 0, 2.4f), 180)]);
        StandAt(0, 0);
        Play.Press(Controls.Touch);
        Play.Until(static () => UIManager.Instance.ActivePageName == "MagicChestHUD", within: 3);
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void AnEmptyChestIsStillFoundAndShowsNoPage(bool hasData)
    {
        Begin(() =>
        {
            var treasure = Chests.Small("Empty", new(0, 0, 5));
            treasure.Get<RewardData>()!.Rewards.Clear();
            // Either the reward list is emptied, or the chest's child is hung under a bare object
            // that has no RewardData at all.
            return [hasData ? treasure : new("Bare", treasure.Position) { treasure.Child("Empty")! }];
        });
        Tap(GoTo("Empty"));
        Play.Wait(2);
        Assert.Equal(["Empty"], Told);
        Assert.Equal("1", Found);
        Assert.True(IsFree);
    }

    [Theory]
    [InlineData("Things", "Sand", 5, "Yard_BuriedChest", false)]
    [InlineData("Things", "Persistent_YardWall", 5, "Yard_WalledChest", true)]
    [InlineData("FireThings", "Yard_Heap", 1, "Yard_HeapChest", true)]
    public void WhatIsUncoveredAndLeftCanBeFetchedLater(string yard, string cover, int taps, string chest, bool staysUncovered)
    {
        Begin(yard);
        // Stops one strike short, to show that the cover hides the chest until the last one. With
        // taps of 1 this strikes nothing.
        Strike(GoTo(cover), taps - 1);
        Play.Wait(0.3f);
        Assert.Null(Scenes.Find(chest));
        Strike(Play.Find(cover));
        Play.Until(() => Scenes.Find(chest) != null, within: 1);
        Play.Frames(2);

        KillAndStartAgain();
        // Sand covers the chest again after a restart and needs its five taps once more, while the
        // wall and the heap stay gone.
        Assert.Equal(staysUncovered, Scenes.Find(cover) == null);
        if (!staysUncovered) Tap(GoTo(cover), taps);
        Play.Wait(0.3f);
        Tap(GoTo(chest, away: 5.5f));
        Assert.Equal([chest], Told);
    }
}
