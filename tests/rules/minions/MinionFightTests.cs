/*
 * Tests how the director hands out attacks to the two minions, when it offers them for the kill,
 * and what their own blows do. BeginQuietly first silences the chief and the director, so that the
 * orders come from the test or from the turns given to Play. Ears on both goblins write the orders
 * into one shared list, which shows who was told to attack and in what order. The later tests send
 * a single order to the left goblin and follow it through charge, strike and return.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.GameplaysManager.MinionAttackTypes;

namespace Tests;

public class MinionFightTests : GoblinStage
{
    /// <summary>Writes down who is told to attack.</summary>
    sealed class Ear(char side, List<char> heard) : Component
    {
        void OnMinionAttack() => heard.Add(side);
    }

    static List<char> Listen()
    {
        var heard = new List<char>();
        Left.Add(new Ear('L', heard));
        Right.Add(new Ear('R', heard));
        return heard;
    }

    /// <summary>
    /// Replaces the director's turns, which BeginQuietly had taken away, and shortens the pauses so
    /// that many orders fit into a test.
    /// </summary>
    static void Play(params MinionAttackTypes[] turns) =>
        (Director.attackSequence, Director.minInterventionTime, Director.maxInterventionTime) = (new(turns), 0.2f, 0.4f);

    [Fact]
    public void OneSideAttacksAtMostTwiceInARow()
    {
        BeginQuietly();
        var orders = Listen();
        Play(SingleCompanion);
        // The hero is healed all along, because orders are held back once he is dead and 40 would
        // not come together.
        Until(() => orders.Count >= 40, 120, meanwhile: static () => Hero.SetHp(Hero.HpMax, Hero.HpMax));

        var inARow = string.Concat(orders);
        Assert.DoesNotContain("LLL", inARow);
        Assert.DoesNotContain("RRR", inARow);
    }

    [Fact]
    public void ATurnThatCanNotBePlayedYetIsWaitedFor()
    {
        BeginQuietly();
        var orders = Listen();
        // Three together need the chief, and he stands still.
        Play(Triple, SingleCompanion);
        Seconds(3);
        // The turn for one goblin could be played, but it must not overtake the Triple that waits
        // before it.
        Assert.Empty(orders);
    }

    [Fact]
    public void WhoHasLostHisFellowStaysBack()
    {
        BeginQuietly();
        var orders = Listen();
        Left.Get<Character>()!.IsDead = true;
        // The right goblin is alive, yet neither a single nor a double turn may call on him.
        Play(SingleCompanion, DoubleCompanion);
        Seconds(3);
        Assert.Empty(orders);
    }

    /// <summary>
    /// Both limits have to be met: a share of health below one half, and fewer than 13 blows left.
    /// The second and third rows each miss one by just reaching it.
    /// </summary>
    [Theory]
    [InlineData(0.49f, 12.5f, true)]
    [InlineData(0.49f, 13, false)]
    [InlineData(0.5f, 12.5f, false)]
    public void MinionsAreOfferedWhenTheirChiefIsNearlyBeaten(float healthShare, float blowsLeft, bool isOffered)
    {
        BeginQuietly();
        // With a damage of 10, for example, 12.5 blows are 125 health, and a share of 0.49 makes
        // the maximum about 255.
        var health = Rules.PlayerDamage * blowsLeft;
        Director.OnCheckHealthChange(health, health / healthShare);
        Seconds(0.5f);
        Assert.Equal(isOffered ? GameplayTypes.KillQTE : GameplayTypes.Fight, Rules.CurrentGameplayType);
    }

    // A minion that claws, in place of the daggers.
    static readonly AttackMoveData claw = new("Test_claw")
    {
        chargeAnim = "Throw_charge", attackAnim = "Throw_attack", attackReturnAnim = "Throw_return",
        firstHitMinTime = 0.4f, firstHitMaxTime = 0.6f, correctEvade = EvadeDirections.Left, shieldDamage = 2,
    };

    /// <summary>
    /// Gives the left goblin this blow as his sole attack, orders it once and returns the health
    /// lost by the time he is idle again. The callback runs as the strike begins, ahead of the time
    /// at which it can hit.
    /// </summary>
    int HealthLostTo(AttackMoveData blow, Action? whenItStrikes = null)
    {
        BeginQuietly();
        Left.Get<MinionFightLogic>()!.minionAttacks = [blow];
        var before = Hero.Hp;
        Left.Send(Messages.OnMinionAttack, TimeManager.time);
        Until(() => Left.Get<Character>()!.IsAttackingOnly);
        whenItStrikes?.Invoke();
        Until(() => Left.Get<Character>()!.IsIdle);
        return before - Hero.Hp;
    }

    [Fact]
    public void AMinionsBlowCostsWhatTheBeastsDoes()
    {
        var lost = HealthLostTo(claw);
        Assert.Equal((int)Battle.BeastNormalDamage, lost);
    }

    /// <summary>
    /// The claw names Left as its correct evade, but a step to the right must avoid it too.
    /// </summary>
    [Theory]
    [InlineData(EvadeDirections.Left)]
    [InlineData(EvadeDirections.Right)]
    public void WhoStepsAsideIsMissed(EvadeDirections side) => Assert.Equal(0, HealthLostTo(claw, () => Hero.Owner.Send(Messages.OnEvadeRequest, side)));

    [Fact]
    public void AnOrderWaitsForTheHeroToBeRevived()
    {
        BeginQuietly();
        // 1000 is more than he has, so he is dead when the order arrives.
        Hero.Owner.Send(Messages.OnHealthDamage, 1000);
        Left.Send(Messages.OnMinionAttack, TimeManager.time);
        Seconds(0.5f);
        Assert.True(Left.Get<Character>()!.IsIdle);

        Rules.Owner.Send(Messages.OnRevivePlayer);
        Seconds(1.5f);
        // Reviving does not release the order at once: the goblin still stands idle 1.5 seconds
        // later and charges within the next 1.5.
        Assert.True(Left.Get<Character>()!.IsIdle);
        Until(() => Left.Get<Character>()!.IsAttackingCharge, 1.5f);
    }

    [Fact]
    public void ACutSceneInTheMiddleOfABlowLeavesNobodyFrozen()
    {
        BeginQuietly();
        var goblin = Left.Get<Character>()!;
        Left.Send(Messages.OnMinionAttack, TimeManager.time);
        Until(() => goblin.IsAttackingCharge);
        // The cutscene breaks into the charge. Once the fight is back, the goblin has to find his
        // way to idle within a second and not hang in the broken blow.
        Rules.OnChangeGameplay(GameplayTypes.Cutscene);
        Seconds(2);
        Rules.OnChangeGameplay(GameplayTypes.Fight);
        Until(() => goblin.IsIdle, 1);
    }
}
