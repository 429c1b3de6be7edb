/*
 * Tells the shared told-world test what is special in Kelmar: which achievements the world itself
 * makes possible, and which camps, handlers and bosses are exceptions. Its own tests open the game
 * at a bookmark, let a Traveller or plain Legs go on from there, and then look at the scene or the
 * popup. They cover the totems after a restart, wading into the sea far from the camp, and the
 * question at Reefgrin's boat.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.FishData;

namespace Tests;

public class KelmarToldWorldTests() : ToldWorldTest("Kelmar", typeof(KelmarSpecificEvents))
{
    /// <summary>
    /// Each entry pairs an achievement with a question to the world. The questions are functions,
    /// so they are asked when they are called and not when the table is built. FishJunk, for
    /// instance, holds if some fishing spot lists a WornBoot, and ReachLv12 needs both a level
    /// limit of at least 12 and a beast that roams.
    /// </summary>
    internal override Dictionary<string, Func<bool>> AchievementsOffTheWay { get; } = new()
    {
        ["HeavyFish"] = static () => Has<FishingSpot>(),
        ["FishGorgedSalmon"] = static () => Bites(FishTypes.GorgedSalmon),
        ["FishRainbowSeabass"] = static () => Bites(FishTypes.RainbowSeabass),
        ["FishTerrorfish"] = static () => Bites(FishTypes.Terrorfish),
        ["FishJunk"] = static () => Bites(FishTypes.WornBoot),
        ["TapTapGem"] = static () => Has<Item>(static thing => thing.ID == Item.ItemID.Mold),
        ["GoldBag"] = static () => Has<GoldBag>(),
        ["Fatality"] = static () => Has<MonsterSpawner>(Roams),
        ["PerfectBlocksRow"] = static () => Has<MonsterSpawner>(Roams),
        ["FasterThanLightning"] = static () => Has<MonsterSpawner>(static beast => Roams(beast) && beast.difficulty == MonsterSpawner.SpawnDifficulty.easy),
        ["NoEvades"] = static () => Has<MonsterSpawner>(static beast => Roams(beast) && beast.difficulty == MonsterSpawner.SpawnDifficulty.nightmare),
        ["ReachLv12"] = static () => GameData.GetLevelMax() >= 12 && Has<MonsterSpawner>(Roams),
        ["KickingDay"] = static () => Has<CrabQteLogic>() && Has<PirateQteLogic>(),
        ["DiscoverRNX"] = static () => Has<Habitat>(static zone => zone.EnterEvent == nameof(KelmarSpecificEvents.DiscoverRNXZone)),
        ["DiscoverSnapjawSight"] = static () => Has<Panorama>(static view => view.Owner.Name.Contains("SnapjawSight")),
        ["OrvinChest"] = static () => Has<OrvinMagicChest>(),
    };

    // Who is washed up alone has coconuts.
    protected override string[] HasNoTent => ["TP_WreckBeach", "TP_Stranded"];

    /// <summary>
    /// The handler counts as called by the rules only while a Shipwreck is in the scene; without
    /// one the answer is false even for CompleteKelmarQuest2.
    /// </summary>
    protected override bool IsCalledByTheRules(string handler) => handler == nameof(KelmarSpecificEvents.CompleteKelmarQuest2) && Has<Content.Kelmar.Shipwreck>();

    // Nobody sleeps on a boat that Kelmar swims around.
    protected override bool IsMetWithoutATent(Character boss) => boss.Owner.GetAbove<BattleData>()?.Get<PlayerFollowBoat>() != null;

    [Fact]
    public void ATotemThatShinesStillDoesAfterARestart()
    {
        using var game = new Bookmark("Kelmar", "09_LightTheTotems", "TP_BaseCamp", Level: 5, Gear: 5).Open();
        var traveller = new Traveller(game, Skill.Average) { World = "Kelmar", Curiosity = 0 };
        // Stops at the first totem that shines, but only once the hero is free again, so that the
        // restart does not fall into a scene.
        traveller.PlayUntil(static () => Shown.IsFree && Shining.Any());
        var first = Shining.Single();
        game.StartAgain();
        traveller.PlayUntil(static () => Shown.IsFree);
        game.Wait(1);
        // Single also fails if the restart has lit a second totem or put out the first.
        Assert.Equal(first, Shining.Single());
        // One of three totems is lit, so two zones are left to explore.
        Assert.Equal(2, Shown.Step!.ZonesToExplore.Count);
        traveller.PlayUpTo("10_OpenTheMagicStones");
        Assert.Equal(3, Shining.Count());
    }

    [Fact]
    public void WhoWadesInFarFromTheCampHasWashedToo()
    {
        using var game = new Bookmark("Kelmar", "06_SurviveTheSerpent", "TP_WreckBeach").Open();
        game.EnterTheWorld();
        // Turning the start of the beach by 180 degrees gives the direction into the sea; the goal
        // lies where the water is 0.5 deep.
        var water = Content.Kelmar.Shallows.IntoTheSea(Content.Kelmar.WreckBeach.Start.Turned(180), depth: 0.5f).OnGround();
        // The run may end early, as soon as the cutscene begins. The wait below it is what fails
        // if none comes.
        new Legs(game).RunTo(water, 1, static () => CutscenesManager.Instance.InCutscene());
        game.Until(static () => CutscenesManager.Instance.InCutscene());
    }

    [Fact]
    public void WhoStepsIntoReefgrinsBoatIsAskedWhetherHeSailsAndSeesNoPrice()
    {
        using var game = new Bookmark("Kelmar", "31_KillKelmar", Bookmark.Camp).Open();
        game.EnterTheWorld();
        new Legs(game).RunTo(Content.Kelmar.BaseCamp.Slip.Moved(-2.4f, -3.4f).OnGround(), 1, static () => Shown.HasPopup);
        // The popup may be the front one or merely active in the root; either will do.
        game.Until(static () => UIManager.Instance.FrontPopup?.Owner.Name == "ConfirmPopup" || UIRoot.Instance.IsActive("ConfirmPopup"));
        var question = UIRoot.Instance.Owner.GetBelow<UIConfirmPopup>()!;
        Assert.False(question.GoldIcon.IsActive || question.GemsIcon.IsActive);
    }

    /// <summary>
    /// A lazy query: each use searches the scene anew, so the same property can be compared before
    /// and after a restart.
    /// </summary>
    static IEnumerable<string> Shining => from name in (string[])["Totem_Beach", "Totem_Crabs", "Totem_Pirates"] where Scenes.Find($"{name}/Totem_ON") != null select name;

    /// <summary>He comes back, and belongs to no task.</summary>
    static bool Roams(MonsterSpawner beast) => ComesBack(beast) && beast.Owner.Get<WorldEntity>() is not { questRequirement: WorldEntity.QuestRequirementForEntity.QuestActive };

    /// <summary>
    /// Looks through the junk, normal and rare fish of a spot together, so it does not matter in
    /// which list the kind stands.
    /// </summary>
    static bool Bites(FishTypes kind) =>
        Has<FishingSpot>(spot => spot.Fishes_Junk.Concat(spot.Fishes_Normal).Concat(spot.Fishes_Rare).Any(fish => fish.FishType == kind));
}
