using System.Numerics;

namespace Engine;

public enum TouchPhase { Began, Moved, Stationary, Ended, Cancelled }

/// <summary>A finger on the screen, in pixels from the bottom left. The mouse is finger 0.</summary>
public readonly record struct Touch(int Finger, TouchPhase Phase, Vector2 Position, Vector2 Moved, bool IsMouse = false);

/// <summary>The touches of this frame. Every finger that began ends or is cancelled, with one phase a frame.</summary>
public static class Touches
{
    /// <summary>Fingers 0 to 3, in this order.</summary>
    public static IReadOnlyList<Touch> All => Game.Host?.Input.Touches ?? [];

    /// <summary>The mouse while its button is held, or the first finger.</summary>
    public static Touch? First => All is [{ Finger: 0 } first, ..] ? first : null;
}
