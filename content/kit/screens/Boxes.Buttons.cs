using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

// Buttons that are as large as what is on them. Unless it has a layer of its own, a button lies above the veil of a popup.
public static partial class Boxes
{
    const float ButtonHeight = 0.54f;

    static readonly Colour tired = new(0.5f, 0.52f, 0.58f, 0.8f);

    /// <summary>What a button needs to call a handler when it is let go.</summary>
    public static UIButton Calls(SceneObject target, string handler) => new() { onReleaseEvent = { { target, handler } } };

    /// <summary>A blue button with a row of signs and texts on it.</summary>
    public static SceneObject Button(string name, UIButton button, params SceneObject[] children) =>
        Pill(name, button, Frames.Plate, Frames.LitPlate, children);

    /// <summary>The same in red, for what most players want.</summary>
    public static SceneObject RedButton(string name, UIButton button, params SceneObject[] children) =>
        Pill(name, button, Frames.RedPlate, Frames.LitRedPlate, children);

    /// <summary>The red button that Enter and Space press.</summary>
    public static SceneObject MainButton(string name, UIButton button, params SceneObject[] children) => RedButton(name, button, children).AsMain();

    public static SceneObject Round(string name, UIButton button, SpriteName sign, float size, bool isRed = false, string? sound = Skin.Click) =>
        Skin.RoundButton(name, default, sign, size, isRed, InFront(button), sound).Sized(size, size);

    /// <summary>Makes any box a button, which has no looks of its own.</summary>
    public static SceneObject Pressable(this SceneObject box, UIButton button)
    {
        box.Add(new FlatCollider());
        box.Add(InFront(button));
        return box;
    }

    /// <summary>For a button whose handler makes its sound.</summary>
    public static SceneObject Silent(this SceneObject button)
    {
        button.Get<UIButtonSound>()!.Enabled = false;
        return button;
    }

    static SceneObject Pill(string name, UIButton button, SpriteName plain, SpriteName lit, SceneObject[] children)
    {
        var pill = Row(name, children).Gap(0.06f).Padded(0.24f, 0.06f).AtLeast(ButtonHeight, ButtonHeight);
        (button.normal, button.onHover) = (Look(plain, Colour.White, 1), Look(lit, Colour.White, 1.03f));
        (button.onPressed, button.disabled) = (Look(lit, Colour.White, 0.96f), Look(Frames.Plate, tired, 1));
        pill.Pressable(button).Add(new UIButtonSound());
        return pill;

        SceneObject Look(SpriteName sprite, Colour colour, float scale)
        {
            var plate = Skin.Plate(sprite, 1, colour, height: 0.44f);
            pill.Get<UIBox>()!.Backs.Add(plate.Get<UINineSlice>()!);
            var look = new SceneObject("Look", scale: new(scale)) { plate };
            pill.Add(look);
            return look;
        }
    }

    static UIButton InFront(UIButton button)
    {
        if (button.inputLayer == 0) button.inputLayer = PopupParts.Buttons;
        return button;
    }
}
