namespace Wyrmbinder;

public static class UITextFieldExtensions
{
    /// <summary>Changes the text at once, whether the field follows it by itself or not.</summary>
    public static void Show(this UITextField field, string text)
    {
        field.text = text;
        field.ApplyParameters();
    }
}
