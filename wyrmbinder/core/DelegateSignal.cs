using Engine;

namespace Wyrmbinder;

/// <summary>Tells others of the moments in its object's life.</summary>
public sealed class DelegateSignal : Component
{
    public Signal On_Create { get; } = Signal.CreateVoid();
    public Signal On_Begin { get; } = Signal.CreateVoid();
    public Signal On_Enable { get; } = Signal.CreateVoid();
    public Signal On_Disable { get; } = Signal.CreateVoid();

    protected override void WhenCreated() => On_Create.Invoke();
    protected override void WhenStarted() => On_Begin.Invoke();
    protected override void WhenEnabled() => On_Enable.Invoke();
    protected override void WhenDisabled() => On_Disable.Invoke();
}
