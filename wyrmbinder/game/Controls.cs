using Engine;

namespace Wyrmbinder;

/// <summary>Which key does what. Whoever listens to one, or shows it to the player, takes it from here.</summary>
public static class Controls
{
    public const Keyboard
        Run = Keyboard.W, AlsoRun = Keyboard.Up,
        TurnLeft = Keyboard.A, AlsoTurnLeft = Keyboard.Left,
        TurnRight = Keyboard.D, AlsoTurnRight = Keyboard.Right,

        Strike = Keyboard.Space,
        Block = Keyboard.S,
        EvadeLeft = Keyboard.A,
        EvadeRight = Keyboard.D,
        Potion = Keyboard.E,
        SwapArrows = Keyboard.Q,

        Back = Keyboard.Back;
}
