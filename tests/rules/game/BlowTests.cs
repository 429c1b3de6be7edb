/*
 * Measures what the wolf's blows cost when they are met in different ways. The table test makes
 * the wolf repeat one blow, gives one answer and compares health, shield and steadiness from the
 * start of the strike to its end. The two other tests go on from there: a shield raised just
 * before the hit, and evades repeated until the wolf is stunned.
 */
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;

namespace Tests;

/// <summary>What each blow of the wolf does to a hero who stands, evades or blocks.</summary>
public class BlowTests : ArenaTest
{
    public enum Answer { Nothing, Left, Right, Shield }

    /// <summary>
    /// Any name not listed gives the slam, so a misspelt row would quietly test that blow.
    /// </summary>
    static AttackMoveData MoveOf(string name) => name switch
    {
        "bite" => HoundBlows.Bite,
        "sweepL" => HoundBlows.Sweep,
        "sweepR" => HoundBlows.Sweep.Mirrored,
        _ => HoundBlows.Slam.Data,
    };

    /// <summary>
    /// The columns after the answer are whether he is hurt, what the shield loses and what the
    /// wolf's steadiness loses. A sweep is escaped to one side only, and its mirrored form to the
    /// other; the slam hurts on both sides and must be blocked.
    /// </summary>
    [Theory]
    [InlineData("bite", Answer.Nothing, true, 0, 0)]
    [InlineData("bite", Answer.Left, false, 0, 35)]
    [InlineData("bite", Answer.Right, false, 0, 35)]
    [InlineData("bite", Answer.Shield, false, 10, 0)]
    [InlineData("sweepL", Answer.Nothing, true, 0, 0)]
    [InlineData("sweepL", Answer.Left, false, 0, 35)]
    [InlineData("sweepL", Answer.Right, true, 0, 0)]
    [InlineData("sweepR", Answer.Left, true, 0, 0)]
    [InlineData("sweepR", Answer.Right, false, 0, 35)]
    [InlineData("slam", Answer.Nothing, true, 0, 0)]
    [InlineData("slam", Answer.Left, true, 0, 0)]
    [InlineData("slam", Answer.Shield, false, 4, 20)]
    public void OnlyTheRightAnswerHelps(string move, Answer answer, bool hurts, int shieldDamage, int stunDamage)
    {
        BeginFight(MoveOf(move));
        Until(() => Beast.IsAttackingCharge);
        // The shield goes up during the wind-up, well before the hit, and so pays the full price.
        // An evade must wait for the strike itself.
        if (answer == Answer.Shield) Hero.Owner.Send(Messages.OnBlockRequest);
        Until(() => Beast.IsAttackingOnly);
        // Taken when the strike begins, so that only this blow is in the differences.
        var (health, shield) = (Hero.Hp, Hero.ShieldEnergy);
        var stun = Beast.StunEnergy;
        // Seven frames are about 0.12 seconds. With the 25 for which the evade is held, it lasts
        // until some 0.53 seconds into the strike.
        Frames(7);
        if (answer is Answer.Left or Answer.Right)
        {
            var side = answer == Answer.Left ? EvadeDirections.Left : EvadeDirections.Right;
            Hero.Owner.Send(Messages.OnEvadeRequest, side);
            // Held, so that he is still on his way when a second paw comes.
            Frames(25);
            Hero.Owner.Send(Messages.OnEvadeRelease, side);
        }
        Until(() => !Beast.IsAttackingOnly);
        Expect.All((hurts, shieldDamage, stunDamage), (Hero.Hp < health, shield - Hero.ShieldEnergy, (int)(stun - Beast.StunEnergy)));
    }

    [Fact]
    public void AShieldRaisedInTheLastMomentLosesNothing()
    {
        // The copy made by "with" leaves the shared slam as it is. Twelve frames are 0.2 seconds
        // and the hit comes at 0.3, so the shield is up only 0.1 seconds before it.
        BeginFight(HoundBlows.Slam with { Dents = 2 });
        Until(() => Beast.IsAttackingOnly);
        var shield = Hero.ShieldEnergy;
        // The blow lands in the middle of its 0.6 seconds.
        Frames(12);
        Hero.Owner.Send(Messages.OnBlockRequest);
        Until(() => !Beast.IsAttackingOnly);
        Assert.Equal((shield, Hero.HpMax), (Hero.ShieldEnergy, Hero.Hp));
    }

    [Fact]
    public void ThreeEvadesMakeTheWolfReel()
    {
        BeginFight(HoundBlows.Bite);
        var struck = false;
        Until(() => Beast.IsStunned, within: 20, meanwhile: () =>
        {
            // struck holds what was true in the frame before, so the evade is asked for once, in
            // the first frame of each strike, and let go when the strike is over. At 35 for each
            // evade, the third brings the loss to 105.
            if (Beast.IsAttackingOnly && !struck) Hero.Owner.Send(Messages.OnEvadeRequest, EvadeDirections.Left);
            else if (!Beast.IsAttackingOnly) Hero.Owner.Send(Messages.OnEvadeRelease, EvadeDirections.Left);
            struck = Beast.IsAttackingOnly;
        });
        Assert.Equal(Hero.HpMax, Hero.Hp);
        // Measured in game time, so the slow motion does not stretch the four seconds expected
        // here.
        var reeling = TimeManager.time;
        Until(() => !Beast.IsStunned);
        Assert.InRange(TimeManager.time - reeling, 3.9f, 4.1f);
        // It comes to with its guard up, and then goes on.
        Until(() => Beast.IsBlocking, within: 0.5f);
        Until(() => Beast.IsAttackingReady);
        Assert.Equal(1, TimeManager.Instance.MasterSource!.TimeMultiplier);
    }
}
