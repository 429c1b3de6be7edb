using System.Text.RegularExpressions;
using Engine;
using Wyrmbinder;
using static Tests.MenuVisit;

namespace Tests;

public class AchievementTests
{
    static AchievementsManager Manager => AchievementsManager.Instance;
    static UIAchievementsMenu Menu => WorldGame.Instance.AchievementMenu;
    static bool HasBadge => WorldGame.Instance.HUD.CollectAchiFeedback!.IsActive;

    static Achievement Of(string id) => Manager.GetWorldAchievements(WorldType.FRISEL)[id];

    [Theory]
    [InlineData(WorldType.FRISEL, 27, 53)]
    [InlineData(WorldType.KELMAR, 26, 44)]
    [InlineData(WorldType.SKAE, 29, 47)]
    public void EveryTierHasItsWordsAndTogetherTheyMakeAHundred(WorldType world, int achievements, int tiers)
    {
        using var visit = new MenuVisit();
        var table = Manager.GetWorldAchievements(world).Values;
        var all = table.SelectMany(static one => one.Steps).ToArray();
        Assert.Equal((achievements, tiers), (table.Count, all.Length));
        Assert.All(all, static tier => Assert.DoesNotMatch(@"[\[$]",
            LocalizationsManager.GetLocaleString("achievement_name_" + tier.ID) + tier.GetLocalizedDescription()));

        foreach (var tier in all) tier.CanCollect = true;
        Assert.Equal(0, Manager.GetCompletedAchievementsPercent(world));
        foreach (var tier in all[1..]) tier.IsCompleted = true;
        Assert.InRange(Manager.GetCompletedAchievementsPercent(world), 98, 99);
        all[0].IsCompleted = true;
        Assert.Equal(100, Manager.GetCompletedAchievementsPercent(world));
    }

    [Fact]
    public void WhatTheSnowWorldCountsIsReportedSomewhere()
    {
        var code = Directory.GetFiles(Project.Folder("wyrmbinder"), "*.cs", SearchOption.AllDirectories)
            .Where(static file => !file.Contains("Achievements_")).Select(File.ReadAllText);
        var named = code.SelectMany(static text => Regex.Matches(text, "\"(\\w+)\"")).Select(static match => match.Groups[1].Value);
        Assert.Empty(new AchievementsManager().GetWorldAchievements(WorldType.FRISEL).Keys.Except(named));
    }

    [Fact]
    public void ARewardIsAnnouncedFoundInTheListAndPaidOnce()
    {
        using var visit = new MenuVisit();
        Manager.AddStep("RepairShield", 4);
        Assert.False(HasBadge);
        Manager.AddStep("RepairShield", 3);
        Manager.AddStep("RepairShield", 50);
        visit.Game.Frames(2);
        Assert.True(HasBadge && WorldGame.Instance.GenericHUD.AchievNotice!.IsActive);

        visit.Tap("AchievementButton");
        visit.Game.Wait(2);
        var gold = GameData.Gold;
        var button = Shown("AchievementItem_17/CollectButton");
        visit.Game.Tap(button);
        visit.Game.Press(Keyboard.Back);
        visit.Game.Tap(button);
        Menu.GetUIAchiItem(Of("RepairShield"))!.OnCollectClick(new());
        visit.Game.Wait(0.5f);
        Expect.All((gold + 100, "AchievementsMenu", "Frisel 1%"), (GameData.Gold, Front, Menu.AchiWorldPercentTextLabel!.text));
        Assert.Equal("5/12", Shown("AchievementItem_17/AchiStatusText").Get<UIBitmapTextField>()!.text);
        Assert.True(Shown("AchievementItem_17/CupBronze").IsActive);
        visit.Escape();
        Assert.True(IsFree && !HasBadge);

        visit.KillAndStartAgain();
        Expect.All((gold + 100, "18_rprshfz2", 5), (GameData.Gold, Of("RepairShield").GetCurrentStep().ID, Of("RepairShield")
            .GetCurrentStep().CurrentStep));
        Assert.Equal(0, Of("CollectGold").GetCurrentStep().CurrentStep);
    }

    [Fact]
    public void WhatIsCountedIsSavedAtOnce()
    {
        using var visit = new MenuVisit();
        Manager.AddStep("Walk", 7);
        visit.Game.Frames(1);
        visit.KillAndStartAgain();
        Assert.Equal(7, Of("Walk").GetCurrentStep().CurrentStep);
    }

    [Theory, Played]
    public void TheMenuLooksRightEmptyUsualAndFull(bool inWindow)
    {
        using var visit = new MenuVisit(inWindow);
        visit.Tap("AchievementButton");
        visit.Game.CheckLooks(Menu.Owner, "achievements-empty");
        visit.Escape();

        Of("CompleteQuests").Steps[0].IsCompleted = Of("CollectGems").Steps[0].IsCompleted = true;
        Of("CollectGold").Steps[0].IsCompleted = Of("CollectGold").Steps[1].IsCompleted = true;
        Manager.AddStep("CompleteQuests", 15);
        Manager.AddStep("CollectGold", 11_234);
        Manager.AddStep("DrinkPots", 2);
        visit.Game.Wait(0.6f);
        visit.Game.TakePicture("achievements-badge");
        visit.Game.Wait(3);
        visit.Tap("AchievementButton");
        visit.Game.CheckLooks(Menu.Owner, "achievements-usual");
        visit.Escape();

        foreach (var tier in Manager.GetWorldAchievements(WorldType.FRISEL).Values.SelectMany(static one => one.Steps))
            (tier.IsCompleted, tier.CanCollect) = (true, false);
        visit.Tap("AchievementButton");
        visit.Game.CheckLooks(Menu.Owner, "achievements-full");
    }
}
