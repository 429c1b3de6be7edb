using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>The few looks that all effects are made of. Each is a child of its effect; sizes are in metres.</summary>
public static class EffectKit
{
    // Particles fly along z: this lets them rise.
    static readonly Vector3 upwards = new(-90, 0, 0);

    /// <summary>A thin ring of light, seen from the front.</summary>
    public static readonly Portrait Circle = new("fx-ring", s => s.Ring("root", default, 0.88f, 0.05f, 0xFFFFFF).Turned(90, 0, 0).Hard().Glowing(1))
    { IsFlat = true, Height = 2, Pixels = (160, 160), ShownAt = 100, Sheet = new("effects") };

    /// <summary>A splinter of ice or stone, white so that each effect can colour it.</summary>
    public static readonly Portrait Shard = new("fx-shard", s => s.Gem("root", default, 0.95f, 0xFFFFFF).Squashed(0.34f, 1, 0.3f).Turned(0, 25, 18).Hard().Shining(0.6f).Glowing(0.25f))
    { IsFlat = true, Height = 2, Pixels = (64, 64), ShownAt = 32, Sheet = new("effects") };

    /// <summary>Something soft flies up and drifts apart: snow, ash, sand, smoke.</summary>
    public static SceneObject Puff(Colour colour, float size = 0.5f, int count = 12, float speed = 1.4f, float seconds = 0.8f, float gravity = 0) =>
        new("Puff", angles: upwards)
        {
            new Particles
            {
                Speck = Speck.Cloud, Burst = count, From = Source.Box(0.7f * size, 0.7f * size, 0), Cone = 85, Speed = (speed * 0.2f, speed), Drag = 2.6f, Gravity = gravity,
                Life = (seconds * 0.45f, seconds), Size = (size * 0.16f, size * 0.6f), Growth = 1.9f, Colour = colour.WithAlpha(colour.A * 0.8f), Hardness = 0.1f, FadeOut = 0.8f,
            },
        };

    /// <summary>Bright lines that fly off in all directions.</summary>
    public static SceneObject Sparks(Colour colour, int count = 20, float speed = 5, float size = 0.045f, float seconds = 0.4f) => new("Sparks")
    {
        new Particles
        {
            Burst = count, Cone = 180, Speed = (speed * 0.35f, speed), Drag = 3.5f, Gravity = 5, Life = (seconds * 0.4f, seconds),
            Size = (size * 0.6f, size), Streak = 0.045f, Glow = 0.25f, Colour = Colour.Mix(colour, Colour.White, 0.3f), LastColour = colour, Hardness = 0.4f,
        },
    };

    /// <summary>A soft light that swells for a moment.</summary>
    public static SceneObject Glow(Colour colour, float size = 0.8f, float seconds = 0.22f) => new("Glow")
    {
        new Particles { Burst = 1, Life = seconds, Size = size, Growth = 1.5f, Glow = 0.4f, Colour = colour, FadeOut = 0.9f },
    };

    /// <summary>What stands around is lit for a moment.</summary>
    public static SceneObject Flash(Colour colour, float reach = 5) => new("Flash") { new Lamp { Colour = colour, Reach = reach }, new Wyrmbinder.FadeLight() };

    /// <summary>Four rays that flare up: the point where steel has met something.</summary>
    public static SceneObject Flare(Colour colour, float size = 1, float seconds = 0.16f) => new("Flare")
    {
        new Particles { Burst = 1, Speck = Speck.Star, Life = seconds, Size = size, Growth = 1.6f, Glow = 0.4f, Colour = Colour.Mix(colour, Colour.White, 0.3f), FadeOut = 0.7f },
    };

    /// <summary>A ring that widens.</summary>
    public static SceneObject Ring(Colour colour, float size = 1.2f, float seconds = 0.3f) => new("Ring")
    {
        new Particles { Burst = 1, Sprite = Circle, Life = seconds, Size = size * 0.25f, Growth = 4, Glow = 0.3f, Colour = colour, FadeOut = 0.8f },
    };

    /// <summary>Sharp pieces that whirl and fall: ice, wood.</summary>
    public static SceneObject Shards(Colour colour, int count = 14, float speed = 4, float size = 0.22f, float seconds = 0.9f)
    {
        var shards = Splinters(colour, count, speed, size, seconds);
        shards.Name = "Shards";
        shards.Get<Particles>()!.Sprite = Shard;
        return shards;
    }

    /// <summary>Small lumps that fall again: snow, sand, drops.</summary>
    public static SceneObject Splinters(Colour colour, int count = 14, float speed = 4, float size = 0.09f, float seconds = 0.9f) => new("Splinters", angles: upwards)
    {
        new Particles
        {
            Speck = Speck.Cloud, Burst = count, Cone = 70, Speed = (speed * 0.4f, speed), Gravity = 10, Life = (seconds * 0.5f, seconds), Size = (size * 0.5f, size * 1.2f),
            Spin = (-400, 400), Hardness = 0.6f, Colour = colour, FadeOut = 0.25f,
        },
    };

    /// <summary>Small lights that rise as long as the effect is seen.</summary>
    public static SceneObject Motes(Colour colour, float rate = 16, float width = 0.7f, float speed = 0.9f, float size = 0.2f, float seconds = 0, bool follows = true) =>
        new("Motes", angles: upwards)
        {
            new Particles
            {
                Rate = rate, Lasts = seconds, From = Source.Box(width, width, 0.2f), Cone = 12, Speed = (speed * 0.5f, speed), Sway = 0.25f, Follows = follows,
                Life = (0.6f, 1.1f), Size = (size * 0.5f, size), Speck = Speck.Star, Glow = 0.3f, Colour = Colour.Mix(colour, Colour.White, 0.15f), LastColour = colour, FadeIn = 0.2f, FadeOut = 0.6f,
            },
        };
}
