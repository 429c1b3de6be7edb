/*
 * Sets out samples of the interface on one page, each group made by a method of its own, with a
 * second page for the hero's bars and the title. GalleryGuide, added beside them, brings up on
 * keys what does not stay on screen. States that belong to a live component are set late: InState
 * and Full make the component, hand it to the builder that places it, and add a Begin which acts
 * on it once it is enabled. Dots takes the same path by itself.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Every part of the interface in every state, for those who make it. Some can be tried: a dialog, a list, a flyer.</summary>
public static class InterfaceGallery
{
    /// <summary>
    /// The page names matter, as GalleryGuide opens World and Gallery by them. Only Gallery has
    /// showOnAwake, so World waits to be called.
    /// </summary>
    public static IEnumerable<SceneObject> Build() =>
    [
        new("GameAudioManager") { new GameAudioManager { AUDIO_SOURCES = 8, GenericAudioClips = [InterfaceSounds.Click, InterfaceSounds.QuestsOpen] } },
        WorldInterface.Build(
            new("Gallery") { new UIPage { showOnAwake = true }, Backdrop(), RoundButtons(), WideButtons(), Counters(), Papers(), Rows(), Tabs(), Dots() },
            new("World") { new UIPage(), Backdrop(), StatusBars.Hero(), Titles.Game() },
            new("Guide") { new GalleryGuide() }),
    ];

    static SceneObject Backdrop() => new("Backdrop", at: new(0, 0, 1), scale: new(20, 6.4f, 1)) { new SpriteView(Sprite.White) { Colour = 0x8FA3C4 } };

    /// <summary>
    /// The first two rows hold one button three times, 1.2 apart: normal, pressed and disabled. The
    /// last row has further buttons in no forced state, from size 0.75 down to 0.38.
    /// </summary>
    static SceneObject RoundButtons() => new("Round buttons", at: new(-3.55f, 2.55f, 0))
    {
        InState(UIButton.StateType.Normal, b => Skin.RoundButton("Attack", new(0, 0, 0), Icons.Sword, 1.15f, isRed: true, b)),
        InState(UIButton.StateType.Pressed, b => Skin.RoundButton("Attack", new(1.2f, 0, 0), Icons.Sword, 1.15f, isRed: true, b)),
        InState(UIButton.StateType.Disabled, b => Skin.RoundButton("Attack", new(2.4f, 0, 0), Icons.Sword, 1.15f, isRed: true, b)),
        InState(UIButton.StateType.Normal, b => Skin.RoundButton("Shield", new(0, -1.12f, 0), Icons.Shield, button: b)),
        InState(UIButton.StateType.Pressed, b => Skin.RoundButton("Shield", new(1.2f, -1.12f, 0), Icons.Shield, button: b)),
        InState(UIButton.StateType.Disabled, b => Skin.RoundButton("Shield", new(2.4f, -1.12f, 0), Icons.Shield, button: b)),
        Skin.RoundButton("Left", new(-0.15f, -2.08f, 0), Icons.Left, 0.75f),
        Skin.RoundButton("Right", new(0.65f, -2.08f, 0), Icons.Right, 0.75f),
        Skin.RoundButton("Potion", new(1.4f, -2.08f, 0), Icons.Potion, 0.65f),
        Skin.RoundButton("Pause", new(2.08f, -2.08f, 0), Icons.Pause, 0.58f),
        Skin.RoundButton("Close", new(2.65f, -2.08f, 0), Icons.Close, 0.5f),
        Skin.RoundButton("Plus", new(3.12f, -2.08f, 0), Icons.Plus, 0.38f),
    };

    static SceneObject WideButtons() => new("Wide buttons", at: new(-3.15f, -0.25f, 0))
    {
        InState(UIButton.StateType.Normal, b => Skin.WideButton("Yes", default, Skin.Text("Continue", 1.5f), 1.8f, b)),
        InState(UIButton.StateType.Pressed, b => Skin.WideButton("Yes", new(1.9f, 0, 0), Skin.Text("Continue", 1.5f), 1.8f, b)),
        InState(UIButton.StateType.Disabled, b => Skin.WideButton("Yes", new(0, -0.62f, 0), Skin.Text("Continue", 1.5f), 1.8f, b)),
        // The text makes way for its box.
        Skin.WideButton("Long", new(1.9f, -0.62f, 0), Skin.Text("Wiederherstellungszauber", 1.5f), 1.8f),
    };

    static SceneObject Counters() => new("Counters", at: new(-3.5f, -1.55f, 0))
    {
        Skin.Counter("Potions", default, Icons.Potion, Skin.Number("12")),
        Skin.Counter("Gold", new(1.25f, 0, 0), Icons.Coin, Skin.Number("99999", colour: 0xFFE08A, width: 0.75f)),
        Skin.Counter("Gems", new(2.5f, 0, 0), Icons.Gem, Skin.Number("8", colour: 0x9EEBFF)),
        Full(0.74f, b => Skin.Bar("Health", new(0.95f, -0.4f, 0), 3, 0x4FC46F, b)),
        Full(0.4f, b => Skin.Bar("Beast", new(0.2f, -0.75f, 0), 1.5f, 0xE85A4A, b)),
        Full(0, b => Skin.Bar("Empty", new(1.95f, -0.75f, 0), 1, 0xE3B75A, b)),
        new SceneObject("Combo", at: new(3.3f, -0.5f, 0)) { Skin.Number("7", Skin.Huge, Skin.Gold) },
    };

    /// <summary>
    /// Depth goes in steps of Skin.Above: the panel at none, parchment and title at one, the text
    /// on the parchment at two.
    /// </summary>
    static SceneObject Papers() => new("Papers", at: new(2.3f, 1.75f, 0))
    {
        Skin.Panel("Panel", default, 3.6f, 2.6f),
        Skin.Panel("Parchment", new(0, -0.3f, Skin.Above), 3.2f, 1.7f, isParchment: true),
        new SceneObject("Title", at: new(0, 0.9f, Skin.Above)) { Skin.Number("Quests", Skin.Title, Skin.Gold, width: 3) },
        new SceneObject("Text", at: new(0, -0.3f, 2 * Skin.Above))
        {
            Skin.Text("A beast draws breath before it strikes. Watch its shoulders, and raise your shield at the last moment.", 2.9f, 22, Skin.Ink, 1.4f, wraps: true),
        },
    };

    static SceneObject Rows()
    {
        // Made before the rest because the scroll bar needs its UIScroller. The scroll area covers
        // -0.5 down to -2.6 on the page and so fits inside the panel below, which covers -0.4 to
        // -2.7; if one is moved or resized, the other has to follow.
        var list = new SceneObject("List", at: new(2.15f, -0.5f, Skin.Above))
        {
            new UIScroller { ScrollArea = new(-1.6f, -2.1f, 3.2f, 2.1f), xDragSets = UIScroller.DragActions.Locked, yDragSets = UIScroller.DragActions.Free },
        };
        // Eight rows, 0.65 apart, end at -4.9, well beyond the area's height of 2.1, so that there
        // is something to scroll.
        for (var i = 0; i < 8; i++)
            list.Add(Skin.WideButton($"Row{i}", new(0, -0.35f - i * 0.65f, 0), Skin.Text($"Row {i + 1}", 2.6f), 3));
        return new("Rows")
        {
            Skin.Panel("Panel", new(2.3f, -1.55f, 0), 3.6f, 2.3f), list,
            new SceneObject("Bar", at: new(0, 0, 2 * Skin.Above))
            {
                new UINineSlice { sprite = Frames.Grip, coreRect = Frames.GripCore, width = 0.14f },
                new UIScrollBar { scroller = list.Need<UIScroller>(), minHeight = 0.4f, draggable = true },
            },
        };
    }

    static SceneObject Tabs() => Choices.Tabs("Tabs", new(2.3f, 0.03f, 0), 1.13f, new(), Skin.Text("Amulets", 0.85f, 22), Skin.Text("Runes", 0.85f, 22), Skin.Text("Emblems", 0.85f, 22));

    static SceneObject Dots()
    {
        // Made here so that both the builder and the later SetBar can reach it; the number of six
        // dots is given to each and has to agree.
        var bar = new UIDotsBar();
        var dots = Choices.Dots("Dots", new(-2.95f, -2.85f, 0), 6, bar);
        dots.Add(new Begin { With = () => bar.SetBar(4, 6, bShowDotsAnim: true) });
        return dots;
    }

    /// <summary>A button that is left in a state which it else has only for a moment.</summary>
    static SceneObject InState(UIButton.StateType state, Func<UIButton, SceneObject> build)
    {
        // The builder has to place the very button it is handed, or the state would be set on one
        // that is not shown.
        var button = new UIButton();
        var owner = build(button);
        owner.Add(new Begin { With = () => button.State = state });
        return owner;
    }

    static SceneObject Full(float share, Func<UIBar, SceneObject> build)
    {
        var bar = new UIBar();
        var owner = build(bar);
        // The share is passed as an amount out of 1, so 0.74 fills the bar to 74 hundredths and 0
        // shows it empty.
        owner.Add(new Begin { With = () => bar.Init(share, 1) });
        return owner;
    }

    sealed class Begin : Component
    {
        public Action? With;
        protected override void WhenEnabled() => With?.Invoke();
    }
}
