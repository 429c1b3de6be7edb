namespace Wyrmbinder;

/// <summary>The beast's side of a duel.</summary>
public sealed partial class BeastFightLogic : Logic
{
    /// <summary>How hard the hero has hit: a stunned beast, a charged blow.</summary>
    public readonly record struct MsgInfo(bool IsCritical, int PowerChargeLevel);
}
