using Engine;
using Wyrmbinder;
using static Wyrmbinder.Item;

namespace Tests;

/// <summary>
/// A player's accounts, and what he has done for them. What happens in one frame is saved together, so after each frame it sees to
/// it that every deed was paid for in that same frame, and every purchase too.
/// </summary>
sealed class Ledger
{
    /// <summary>
    /// With what is owed. Experience, gear and all that was done are of one world. A tier of an achievement pays when its cup is taken.
    /// </summary>
    public readonly record struct Entry(string Scene, int Gold, int Gems, int Potions, int Pieces, string Doors,
        int Experience, int Gear, int Chests, int Steps, int Tiers, int Cups)
    {
        /// <summary>The part that is the same in all worlds.</summary>
        public (int Gold, int Gems, int Potions, int Pieces, string Doors) Shared => (Gold, Gems, Potions, Pieces, Doors);
    }

    WorldGame? world;
    // Those that the hero is far from don't know yet that they are empty.
    (TreasureChest Chest, bool WasOpened)[] chests = [];
    int[] stepsPaid = [];
    int level, earlierExperience;

    public Entry Now { get; private set; }
    /// <summary>Something was earned or spent in the last frame.</summary>
    public bool HasChanged { get; private set; }
    /// <summary>Gems before and after each door.</summary>
    public List<(string Door, int Before, int After)> DoorsBought { get; } = [];

    static string Doors => (GameData.UnlockedStageKelmar, GameData.UnlockedStageSkae) switch
    {
        (true, true) => "Kelmar Skae",
        (true, false) => "Kelmar",
        (false, true) => "Skae",
        _ => "",
    };
    static List<Quest> Story => QuestManager.Instance.NormalQuests;

    /// <summary>After every frame. False while there is no world.</summary>
    public bool Look()
    {
        HasChanged = false;
        if (!GameData.Loaded || WorldGame.Get() is not { } here || QuestManager.Get() == null) return false;
        var (before, isNew) = (Now, here != world);
        if (isNew)
        {
            world = here;
            chests = [.. Scenes.FindAll<TreasureChest>(inactiveToo: true).Select(static chest => (chest, chest.Owner.Was("m_bOpened")))];
            stepsPaid = [.. Story.Select(static quest => quest.StepsCompleted)];
        }
        Now = Read();
        HasChanged = !isNew && (Now.Shared, Now.Experience) != (before.Shared, before.Experience);
        if (!isNew) Check(before, Now);
        return true;
    }

    Entry Read()
    {
        var (opened, steps) = (0, 0);
        foreach (var (chest, wasOpened) in chests) opened += wasOpened || chest.IsOpened ? 1 : 0;
        foreach (var quest in Story) steps += quest.StepsCompleted;
        var (tiers, cups) = (0, 0);
        foreach (var achievement in AchievementsManager.Instance.GetWorldAchievements(world!.CurrentWorld).Values)
        {
            cups += achievement.Collected;
            foreach (var tier in achievement.Steps) tiers += tier.CanCollect || tier.IsCompleted ? 1 : 0;
        }
        return new(Scenes.Current, GameData.Gold + Due.Total(ItemID.Gold), GameData.Gems + Due.Total(ItemID.Gem),
            GameData.Potions + Due.Total(ItemID.Potion), Pieces() + Due.Total(ItemID.Artifact), Doors,
            Experience() + Due.Total(ItemID.Xp), GameData.SwordLevel + GameData.ShieldLevel + GameData.ArmorLevel, opened, steps, tiers, cups);
    }

    /// <summary>Of all artifacts.</summary>
    static int Pieces()
    {
        var pieces = 0;
        foreach (var category in Enum.GetValues<Artifact.ArtifactCategories>())
            foreach (var artifact in ArtifactsManager.Instance.GetArtifactsByCategory(category)) pieces += artifact.Data.ArtifactTotalExp;
        return pieces;
    }

    int Experience()
    {
        if (level != GameData.PlayerLevel)
        {
            level = GameData.PlayerLevel;
            earlierExperience = Enumerable.Range(2, level - 1)
                .Sum(static one => (int)WyrmbinderDataLoader.Instance.GetConfigValue($"XPNeedToLevelUp{one}"));
        }
        return earlierExperience + GameData.PlayerExp;
    }

    void Check(Entry before, Entry now)
    {
        if (now.Gear > before.Gear) Assert.True(now.Gold < before.Gold, $"Better gear cost nothing: {before} became {now}");
        if (now.Cups > before.Cups) Assert.True(HasEarned(), $"A cup paid nothing: {before} became {now}");
        if (now.Chests > before.Chests) Assert.True(HasEarned(), $"A chest was empty: {before} became {now}");
        if (now.Doors != before.Doors)
        {
            var door = now.Doors.Split(' ').Except(before.Doors.Split(' ')).Single();
            Assert.Equal(WyrmbinderDataLoader.Instance.WorldsDataDictionary["world_" + door.ToLowerInvariant()].price, before.Gems - now.Gems);
            DoorsBought.Add((door, before.Gems, now.Gems));
        }
        if (now.Steps != before.Steps) CheckSteps(before, now);

        bool HasEarned() => now.Gold > before.Gold || now.Gems > before.Gems || now.Potions > before.Potions || now.Pieces > before.Pieces;
    }

    void CheckSteps(Entry before, Entry now)
    {
        var (gold, gems, potions, experience) = (0, 0, 0, 0);
        foreach (var (place, quest) in Story.Index())
        {
            for (; stepsPaid[place] < quest.StepsCompleted; stepsPaid[place]++)
            {
                if (quest.StepsBackup[stepsPaid[place]] is not { HasRewards: true } step) continue;
                (gold, gems) = (gold + step.GoldReward, gems + step.GemsReward);
                (potions, experience) = (potions + step.PotionsReward, experience + step.ExpReward);
            }
            stepsPaid[place] = quest.StepsCompleted;
        }
        Assert.True(now.Gold >= before.Gold + gold && now.Gems >= before.Gems + gems && now.Potions >= before.Potions + potions
            && now.Experience >= before.Experience + experience, $"A step was not paid at once: {before} became {now}");
    }
}
