using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What the player can buy in a fight: a drink, another life, blessings.</summary>
public class FightPurchaseTests : HudTest
{
    UIPotions Potions => Fight.potions!.Get<UIPotions>()!;
    bool IsShopOpen => Pages.FrontPopup?.Owner == Shop.Owner;

    void Thirsty() => Hero.SetHp(1, 1000);

    [Fact]
    public void PotionsGetDearerWithinABattle()
    {
        Begin();
        Own(gems: 50, potions: 1);
        var gems = new List<int>();
        for (var i = 0; i < 6; i++)
        {
            var before = GameData.Gems;
            Thirsty();
            Frames(45);
            Release(Potions.Owner.Child("PotionsButton")!);
            Assert.Equal("drink", News());
            gems.Add(before - GameData.Gems);
        }
        Assert.Equal([0, 1, 3, 4, 5, 5], gems);
        Assert.Equal(0, GameData.Potions);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void HoweverOftenAHastyHandPressesItDrinksOnce(bool isKey)
    {
        Begin();
        Own(gems: 50, potions: 2);
        foreach (var left in (ReadOnlySpan<(int, int)>)[(1, 50), (0, 50), (0, 49)])
        {
            Frames(45);
            for (var i = 0; i < 6; i++)
            {
                Thirsty();
                Frames(15);
                Press();
            }
            Expect.All(("drink", left), (News(), (GameData.Potions, GameData.Gems)));
        }

        void Press()
        {
            if (!isKey)
            {
                Release(Potions.Owner.Child("PotionsButton")!);
                return;
            }
            Host.Input.Key(Controls.Potion).Begin();
            Frames(1);
            Host.Input.Key(Controls.Potion).End();
            Frames(1);
        }
    }

    [Fact]
    public void WhoIsWellDoesNotDrink()
    {
        Begin();
        Own(gems: 0, potions: 0);
        Hero.SetHp(120, 120);
        Potions.FreePot = true;
        Potions.DrinkPotion();
        Expect.All(("", true, false), (News(), Potions.FreePot, IsShopOpen));
        Thirsty();
        // A present costs nothing, and is one only once.
        Own(gems: 9, potions: 2);
        Potions.DrinkPotion();
        Expect.All(("drink", false, 9, 2), (News(), Potions.FreePot, GameData.Gems, GameData.Potions));
    }

    [Theory]
    [InlineData(5, "drink")]
    [InlineData(0, "")]
    public void AfterTheShopTheDrinkComesByItself(int bought, string expected)
    {
        Begin();
        Own(gems: 0, potions: 0);
        Thirsty();
        Potions.DrinkPotion();
        Frames(2);
        Expect.All((true, UIStorePopup.StoreTypes.Gems, ""), (IsShopOpen, Shop.StoreType, News()));
        Assert.Equal(LocalizationsManager.GetLocaleString("store_missing_gems").Replace("$", "1"), Shop.tfMissing.text);
        GameData.AddGems(bought, false);
        Pages.PopPopup();
        Frames(2);
        Assert.Equal((expected, false), (News(), IsShopOpen));
        Frames(5);
        Assert.Equal("", News());
    }

    [Fact]
    public void AnotherLifeHasItsPrice()
    {
        Begin();
        Own(gems: 7);
        Pages.PushPopup("SaveMePopup");
        Frames(70);
        Release(SaveMe.Child("ContinueButton")!);
        Assert.Equal((true, ""), (IsShopOpen, News()));
        Pages.PopPopup();
        Assert.True(SaveMe.IsActive);
        GameData.AddGems(3, false);
        Frames(70);
        Release(SaveMe.Child("ContinueButton")!);
        Expect.All(("revive", 2, false), (News(), GameData.Gems, SaveMe.IsActive));

        Pages.PushPopup("SaveMePopup");
        Frames(1);
        Assert.Equal("x10", SaveMe.Get<UISaveMePopup>()!.tfPrice!.text);
        Release(SaveMe.Child("RetreatButton")!);
        Expect.All(("retreat", 2, false), (News(), GameData.Gems, SaveMe.IsActive));
    }

    /// <param name="pause">Seconds between two blows.</param>
    [Theory]
    [InlineData("key", 0.15f)]
    [InlineData("arrow and key", 0.15f)]
    [InlineData("finger", 0.15f)]
    [InlineData("finger", 0.3f)]
    [InlineData("finger", 0.8f)]
    [InlineData("key", 0.5f)]
    public void AHandThatStillFightsBuysNoLifeAndOneThatWantsItGetsUpSoon(string hand, float pause)
    {
        Begin();
        Own(gems: 20);
        Strike();
        Pages.PushPopup("SaveMePopup");
        Frames(1);
        if (hand == "arrow and key") Strike(Host.Input.Key(Keyboard.Left));
        for (var end = Host.Now + 3; (hand == "key" || pause < 0.5f) && Host.Now < end;) Strike();
        Assert.Equal((20, true), (GameData.Gems, SaveMe.IsActive));
        Frames(25);
        // Nothing is framed before he looks for it.
        if (hand == "key") Strike(Host.Input.Key(Keyboard.Left));
        var began = Host.Now;
        while (GameData.Gems == 20 && Host.Now < began + 10) Strike();
        Assert.Equal((12, false), (GameData.Gems, SaveMe.IsActive));
        Assert.InRange(Host.Now - began, 0, 0.1 + 2 * pause);

        void Strike(Press? press = null)
        {
            press ??= hand.EndsWith("key") ? Host.Input.Key(Keyboard.Space) : Host.Input.Finger(0);
            press.Begin(Pages.UICamera!.ToScreen(SaveMe.Child("ContinueButton")!.Position).AsVector2());
            Frames(2);
            press.End();
            Frames((int)(pause * 60));
        }
    }

    UIFightBoostElement[] Rows => Blessings.Get<UIFightBoostPopup>()!.boostsElements;
    string Prices => string.Join(" ", Rows.Select(row => row.State == UIFightBoostElement.BoostElementStates.Equipped ? "has" : row.tfCost!.text + row.currencyIcoRndr!.Sprite?.Name));

    void OpenBlessings()
    {
        Pages.PushPopup("FightBoostPopup");
        Frames(30);
    }

    [Theory]
    [InlineData(5, 40)]
    [InlineData(6, 80)]
    [InlineData(9, 120)]
    public void TheFirstBlessingCostsGoldAndTheOthersGems(int level, int price)
    {
        Begin();
        GameData.PlayerLevel = level;
        Own(gold: price, gems: 3);
        OpenBlessings();
        Assert.Equal($"x{price}coin-icon x{price}coin-icon x{price}coin-icon", Prices);
        Release(Rows[1].btBuy!.Owner);
        Assert.Equal(("armour", "x1gem-icon has x1gem-icon"), (News(), Prices));
        Release(Rows[2].btBuy!.Owner);
        Assert.Equal(("sword", "x2gem-icon has has"), (News(), Prices));
        Release(Rows[0].btBuy!.Owner);
        Expect.All(("shield", "has has has", 0, 0), (News(), Prices, GameData.Gold, GameData.Gems));
    }

    [Fact]
    public void AWayToTheShopMakesTheLastBlessingNoCheaper()
    {
        Begin();
        GameData.PlayerLevel = 1;
        Own(gold: 40, gems: 2);
        OpenBlessings();
        Release(Rows[1].btBuy!.Owner);
        Release(Rows[2].btBuy!.Owner);
        Release(Rows[0].btBuy!.Owner);
        Assert.True(IsShopOpen);
        Pages.PopPopup();
        Frames(2);
        Assert.Equal("x2gem-icon has has", Prices);
    }

    [Fact]
    public void WhoCanNotPayIsLedToTheShop()
    {
        Begin();
        GameData.PlayerLevel = 1;
        Own(gold: 39);
        OpenBlessings();
        Release(Rows[0].btBuy!.Owner);
        Expect.All((true, UIStorePopup.StoreTypes.Coins, "", 39), (IsShopOpen, Shop.StoreType, News(), GameData.Gold));
    }

    [Fact]
    public void TheFightBeginsOnceTheBlessingsAreClosed()
    {
        Begin();
        Fight.SetHUDVisibility(true);
        OpenBlessings();
        Assert.False(Fight.swordButton!.Owner.IsActive);
        var next = Blessings.Child("AnimatedObj/ContinueButton")!;
        Release(next);
        Release(next);
        Assert.Equal("", News());
        Frames(30);
        Expect.All(("begin", false, true), (News(), Blessings.IsActive, Fight.swordButton.Owner.IsActive));
    }
}
