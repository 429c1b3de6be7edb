namespace Wyrmbinder.Publisher;

/// <summary>Hands the page a picture of the game to lay its own screens over: one step after each frame, so that none is held up.</summary>
public sealed class FlashSwitcher : AbstractUpdateable, IStateable
{
    public const string CLEAR_SCREEN_GRAB_DATA = "clearScreenGrabData", RECEIVE_SCREEN_GRAB_DATA = "receiveScreenGrabData";
    public const string RENDER_SCREEN_GRAB = "renderScreenGrab";

    CallArgs? _callArgs;

    /// <summary>The last picture, as PNG in Base64.</summary>
    public string bitmapString = "";

    public FlashSwitcher()
    {
        IState[] steps =
        [
            new Ready(this), new TakingScreenGrab(this), new CallingRequestedFunction(this),
            new ClearingBmpData(this), new TransmittingBmpData(this), new RenderingScreenGrab(this),
        ];
        foreach (var step in steps) StateMachine.AddState(step);
        StateMachine.SetStartState(StateId.READY);
    }

    public StateMachine StateMachine { get; } = new();

    public void DisplayServices() => Begin(null);

    /// <summary>The call goes out as soon as the picture is taken.</summary>
    public void DisplayServicesAndCall(string functionName, string? data = null) => Begin(new(functionName, data));

    public override void Update() => StateMachine.Update();

    public void CallRequestedFunction()
    {
        var call = _callArgs;
        _callArgs = null;
        if (call != null) JSCaller.Call(call);
    }

    void Begin(CallArgs? call)
    {
        _callArgs = call;
        ChangeUpdatePool(UpdatePoolId.END_OF_FRAME);
        StateMachine.ChangeState(StateId.TAKING_SCREEN_GRAB);
    }
}
