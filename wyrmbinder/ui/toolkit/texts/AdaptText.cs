using Engine;

namespace Wyrmbinder;

/// <summary>Writes long texts smaller.</summary>
public sealed class AdaptText : Component
{
    /// <summary>Texts of more characters are long, and have the other font size.</summary>
    public int CharCount, WantedSize;

    UITextField textfield = null!;
    int defaultSize;

    protected override void WhenCreated()
    {
        textfield = Need<UITextField>();
        defaultSize = textfield.size;
    }

    protected override void EachFrame()
    {
        var size = textfield.text.Length > CharCount ? WantedSize : defaultSize;
        if (size == textfield.size) return;
        textfield.size = size;
        textfield.ApplyParameters();
    }
}
