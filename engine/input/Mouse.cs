using System.Numerics;

namespace Engine;

/// <summary>The mouse as a pointer. Its button is finger 0 of <see cref="Touches"/>.</summary>
public static class Mouse
{
    /// <summary>In pixels from the bottom left; nothing while it is outside the window, or the player uses his fingers.</summary>
    public static Vector2? Position => Game.Host?.Input.Pointer;

    /// <summary>The notches that its wheel was turned for this frame; down counts up.</summary>
    public static int Wheel => Game.Host?.Input.Wheel ?? 0;

    /// <summary>For this frame the pointer is a hand.</summary>
    public static void ShowHand() => Game.Host?.Input.ShowsHand = true;
}
