/*
 * Checks the rules of the hero's charging, blocking, evading, falling and being hurt in a running
 * fight. BeginQuietly starts the fight and silences the beast, so that a blow comes only when a
 * test sends it. Ask sends the hero a request, Strike hits him directly, and Charge holds the
 * sword until a level is reached. Many waits are counted in frames because the rules depend on
 * timing.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Artifact;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.PlayerInputs;

namespace Tests;

/// <summary>What the hero can do when, and what it costs him.</summary>
public class HeroFightTests : ArenaTest
{
    /// <summary>
    /// Easy difficulty and a beast with 10,000 health keep the numbers steady and the fight from
    /// ending under a charged blow. The hero loses his protection, since some tests need him to
    /// fall.
    /// </summary>
    void BeginQuietly()
    {
        BeginFight();
        Beast.Owner.Send(Messages.OnStopBeastAttacking);
        Battle.CurrentSliceData!.randomBlocks = -1;
        Battle.Owner.Send(Messages.SetDifficulty, MonsterSpawner.SpawnDifficulty.easy);
        Battle.tempCannotDie = false;
        Beast.SetHp(10_000, 10_000);
        Frames(30);
    }

    static void Ask(Message request) => Hero.Owner.Send(request, required: true);
    static void Strike(int shieldDamage = 2) => Hero.Owner.Send(Messages.OnNotifyHeroHit, new HitByBeastData(new("blow") { shieldDamage = shieldDamage }));
    static bool IsCharging => Hero.Get<PlayerFightLogic>()!.IsHoldingAttack;

    /// <summary>
    /// Returns with the sword still held; letting go is up to the caller.
    /// </summary>
    void Charge(int level)
    {
        Ask(Messages.OnSwordRequest);
        Until(() => IsCharging && Hero.PowerChargeLevel == level);
    }

    /// <summary>
    /// The damage is cut to whole points: with a damage of 10, level 1 would give 52.5 and take 52.
    /// The evade is asked for in the middle of the strike and must neither stop it nor lessen it.
    /// </summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 5.25f)]
    [InlineData(2, 8.75f)]
    [InlineData(3, 13.5f)]
    public void AChargedBlowCountsByItsLevelAndCannotBeGivenUp(int level, float factor)
    {
        BeginQuietly();
        Charge(level);
        var health = Beast.Hp;
        Ask(Messages.OnSwordRelease);
        Until(static () => Hero.IsAttackingOnly);
        Hero.Owner.Send(Messages.OnEvadeRequest, EvadeDirections.Left);
        Until(static () => !Hero.IsAttackingOnly);
        Assert.Equal((int)(Rules.MaxPlayerDamageBasedOnRank() * factor), health - Beast.Hp);
    }

    /// <summary>
    /// The second request must not start the charge again. Nobody lets go, so the blow within 2.3
    /// seconds at level 3 comes from the charge itself.
    /// </summary>
    [Fact]
    public void AChargeGoesOffByItselfAlsoUnderASecondFinger()
    {
        BeginQuietly();
        Charge(1);
        Ask(Messages.OnSwordRequest);
        Until(static () => Hero.IsAttackingOnly, within: 2.3f);
        Assert.Equal(3, Hero.PowerChargeLevel);
    }

    /// <summary>
    /// The sword is asked for before the shield. The level has to rise while he blocks and go on
    /// rising after the shield is lowered.
    /// </summary>
    [Fact]
    public void AChargeThatBeganBehindARisingShieldOutlastsIt()
    {
        BeginQuietly();
        Ask(Messages.OnSwordRequest);
        Ask(Messages.OnBlockRequest);
        Until(static () => Hero.PowerChargeLevel == 1);
        Ask(Messages.OnBlockRelease);
        Until(static () => Hero.PowerChargeLevel == 2);
        Assert.True(IsCharging);
    }

    /// <summary>
    /// A blow 8 frames after the request is still a perfect block, one after 10 is not. An ordinary
    /// block pays the whole shield damage, a perfect one less or nothing, and neither costs health.
    /// </summary>
    [Theory]
    [InlineData(2, false, 2)]
    [InlineData(2, true, 0)]
    [InlineData(3, true, 1)]
    [InlineData(5, true, 2)]
    [InlineData(7, true, 4)]
    public void APerfectBlockSparesTheShield(int shieldDamage, bool isPerfect, int lost)
    {
        BeginQuietly();
        Ask(Messages.OnBlockRequest);
        Frames(isPerfect ? 8 : 10);
        Strike(shieldDamage);
        Assert.Equal((lost, Hero.HpMax), (Hero.MaxShieldEnergy - Hero.ShieldEnergy, Hero.Hp));
    }

    /// <summary>
    /// A shield of 1 breaks under this blow and lets 45 percent through. One that was already
    /// broken lets 62 percent through, or 38 if the block is perfect. Against a damage of 100 he
    /// would lose 45, 62 or 38.
    /// </summary>
    [Theory]
    [InlineData(1, false, 0.45f)]
    [InlineData(0, false, 0.62f)]
    [InlineData(0, true, 0.38f)]
    public void ABrokenShieldStillTakesAPart(int shield, bool isPerfect, float share)
    {
        BeginQuietly();
        Hero.OnSetShieldEnergy(shield, 20);
        Ask(Messages.OnBlockRequest);
        Frames(isPerfect ? 2 : 20);
        Strike();
        Assert.Equal((int)(Battle.BeastNormalDamage * share), Hero.HpMax - Hero.Hp);
    }

    /// <summary>
    /// The strikers differ only in the name of their object, and that decides. With a trigger
    /// chance of 0 the beast's blow still poisons.
    /// </summary>
    [Theory]
    [InlineData("beast", PlayerStatusChanges.poisoned)]
    [InlineData("minion_left", PlayerStatusChanges.normal)]
    public void APoisonousBeastDoesNotShareItsPoisonWithItsMinions(string attacker, PlayerStatusChanges left)
    {
        BeginQuietly();
        (Battle.statusAbility, Battle.statusTriggerChance) = (PlayerStatusChanges.poisoned, 0);
        var striker = Scenes.Add(new(attacker) { new Character { id = ID.Crab } }).Get<Character>();
        Hero.Owner.Send(Messages.OnNotifyHeroHit, new HitByBeastData(new("blow"), characterComp: striker));
        Assert.Equal(left, Rules.CurrentPlayerStatus);
    }

    [Fact]
    public void ArmourNeverHeals()
    {
        BeginQuietly();
        var iron = ArtifactsManager.Instance.GetArtifact(ArtifactTypes.AmuletOfIron)!;
        (iron.Data.ArtifactLevel, iron.ArtifactEnabled) = (iron.ArtifactMaxLevel, true);
        // The blow is much smaller than the amulet's value, so taking that off in full would leave
        // less than nothing. Health starts at half because a gain would not show on a full bar.
        Battle.beastNormalDamage = AmuletOfIron.value1 / 4f;
        Hero.SetHp(50, 100);
        Strike();
        Assert.Equal(50, Hero.Hp);
    }

    [Fact]
    public void AHitShowsOnTheWholePage()
    {
        BeginQuietly();
        Strike();
        Assert.True(WorldGame.Instance.BattleHUD.HitAnimation!.IsActive);
    }

    [Fact]
    public void ThePageOfTheWorldFollowsHisHealth()
    {
        BeginQuietly();
        Rules.OnChangeGameplay(GameplayTypes.OpenWorld);
        Frames(2);
        Hero.SetHp(37, 100);
        Assert.Equal("37/100", WorldGame.Instance.HUD.TopStatusBar!.HpValueText!.text);
    }

    /// <summary>
    /// The border is 35 percent: at 34 the lesson opens, at 35 it does not. The deadly blow comes
    /// 60 frames after he grew weak, and 40 frames later no lesson may have opened for the dead.
    /// </summary>
    [Theory]
    [InlineData(35, false, false)]
    [InlineData(34, false, true)]
    [InlineData(34, true, false)]
    public void APotionIsExplainedToWhoIsWeakButAlive(int health, bool falls, bool isExplained)
    {
        BeginQuietly();
        Lessons.Offer(("Potion_Tutorial", new UIPotionTutorial()));
        Hero.SetHp(health, 100);
        Frames(60);
        if (falls) Hero.Owner.Send(Messages.OnHealthDamage, 100);
        Frames(40);
        Assert.Equal(isExplained, TutorialsManager.Instance.InTutorial);
    }

    /// <summary>
    /// He has 1 health, so the blow fells him while the cut scene runs. The return to the fight
    /// must not put him on his feet; only the revival does.
    /// </summary>
    [Fact]
    public void WhoFellInACutSceneLiesThereUntilHeIsRevived()
    {
        BeginQuietly();
        Rules.OnChangeGameplay(GameplayTypes.Cutscene);
        Hero.SetHp(1, 100);
        Strike();
        Frames(50);
        Rules.OnChangeGameplay(GameplayTypes.Fight);
        Frames(2);
        Assert.True(Hero.IsHitHeavy);
        Rules.Owner.Send(Messages.OnRevivePlayer);
        Until(static () => Hero.IsIdle, within: 2);
    }

    /// <summary>
    /// The scene changes while the evade is under way. He is checked during the 30 frames after the
    /// return, not just at their end, so that a short remainder of the evade would be noticed.
    /// </summary>
    [Fact]
    public void AnEvadeDoesNotOutlastACutScene()
    {
        BeginQuietly();
        Hero.Owner.Send(Messages.OnEvadeRequest, EvadeDirections.Left);
        Frames(20);
        Rules.OnChangeGameplay(GameplayTypes.Cutscene);
        Frames(60);
        Rules.OnChangeGameplay(GameplayTypes.Fight);
        Frames(30, static () => Assert.True(Hero.IsIdle));
    }
}
