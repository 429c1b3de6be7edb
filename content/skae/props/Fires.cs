using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>The lights of the Cinders: embers in iron baskets where people go, and small cold flames where nobody does any more.</summary>
public static class Fires
{
    public static readonly Colour Warm = 0xFF9A48, Cold = 0x68C8FF;

    public static readonly Sculpt Tongues = Burning("warm-tongues", 0xE83C10, 0xFF9A28), ColdTongues = Burning("cold-tongues", 0x1C48E0, 0x68C8FF);

    /// <summary>Lights a way.</summary>
    /// <param name="shines">Without it, it only glows, and costs next to nothing.</param>
    public static SceneObject Brazier(Spot spot, bool shines = true)
    {
        var brazier = Placing.Trunk(CinderThings.Brazier, spot, radius: 0.35f);
        brazier.Add(Alive(Tongues, Up(1.45f), 0.75f));
        brazier.Add(new SceneObject("Sparks", Up(2), angles: Upwards) { Sparks(Warm, 0.2f) });
        if (shines) brazier.Add(new SceneObject("Light", Up(2.3f)) { new Lamp { Colour = Warm, Strength = 2.6f, Reach = 10 } });
        return brazier;
    }

    /// <summary>Skae has flown too low over it.</summary>
    public static SceneObject BurningTree(Spot spot, float size = 1)
    {
        var tree = Placing.Trunk(CinderThings.Tree, spot, size, radius: 0.5f);
        // Up the whole trunk: a few tongues at the top would sit on the head of who stands before it, like a crown.
        foreach (var (at, height) in ((Vector3, float)[])[(new(0.3f, 4.3f, 0.1f), 2.1f), (new(-1.7f, 4.2f, 0.3f), 1.1f), (new(0.2f, 2.3f, 0.25f), 2), (new(0.5f, 0, 0.5f), 1)])
            tree.Add(Alive(Tongues, at, height));
        tree.Add(new SceneObject("Sparks", Up(5), angles: Upwards) { Sparks(Warm, 1.2f) });
        tree.Add(new SceneObject("Light", Up(2.4f)) { new Lamp { Colour = Warm, Strength = 3.4f, Reach = 14 } });
        return tree;
    }

    /// <summary>It burns on nothing.</summary>
    public static SceneObject ColdFlame(Vector3 at, float size = 1, float light = 2.4f) => new("Cold flame", at)
    {
        Alive(ColdTongues, default, size),
        new SceneObject("Sparks", Up(0.6f * size), angles: Upwards) { Sparks(Cold, 0.25f * size) },
        new SceneObject("Light", Up(size)) { new Lamp { Colour = Cold, Strength = light, Reach = 7 + 3 * size } },
    };

    static SceneObject Alive(Sculpt tongues, Vector3 at, float size) => new("Flames", at, scale: new(size))
    {
        new SceneObject("Tongues")
        {
            // Beside a bend, one may come right before the eye of who walks there.
            new ModelView(tongues) { CastsShadow = false, SeenWithin = 150 * size }, new Lively { Sway = 9, Breath = 0.14f },
        },
    };

    static Particles Sparks(Colour colour, float wide) => new()
    {
        Rate = 5, From = Source.Ball(wide), Cone = 14, Speed = (0.7f, 1.6f), Sway = 0.6f, Life = (0.7f, 1.5f), Size = (0.03f, 0.06f),
        Colour = colour, Glow = 0.9f, Hardness = 0.6f, FadeOut = 0.5f,
    };

    static Sculpt Burning(string name, Colour outside, Colour inside) => new(name, cell: 0.035f, triangles: 110, s =>
    {
        s.Strand("root", Up(0.1f), new(0.14f, 0.55f, 0), new(-0.05f, 1.2f, 0), 0.26f, 0.02f, outside).Soft(0.08f).Glowing(0.7f);
        for (var i = 0; i < 3; i++)
            s.Strand("root", Around(i * 120, 0.12f, 0.08f), Around(i * 120, 0.36f, 0.4f), Around(i * 120, 0.2f, 0.7f + i * 0.1f), 0.17f, 0.02f, outside)
                .Soft(0.06f).Glowing(0.7f);
        s.Ball("root", Up(0.1f), 0.5f, inside).Painting().Soft(0.3f).Glowing(0.7f);
    });

    /// <summary>From a vent, or from what still smoulders.</summary>
    public static SceneObject Smoke(Vector3 at, float size = 1) => new("Smoke", at, angles: Upwards)
    {
        new Particles
        {
            Rate = 3, From = Source.Ball(0.25f * size), Cone = 8, Speed = (0.9f, 1.4f), Wind = new(0.4f, 0.3f, 0.15f), Sway = 0.3f, Life = (4, 6.5f),
            Size = (0.7f * size, 1.1f * size), Growth = 3.5f, Colour = new(0.36f, 0.3f, 0.34f, 0.22f), FadeIn = 0.3f, FadeOut = 0.7f, StartsFull = true,
        },
    };
}
