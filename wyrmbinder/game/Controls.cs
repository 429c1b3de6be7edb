/*
 * Names the keys by what they do, as constants, so that a binding is changed in one place.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Which key does what. Whoever listens to one, or shows it to the player, takes it from here.</summary>
public static class Controls
{
    /// <summary>
    /// One key can have several names, as A has in TurnLeft, EvadeLeft and FirstSwitch. A listener
    /// must therefore know the situation, and one switch cannot have two such names as cases.
    /// </summary>
    public const Keyboard
        Run = Keyboard.W, AlsoRun = Keyboard.Up,
        TurnLeft = Keyboard.A, AlsoTurnLeft = Keyboard.Left,
        TurnRight = Keyboard.D, AlsoTurnRight = Keyboard.Right,

        Strike = Keyboard.Space,
        Block = Keyboard.S,
        EvadeLeft = Keyboard.A,
        EvadeRight = Keyboard.D,
        Potion = Keyboard.E,

        Touch = Keyboard.F,
        Map = Keyboard.M, Quests = Keyboard.J, Gear = Keyboard.I, Cups = Keyboard.K,

        Bow = Keyboard.B, BackToHero = Keyboard.C,
        AimUp = Keyboard.W, AlsoAimUp = Keyboard.Up,
        AimDown = Keyboard.S, AlsoAimDown = Keyboard.Down,
        Shoot = Keyboard.Space,
        SwapArrows = Keyboard.Q,
        FirstSwitch = Keyboard.A, SecondSwitch = Keyboard.S, ThirdSwitch = Keyboard.D,

        Back = Keyboard.Back;
}
