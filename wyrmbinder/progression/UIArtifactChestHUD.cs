using Engine;

namespace Wyrmbinder;

/// <summary>The page of the chest that pays for fragments.</summary>
public sealed class UIArtifactChestHUD : Component;
