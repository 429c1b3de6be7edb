using Engine;
using Wyrmbinder;
using static Tests.MenuVisit;

namespace Tests;

/// <summary>What can't be had now says why, and what can says what it brings.</summary>
public class ReasonTests
{
    static string Say(string key) => LocalizationsManager.GetLocaleString(key);

    [Fact]
    public void ADarkButtonOfThePauseIsExplained()
    {
        using var visit = new MenuVisit();
        var why = Screen("PausePopup").Get<UIPausePopup>()!;
        visit.Escape();
        Assert.Equal("", why.tfWhy!.text);
        visit.Escape();
        why.AncientChest!.Owner.Parent!.SetActive(false);
        visit.Escape();
        Assert.Equal(Say("pause_chest_unfound"), why.tfWhy.text);
        DialogsManager.Instance.IsInDialog = true;
        visit.Game.Frames(2);
        Assert.Equal(Say("pause_not_now"), why.tfWhy.text);
    }

    [Theory]
    [InlineData(5, "7")]
    [InlineData(12, "")]
    public void TheStoreSaysHowMuchIsMissing(int gems, string missing)
    {
        using var visit = new MenuVisit();
        Own(gems);
        Store.TakesGems(12);
        visit.Game.Wait(0.5f);
        Assert.Equal((missing != "", missing != ""), (Front == "StorePopup", Screen("StorePopup").Get<UIStorePopup>()!.tfMissing!.text.EndsWith(Say("store_missing_gems").Replace("$", missing)) && missing != ""));
    }

    [Fact]
    public void TheStoreSaysThatTheGoldWouldNotFitIntoThePurse()
    {
        using var visit = new MenuVisit();
        Own(500);
        GameData.AddGold(GameData.MAX_VAL, false, false);
        Store.Open(UIStorePopup.StoreTypes.Coins);
        visit.Game.Wait(0.5f);
        var store = Screen("StorePopup").Get<UIStorePopup>()!;
        store.CoinsSection!.AddCoinsById(0);
        Assert.Equal((Say("store_full"), 500), (store.tfMissing!.text, GameData.Gems));
    }

    [Fact]
    public void AnUpgradeSaysWhatItBrings()
    {
        using var visit = new MenuVisit();
        (GameData.PlayerLevel, GameData.ArmorLevel, GameData.SwordLevel, GameData.ShieldLevel) = (5, 3, 3, 3);
        GameData.AddGold(GameData.MAX_VAL, false, false);
        UIRoot.Instance.OpenPopup("EquipmentPopup");
        visit.Game.Wait(0.8f);
        var gear = WorldGame.Instance.EquipmentMenu;
        var promised = gear.tfArmorWorth!.text.Split("→ ")[1];
        visit.Game.Tap(gear.btUpgradeArmor!.Owner);
        visit.Game.Wait(0.3f);
        Assert.Equal($"{GameplaysManager.Instance.MaxPlayerHealthBasedOnRank()}", promised);
    }

    [Fact]
    public void TheHighestLevelIsNamedWhereTheOthersWereCounted()
    {
        using var visit = new MenuVisit();
        var bar = WorldGame.Instance.HUD.TopStatusBar!;
        bar.RefreshData();
        Assert.False(bar.Highest!.IsActive);
        GameData.PlayerLevel = 40;
        Assert.True(GameData.HasHitLevelCap());
        bar.RefreshData();
        Assert.True(bar.Highest.IsActive);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheKeypadLeadsBackToTheGear(bool afterAWrongCode)
    {
        using var visit = new MenuVisit();
        ArtifactsManager.Instance.EnableArtifacts();
        UIArtifactItem.LastCodeArtifact = ArtifactsManager.Instance.GetArtifact(Artifact.ArtifactTypes.EmblemOfTheOak);
        Pages.GoToPage("SecretCodesMenu");
        visit.Game.Wait(1);
        if (afterAWrongCode)
        {
            visit.Game.Press(Keyboard.One);
            visit.Game.Press(Keyboard.Enter);
            visit.Game.Wait(1);
            Assert.Equal("NoticePopup", Front);
        }
        visit.Escape();
        visit.Game.Wait(0.5f);
        Assert.Equal(("EquipmentPopup", UIEquipmentPopup.SubMenus.Emblems), (Front, UIEquipmentPopup.NextMenu));
    }
}
