/*
 * Plays the menus with key presses and checks which screen is in front, which button is chosen and
 * what the game's data became. A test starts its own MenuVisit, opens a menu by its key or by
 * visit.Open, and moves the choice with arrow keys or an ArrowMap. Enter then presses what is
 * chosen. The waits between presses matter, because a popup, a list or a purchase needs some
 * frames before its result can be read.
 */
using Engine;
using Wyrmbinder;
using static Tests.MenuVisit;

namespace Tests;

/// <summary>A player who has no mouse.</summary>
public class KeysAloneTests
{
    /// <summary>
    /// Tries both ways out of a popup: the key that opened it, and Escape.
    /// </summary>
    [Theory]
    [InlineData(Controls.Quests, "QuestMenu")]
    [InlineData(Controls.Gear, "EquipmentPopup")]
    [InlineData(Controls.Cups, "AchievementsMenu")]
    public void EachButtonOfTheRoadHasAKey(Keyboard key, string popup)
    {
        using var visit = new MenuVisit();
        visit.Game.Press(key);
        visit.Game.Wait(0.8f);
        Assert.Equal(popup, Front);
        // The second press must close what the first opened. IsFree asks for more than a missing
        // popup: the HUD page, a running clock and camera input have to be back too.
        visit.Game.Press(key);
        visit.Game.Until(static () => IsFree, within: 2);
        // Had this press not opened the popup again, Escape would bring up the pause instead and
        // the last wait would fail.
        visit.Game.Press(key);
        visit.Game.Wait(0.8f);
        visit.Escape();
        visit.Game.Until(static () => IsFree, within: 2);
    }

    [Fact]
    public void TheArrowsChooseWhatEnterPresses()
    {
        using var visit = new MenuVisit();
        visit.Escape();
        // From "Continue", which Enter would press anyway, to the last of the places above.
        foreach (var key in (Keyboard[])[Keyboard.Up, Keyboard.Up, Keyboard.Right, Keyboard.Right, Keyboard.Right, Keyboard.Right, Keyboard.Right, Keyboard.Right])
            visit.Game.Press(key);
        // If the arrows had moved nothing, Enter would press "Continue" and no options would open.
        visit.Game.Press(Keyboard.Enter);
        visit.Game.Wait(0.5f);
        Assert.Equal("OptionsPopup", Front);
    }

    [Fact]
    public void TheArrowsMoveAListAndEnterCollectsWhatIsSeenFromTheTop()
    {
        using var visit = new MenuVisit();
        visit.Game.Press(Controls.Cups);
        visit.Game.Wait(1);
        var list = Screen("AchievementsMenu").GetBelow<UIScroller>()!;
        visit.Game.Press(Keyboard.Down);
        visit.Game.Press(Keyboard.Down);
        visit.Game.Wait(1);
        // One press of Down moves the list by one row, so two presses from the top give 2.
        Assert.Equal(2, list.snapY);
        visit.Escape();

        // Unlocked while the menu is closed, so that opening it again shows rows with something to
        // collect.
        AchievementsManager.Instance.UnlockAll();
        visit.Game.Press(Controls.Cups);
        visit.Game.Wait(1);
        list.snapY = 3;
        visit.Game.Wait(0.5f);
        var rows = Screen("AchievementsMenu").GetAllBelow<UIAchievementItem>();
        // Collected is a count, so it is noted per row beforehand and a row counts as collected
        // only if its number has grown.
        var before = rows.ConvertAll(static row => row.GetAchievement()!.Collected);
        for (var i = 0; i < 2; i++)
        {
            visit.Game.Press(Keyboard.Enter);
            visit.Game.Wait(0.2f);
        }
        // Pairs a row with its place in the list: if only row 3 goes from 0 to 1, this gives [3].
        var collected = rows.Index().Where(row => row.Item.GetAchievement()!.Collected > before[row.Index]).Select(static row => row.Index).ToArray();
        Assert.All(collected, static place => Assert.InRange(place, 3, 6));
        // Row 3 was snapped to the top, so it must be the first one collected. An empty array
        // would pass the range check above, but fails here.
        Assert.Equal(3, collected[0]);
    }

    /// <summary>What he has bought can't be pressed again, and nothing but the way out is left below it.</summary>
    [Fact]
    public void TheArrowsGoOnFromWhatEnterHasUsedUp()
    {
        using var visit = new MenuVisit();
        GameData.PlayerLevel = 2;
        GameData.AddGold(500, false, false);
        visit.Open("EquipmentPopup");
        new ArrowMap(visit).GoTo(WorldGame.Instance.EquipmentMenu!.btUpgradeSword);
        visit.Game.Press(Keyboard.Enter);
        visit.Game.Wait(0.7f);
        // Noted only after the purchase has settled, since Enter may itself have moved the choice.
        // Down must lead on from wherever it stands now.
        var seen = ArrowMap.Chosen;
        visit.Game.Press(Keyboard.Down);
        Assert.NotEqual(seen, ArrowMap.Chosen);
    }

    [Fact]
    public void ARuneIsPutOnAndTakenOffAgainWithoutAStepAside()
    {
        using var visit = new MenuVisit();
        ArtifactsManager.Instance.EnableArtifacts();
        ArtifactsManager.Instance.LevelUpArtifact(Artifact.ArtifactTypes.RuneOfFire);
        var rune = ArtifactsManager.Instance.GetArtifact(Artifact.ArtifactTypes.RuneOfFire)!;
        visit.Open("EquipmentPopup, runes/Other");
        var wasWorn = rune.ArtifactEnabled;
        // The checkbox has one button for each state, and only the one that fits the rune's
        // present state can be found as shown.
        new ArrowMap(visit).GoTo(Shown($"EquipCheckbox/{(wasWorn ? "Active" : "NotActive")}").Get<UIButton>()!);
        for (var i = 0; i < 4; i++)
        {
            // Each Enter must flip the rune: if it was worn, the four passes expect true, false,
            // true, false. No arrow is pressed in between, so the choice has to pass from one
            // button of the checkbox to the other by itself.
            Assert.Equal(wasWorn == (i % 2 == 0), rune.ArtifactEnabled);
            visit.Game.Press(Keyboard.Enter);
            visit.Game.Wait(0.5f);
        }
        Assert.Equal("EquipmentPopup", Front);
    }

    [Theory]
    [InlineData("gear_armor/Offer/Buy/Ghost")]
    [InlineData("Repair/Buy/Ghost")]
    public void WhatIsTooDearLeadsToTheStore(string button)
    {
        using var visit = new MenuVisit();
        GameData.PlayerLevel = 5;
        // Adding the negative of what he owns leaves exactly 0 gold, so that nothing can be paid
        // for.
        GameData.AddGold(-GameData.Gold, false, false);
        WorldGame.Instance.PlayerChar.OnSetShieldEnergy(20, 50);
        visit.Open("EquipmentPopup");
        new ArrowMap(visit).GoTo(Shown(button).Get<UIButton>()!);
        visit.Game.Press(Keyboard.Enter);
        visit.Game.Wait(0.5f);
        // Checks both at once: the store is in front, and its tfMissing has something to say.
        Assert.Equal(("StorePopup", true), (Front, Screen("StorePopup").Get<UIStorePopup>()!.tfMissing.text != ""));
    }

    [Fact]
    public void WhoTypesACodeConfirmsItAlsoIfHeHadGoneToADigit()
    {
        using var visit = new MenuVisit();
        // Set before the menu opens, and kept here to read its level at the end.
        var emblem = UIArtifactItem.LastCodeArtifact = ArtifactsManager.Instance.GetArtifact(Artifact.ArtifactTypes.EmblemOfTheOak)!;
        visit.Open("SecretCodesMenu");
        new ArrowMap(visit).GoTo(Screen("SecretCodesMenu").GetAllBelow<UIButton>().Find(static key => key.Owner.Name.StartsWith("5_"))!);
        // Counts on the digit keys following one another: '7' - '0' is 7, which gives the seventh
        // key after Zero.
        foreach (var digit in UISecretCodesMenu.CodeOf("EmblemOfTheOak")) visit.Game.Press(Keyboard.Zero + (digit - '0'));
        // The choice was put on the button of digit 5 before typing, yet Enter must confirm the
        // code and not press that digit.
        visit.Game.Press(Keyboard.Enter);
        Assert.Equal(1, emblem.ArtifactLevel);
    }

    [Fact]
    public void EnterLeavesNoListThatRollsToAReward()
    {
        using var visit = new MenuVisit();
        var last = AchievementsManager.Instance.GetWorldAchievements(WorldType.FRISEL).Values.Last();
        last.GetCurrentStep().CanCollect = true;
        // Has to be set before the menu opens, as it tells the list which row to roll to.
        UIAchievementsMenu.AchiToSnap = last;
        visit.Game.Press(Controls.Cups);
        var list = Screen("AchievementsMenu").GetBelow<UIScroller>()!;
        visit.Game.Until(() => list.IsEasing);
        // Pressed while the list is still rolling. It must not close the menu, and the next Enter,
        // once the list rests, has to find the reward collectable.
        visit.Game.Press(Keyboard.Enter);
        visit.Game.Until(() => !list.IsEasing);
        Assert.Equal("AchievementsMenu", Front);
        visit.Game.Press(Keyboard.Enter);
        Assert.Equal(1, last.Collected);
    }

    [Fact]
    public void AKeyTouchesWhatThePlayerLooksAt()
    {
        using var visit = new MenuVisit();
        visit.Game.Press(Controls.Touch);
        // The secret codes are a page and not a popup, so ActivePageName is asked here instead of
        // Front.
        visit.Game.Until(static () => Pages.ActivePageName == "SecretCodesMenu", within: 2);
    }
}
