using System.Numerics;
using Engine;
using Wyrmbinder;
using Page = Wyrmbinder.UIIngamePage;

namespace Content;

/// <summary>The buttons of a fight. Each carries the key that holds it.</summary>
public static class FightButtons
{
    public static SceneObject Left(SceneObject page, string name, Vector3 at) =>
        Fighting(page, Skin.RoundButton(name, at, Icons.Left, 0.98f, sound: null), Controls.EvadeLeft, nameof(Page.Signal_OnLeftArrowButtonPressed), nameof(Page.Signal_OnLeftArrowButtonRelease));

    public static SceneObject Right(SceneObject page, string name, Vector3 at) =>
        Fighting(page, Skin.RoundButton(name, at, Icons.Right, 0.98f, sound: null), Controls.EvadeRight, nameof(Page.Signal_OnRightArrowButtonPressed), nameof(Page.Signal_OnRightArrowButtonRelease));

    public static SceneObject Sword(SceneObject page, string name, Vector3 at) =>
        Fighting(page, Skin.RoundButton(name, at, Icons.Sword, 1.2f, isRed: true, sound: null), Controls.Strike, nameof(Page.Signal_OnSwordButtonPressed), nameof(Page.Signal_OnSwordButtonRelease));

    /// <summary>On it one reads how much the shield still takes.</summary>
    public static SceneObject Shield(SceneObject page, string name, Vector3 at, float size = 0.98f)
    {
        var badgeAt = new Vector3(0.36f, 0.34f, 0);
        var button = Skin.RoundButton(name, at, sign: null, size, sound: null);
        button.Add([
            new("GoodShieldIco", at: new(0, 0, 2 * Skin.Above), scale: new(size)) { new SpriteView(Icons.Shield), Badge("Badge", Frames.Plate, 0.44f, badgeAt) },
            new("BrokenShieldIco", at: new(0, 0, 2 * Skin.Above), scale: new(size)) { new SpriteView(FightSigns.BrokenShield) },
            new("tfShield", at: badgeAt * size + new Vector3(0, 0, -0.06f)) { Skin.Text("", 0.4f, 19, height: 0.24f) },
        ]);
        button.Add(new UIShieldButton());
        return Fighting(page, button, Controls.Block, nameof(Page.Signal_OnShieldButtonPressed), nameof(Page.Signal_OnShieldButtonRelease));
    }

    /// <summary>Above the sword, where the thumb finds it. Its badge shows how many are left, or what the next one costs.</summary>
    public static SceneObject Potions(string name, Vector3 at)
    {
        var badgeAt = new Vector3(0.3f, 0.24f, 0);
        var potions = new UIPotions { usePotionBG = Badge("Stock", Frames.LitPlate, 0.44f, badgeAt), buyPotionBG = Badge("Price", Frames.Plate, 0.66f, badgeAt) };
        var widget = new SceneObject(name, at) { potions };
        var drinks = new UIButton { onReleaseEvent = { { widget, nameof(UIPotions.Signals_OnPotionsButtonRelease) } } };
        widget.Add([
            WithKey(Skin.RoundButton("PotionsButton", default, Icons.Potion, 0.74f, button: drinks, sound: null), Controls.Potion),
            potions.usePotionBG, potions.buyPotionBG,
            new("tfPotionsNum", at: badgeAt with { Z = -0.06f }) { Skin.Number("", Small, width: 0.36f) },
            new("GemsCostIcon", at: badgeAt with { Z = -0.06f })
            {
                new SceneObject("Gem", at: new(-0.18f, 0, 0), scale: new(0.36f)) { new SpriteView(Icons.Gem) },
                new SceneObject("tfGemsCost", at: new(0.1f, 0, 0)) { Skin.Number("", Small, width: 0.36f) },
            },
            new("LightEffect", at: new(0, 0, -0.07f), active: false) { new ClipPlayer(light), new SpriteView(Icons.Ring) },
            new("Fx_Potion_Equipped", at: new(0, 0, -0.08f)) { Bubbles(0xFFE08A) },
            new("Fx_Potion_Tap", at: new(0, 0, -0.08f)) { Bubbles(0xFF8090) },
        ]);
        return widget;
    }

    public static SceneObject Pause(SceneObject page, string name, Vector3 at) =>
        Skin.RoundButton(name, at, Icons.Pause, 0.58f, button: new() { onReleaseEvent = { { page, nameof(Page.Signal_OnPauseButtonRelease) } } }, sound: null);

    const float Small = 0.19f;

    static readonly ObjectClip light = new("LightPotion", length: 0.5f) { Scale = { { 0, 0.6f }, { 0.5f, 1.5f, Ease.Out } }, Alpha = { { 0, 1 }, { 0.5f, 0, Ease.In } } };

    static SceneObject Badge(string name, SpriteName plate, float width, Vector3 at) => new(name, at with { Z = -0.03f }) { Skin.Plate(plate, width, Colour.White, 0.27f) };

    static Particles Bubbles(Colour colour) => new()
    {
        PlaysWhenEnabled = false, Burst = 18, Cone = 180, Speed = (0.4f, 1.4f), Life = (0.3f, 0.7f), Size = (0.06f, 0.16f), Glow = 0.6f, Gravity = -1, Colour = colour,
    };

    static SceneObject Fighting(SceneObject page, SceneObject button, Keyboard key, string pressed, string released)
    {
        var signals = button.Get<UIButton>()!;
        signals.onPressedEvent.Add(page, pressed);
        signals.onReleaseEvent.Add(page, released);
        signals.onReleaseOutsideEvent.Add(page, released);
        return WithKey(button, key);
    }

    /// <summary>Shows the key at the lower edge of its button.</summary>
    public static SceneObject WithKey(this SceneObject button, Keyboard key)
    {
        button.Add(new UIButtonKey { Key = key });
        button.Add(KeyCap(key, button.Get<FlatCollider>()!.Size.Y / 2));
        return button;
    }

    public static SceneObject KeyCap(Keyboard key, float radius)
    {
        const float height = 0.26f;
        var width = key == Keyboard.Space ? 0.62f : height;
        return new("Key", at: new(0, -radius + 0.02f, 4 * Skin.Above))
        {
            new UINineSlice { sprite = FightSigns.Key, coreRect = FightSigns.KeyCore, width = width, height = height, pivot = new(width / 2, height / 2) },
            key == Keyboard.Space
                ? new SceneObject("Sign", at: new(0, 0.01f, Skin.Above)) { new SpriteView(FightSigns.SpaceBar) }
                : new SceneObject("Letter", at: new(0, 0.012f, Skin.Above)) { Skin.Text(key.Printed(), 0.2f, 18, Skin.Ink, 0.2f) },
        };
    }
}
