using Engine;
using Wyrmbinder;
using static Wyrmbinder.Artifact;

namespace Tests;

/// <summary>Buying, revealing, wearing and unlocking, with a finger on the real screens.</summary>
public sealed class EquipmentTests : IDisposable
{
    readonly PlayedGame game = PlayedGame.Start("Prizes", inWindow: false);

    public EquipmentTests()
    {
        game.Wait(1);
        Artifacts.EnableArtifacts();
        GameData.PlayerLevel = 5;
    }

    public void Dispose() => game.Dispose();

    static WorldGame Hub => WorldGame.Instance;
    static ArtifactsManager Artifacts => ArtifactsManager.Instance;
    static UIEquipmentPopup Inventory => Hub.EquipmentMenu;

    [Theory]
    [InlineData(-1, 1)]
    [InlineData(0, 2)]
    [InlineData(1000, 2)]
    public void ADoubleClickBuysOneLevelOrNone(int spare, int level)
    {
        var price = GameplaysManager.Instance.CostOfStatUpgrade(1);
        GameData.AddGold(price + spare, false, false);
        Assert.Equal(spare >= 0, Hub.HUD.EquipmentReminder!.IsActive);
        Open();
        game.Tap(Inventory.btUpgradeArmor!.Owner);
        game.Tap(Inventory.btUpgradeArmor.Owner);
        Expect.All((level, spare < 0 ? price + spare : spare, 90 + 10 * level), (GameData.ArmorLevel, GameData.Gold, Hub.PlayerChar.HpMax));
    }

    [Fact]
    public void ARepairAndABetterShieldAreKept()
    {
        GameData.AddGold(500, false, false);
        Hub.PlayerChar.OnSetShieldEnergy(20, 50);
        Open();
        game.Tap(Inventory.btRepairShield!.Owner);
        game.Tap(Inventory.btRepairShield.Owner);
        Assert.Equal((470, 50), (GameData.Gold, Hub.PlayerChar.ShieldEnergy));
        game.Tap(Inventory.btUpgradeShield!.Owner);
        game.Press(Keyboard.Back);
        game.Wait(0.5f);
        AssertTheWorldIsHis();
        Scenes.Load("Prizes");
        game.Wait(1);
        Assert.Equal((2, 55), (GameData.ShieldLevel, Hub.PlayerChar.ShieldEnergy));
    }

    [Fact]
    public void AnArtifactIsRevealedBoughtWornAndTakenOff()
    {
        GameData.AddGold(349, false, false);
        Open(Inventory.AmuletsTabButtonDisabled);
        var (wisdom, life) = (Row(ArtifactTypes.AmuletOfWisdom), Row(ArtifactTypes.AmuletOfLife));
        game.Tap(life.RevealButton!);
        game.Tap(life.RevealButton!);
        game.Wait(3);
        // The next is dearer, and he is one coin short.
        game.Tap(wisdom.RevealButton!);
        UIManager.Instance.RemovePopupFromStack("StorePopup");
        game.Wait(1);
        Expect.All((249, "x250", "1/4", true), (GameData.Gold, wisdom.ArtifactRevealCostText!.text, life.ArtifactPiecesText!.text, wisdom.HiddenStuff!.IsActive));

        var gems = GameData.Gems;
        game.Tap(life.PlusButton!);
        game.Press(Keyboard.Back);
        Assert.Equal((true, false), (Inventory.Owner.IsActive, Inventory.ArtifactUpgradeMenu!.IsActive));
        game.Tap(life.PlusButton!);
        game.Wait(0.5f);
        game.Press(Keyboard.Enter);
        game.Press(Keyboard.Enter);
        game.Wait(3);
        Expect.All((gems - 6, 110, true), (GameData.Gems, Hub.PlayerChar.HpMax, life.SelectedBG!.IsActive));

        Artifacts.LevelUpArtifact(ArtifactTypes.AmuletOfWisdom);
        Inventory.RefreshCategory(ArtifactCategories.Amulet);
        game.Frames(2);
        game.Tap(wisdom.EquipCheckbox!);
        Expect.All((100, false, true), (Hub.PlayerChar.HpMax, life.SelectedBG.IsActive, AmuletOfWisdom.EnabledAbility));
        game.Wait(0.5f);
        game.Tap(wisdom.EquipCheckbox!);
        Assert.False(Artifacts.HasArtifactEquipped(ArtifactCategories.Amulet));
    }

    [Fact]
    public void AListScrollsByTheWheelWithoutGarbage()
    {
        Open(Inventory.EmblemsTabButtonDisabled);
        game.Host.Input.MoveMouse(new(640, 360));
        game.Host.Input.TurnWheel(9);
        game.Wait(1.5f);
        Expect.All((4, true, false), (Inventory.EmblemsScroller!.snapY, Inventory.ArrowMoreUp!.IsActive, Inventory.ArrowMoreDown!.IsActive));
        game.Host.Input.TurnWheel(-1);
        game.Frames(3);
        Assert.Equal(0, GameTest.Garbage(() => game.Frames(1)));
    }

    [Theory]
    [InlineData("4172", true)]
    [InlineData("4179<2", true)]
    [InlineData("000000000004172", true)]
    [InlineData("8035", false)]
    [InlineData("<", false)]
    public void OnlyItsOwnCodeUnlocksAnArtifact(string keys, bool isRight)
    {
        var oak = Artifacts.GetArtifact(ArtifactTypes.EmblemOfTheOak)!;
        Assert.Equal("4172", Scenes.FindFirst<Content.CodeStone>()!.Digits!.Text);
        Open(Inventory.EmblemsTabButtonDisabled);
        Inventory.ScrollToArtifactItem(oak);
        game.Wait(1.5f);
        // He had left the game at the stone hand's keypad.
        UISecretCodesMenu.FromStoneHand = true;
        game.Tap(Row(oak.ArtifactType).RevealButtonWithCode!);
        game.Wait(1);
        foreach (var key in keys) game.Tap(game.Find(key == '<' ? "del_key" : $"{key}_key"));
        game.Tap(game.Find("btConfirm"));
        game.Wait(0.7f);
        Assert.Equal((isRight ? 1 : 0, isRight ? "EquipmentPopup" : "NoticePopup"), (oak.ArtifactLevel, UIManager.Instance.FrontPopup!.Owner.Name));
        Assert.Equal(isRight, Inventory.ArtifactRevealEffect!.IsActive);
        if (!isRight)
        {
            game.Press(Keyboard.Enter);
            game.Wait(0.8f);
            Assert.True(Inventory.MenuEmblems!.IsActive, "He is not back in his gear.");
        }
        game.Press(Keyboard.Back);
        game.Wait(0.5f);
        AssertTheWorldIsHis();
    }

    [Fact]
    public void FromTheStoneHandTheListGoesToTheArtifactAndAMissingCodeIsNoCode()
    {
        var castle = Artifacts.GetArtifact(ArtifactTypes.EmblemOfTheCastle)!;
        Ask("");
        game.Press(Keyboard.Back);
        AssertTheWorldIsHis();
        Ask("");
        game.Press(Keyboard.Enter);
        game.Wait(1);
        game.Press(Keyboard.Enter);
        Assert.Equal(0, castle.ArtifactLevel);

        Ask("7");
        game.Press(Keyboard.Seven);
        game.Press(Keyboard.Enter);
        game.Wait(1.5f);
        var (row, sparks) = (Row(castle.ArtifactType).PicturePosition, Inventory.ArtifactRevealEffect!.Position);
        Assert.True(Inventory.EmblemsScroller!.Shows(row) && MathF.Abs(row.Y - sparks.Y) < 0.3f, $"The row is at {row}, the effect at {sparks}.");

        void Ask(string code)
        {
            game.Wait(0.5f);
            WyrmbinderDataLoader.Instance.SecretCodes["EmblemOfTheCastle_secret_code"] = code;
            (UISecretCodesMenu.FromStoneHand, UIArtifactItem.LastCodeArtifact) = (true, castle);
            UIManager.Instance.GoToPage("SecretCodesMenu");
            game.Wait(1);
        }
    }

    [Fact]
    public void FindsAreShownOneByOneAndCountedOnce()
    {
        Hub.RewardPopup.PushRewardDatas(new() { rewardType = RewardTypes.Treasure, eArtifactWon = ArtifactTypes.RuneOfIce });
        game.Wait(1.5f);
        game.Tap(Hub.RewardPopup.artifactElement!.collectButton!.Owner);
        game.Until(static () => UIArtifactCollectedMenu.Shown != null);
        Hub.GenericHUD.CollectedArtifact(ArtifactTypes.RuneOfIce);
        foreach (var pieces in (string[])["2/4", "1/4"])
        {
            game.Wait(0.5f);
            Assert.Equal((pieces, false), (UIArtifactCollectedMenu.Shown!.ArtifactLevelText!.text, Hub.Cam.InputEnabled));
            game.Press(Keyboard.Back);
        }
        AssertTheWorldIsHis();
    }

    [Fact]
    public void TheEquipmentOfANewLevelWaitsUntilAFindWasSeen()
    {
        UIRoot.Instance.OpenPopup("LevelUpPopup");
        Hub.GenericHUD.CollectedArtifact(ArtifactTypes.RuneOfIce);
        game.Wait(10);
        Assert.False(Inventory.Owner.IsActive);
        game.Tap(UIArtifactCollectedMenu.Shown!.ContinueButton!.Owner);
        game.Wait(1);
        Assert.True(Inventory.Owner.IsActive);
    }

    void Open(SceneObject? tab = null)
    {
        game.Tap(Hub.HUD.EquipmentButton!.Owner);
        game.Wait(0.6f);
        if (tab != null) game.Tap(tab);
        game.Wait(0.5f);
    }

    static UIArtifactItem Row(ArtifactTypes type) => Inventory.Owner.GetAllBelow<UIArtifactItem>().Single(row => row.GetArtifact().ArtifactType == type);

    internal static void AssertTheWorldIsHis() => Expect.All(
        ("WorldHUD", true, true, true, false),
        (UIManager.Instance.ActivePageName, Hub.Cam.InputEnabled, Hub.HUD.EquipmentButton!.Owner.IsActive, Hub.HUD.RunButton!.Owner.IsActive, UIRoot.Instance.IsAnyPopupOpen()));
}
