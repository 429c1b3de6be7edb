using Engine;

namespace Wyrmbinder;

/// <summary>Makes the button on its object the one that Enter and Space press, as long as nothing lies over it.</summary>
public sealed class UIMainButton : Component
{
    /// <summary>It closes a window, and is pressed only if that has nothing else to press.</summary>
    public bool IsWayOut;

    internal UIButton Button => field ??= Need<UIButton>();

    protected override void WhenEnabled() => UIManager.Instance.MainButtons.Add(this);
    protected override void WhenDisabled() => UIManager.IfAny?.MainButtons.Remove(this);
}
