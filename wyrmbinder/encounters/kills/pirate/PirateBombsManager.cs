/*
 * Answers throw requests with one bomb for the left pirate and one for the right, and picks the
 * lane of each throw. OnInitBattle has to come first, as it takes the two bombs and gives them
 * this battle's targets. Each throw leaves its lane and time behind for NextLane, and the attack
 * notices set isDoubleAttack, which decides what the beast is told.
 */
using Engine;
using static Wyrmbinder.PirateBomb;

namespace Wyrmbinder;

/// <summary>On a battle with pirates: lobs their bombs at the hero's feet, or to where he might step.</summary>
public sealed class PirateBombsManager : Component
{
    /// <summary>
    /// Seconds within which a second throw counts as thrown together with the first.
    /// </summary>
    const float AtOnce = 0.25f;

    public SceneObject startTrLeft = null!, startTrRight = null!;
    public SceneObject bomb_left_target = null!, bomb_center_target = null!, bomb_right_target = null!;

    // Those of the world, from the first battle on.
    PirateBomb? leftBomb, rightBomb;
    BombLane? lastLane;
    float lastThrowTime = -1;
    bool isDoubleAttack;

    static float Now => TimeManager.time;

    // All battles of the world share its two bombs.
    void OnInitBattle() =>
        (leftBomb, rightBomb) = (Take(KelmarEffects.Instance.leftPirateBomb), Take(KelmarEffects.Instance.rightPirateBomb));

    PirateBomb Take(SceneObject thing)
    {
        var bomb = thing.Need<PirateBomb>();
        (bomb.bombLeftTarget, bomb.bombCenterTarget, bomb.bombRightTarget) = (bomb_left_target, bomb_center_target, bomb_right_target);
        // Should it still be burning, this ends its flight and its fuse.
        thing.SetActive(false);
        return bomb;
    }

    protected override void WhenDisabled()
    {
        leftBomb.OrNone()?.Owner.SetActive(false);
        rightBomb.OrNone()?.Owner.SetActive(false);
    }

    void OnNotifyDoubleAttack() => isDoubleAttack = true;
    void OnNotifySingleCompanionAttack() => isDoubleAttack = false;

    void OnProjectileThrowRequest(Character thrower)
    {
        var lane = NextLane();
        (lastLane, lastThrowTime) = (lane, Now);
        var beast = Need<BattleData>().Beast;
        // A lone bomb in the middle holds the beast back for 1.55 seconds, a little more than the
        // 1.45 a bomb is meant to fly. A lone one at a side leaves his timing alone.
        if (isDoubleAttack) beast.Send(Messages.OnAnticipateNextAttack, Now + 0.35f, required: true);
        else if (lane == BombLane.center) beast.Send(Messages.OnDelayNextAttack, Now + 1.55f, required: true);

        var (bomb, hand) = thrower.IsLeftMinion ? (leftBomb.Needed(), startTrLeft) : (rightBomb.Needed(), startTrRight);
        bomb.Owner.SetActive(true);
        bomb.Throw(hand, lane);
        thrower.Owner.Broadcast(Messages.OnHideMinionWeapon);
    }

    void OnProjectileReloadRequest(Character thrower) => thrower.Owner.Broadcast(Messages.OnShowMinionWeapon);

    /// <summary>Seldom the same twice, and never for two bombs at once.</summary>
    BombLane NextLane()
    {
        var lane = AnyLane;
        if (lane != lastLane) return lane;
        // After a pause a repeat is drawn once more and may stand, which makes it 1/3 * 1/3, or
        // one throw in nine. Within 0.25 seconds the switch below picks one of the other two lanes
        // instead.
        if (Now - lastThrowTime >= AtOnce) return AnyLane;
        return lane switch
        {
            BombLane.center => Chance.Range(0, 2) != 0 ? BombLane.right : BombLane.left,
            BombLane.right => Chance.Range(0, 2) != 0 ? BombLane.center : BombLane.left,
            _ => Chance.Range(0, 3) == 0 ? BombLane.center : BombLane.right,
        };
    }

    /// <summary>
    /// The upper bound is not drawn, so 0 to 2 give left, center and right. The numbers rest on the
    /// order of BombLane.
    /// </summary>
    static BombLane AnyLane => (BombLane)Chance.Range(0, 3);
}
