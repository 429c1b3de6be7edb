/*
 * Builds a fireplace and, on top of it, a burning campfire with light, flames, sound and smoke.
 * Create puts Cold inside itself, so a lit fire and a dead one share the same stones and collider.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content;

/// <summary>A fire that warms what is around it.</summary>
public static class Campfire
{
    static readonly Colour stone = 0x6A7282, darkWood = 0x553A28;

    public static readonly Sculpt Fireplace = new("camp-fireplace", cell: 0.03f, triangles: 700, s =>
    {
        for (var i = 0; i < 11; i++)
        {
            // Eleven steps of 32.7 degrees make 359.7, a closed ring. The radii go 0.19, 0.215,
            // 0.24 and round again.
            var at = Vector3.Transform(new(0, 0.06f, 0.78f), Angles.Turn(i * 32.7f));
            s.Ball("root", at, 0.19f + i % 3 * 0.025f, stone).Squashed(1.1f, 0.85f, 0.95f).Turned(0, i * 47, 10).Hard();
        }
        s.Ball("root", Vector3.Zero, 0.66f, 0x2B2626).Squashed(1, 0.12f, 1).Soft(0.02f);
        for (var i = 0; i < 6; i++)
        {
            var foot = Vector3.Transform(new(0, 0.05f, 0.5f), Angles.Turn(i * 60 + 12));
            // The top lies across the middle from the foot, at 0.15 of its distance: a foot 0.5
            // out has its top 0.075 beyond the centre. So the six logs cross and lean on each
            // other like a tent.
            s.Limb("root", foot, new(-foot.X * 0.15f, 0.62f, -foot.Z * 0.15f), 0.085f, 0.06f, i % 2 == 0 ? darkWood : 0x2F2420).Hard();
        }
    });

    public static SceneObject Cold(Vector3 at) => new("Fireplace", at)
    {
        new ModelView(Fireplace), new CapsuleCollider { Radius = 0.8f, Height = 2, Centre = new(0, 0.5f, 0) },
    };

    /// <summary>
    /// Cold sits at this object's own origin. The smoke's object is turned by -90 about x so that
    /// its z, along which the specks fly, points up.
    /// </summary>
    public static SceneObject Create(Vector3 at) => new("Campfire", at)
    {
        Cold(default),
        Blaze.Warm.Light(new(0, 1.1f, 0), strength: 3.5f, reach: 8),
        Blaze.Warm.Flames(new(0, 0.3f, 0), height: 1.25f, width: 0.6f),
        new AudioSource { Clip = ThingSounds.Fire, Loop = true, MinDistance = 4, MaxDistance = 16 },
        new WorldAmbientSound(),
        new SceneObject("Smoke", at: new(0, 1.4f, 0), angles: new(-90, 0, 0)) { Smoke() },
    };

    /// <summary>It rises along its object's z.</summary>
    public static Particles Smoke() => new()
    {
        Speck = Speck.Cloud, Rate = 4, From = Source.Ball(0.2f), Cone = 8, Speed = (0.7f, 1.1f), Wind = new(0.35f, 0.3f, 0.1f), Sway = 0.2f, Life = (3.5f, 6),
        Size = (0.5f, 0.8f),
        Growth = 4, Colour = new(0.62f, 0.6f, 0.68f, 0.16f), FadeIn = 0.3f, FadeOut = 0.7f, StartsFull = true,
    };
}
