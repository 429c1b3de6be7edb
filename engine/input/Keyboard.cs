using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>The keys that the game may listen to, by their place on an English keyboard: <c>Keyboard.Space.WentDown</c>.</summary>
public enum Keyboard
{
    /// <summary>Escape, which does what the back key does on a phone.</summary>
    Back = KeyboardKey.Escape,
    Space = KeyboardKey.Space, Enter = KeyboardKey.Enter, Tab = KeyboardKey.Tab, Backspace = KeyboardKey.Backspace, F11 = KeyboardKey.F11,
    Shift = KeyboardKey.LeftShift,
    Left = KeyboardKey.Left, Right = KeyboardKey.Right, Up = KeyboardKey.Up, Down = KeyboardKey.Down,

    A = KeyboardKey.A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Zero = KeyboardKey.Zero, One, Two, Three, Four, Five, Six, Seven, Eight, Nine,
}

/// <summary>What a key does in this frame.</summary>
public static class KeyExtensions
{
    extension(Keyboard)
    {
        /// <summary>Any of them.</summary>
        public static bool AnyWentDown => Game.Host?.Input.AnyKeyWentDown ?? false;
    }

    extension(Keyboard key)
    {
        public bool WentDown => key.Phase == TouchPhase.Began;
        public bool IsDown => Game.Host?.Input.Key(key).IsDown ?? false;
        public bool WentUp => key.Phase is TouchPhase.Ended or TouchPhase.Cancelled;

        /// <summary>
        /// Makes the key hold a button of the screen as a further finger (1 to 3) would. The place, in pixels from the
        /// bottom left, is asked for when the key goes down; where there is none, nothing is held.
        /// </summary>
        public void HoldsButton(Func<Vector2?> place) => Game.Host?.Input.Bind(key, place);

        /// <summary>For the end of a button that it was made to hold.</summary>
        public void LetsGoOfButton(Func<Vector2?> place) => Game.Host?.Input.Unbind(key, place);

        TouchPhase? Phase => Game.Host?.Input.Key(key).Phase;
    }
}
