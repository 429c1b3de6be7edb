using System.Numerics;
using Engine;

namespace Content;

/// <summary>On the door of a place that no way leads to. Whoever is in there is shown this door on the maps, wherever his quests lead.</summary>
public sealed class OnlyWayOut : Component
{
    static readonly List<OnlyWayOut> all = [];

    /// <summary>How far the place reaches around it.</summary>
    public required float Within;

    internal static SceneObject? From(Vector3 player)
    {
        foreach (var door in all)
            if (Vector3.DistanceSquared(door.Owner.Position, player) < door.Within * door.Within) return door.Owner;
        return null;
    }

    protected override void WhenEnabled() => all.Add(this);

    protected override void WhenDisabled() => all.Remove(this);
}
