using Engine;

namespace Wyrmbinder;

/// <summary>The page while the hero fishes.</summary>
public sealed class UIFishingHUD : Component;
