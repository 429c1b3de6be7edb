using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

// What is there for those who collect achievements when the story is told.
public abstract partial class ToldWorldTest
{
    // A friend or two at the beast's side make a fight no longer.
    const float MinutesForTheFirst = 10, MinutesForTheLast = 60, SecondsForAFight = 40;

    /// <summary>Something that advances an achievement: by how much, after how many seconds it does so again, and how long it takes.</summary>
    sealed record Source(Vector3 At, float Steps = 1, float Again = float.PositiveInfinity, float Takes = 2);

    static GameplaysManager Rules => GameplaysManager.Instance;
    static float HerbsGrow => (Rules.RespawnTime_Min_Healing_Items + Rules.RespawnTime_Max_Healing_Items) / 2f;
    static float OthersGrow => (Rules.RespawnTime_Min_Tapping_Items + Rules.RespawnTime_Max_Tapping_Items) / 2f;

    static readonly Dictionary<string, Func<IEnumerable<Source>>> lyingAbout = new()
    {
        ["CollectSkaePlants"] = static () => Growing<CrystalWeed>(),
        ["TapCoconuts"] = static () => Growing<Coconut>(),
        ["CollectStuff"] = static () => Growing<Collectable>(),
        ["TapTap"] = static () => All<Collectable>(static one => one.Get<Item>()?.ID == Item.ItemID.Mold, static one => new(one.Owner.Position, 1.5f * one.NumTaps, OthersGrow)),
        ["GoldBag"] = static () => All<GoldBag>(static _ => true, static bag => new(bag.Owner.Position, 1.5f * bag.Value, OthersGrow)),
        ["DestroyRedCrystals"] = static () => All<RedCrystal>(static _ => true, static one => new(one.Owner.Position, 1, OthersGrow)),
        ["ScareBeetles"] = static () => All<Beatle>(static _ => true, static one => new(one.Owner.Position, 1, one.RespawnTime > 0 ? one.RespawnTime : float.PositiveInfinity)),
        ["ScareRabbits"] = static () => All<Critter>(static one => one.Owner.Name.Contains("Rabbit"), static one => new(one.Owner.Position, 1, Critter.RESPAWN_DELAY)),
        ["KillMosquitos"] = static () => Flying<Mosquito>(),
        ["KillBats"] = static () => Flying<BatTarget>(),
        ["KillFlameBatsExplosiveArrow"] = static () => Flying<BatTarget>(static bat => bat.BatID == Character.ID.FlameBat),
        ["DestroyWithBow"] = static () => [.. All<Jar>(static jar => jar.respawnable, static jar => new(jar.Owner.Position, 1, 240)),
            .. All<BarrelTarget>(static barrel => barrel.respawnable, static barrel => new(barrel.Owner.Position, 1, BarrelTarget.respawnTime))],
        ["KillLesserMobs"] = static () =>
        [
            // Those whom the story has sent.
            new(Shown.Place, QuestManager.Instance.NormalQuests.Sum(static quest => quest.StepsBackup.Sum(static step => step.KillCount)), Takes: 0),
            .. All<MonsterSpawner>(static beast => ComesBack(beast) && MonsterSpawner.BeastOf(beast.Owner) is { isBoss: false },
                static beast => new(beast.Owner.Position, 1 + (beast.minMinions + beast.maxMinions) / 2f,
                    beast.useConfigRespawn ? Setting.Whole("Monster_Respawn_Time") : beast.respawnDelay, SecondsForAFight)),
        ],
        ["FindTreasures"] = static () => All<TreasureChest>(static _ => true, static chest => new(chest.Owner.Position)),
    };

    [Fact]
    public void WhatLiesAboutIsEnoughForItsAchievements()
    {
        using var game = new Bookmark(world, Quest: null, Bookmark.Camp, Level: 11, Gear: 11).Open();
        game.EnterTheWorld();
        var start = Shown.Place;
        var slow = new List<string>();
        foreach (var (id, achievement) in AchievementsManager.Instance.GetWorldAchievements(WorldGame.Instance.CurrentWorld))
        {
            if (!lyingAbout.TryGetValue(id, out var sources)) continue;
            Source[] all = [.. sources()];
            var (first, last) = (MinutesFor(achievement.Steps[0].TotalSteps, all, start), MinutesFor(achievement.Steps[^1].TotalSteps, all, start));
            var report = $"{id} takes too long with the {all.Length} there are: {first:F0} minutes for {achievement.Steps[0].TotalSteps}, {last:F0} for {achievement.Steps[^1].TotalSteps}.";
            // The only one is the last.
            if ((achievement.Steps.Count > 1 && first > MinutesForTheFirst) || last > MinutesForTheLast) slow.Add(report);
        }
        Assert.True(slow.Count == 0, string.Join('\n', slow));
    }

    /// <summary>He always goes where a step costs him least time.</summary>
    static float MinutesFor(float steps, Source[] sources, Vector3 place)
    {
        var (now, ready) = (0f, new float[sources.Length]);
        while (steps > 0 && now < 5 * 3600)
        {
            var (next, least) = (-1, float.PositiveInfinity);
            for (var i = 0; i < sources.Length; i++)
                if ((Done(i) - now) / sources[i].Steps is var cost && cost < least) (next, least) = (i, cost);
            if (next < 0) return least;
            (now, place, steps) = (Done(next), sources[next].At, steps - sources[next].Steps);
            ready[next] = now + sources[next].Again;
        }
        return now / 60;

        // No way is straight.
        float Done(int i) => Math.Max(ready[i], now + 1.4f * Vector3.Distance(place, sources[i].At) / WorldPlayer.RunSpeed) + sources[i].Takes;
    }

    static IEnumerable<Source> Growing<T>() where T : Collectable => All<T>(static one => one.RespawnTime > 0 && one.Get<Item>()?.ID != Item.ItemID.Mold,
        static one => new(one.Owner.Position, 1, one is ArcticHerb and not CrystalWeed ? HerbsGrow : OthersGrow));

    static IEnumerable<Source> Flying<T>(Predicate<T>? fits = null) where T : class =>
        from swarm in Scenes.FindAll<EnemySpawner>(inactiveToo: true)
        where IsThereAfterTheStory(swarm) && !swarm.UsedInBowChallenge && swarm.EnemyPrefab?.Get<T>() is { } kind && fits?.Invoke(kind) != false
        from i in Enumerable.Range(0, swarm.MaxEnemies)
        select new Source(swarm.Owner.Position, 1, swarm.SpawnDelayMin + swarm.SpawnDelayMax);

    static IEnumerable<Source> All<T>(Predicate<T> fits, Func<T, Source> source) where T : Component =>
        Scenes.FindAll<T>(inactiveToo: true).Where(one => IsThereAfterTheStory(one) && fits(one)).Select(source);

    static bool IsThereAfterTheStory(Component thing)
    {
        for (var at = thing.Owner; at != null; at = at.Parent)
            if (at.Get<WorldEntity>() is { questRequirement: not (WorldEntity.QuestRequirementForEntity.None or WorldEntity.QuestRequirementForEntity.Completed) }) return false;
        return true;
    }
}
