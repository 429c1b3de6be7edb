using Engine;
using static Content.EffectKit;

namespace Content.Skae;

/// <summary>Forty years of pickles, all at once.</summary>
static class SiegeBlast
{
    static readonly Colour soot = 0x3A3236, fire = 0xFF7A20, oak = 0x8A5428;

    /// <summary>The template of what is seen when the barrel has met the gate.</summary>
    public static SceneObject Create() => new("Gate blows up")
    {
        Flash(0xFFB050, reach: 26),
        Flare(0xFFE0A0, 7, 0.2f),
        // Behind the fire, so that it is what the fire leaves, and no hole in it.
        Puff(soot, 3.4f, 16, 7, 2.8f, gravity: -2.4f),
        new SceneObject("Fire", angles: PropKit.Upwards)
        {
            new Particles
            {
                Speck = Speck.Cloud, Burst = 70, From = Source.Ball(1.2f), Cone = 130, Speed = (4, 17), Drag = 4, Gravity = -5, Life = (0.45f, 1.3f), Size = (1.6f, 4),
                Growth = 1.5f, Hardness = 0.08f, Glow = 0.45f, Colour = 0xFFC850, LastColour = 0xB82C0C, FadeOut = 0.7f,
            },
        },
        Shards(oak, 60, 15, 0.7f, 2),
        Splinters(0xD8A060, 50, 12, 0.2f, 1.6f),
        Sparks(fire, 90, 22, 0.12f, 1.3f),
    };
}
