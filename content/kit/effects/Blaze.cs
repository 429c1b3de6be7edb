using System.Numerics;
using Engine;

namespace Content;

/// <summary>Whatever burns where it stands, in the colour of its flames and in that of their tips.</summary>
public sealed record Blaze(Colour Body, Colour Tips)
{
    static readonly Vector3 upwards = new(-90, 0, 0);

    public static readonly Blaze Warm = new(0xFF7C1C, 0xE0300C), Cold = new(0x50B0FF, 0x2C5CF0);

    /// <summary>Tongues that lick up, taper and vanish, and a few embers over them.</summary>
    /// <param name="height">In metres.</param>
    /// <param name="width">Of its bed.</param>
    public SceneObject Flames(Vector3 at, float height, float width) => new("Flames", at, angles: upwards)
    {
        new Particles
        {
            Speck = Speck.Flame, Rate = 22, From = Source.Ball(width / 2), Cone = 8, Speed = (0.4f * height, 1.1f * height), Life = (0.4f, 0.8f),
            Size = (0.24f * height, 0.42f * height), Growth = 0.35f, Streak = 0.3f, Sway = 0.12f * height, Colour = Body.WithAlpha(0.85f), LastColour = Tips, Glow = 0.55f,
            FadeIn = 0.25f, FadeOut = 0.5f, StartsFull = true,
        },
        new SceneObject("Embers", at: new(0, 0, 0.6f * height))
        {
            new Particles
            {
                Speck = Speck.Flame, Rate = 5, From = Source.Ball(width / 2), Cone = 16, Speed = (0.8f, 1.9f), Sway = 0.7f, Life = (0.7f, 1.7f), Size = (0.02f, 0.045f),
                Streak = 0.03f, Colour = Body, LastColour = Tips, Glow = 0.8f, Hardness = 0.3f,
            },
        },
    };

    /// <summary>What it throws on all around, never still.</summary>
    public SceneObject Light(Vector3 at, float strength, float reach) => new("Light", at)
    {
        new Lamp { Colour = Colour.Mix(Body, Colour.White, 0.25f), Strength = strength, Reach = reach }, new Flicker(),
    };

    sealed class Flicker : Component
    {
        float strength;

        protected override void WhenCreated() => strength = Need<Lamp>().Strength;

        protected override void EachFrame()
        {
            var now = Time.Now + Owner.Position.X;
            Need<Lamp>().Strength = strength * (0.86f + 0.09f * MathF.Sin(now * 9.1f) + 0.06f * MathF.Sin(now * 23.3f + 1) + 0.05f * MathF.Sin(now * 3.7f + 2));
        }
    }
}
