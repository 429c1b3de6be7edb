using System.Numerics;
using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>
/// A toast: an award's picture that slides in from beyond the screen, stays, and slides out. Its place is in shares of the screen.
/// </summary>
public sealed class AwardNotification : Component, IStateable
{
    const float UsualSpeed = 0.5f, UsualWait = 1.5f;
    const int Margin = 10;

    static AwardNotification() => Game.Forgotten += static () => (Speed, WaitTime, StartScreenPos) = (UsualSpeed, UsualWait, default);

    /// <summary>In screens a second. Like the wait, it holds for the toasts that are made afterwards.</summary>
    public static float Speed { get; set; } = UsualSpeed;
    public static float WaitTime { get; set; } = UsualWait;
    public static Vector3 StartScreenPos { get; set; }

    public Vector3 StartPos;

    public event EventHandler? SlotRequested;

    public StateMachine StateMachine { get; } = new();
    public ScreenImage GUITexture => Need<ScreenImage>();
    public bool IsAvailable => StateMachine.CurrentState?.Id == AwardStateId.AVAILABLE;

    public uint AwardId => NotificationData?.Id ?? 0;
    public string? Name => NotificationData?.Title;
    public string? Description => NotificationData?.Description;

    public NotificationData? NotificationData
    {
        get;
        set
        {
            if ((field = value) == null) return;
            GUITexture.Picture = field.Picture;
            Owner.Position = StartPos = CalcNotificationOffScreenPosition(field.Width, field.Height);
            StateMachine.ChangeState(AwardStateId.WAITING_FOR_SLOT);
        }
    }

    public AwardSlot? AllocatedSlot
    {
        get;
        set
        {
            field = value;
            if (value != null && StateMachine.CurrentState?.Id == AwardStateId.WAITING_FOR_SLOT)
                StateMachine.ChangeState(AwardStateId.MOVING_IN);
        }
    }

    /// <summary>Where the middle of a picture is while it is just out of sight.</summary>
    public static Vector3 CalcNotificationOffScreenPosition(int width, int height)
    {
        return new(Beyond(StartScreenPos.X, width, Screen.Width), Beyond(StartScreenPos.Y, height, Screen.Height), 0);

        static float Beyond(float start, int size, float screen) =>
            start + (start <= 0 ? -1 : start >= 1 ? 1 : 0) * (size / 2 + Margin) / screen;
    }

    public void RequestAwardSlot() => SlotRequested?.Invoke(this, EventArgs.Empty);

    public void VacantedSlot()
    {
        AllocatedSlot!.UsedBy = null;
        AllocatedSlot = null;
    }

    protected override void WhenCreated()
    {
        Log.Info("-> AwardNotification - created!");
        IState[] states = [new Available(this), new WaitingForSlot(this), new MovingIn(this), new MovingOut(this), new Displaying(this)];
        foreach (var state in states) StateMachine.AddState(state);
        StateMachine.SetStartState(AwardStateId.AVAILABLE);
    }

    protected override void EachFrame() => StateMachine.Update();
}
