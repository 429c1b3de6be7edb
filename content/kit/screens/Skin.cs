using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// Puts the parts of the interface together, so that all pages look like one family. Sizes are in units: the screen is 6.4 high
/// and, where it is narrowest, 8.5 wide. What is nearer covers what is behind it, so each thing lies a little in front of what
/// carries it.
/// </summary>
public static class Skin
{
    /// <summary>The step from one thing to what lies on it.</summary>
    public const float Above = -0.01f;
    /// <summary>The scale of what covers all of the screen, however wide that is.</summary>
    public static readonly Vector3 WholeScreen = new(70, 7, 1);

    internal const string Click = "Interface/click";

    public static readonly Colour Cream = 0xFFF3D0, Gold = 0xFFD45E, Ink = 0x4A3320;
    static readonly Colour tired = new(0.45f, 0.47f, 0.52f, 0.85f);

    /// <summary>Heavy letters with an edge, which can be read on anything. Capitals are 0.73 high.</summary>
    public static readonly UIBitmapFont Numbers = new() { others = Letter, lineHeight = 1.21f };

    /// <summary>The sizes of titles that are read over the world.</summary>
    public const float Title = 0.42f, Huge = 0.9f;

    static readonly ObjectClip breathes = new("Breathes", length: 1.8f, Wrap.Loop) { Scale = { { 0, 1 }, { 0.9f, 1.04f, Ease.InOut }, { 1.8f, 1, Ease.InOut } } };

    /// <summary>A big round button. Pressed, it sinks, brightens and sounds.</summary>
    /// <param name="sign">Nothing for one that changes: code puts it on top.</param>
    /// <param name="sound">Nothing for what has a sound of its own, as a blow has.</param>
    public static SceneObject RoundButton(string name, Vector3 at, SpriteName? sign, float size = 1, bool isRed = false, UIButton? button = null, string? sound = Click)
    {
        SceneObject Look(SpriteName disc, Colour colour, float scale = 1, float sunk = 0) => new("Look", at: new(0, -sunk * size, 0), scale: new(size * scale))
        {
            new SpriteView(disc) { Colour = colour },
            new SceneObject("Sign", at: new(0, 0, Above)) { new SpriteView(sign) { Colour = colour } },
        };
        var plain = isRed ? Frames.RedButton : Frames.Button;
        return Button(name, at, new(size), button,
            Look(plain, Colour.White), Look(isRed ? Frames.LitRedButton : Frames.LitButton, Colour.White, 0.93f, 0.03f), Look(plain, tired), sound);
    }

    /// <summary>A wide button, for whatever is put on it.</summary>
    public static SceneObject WideButton(string name, Vector3 at, float width = 2, UIButton? button = null)
    {
        SceneObject Look(SpriteName plate, Colour colour, float scale = 1) => new("Look", scale: new(scale)) { Plate(plate, width, colour) };
        return Button(name, at, new(width, 0.56f), button,
            Look(Frames.Plate, Colour.White), Look(Frames.LitPlate, Colour.White, 0.96f), Look(Frames.Plate, tired));
    }

    /// <summary>A wide button with a text, which takes the colour of its state.</summary>
    public static SceneObject WideButton(string name, Vector3 at, UITextField text, float width = 2, UIButton? button = null)
    {
        var wide = WideButton(name, at, width, button);
        wide.Add(new SceneObject("Text", at: new(0, 0, 2 * Above)) { text });
        wide.Add(new UIButtonTextColor { normal = Cream, onHover = Cream, onPressed = Colour.White, disabled = 0x8A8778 });
        return wide;
    }

    /// <summary>A large button with a sign and a word. The red one is what most players want, and it breathes. Its handler makes its sound.</summary>
    /// <param name="size">At 1 it is 2.8 wide.</param>
    public static SceneObject Plaque(string name, Vector3 at, SpriteName sign, SceneObject label, UIButton button, bool isRed = false, float size = 1)
    {
        SceneObject Look(SpriteName plaque, Colour colour, float scale = 1) => new("Look", scale: new(size * scale))
        {
            new SceneObject("Plaque")
            {
                new SpriteView(plaque) { Colour = colour },
                new SceneObject("Sign", at: new(-0.84f, 0, Above), scale: new(0.85f)) { new SpriteView(sign) { Colour = colour } },
            },
        };
        var face = isRed ? Frames.RedPlaque : Frames.Plaque;
        var plain = Look(face, Colour.White);
        if (isRed) plain.Children[0].Add(new ClipPlayer(breathes) { StartsByItself = true });
        var whole = Button(name, at, new Vector2(2.8f, 0.8f) * size, button,
            plain, Look(isRed ? Frames.LitRedPlaque : Frames.LitPlaque, Colour.White, 0.95f), Look(face, tired), sound: null);
        label.LocalPosition = new(0.24f * size, 0, 2 * Above);
        whole.Add(label);
        return whole;
    }

    /// <summary>Makes a button the one that Enter and Space press.</summary>
    public static SceneObject AsMain(this SceneObject button)
    {
        button.Add(new UIMainButton());
        return button;
    }

    /// <summary>The same, where nothing else is to be pressed.</summary>
    public static SceneObject AsWayOut(this SceneObject button)
    {
        button.Add(new UIMainButton { IsWayOut = true });
        return button;
    }

    /// <summary>Makes a button the one that Escape presses.</summary>
    public static SceneObject AsBack(this SceneObject button)
    {
        button.Add(new UIBackButton());
        return button;
    }

    public static UITextField PlaqueText(int pixels = 32) => Menus.Bold("", 1.55f, pixels, height: 0.6f);

    static SceneObject Button(string name, Vector3 at, Vector2 size, UIButton? button, SceneObject plain, SceneObject pressed, SceneObject disabled, string? sound = Click)
    {
        button ??= new();
        // Under the mouse it is lit as under a finger, but rises instead of sinking.
        var pointedAt = pressed.Copy();
        (pointedAt.LocalPosition, pointedAt.LocalScale) = (plain.LocalPosition, plain.LocalScale * 1.04f);
        (button.normal, button.onHover, button.onPressed, button.disabled) = (plain, pointedAt, pressed, disabled);
        var owner = new SceneObject(name, at) { new FlatCollider { Size = size }, plain, pointedAt, pressed, disabled, button };
        if (sound != null) owner.Add(new UIButtonSound { sound = sound });
        return owner;
    }

    /// <summary>A text around its middle. It gets smaller rather than leave its box.</summary>
    /// <param name="pixels">The height of the font on a screen that is 640 high.</param>
    public static UITextField Text(string text, float width, int pixels = 26, Colour? colour = null, float height = 0.4f, bool wraps = false) => new()
    {
        text = text, color = colour ?? Cream, size = pixels * 2, scaleToFit = true, wordWrap = wraps,
        width = width, height = height, pivot = new(width / 2, height / 2), alignment = TextAnchor.MiddleCentre,
    };

    public static UIBitmapTextField Number(string text, float size = 0.24f, Colour? colour = null, float width = 1, TextAnchor alignment = TextAnchor.MiddleCentre) => new()
    {
        text = text, font = Numbers, size = size, color = colour ?? Colour.White, alignment = alignment, scaleToFit = true,
        width = width, height = 1, pivot = new(width / 2, 0.5f),
    };

    static UIBitmapFont.Character? Letter(char letter)
    {
        if (char.IsControl(letter) || char.IsSurrogate(letter)) return null;
        var sprite = new LetterSprite(Font.Bold, letter) { Edge = 0.08f, EdgeShift = new(0, -0.04f), EdgeColour = ((Colour)0x0B1020).WithAlpha(0.9f) };
        return new(letter, sprite, default, sprite.Bounds.Width, sprite.Bounds.Height, sprite.Bounds.Width);
    }

    /// <summary>A panel around its middle: dark blue, or parchment for what is to be read.</summary>
    public static SceneObject Panel(string name, Vector3 at, float width, float height, bool isParchment = false) => new(name, at)
    {
        new UINineSlice
        {
            sprite = isParchment ? Frames.Parchment : Frames.Panel, coreRect = Frames.PanelCore,
            width = width, height = height, pivot = new(width / 2, height / 2),
        },
    };

    /// <summary>A number of something, with its picture on the left.</summary>
    public static SceneObject Counter(string name, Vector3 at, SpriteName thing, UIBitmapTextField number) => new(name, at)
    {
        Plate(Frames.Plate, 1.1f, Colour.White, 0.4f),
        new SceneObject("Thing", at: new(-0.42f, 0, Above), scale: new(0.55f)) { new SpriteView(thing) },
        new SceneObject("Number", at: new(0.14f, 0, Above)) { number },
    };

    /// <summary>A bar that grows to the right.</summary>
    public static SceneObject Bar(string name, Vector3 at, float width, Colour colour, UIBar bar)
    {
        const float height = 0.26f, inside = 0.2f;
        var room = width - height + inside;
        bar.Bar = new SceneObject("Fill", at: new(-room / 2, 0, -Above))
        {
            new UINineSlice { sprite = Frames.Fill, coreRect = Frames.FillCore, color = colour, width = room, height = inside, pivot = new(0, inside / 2) },
        };
        return new(name, at)
        {
            bar, bar.Bar,
            new UINineSlice { sprite = Frames.Bar, coreRect = Frames.BarCore, width = width, height = height, pivot = new(width / 2, height / 2) },
            new SceneObject("Trough", at: new(0, 0, -2 * Above), scale: new(room, inside, 1)) { new SpriteView(Sprite.White) { Colour = 0x10182B } },
        };
    }

    public static SceneObject Plate(SpriteName sprite, float width, Colour colour, float height = 0.56f)
    {
        // Its round ends grow with it.
        const float own = 0.48f;
        var scale = height / own;
        return new("Plate", scale: new(scale))
        {
            new UINineSlice { sprite = sprite, coreRect = Frames.PlateCore, color = colour, width = width / scale, height = own, pivot = new(width / scale / 2, own / 2) },
        };
    }
}
