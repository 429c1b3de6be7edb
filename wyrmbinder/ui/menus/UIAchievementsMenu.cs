using Engine;

namespace Wyrmbinder;

/// <summary>What the player has achieved, world by world.</summary>
public sealed class UIAchievementsMenu : Component;
