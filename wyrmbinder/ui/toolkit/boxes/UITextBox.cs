using System.Numerics;

namespace Wyrmbinder;

/// <summary>
/// The box of the text field on its object. It asks for the room that the text needs, and where it gets less the text shrinks.
/// </summary>
public sealed class UITextBox : UIBox
{
    const float Smallest = 0.4f, Step = 0.05f;

    IText Text => field ??= Need<IText>();

    protected override int SurveyContent() => Text.Words.GetHashCode();

    protected override Vector2 MeasureContent(float room) => Text.Measure(room);

    protected override void ArrangeContent(Vector2 inside)
    {
        // Smaller letters break into other lines, so a paragraph tries one size after another.
        var scale = 1f;
        while (Text.Wraps && scale > Smallest && Text.Measure(inside.X / scale).Y * scale > inside.Y + 0.005f) scale -= Step;
        if (Text.Wraps) Owner.LocalScale = new(scale);
        Text.Fill(inside / scale);
    }
}
