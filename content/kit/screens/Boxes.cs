using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// The words for screens that are as large as what they say. Nothing is given a place: each box puts the next ones into order,
/// and does so again when a text changes or something is hidden. A child that is no box stays where it was put.
/// <code>
/// Window("Menu", out var title, close,
///     Paper("Offer", Paragraph("Text", out menu.Text)),
///     Row("Buttons", MainButton("btYes", yes, Label("Text", "yes")).Grows(), Button("btNo", no, Label("Text", "no")).Grows())).Wide(5)
/// </code>
/// </summary>
public static partial class Boxes
{
    // Far enough for what a child has behind itself, as a bar has its trough.
    const float Inward = 3 * Skin.Above, UsualGap = 0.1f;

    public static SceneObject Column(string name, params SceneObject[] children) => Box(name, new() { Gap = UsualGap }, children);

    public static SceneObject Row(string name, params SceneObject[] children) =>
        Box(name, new() { Flow = UIBox.Flows.Row, Gap = UsualGap }, children);

    /// <summary>One over the other, the last in front. Also for looks of which one is shown at a time.</summary>
    public static SceneObject Stack(string name, params SceneObject[] children)
    {
        foreach (var (i, child) in children.Index()) child.LocalPosition += new Vector3(0, 0, i * Skin.Above);
        return Box(name, new() { Flow = UIBox.Flows.Stack }, children);
    }

    /// <summary>Takes the room that is left, and so pushes its neighbours apart.</summary>
    public static SceneObject Space() => Column("Space").Grows();

    /// <summary>A column on dark blue.</summary>
    public static SceneObject Panel(string name, params SceneObject[] children) => Column(name, children).On(Frames.Panel).Padded(0.24f);

    /// <summary>A column on parchment. Its texts want <see cref="Skin.Ink"/>.</summary>
    public static SceneObject Paper(string name, params SceneObject[] children) => Column(name, children).On(Frames.Parchment).Padded(0.22f, 0.18f);

    /// <summary>A row that stands out a little from its panel: an entry of a list.</summary>
    public static SceneObject Tile(string name, params SceneObject[] children) => Row(name, children).On(Frames.Tile).Padded(0.16f, 0.1f);

    /// <summary>One line, which shrinks where it finds no room.</summary>
    /// <param name="pixels">The height of the font on a screen that is 640 high.</param>
    public static SceneObject Line(string name, out UITextField text, int pixels = 24, Colour? colour = null) =>
        Text(name, text = Skin.Text("", 1, pixels, colour));

    /// <summary>A line in heavy letters.</summary>
    public static SceneObject Heading(string name, out UITextField text, int pixels = 26, Colour? colour = null)
    {
        var line = Line(name, out text, pixels, colour ?? Skin.Gold);
        text.font = Font.Bold;
        return line;
    }

    /// <summary>As many lines as it takes.</summary>
    public static SceneObject Paragraph(string name, out UITextField text, int pixels = 22, Colour? colour = null) =>
        Text(name, text = Skin.Text("", 1, pixels, colour, wraps: true));

    /// <summary>A line that always says the same, by its key.</summary>
    public static SceneObject Label(string name, string key, int pixels = 24, Colour? colour = null) => Line(name, out _, pixels, colour).Saying(key);

    /// <summary>Heavy letters with an edge, which can be read on anything.</summary>
    public static SceneObject Number(string name, out UIBitmapTextField number, float size = 0.24f, Colour? colour = null) =>
        Text(name, number = Skin.Number("", size, colour));

    /// <summary>A sprite in a square box, so high.</summary>
    public static SceneObject Picture(string name, Workshop.Portrait sprite, float size, Colour? colour = null) => new SceneObject(name)
    {
        new SceneObject("Sprite", scale: new(size * 100 / sprite.ShownAt)) { new SpriteView(sprite) { Colour = colour ?? Colour.White } },
    }.Sized(size, size);

    /// <summary>A bar that grows to the right.</summary>
    public static SceneObject Bar(string name, out UIBar bar, float width, Colour colour) =>
        Skin.Bar(name, default, width, colour, bar = new() { UpdateType = UIBar.UpdateTypes.LERP }).Sized(width, 0.26f);

    /// <summary>A column that scrolls by finger, wheel and bar where its rows don't fit. More rows go below <see cref="UIListBox.Rows"/>.</summary>
    public static SceneObject List(string name, out UIListBox list, params SceneObject[] rows)
    {
        var scroller = new UIScroller { xDragSets = UIScroller.DragActions.Locked, InputLayer = PopupParts.Buttons };
        var column = Column("Rows", rows).Gap(0.06f).Padded(0.1f, 0);
        var bar = new SceneObject("Bar", at: new(0, 0, 10 * Inward), active: false, scale: new(0.7f))
        {
            new UINineSlice { sprite = Frames.Grip, coreRect = Frames.GripCore, width = 0.14f },
            new UIScrollBar { scroller = scroller, minHeight = 0.4f, draggable = true },
        };
        list = new() { Rows = column.Get<UIBox>()!, Bar = bar };
        return Stack(name, new SceneObject("Scroller") { scroller, list, column }, bar).Grows();
    }

    /// <summary>A panel below a ribbon, with a button to close it at its corner. Its handler makes that button's sound.</summary>
    public static SceneObject Window(string name, out UITextField title, UIButton? close, params SceneObject[] children)
    {
        var window = Panel(name, [Column("UnderTitle").High(0.1f), .. children]).AtLeast(4.6f);
        var ribbon = Titles.Banner(default, out title, scale: 0.72f);
        ribbon.Name = "Words";
        window.Add(new SceneObject("Title") { ribbon }.Pinned(0, 1, new(0, 0.02f)));
        if (close != null)
            window.Add(Round("btClose", close, Icons.Close, 0.62f, isRed: true, sound: null).AsWayOut().AsBack().Pinned(1, 1, new(-0.14f, -0.12f)));
        // The ribbon stands out above, and the whole should look centred.
        window.LocalPosition = new(0, -0.14f, 0);
        return window.AtMost(height: 5.85f);
    }

    /// <summary>A popup that the game opens by its name. The box is what grows and shrinks, and is called "AnimatedObj" from now on.</summary>
    public static SceneObject Popup(string name, int priority, Component controller, SceneObject box)
    {
        box.Name = "AnimatedObj";
        box.Add(new ClipPlayer(PopupParts.Open, PopupParts.Close));
        return new(name, at: new(0, 0, -1))
        {
            controller, new UIAnimatedPopup { Priority = priority }, new UIPopup { pausesGame = false }, PopupParts.BlockButton(), box,
        };
    }

    /// <summary>A popup that is pushed over all others, also in a pause. The box grows when it comes.</summary>
    public static SceneObject Overlay(string name, Component controller, SceneObject box, bool pausesGame = true) =>
        new SceneObject(name).Overlaying(controller, box, pausesGame);

    /// <summary>The same for an object that its buttons already call.</summary>
    public static SceneObject Overlaying(this SceneObject popup, Component controller, SceneObject box, bool pausesGame = true)
    {
        popup.LocalPosition = new(0, 0, -1.4f);
        popup.Add([PopupParts.BlockButton(), box.Having(new ClipPlayer(PopupParts.Open, PopupParts.Close) { StartsByItself = true })]);
        return popup.Having(controller)
            .Having(new UIAnimationsUpdater()).Having(new UIParticleSystemsUpdater()).Having(new UIPopup { pausesGame = pausesGame });
    }

    static SceneObject Text(string name, Component field) => new(name) { field, new UITextBox() };

    static SceneObject Box(string name, UIBox box, SceneObject[] children) => new SceneObject(name) { box }.Holding(children);
}
