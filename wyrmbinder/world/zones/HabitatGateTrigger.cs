using Engine;

namespace Wyrmbinder;

/// <summary>One side of the gate above it: the inner one if its name says "Inside".</summary>
public sealed class HabitatGateTrigger : Component
{
    protected override void WhenEntered(Collider other)
    {
        if (other.Owner.IsSteered) Owner.Parent.Needed().Send(Messages.OnGateEntered, Owner.Name.Contains("Inside"), required: true);
    }
}
