using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameCenterAchievements;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>The four fights where they stand, from the meeting to each of their ends.</summary>
public class ValleyBattleTests : BattlesInTheValleyTest
{
    [Fact]
    public void UnderTheTitleNothingOfAFightRuns()
    {
        Enter("Frisel");
        Seconds(1);
        Assert.All(Scenes.FindAll<Logic>(inactiveToo: true).Where(static logic => logic.Enabled), static logic => Assert.Equal(GameplayTypes.OpenWorld, logic.gameplayType));
        Assert.DoesNotContain(Scenes.FindAll<CameraType>(inactiveToo: true), static camera => camera.Enabled);
    }

    [Theory, MemberData(nameof(EachFight))]
    public void FromWhicheverSideHeComesTheFightComesToHimAndGoesBackWhenHeGivesUp(string fight)
    {
        Begin();
        var (beast, place) = (BeastOf(fight), Spawner(fight).Owner.GetBelow<BattleData>(inactiveToo: true)!.firstBeastPos!);
        var (waitedAt, plannedAt, met) = (beast.Owner.Position, place.Position, 0);
        for (var heading = 0; heading < 360; heading += 45)
        {
            if (!RunAt(fight, heading)) continue;
            met++;
            var metAt = Hero.Owner.Position;
            WaitForTheFight();
            Frames(2);
            var (hero, way) = (Hero.Owner, (beast.Owner.Position - Hero.Owner.Position) with { Y = 0 });
            Assert.InRange(Vector3.Distance(metAt, hero.Position), 0, 1);
            Assert.InRange(Angles.Apart(hero.Forward, way), 0, 1);
            Assert.InRange(Angles.Apart(beast.Owner.Forward, -way), 0, 1);
            Assert.Equal([Spawner(fight)], Scenes.FindAll<MonsterSpawner>());

            Surrender();
            AssertIsFree();
            if (beast.Get<BeastWanderingLogic>() == null) Assert.InRange(Vector3.Distance(waitedAt, beast.Owner.Position), 0, 0.01f);
            Assert.InRange(Vector3.Distance(plannedAt, place.Position), 0, 0.01f);
        }
        Assert.True(met >= 3, $"He could get there from {met} sides only.");
        Meet(fight);
        Assert.Equal((1, beast.HpMax), (Battle.CurrentSliceIdx, beast.Hp));
        Win();
    }

    [Theory]
    [InlineData(2.5f)]
    [InlineData(-2.5f)]
    public void OnASlopeBothStandOnTheGround(float steepness)
    {
        var high = new Vector3(0, 90, 0);
        Begin(world =>
        {
            Spawner("first", world).Owner.Position = high;
            return [.. world, new("Slope", at: high, angles: new(steepness, 0, 0), layer: WorldCamera.GroundLayer) { new BoxCollider { Size = new(60, 2, 60), Centre = new(0, -1, 0) } }];
        });
        Hero.Owner.Position = high + new Vector3(0, 1, -12);
        Hub.Cam.SetLook(0, 0);
        Host.Input.Key(Keyboard.W).Begin();
        WaitForTheFight();
        Frames(2);
        foreach (var feet in (Vector3[])[Hero.Owner.Position, BeastOf("first").Owner.Position])
            Assert.Equal(1, Physics.Ray(feet + Vector3.UnitY, -Vector3.UnitY, 2, Hub.Cam.groundLayer)!.Value.Distance, 0.02f);
    }

    [Fact]
    public void OneAfterTheOtherTheyPayAndAreGoneUntilTheirTimeHasPassedUnseen()
    {
        Begin();
        foreach (var fight in Fights)
        {
            var gold = GameData.Gold;
            Meet(fight);
            Win();
            TakeReward();
            Assert.True(GameData.Gold >= gold + Rules.SuccessBattleCoins && Rules.SuccessBattleCoins > 0);
            AssertIsFree();
            Assert.Empty(Spawner(fight).Owner.GetAllBelow<Character>());
        }
        var platform = GameCenterAchievements.Instance!;
        Assert.Equal([AchievementType.KillUlgrot_ID, AchievementType.KillIceGolem_ID], Enum.GetValues<AchievementType>().Where(platform.IsDone));
        Assert.Equal((1, 1f), (Preferences.Get("KillIceGolem_ID_8_d", 0), Preferences.Get("KillUlgrot_ID_5_c", 0f)));

        // Not before his eyes, however long he waits.
        Frames(185 * 12, 1 / 12.0);
        Assert.True(BeastOf(Fights[^1]).IsDead);
        foreach (var fight in Fights.Where(static fight => Spawner(fight).respawnDelay > 0))
        {
            GoOutOfSightOf(fight);
            Meet(fight);
            Expect.All((false, BeastOf(fight).HpMax, Battle.MinionsCount + 1), (BeastOf(fight).IsDead, BeastOf(fight).Hp, Spawner(fight).Owner.GetAllBelow<Character>().Count(static c => !c.IsDead)));
            Until(() => BeastOf(fight).IsAttackingOnly);
            Win();
            TakeReward();
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ABeatenBeastLeavesTheMapsForAMinuteAndAHalfOrForEver(bool isUnique)
    {
        Begin(world =>
        {
            var spawner = Spawner("first", world).Owner;
            if (isUnique) (spawner.Need<MonsterSpawner>().respawnDelay, spawner.GetBelow<BattleData>(inactiveToo: true)!.UniqueBattle) = (0, true);
            if (spawner.GetBelow<MapIcon>(inactiveToo: true) == null) spawner.Add(new MapIcon());
            return world;
        });
        var icon = Spawner("first").Owner.GetBelow<MapIcon>(inactiveToo: true)!;
        Meet("first");
        Win();
        var wonAt = TimeManager.time;
        TakeReward();
        GoOutOfSightOf("first");
        while (TimeManager.time < wonAt + 80) Frames(1, 1 / 12.0);
        Assert.False(icon.Enabled);
        Seconds(11);
        Assert.Equal((!isUnique, isUnique), (icon.Enabled, BeastOf("first").IsDead));

        Game.End();
        Begin();
        Assert.Equal(!isUnique, Scenes.Find("MonsterSpawner(first)") != null);
    }

    [Theory, MemberData(nameof(EachFight))]
    public void EachReviveCostsMoreAndGivesTheGoldBack(string fight)
    {
        Begin();
        Own(gold: 500, gems: 42);
        Meet(fight);
        foreach (var gemsLeft in (int[])[34, 24, 12, 0])
        {
            var question = Fall();
            Assert.Equal(450, GameData.Gold);
            question.Signal_OnContinueGameRelease();
            Expect.All((500, gemsLeft, Hero.HpMax), (GameData.Gold, GameData.Gems, Hero.Hp));
            Until(() => Hero.IsIdle);
        }
        Win();
        TakeReward();
        AssertIsFree();
    }

    [Theory]
    [InlineData(false, 450, 0.75f, 0.5f)]
    [InlineData(true, 500, 1, 1)]
    public void WhoGivesUpComesToHimselfAtTheSafePlaceOfTheZone(bool isProtected, int gold, float health, float shield)
    {
        Begin();
        Own(gold: 500);
        GameData.HasCoinsProtection = isProtected;
        Meet("goblins");
        Hero.OnSetShieldEnergy(0, Hero.MaxShieldEnergy);
        var safePlace = HabitatsManager.Instance.CurrentHabitat!.deathTeleportTP!;
        // Also with a finger on the key.
        Host.Input.Key(Keyboard.W).Begin();
        Fall().Signal_OnSkipSaveMePopupRelease();
        Until(() => Rules.CurrentBattleData == null);
        Assert.InRange(Vector3.Distance(safePlace.Position, Hero.Owner.Position), 0, 0.5f);
        Expect.All((gold, (int)(health * Hero.HpMax), (int)(shield * Hero.MaxShieldEnergy)), (GameData.Gold, Hero.Hp, Hero.ShieldEnergy));
        Assert.False(Hero.Owner.Child("player_projectiles_collider")!.IsActive);
    }

    [Theory]
    [InlineData("first", GameplayTypes.Fight)]
    [InlineData("goblins", GameplayTypes.KillQTE)]
    [InlineData("frisel", GameplayTypes.Cutscene)]
    public void PausedItWaitsAndLeftItCostsNothing(string fight, GameplayTypes mode)
    {
        Begin();
        Own(gold: 500);
        Seconds(3);
        if (mode == GameplayTypes.Cutscene) Assert.Contains(Enumerable.Range(0, 8), side => RunAt(fight, side * 45));
        else Meet(fight);
        if (mode == GameplayTypes.KillQTE) BeastOf(fight).Owner.Send(Messages.OnHealthDamage, BeastOf(fight).Hp - 20);
        // At the worst moment: in slow motion, or just before the blow that fells him.
        if (mode == GameplayTypes.Fight) Until(() => BeastOf(fight).IsAttackingOnly);
        else Until(() => Mode == mode && GameSpeed < 0.5f, within: 30);
        Battle.tempCannotDie = false;
        Hero.SetHp(1, Hero.HpMax);

        Hub.PushPausePopupIngame();
        Frames(2);
        var now = TimeManager.time;
        Seconds(5);
        Assert.Equal((now, mode), (TimeManager.time, Mode));
        Pages.FrontPopup!.Get<UIPausePopup>()!.Signal_OnQuitRelease(new());
        Until(() => Scenes.Current == "loading", within: 1.7f);
        Until(() => UIManager.Get()?.ActivePageName == "StartPage", within: 20);
        Expect.All((500, 1f, Hero.HpMax), (GameData.Gold, GameSpeed, Hero.Hp));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoLeavesWhileTheBeastFallsIsPaidOnce(bool closesWindow)
    {
        Begin();
        Meet("frisel");
        Win(until: static () => Rules.completedBattle);
        var won = Rules.SuccessBattleCoins + GameData.Gold;
        Assert.True(Mode == GameplayTypes.Cutscene && Rules.SuccessBattleCoins > 0);
        if (!closesWindow)
        {
            GameManager.Instance.QuitGame();
            Until(() => UIManager.Get()?.ActivePageName == "StartPage", within: 20);
        }
        Game.End();
        Begin();
        Until(() => GameData.Gold == won);
    }

    [Fact]
    public void MurkjawsPackLeavesAHeroWhoGivesUp()
    {
        Begin();
        Meet("murkjaw");
        var (murkjaw, pack) = (BeastOf("murkjaw"), Battle.Owner.GetAllBelow<MinionBlackWolfQteLogic>(inactiveToo: true));
        murkjaw.Owner.Send(Messages.OnHealthDamage, murkjaw.Hp - 5);
        Until(static () => Mode == GameplayTypes.SpamBubbles);
        Frames(1);
        Assert.Equal([true, true], pack.Select(static wolf => wolf.Owner.IsActive));
        Surrender();
        AssertIsFree();
        Assert.DoesNotContain(pack, static wolf => wolf.Owner.IsActive);
    }

    static void Own(int gold, int gems = 42)
    {
        GameData.AddGold(gold - GameData.Gold, countForAchievement: false, countForQuest: false);
        GameData.AddGems(gems - GameData.Gems, countForAchievement: false);
    }

    void GoOutOfSightOf(string fight)
    {
        var place = Spawner(fight).Owner.Position;
        var farthest = Roads.Main.Line.Select(static point => Rimewold.At(point.X, point.Y).OnGround(0.1f))
            .Where(point => Fights.All(other => Vector3.Distance(point, Spawner(other).Owner.Position) > 20)).MaxBy(point => Vector3.Distance(point, place));
        Hero.Owner.Position = farthest;
        Seconds(1);
        Assert.Empty(Spawner(fight).Owner.GetAllBelow<BattleData>());
    }
}
