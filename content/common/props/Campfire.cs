using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content;

/// <summary>A fire that warms what is around it. Its light is never still.</summary>
public sealed class Campfire : Component
{
    const float Strength = 3.5f;

    static readonly Colour stone = 0x6A7282, darkWood = 0x553A28, ember = 0xD63A0C;

    /// <summary>The heart of a fire: tongues of many heights, red at their tips and yellow where they rise from the wood.</summary>
    public static readonly Sculpt Flames = new("camp-flames", cell: 0.025f, triangles: 500, s =>
    {
        s.Strand("root", new(0, 0.2f, 0), new(0.2f, 0.75f, 0.04f), new(-0.07f, 1.32f, 0), 0.21f, 0.015f, ember).Soft(0.05f).Glowing(0.55f);
        for (var i = 0; i < 5; i++)
        {
            var outward = Vector3.Transform(Vector3.UnitZ, Angles.Turn(i * 72));
            s.Strand("root", outward * 0.14f + Vector3.UnitY * 0.16f, outward * 0.42f + Vector3.UnitY * 0.42f,
                outward * 0.2f + Vector3.UnitY * (0.66f + i * 2 % 5 * 0.09f), 0.13f, 0.015f, ember).Soft(0.05f).Glowing(0.55f);
        }
        s.Ball("root", new(0, 0.2f, 0), 0.5f, 0xFF8A1C).Painting().Soft(0.45f).Glowing(0.7f);
        s.Ball("root", new(0, 0.1f, 0), 0.28f, 0xFFC840).Painting().Soft(0.3f).Glowing(0.8f);
    });

    public static readonly Sculpt Fireplace = new("camp-fireplace", cell: 0.03f, triangles: 700, s =>
    {
        for (var i = 0; i < 11; i++)
        {
            var at = Vector3.Transform(new(0, 0.06f, 0.78f), Angles.Turn(i * 32.7f));
            s.Ball("root", at, 0.19f + i % 3 * 0.025f, stone).Squashed(1.1f, 0.85f, 0.95f).Turned(0, i * 47, 10).Hard();
        }
        s.Ball("root", Vector3.Zero, 0.66f, 0x2B2626).Squashed(1, 0.12f, 1).Soft(0.02f);
        for (var i = 0; i < 6; i++)
        {
            var foot = Vector3.Transform(new(0, 0.05f, 0.5f), Angles.Turn(i * 60 + 12));
            s.Limb("root", foot, new(-foot.X * 0.15f, 0.62f, -foot.Z * 0.15f), 0.085f, 0.06f, i % 2 == 0 ? darkWood : 0x2F2420).Hard();
        }
    });

    Lamp? lamp;
    SceneObject? tongues;

    public static SceneObject Cold(Vector3 at) => new("Fireplace", at)
    {
        new ModelView(Fireplace), new CapsuleCollider { Radius = 0.8f, Height = 2, Centre = new(0, 0.5f, 0) },
    };

    public static SceneObject Create(Vector3 at) => new("Campfire", at)
    {
        Cold(default),
        new SceneObject("Light", at: new(0, 1.1f, 0)) { new Lamp { Colour = 0xFF9A4A, Strength = Strength, Reach = 8 } },
        new SceneObject("Tongues") { new ModelView(Flames) { CastsShadow = false } },
        new Campfire(),
        new AudioSource { Clip = ThingSounds.Fire, Loop = true, MinDistance = 4, MaxDistance = 16 },
        new WorldAmbientSound(),
        new SceneObject("Flames", at: new(0, 0.25f, 0), angles: new(-90, 0, 0))
        {
            new Particles
            {
                Rate = 34, From = Source.Ball(0.24f), Cone = 9, Speed = (0.9f, 1.9f), Life = (0.35f, 0.75f), Size = (0.14f, 0.3f),
                Growth = 0.25f,
                Colour = 0xFFA83A, LastColour = 0xE8401A, Glow = 0.7f, FadeIn = 0.2f, FadeOut = 0.6f, StartsFull = true,
            },
        },
        new SceneObject("Sparks", at: new(0, 0.7f, 0), angles: new(-90, 0, 0))
        {
            new Particles
            {
                Rate = 7, From = Source.Ball(0.25f), Cone = 16, Speed = (1, 2.4f), Sway = 0.7f, Life = (0.9f, 2.2f), Size = (0.02f, 0.045f),
                Colour = 0xFFD080, LastColour = 0xFF6A2A, Glow = 0.9f, Hardness = 0.6f,
            },
        },
        new SceneObject("Smoke", at: new(0, 1.4f, 0), angles: new(-90, 0, 0)) { Smoke() },
    };

    /// <summary>It rises along its object's z.</summary>
    public static Particles Smoke() => new()
    {
        Rate = 4, From = Source.Ball(0.2f), Cone = 8, Speed = (0.7f, 1.1f), Wind = new(0.35f, 0.3f, 0.1f), Sway = 0.2f, Life = (3.5f, 6),
        Size = (0.5f, 0.8f),
        Growth = 4, Colour = new(0.62f, 0.6f, 0.68f, 0.16f), FadeIn = 0.3f, FadeOut = 0.7f, StartsFull = true,
    };

    protected override void WhenCreated() => (lamp, tongues) = (Owner.GetBelow<Lamp>(), Owner.Child("Tongues"));

    protected override void EachFrame()
    {
        var now = Time.Now;
        var flicker = 0.86f + 0.09f * MathF.Sin(now * 9.1f) + 0.06f * MathF.Sin(now * 23.3f + 1) + 0.05f * MathF.Sin(now * 3.7f + 2);
        lamp!.Strength = Strength * flicker;
        (tongues!.LocalScale, tongues.LocalRotation) = (new(1, 1.1f * flicker, 1), Angles.Turn(now * 140));
    }
}
