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
    bool hadFocus = true;
    float turned;

    public IReadOnlyList<Touch> Touches => touches;

    /// <summary>Where the mouse points, held or not.</summary>
    public Vector2? Pointer { get; set; }
    public bool ShowsHand { get; set; }

    public Press Finger(int finger) => fingers[finger];

    /// <summary>One for another finger on a touch screen, if there are not too many already.</summary>
    public Press? FreeFinger() => Array.Find(fingers, static f => f.IsFree);

    public Press Key(Keyboard key)
    {
        if (!keys.TryGetValue(key, out var press)) keys.Add(key, press = new());
        return press;
    }

    public bool AnyKeyWentDown { get; private set; }

    public int Wheel { get; private set; }

    public void MoveMouse(Vector2 to)
    {
        Pointer = to;
        fingers[0].Move(to);
    }

    /// <summary>Down is positive. Some mice turn by parts of a notch.</summary>
    public void TurnWheel(float notches) => turned += notches;

    /// <summary>Makes a key hold whatever is at a place of the screen. Of several places, the latest at which there is something.</summary>
    public void Bind(Keyboard key, Func<Vector2?> place)
    {
        // The key may be down just now, and has to lift the finger that it holds.
        if (!buttonKeys.TryGetValue(key, out var bound)) buttonKeys.Add(key, bound = new(Key(key)));
        bound.Add(place);
    }

    /// <summary>Forgets a place that is gone, and all that it would keep in memory.</summary>
    public void Unbind(Keyboard key, Func<Vector2?> place)
    {
        if (buttonKeys.TryGetValue(key, out var bound)) bound.Remove(place);
    }

    /// <summary>Tells the next thing of each finger and key. When the focus goes everything is let go.</summary>
    public void NextFrame(bool hasFocus)
    {
        var letsGo = hadFocus && !hasFocus;
        (hadFocus, ShowsHand) = (hasFocus, false);
        Wheel = (int)turned;
        turned -= Wheel;
        AnyKeyWentDown = false;
        foreach (var key in keys.Values)
        {
            Advance(key, letsGo);
            AnyKeyWentDown |= key.Phase == TouchPhase.Began;
        }
        foreach (var key in buttonKeys.Values) key.Advance(fingers);
        touches.Clear();
        for (var i = 0; i < fingers.Length; i++)
        {
            Advance(fingers[i], letsGo);
            if (fingers[i].Phase is { } phase) touches.Add(new(i, phase, fingers[i].Position, fingers[i].Moved, fingers[i].IsMouse));
        }
    }

    static void Advance(Press press, bool letsGo)
    {
        if (letsGo) press.Cancel();
        press.NextFrame();
    }
}
