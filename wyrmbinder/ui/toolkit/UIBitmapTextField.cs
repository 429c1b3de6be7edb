using Engine;

namespace Wyrmbinder;

/// <summary>A number or a short text in sculpted letters.</summary>
public sealed class UIBitmapTextField : IntrusiveListNode<UIBitmapTextField>
{
    public string text = "";

    protected override void WhenEnabled() => UIManager.Instance?.AddBitmapTextField(this);
    protected override void WhenDisabled() => UIManager.Get()?.RemoveBitmapTextField(this);

    public void UpdateText() { }
}
