using Engine;

namespace Content.Skae;

/// <summary>What burns in the beasts of this world: a fire that is hot, or one that is cold.</summary>
public sealed record Flame(Colour Heart, Colour Body, Colour Edge, Colour Smoke)
{
    public static readonly Flame Hot = new(0xFFD870, 0xFF6414, 0xE02808, 0x4A4246), Cold = new(0xE2FBFF, 0x58B8FF, 0x2A4CE0, 0x46527A);

    /// <summary>Tongues that rise from a ball of some size, as long as their object is seen.</summary>
    public SceneObject Tongues(float size, float rate = 26) => new("Tongues", angles: PropKit.Upwards)
    {
        new Particles
        {
            Speck = Speck.Flame, Rate = rate, From = Source.Ball(size * 0.4f), Cone = 10, Speed = (0.5f, 1.3f), Gravity = -1.2f, Sway = 0.3f, Life = (0.25f, 0.5f),
            Size = (size * 0.35f, size * 0.7f), Growth = 0.3f, Streak = 0.2f, Glow = 0.5f, Colour = Body, LastColour = Edge, FadeIn = 0.15f, FadeOut = 0.6f,
        },
    };

    /// <summary>Embers that drift off.</summary>
    public SceneObject Embers(float width, float rate = 9) => new("Embers", angles: PropKit.Upwards)
    {
        new Particles
        {
            Rate = rate, From = Source.Ball(width), Cone = 40, Speed = (0.3f, 1.1f), Gravity = -0.5f, Sway = 0.7f, Life = (0.7f, 1.5f),
            Size = (0.03f, 0.065f), Hardness = 0.7f, Glow = 0.5f, Colour = Heart, LastColour = Edge, FadeOut = 0.4f,
        },
    };

    /// <summary>What rises over the fire.</summary>
    public SceneObject Fumes(float width) => new("Fumes", angles: PropKit.Upwards)
    {
        new Particles
        {
            Speck = Speck.Cloud, Rate = 7, From = Source.Ball(width), Cone = 12, Speed = (0.7f, 1.2f), Sway = 0.4f, Life = (0.9f, 1.7f), Size = (0.16f, 0.3f), Growth = 3,
            Colour = Smoke.WithAlpha(0.34f), FadeIn = 0.3f, FadeOut = 0.6f,
        },
    };

    /// <summary>Somebody goes up in flames, or comes out of them.</summary>
    public SceneObject Blaze(string name, float size) => new(name)
    {
        new SceneObject("Flames", at: new(0, -0.4f * size, 0), angles: PropKit.Upwards)
        {
            new Particles
            {
                Speck = Speck.Flame, Burst = 50, From = Source.Ball(0.4f * size), Cone = 16, Speed = (1 * size, 3.6f * size), Drag = 1.6f, Sway = 0.6f, Life = (0.3f, 0.85f),
                Size = (0.16f * size, 0.42f * size), Growth = 0.3f, Streak = 0.16f, Glow = 0.5f, Colour = Body, LastColour = Edge, FadeOut = 0.5f,
            },
        },
        EffectKit.Glow(Body, 1.4f * size, 0.3f), EffectKit.Sparks(Heart, 34, 3.5f * size, 0.08f, 0.9f),
        EffectKit.Puff(Body.WithAlpha(0.35f), 0.7f * size, 14, 1.1f * size, 1, gravity: -1.6f), EffectKit.Flash(Body, 4 * size),
    };
}
