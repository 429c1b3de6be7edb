using System.Reflection;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What a world with its story must hold, besides that one can play it through.</summary>
/// <param name="script">The class whose handlers its story calls.</param>
public abstract partial class ToldWorldTest(string world, Type script)
{
    /// <summary>The achievements that following the story need not advance, and what is there for each. The journey shows all others.</summary>
    internal abstract Dictionary<string, Func<bool>> AchievementsOffTheWay { get; }

    protected static bool Has<T>(Predicate<T>? fits = null) where T : class => Scenes.FindAll<T>(inactiveToo: true).Exists(fits ?? (static _ => true));
    protected static bool ComesBack(MonsterSpawner beast) => beast.respawnDelay > 0;
    protected static bool HasANightmareToPractiseOn() =>
        Has<MonsterSpawner>(static beast => ComesBack(beast) && beast.difficulty == MonsterSpawner.SpawnDifficulty.nightmare);

    protected PlayedGame Begin() => PlayedGame.Start(world, inWindow: false);

    [Fact]
    public void EverybodyAndEveryPlaceHasAName()
    {
        using var game = Begin();
        var fighters = Scenes.FindAll<Character>(inactiveToo: true).Select(static one => one.CharacterName);
        var places = Scenes.FindAll<Habitat>(inactiveToo: true).Select(static zone => LocalizationsManager.GetLocaleString("habitat_" + zone.Owner.Name));
        Assert.DoesNotContain(fighters.Concat(places), static name => name.StartsWith('['));
    }

    /// <summary>By these numbers the other worlds know whether this one is told, and the ending whether it is time for it.</summary>
    [Fact]
    public void TheRulesKnowHowManyQuestsTheStoryHas()
    {
        using var game = Begin();
        var quests = QuestManager.Instance.NormalQuests.Count;
        Assert.True((quests, quests) == (QuestManager.GetTotalQuests(world), QuestManager.GetTotalQuests(WorldGame.Instance.CurrentWorld)),
            $"{world} has {quests} quests now. Write that into {world}World.cs.");
    }

    [Fact]
    public void AchievementsOffTheWayHaveWhatAdvancesThem()
    {
        using var game = Begin();
        Assert.Empty(AchievementsOffTheWay.Keys.Except(AchievementsManager.Instance.GetWorldAchievements(WorldGame.Instance.CurrentWorld).Keys));
        Assert.Empty(AchievementsOffTheWay.Where(static one => !one.Value()).Select(static one => one.Key));
    }

    [Fact]
    public void TheHintForACodeNamesThePlaceWhereItsStoneStands()
    {
        using var game = Begin();
        var stones = Scenes.FindAll<CodeStone>(inactiveToo: true);
        Assert.NotEmpty(stones);
        foreach (var stone in stones)
            foreach (var texts in TranslationTests.ByLanguage)
                Assert.Contains(texts["habitat_" + stone.Owner.GetAbove<Habitat>()!.Owner.Name], texts[$"{stone.Unlocks}_hint".ToLowerInvariant()],
                    StringComparison.CurrentCultureIgnoreCase);
    }

    [Fact]
    public void TheStoryCallsEveryHandlerOfTheScriptThatHasAnEffect()
    {
        using var game = Begin();
        // Also by name, as clips and triggers do.
        var called = Scenes.FindAll<Stagehand>(inactiveToo: true).SelectMany(static hand => hand.Directions.Concat(hand.Afterwards))
            .Select(static direction => direction.Run.Method);
        // One that only returns is a single instruction.
        var handlers = script.GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Where(static handler => handler.GetMethodBody()!.GetILAsByteArray()!.Length > 1).ToArray();
        Assert.NotEmpty(handlers);
        Assert.DoesNotContain(handlers.Except(called).Select(static handler => handler.Name).Except(CalledByName()), handler => !IsCalledByTheRules(handler));
    }

    /// <summary>What signals, zones, cut-scenes and clips say.</summary>
    static IEnumerable<string> CalledByName() =>
    [
        .. from thing in Scenes.FindAll<Component>(inactiveToo: true)
           from field in thing.GetType().GetFields()
           where field.FieldType == typeof(Signal)
           from target in (field.GetValue(thing) as Signal)?.targets ?? []
           select target.method,
        .. Scenes.FindAll<Habitat>(inactiveToo: true).SelectMany(static zone => (string[])[zone.EnterEvent, zone.ExitEvent, zone.deathEvent]),
        .. Scenes.FindAll<CutsceneData>(inactiveToo: true).Select(static entry => entry.msgToObjectFunction),
        .. Scenes.FindAll<ClipPlayer>(inactiveToo: true).SelectMany(static player => player.Clips).SelectMany(static clip => clip.Cues).Select(static cue => cue.Message),
    ];

    protected virtual bool IsCalledByTheRules(string handler) => false;

    /// <summary>Whatever he has spent on the way, nobody has to work for the next world once this one is told.</summary>
    [Fact]
    public void TheEndOfTheStoryPaysForAnyDoor()
    {
        using var game = Begin();
        var pay = QuestManager.Instance.NormalQuests[^1].StepsBackup.Sum(static step => step.GemsReward);
        Assert.InRange(pay, WyrmbinderDataLoader.Instance.WorldsDataDictionary.Values.Max(static door => door.price), 99);
    }

    /// <summary>A scene or a fight tells the platform of a deed, and the game may have ended before it could.</summary>
    [Fact]
    public void WhoHasDoneADeedHasItAtLatestWhenHeComesBack()
    {
        using var game = new Bookmark(world, Quest: null, "TP_BaseCamp", Level: 11, Gear: 11).Open();
        game.Wait(1);
        var all = GameCenterAchievements.InOrder.ToArray();
        var ofThisWorld = world switch { "Frisel" => all[..9], "Kelmar" => all[9..17], _ => all[17..] };
        Assert.Equal(ofThisWorld, all.Where(GameCenterAchievements.Instance!.IsDone));
    }

    [Fact]
    public void BeyondTheStartATentStandsNearEachBossAndEachGateThatTheFallenAreCarriedTo()
    {
        using var game = Begin();
        var tents = Scenes.FindAll<RestTent>(inactiveToo: true).ConvertAll(static tent => tent.Owner);
        var gates = Scenes.FindAll<Habitat>(inactiveToo: true).Select(static zone => zone.deathTeleportTP).OfType<SceneObject>().Distinct()
            .Where(gate => !HasNoTent.Contains(gate.Name));
        Assert.All(gates, gate => Assert.InRange(Away(gate), 4, 50));
        Assert.All(Scenes.FindAll<Character>(inactiveToo: true).Where(boss => boss.isBoss && !IsMetWithoutATent(boss)),
            boss => Assert.InRange(Away(boss.Owner), 12, 60));

        float Away(SceneObject place) => tents.Min(tent => System.Numerics.Vector3.Distance(tent.Position, place.Position));
    }

    /// <summary>Gates at which nobody needs to sleep yet.</summary>
    protected virtual string[] HasNoTent => [];
    protected virtual bool IsMetWithoutATent(Character boss) => boss.Owner.GetAbove<FightLesson>() != null;
}
