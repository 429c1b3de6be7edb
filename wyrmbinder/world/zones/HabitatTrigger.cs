using Engine;

namespace Wyrmbinder;

/// <summary>A volume of the zone above it.</summary>
public sealed class HabitatTrigger : Component
{
    /// <summary>Who leaves it is still in the zone.</summary>
    public bool isSubTrigger;

    protected override void WhenEntered(Collider other)
    {
        if (IsPlayer(other)) Owner.Parent.Needed().Send(Messages.OnNotifyTriggerEnter, required: true);
    }

    protected override void WhenLeft(Collider other)
    {
        if (IsPlayer(other)) Owner.Parent.Needed().Send(Messages.OnNotifyTriggerExit, isSubTrigger, required: true);
    }

    /// <summary>It is whom the player steers: the companion while she is played, otherwise the hero.</summary>
    internal static bool IsPlayer(Collider other) =>
        other.Owner.Name.Contains(WorldGame.IsCompanionPlayed ? "Ysolde" : "Player");
}
