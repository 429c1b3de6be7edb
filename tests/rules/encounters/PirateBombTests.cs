/*
 * Tests the bombs of the pirate minions and the length of the captain's sword. One test throws a
 * bomb down a chosen lane and times the hero's sidestep, another asks for a hundred pairs of
 * throws and gathers their lanes, and the last follows the sword through a guard.
 */
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.PirateBomb;

namespace Tests;

public class PirateBombTests : EncounterTest
{
    /// <summary>
    /// There is one bomb object for each side, so a new throw overwrites the lane of the one
    /// before.
    /// </summary>
    static PirateBomb Left => KelmarEffects.Instance.leftPirateBomb!.Get<PirateBomb>()!;
    static PirateBomb Right => KelmarEffects.Instance.rightPirateBomb!.Get<PirateBomb>()!;

    /// <summary>
    /// A hero who stays put is hit only down the center. A step makes him miss a center bomb, but a
    /// step to the bomb's own side at 1.55 seconds takes him into it.
    /// </summary>
    [Theory]
    [InlineData(BombLane.center, EvadeDirections.None, 0, true)]
    [InlineData(BombLane.center, EvadeDirections.Left, 1.15f, false)]
    [InlineData(BombLane.left, EvadeDirections.None, 0, false)]
    [InlineData(BombLane.left, EvadeDirections.Left, 1.55f, true)]
    [InlineData(BombLane.left, EvadeDirections.Right, 1.75f, false)]
    [InlineData(BombLane.right, EvadeDirections.Right, 1.55f, true)]
    public void ABombHurtsWhoIsInItsLane(BombLane lane, EvadeDirections side, float stepsAfter, bool hurts)
    {
        Begin(StandIns.Pirates);
        Left.Owner.SetActive(true);
        Left.Throw(Battle.Get<PirateBombsManager>()!.startTrLeft!, lane);
        Seconds(stepsAfter);
        if (side != EvadeDirections.None) Hero.Owner.Send(Messages.OnEvadeRequest, side);
        // The 2.2 seconds count from the throw, so the time already waited comes off: 2.2 - 1.55
        // leaves 0.65.
        Until(static () => !Left.Owner.IsActive, 2.2f - stepsAfter);
        Assert.Equal(hurts, Lost > 0);
    }

    [Fact]
    public void TwoAtOnceNeverShareALane()
    {
        Begin(StandIns.Pirates);
        var lanes = new HashSet<(BombLane Left, BombLane Right)>();
        for (var i = 0; i < 100; i++)
        {
            Battle.Owner.Send(Messages.OnProjectileThrowRequest, Battle.minionLeft!.Get<Character>()!);
            Battle.Owner.Send(Messages.OnProjectileThrowRequest, Battle.minionRight!.Get<Character>()!);
            lanes.Add((Left.bombLane, Right.bombLane));
        }
        // Three lanes for one bomb and two remaining for the other make 3 * 2 = 6 pairs, and a
        // hundred throws must show them all.
        Assert.Equal(6, lanes.Count);
        Assert.DoesNotContain(lanes, static pair => pair.Left == pair.Right);
    }

    [Fact]
    public void TheSwordIsShortWhileTheCaptainGuards()
    {
        Begin(StandIns.Pirates);
        var sword = Battle.Get<PirateSwordScaler>()!.swordMdl!;
        Beast.Perform(Ulgrot.Fighter.Manner.Guard.Data);
        // Compared exactly, so the scaling has to end on 0.49 itself and later on 1.
        Assert.Equal(0.57f, TimeUntil(() => sword.LocalScale.Y == 0.49f), tolerance: 0.03f);
        Battle.Owner.Send(Messages.OnNotifyStopBlocking);
        Until(() => sword.LocalScale.Y == 1, 0.6f);
    }
}
