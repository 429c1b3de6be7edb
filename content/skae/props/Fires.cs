using System.Numerics;
using Engine;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>The lights of the Cinders: embers in iron baskets where people go, and small cold flames where nobody does any more.</summary>
public static class Fires
{
    public static readonly Colour Warm = 0xFF9A48, Cold = 0x68C8FF;

    /// <summary>Lights a way.</summary>
    /// <param name="shines">Without it, it only glows, and costs next to nothing.</param>
    public static SceneObject Brazier(Spot spot, bool shines = true)
    {
        var brazier = Placing.Trunk(CinderThings.Brazier, spot, radius: 0.35f);
        brazier.Add(Blaze.Warm.Flames(Up(1.6f), height: 0.9f, width: 0.42f));
        if (shines) brazier.Add(Blaze.Warm.Light(Up(2.3f), strength: 2.6f, reach: 10));
        return brazier;
    }

    /// <summary>Skae has flown too low over it.</summary>
    public static SceneObject BurningTree(Spot spot, float size = 1)
    {
        var tree = Placing.Trunk(CinderThings.Tree, spot, size, radius: 0.5f);
        // Up the whole trunk: a few tongues at the top would sit on the head of who stands before it, like a crown.
        foreach (var (at, height) in ((Vector3, float)[])[(new(0.3f, 4.3f, 0.1f), 2.1f), (new(-1.7f, 4.2f, 0.3f), 1.1f), (new(0.2f, 2.3f, 0.25f), 2), (new(0.5f, 0, 0.5f), 1)])
            tree.Add(Blaze.Warm.Flames(at, height, 0.4f * height));
        tree.Add(Blaze.Warm.Light(Up(2.4f), strength: 3.4f, reach: 14));
        return tree;
    }

    /// <summary>It burns on nothing.</summary>
    public static SceneObject ColdFlame(Vector3 at, float size = 1, float light = 2.4f) => new("Cold flame", at)
    {
        Blaze.Cold.Flames(default, height: 1.2f * size, width: 0.4f * size), Blaze.Cold.Light(Up(size), light, reach: 7 + 3 * size),
    };

    /// <summary>From a vent, or from what still smoulders.</summary>
    public static SceneObject Smoke(Vector3 at, float size = 1) => new("Smoke", at, angles: Upwards)
    {
        new Particles
        {
            Speck = Speck.Cloud, Rate = 3, From = Source.Ball(0.25f * size), Cone = 8, Speed = (0.9f, 1.4f), Wind = new(0.4f, 0.3f, 0.15f), Sway = 0.3f, Life = (4, 6.5f),
            Size = (0.7f * size, 1.1f * size), Growth = 3.5f, Colour = new(0.36f, 0.3f, 0.34f, 0.22f), FadeIn = 0.3f, FadeOut = 0.7f, StartsFull = true,
        },
    };
}
