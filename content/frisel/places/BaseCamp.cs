using Engine;
using static Content.Frisel.CampThings;
using static Content.Frisel.Placing;

namespace Content.Frisel;

/// <summary>Where the hunters live: tents around a fire in a bay of the cliffs, behind a wall of trunks, below a tower.</summary>
public static class BaseCamp
{
    public static readonly Spot Fire = Here(2.3f, 1.2f);

    public static IEnumerable<SceneObject> Build() =>
    [
        Campfire.Create(Fire.OnGround()),
        Barrier(SlopeThings.FallenLog, Fire.Around(25, 3.3f), 2.9f, 0.5f, 0.8f), Barrier(SlopeThings.FallenLog, Fire.Around(140, 2.6f), 2.9f, 0.5f, 0.8f),

        Round(Pavilion, Here(-7.6f, 5.4f, 140), radius: 2.4f),
        Wall(Tent, Here(8.4f, 5.6f, 228), 3.6f, 3.5f), Wall(BlueTent, Here(10.5f, -1.5f, 275), 3.6f, 3.5f),
        Wall(Tent, Here(-10, -3, 85), 3.6f, 3.5f), Wall(BlueTent, Here(-6, -11, 30), 3.6f, 3.5f), Wall(Tent, Here(6.5f, -9.5f, 325), 3.6f, 3.5f),
        Boxed(Watchtower, Here(7.4f, 11.6f, 250), 3.6f, 3.6f),

        .. Stores(Here(-4.4f, 8.6f, 20)), .. Stores(Here(12, 2.6f, 100)), .. Stores(Here(0.6f, -13.4f, 170)),
        Trunk(Lantern, Here(-3.6f, 1.6f, 0)),
        Trunk(Firs.Tall, Here(-16.5f, 4), 1.25f, 0.6f), Trunk(Firs.Broad, Here(-16.5f, -4), 1.1f, 0.7f),
        Trunk(Firs.Tall, Here(13, -8), 1.3f, 0.6f), Trunk(Firs.Young, Here(-12, -10), 1.2f, 0.4f),

        .. Palisades(),
        Gateway(),
    ];

    static Spot Here(float right, float ahead, float yaw = 0) => ValleyMap.Camp.Middle.Moved(right, ahead).Turned(yaw);

    static SceneObject[] Stores(Spot spot) =>
    [
        Trunk(Crate, spot, radius: 0.6f), Thing(Crate, spot.Turned(35), 0.7f, above: 0.86f), Trunk(Barrel, spot.Moved(1, -0.2f), radius: 0.45f),
    ];

    // From the gate to the cliffs on both sides.
    static IEnumerable<SceneObject> Palisades()
    {
        const float length = 4;
        foreach (var (side, pieces) in ((int, int)[])[(-1, 5), (1, 4)])
        {
            var end = ValleyMap.CampGate.Moved(side * 2.75f, 0);
            for (var i = 0; i < pieces; i++)
            {
                var middle = end.Turned(side * 3).Moved(side * length / 2, 0);
                end = middle.Moved(side * length / 2, 0);
                yield return Hiding(Barrier(Palisade, middle, length + 0.2f, 0.6f));
            }
        }
    }

    static SceneObject Gateway()
    {
        var gate = Thing(Gate, ValleyMap.CampGate);
        foreach (var side in (float[])[-2.55f, 2.55f]) gate.Add(new CapsuleCollider { Radius = 0.32f, Height = 5, Centre = new(side, 2, 0) });
        gate.Add(new SceneObject("Light", at: new(0, 2.9f, -0.8f)) { new Lamp { Colour = 0xFFC070, Strength = 2.2f, Reach = 7 } });
        return gate;
    }
}
