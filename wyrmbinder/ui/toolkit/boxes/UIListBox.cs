using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The box of the scroller on its object: a window on a column that may be longer than there is room for.</summary>
public sealed class UIListBox : UIBox
{
    /// <summary>The column. Rows may be put into it, hidden and destroyed at any time.</summary>
    public UIBox Rows = null!;

    /// <summary>Shown beside the rows when they don't all fit.</summary>
    public SceneObject? Bar;

    /// <summary>Its rows are all as high as the first, and it comes to rest on one: row 0 at the top is snap 0.</summary>
    public bool Snaps;

    UIScroller Scroller => field ??= Need<UIScroller>();

    protected override void WhenCreated() => Hold(Rows);

    protected override int SurveyContent() => Hold(Rows);

    protected override Vector2 MeasureContent(float room) => Rows.Measure(room);

    protected override void ArrangeContent(Vector2 inside)
    {
        var height = Rows.Measure(inside.X).Y;
        Rows.Arrange(new(inside.X, height));
        Rows.MoveTo(new(0, (inside.Y - height) / 2));
        Bar?.SetActive(height > inside.Y + 0.01f);
        Scroller.ScrollArea = new(-Size.X / 2, -inside.Y / 2, Size.X, inside.Y);
        Scroller.Extent = new(-Size.X / 2, inside.Y / 2 - height, Size.X, height);
        if (Snaps && Rows.Owner.Children is [var first, ..] && first.Get<UIBox>() is { } row)
        {
            Scroller.snapSpace = new(0, row.Size.Y + Rows.Gap);
            Scroller.snapEndYInterval = Math.Max(0, (int)MathF.Ceiling((height - inside.Y) / Scroller.snapSpace.Y - 0.05f));
        }
        Scroller.EndAddElements();
    }
}
