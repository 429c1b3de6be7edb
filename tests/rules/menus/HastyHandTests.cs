using System.Numerics;
using Engine;
using Wyrmbinder;
using static Tests.MenuVisit;

namespace Tests;

/// <summary>Whoever presses on in haste pays for what he has pressed first, and for nothing that has come up since.</summary>
public class HastyHandTests
{
    static (int, int) Purse => (GameData.Gold, GameData.Gems);

    [Theory]
    [InlineData("StorePopup, Tab2", "SectionButton3/btBuy", 1000)]
    [InlineData("StorePopup, Tab3", "SectionButton1/btBuy", 1000)]
    [InlineData("EquipmentPopup", "gear_armor/Offer/Buy/Button", 1000)]
    [InlineData("EquipmentPopup", "gear_armor/Offer/Buy/Ghost", 0)]
    [InlineData("EquipmentPopup", "Repair/Buy/Button", 1000)]
    [InlineData("EquipmentPopup", "Repair/Buy/Ghost", 0)]
    [InlineData("EquipmentPopup, amulets/Other", "UIArtifactItem_0/HiddenStuff/RevealButton", 1000)]
    [InlineData("EquipmentPopup, amulets/Other", "UIArtifactItem_0/HiddenStuff/RevealButton", 20)]
    [InlineData("EquipmentPopup, amulets/Other", "Plus", 1000)]
    [InlineData("EquipmentPopup, amulets/Other, Plus", "btCancel", 1000)]
    [InlineData("EquipmentPopup, amulets/Other, Plus", "btBuy", 1000)]
    [InlineData("WorldMapPage", "Kelmar/UnlockButton", 1000)]
    [InlineData("WorldMapPage", "Kelmar/DoorButton", 1000)]
    [InlineData("MagicChestHUD", "btOpen", 1000)]
    [InlineData("MagicChestHUD", "btOpen", 20)]
    [InlineData("ArtifactChestHUD", "btOpen", 1000)]
    [InlineData("FightBoostPopup", "BuyButton", 1000)]
    [InlineData("PausePopup", "MapButton/Button", 1000)]
    public void OnlyTheFirstPressPays(string menu, string first, int gold)
    {
        foreach (var isKey in (ReadOnlySpan<bool>)[false, true])
        {
            using var visit = Rich(gold);
            visit.Open(menu);
            var button = Button(first);
            if (!isKey || button.normal != null) Hammer(visit, GoTo(button, visit, isKey));
        }
    }

    /// <summary>What is bought may be gone by then, and what takes its place isn't meant either.</summary>
    [Theory]
    [InlineData("StorePopup, Tab2", "SectionButton1/btBuy", 0.55f)]
    [InlineData("EquipmentPopup", "gear_armor/Offer/Buy/Button", 0.55f)]
    [InlineData("FightBoostPopup", "BuyButton", 0.55f)]
    [InlineData("WorldMapPage, Kelmar/UnlockButton", "BuyWorldPopup/btClose", 0.4f)]
    [InlineData("WorldMapPage", "WorldMapPage/btClose", 0.4f)]
    public void ASecondPressNeitherPaysAgainNorLeadsOn(string menu, string name, float pause)
    {
        foreach (var isKey in (ReadOnlySpan<bool>)[false, true])
        {
            using var visit = Rich(gold: 1000);
            visit.Open(menu);
            var place = GoTo(Button(name), visit, isKey);
            Press(visit, place);
            var purse = Purse;
            visit.Game.Wait(pause);
            var page = (Front, Pages.ActivePageName);
            Press(visit, place);
            visit.Game.Wait(1);
            Assert.Equal((purse, page), (Purse, (Front, Pages.ActivePageName)));
        }
    }

    /// <summary>Its question has the button that pays just where the ferry lies.</summary>
    [Theory]
    [InlineData(false, 20)]
    [InlineData(true, 20)]
    [InlineData(false, 1)]
    [InlineData(true, 1)]
    public void AFerryIsNotPaidBeforeItsQuestionIsRead(bool isKey, int presses)
    {
        using var visit = Rich(gold: 1000);
        var at = Pages.UICamera!.ToScreen(Screen("ConfirmPopup").Child("AnimatedObj/ConfirmButton")!.Position).AsVector2();
        var ferry = new TravelSpot { TP_Destination = "TP_Lake", TravelSpotCost = 20, Mask = Layers.Mask(20) };
        Scenes.Add(new("Ferry", Camera.Main!.FromScreen(new(at, 5)), layer: 20) { new BoxCollider(), ferry });
        visit.Game.Frames(2);
        Hammer(visit, isKey ? null : at, isKey ? ferry.Ask : null, presses);
        Assert.Equal("ConfirmPopup", Front);
        visit.Game.Wait(0.8f);
        visit.Game.Press(Keyboard.Enter);
        Assert.Equal(980, GameData.Gold);
    }

    /// <summary>There is nothing else left to press then.</summary>
    [Fact]
    public void WhoHasSpentAllIsNotShownTheWayOutByTheSameHaste()
    {
        using var visit = Rich(gold: 0);
        GameData.AddGold(GameplaysManager.Instance.CostOfRepair(), false, false);
        visit.Open("EquipmentPopup");
        new ArrowMap(visit).GoTo(WorldGame.Instance.EquipmentMenu!.btRepairShield);
        Hammer(visit, place: null);
        Assert.Equal((0, "EquipmentPopup"), (GameData.Gold, Front));
    }

    static MenuVisit Rich(int gold)
    {
        var visit = new MenuVisit();
        GameData.UnlockedStageFrisel = true;
        GameData.PlayerLevel = 5;
        GameData.AddGold(gold - GameData.Gold, false, false);
        Own(60);
        WorldGame.Instance.PlayerChar.OnSetShieldEnergy(20, 50);
        ArtifactsManager.Instance.EnableArtifacts();
        ArtifactsManager.Instance.CollectPiece(Artifact.ArtifactTypes.AmuletOfLife);
        return visit;
    }

    /// <summary>Presses a place of the screen, or Enter, each time before half a second has passed. Whoever does so only once may take a little longer.</summary>
    static void Hammer(MenuVisit visit, Vector2? place, Action? first = null, int presses = 20)
    {
        var chance = new Random(7);
        Press(visit, place);
        first?.Invoke();
        var purse = Purse;
        for (var i = 0; i < presses; i++)
        {
            visit.Game.Wait(presses == 1 ? 0.55f : 0.05f + 0.35f * chance.NextSingle());
            Press(visit, place);
            var now = Purse;
            Assert.True(now.Item1 >= purse.Item1 && now.Item2 >= purse.Item2, $"Press {i + 2} has paid on {Front ?? Pages.ActivePageName}: {purse} to {now}.");
            purse = now;
        }
    }

    static UIButton Button(string name) =>
        UIRoot.Instance.Owner.GetAllBelow<UIButton>().First(one => one.IsReady() && IsAt(one.Owner, name));

    /// <summary>Where on the screen to press it: nowhere, with keys.</summary>
    static Vector2? GoTo(UIButton button, MenuVisit visit, bool isKey)
    {
        if (isKey) new ArrowMap(visit).GoTo(button);
        visit.Game.Wait(1);
        return isKey ? null : Pages.UICamera!.ToScreen(button.Owner.Position).AsVector2();
    }

    static void Press(MenuVisit visit, Vector2? place)
    {
        if (place is { } at) visit.Game.Drag(at, at, seconds: 0.03f);
        else visit.Game.Hold(Keyboard.Enter, static () => { });
    }
}
