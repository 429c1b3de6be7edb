using System.Numerics;

namespace Engine;

public enum TouchPhase { Began, Moved, Stationary, Ended, Cancelled }

/// <summary>A finger on the screen, in pixels from the bottom left. The mouse is finger 0.</summary>
public readonly record struct Touch(int Finger, TouchPhase Phase, Vector2 Position, Vector2 Moved);

/// <summary>The touches of this frame. Every finger that began ends or is cancelled, with one phase a frame.</summary>
public static class Touches
{
    static readonly List<Touch> current = [];

    public static IReadOnlyList<Touch> All => current;

    internal static void Refresh(InputState input)
    {
        current.Clear();
        input.TakeTouches(current);
    }

    internal static void Reset() => current.Clear();
}
