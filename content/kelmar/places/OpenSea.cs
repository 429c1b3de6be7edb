using Engine;

namespace Content.Kelmar;

/// <summary>Beside the whirl that has wrecked every boat. There is no land: one stands on a deck.</summary>
public static class OpenSea
{
    /// <summary>At the height of the water, looking north.</summary>
    public static readonly Spot Whirl = Shallows.At(-90, 175).On(Floor.Level(0));

    /// <summary>What the water turns around.</summary>
    public static readonly Spot Eye = Whirl.Moved(-22, 36);

    public static readonly Place Place = new("3_OpenSea")
    {
        Rooms = [Whirl.Disc(38)],
        Heights = [new(-90, -9, 175)],
        Climate = new(Fog: 0xA8CCE0, Sky: new(0.46f, 0.5f, 0.54f), Sunlight: 0xFFF0D4, Shade: 0xA0B8D4),
        Sounds = PlaceSounds.Ocean,
        Gates = [("TP_OpenSeaBattle", Whirl.On(Floor.Level(0.8f)))],
        Finds = Await,
    };

    // The story shows it when it sends the hero there.
    static IEnumerable<SceneObject> Await()
    {
        var voyage = KelmarBeast.Voyage(Whirl);
        voyage.SetActive(false);
        return [voyage];
    }
}
