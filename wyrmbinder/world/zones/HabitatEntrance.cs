using Engine;

namespace Wyrmbinder;

/// <summary>
/// A gate into the zone above it. It has a volume on either side; who passes both, in this order or that, comes back here
/// the next time.
/// </summary>
public sealed class HabitatEntrance : Component
{
    float insideEnterTime = -1, outsideEnterTime = -1;

    /// <summary>Places on the inner and on the outer side.</summary>
    public SceneObject? marker_entrance, marker_exit;
    /// <summary>It shows the zone's other name.</summary>
    public bool isAlternate;

    Habitat Zone => Owner.Parent.Needed().Need<Habitat>();

    void OnGateEntered(bool inside)
    {
        if (inside) insideEnterTime = TimeManager.time;
        else outsideEnterTime = TimeManager.time;

        if (outsideEnterTime > 0 && insideEnterTime > outsideEnterTime)
        {
            (insideEnterTime, outsideEnterTime) = (-1, -1);
            Zone.Owner.Send(Messages.OnGateEntered, isAlternate, required: true);
            if (marker_entrance != null) Teleporter.SetLastGate(marker_entrance.Name);
        }
        else if (insideEnterTime > 0 && outsideEnterTime > insideEnterTime)
        {
            (insideEnterTime, outsideEnterTime) = (-1, -1);
            Zone.OnGateLeft();
            if (marker_exit != null) GameData.LastGateName = marker_exit.Name;
        }
    }
}
