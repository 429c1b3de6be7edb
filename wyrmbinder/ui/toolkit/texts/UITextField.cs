using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A text of the interface. In a button it can size that and its panels around itself.</summary>
public sealed class UITextField : UIText<UITextField>
{
    public enum ApplyTypes { APPLY_ON_CHANGE, ALWAYS_APPLY }

    public Font font = Font.Regular;
    public TextStyle style;
    /// <summary>The font size in pixels of the reference screen, of which only the share <see cref="scaling"/> is seen.</summary>
    public int size = 8;
    public float scaling = 0.5f;
    public float lineSpacing = 1;
    public bool resizeButton;
    /// <summary>Whether size and colour are looked at in every frame.</summary>
    public ApplyTypes ApplyParametersType;

    UIButton? parentButton;
    List<UINineSlice> buttonNineSlices = [];

    /// <summary>In units, before the text is shrunk to fit.</summary>
    float Size => scaling * size / PixelsPerUnit;

    static float PixelsPerUnit => UIManager.IfAny?.pixelsPerUnit ?? 100;

    protected override Flat MakeView() => new TextView();

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        UIManager.IfAny?.AddTextField(this);
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        UIManager.IfAny?.RemoveTextField(this);
    }

    /// <summary>Once a frame.</summary>
    public void UpdateText()
    {
        if (ApplyParametersType == ApplyTypes.ALWAYS_APPLY && View is TextView view)
        {
            Style(view);
            Fit(view);
        }
        Follow();
    }

    void Style(TextView view) =>
        (view.Font, view.Style, view.LineSpacing, view.Colour, view.Anchor) = (font, style, lineSpacing, color, alignment);

    void Fit(TextView view)
    {
        view.Size = Size;
        view.Size *= Shrink(view.Area.Size);
    }

    public override void RenderText()
    {
        if (View is not TextView view) return;
        prevText = text;
        Style(view);
        view.HasMarkup = !wordWrap;
        if (wordWrap && Size > 0) Wrap(view);
        else view.Text = text;
        Fit(view);
    }

    // Smaller letters leave room for more words in each line.
    void Wrap(TextView view)
    {
        const float Smallest = 0.5f, Step = 0.05f;
        var scale = 1 + Step;
        do
        {
            scale -= Step;
            view.Size = Size * scale;
            view.Text = LineBreaks.Break(text, width / view.Size, font, view.Style);
        }
        while (scaleToFit && scale > Smallest && view.Area.Height > height);
    }

    protected override void Place(SceneObject letters)
    {
        letters.LocalPosition = new(
            width * ((int)alignment % 3) / 2 - pivot.X, height * (2 - (int)alignment / 3) / 2 - pivot.Y, 0);
        if (resizeButton) ResizeButton();
    }

    public override Area GetTextBounds()
    {
        if (View is not TextView view) return default;
        var (area, place) = (view.Area, view.Owner.LocalPosition);
        return area with { X = area.X + place.X, Y = area.Y + place.Y };
    }

    public override Vector2 Measure(float room)
    {
        var before = (width, scaleToFit);
        (width, scaleToFit) = (room, false);
        RenderText();
        (width, scaleToFit) = before;
        return GetTextBounds().Size + new Vector2(Slack);
    }

    public void ResizeButton()
    {
        if (Owner.Parent?.Get<UIButton>() is not { } button) return;
        if (button != parentButton) (parentButton, buttonNineSlices) = (button, button.Owner.GetAllBelow<UINineSlice>(inactiveToo: true));

        // Around the text come the widest borders and what the button adds to them, in pixels.
        var (left, right, bottom, top) = (0f, 0f, 0f, 0f);
        foreach (var panel in buttonNineSlices)
        {
            if (panel.sprite is not { Area: var whole }) continue;
            (left, right) = (MathF.Max(left, panel.coreRect.X), MathF.Max(right, whole.Width - panel.coreRect.Right));
            (bottom, top) = (MathF.Max(bottom, panel.coreRect.Y), MathF.Max(top, whole.Height - panel.coreRect.Top));
        }
        var (more, unit, text) = (button.resizeOffset, 1 / PixelsPerUnit, GetTextBounds());
        (left, right, bottom, top) = ((left + more.Left) * unit, (right + more.Right) * unit,
            (bottom + more.Bottom) * unit, (top + more.Top) * unit);
        var (wide, high) = (text.Width + left + right, text.Height + bottom + top);
        var centre = Owner.PointToWorld(new(text.X - left + wide / 2, text.Y - bottom + high / 2, 0));
        (wide, high) = (MathF.Max(wide, button.minSize.X * unit), MathF.Max(high, button.minSize.Y * unit));

        if (button.Get<FlatCollider>() is { } collider)
        {
            var place = button.Owner.PointToLocal(centre);
            (collider.Centre, collider.Size) = (new(place.X, place.Y), new(wide, high));
        }
        foreach (var panel in buttonNineSlices)
        {
            var place = panel.Owner.PointToLocal(centre);
            (panel.width, panel.height, panel.pivot) = (wide, high, new(wide / 2 - place.X, high / 2 - place.Y));
        }
    }
}
