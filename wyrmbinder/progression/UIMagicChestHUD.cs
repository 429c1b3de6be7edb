using Engine;

namespace Wyrmbinder;

/// <summary>The page of the wizard's chest.</summary>
public sealed class UIMagicChestHUD : Component;
