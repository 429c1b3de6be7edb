using Engine;

namespace Content.Kelmar;

/// <summary>Water where it does not lie still. Sizes are in metres.</summary>
public static class Spray
{
    static readonly Colour foam = 0xF0FAFF, water = 0xBFEBFF;
    static readonly System.Numerics.Vector3 up = new(-90, 0, 0);

    /// <summary>Thrown up at once, by something about so large.</summary>
    public static Particles Burst(float size) => new()
    {
        PlaysWhenEnabled = false, Burst = (int)(8 + 75 * size), From = Source.Ring(0.4f * size), Cone = 28, Speed = (1.2f + 0.6f * size, 2.6f + 2.2f * size), Gravity = 9,
        Life = (0.4f + 0.15f * size, 0.8f + 0.3f * size), Size = (0.03f + 0.015f * size, 0.08f + 0.045f * size), Growth = 1.2f, Streak = 0.03f,
        Colour = foam.WithAlpha(0.85f), LastColour = water.WithAlpha(0.5f), FadeOut = 0.6f, Hardness = 0.6f,
    };

    /// <summary>Around something that stands in the water, or lies in it.</summary>
    public static Particles Foam(float radius, float rate = 16) => new()
    {
        Rate = rate, From = Source.Ring(radius), Cone = 80, Speed = (0.1f, 0.45f), Gravity = 0.9f, Life = (0.5f, 1), Size = (0.08f, 0.22f), Growth = 1.5f,
        Colour = foam.WithAlpha(0.7f), FadeIn = 0.2f, FadeOut = 0.8f, Hardness = 0.12f,
    };

    public static SceneObject Place(string name, Particles particles, float x = 0, float y = 0, float z = 0) => new(name, at: new(x, y, z), angles: up) { particles };
}
