using Engine;

namespace Wyrmbinder;

/// <summary>Invokes a signal when the hero is near and the player taps its object.</summary>
public sealed class OnTapSignal : Component
{
    public float PlayerDistance;
    /// <inheritdoc cref="OnTapEvent.Mask"/>
    public uint Mask;
    public Signal OnTap = Signal.CreateVoid();

    FarTap farTap;

    protected override void EachFrame()
    {
        if (!WorldGame.Instance.Player.Enabled) return;
        if (!Tap.IsPlayerNear(Owner, PlayerDistance)) farTap.Answer(Owner, Mask);
        else if (Tap.IsOn(Owner, Mask)) OnTap.Invoke();
    }
}
