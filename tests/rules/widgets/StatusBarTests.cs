using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class StatusBarTests : SavedWorldTest
{
    readonly Character hero = new();
    readonly UIStorePopup store = new();
    UIStatusBar bar = null!;

    void Begin(bool hasHero = true)
    {
        static SceneObject Holder(Component text) => new("Text") { text };
        bar = new()
        {
            LevelText = new(), XPText = new(), HpValueText = new(), GoldText = new(), GemsText = new(), GoldFeedbackText = new(),
            GoldLossText = new(), GoldLossNearCoinsText = new(), LVL = new("LVL"),
            GoldFeedback = new("GoldFeedback"), GoldLoss = new("GoldLoss"), GoldLossNearCoins = new("GoldLossNearCoins"),
            Potions = new() { tfPotionsNum = new() },
        };
        if (hasHero) (bar.HpBar, bar.ExpBar) = (new() { Bar = new("Fill") }, new() { Bar = new("Fill") });
        Things.Add(() => new("Player", tag: "Player") { hero });
        Things.Add(() => new("UIManager")
        {
            new UIManager(),
            new SceneObject("UI", tag: "UI")
            {
                new SceneObject("StorePopup") { store, new UIPopup() },
                new SceneObject("TopStatusBar")
                {
                    bar, Holder(bar.LevelText), Holder(bar.XPText), Holder(bar.HpValueText), Holder(bar.GoldText), Holder(bar.GemsText),
                    Holder(bar.GoldFeedbackText), Holder(bar.GoldLossText), Holder(bar.GoldLossNearCoinsText), Holder(bar.Potions), Holder(bar.Potions.tfPotionsNum!),
                    bar.LVL, bar.GoldFeedback, bar.GoldLoss, bar.GoldLossNearCoins,
                },
            },
        });
        if (hasHero) Things.Add(() => new("Bars") { Holder(bar.HpBar!), Holder(bar.ExpBar!) });
        hero.SetHp(80, 120);
        Enter("Frisel");
        Frames(1);
    }

    string Shown => string.Join(" ", Active(bar.GoldFeedback), Active(bar.GoldLoss), Active(bar.GoldLossNearCoins)).Trim();
    static string Active(SceneObject? effect) => effect is { IsActive: true } ? effect.Name : "";

    [Fact]
    public void ANewLevelFillsTheBarAnew()
    {
        Begin();
        GameData.AddExp(GameData.PlayerExpNext - 1);
        Frames(1);
        bar.ExpBar!.UpdateType = UIBar.UpdateTypes.LERP;
        (GameData.PlayerLevel, GameData.PlayerExp) = (2, 10);
        bar.RefreshData();
        Frames(2);
        Assert.InRange(bar.ExpBar.Bar!.LocalScale.X, 0.001f, 10f / GameData.PlayerExpNext);
    }

    [Fact]
    public void APrizeWorthMoreThanALevelFillsTheBarAndNoMore()
    {
        Begin();
        (GameData.PlayerExp, GameData.PlayerExpNext) = (875, 210);
        bar.RefreshData();
        Frames(1);
        Assert.Equal((1, "875/210"), (bar.ExpBar!.Bar!.LocalScale.X, bar.XPText!.text));
        bar.Owner.Restart();
        Assert.Equal(1, bar.ExpBar.Bar.LocalScale.X);
    }

    [Fact]
    public void ItShowsTheHeroAndHisPurse()
    {
        Begin();
        GameData.AddGold(250 - GameData.Gold, false, false);
        (GameData.PlayerLevel, GameData.PlayerExp, GameData.PlayerExpNext, GameData.Potions) = (4, 30, 90, 7);
        hero.SetHp(60, 120);
        bar.RefreshData();
        Frames(1);
        Expect.All(("60/120", "4", "30/90", "250", "7"),
            (bar.HpValueText!.text, bar.LevelText!.text, bar.XPText!.text, bar.GoldText!.text, bar.Potions!.tfPotionsNum!.text));
        Assert.Equal((0.5f, 1 / 3f), (bar.HpBar!.Bar!.LocalScale.X, bar.ExpBar!.Bar!.LocalScale.X));
        Assert.Empty(Errors);
    }

    [Fact]
    public void AtTheHighestLevelThereIsNothingToReach()
    {
        Begin();
        GameData.PlayerLevel = GameData.GetLevelMax();
        bar.RefreshData();
        Expect.All(("", "", "80/120"), (bar.LevelText!.text, bar.XPText!.text, bar.HpValueText!.text));
        Assert.False(bar.LVL!.IsActive);
        Assert.False(bar.ExpBar!.Owner.IsActive);
    }

    [Fact]
    public void GainsAndLossesAreSeen()
    {
        Begin(hasHero: false);
        Assert.Equal("", Shown);
        GameData.AddGold(10, false, false);
        GameData.AddGold(25, false, false);
        Assert.Equal(("GoldFeedback", "+25"), (Shown, bar.GoldFeedbackText!.text));
        GameData.RemoveGold(15);
        Assert.Equal(("GoldFeedback  GoldLossNearCoins", "- 15"), (Shown, bar.GoldLossNearCoinsText!.text));
        bar.ShowGoldLoss(5, bShowInCenter: true);
        Assert.Equal("GoldFeedback GoldLoss GoldLossNearCoins", Shown);
        Assert.EndsWith(" 5", bar.GoldLossText!.text);
        Assert.Equal("", bar.HpValueText!.text);
    }

    [Theory]
    [InlineData(nameof(UIStatusBar.Signal_PlusGoldRelease), UIStorePopup.StoreTypes.Coins)]
    [InlineData(nameof(UIStatusBar.Signal_PlusGemsRelease), UIStorePopup.StoreTypes.Gems)]
    public void ThePlusButtonsOpenTheStoreOnTheirSide(string handler, UIStorePopup.StoreTypes side)
    {
        Begin();
        store.SetStoreType(1 - side);
        bar.Owner.SendNamed(handler, new UIButton(), required: true);
        Assert.True(store.Owner.IsActive);
        Assert.Equal(side, store.StoreType);
    }

    [Fact]
    public void TheBarsOfThePagesShowEverything()
    {
        var (whole, purse) = (StatusBars.Hero(), StatusBars.Purse());
        Things.Add(() => new("Player", tag: "Player") { hero });
        Things.Add(() => WorldInterface.Build(new SceneObject("WorldHUD") { new UIPage { showOnAwake = true }, whole, purse }));
        Enter("Frisel");
        Frames(1);
        GameData.AddGold(40, false, false);
        GameData.AddGems(1, false);
        GameData.RemoveGold(15);
        Frames(150);
        foreach (var owner in new[] { whole, purse })
            Assert.Contains($"{GameData.Gold}", owner.GetAllBelow<IText>().Select(text => text.Words));
        Assert.Empty(Errors);
    }
}
