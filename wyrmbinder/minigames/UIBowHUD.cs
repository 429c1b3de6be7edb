using Engine;

namespace Wyrmbinder;

/// <summary>The page while the companion aims.</summary>
public sealed class UIBowHUD : Component
{
    public UIButton? ShootButton;
}
