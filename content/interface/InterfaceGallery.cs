using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Every part of the interface in every state, for those who make it.</summary>
public static class InterfaceGallery
{
    public static IEnumerable<SceneObject> Build()
    {
        var gallery = new SceneObject("UIManager")
        {
            new UIManager { uiLayers = Layers.Mask(Layers.Interface), pixelsPerUnit = 100, maxDepth = 20 },
            new SceneObject("Gallery", at: new(0, 0, 3))
            {
                new SceneObject("Backdrop", at: new(0, 0, 1), scale: new(20, 6.4f, 1)) { new SpriteView(Sprite.White) { Colour = 0x8FA3C4 } },
                RoundButtons(), TextButtons(), Counters(), Papers(),
            },
        };
        gallery.SetLayerBelow(Layers.Interface);
        return [gallery];
    }

    static SceneObject RoundButtons() => new("Round buttons", at: new(-3.4f, 2.45f, 0))
    {
        InState(UIButton.StateType.Normal, b => Skin.RoundButton("Attack", new(0, 0, 0), Icons.Sword, 1.2f, isRed: true, b)),
        InState(UIButton.StateType.Pressed, b => Skin.RoundButton("Attack", new(1.3f, 0, 0), Icons.Sword, 1.2f, isRed: true, b)),
        InState(UIButton.StateType.Disabled, b => Skin.RoundButton("Attack", new(2.6f, 0, 0), Icons.Sword, 1.2f, isRed: true, b)),
        InState(UIButton.StateType.Normal, b => Skin.RoundButton("Shield", new(0, -1.2f, 0), Icons.Shield, button: b)),
        InState(UIButton.StateType.Pressed, b => Skin.RoundButton("Shield", new(1.3f, -1.2f, 0), Icons.Shield, button: b)),
        InState(UIButton.StateType.Disabled, b => Skin.RoundButton("Shield", new(2.6f, -1.2f, 0), Icons.Shield, button: b)),
        Skin.RoundButton("Left", new(-0.1f, -2.2f, 0), Icons.Left, 0.8f),
        Skin.RoundButton("Right", new(0.8f, -2.2f, 0), Icons.Right, 0.8f),
        Skin.RoundButton("Potion", new(1.65f, -2.2f, 0), Icons.Potion, 0.7f),
        Skin.RoundButton("Pause", new(2.4f, -2.2f, 0), Icons.Pause, 0.6f),
        Skin.RoundButton("Close", new(3.05f, -2.2f, 0), Icons.Close, 0.5f),
        Skin.RoundButton("Plus", new(3.55f, -2.2f, 0), Icons.Plus, 0.4f),
    };

    static SceneObject TextButtons() => new("Text buttons", at: new(-3, -0.7f, 0))
    {
        InState(UIButton.StateType.Normal, b => Skin.TextButton("Yes", default, "Yes", button: b)),
        InState(UIButton.StateType.Pressed, b => Skin.TextButton("Yes", new(2.15f, 0, 0), "Yes", button: b)),
        InState(UIButton.StateType.Disabled, b => Skin.TextButton("Yes", new(0, -0.65f, 0), "Yes", button: b)),
    };

    static SceneObject Counters() => new("Counters", at: new(-3.4f, -2, 0))
    {
        Skin.Counter("Potions", default, Icons.Potion, "12", Colour.White),
        Skin.Counter("Gold", new(1.25f, 0, 0), Icons.Coin, "340", 0xFFE08A),
        Skin.Counter("Gems", new(2.5f, 0, 0), Icons.Gem, "8", 0x9EEBFF),
        Skin.Bar("Health", new(0.95f, -0.45f, 0), 3, 0.74f, 0x4FC46F),
        Skin.Bar("Beast", new(0.2f, -0.8f, 0), 1.5f, 0.4f, 0xE85A4A),
        Skin.Bar("Empty", new(1.95f, -0.8f, 0), 1, 0, 0xE3B75A),
    };

    static SceneObject Papers() => new("Papers", at: new(2.4f, 1.1f, 0))
    {
        Skin.Panel("Panel", new(0, 0.4f, 0), 3.4f, 2.8f),
        Skin.Panel("Parchment", new(0, 0, -0.02f), 3, 1.6f, isParchment: true),
        Skin.Label("Quests", 0.34f, 0xFFD45E, y: 1.25f),
        Skin.Panel("Small", new(-1.4f, -1.5f, 0), 0.5f, 0.5f),
        Skin.Panel("Wide", new(0.5f, -1.5f, 0), 2.4f, 0.5f, isParchment: true),
    };

    /// <summary>A button that is left in a state which it else has only for a moment.</summary>
    static SceneObject InState(UIButton.StateType state, Func<UIButton, SceneObject> build)
    {
        var button = new UIButton();
        var owner = build(button);
        owner.Add(new Shown { Button = button, State = state });
        return owner;
    }

    sealed class Shown : Component
    {
        public UIButton? Button;
        public UIButton.StateType State;

        protected override void WhenStarted()
        {
            if (Button != null) Button.State = State;
        }
    }
}
