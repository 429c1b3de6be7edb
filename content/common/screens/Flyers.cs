using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Templates of all that flies over the screen. Code copies them by the names of their objects.</summary>
public static class Flyers
{
    static readonly ObjectClip
        rise = Rising(from: -0.35f),
        // At the fighters' feet: above them it would cover the limb that it speaks of.
        riseBelow = Rising(from: -4.75f),
        // Lower than it is asked for: long names would run into the purse. And behind the world's page with its map.
        pass = new("Pass", length: 2.5f)
        {
            Position =
            {
                { 0, new Vector3(-0.6f, -0.5f, 3.3f) }, { 0.4f, new Vector3(0, -0.5f, 3.3f), Ease.Out }, { 2.1f, new Vector3(0, -0.5f, 3.3f) },
                { 2.5f, new Vector3(0.6f, -0.5f, 3.3f), Ease.In },
            },
            ["TfFlyerLabel"] = { Alpha = { { 0, 0 }, { 0.3f, 1 }, { 2.1f, 1 }, { 2.5f, 0 } } },
        },
        enter = new("UiObjectFastEnter", length: 0.18f) { Scale = { { 0, 0.2f }, { 0.13f, 1.12f, Ease.Out }, { 0.18f, 1 } } },
        exit = new("UiObjectFastExit", length: 0.25f)
        {
            Scale = { { 0, 1 }, { 0.08f, 1.25f, Ease.Out }, { 0.25f, 0, Ease.In } },
            Cues = { new(0.25f, "FlyingButtonAnimEvent") },
        },
        flash = new("TapFlashLight", length: 0.2f) { Scale = { { 0, 0.5f }, { 0.2f, 1.8f, Ease.Out } }, Alpha = { { 0, 0.8f }, { 0.2f, 0 } } };

    /// <summary>What a fight says of the player, and the names of places.</summary>
    public static IEnumerable<UIFlyer> All =>
    [
        Label("SvolazRed", riseBelow, 0xFF7A66), Label("SvolazCyan", riseBelow, 0x8FEBFF), Label("SvolazGreen", rise, 0x9CF08A), Label("LocationFlyer", pass, Skin.Cream, 44),
    ];

    static ObjectClip Rising(float from) => new("Rise", length: 1.2f)
    {
        Position = { { 0, new Vector3(0, from, 0) }, { 1.2f, new Vector3(0, from + 0.3f, 0), Ease.Out } },
        Scale = { { 0, 0.4f }, { 0.12f, 1.15f, Ease.Out }, { 0.2f, 1 }, { 1, 1 }, { 1.2f, 0.8f } },
        ["TfFlyerLabel"] = { Alpha = { { 0, 1 }, { 0.9f, 1 }, { 1.2f, 0 } } },
    };

    /// <summary>A sign over a thing in the world, to be tapped quickly.</summary>
    public static SceneObject Button()
    {
        var look = new SceneObject("Look") { new SpriteView(FightSigns.Aim) };
        var button = new SceneObject("FlyingButton")
        {
            new FlatCollider { Size = new(0.95f) },
            new UIButton { normal = look, onHover = look, onPressed = look, shouldDisableReleaseSignal = false },
            new UIMainButton(), new ClipPlayer(enter, exit), new UIFlyingButton(), look,
        };
        button.Add(new SceneObject("FlashLight", at: new(0, 0, 5 * Skin.Above)) { new ClipPlayer(flash), new SpriteView(Icons.Ring) });
        button.SetLayerBelow(Layers.Interface);
        return button;
    }

    /// <summary>Asks for many taps, and blinks meanwhile.</summary>
    public static SceneObject Prompt()
    {
        var text = Skin.Text("", 2.6f, 28);
        var blinking = new SceneObject("Blinking")
        {
            Skin.Plate(Frames.Plate, 3, Colour.White), new SceneObject("Text", at: new(0, 0, Skin.Above)) { text },
        };
        var circle = PumpCircle();
        (circle.LocalPosition, circle.LocalScale) = (new(2.1f, -0.15f, 0), new(0.8f));
        circle.SetActive(false);
        // It is told how full it is.
        circle.Get<UIPumpFlyingButton>()!.reducingScaleSpeed = 0;
        var prompt = new SceneObject("BlinkFlyer") { new UIPumpFlyer { blinkObject = blinking, pumpText = text }, blinking, circle };
        prompt.SetLayerBelow(Layers.Interface);
        return prompt;
    }

    /// <summary>A circle that many taps blow up until it fills its ring.</summary>
    public static SceneObject PumpCircle()
    {
        var pump = new UIPumpFlyingButton
        {
            bgCircle = Circle("Back", Frames.Button, 0), tapCircle = Circle("Taps", Frames.LitButton, 1),
            finalCircle = Circle("Full", Frames.LitButton, 1), redCircle = Circle("Failed", Frames.LitRedButton, 1),
        };
        pump.finalCircle.Add(Circle("Tick", FightSigns.Check, 1));
        var circle = new SceneObject("PumpCircle") { pump, pump.bgCircle, pump.tapCircle, pump.finalCircle, pump.redCircle };
        circle.SetLayerBelow(Layers.Interface);
        return circle;

        static SceneObject Circle(string name, SpriteName look, int above) => new(name, at: new(0, 0, above * Skin.Above)) { new SpriteView(look) };
    }

    static UIFlyer Label(string name, ObjectClip clip, Colour colour, int pixels = 36)
    {
        var flyer = new UIFlyer();
        var (text, shade) = (Skin.Text("", 6, pixels, colour, 0.6f), Skin.Text("", 6, pixels, Colour.Black, 0.6f));
        text.style = shade.style = TextStyle.Bold;
        var template = new SceneObject(name)
        {
            flyer,
            new SceneObject("AnimatedObj")
            {
                new ClipPlayer(clip), new TextStroke { RealText = text, Stroke = shade },
                new SceneObject("TfFlyerLabel") { text },
                new SceneObject("Stroke", at: new(0.02f, -0.025f, 0.005f)) { shade },
            },
        };
        template.SetLayerBelow(Layers.Interface);
        return flyer;
    }
}
