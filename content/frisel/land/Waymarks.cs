using Engine;
using static Content.Placing;

namespace Content.Frisel;

/// <summary>What keeps a stranger on the ways: from each mark the next is seen.</summary>
public static class Waymarks
{
    /// <summary>Lanterns and banners take turns beside the road, as far as the hunters went.</summary>
    public static IEnumerable<SceneObject> Lights(Way road) => Free(road.Every(14)).Where(static spot => spot.Z < 40)
        .Select(static (spot, i) => i % 2 == 0 ? Trunk(RoadThings.Banner, spot.Moved(2.7f, 0, 180)) : Trunk(CampThings.Lantern,
            spot.Moved(-2.7f, 0)));

    /// <summary>Along a path there are only stakes with a rag.</summary>
    public static IEnumerable<SceneObject> Stakes(Way path) =>
        Free(path.Every(13)).Select(static (spot, i) => Trunk(TrailThings.Stake, spot.Moved(i % 2 == 0 ? 2.1f : -2.1f, 0, i * 50),
            radius: 0.1f));

    static IEnumerable<Spot> Free(IEnumerable<Spot> spots) => Rimewold.Terrain.Free(spots, fromClearings: 3, fromRim: 4.5f);
}
