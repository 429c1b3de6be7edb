using Engine;

namespace Wyrmbinder;

/// <summary>Makes the button on its object the one that Enter and Space press, as long as nothing lies over it.</summary>
public sealed class UIMainButton : Component
{
    /// <summary>Seconds that it is seen before it hears keys: one that was meant for what came before must not press it.</summary>
    public float DeafFor = 0.2f;
    /// <summary>It closes a window, and is pressed only if that has nothing else to press.</summary>
    public bool IsWayOut;
    /// <summary>A key that comes too early begins that time anew. What costs something must not be bought by a hand that hammers on.</summary>
    public bool WaitsForRest;

    double shownAt;

    internal UIButton Button => field ??= Need<UIButton>();

    /// <summary>A key was pressed for it.</summary>
    internal bool Hears()
    {
        if (Time.Real - shownAt >= DeafFor) return true;
        if (WaitsForRest) shownAt = Time.Real;
        return false;
    }

    protected override void WhenEnabled()
    {
        shownAt = Time.Real;
        UIManager.Instance.MainButtons.Add(this);
    }

    protected override void WhenDisabled() => UIManager.IfAny?.MainButtons.Remove(this);
}
