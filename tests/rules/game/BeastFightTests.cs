/*
 * Tries the beast's side of a fight: its steadiness, the slow motion of a stun, the camera during
 * a blow, the charged kill and the guard. Most tests use Bite, a blow with known times, as the
 * beast's only move, and wait for a phase of it before they step in. BeginNearlyWornOut prepares
 * the two tests in which one blocked blow must stun. Several then check that what the blow
 * changed, game speed or camera, is given back.
 */
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>How a beast guards itself, is worn out and falls.</summary>
public class BeastFightTests : ArenaTest
{
    /// <summary>
    /// The master multiplier: 1 is normal speed, and a stun brings it below 0.2 for a while.
    /// </summary>
    static float GameSpeed => TimeManager.Instance.MasterSource!.TimeMultiplier;

    /// <summary>
    /// Borrows the animations of the real bite but sets its own times, so the tests do not depend
    /// on how that bite is tuned. The hit falls between 0.5 and 0.6; the offset of 2 upwards is
    /// what the camera test measures.
    /// </summary>
    static AttackMoveData Bite(EvadeDirections zone = EvadeDirections.Center, EvadeDirections correctEvade = EvadeDirections.LeftOrRight, bool lockCamera = false) => new("Test_bite")
    {
        chargeAnim = HoundBlows.Bite.Data.chargeAnim, attackAnim = HoundBlows.Bite.Data.attackAnim, attackReturnAnim = HoundBlows.Bite.Data.attackReturnAnim,
        beingBlockedAnim = HoundBlows.Bite.Data.beingBlockedAnim, firstHitMinTime = 0.5f, firstHitMaxTime = 0.6f, firstHitZone = zone, correctEvade = correctEvade,
        rallentyMinCheckTime = 0.1f, rallentyMaxCheckTime = 0.2f, lockCamera = lockCamera, sourceOffsetAttack = new(0, 2, 0), blockLockTime = 0.1f,
    };

    /// <summary>The hero's shield is up, and the next blow on it wears the beast out.</summary>
    void BeginNearlyWornOut()
    {
        // The fight must have begun before the messages are sent, as beast and hero are found
        // through the running battle.
        BeginFight(Bite());
        Beast.Owner.Send(Messages.OnResetStunEnergy, 1f);
        Hero.Owner.Send(Messages.OnBlockRequest);
    }

    [Fact]
    public void AnEvadeThatIsLongOverDoesNotCount()
    {
        BeginFight(Bite(zone: EvadeDirections.Right, correctEvade: EvadeDirections.Left));
        Until(static () => Beast.IsAttackingCharge);
        // The move is set directly during the wind-up, with no evade request, so the hero merely
        // bears an evade to the correct side when the blow comes. It must neither wear the beast
        // out nor cost him health.
        Hero.CurrentMove = Hero.Get<PlayerFightLogic>()!.playerEvadeLeftMoveData;
        var steadiness = Beast.StunEnergy;
        Until(static () => Beast.IsAttackingReturn);
        Assert.Equal((steadiness, Hero.HpMax), (Beast.StunEnergy, Hero.Hp));
    }

    [Fact]
    public void TheSlowMotionOfAStunEndsWithTheFight()
    {
        BeginNearlyWornOut();
        Until(static () => GameSpeed < 0.2f);
        // Leaves the fight while time is still slow. After 90 frames, 1.5 seconds, the speed must
        // be normal though no fight is left to end the stun.
        Rules.OnChangeGameplay(GameplayTypes.Cutscene);
        Frames(90);
        Assert.Equal(1, GameSpeed);
    }

    [Fact]
    public void AFrameThatSkipsTheWholeBlowLosesNothingOfIt()
    {
        BeginNearlyWornOut();
        Until(static () => Beast.IsAttackingOnly);
        // At a hundredfold speed one frame of 1/60 second covers about 1.7 seconds of animation,
        // far beyond the hit at 0.5 to 0.6. The blow must still be counted, and the stun that
        // follows must end its slow motion.
        Beast.Owner.Send(Messages.OnForceAnimSpeed, 100f);
        Until(static () => Beast.IsStunned);
        Frames(90);
        Assert.Equal(1, GameSpeed);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ABlowGivesTheCameraBack(bool isBlocked)
    {
        BeginFight(Bite(lockCamera: true));
        if (isBlocked) Hero.Owner.Send(Messages.OnBlockRequest);
        // The height of the camera above its place in the slice, which the blow's offset of 2 must
        // bring over 1.
        static float Lift() => Camera.Main!.Owner.Position.Y - Battle.CurrentSliceData!.cameraSource!.Position.Y;
        Until(static () => Lift() > 1);
        Until(static () => Beast.IsIdle);
        // Stops further blows, since the next one would lift the camera again before it has come
        // down.
        Beast.Owner.Send(Messages.OnStopBeastAttacking);
        Until(static () => Lift() < 0.2f, within: 1);
    }

    [Theory]
    [InlineData(-1, 1, false)]
    [InlineData(1, 15, true)]
    [InlineData(1, 17, false)]
    [InlineData(3, 39, true)]
    [InlineData(3, 42, false)]
    public void AChargedBlowThatLeavesNextToNothingKills(int charge, int left, bool kills)
    {
        // The health is the blow's damage plus what should be left. With a damage of 100, charge 3
        // and 39 left, the beast starts at 139 and the remaining 39 are taken too; with 42 left it
        // starts at 142 and keeps 42. At charge -1 even a single point is spared.
        BeginFight();
        Hero.PowerChargeLevel = charge;
        Beast.SetHp((int)Rules.PlayerDamage + left, 1000);
        // Set before the hit is reported, because CurrentAttackMove, which goes with the message,
        // is read from it.
        Hero.CurrentMove = Hero.Get<PlayerFightLogic>()!.powerAttackMove;
        Beast.Owner.Send(Messages.OnNotifyHit, Hero.CurrentAttackMove!);
        Assert.Equal(kills ? 0 : left, Beast.Hp);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ItsGuardStopsABlowAndMayAnswerIt(bool counters)
    {
        BeginFight();
        var logic = Beast.Get<BeastFightLogic>()!;
        var guard = (DefenseMoveData)logic.blockMoveData!;
        // A new object instead of a change to the guard that was there. Equal shortest and longest
        // times fix the loop at 2 seconds, so the swipe surely meets a raised guard.
        logic.blockMoveData = new DefenseMoveData("Test_guard", MoveData.MoveTypes.Block)
        {
            startAnimName = guard.startAnimName, loopAnimName = guard.loopAnimName, endAnimName = guard.endAnimName,
            minLoopDuration = 2, maxLoopDuration = 2, counterMoveData = counters ? HoundBlows.Slam.Data : null,
        };
        logic.ForceBlockSimple();
        Until(static () => Beast.IsBlockingLoop);
        Hero.Owner.Send(Messages.OnSwipeRequest, PlayerInputs.SwipeDirections.Left);
        Until(static () => Hero.IsBeingBlocked, within: 1);
        // Compared at the moment the hero is stopped: with a counter the beast must be winding up
        // already, without one not yet.
        Assert.Equal((Beast.HpMax, counters), (Beast.Hp, Beast.IsAttackingCharge));
        // Either way its next blow comes without a pause.
        Until(static () => Beast.IsAttackingCharge, within: 0.7f);
    }
}
