using Engine;
using static Content.Frisel.Placing;
using static Content.Frisel.RoadThings;

namespace Content.Frisel;

/// <summary>The golem's ice: a lake in a ring of spires, below the fall that fed it.</summary>
public static class FrozenLake
{
    static Clearing Here => ValleyMap.Golem;

    public static IEnumerable<SceneObject> Build() =>
    [
        Fall(),
        .. from spire in ((float Degrees, float Size)[])[(-42, 1.2f), (-75, 0.7f), (-112, 1), (-150, 0.6f), (40, 1.35f), (72, 0.8f), (118, 1.05f)]
           select Round(IceSpires, Here.Edge(spire.Degrees, 3.4f), 1.5f, spire.Size),
        // Smaller ones lead here.
        .. ValleyMap.SidePath.Every(11).Select(static (spot, i) => Trunk(Rocks.IceCrystals, spot.Moved(i % 2 == 0 ? 2 : -2, 0), 0.7f + i * 0.15f, 0.45f)),
    ];

    static SceneObject Fall()
    {
        var fall = Hiding(Thing(FrozenFall, Here.Edge(0, 7.6f), 1.05f));
        fall.Add(new BoxCollider { Size = new(13, 14, 6), Centre = new(0, 5, -0.2f) });
        fall.Add(new SceneObject("Light", at: new(0, 3, 5)) { new Lamp { Colour = 0x7FD8FF, Strength = 2, Reach = 15 } });
        return fall;
    }
}
