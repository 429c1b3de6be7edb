using Engine;

namespace Wyrmbinder;

/// <summary>Gives the texts in a button another colour in each of its states.</summary>
public sealed class UIButtonTextColor : Component
{
    public Colour normal = Colour.White, onHover = Colour.White, onPressed = Colour.White, disabled = Colour.White;

    UITextField[] textFields = [];

    protected override void WhenCreated()
    {
        var button = Need<UIButton>();
        Hear(button.onPressedEvent, nameof(UIButtonTextColor_OnPressed));
        Hear(button.onReleaseEvent, nameof(UIButtonTextColor_OnRelease));
        Hear(button.onReleaseOutsideEvent, nameof(UIButtonTextColor_OnReleaseOutside));
        Hear(button.onMouseOverEvent, nameof(UIButtonTextColor_OnOver));
        Hear(button.onMouseOutEvent, nameof(UIButtonTextColor_OnOut));
        Hear(button.onEnableEvent, nameof(UIButtonTextColor_OnEnable));
        Hear(button.onDisableEvent, nameof(UIButtonTextColor_OnDisable));
        RefreshTextFields();
        Paint(normal);
    }

    /// <summary>Finds the texts anew after some came or went.</summary>
    public void RefreshTextFields()
    {
        textFields = [.. Owner.GetAllBelow<UITextField>()];
        Enabled = textFields.Length > 0;
    }

    void UIButtonTextColor_OnPressed() => Paint(onPressed);
    void UIButtonTextColor_OnRelease() => Paint(onHover);
    void UIButtonTextColor_OnReleaseOutside() => Paint(normal);
    void UIButtonTextColor_OnOver() => Paint(onHover);
    void UIButtonTextColor_OnOut() => Paint(normal);
    void UIButtonTextColor_OnEnable() => Paint(normal);
    void UIButtonTextColor_OnDisable() => Paint(disabled);

    void Hear(Signal signal, string method)
    {
        // The copy of a button listens already.
        signal.RemoveTarget(Owner, method);
        signal.AddTarget(Owner, method);
    }

    void Paint(Colour colour)
    {
        foreach (var textField in textFields)
        {
            textField.color = colour;
            textField.ApplyParameters();
        }
    }
}
