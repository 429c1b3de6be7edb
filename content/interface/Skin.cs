using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// Puts the parts of the interface together, so that all pages look like one family. Sizes are in units: the screen is 6.4 high.
/// What is nearer covers what is behind it, so each thing lies a little in front of what carries it.
/// </summary>
public static class Skin
{
    /// <summary>The step from one thing to what lies on it.</summary>
    const float Above = -0.01f;

    static readonly Colour tired = new(0.45f, 0.47f, 0.52f, 0.85f);

    /// <summary>A big round button. Pressed, it sinks, brightens and clicks.</summary>
    public static SceneObject RoundButton(string name, Vector3 at, SpriteName sign, float size = 1, bool isRed = false, UIButton? button = null)
    {
        SceneObject Look(SpriteName disc, Colour colour, float scale = 1, float sunk = 0) => new("Look", at: new(0, -sunk * size, 0), scale: new(size * scale))
        {
            new SpriteView(disc) { Colour = colour },
            new SceneObject("Sign", at: new(0, 0, Above)) { new SpriteView(sign) { Colour = colour } },
        };
        var plain = isRed ? Frames.RedButton : Frames.Button;
        return Button(name, at, new(size), button,
            Look(plain, Colour.White), Look(isRed ? Frames.LitRedButton : Frames.LitButton, Colour.White, 0.93f, 0.03f), Look(plain, tired));
    }

    /// <summary>A wide button with a word on it.</summary>
    public static SceneObject TextButton(string name, Vector3 at, string text, float width = 2, UIButton? button = null)
    {
        SceneObject Look(SpriteName plate, Colour colour, float scale = 1, float sunk = 0) => new("Look", at: new(0, -sunk, 0), scale: new(scale))
        {
            Plate(plate, width, colour),
            Label(text, 0.26f, colour * (Colour)0xFFF3D0),
        };
        return Button(name, at, new(width, 0.56f), button,
            Look(Frames.Plate, Colour.White), Look(Frames.LitPlate, Colour.White, 0.96f, 0.02f), Look(Frames.Plate, tired));
    }

    static SceneObject Button(string name, Vector3 at, Vector2 size, UIButton? button, SceneObject plain, SceneObject pressed, SceneObject disabled)
    {
        button ??= new();
        (button.normal, button.onHover, button.onPressed, button.disabled) = (plain, plain, pressed, disabled);
        var owner = new SceneObject(name, at)
        {
            new FlatCollider { Size = size },
            new AudioSource { Clip = InterfaceSounds.Click, Volume = 0.6f, Pitch = 0.9f },
            plain, pressed, disabled,
        };
        button.onPressedEvent.Add(owner, nameof(AudioSource.Play));
        // Last, so that all it shows is there when it is created.
        owner.Add(button);
        return owner;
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
    public static SceneObject Counter(string name, Vector3 at, SpriteName thing, string number, Colour colour) => new(name, at)
    {
        Plate(Frames.Plate, 1.1f, Colour.White, 0.4f),
        new SceneObject("Thing", at: new(-0.42f, 0, Above), scale: new(0.55f)) { new SpriteView(thing) },
        Label(number, 0.22f, colour, x: 0.12f),
    };

    /// <summary>A bar that is full to some share.</summary>
    public static SceneObject Bar(string name, Vector3 at, float width, float share, Colour colour)
    {
        const float height = 0.26f, inside = 0.2f;
        var room = width - height + inside;
        return new(name, at)
        {
            new UINineSlice { sprite = Frames.Bar, coreRect = Frames.BarCore, width = width, height = height, pivot = new(width / 2, height / 2) },
            new SceneObject("Trough", at: new(0, 0, -2 * Above), scale: new(room, inside, 1)) { new SpriteView(Sprite.White) { Colour = 0x10182B } },
            new SceneObject("Fill", at: new(-room / 2, 0, -Above), scale: new(share, 1, 1))
            {
                new UINineSlice { sprite = Frames.Fill, coreRect = Frames.FillCore, color = colour, width = room, height = inside, pivot = new(0, inside / 2) },
            },
        };
    }

    public static SceneObject Label(string text, float size, Colour colour, float x = 0, float y = 0) => new("Label", at: new(x, y, 2 * Above))
    {
        new TextView(text) { Size = size, Anchor = TextAnchor.MiddleCentre, Colour = colour, Edge = 0.05f, EdgeShift = new(0, -0.05f) },
    };

    static SceneObject Plate(SpriteName sprite, float width, Colour colour, float height = 0.56f)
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
