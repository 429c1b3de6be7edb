using Engine;

namespace Wyrmbinder;

/// <summary>Invokes a signal when the hero is near and the player taps its object.</summary>
public sealed class OnTapSignal : Component
{
    public float PlayerDistance;
    /// <inheritdoc cref="OnTapEvent.Mask"/>
    public uint Mask;
    public Signal OnTap = Signal.CreateVoid();

    protected override void EachFrame()
    {
        if (WorldGame.Instance is { Player.Enabled: true } && Tap.IsPlayerNear(Owner, PlayerDistance) && Tap.IsOn(Owner, Mask)) OnTap.Invoke();
    }
}
