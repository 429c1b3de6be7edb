using Engine;
using Wyrmbinder;
using static Tests.MenuVisit;

namespace Tests;

/// <summary>The arrow keys in all menus. Whoever uses them always sees what Enter would press.</summary>
public class ArrowTests
{
    [Theory]
    [InlineData("StartPage", 2)]
    [InlineData("WorldMapPage", 9)]
    [InlineData("SecretCodesMenu", 14)]
    [InlineData("MagicChestHUD", 2)]
    [InlineData("ArtifactChestHUD", 2)]
    [InlineData("PausePopup", 9)]
    [InlineData("OptionsPopup", 7)]
    [InlineData("StorePopup, Tab2", 7)]
    [InlineData("StorePopup, Tab3", 7)]
    [InlineData("SaveMePopup", 2)]
    [InlineData("FightBoostPopup", 4)]
    [InlineData("WarningPopup", 2)]
    [InlineData("ConfirmPopup", 2)]
    [InlineData("HelpWebPopup", 2)]
    [InlineData("EquipmentPopup", 7)]
    [InlineData("EquipmentPopup, amulets/Other", 8)]
    [InlineData("AchievementsMenu", 5)]
    public void EachLeadsWhereItPointsAndTogetherTheyLeadEverywhere(string menu, int buttons)
    {
        using var visit = new MenuVisit();
        GameData.UnlockedStageFrisel = true;
        GameData.PlayerLevel = 5;
        GameData.AddGold(5000, false, false);
        OwnTwoAmulets();
        AchievementsManager.Instance.UnlockAll();
        visit.Open(menu);

        var all = Screen(menu.Split(',')[0]).GetAllBelow<UIButton>().Where(static button => button.normal != null && Pages.Reach(button) != null).ToArray();
        Assert.True(all.Length >= buttons, $"There are only {string.Join(", ", all.Select(ArrowMap.Tell))}.");
        var arrows = new ArrowMap(visit);
        Assert.Empty(all.Except(arrows.Found).Select(ArrowMap.Tell));
        foreach (var button in all) arrows.GoTo(button);
    }

    /// <summary>Nobody pays for what lies a row further, or beside the way.</summary>
    [Theory]
    [InlineData("EquipmentPopup, amulets/Other", "UIArtifactItem_0/ShowStuff/Plus", Keyboard.Down, "UIArtifactItem_1/ShowStuff/Plus")]
    [InlineData("EquipmentPopup, amulets/Other", "equipment/Other", Keyboard.Down, "UIArtifactItem_0/ShowStuff/Plus")]
    [InlineData("EquipmentPopup, amulets/Other", "emblems/Other", Keyboard.Down, "UIArtifactItem_0/EquipCheckbox/Active")]
    [InlineData("EquipmentPopup, amulets/Other", "UIArtifactItem_0/ShowStuff/Plus", Keyboard.Left, "UIArtifactItem_0/ShowStuff/Plus")]
    [InlineData("StorePopup, Tab3", "Tab2", Keyboard.Right, "StorePopup/btClose")]
    [InlineData("StorePopup, Tab2", "StorePopup/btClose", Keyboard.Left, "Tab3")]
    public void TheNextIsTheNearestInItsRowOrTheNextRow(string menu, string from, Keyboard arrow, string to)
    {
        using var visit = new MenuVisit();
        OwnTwoAmulets();
        visit.Open(menu);
        new ArrowMap(visit).GoTo(Shown(from).Get<UIButton>()!);
        visit.Game.Press(arrow);
        Assert.Equal(Shown(to).Get<UIButton>(), ArrowMap.Chosen);
    }

    /// <summary>What Enter then does can't be taken back.</summary>
    [Theory]
    [InlineData(Keyboard.Left, "ContinueButton")]
    [InlineData(Keyboard.Right, "RetreatButton")]
    public void TheFirstArrowAtADefeatLeadsToItsSide(Keyboard arrow, string to)
    {
        using var visit = new MenuVisit();
        visit.Open("SaveMePopup");
        visit.Game.Press(arrow);
        Assert.Equal(Shown($"SaveMePopup/{to}").Get<UIButton>(), ArrowMap.Chosen);
    }

    /// <summary>One is whole.</summary>
    static void OwnTwoAmulets()
    {
        ArtifactsManager.Instance.EnableArtifacts();
        foreach (var piece in (ReadOnlySpan<Artifact.ArtifactTypes>)[Artifact.ArtifactTypes.AmuletOfLife, Artifact.ArtifactTypes.AmuletOfWisdom])
            ArtifactsManager.Instance.CollectPiece(piece);
        ArtifactsManager.Instance.LevelUpArtifact(Artifact.ArtifactTypes.AmuletOfWisdom);
    }
}
