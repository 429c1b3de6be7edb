using Raylib_cs;

namespace Engine;

/// <summary>Puts what the window has heard of mouse and keyboard into an <see cref="InputState"/>.</summary>
sealed class WindowInput(InputState input)
{
    readonly List<KeyboardKey> held = [];
    bool mouseIsDown;

    /// <summary>
    /// The library also reports the mouse as a touch, which would count it twice, and it has no other touches: the desktop
    /// turns a finger on a touch screen into the mouse.
    /// </summary>
    public void Read(bool hasFocus)
    {
        if (!hasFocus)
        {
            // A mouse button that brings the focus back is then a press like any other.
            mouseIsDown = false;
            held.Clear();
            return;
        }

        var at = Raylib.GetMousePosition() with { Y = Raylib.GetScreenHeight() - Raylib.GetMousePosition().Y };
        input.MoveMouse(at);
        var mouse = input.Finger(0);
        mouse.Move(at);
        if (Raylib.IsMouseButtonDown(MouseButton.Left) != mouseIsDown)
        {
            mouseIsDown = !mouseIsDown;
            if (mouseIsDown) mouse.Begin(at);
            else mouse.End();
        }

        for (var key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
        {
            input.Key((Keyboard)key).Begin();
            if (!held.Contains((KeyboardKey)key)) held.Add((KeyboardKey)key);
        }
        for (var i = held.Count - 1; i >= 0; i--)
        {
            if (Raylib.IsKeyDown(held[i])) continue;
            input.Key((Keyboard)held[i]).End();
            held.RemoveAt(i);
        }
    }
}
