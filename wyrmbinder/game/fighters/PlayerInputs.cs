using Engine;

namespace Wyrmbinder;

/// <summary>Reads swipes from the first finger.</summary>
public sealed partial class PlayerInputs : Component
{
    public enum SwipeDirections { None, Left, Right, Up, Down, ToUpRight, ToUpLeft, ToDownRight, ToDownLeft }
}
