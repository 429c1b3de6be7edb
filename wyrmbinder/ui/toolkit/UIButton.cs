using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Something to press: a flat collider, up to four looks, and signals for all that happens to it.</summary>
public sealed class UIButton : IntrusiveListNode<UIButton>
{
    public enum StateType { Normal, MouseOver, Pressed, Disabled }

    /// <summary>What is shown in each state. One object may serve for several.</summary>
    public SceneObject? normal, onHover, onPressed, disabled;
    /// <summary>More room around a text that sizes its button, in pixels.</summary>
    public RectOffset resizeOffset = new();
    /// <summary>How small a text may make its button, in pixels.</summary>
    public Vector2 minSize;
    /// <summary>Of several buttons under a finger the one with the highest number is pressed.</summary>
    public int inputLayer;

    public Signal onPressedEvent = Signal.Create<UIButton>();
    /// <summary>The finger was lifted on the button.</summary>
    public Signal onReleaseEvent = Signal.Create<UIButton>();
    /// <summary>The finger was lifted elsewhere, or the button was taken from it.</summary>
    public Signal onReleaseOutsideEvent = Signal.Create<UIButton>();
    public Signal onMouseOverEvent = Signal.Create<UIButton>();
    public Signal onMouseOutEvent = Signal.Create<UIButton>();
    public Signal onEnableEvent = Signal.Create<UIButton>();
    public Signal onDisableEvent = Signal.Create<UIButton>();

    /// <summary>
    /// Of all that happens within one frame only the first press or release is signalled, so that two fingers can't open two
    /// things at once. Buttons that several fingers use together clear these.
    /// </summary>
    public bool shouldDisablePressSignal = true, shouldDisableReleaseSignal = true;

    internal static bool enablePressSignals = true, enableReleaseSignals = true;

    static UIButton() => Game.Forgotten += static () => (enablePressSignals, enableReleaseSignals) = (true, true);

    StateType state = StateType.Disabled, goal = StateType.Disabled;

    /// <summary>Where the last finger was that did something to the button, in pixels, and which one it was.</summary>
    public Vector2 mouseOrTouchPosition { get; internal set; }
    public int touchFingerId { get; internal set; } = -1;

    public StateType State
    {
        get => state;
        set
        {
            if (value == state || value == goal) return;
            goal = value;
            if (Change(from: state, to: value) is { } signal) signal.Invoke(this);
            // A listener has changed the state itself, and that holds.
            if (goal != value) return;
            state = value;
            ShowState();
            if (Get<FlatCollider>() is { } collider) collider.Enabled = state != StateType.Disabled;
        }
    }

    /// <summary>Since when it can be seen, in seconds of the real time.</summary>
    internal double ShownAt { get; private set; }

    /// <summary>It changes the look only: to everybody else a button that the mouse points at is in its normal state.</summary>
    internal bool IsUnderMouse
    {
        get;
        set
        {
            field = value;
            ShowState();
        }
    }

    public bool Contains(Vector3 worldPos) => Need<FlatCollider>().Contains(new(worldPos.X, worldPos.Y));

    protected override void WhenCreated() => State = StateType.Normal;

    protected override void WhenEnabled()
    {
        ShownAt = Time.Real;
        if (state != StateType.Disabled) State = StateType.Normal;
        UIManager.Instance.AddButton(this);
    }

    protected override void WhenDisabled() => UIManager.IfAny?.RemoveButton(this);

    /// <summary>What is to be told of a change; nothing if others have had their say in this frame.</summary>
    Signal? Change(StateType from, StateType to) => (from, to) switch
    {
        (StateType.Disabled, _) => onEnableEvent,
        (_, StateType.Disabled) => onDisableEvent,
        (_, StateType.Pressed) => enablePressSignals || !shouldDisablePressSignal ? onPressedEvent : null,
        (StateType.Pressed, _) when !enableReleaseSignals && shouldDisableReleaseSignal => null,
        (StateType.Pressed, StateType.MouseOver) => onReleaseEvent,
        (StateType.Pressed, _) => onReleaseOutsideEvent,
        (_, StateType.MouseOver) => onMouseOverEvent,
        _ => onMouseOutEvent,
    };

    void ShowState()
    {
        var shown = state switch
        {
            StateType.Normal => IsUnderMouse ? onHover ?? normal : normal,
            StateType.MouseOver => onHover,
            StateType.Pressed => onPressed,
            _ => disabled,
        };
        shown?.SetActive(true);
        Hide(normal);
        Hide(onHover);
        Hide(onPressed);
        Hide(disabled);

        void Hide(SceneObject? look)
        {
            if (look != shown) look?.SetActive(false);
        }
    }
}
