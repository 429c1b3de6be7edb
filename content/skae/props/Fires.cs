using System.Numerics;
using Engine;
using Wyrmbinder;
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
        brazier.Add(new SceneObject("Flames", Up(1.6f), angles: Upwards) { Flames(0xFFA030, 0xE03810, 0.26f) });
        if (shines) brazier.Add(new SceneObject("Light", Up(2.3f)) { new Lamp { Colour = Warm, Strength = 2.6f, Reach = 10 } });
        return brazier;
    }

    /// <summary>It burns on nothing.</summary>
    public static SceneObject ColdFlame(Vector3 at, float size = 1, float light = 2.4f) => new("Cold flame", at)
    {
        new SceneObject("Flames", angles: Upwards) { Flames(0x58B0FF, 0x2038D8, 0.34f * size) },
        new SceneObject("Light", Up(size)) { new Lamp { Colour = Cold, Strength = light, Reach = 7 + 3 * size } },
    };

    static Particles Flames(Colour young, Colour old, float wide) => new()
    {
        Rate = 26, From = Source.Ball(wide * 0.6f), Cone = 8, Speed = (4 * wide, 8 * wide), Life = (0.35f, 0.7f), Size = (0.8f * wide, 1.5f * wide),
        Growth = 0.15f, Colour = young, LastColour = old, Glow = 0.3f, Hardness = 0.25f, FadeIn = 0.1f, FadeOut = 0.6f, StartsFull = true,
    };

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
