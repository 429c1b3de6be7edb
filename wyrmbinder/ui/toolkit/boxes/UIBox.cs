using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// A rectangle around its object that is as large as what it holds, and places those of its children that are boxes too.
/// The outermost one stays on the screen, and lays all out anew when a text changes, a box comes or goes, or the screen is resized.
/// </summary>
public partial class UIBox : Component
{
    public enum Flows { Column, Row, Stack }

    /// <summary>Where children stand when there is room to spare. Start is left, or up.</summary>
    public enum Places { Fill, Start, Middle, End }

    // What the outermost box leaves free of the screen, on each side.
    const float ScreenMargin = 0.08f;

    public Flows Flow;

    /// <summary>Along the flow, and across it.</summary>
    public Places Along = Places.Middle, Across;

    public float Gap;

    /// <summary>Kept free to the left and right, and above and below.</summary>
    public Vector2 Padding;

    /// <summary>A width or height that it has whatever it holds; 0 where it follows its content.</summary>
    public Vector2 Fixed;

    public Vector2 Least, Most = new(float.MaxValue);

    /// <summary>Its part of the room that the others in its row or column leave.</summary>
    public float Share;

    /// <summary>
    /// Takes it out of the flow, to a place of the box or the screen around it: (-1, -1) is bottom left, (1, 1) top right.
    /// </summary>
    public Vector2? Anchor;

    /// <summary>Its middle lies on the anchor, as a badge's does. Else it stays inside.</summary>
    public bool Straddles;

    /// <summary>From the anchor.</summary>
    public Vector2 Shift;

    /// <summary>Panels that are kept as large as the box. So is a collider on its object.</summary>
    public List<UINineSlice> Backs = [];

    readonly List<UIBox> flowing = [], anchored = [];
    int contents;
    bool isHeld;
    Vector2 screen;
    (float Room, Vector2 Size)? measured;

    public Vector2 Size { get; private set; }

    protected override void EachFrameLast()
    {
        if (!isHeld && Owner.Parent?.Get<UIBox>() == null) LayOut();
    }

    /// <summary>Brings the outermost box up to date at once, for those who can't wait for the end of the frame.</summary>
    public void LayOut()
    {
        if (UIManager.IfAny?.UICamera is not { } camera) return;
        var (before, now) = ((contents, screen), new Vector2(camera.Aspect, 1) * camera.FlatHalfHeight * 2);
        if ((Survey(), screen = now) == before) return;
        var room = screen - new Vector2(2 * ScreenMargin);
        Arrange(Vector2.Min(Measure(room.X), room));
        if (Anchor != null) Hang(screen);
    }

    /// <summary>Finds the boxes that it holds, and returns a number that changes with all that their sizes depend on.</summary>
    internal int Survey()
    {
        flowing.Clear();
        anchored.Clear();
        var now = HashCode.Combine(Fixed, SurveyContent());
        for (var i = 0; i < Owner.Children.Count; i++)
        {
            if (Owner.Children[i] is not { IsActiveSelf: true } child || child.Get<UIBox>() is not { } box) continue;
            (box.Anchor == null ? flowing : anchored).Add(box);
            now = HashCode.Combine(now, child.Id, Hold(box));
        }
        if (now != contents) (contents, measured) = (now, null);
        return now;
    }

    /// <summary>How large it would like to be, where it can't be wider than the room.</summary>
    internal Vector2 Measure(float room)
    {
        room = Fixed.X > 0 ? MathF.Min(Fixed.X, room) : MathF.Min(Most.X, room);
        if (measured is { } known && known.Room == room) return known.Size;
        var size = Vector2.Clamp(MeasureContent(MathF.Max(0, room - 2 * Padding.X)) + 2 * Padding, Least, Most);
        size = new(Fixed.X > 0 ? Fixed.X : MathF.Min(size.X, room), Fixed.Y > 0 ? Fixed.Y : size.Y);
        measured = (room, size);
        return size;
    }

    internal void Arrange(Vector2 size)
    {
        Size = size;
        foreach (var back in Backs)
        {
            // A panel is scaled to make its border thinner or thicker.
            var own = size / back.Owner.LocalScale.X;
            (back.width, back.height, back.pivot) = (own.X, own.Y, own / 2);
            back.UpdateSlices();
        }
        Get<FlatCollider>()?.Size = size;
        ArrangeContent(Vector2.Max(size - 2 * Padding, Vector2.Zero));
        foreach (var box in anchored)
        {
            box.Arrange(box.Measure(box.Straddles ? float.MaxValue : size.X));
            box.Hang(size);
        }
    }

    internal void MoveTo(Vector2 place) => Owner.LocalPosition = new(place, Owner.LocalPosition.Z);

    /// <summary>What its size depends on besides its children.</summary>
    protected virtual int SurveyContent() => 0;

    /// <summary>Surveys a box that this one lays out.</summary>
    protected static int Hold(UIBox box)
    {
        box.isHeld = true;
        return box.Survey();
    }

    void Hang(Vector2 around) => MoveTo(Anchor!.Value * (Straddles ? around : around - Size) / 2 + Shift);
}
