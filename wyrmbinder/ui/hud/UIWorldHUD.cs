using Engine;

namespace Wyrmbinder;

/// <summary>The page of the open world.</summary>
public sealed partial class UIWorldHUD : Component
{
    /// <summary>The hero runs as long as it is held.</summary>
    public UIButton? RunButton;
}
