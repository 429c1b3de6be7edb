using Engine;
using static Content.EffectKit;
using static Content.PropKit;

namespace Content;

/// <summary>How things say that they can be tapped, and how they answer. Gold is the colour that is seen on snow, sand and ash.</summary>
public static class Glimmers
{
    public static readonly Colour Gold = 0xFFA010, Light = 0xFFD860;

    /// <summary>Within reach.</summary>
    public static readonly SceneObject Reach = Halo("Reach", radius: 0.55f), ChestReach = Halo("ChestReach", radius: 0.95f);

    public static readonly SceneObject ChestInner = new("ChestInner") { Motes(Gold, 12, 1.1f, 1.1f, 0.26f) };
    public static readonly SceneObject ChestOuter = new("ChestOuter") { Motes(Gold, 5, 1.2f, 2.6f, 0.5f) };

    public static readonly SceneObject Touch = new("Touch") { Ring(Gold, 1.5f, 0.35f), Sparks(Gold, 16, 3.5f), Flare(Light, 0.9f) };

    /// <summary>A warm light, and a circle of sparks that rise from the ground.</summary>
    public static SceneObject Halo(string name, float radius) => new(name)
    {
        new SceneObject("Light", Up(0.25f))
        {
            new Particles
            {
                Burst = 1, Rate = 1.1f, Life = 1.8f, Size = radius * 4, Growth = 0.55f, Colour = Gold.WithAlpha(0.22f), Glow = 0.1f,
                FadeIn = 0.35f, FadeOut = 0.6f, Follows = true,
            },
        },
        new SceneObject("Circle", angles: Upwards)
        {
            new Particles
            {
                Burst = 14, Rate = 60 * radius, From = Source.Ring(radius), Speed = (0.15f, 0.6f), Life = (0.5f, 0.9f),
                Size = (0.045f, 0.075f), Streak = 0.12f, Colour = Gold, LastColour = Light, Hardness = 0.1f, FadeIn = 0.15f, Follows = true,
            },
        },
    };
}
