/*
 * Checks the rules of a fight one at a time: combos and their prizes, poison and curse, blessings,
 * the change to a second gameplay and the camera locks. The constructor starts a fight and stops
 * the beast's attacks, so changes to the hero come from what a test itself sends or calls. Most
 * tests send messages to the owner of Rules or the hero, let frames pass and then read the hero.
 * The combo tests go through Prizes, which strikes blows by calling Rules.CheckCombo directly.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>The rules of a running fight, against a beast that holds still.</summary>
public class FightRulesTests : ArenaTest
{
    public FightRulesTests()
    {
        BeginFight();
        Beast.Owner.Send(Messages.OnStopBeastAttacking);
    }

    static Dictionary<string, float> Settings => WyrmbinderDataLoader.Instance.SettingsDictionary;

    /// <summary>Lands blows that were drawn back so far, and tells which of them, counted from 1, won a prize.</summary>
    static int[] Prizes(params int[] charges)
    {
        // Gem finds are switched off, because Belongings does not include gems and a find could
        // blur the result.
        Settings["Gem_Finding_Probability_Combat"] = 0;
        return [.. Enumerable.Range(1, charges.Length).Where(blow =>
        {
            // Health and shield are lowered to 1 before each blow, since a prize that fills either
            // would leave no trace on a hero who is already full.
            Hero.SetHp(1, Hero.HpMax);
            Hero.OnSetShieldEnergy(1, Hero.MaxShieldEnergy);
            Hero.PowerChargeLevel = charges[blow - 1];
            var before = Belongings();
            // CheckCombo has to run before Belongings is read again; the left side of the || is
            // evaluated first, which guarantees this. A prize counts if it is returned as a number
            // or shows up in health, shield, gold or experience.
            return Rules.CheckCombo() > 0 || Belongings() != before;
        })];

        static (int, int, int, int) Belongings() => (Hero.Hp, Hero.ShieldEnergy, GameData.Gold, GameData.PlayerExp);
    }

    /// <summary>
    /// A charge level of -1 stands for a blow that was not drawn back.
    /// </summary>
    static int[] Plain(int blows) => [.. Enumerable.Repeat(-1, blows)];

    [Fact]
    public void NoPrizeHealsAHeroWhoHasFallen()
    {
        Hero.SetHp(0, Hero.HpMax);
        Hero.IsDead = true;
        // The milestones reach up to blow 29, so 500 blows pass through the combo many times and
        // give each prize a chance to heal him by mistake.
        for (var blow = 0; blow < 500; blow++) Rules.CheckCombo();
        Assert.Equal(0, Hero.Hp);
    }

    [Fact]
    public void ACombosPrizesComeAtItsMilestonesAndThenItBeginsAnew() => Assert.Equal([6, 12, 22, 29], Prizes(Plain(30)));

    /// <summary>
    /// The expected blows fit five counts per charged blow: 5, 10, 15, 20, 25. Milestone 6 is
    /// passed on blow 2, 12 on blow 3 and 22 on blow 5, while blow 4 stops at 20 and wins nothing.
    /// </summary>
    [Fact]
    public void ChargedBlowsWinWhatTheyJumpOver() => Assert.Equal([2, 3, 5], Prizes(3, 3, 3, 3, 3));

    [Theory]
    [InlineData(0.9f, false, true)]
    [InlineData(1.1f, false, false)]
    [InlineData(1.1f, true, true)]
    public void ACombosNextBlowMustComeInTime(float seconds, bool evadesMeanwhile, bool counts)
    {
        // Five plain blows leave the combo one short of its milestone at 6. The single blow after
        // the wait wins a prize only if the combo is still alive: after 0.9 seconds it is, after
        // 1.1 only if an evade was sent meanwhile.
        Prizes(Plain(5));
        if (evadesMeanwhile) Rules.Owner.Send(Messages.OnComboEvade);
        Frames((int)(seconds / FrameTime));
        Assert.Equal(counts, Prizes(Plain(1)).Length == 1);
    }

    [Theory]
    [InlineData(PlayerStatusChanges.poisoned, 0)]
    [InlineData(PlayerStatusChanges.cursed, 6)]
    public void APotionEndsPoisonButNotACurse(PlayerStatusChanges status, int lostAfterwards)
    {
        (Battle.statusChangeValue, Battle.statusChangeFrequency) = (3, 1);
        Rules.Owner.Send(Messages.OnPlayerStatusChange, status);
        Frames(90);
        // 90 frames bring two losses of 3. After the potion the poisoned hero is back at full
        // health and stays there, while the cursed one is still 6 short.
        Assert.Equal(Hero.HpMax - 6, Hero.Hp);
        Assert.Contains(Scenes.FindAll<TextView>(), text => text.Text == LocalizationsManager.GetLocaleString($"{status}"));
        Rules.Owner.Send(Messages.OnPotionUsed);
        Frames(120);
        Assert.Equal(Hero.HpMax - lostAfterwards, Hero.Hp);
    }

    [Fact]
    public void WhoDiesOfPoisonFallsWhateverHeIsAtAndRisesWithoutIt()
    {
        (Battle.statusChangeValue, Battle.statusChangeFrequency, Battle.tempCannotDie) = (3, 1, false);
        // With 4 health and 3 lost each time, the first loss leaves 1 and the second kills, which
        // must happen within 1.1 seconds.
        Hero.SetHp(4, Hero.HpMax);
        // Asking for the sword first means that death interrupts an attack, which must then no
        // longer be held.
        Hero.Owner.Send(Messages.OnSwordRequest);
        Rules.Owner.Send(Messages.OnPlayerStatusChange, PlayerStatusChanges.poisoned);
        Until(static () => Hero.IsDead, within: 1.1f);
        Frames(30);
        Assert.True(Hero.IsHitHeavy && !Hero.Get<PlayerFightLogic>()!.IsHoldingAttack);

        Rules.Owner.Send(Messages.OnRevivePlayer);
        Until(static () => Hero.IsIdle, within: 2);
        // Poison that outlived the revival would have taken health several times during these 240
        // frames.
        Frames(240);
        Assert.Equal(Hero.HpMax, Hero.Hp);
    }

    [Fact]
    public void BlessingsLastUntilTheOpenWorld()
    {
        var plain = (Hero.Hp, Hero.HpMax, Hero.MaxShieldEnergy, Rules.PlayerDamage);
        foreach (var blessing in Blessings.All) Rules.Owner.Send(blessing);
        Assert.True(Hero.Hp > plain.HpMax && Hero.ShieldEnergy > plain.MaxShieldEnergy && Rules.PlayerDamage > plain.PlayerDamage);
        Rules.OnChangeGameplay(GameplayTypes.OpenWorld);
        Assert.Equal(plain, (Hero.Hp, Hero.HpMax, Hero.MaxShieldEnergy, Rules.PlayerDamage));
    }

    [Fact]
    public void AWeakenedBeastTurnsToItsSecondGameplayAsOftenAsItsSliceSays()
    {
        var slice = Battle.CurrentSliceData!;
        (slice.secondGameplay, slice.changeCondition, slice.changeConditionMin, slice.changeConditionMax) = (GameplayTypes.Throw, GameplayChangeConditions.BeastHealthUnderPerc, [50], [60]);
        slice.changeCutscene = Scenes.Add(new("change") { new Cutscene { totalDuration = 0.2f, nextGameplay = GameplayTypes.Throw } }).Get<Cutscene>();
        // The threshold lies between 50 and 60 percent. 60 is not below it and 49 is, wherever it
        // falls, so the test does not depend on a draw. The lists hold one entry each, so after
        // one change even 10 percent causes no further one.
        Assert.False(Battle.OnCheckHealthChange(60, 100));
        Assert.True(Battle.OnCheckHealthChange(49, 100));
        Until(() => Rules.CurrentGameplayType == GameplayTypes.Throw);
        Assert.False(Battle.OnCheckHealthChange(10, 100));
    }

    [Fact]
    public void TheCameraCanBePushedOnlyWhenEveryLockIsUndone()
    {
        var camera = GameManager.Instance.cameraGO.Get<FightCamera>()!;
        camera.LockTargetAndSourceMovements();
        camera.LockTargetAndSourceMovements();
        foreach (var height in (float[])[0, 1])
        {
            // Two locks need two unlocks. After the first the push must leave the camera at height
            // 0, after the second it lifts it by 1; the 30 frames outlast the 0.2 second easing.
            camera.UnlockTargetAndSourceMovements();
            camera.OnMoveTargetAndSource(default, Vector3.UnitY, CameraManager.EasingTypes.Lerp, 0.2f);
            Frames(30);
            Assert.Equal(height, camera.Owner.Position.Y - Battle.CurrentSliceData!.cameraSource!.Position.Y, 0.01f);
        }
    }
}
