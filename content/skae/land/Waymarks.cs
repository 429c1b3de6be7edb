using Engine;

namespace Content.Skae;

/// <summary>What keeps a stranger on the ways: from each mark the next is seen.</summary>
static class Waymarks
{
    /// <summary>Embers and standards take turns beside the road, as far as the army kept it.</summary>
    public static IEnumerable<SceneObject> Embers(Way road, float apart = 15) => Free(road.Every(apart)).Select(static (spot, i) =>
        i % 2 == 0 ? Fires.Brazier(spot.Moved(-2.8f, 0)) : Placing.Trunk(WarThings.Standard, spot.Moved(2.9f, 0, 180), 0.75f, 0.15f));

    /// <summary>Small cold flames on stones, where nobody keeps anything any more.</summary>
    public static IEnumerable<SceneObject> ColdFlames(Way path, float apart = 16) => Free(path.Every(apart)).Select(static (spot, i) =>
    {
        // Not so near that the view of who walks there goes through them.
        var beside = spot.Moved(i % 2 == 0 ? 3.3f : -3.3f, 0);
        var stone = Placing.Trunk(Basalt.Stone, beside, 0.9f, 0.4f);
        stone.Add(Fires.ColdFlame(PropKit.Up(0.35f), 0.5f, light: i % 2 == 0 ? 1 : 0));
        return Basalt.Stony(stone);
    });

    /// <summary>Where nobody but Skae has been for a long time.</summary>
    public static IEnumerable<SceneObject> Feathers(Way path, float apart = 12) => Free(path.Every(apart)).Select(static (spot, i) =>
        LostFeather.Burning(spot.Moved(i % 2 == 0 ? 3.2f : -3.2f, 0, i * 40 - 60), 0.8f + i % 3 * 0.15f));

    static IEnumerable<Spot> Free(IEnumerable<Spot> spots) => Cinders.Terrain.Free(spots, fromClearings: 2.5f, fromRim: 4);
}
