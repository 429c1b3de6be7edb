/*
 * Builds four snow effects as scene objects, made anew at each call. Their particles have
 * PlaysWhenEnabled off, so enabling one shows nothing until it is told to play. The roots are
 * turned a quarter about x, which swaps y and z: the third size given to Source.Box becomes the
 * height. Lumps sets no turn of its own, because it hangs below Fountain or Wave and inherits
 * theirs.
 */
using Engine;

namespace Content;

/// <summary>Snow that is thrown about by something big.</summary>
public static class SnowBurst
{
    static readonly Colour powder = new(0.96f, 0.98f, 1, 0.6f), lump = 0xE9F0F8;

    /// <summary>The slope begins to tremble.</summary>
    public static SceneObject Trickle() => new("trickle", angles: new(-90, 0, 0))
    {
        new Particles
        {
            // Fed by rate instead of a burst: 220 × 0.9 makes about 198 grains, spread over the
            // whole tremor.
            PlaysWhenEnabled = false, Rate = 220, Lasts = 0.9f, From = Source.Ball(1.1f), Cone = 50, Speed = (1, 3.2f), Gravity = 6, Life = (0.4f, 0.8f),
            Size = (0.03f, 0.09f), Colour = lump, Hardness = 0.6f,
        },
    };

    /// <summary>Something comes out of it.</summary>
    public static SceneObject Fountain() => new("fountain", angles: new(-90, 0, 0))
    {
        new Particles
        {
            PlaysWhenEnabled = false, Speck = Speck.Cloud, Burst = 150, From = Source.Box(1.8f, 1.8f, 0), Cone = 32, Speed = (3, 9), Drag = 1.4f, Gravity = 5, Life = (0.8f, 1.7f),
            Size = (0.5f, 1), Growth = 2.6f, Colour = powder, FadeIn = 0.03f, FadeOut = 0.7f,
        },
        Lumps(burst: 260, cone: 38, speed: (5, 12)),
    };

    /// <summary>It lands again.</summary>
    public static SceneObject Wave() => new("wave", angles: new(-90, 0, 0))
    {
        new Particles
        {
            // Cone 84 against Fountain's 32 sends the powder outwards, and gravity 0.2 instead of
            // 5 keeps it from sinking while it spreads.
            PlaysWhenEnabled = false, Speck = Speck.Cloud, Burst = 150, From = Source.Ring(1.2f), Cone = 84, Speed = (4, 10), Drag = 2.2f, Gravity = 0.2f, Life = (0.7f, 1.5f),
            Size = (0.35f, 0.7f), Growth = 2.8f, Colour = powder, FadeIn = 0.03f, FadeOut = 0.7f,
        },
        Lumps(burst: 160, cone: 70, speed: (3, 7)),
    };

    /// <summary>Thick enough for a fallen giant to vanish in.</summary>
    public static SceneObject Cloud() => new("cloud", at: new(0, 0.7f, 0), angles: new(-90, 0, 0))
    {
        new Particles
        {
            PlaysWhenEnabled = false, Speck = Speck.Cloud, Rate = 90, Lasts = 0.5f, From = Source.Box(3.6f, 3.8f, 1.2f), Cone = 50, Speed = (0.4f, 1.8f), Drag = 0.8f, Life = (0.9f, 1.5f),
            Size = (1.3f, 2.1f), Growth = 1.5f, Colour = powder.WithAlpha(0.8f), FadeIn = 0.12f, FadeOut = 0.6f,
        },
    };

    static SceneObject Lumps(int burst, float cone, Between speed) => new("lumps")
    {
        new Particles
        {
            // Gravity 11 and no drag make the lumps drop out of the slower powder.
            PlaysWhenEnabled = false, Speck = Speck.Cloud, Burst = burst, From = Source.Ball(0.8f), Cone = cone, Speed = speed, Gravity = 11, Life = (0.8f, 1.6f),
            Size = (0.04f, 0.14f), Colour = lump, Hardness = 0.7f, FadeOut = 0.2f,
        },
    };
}
