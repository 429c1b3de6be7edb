using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Where curious players look, and the small things that every world has there.</summary>
public static class Nooks
{
    /// <summary>Beyond this nothing glitters or hops.</summary>
    const float Near = 55;

    /// <inheritdoc cref="Terrain.Nook"/>
    public static Spot Nook(Spot from, float before = 2.6f) => ((Terrain)from.Floor!).Nook(from, before);

    /// <summary>At the rim, so many degrees from straight ahead of a place's middle.</summary>
    public static Spot Nook(Disc place, float degrees) => Nook(place.Middle.Turned(degrees));

    /// <summary>A tent to sleep in, far from the camp.</summary>
    public static SceneObject Shelter(string name, Spot spot) => Tents.Rest("Tent_" + name, spot.OnGround(), spot.Yaw);

    /// <summary>Two jars at each spot.</summary>
    public static IEnumerable<SceneObject> Pots(params Spot[] spots) => Pots(Jars.Clay, spots);

    /// <inheritdoc cref="Pots(Spot[])"/>
    public static IEnumerable<SceneObject> Pots(Func<string, Vector3, SceneObject> jar, params Spot[] spots) =>
        from spot in spots from beside in (Spot[])[spot, spot.Moved(0.8f, 0.3f)] select Nearby(jar("Jar", beside.OnGround()));

    /// <summary>It is only there while the hero is near.</summary>
    public static SceneObject Nearby(SceneObject thing)
    {
        // A thing switches itself off when it is taken, so the culler gets an object of its own to switch.
        var switched = new SceneObject("Switched");
        var holder = new SceneObject("Near " + thing.Name, thing.Position) { new CulledObject { VisibleDistance = Near }, switched };
        thing.SetParent(switched);
        return holder;
    }
}
