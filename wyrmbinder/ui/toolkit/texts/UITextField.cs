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

    protected override float Size => scaling * size / PixelsPerUnit;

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

    public override void UpdateText()
    {
        if (ApplyParametersType == ApplyTypes.ALWAYS_APPLY && View != null)
        {
            Style(View);
            Fit(View);
        }
        base.UpdateText();
    }

    protected override void Style(TextView view)
    {
        (view.Font, view.Style, view.LineSpacing) = (font, style, lineSpacing);
        base.Style(view);
    }

    protected override void Place(TextView view)
    {
        base.Place(view);
        if (resizeButton) ResizeButton();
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
