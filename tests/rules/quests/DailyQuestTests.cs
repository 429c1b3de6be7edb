/*
 * Checks the daily quests: when they begin, how they change from day to day and what their chest
 * pays. BeginWithin sets up one story quest and three pools of three daily quests, and
 * BeginAfterTheStory also finishes the story, without which there are none. ComeBack then returns
 * to the game after the given hours, and Today lists the current names in sorted order so that two
 * days can be compared.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class DailyQuestTests : StoryTest
{
    static string[] Today => [.. Quests.CurrentDailyQuests.Select(static quest => quest.Owner.Name).Order()];

    void BeginAfterTheStory()
    {
        BeginWithin();
        Block();
    }

    void BeginWithin()
    {
        Begin(() =>
        {
            Quest("01_Story", "The story", Blocks());
            foreach (var name in (string[])["Frisel", "Vilemaw", "Golem"]) Daily(1, $"Daily_{name}", name, Blocks(2), Pay(gold: 10));
            foreach (var pool in (int[])[2, 3])
                foreach (var name in (string[])["A", "B", "C"]) Daily(pool, $"Daily_{pool}{name}", name, Blocks(2));
        });
        Assert.Empty(Today);
    }

    [Fact]
    public void OnlyWhoHasThemIsCalledBackForThem()
    {
        var device = new ScriptedDevice();
        Outside.Current = new() { Reminders = device };
        BeginWithin();
        Assert.Equal(7, RemindersOnLeaving());
        Block();
        // One reminder more than before, for the daily quests. It is 8 and not 7 + 8, so the plans
        // of two leavings do not pile up.
        Assert.Equal(8, RemindersOnLeaving());
        Outside.Current = new();

        int RemindersOnLeaving()
        {
            ((HeadlessHost)Played.Host).Minimised = true;
            Played.Frames(1);
            var planned = device.Planned.Count;
            ((HeadlessHost)Played.Host).Minimised = false;
            Played.Frames(1);
            return planned;
        }
    }

    [Fact]
    public void EachDayHasOneFromEachPoolAndNoneOfYesterdays()
    {
        BeginAfterTheStory();
        Assert.Contains("Daily_Golem", Today);
        for (var day = 0; day < 8; day++)
        {
            var yesterday = Today;
            Block();
            ComeBack(hours: 23);
            Assert.Equal(yesterday, Today);
            // Together with the 23 hours this makes 24.1, just past a full day.
            ComeBack(hours: 1.1);
            Assert.Empty(Today.Intersect(yesterday));
            Assert.Equal(3, Quests.ActiveQuests.DistinctBy(static quest => quest.Owner.Parent).Count());
            // The block struck the day before must not be carried over. With three quests in a
            // pool and eight days, quests come back, and they too have to start at 0.
            Assert.All(Quests.ActiveQuests, static quest => Assert.Equal("0/2", quest.GetCurrentStep()!.GetStatusStripped()));
        }
    }

    [Fact]
    public void TheChestPaysOnceADayForAllThree()
    {
        BeginAfterTheStory();
        AwaitBook();
        var (menu, gems) = (Book.Get<UIQuestMenu>()!, GameData.Gems);
        Assert.Matches("^23:59:5", menu.DailyQuestTimeText!.text);
        // Nothing is done yet, so this call must not pay.
        Quests.CompletedDailyQuests();
        Assert.Equal((true, gems), (menu.RewardGhost!.IsActive, GameData.Gems));
        CloseBook();

        Block(2);
        TakeReward();
        AwaitBook();
        Assert.All(menu.DailyQuestItems, static row => Assert.True(row.Check!.IsOn));
        Played.Tap(menu.RewardClosed!);
        Quests.CompletedDailyQuests();
        ComeBack(hours: 1);
        // The chest has paid its 3 gems once, in spite of the second call and the return; the 10
        // gold are the pay of the quest from the first pool.
        Expect.All((gems + 3, 10, true), (GameData.Gems, GameData.Gold, Quests.HasCollectedDailyReward()));
        ComeBack(hours: 24);
        Assert.False(Quests.HasCollectedDailyReward());
    }

    [Theory]
    [InlineData(2, 3)]
    [InlineData(1, 0)]
    public void WhatWasEarnedIsNotLeftInYesterdaysChest(int blocks, int gems)
    {
        BeginAfterTheStory();
        Block(blocks);
        var before = GameData.Gems;
        ComeBack(hours: 24.1);
        // Two blocks finish all three quests, and the unopened chest pays its 3 gems when the day
        // changes. One block leaves them at 1/2, which earns nothing. Either way the new day's
        // chest is uncollected.
        Assert.Equal((before + gems, false), (GameData.Gems, Quests.HasCollectedDailyReward()));
    }

    [Fact]
    public void WhoSetsAFastClockRightWaitsADay()
    {
        BeginAfterTheStory();
        var today = Today;
        ComeBack(hours: -10);
        Assert.Equal(today, Today);
        // With the clock set back 10 hours, the old end of the day would be 34 hours off; the wait
        // is cut to one day.
        Assert.InRange(Quests.GetDailyQuestRemainingSeconds(), 86_000, 86_400);
        ComeBack(hours: 24.1);
        Assert.NotEqual(today, Today);
    }

    [Fact]
    public void APoolOfOneStillGivesAQuest()
    {
        BeginAfterTheStory();
        var only = Quests.CurrentDailyQuests[0];
        // The only quest is also today's, so leaving out the current one would leave nothing to
        // choose from.
        Assert.Same(only, Quests.GetDailyFromPool([only]));
    }

    [Theory]
    [InlineData(3_725_000, "01:02:05")]
    [InlineData(86_400_000, "00:00:00")]
    public void TheCountdownIsHoursMinutesAndSeconds(long milliseconds, string text) => Assert.Equal(text, QuestManager.GetSystemTimeString(milliseconds));
}
