using System.Numerics;
using Content;
using Content.Frisel;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Artifact;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>Each artifact, put on at its highest level, against a real wolf.</summary>
public sealed class ArtifactEffectTests : IDisposable
{
    const int Plenty = 10_000;

    readonly PlayedGame game = PlayedGame.Start("Yard", inWindow: false);

    public void Dispose() => game.Dispose();

    static GameplaysManager Rules => GameplaysManager.Instance;
    static Character Hero => WorldGame.Instance.PlayerChar;
    static Character Beast => Rules.CurrentBattleData!.mainBeastGO!.Get<Character>()!;

    /// <summary>What it is about is measured without it and with it; the last two numbers bound what it has to add.</summary>
    [Theory]
    [InlineData(ArtifactTypes.AmuletOfWisdom, "experience", 15, 15)]
    [InlineData(ArtifactTypes.AmuletOfGold, "gold", 40, 40)]
    [InlineData(ArtifactTypes.AmuletOfTheExplorer, "gold", 30, 30)]
    [InlineData(ArtifactTypes.AmuletOfTheExplorer, "experience", 15, 15)]
    [InlineData(ArtifactTypes.AmuletOfLife, "most health", 60, 60)]
    [InlineData(ArtifactTypes.AmuletOfRestoration, "health after the fight", 40, 55)]
    [InlineData(ArtifactTypes.AmuletOfTheHealer, "health from a potion", 20, 20)]
    [InlineData(ArtifactTypes.AmuletOfIron, "health after a blow", 5, 5)]
    [InlineData(ArtifactTypes.RuneOfFire, "damage of 20 blows", 18, 20 * 45)]
    [InlineData(ArtifactTypes.RuneOfIce, "damage of 20 blows", 18, 20 * 45)]
    [InlineData(ArtifactTypes.RuneOfLeech, "health from 20 blows", 9, 20 * 14)]
    [InlineData(ArtifactTypes.RuneOfTheFighter, "damage of 20 blows", 100, 100)]
    [InlineData(ArtifactTypes.RuneOfTheFencer, "damage of 20 blows", 140, 140)]
    [InlineData(ArtifactTypes.EmblemOfTheWall, "shield after 50 blocks", 5 * 10, 25 * 10)]
    [InlineData(ArtifactTypes.EmblemOfTheWolf, "most shield", 3, 3)]
    [InlineData(ArtifactTypes.EmblemOfTheWolf, "shield after an early block", 6, 6)]
    [InlineData(ArtifactTypes.EmblemOfHealing, "health from 50 blocks", 9, 20 * 14)]
    [InlineData(ArtifactTypes.EmblemOfKelmar, "shield after 50 blocks", 300, 300, "Kelmar")]
    [InlineData(ArtifactTypes.EmblemOfKelmar, "shield after 50 blocks", 0, 0)]
    [InlineData(ArtifactTypes.EmblemOfFrisel, "shield after 50 blocks", 300, 300)]
    [InlineData(ArtifactTypes.EmblemOfFrisel, "shield after 50 blocks", 0, 0, "Kelmar")]
    [InlineData(ArtifactTypes.EmblemOfTheOak, "most shield", 30, 30)]
    [InlineData(ArtifactTypes.EmblemOfTheCastle, "most health", 30, 30)]
    [InlineData(ArtifactTypes.EmblemOfTheCastle, "most shield", 14, 14)]
    public void EachDoesWhatItSaysAndShowsOnTheHero(ArtifactTypes type, string what, int least, int most, string world = "Frisel")
    {
        BeginFight(game, world);
        var (without, plain) = (Measure(what), Arms());

        BeginFight(game, world);
        var artifact = Wear(type);
        Assert.Equal(artifact.ArtifactCategory == ArtifactCategories.Rune, Arms().Sword != plain.Sword);
        Assert.Equal(artifact.ArtifactCategory == ArtifactCategories.Emblem, Arms().Shield != plain.Shield);
        Assert.InRange(Measure(what) - without, least, most);

        ArtifactsManager.Instance.DisableArtifact(type);
        Assert.Equal(plain, Arms());
    }

    [Fact]
    public void WhatIsWornIsThereAgainTheNextTime()
    {
        BeginFight(game, "Frisel");
        foreach (var type in (ArtifactTypes[])[ArtifactTypes.RuneOfFire, ArtifactTypes.RuneOfTheFighter, ArtifactTypes.EmblemOfTheCastle]) Wear(type);
        Hero.OnForceHealthTo(Hero.HpMax);
        game.Frames(5);
        Scenes.Load("Frisel");
        game.Wait(1);
        var looks = Hero.Get<ArtifactsGfxManager>()!;
        Expect.All((RuneSwords.Fighter.Name, EmblemShields.Castle.Name, 130), (Arms().Sword, Arms().Shield, Hero.Hp));
        Assert.Equal((true, false), (looks.sword_fighter_fx!.IsActiveSelf, RuneOfFire.EnabledAbility));
    }

    [Fact]
    public void ARuneRestsAfterItWasPutOnAndAfterItStruckAndIsNeverUnluckyForLong()
    {
        BeginFight(game, "Frisel");
        var rune = Wear(ArtifactTypes.RuneOfFire);
        rune.LevelValues = new() { [5] = rune.Values! with { Value1 = -1 } };
        Assert.DoesNotContain(true, Blows(30));
        game.Wait(1.6f);
        Assert.Equal([true, false], Blows(2));
        Assert.NotNull(Scenes.Find("FX_FireRune_Hit"));
        game.Wait(1.6f);
        Assert.InRange(Array.IndexOf(Blows(30), true), 12, 17);

        static bool[] Blows(int count) => [.. Enumerable.Range(0, count).Select(static _ => RuneOfFire.CheckActivation(Beast, 0, default) > 0)];
    }

    [Fact]
    public void BlessingsShowUntilTheFightIsOverAndNoRepairPaysTheHero()
    {
        BeginFight(game, "Frisel");
        var blessings = Hero.Get<BoostersManager>()!;
        SceneObject[] pieces = [.. blessings.armorPieces, .. blessings.shieldPieces, .. blessings.swordPieces];
        foreach (var (i, blessing) in Blessings.All.Index())
        {
            Rules.Owner.Send(blessing);
            Assert.Equal(i + 1, pieces.Count(static piece => piece.IsActive));
        }
        Rules.OnRemoveAllBoosters();
        Assert.DoesNotContain(pieces, static piece => piece.IsActive);
        Assert.Equal(0, Rules.CostOfRepair());
    }

    /// <summary>A wolf that stands still and takes all that comes.</summary>
    internal static void BeginFight(PlayedGame game, string world)
    {
        Scenes.Register(world, static () => Yard.With([], battles: [HungryWolf.Duel.Roaming("wolf", new Vector3(0, 0, 30), difficulty: MonsterSpawner.SpawnDifficulty.easy)]));
        Scenes.Load(world);
        game.Wait(1);
        game.Find("MonsterSpawner(wolf)").Send(Messages.OnBattleTriggered);
        game.Until(within: 20, happened: static () =>
        {
            UIManager.Instance.FrontPopup?.Get<UIFightBoostPopup>()?.Signal_OnBtContinueRelease();
            return Rules.CurrentGameplayType == GameplayTypes.Fight;
        });
        Beast.Owner.Send(Messages.OnStopBeastAttacking);
        Rules.CurrentBattleData!.CurrentSliceData!.randomBlocks = -1;
        (Rules.CurrentBattleData.tempCannotDie, Rules.CurrentBattleData.beastNormalDamage) = (false, 20);
        Beast.SetHp(Plenty, Plenty);
        game.Wait(0.5f);
    }

    internal static Artifact Wear(ArtifactTypes type)
    {
        var artifacts = ArtifactsManager.Instance;
        while (!artifacts.GetArtifact(type)!.IsAtMaxLevel) artifacts.LevelUpArtifact(type);
        artifacts.EnableArtifact(type);
        return artifacts.GetArtifact(type)!;
    }

    static (string Sword, string Shield) Arms() =>
        (Hero.Get<ArtifactsGfxManager>()!.Sword!.Model!.Name, Hero.Get<ArtifactsGfxManager>()!.Shield!.Model!.Name);

    int Measure(string what)
    {
        if (what.StartsWith("most")) return what == "most health" ? Hero.HpMax : Hero.MaxShieldEnergy;
        Chance.Seed(7);
        Hero.SetHp(what == "health after the fight" ? 30 : Plenty / 2, Plenty);
        Hero.OnSetShieldEnergy(Plenty, Plenty);
        switch (what)
        {
            case "gold" or "experience":
                (Rules.CurrentBattleData!.basicCoins, Rules.CurrentBattleData.basicXP) = (100, 50);
                var reward = Win();
                return what == "gold" ? reward.dGoldWon : reward.dXpWon;
            case "health after the fight":
                Win();
                break;
            case "health from a potion":
                Rules.Owner.Send(Messages.OnPotionUsed);
                break;
            case "health after a blow":
                BeStruck();
                break;
            case "shield after an early block":
                Hero.Owner.Send(Messages.OnBlockRequest);
                game.Frames(11);
                BeStruck();
                break;
            case "damage of 20 blows" or "health from 20 blows":
                // So far apart that they make no combo, whose prizes would count.
                for (var i = 0; i < 20; i++) Strike();
                break;
            default:
                Hero.Owner.Send(Messages.OnBlockRequest);
                for (var i = 0; i < 50; i++)
                {
                    game.Wait(1);
                    BeStruck();
                }
                break;
        }
        return what.Split(' ')[0] switch { "health" => Hero.Hp, "shield" => Hero.ShieldEnergy, _ => Plenty - Beast.Hp };
    }

    static void BeStruck() => Hero.Owner.Send(Messages.OnNotifyHeroHit, new HitByBeastData(new("blow") { shieldDamage = 10 }));

    void Strike()
    {
        var health = Beast.Hp;
        game.Swipe(1, 0);
        game.Until(() => Beast.Hp < health);
        game.Wait(2.1f);
    }

    RewardDatas Win()
    {
        Beast.SetHp(1, Plenty);
        Strike();
        var page = WorldGame.Instance.RewardPopup;
        game.Until(() => page.currentRD != null, within: 20);
        return page.currentRD!;
    }
}
