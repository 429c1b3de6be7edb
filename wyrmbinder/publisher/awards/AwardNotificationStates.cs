/*
 * The states that an AwardNotification goes through: available, waiting for a slot, moving in,
 * displaying, moving out, and available again. New NotificationData starts the round, and a slot
 * from the AwardsViewController lets it go on; the later steps follow from sliding and time. Each
 * toast has its own state objects and uses them again for every award.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>What a toast can be doing.</summary>
public static class AwardStateId
{
    public const string AVAILABLE = "available", LOADING_ICON = "loading_icon", WAITING_FOR_SLOT = "waiting_for_slot";
    public const string MOVING_IN = "moving_in", DISPLAYING = "showing", MOVING_OUT = "moving_out";
}

abstract class AwardNotificationState(string id, AwardNotification award) : State(id, award.StateMachine)
{
    /// <summary>
    /// With a ZDepth of 0 these are -0.0001 and -0.0002, so toasts that come, stay and leave at the
    /// same place have different depths.
    /// </summary>
    protected const float ComingDepth = PlovistaAwards.ZDepth - 0.0001f, LeavingDepth = PlovistaAwards.ZDepth - 0.0002f;

    protected readonly AwardNotification _award = award;
    /// <summary>
    /// Read once, when the toast makes its states, so a later change of Speed doesn't reach this
    /// toast.
    /// </summary>
    readonly float _speed = AwardNotification.Speed;

    /// <summary>Slides for a frame. True once it is there.</summary>
    protected bool Slide(Vector3 destination, float depth)
    {
        // Both ends get the same depth, so the whole step goes into X and Y. At a speed of 0.5, a
        // frame of 0.02 seconds moves it by 0.01 of the screen.
        var goal = destination with { Z = depth };
        var place = (_award.Owner.Position with { Z = depth }).Towards(goal, _speed * Time.Delta);
        _award.Owner.Position = place;
        return place == goal;
    }
}

sealed class Available(AwardNotification award) : AwardNotificationState(AwardStateId.AVAILABLE, award);

sealed class WaitingForSlot(AwardNotification award) : AwardNotificationState(AwardStateId.WAITING_FOR_SLOT, award)
{
    /// <summary>
    /// This state has no way out of its own: the setter of AllocatedSlot moves the toast on.
    /// </summary>
    public override void Enter() => _award.RequestAwardSlot();
}

sealed class MovingIn(AwardNotification award) : AwardNotificationState(AwardStateId.MOVING_IN, award)
{
    public override void Update()
    {
        if (Slide(_award.AllocatedSlot!.Position, ComingDepth)) _stateMachine.ChangeState(AwardStateId.DISPLAYING);
    }
}

sealed class Displaying(AwardNotification award) : AwardNotificationState(AwardStateId.DISPLAYING, award)
{
    readonly float _waitTime = AwardNotification.WaitTime;
    float _elapsedTime;

    /// <summary>
    /// The object serves award after award, so the time must start from 0 again.
    /// </summary>
    public override void Enter() => (_elapsedTime, _award.Owner.Position) = (0, _award.Owner.Position with { Z = PlovistaAwards.ZDepth });

    public override void Update()
    {
        if ((_elapsedTime += Time.Delta) > _waitTime) _stateMachine.ChangeState(AwardStateId.MOVING_OUT);
    }
}

sealed class MovingOut(AwardNotification award) : AwardNotificationState(AwardStateId.MOVING_OUT, award)
{
    /// <summary>
    /// The slot is given back before the slide out, so that the next toast can come in meanwhile.
    /// </summary>
    public override void Enter() => _award.VacantedSlot();

    public override void Update()
    {
        if (Slide(_award.StartPos, LeavingDepth)) _stateMachine.ChangeState(AwardStateId.AVAILABLE);
    }

    // A start in the middle of the screen is not out of sight.
    public override void Exit()
    {
        _award.Owner.Position = _award.StartPos with { Z = ComingDepth };
        _award.GUITexture.Picture = null;
    }
}
