using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>The mouse as the window library sees it once a frame, on any system. A click between two looks is missed.</summary>
sealed class PolledPointer(InputState input) : IPointer
{
    public void Read(int height)
    {
        // A dense screen has several pixels to each of the points that the mouse moves by.
        var place = Raylib.GetMousePosition() * height / Math.Max(1, Raylib.GetScreenHeight());
        var at = new Vector2(place.X, height - place.Y);
        input.MoveMouse(at);
        input.TurnWheel(-Raylib.GetMouseWheelMove());
        if (Raylib.IsMouseButtonPressed(MouseButton.Left)) input.Finger(0).Begin(at, isMouse: true);
        if (Raylib.IsMouseButtonReleased(MouseButton.Left)) input.Finger(0).End();
    }

    public void Dispose() { }
}
