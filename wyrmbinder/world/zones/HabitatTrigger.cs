using Engine;

namespace Wyrmbinder;

/// <summary>A volume of the zone above it.</summary>
public sealed class HabitatTrigger : Component
{
    /// <summary>Who leaves it is still in the zone.</summary>
    public bool isSubTrigger;

    protected override void WhenEntered(Collider other)
    {
        if (other.Owner.IsSteered) Owner.Parent.Needed().Send(Messages.OnNotifyTriggerEnter, required: true);
    }

    protected override void WhenLeft(Collider other)
    {
        if (other.Owner.IsSteered) Owner.Parent.Needed().Send(Messages.OnNotifyTriggerExit, isSubTrigger, required: true);
    }
}
