using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The days after a world's story.</summary>
/// <param name="greatTask">The one for which the great beast gets up.</param>
/// <param name="sleeper">The same beast on all other days.</param>
public abstract class DaysTest(string world, string greatTask, string sleeper)
{
    static QuestManager Quests => QuestManager.Instance;
    static IEnumerable<QuestStep> Steps => Quests.CurrentDailyQuests.Select(static quest => quest.GetBackupStep());
    static string[] Today => [.. Quests.CurrentDailyQuests.Select(static quest => quest.Owner.Name)];

    private protected PlayedGame Open() => new Bookmark(world, Quest: null, "TP_BaseCamp", Level: 12, Gear: 12, Gold: 600).Open();

    [Fact, Long(3)]
    public void EveryDailyQuestCanBeDoneWithinAWeek()
    {
        using var game = Open();
        var traveller = new Traveller(game, Skill.Good) { World = world, Curiosity = 0 };
        traveller.PlayUntil(static () => Shown.IsFree && Quests.HasCompletedAllNormalQuests());
        var left = Quests.DailyQuests.Select(static quest => quest.Owner.Name).ToHashSet();
        Assert.Contains(greatTask, left);

        for (var day = 1; day <= 7; day++)
        {
            if (day > 1) Quests.NewDailyQuests();
            game.Wait(1);
            var (today, began) = (Today, traveller.Diary.Minutes);
            Assert.Equal(!today.Contains(greatTask), Scenes.Find(sleeper, inactiveToo: true) is { IsActive: true });
            traveller.PlayUntil(static () => Shown.IsFree && Quests.HasCompletedAllDailyQuests());
            Terminal.Say($"Day {day}, {traveller.Diary.Minutes - began:F0} minutes: {string.Join(", ", today)}");
            left.ExceptWith(today);
        }
        Terminal.Say($"{traveller.Diary}");
        Assert.Empty(left);
    }

    /// <summary>There are more of them than a task asks for, so a player who finds none missing may not meet the one in a rock.</summary>
    [Fact]
    public void WhatADayAsksForCanBeSeenFromBesideIt()
    {
        using var game = Open();
        game.EnterTheWorld();
        var things = Scenes.FindAll<Collider>(inactiveToo: true).Where(static one =>
            one.Owner is { Layer: Layers.Tappable, Parent.Name: var place } && place.StartsWith("Daily_") && place.EndsWith("_Things")).ToArray();
        Assert.NotEmpty(things);
        var hidden = things.Where(static one =>
            !Enumerable.Range(0, 8).Any(side => IsSeen(one, Content.PropKit.Around(side * 45, 2) + new Vector3(0, 1.6f, 0))));
        Assert.Empty(hidden.Select(static one => $"{one.Owner.Parent!.Name}/{one.Owner.Name} at {one.Owner.Position}"));

        static bool IsSeen(Collider thing, Vector3 from)
        {
            var middle = thing.Owner.PointToWorld(thing.Centre);
            return !Physics.IsBlocked(middle + from, middle + from / 8, Layers.Mask(WorldCamera.GroundLayer));
        }
    }

    /// <summary>That it counts what is really done is played above.</summary>
    [Fact, Long]
    public void WhatIsDoneOfATaskIsKeptOverNightAndAllOfItIsPaid()
    {
        using var game = Open();
        game.EnterTheWorld();
        string[][] pools = [.. Quests.DailyQuestsObject!.Children.Select(static pool => pool.Children.Select(static quest => quest.Name).ToArray())];
        for (var day = 0; day < pools.Max(static pool => pool.Length); day++)
        {
            string[] offered = [.. pools.Select(pool => pool[day % pool.Length])];
            Quests.NewDailyQuests();
            foreach (var (place, name) in offered.Index()) DataManager.SetGenericData($"{world}DailyQuest_{place + 1}", name);
            foreach (var name in offered) Quests.GetDailyQuestFromID(name)!.AnnulQuest();
            game.ComeBack();
            Assert.Equal(offered, Today);
            Assert.Equal(offered.Length, MapIcon.Shown.Count(static icon => icon.IsGoal));

            Assert.All(Steps, static step => Assert.Matches("^([0-9]+/[0-9]+)?$", step.GetStatusStripped()));
            foreach (var step in Steps) Do(step, GoalOf(step) / 2);
            string[] half = [.. Steps.Select(static step => step.GetStatus())];
            game.ComeBack();
            Assert.Equal(half, Steps.Select(static step => step.GetStatus()));

            var (gold, pay) = (GameData.Gold, Steps.Sum(static step => step.GoldReward));
            foreach (var step in Steps) Do(step, GoalOf(step) - GoalOf(step) / 2);
            game.GoOnUntil(static () => Shown.IsFree && Quests.HasCompletedAllDailyQuests());
            Assert.Equal(gold + pay, GameData.Gold);
        }
    }

    static int GoalOf(QuestStep step) => step.Type switch
    {
        QuestStep.StepType.KILL => step.KillCount,
        QuestStep.StepType.FISH => step.FishToCatchCount,
        QuestStep.StepType.INTERACT => step.InteractTimes,
        _ => step.ItemToCollectCount,
    };

    static void Do(QuestStep step, int times)
    {
        for (var i = 0; i < times; i++)
            switch (step.Type)
            {
                case QuestStep.StepType.KILL: Quests.Notify(Messages.KilledEnemy, step.CharID, allQuests: false); break;
                case QuestStep.StepType.FISH: Quests.Notify(Messages.CatchFish, FishData.FishTypes.RiverTuna, allQuests: false); break;
                case QuestStep.StepType.INTERACT: Quests.Notify(Messages.InteractWithObject, step.ObjectToInteract, allQuests: false); break;
                case QuestStep.StepType.COLLECT_ITEM: Quests.Notify(Messages.CollectItem, step.ItemToCollect, allQuests: false); break;
                default: Quests.Notify(Messages.GenericTaskDone, step.GenericStepType, allQuests: false); break;
            }
    }
}
