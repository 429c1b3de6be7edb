using Engine;

namespace Wyrmbinder;

/// <summary>Makes the button on its object the one that Enter and Space press, as long as nothing lies over it.</summary>
public sealed class UIMainButton : Component
{
    /// <summary>Seconds that it is seen before it hears keys: one that was meant for what came before must not press it.</summary>
    public float DeafFor = 0.2f;
    /// <summary>It closes a window, and is pressed only if that has nothing else to press.</summary>
    public bool IsWayOut;
    /// <summary>Nor does it hear fingers meanwhile: what costs something must not be bought by a hand that still does something else.</summary>
    public bool WaitsForRest;

    double shownAt;

    internal UIButton Button => field ??= Need<UIButton>();

    internal bool IsDeaf => Time.Real - shownAt < DeafFor;

    protected override void WhenEnabled()
    {
        shownAt = Time.Real;
        Button.IsResting = WaitsForRest;
        UIManager.Instance.MainButtons.Add(this);
    }

    protected override void EachFrame()
    {
        if (!IsDeaf) Button.IsResting = false;
    }

    protected override void WhenDisabled() => UIManager.IfAny?.MainButtons.Remove(this);
}
