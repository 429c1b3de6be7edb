using Engine;

namespace Wyrmbinder;

/// <summary>What the player has won, to be taken piece by piece.</summary>
public sealed class UIRewardPage : Component;
