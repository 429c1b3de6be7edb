/*
 * Carries one picture of the screen to the page in small steps, each a state of the
 * FlashSwitcher's StateMachine. A request makes TakingScreenGrab current; its tick leaves the
 * picture as text in bitmapString, which TransmittingBmpData later reads. Entering a state does
 * its single action through Begin, and a later Update moves on, so that the work is spread over
 * frames. The page is told to clear, then gets the chunks, then is told to render, and that order
 * has to hold. Ready ends the round by taking the switcher out of the update pools.
 */
using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>The steps of a <see cref="FlashSwitcher"/>, in their order.</summary>
public static class StateId
{
    public const string READY = "ready", TAKING_SCREEN_GRAB = "taking_screen_grab",
        CALLING_REQUESTED_FUNCTION = "calling_requested_function";
    public const string CLEARING_BMP_DATA = "clearing_bmp_data", TRANSMITTING_BMP_DATA = "transmitting_bmp_data";
    public const string RENDERING_SCREEN_GRAB = "rendering_screen_grab";
}

abstract class FlashSwitcherState : State
{
    protected readonly FlashSwitcher _flashSwitcher;
    readonly string name;

    /// <summary>
    /// Runs inside the FlashSwitcher constructor, which works because the StateMachine property is
    /// initialised before that constructor's body.
    /// </summary>
    protected FlashSwitcherState(string id, string name, FlashSwitcher flashSwitcher) : base(id, flashSwitcher.StateMachine)
    {
        (this.name, _flashSwitcher) = (name, flashSwitcher);
        Log.Info($"-> {name} - created!");
    }

    /// <summary>
    /// Sealed so that a state can't skip the log line; what it has to do on entry goes into Begin.
    /// </summary>
    public sealed override void Enter()
    {
        Log.Info($"-> {name}::Enter()");
        Begin();
    }

    public sealed override void Exit() => Log.Info($"-> {name}::Exit()");

    protected virtual void Begin() { }
}

sealed class Ready(FlashSwitcher switcher) : FlashSwitcherState(StateId.READY, "ReadyState", switcher)
{
    /// <summary>
    /// Stops the ticks until the next request, which picks a pool again before it changes state.
    /// The start state is set without being entered, so this doesn't run at construction.
    /// </summary>
    protected override void Begin() => _flashSwitcher.ChangeUpdatePool(UpdatePoolId.NONE);
}

sealed class TakingScreenGrab(FlashSwitcher switcher) : FlashSwitcherState(StateId.TAKING_SCREEN_GRAB, "TakeScreenGrab", switcher)
{
    /// <summary>
    /// Sent when there is no picture, so that the later steps still have a text to carry and the
    /// requested function is still called.
    /// </summary>
    const string OneGreyPixel = "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVQIHWNIzqn4DwAExAJHbpI7hAAAAABJRU5ErkJggg==";

    public override void Update()
    {
        Log.Info("-> TakingScreenGrab::Update()");
        var picture = Screen.Photograph()?.Smaller(4);
        if (picture == null) Log.Info("-> TakeScreenGrab::Update - exception: there is no picture that could be made smaller.");
        var text = _flashSwitcher.bitmapString = picture == null ? OneGreyPixel : Convert.ToBase64String(Png.Write(picture));
        Log.Info("PNG String Len: " + text.Length);
        // Enters the next state at once, so the requested function is called in this same tick,
        // after bitmapString is set.
        _stateMachine.ChangeState(StateId.CALLING_REQUESTED_FUNCTION);
    }
}

sealed class CallingRequestedFunction(FlashSwitcher switcher)
    : FlashSwitcherState(StateId.CALLING_REQUESTED_FUNCTION, "CallingRequestedFunction", switcher)
{
    protected override void Begin() => _flashSwitcher.CallRequestedFunction();
    public override void Update() => _stateMachine.ChangeState(StateId.CLEARING_BMP_DATA);
}

sealed class ClearingBmpData(FlashSwitcher switcher) : FlashSwitcherState(StateId.CLEARING_BMP_DATA, "ClearBmpDataState", switcher)
{
    protected override void Begin() => JSCaller.Call(FlashSwitcher.CLEAR_SCREEN_GRAB_DATA);
    public override void Update() => _stateMachine.ChangeState(StateId.TRANSMITTING_BMP_DATA);
}

sealed class TransmittingBmpData(FlashSwitcher switcher)
    : FlashSwitcherState(StateId.TRANSMITTING_BMP_DATA, "TransmittingBmpData", switcher)
{
    const int MAX_CHUNK_SIZE = 16000;

    string _bitmapString = "";
    int _strPos;

    /// <summary>
    /// Starts each round at the first character and holds on to the text, so that a later change of
    /// bitmapString can't mix two pictures.
    /// </summary>
    protected override void Begin() => (_strPos, _bitmapString) = (0, _flashSwitcher.bitmapString);

    public override void Update()
    {
        var left = _bitmapString.Length - _strPos;
        // Sends one chunk a tick. A text of 40000 characters goes as 16000, 16000 and 8000; the
        // fourth tick finds -8000 left and moves on.
        if (left <= 0) _stateMachine.ChangeState(StateId.RENDERING_SCREEN_GRAB);
        else JSCaller.Call(FlashSwitcher.RECEIVE_SCREEN_GRAB_DATA, _bitmapString.Substring(_strPos, Math.Min(MAX_CHUNK_SIZE, left)));
        _strPos += MAX_CHUNK_SIZE;
    }
}

sealed class RenderingScreenGrab(FlashSwitcher switcher)
    : FlashSwitcherState(StateId.RENDERING_SCREEN_GRAB, "RenderingScreenGrab", switcher)
{
    protected override void Begin() => JSCaller.Call(FlashSwitcher.RENDER_SCREEN_GRAB);
    public override void Update() => _stateMachine.ChangeState(StateId.READY);
}
