using Engine;
using Wyrmbinder;
using static Tests.MenuVisit;
using static Wyrmbinder.UIStorePopup;

namespace Tests;

public class StoreTests
{
    static UIStorePopup Shop => Screen("StorePopup").Get<UIStorePopup>()!;

    [Theory]
    [InlineData(4, 0, 550, StoreTypes.Coins)]
    [InlineData(9, 5, 550, StoreTypes.Coins)]
    [InlineData(3, 3, 0, StoreTypes.Gems)]
    public void ADoubleClickBuysGoldOnceOrShowsHowGemsAreFound(int gems, int left, int bought, StoreTypes tab)
    {
        using var visit = new MenuVisit();
        Own(gems);
        var gold = GameData.Gold;
        visit.Tap("WorldHUD/PlusGold");
        visit.Tap("SectionButton3/btBuy", times: 2);
        Assert.Equal(tab, Shop.StoreType);
        visit.KillAndStartAgain();
        Expect.All((left, gold + bought, gems - left), (GameData.Gems, GameData.Gold, GameData.CurrentWorldGemsSpent));
    }

    [Fact]
    public void WhatIsMissingIsSaidWhereItIsHadAndUntilItIsThere()
    {
        using var visit = new MenuVisit();
        Own(3);
        Store.Open(StoreTypes.Coins, missing: 300);
        visit.Game.Wait(0.5f);
        Assert.Equal("Gold: 300 missing", Shop.tfMissing.text);
        visit.Tap("Tab3");
        Assert.Equal("", Shop.tfMissing.text);
        visit.Tap("Tab2");
        visit.Tap("SectionButton1/btBuy");
        Assert.Equal("Gold: 180 missing", Shop.tfMissing.text);
        visit.Tap("SectionButton2/btBuy");
        Assert.Equal("", Shop.tfMissing.text);
    }

    [Fact]
    public void EachHelperIsBoughtOnceAndKept()
    {
        using var visit = new MenuVisit();
        Own(100);
        visit.Tap("WorldHUD/PlusGems");
        visit.Tap("Tab3");
        foreach (var (i, owned) in ((string[])["x---", "xx--", "xxx-", "xxxx"]).Index())
        {
            visit.Tap($"SectionButton{i + 1}/btBuy", times: 2);
            Shop.BoostsSection!.AddHelperById(i);
            Assert.Equal(owned, Owned());
        }
        visit.KillAndStartAgain();
        Assert.Equal((45, "xxxx"), (GameData.Gems, Owned()));

        static string Owned() => string.Concat(
            new[] { GameData.HasCoinsDoubler, GameData.HasCoinsProtection, GameData.HasCartographer,
                GameData.HasCollector }.Select(static has => has ? 'x' : '-'));
    }

    [Fact]
    public void ClosingItGivesBackWhatWasThereBefore()
    {
        using var visit = new MenuVisit();
        visit.Tap("WorldHUD/PlusGems");
        Assert.True(TimeManager.Instance.MasterSource!.IsPaused);
        Assert.Equal(1, Shown("StorePopup/AnimatedObj").LocalScale.X, 0.001f);
        visit.Escape();
        Assert.True(IsFree);

        visit.Tap("AchievementButton");
        Store.Open(StoreTypes.Coins);
        visit.Escape();
        Assert.Equal(("AchievementsMenu", false), (Front, WorldGame.Instance.Cam.InputEnabled));
        visit.Escape();

        visit.Escape();
        visit.Tap("StoreButton/Button");
        visit.Tap("StorePopup/btClose", times: 2);
        Assert.Equal("PausePopup", Front);
        visit.Escape();
        Assert.True(IsFree);
    }

    [Theory, Played]
    public void ItLooksRightToThePoorAndTheRich(bool inWindow)
    {
        using var visit = new MenuVisit(inWindow);
        Own(3);
        visit.Tap("WorldHUD/PlusGems");
        Assert.False(Shop.GemsSection!.SectionButtons[4].IsShown(), "Nobody shows videos.");
        visit.Game.CheckLooks(Shop.Owner, "store-gems");
        visit.Tap("Tab2");
        visit.Game.CheckLooks(Shop.Owner, "store-gold");
        Own(GameData.MAX_VAL);
        GameData.ActivateCartographer();
        visit.Tap("Tab3");
        visit.Game.CheckLooks(Shop.Owner, "store-helpers");
    }
}
