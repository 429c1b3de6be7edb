using Raylib_cs;

namespace Engine;

/// <summary>Puts what the window hears of the player's hands into an <see cref="InputState"/>.</summary>
sealed class WindowInput(InputState input) : IDisposable
{
    readonly IPointer pointer = IPointer.For(input);
    readonly List<Keyboard> held = [];
    bool showsHand;

    public void Read()
    {
        pointer.Read(Raylib.GetRenderHeight());
        if (!Raylib.IsCursorOnScreen()) input.Pointer = null;
        if (showsHand != input.ShowsHand)
            Raylib.SetMouseCursor((showsHand = input.ShowsHand) ? MouseCursor.PointingHand : MouseCursor.Default);

        // The queue also knows of keys that are up again already.
        for (var key = (Keyboard)Raylib.GetKeyPressed(); key != 0; key = (Keyboard)Raylib.GetKeyPressed())
        {
            input.Key(key).Begin();
            held.Add(key);
        }
        for (var i = held.Count - 1; i >= 0; i--)
        {
            if (Raylib.IsKeyDown((KeyboardKey)held[i])) continue;
            input.Key(held[i]).End();
            held.RemoveAt(i);
        }
    }

    public void Dispose() => pointer.Dispose();
}
