using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A headless game with an interface, fingers on it, and a list of all that was signalled.</summary>
public abstract class ToolkitTest : GameTest
{
    protected readonly UIManager Manager = new() { uiLayers = Layers.Mask(Layers.Interface), pixelsPerUnit = 100, maxDepth = 20 };
    protected readonly SceneObject Root;
    protected readonly List<string> Heard = [];

    protected ToolkitTest()
    {
        // The sides of the screen are 3 : 2, so that a unit is the same everywhere: 100 pixels.
        Host.Size = (960, 640);
        Root = Scenes.Add(new SceneObject("UIManager", layer: Layers.Interface) { Manager });
    }

    protected sealed class Ear(string name, List<string> heard, Action<string>? does = null) : Component
    {
        void Tell(string what)
        {
            heard.Add(name == "" ? what : $"{name} {what}");
            does?.Invoke(what);
        }

        void Pressed() => Tell("pressed");
        void Released() => Tell("released");
        void ReleasedOutside() => Tell("released outside");
        void Over() => Tell("over");
        void Out() => Tell("out");
        void EnabledNow() => Tell("enabled");
        void DisabledNow() => Tell("disabled");
        void Entered() => Tell("entered");
        void Left() => Tell("left");
        void Shown() => Tell("shown");
        void Hidden() => Tell("hidden");
        void Closed() => Tell("closed");
    }

    /// <summary>A listener on an object of its own, which is never switched off.</summary>
    protected SceneObject Listen(string name, Action<string>? does = null) => Scenes.Add(new SceneObject("Ear") { new Ear(name, Heard, does) });

    /// <summary>A button of one unit by one, whose signals are all written down.</summary>
    protected UIButton Button(string name = "", Vector3 at = default, int layer = 0, Action<string>? does = null, SceneObject? under = null)
    {
        var ear = Listen(name, does);
        var button = new UIButton
        {
            inputLayer = layer,
            onPressedEvent = { { ear, "Pressed" } },
            onReleaseEvent = { { ear, "Released" } },
            onReleaseOutsideEvent = { { ear, "ReleasedOutside" } },
            onMouseOverEvent = { { ear, "Over" } },
            onMouseOutEvent = { { ear, "Out" } },
            onEnableEvent = { { ear, "EnabledNow" } },
            onDisableEvent = { { ear, "DisabledNow" } },
        };
        (under ?? Root).Add(new SceneObject(name, at, layer: Layers.Interface) { new FlatCollider(), button });
        return button;
    }

    protected static Vector2 Pixel(float x, float y = 0) => new(480 + 100 * x, 320 + 100 * y);

    protected void Press(float x, float y = 0, int finger = 0)
    {
        Host.Input.Finger(finger).Begin(Pixel(x, y));
        Frames(1);
    }

    protected void Slide(float x, float y = 0, int finger = 0)
    {
        Host.Input.Finger(finger).Move(Pixel(x, y));
        Frames(1);
    }

    protected void Lift(int finger = 0)
    {
        Host.Input.Finger(finger).End();
        Frames(1);
    }

    protected void Tap(float x, float y = 0, int finger = 0)
    {
        Press(x, y, finger);
        Lift(finger);
    }

    /// <summary>What was signalled since the last question.</summary>
    protected string News()
    {
        var news = string.Join(", ", Heard);
        Heard.Clear();
        return news;
    }
}
