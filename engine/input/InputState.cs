using System.Numerics;

namespace Engine;

/// <summary>
/// What the player's hands do. A host or a test puts it in; the game reads it through <see cref="Touches"/> and
/// <see cref="Keyboard"/>.
/// </summary>
sealed class InputState
{
    readonly Press[] fingers = [new(), new(), new(), new()];
    readonly Dictionary<Keyboard, Press> keys = [];
    readonly Dictionary<Keyboard, ButtonKey> buttonKeys = [];
    readonly List<Touch> touches = [];
    Vector2? mouse;
    Vector2 mouseWay;

    public IReadOnlyList<Touch> Touches => touches;
    public Vector2 MouseMoved { get; private set; }

    public Press Finger(int finger) => fingers[finger];

    public Press Key(Keyboard key)
    {
        if (!keys.TryGetValue(key, out var press)) keys.Add(key, press = new());
        return press;
    }

    public void MoveMouse(Vector2 to)
    {
        if (mouse is { } from) mouseWay += to - from;
        mouse = to;
    }

    /// <summary>Makes a key hold whatever is at a place of the screen.</summary>
    public void Bind(Keyboard key, Func<Vector2?> place) => buttonKeys[key] = new(Key(key), place);

    /// <summary>Tells the next thing of each finger and key. Without the focus everything is let go.</summary>
    public void NextFrame(bool hasFocus)
    {
        foreach (var key in keys.Values) Advance(key, hasFocus);
        foreach (var key in buttonKeys.Values) key.Advance(fingers);
        (MouseMoved, mouseWay) = (mouseWay, default);
        touches.Clear();
        for (var i = 0; i < fingers.Length; i++)
        {
            Advance(fingers[i], hasFocus);
            if (fingers[i].Phase is { } phase) touches.Add(new(i, phase, fingers[i].Position, fingers[i].Moved));
        }
    }

    static void Advance(Press press, bool hasFocus)
    {
        if (!hasFocus) press.Cancel();
        press.NextFrame();
    }
}
