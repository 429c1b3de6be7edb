using System.Numerics;
using Engine;

namespace Content.Kelmar;

/// <summary>At the beast's place of a sea battle: takes that, and all others, to the other end of the boat.</summary>
public sealed class OtherEnd : Component
{
    public required SceneObject Boat;

    public void OnSwimRound() => Owner.Parent!.TurnAround(Boat.Position, Vector3.UnitY, 180);
}
