namespace Wyrmbinder;

/// <summary>The hero's side of a duel.</summary>
public sealed partial class PlayerFightLogic : Logic
{
}
