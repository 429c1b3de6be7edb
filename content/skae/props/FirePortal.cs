using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>A ring of black stone across the way to the eyrie. As long as fire stands in it, nobody gets through.</summary>
public static class FirePortal
{
    const float Radius = 3.9f, Middle = 2.9f;

    static readonly Colour cold = 0x58B8FF;

    public static readonly Sculpt Ring = new("fire-portal", cell: 0.09f, triangles: 1500, s =>
    {
        for (var i = 0; i < 14; i++)
        {
            var at = Up(Middle) + Vector3.Transform(Up(Radius), Angles.Rotation(0, 0, i * 25.7f));
            s.Box("root", at, new(0.95f, 0.62f, 0.75f + i % 2 * 0.12f), 0.22f, Basalt.Tones[i % 3]).Turned(0, 0, i * 25.7f).Hard();
        }
        s.BothSides((_, x) => s.Strand("root", new(x * 3.6f, -0.6f, 0), new(x * 5.4f, 4, 0), new(x * 3.2f, 8.8f, 0), 0.8f, 0.12f, Basalt.Tones[2]).Soft(0.1f));
    });

    /// <summary>On the stones: hot as long as the fire stands in it, and then cold.</summary>
    public static readonly Sculpt HotRunes = Runes("fire-portal-hot", 0xFF7A30), ColdRunes = Runes("fire-portal-cold", 0x3C90E8);

    /// <summary>What stands in it.</summary>
    public static readonly Sculpt Fire = new("fire-portal-fire", cell: 0.14f, triangles: 260, s =>
        s.Ball("root", default, Radius - 0.2f, 0xFF7A30).Squashed(1, 1, 0.07f).Hard());

    /// <param name="spot">In its middle, looking at who comes.</param>
    public static SceneObject Burning(Spot spot) => new("FirePortal", spot.OnGround(), spot.Yaw, tag: "Rock", layer: WorldCamera.GroundLayer)
    {
        Stones(HotRunes),
        new BoxCollider { Size = new(9, 8, 1), Centre = Up(3) },
        new SceneObject("Fire", Up(Middle)) { new ModelView(Fire) { SharedMaterial = Lava.Swirling, CastsShadow = false } },
        new SceneObject("firePortal_flareGlowFx", Up(Middle))
        {
            new Particles
            {
                Speck = Speck.Flame, Rate = 40, From = Source.Ball(3), Cone = 60, Speed = (0.6f, 2.4f), Life = (0.6f, 1.2f), Size = (0.14f, 0.36f), Glow = 0.9f,
                Colour = 0xFFC060, LastColour = 0xE0401C, FadeIn = 0.1f, FadeOut = 0.5f, StartsFull = true,
            },
        },
        new SceneObject("Light", at: new(0, Middle, 2)) { new Lamp { Colour = 0xFF8A40, Strength = 4, Reach = 16 } },
    };

    /// <summary>Cold, and open.</summary>
    public static SceneObject Closed(Spot spot) => new("FirePortalClosed", spot.OnGround(), spot.Yaw)
    {
        Stones(ColdRunes),
        new SceneObject("Embers", Up(Middle)) { Motes(cold, 5, 3, 0.4f) },
    };

    /// <summary>The template of how the fire goes out.</summary>
    public static SceneObject GoesOut() => new("Fire portal goes out")
    {
        Puff(0x5A4E58, 3, 30, 8, 2.4f), Glow(0xFFC060, 8, 0.5f), EffectKit.Ring(0xFF8A40, 9, 0.7f), Sparks(cold, 50, 9, 0.1f, 1.4f),
    };

    /// <summary>One of the lowest stones of the ring sticks out, and has held the fire in it for a year.</summary>
    public static readonly Sculpt Keystone = new("fire-portal-keystone", cell: 0.04f, triangles: 160, s =>
        s.Box("root", default, new(0.62f, 0.46f, 0.6f), 0.12f, Basalt.Tones[1]).Hard());

    /// <summary>On the keystone.</summary>
    public static readonly Sculpt HotRune = Rune("fire-portal-hot-rune", 0xFFB040), ColdRune = Rune("fire-portal-cold-rune", 0x3C90E8);

    static Sculpt Rune(string name, Colour colour) => new(name, cell: 0.04f, triangles: 40, s =>
        s.Gem("root", new(0, 0, 0.6f), 0.36f, colour).Squashed(1, 1, 0.4f).Hard().Glowing(0.9f));

    /// <summary>Where the keystone is, at the foot of the ring and to the left of who looks at it.</summary>
    public static Mark Foot(Spot portal) => new(new Mark(portal.OnGround(), portal.Yaw)[3, 0.62f, 0.75f], portal.Yaw);

    static Sculpt Runes(string name, Colour colour) => new(name, cell: 0.05f, triangles: 240, s =>
    {
        for (var i = 0; i < 14; i++)
            s.Gem("root", Up(Middle) + Vector3.Transform(Up(Radius), Angles.Rotation(0, 0, i * 25.7f)) + new Vector3(0, 0, 0.82f), i % 2 == 0 ? 0.34f : 0.22f, colour)
                .Squashed(1, 1, 0.4f).Hard().Glowing(0.6f);
    });

    static SceneObject Stones(Sculpt runes) => new("Ring", tag: "Rock", layer: WorldCamera.GroundLayer)
    {
        new SceneObject("Runes") { new ModelView(runes) { CastsShadow = false } },
        new ModelView(Ring) { SharedMaterial = Cinders.Landscape.Stone }, new MeshCollider(Ring),
    };
}
