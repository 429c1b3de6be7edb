using Engine;

namespace Content.Kelmar;

/// <summary>Water where it does not lie still. Sizes are in metres.</summary>
public static class Spray
{
    static readonly Colour foam = 0xECF8FF, water = 0xB4E4FC;
    static readonly System.Numerics.Vector3 up = new(-90, 0, 0);

    /// <summary>Thrown up at once, by something about so large: a column of froth, the drops that it loses, and a ring of foam at its foot.</summary>
    public static Particles Burst(float size) => InPlace(
        new()
        {
            PlaysWhenEnabled = false, Speck = Speck.Cloud, Burst = (int)(14 + 32 * size), From = Source.Ball(0.36f * size), Cone = 12, Gravity = 9,
            Speed = (1 + 0.5f * size, 2 + 2.3f * size), Life = (0.3f + 0.13f * size, 0.6f + 0.27f * size), Size = (0.08f * size, 0.27f * size), Growth = 1.8f, Streak = MathF.Min(0.07f, 0.035f * size),
            Colour = foam.WithAlpha(0.85f), LastColour = water.WithAlpha(0.5f), FadeIn = 0.05f, FadeOut = 0.6f,
        },
        new SceneObject("Drops")
        {
            new Particles
            {
                PlaysWhenEnabled = false, Burst = (int)(10 + 45 * size), From = Source.Ball(0.4f * size), Cone = 32, Gravity = 9, Speed = (1.4f + 0.8f * size, 2.8f + 2.6f * size),
                Life = (0.5f + 0.15f * size, 0.9f + 0.35f * size), Size = (0.015f, 0.025f + 0.008f * size), Streak = 0.04f, Colour = foam.WithAlpha(0.9f), FadeOut = 0.3f, Hardness = 0.3f,
            },
        },
        new SceneObject("Ring")
        {
            new Particles
            {
                PlaysWhenEnabled = false, Speck = Speck.Cloud, Burst = (int)(16 + 26 * size), From = Source.Ring(0.62f * size), Cone = 85, Speed = (0.1f, 0.6f * size), Drag = 2,
                Gravity = 0.4f, Life = (0.6f + 0.2f * size, 1.1f + 0.4f * size), Size = (0.06f * size, 0.15f * size), Growth = 2.2f, Colour = foam.WithAlpha(0.8f), FadeIn = 0.08f, FadeOut = 0.8f,
            },
        });

    /// <summary>Around something that stands in the water, or lies in it.</summary>
    public static Particles Foam(float radius, float rate = 16) => InPlace(new()
    {
        Speck = Speck.Cloud, Rate = rate, From = Source.Ring(radius), Cone = 80, Speed = (0.1f, 0.45f), Gravity = 0.5f, Life = (0.5f, 1), Size = (0.08f, 0.24f), Growth = 1.8f,
        Colour = foam.WithAlpha(0.75f), FadeIn = 0.2f, FadeOut = 0.8f,
    });

    public static SceneObject Place(string name, Particles particles, float x = 0, float y = 0, float z = 0) => new(name, at: new(x, y, z), angles: up) { particles.Owner };

    // What is played with the particles hangs below them.
    static Particles InPlace(Particles particles, params SceneObject[] parts)
    {
        _ = new SceneObject("Spray") { particles, parts };
        return particles;
    }
}
