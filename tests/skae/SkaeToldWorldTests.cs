using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class SkaeToldWorldTests() : ToldWorldTest("Skae", typeof(SkaeSpecificEvents))
{
    internal override Dictionary<string, Func<bool>> AchievementsOffTheWay { get; } = new()
    {
        ["HiddenTreasuresInLava"] = static () => Scenes.FindAll<ArrowSecret>(inactiveToo: true).Count >= 3,
        ["SecretWall"] = static () => Has<SecretWall>(),
        ["TapTapPotion"] = static () => Has<Item>(static thing => thing.ID == Item.ItemID.Mold),
        ["MaxHitCombo"] = static () => Has<MonsterSpawner>(ComesBack),
        ["Evader5Row"] = static () => Has<MonsterSpawner>(ComesBack),
        ["WinBattleLev4AllEquipped"] = HasANightmareToPractiseOn,
        ["WinBattleLev4NoneEquipped"] = HasANightmareToPractiseOn,
        ["DiscoveEagleViewBattlefieldTower"] = static () => Has<Panorama>(static view => view.Owner.Name.Contains("BattlefieldTower")),
        ["DiscoveEagleViewLavicFields"] = static () => Has<Panorama>(static view => view.Owner.Name.Contains("LavicFields")),
        ["AncientChest"] = static () => Has<ArtifactsChest>(),
        ["WinBowChallengeJars"] = static () => Has<BC_DestroyObjects>(static one => one.Owner.Name == "BowChallengeJars"),
        ["WinBowChallengeBarrels"] = static () => Has<BC_DestroyObjects>(static one => one.Owner.Name == "BowChallengeBarrels"),
        ["WinBowChallengeBats"] = static () => Has<BC_DestroyObjects>(static one => one.Owner.Name == "BowChallengeBats"),
        ["LongShot"] = static () => Has<ArrowTarget>(),
        ["KillMosquitos"] = static () => Has<EnemySpawner>(static swarm => swarm.EnemyPrefab?.Get<Mosquito>() != null),
        ["KillBlueMosquitos"] = static () => Has<BlueMosquito>(),
        ["KillFlameBatsExplosiveArrow"] = static () => Has<EnemySpawner>(static swarm => swarm.EnemyPrefab?.Get<BatTarget>()?.BatID == Character.ID.FlameBat),
        ["CollectSecretGems"] = static () => Has<SecretGem>(),
        ["ScareBeetles"] = static () => Has<Beatle>(),
        ["KillWithFire"] = static () => Has<Character>(static beast => beast.id == Character.ID.HellHound && ComesBack(beast.Owner.GetAbove<MonsterSpawner>()!)),
        ["HitFragileRocks"] = static () => Has<MiniFragileRocks>(),
    };

    protected override string[] HasNoTent => ["TP_AshRoad"];

    protected override bool IsCalledByTheRules(string handler) =>
        handler is nameof(SkaeSpecificEvents.FirstSkaeCheck) or nameof(SkaeSpecificEvents.OnPlayerSurrendered);

    [Fact]
    public void WhoHasTiedFusesToHerArrowsStillHasThemWhenHeComesBack()
    {
        using var game = new Bookmark("Skae", "16_BlastTheRocks", "TP_BaseCamp", Level: 7, Gear: 7).Open();
        game.Wait(1);
        Assert.True(Wyrmbinder.Ysolde.BowExplosiveDiscovered);
    }

    [Fact]
    public void NobodyCountsTheSleepersAgainOnceTheStoryIsTold()
    {
        using var game = new Bookmark("Skae", Quest: null, "TP_BaseCamp", Level: 11, Gear: 11).Open();
        game.Wait(1);
        Assert.DoesNotContain(Scenes.FindAll<DialogTrigger>(inactiveToo: true), static place => place.Owner.Name.StartsWith("08_", StringComparison.Ordinal));
    }

    [Fact]
    public void TheVeilOpensOnceOverTheFirstPicture()
    {
        using var game = Begin();
        game.Wait(3.1f);
        var (darkness, openings) = (0f, 0);
        game.BetweenFrames = () =>
        {
            var veil = UIRoot.Instance.fader!.fadeGo!;
            var now = veil.IsActive ? veil.Get<IColoured>()!.Colour.A : 0;
            if (CutscenesManager.Instance.InCutscene() && darkness == 1 && now < 1) openings++;
            darkness = now;
        };
        game.PlayFromTitle();
        game.Wait(3);
        Assert.Equal((0, 1), (darkness, openings));
    }

    [Fact]
    public void MoreBatsComeBeforeAnybodyHasToWaitForThem()
    {
        using var game = Begin();
        var swarm = Scenes.Find("BatsGarrow", inactiveToo: true)!;
        swarm.Parent!.SetActive(true);
        game.Wait(1);
        var bats = swarm.Get<EnemySpawner>()!.Enemies;
        foreach (var bat in bats.ToArray()) bat.Get<BatTarget>()!.Die();
        game.Wait(6);
        Assert.NotEmpty(bats);
    }
}
