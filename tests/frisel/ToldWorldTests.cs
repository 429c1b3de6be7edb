using System.Reflection;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What the snow world with its story must hold, besides that one can play it through.</summary>
public class ToldWorldTests
{
    /// <summary>Those that following the story need not advance, and what is there for each. The journey shows all others.</summary>
    internal static readonly Dictionary<string, Func<bool>> AchievementsOffTheWay = new()
    {
        ["TapTap"] = static () => Has<Item>(static thing => thing.ID == Item.ItemID.Mold),
        ["ReachLv12"] = static () => GameData.GetLevelMax() >= 12 && Has<MonsterSpawner>(ComesBack),
        ["DrinkPots"] = static () => Has<UIPotions>(),
        ["Revive"] = static () => Has<UISaveMePopup>(),
        ["RepairShield"] = static () => Has<UIEquipmentPopup>(static gear => gear.btRepairShield != null),
        ["Rest"] = static () => Has<RestTent>(),
        ["Blessed"] = static () => Has<Cutscene>(static scene => scene.hasBoosters),
        ["SecretWall"] = static () => Has<SecretWall>(),
        ["DiscoverFrostwindRiver"] = static () => Has<Panorama>(static view => view.Owner.Name.Contains("FrostwindRiver")),
        ["WinFastBattle"] = HasANightmareToPractiseOn,
        ["WinCleanBattle"] = HasANightmareToPractiseOn,
        ["NoShield"] = HasANightmareToPractiseOn,
    };

    static bool Has<T>(Predicate<T>? fits = null) where T : class => Scenes.FindAll<T>(inactiveToo: true).Exists(fits ?? (static _ => true));
    static bool ComesBack(MonsterSpawner beast) => beast.respawnDelay > 0;
    static bool HasANightmareToPractiseOn() =>
        Has<MonsterSpawner>(static beast => ComesBack(beast) && beast.difficulty == MonsterSpawner.SpawnDifficulty.nightmare);

    [Fact]
    public void AchievementsOffTheWayHaveWhatAdvancesThemAndACodeCanBeFound()
    {
        using var game = PlayedGame.Start("Frisel", inWindow: false);
        Assert.Empty(AchievementsOffTheWay.Keys.Except(AchievementsManager.Instance!.GetWorldAchievements(WorldType.FRISEL).Keys));
        Assert.Empty(AchievementsOffTheWay.Where(static one => !one.Value()).Select(static one => one.Key));
        Assert.True(Has<CodeStone>());
    }

    [Fact]
    public void TheStoryCallsEveryHandlerOfTheScriptThatHasAnEffect()
    {
        using var game = PlayedGame.Start("Frisel", inWindow: false);
        var called = Scenes.FindAll<Stagehand>(inactiveToo: true).SelectMany(static hand => hand.Directions.Concat(hand.Afterwards))
            .Select(static direction => direction.Run.Method);
        // One that only returns is a single instruction.
        var handlers = typeof(SpecificEvents).GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Where(static handler => handler.GetMethodBody()!.GetILAsByteArray()!.Length > 1).ToArray();
        Assert.NotEmpty(handlers);
        Assert.Empty(handlers.Except(called));
    }

    [Fact]
    public void TheBookCallsEachBlackWolfByHisOwnName()
    {
        using var game = PlayedGame.Start("Frisel", inWindow: false);
        Assert.Contains("Murkjaw", StatusOf("29_DefeatMurkjaw"));
        Assert.Contains("Vilemaw", StatusOf("Daily_Vilemaw"));

        static string StatusOf(string quest) => Scenes.Find(quest, inactiveToo: true)!.Get<Quest>()!.Steps[0].GetStatus();
    }

    [Fact]
    public void WhoHasSpentOrvinsGoldStillGetsHisGoAtTheChestAndNothingElse()
    {
        using var game = new Bookmark("Frisel", "20_OpenTheWizardsChest", "TP_BaseCamp", Level: 7, Gear: 7, Gold: 5).Open();
        var traveller = new Traveller(game, Skill.Average) { Curiosity = 0 };
        traveller.PlayUntil(static () => Shown.Page == "MagicChestHUD" && !WorldGame.IsFading);
        game.Press(Keyboard.Back);
        game.Until(static () => Shown.IsFree);
        Assert.Equal(5, GameData.Gold);

        traveller.PlayUpTo("21_ClimbTheHighPass");
        Assert.InRange(traveller.Diary.Minutes, 0, 3);
    }

    [Fact]
    public void BeyondTheTrailATentStandsNearEachBossAndEachGateThatTheFallenAreCarriedTo()
    {
        using var game = PlayedGame.Start("Frisel", inWindow: false);
        var tents = Scenes.FindAll<RestTent>(inactiveToo: true).ConvertAll(static tent => tent.Owner);
        var gates = Rimewold.Places.Select(static place => place.ComesBackTo).Distinct().Where(static gate => gate != "TP_SnowTrail");
        Assert.All(gates, gate => Assert.InRange(Away(Scenes.Find(gate, inactiveToo: true)!), 4, 50));
        Assert.All(Scenes.FindAll<Character>(inactiveToo: true).Where(static one => one.isBoss && one.Owner.GetAbove<FightLesson>() == null),
            boss => Assert.InRange(Away(boss.Owner), 12, 60));

        float Away(SceneObject place) => tents.Min(tent => System.Numerics.Vector3.Distance(tent.Position, place.Position));
    }
}
