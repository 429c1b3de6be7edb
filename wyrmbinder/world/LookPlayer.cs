using Engine;

namespace Wyrmbinder;

/// <summary>Enabled while a figure's head may follow the player.</summary>
public sealed class LookPlayer : Component;
