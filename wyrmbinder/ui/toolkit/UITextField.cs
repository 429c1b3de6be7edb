using Engine;

namespace Wyrmbinder;

/// <summary>A text of the interface.</summary>
public sealed class UITextField : Component
{
    public string Text
    {
        get => Get<TextView>()?.Text ?? "";
        set { if (Get<TextView>() is { } view) view.Text = value; }
    }
}
