using Engine;

namespace Wyrmbinder;

/// <summary>A text of the interface.</summary>
public sealed class UITextField : IntrusiveListNode<UITextField>
{
    public string text = "";
    public Colour color = Colour.White;

    public string Text
    {
        get => text;
        set
        {
            text = value;
            ApplyParameters();
        }
    }

    protected override void WhenEnabled() => UIManager.Instance?.AddTextField(this);
    protected override void WhenDisabled() => UIManager.Get()?.RemoveTextField(this);

    public void ApplyParameters()
    {
        if (Get<TextView>() is { } view) (view.Text, view.Colour) = (text, color);
    }

    public void UpdateText() { }
}
