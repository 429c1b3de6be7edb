using Engine;
using Workshop;
using Wyrmbinder;
using static Content.EffectKit;

namespace Content.Skae;

/// <summary>Ysolde's arrows, and what is seen where they strike. An arrow has its tip at the origin and points along z.</summary>
public static class Arrows
{
    public const float BlastRadius = 3;

    public static readonly Colour Feather = 0xE8402C, Fire = 0xFF7420, Smoke = 0x5A4E4C, Splinter = 0xC89858;

    public static readonly Sculpt Plain = new("arrow", cell: 0.006f, triangles: 140, s =>
    {
        Shaft(s);
        s.Limb("root", new(0, 0, -0.09f), default, 0.028f, 0.006f, 0xDDE6F0).Hard().Shining();
    });

    public static readonly Sculpt Explosive = new("explosive-arrow", cell: 0.006f, triangles: 180, s =>
    {
        Shaft(s);
        s.Ball("root", new(0, 0, -0.07f), 0.06f, Fire).Squashed(1, 1, 1.3f).Hard().Glowing(0.9f);
    });

    /// <summary>It sputters at the tip of those that explode.</summary>
    public static SceneObject Fuse() => new("Fuse", at: new(0, 0, -0.05f))
    {
        new Particles { Rate = 24, Life = 0.22f, Size = (0.14f, 0.24f), Glow = 0.6f, Colour = 0xFFC040, LastColour = Fire, Follows = true },
        Motes(Fire, 22, 0.04f, 0.5f, 0.06f, follows: false),
    };

    /// <summary>A ball of fire, and the smoke that it leaves.</summary>
    public static SceneObject Blast(string name, float size) => new(name)
    {
        Puff(Smoke, 1.7f * size, 16, 4.5f * size, 1.7f, gravity: -0.9f),
        new SceneObject("Fire", angles: PropKit.Upwards)
        {
            new Particles
            {
                Speck = Speck.Cloud, Burst = 34, Cone = 100, Speed = (2 * size, 9 * size), Drag = 4, Gravity = -3, Life = (0.25f, 0.65f), Size = (0.6f * size, 1.5f * size),
                Growth = 1.3f, Hardness = 0.08f, Glow = 0.45f, Colour = 0xFFD864, LastColour = 0xD03A10, FadeOut = 0.75f,
            },
        },
        Glow(0xFFC040, 3.4f * size, 0.3f),
        Ring(0xFFC040, 2 * BlastRadius * size, 0.35f),
        Sparks(Fire, 40, 13 * size, 0.09f, 0.8f),
    };

    internal static SkaeEffects Effects() => new()
    {
        Arrow = Shot(Plain, new(), Streak(Glimmers.Light, width: 0.11f, seconds: 0.3f)),
        ExplosiveArrow = Shot(
            Explosive, new() { ArrowType = Arrow.ArrowTypes.Explosive, ArrowExplosionPrefab = Reach() }, Streak(Fire, width: 0.24f, seconds: 0.5f)),
        ArrowEffect = new("Arrow leaves") { Ring(Glimmers.Light, 0.45f, 0.16f) },
        ExplosiveArrowEffect = Blast("Arrow blows up", size: 1),
        RockPuff = new("Arrow on rock") { Flare(Glimmers.Light, 1), Sparks(Glimmers.Gold, 14, 4, 0.06f), Puff(Stones.Dust, 0.6f, 6) },
        GrassPuff = Strike("Arrow in straw", 0xE0C478),
        WoodPuff = Strike("Arrow in wood", Splinter),
        DirtPuff = Strike("Arrow in dirt", 0x6A5240),
        GenericPuff = Strike("Arrow strikes", 0x9A9290),
        ProtectiveBubbleFX = new("Bubble shivers") { Ring(Stones.Rune, 6, 0.6f), Glow(Stones.Rune.WithAlpha(0.4f), 4, 0.5f) },
        ProtectiveBubbleFXSmash = new("Bubble eats") { Flare(Stones.Rune, 1.6f), Sparks(Stones.Rune, 16, 5, seconds: 0.28f) },
        SkaeFakeArrows = [.. Enumerable.Range(0, 3).Select(static _ => Fake())],
    };

    static SceneObject Shot(Sculpt model, Arrow rule, SceneObject streak) => new("Shot")
    {
        new SceneObject("Arrow")
        {
            rule,
            new RigidBody { IsKinematic = true },
            new SphereCollider { Radius = 0.12f, IsTrigger = true },
            // Larger than life, so that it is seen where it sticks.
            new SceneObject("model", at: new(0, 0, 0.15f), scale: new(1.5f))
            {
                new ModelView(model) { IsLookedAt = true, CastsShadow = false }, streak,
            },
        },
    };

    static SceneObject Fake()
    {
        SceneObject model = new("model") { new ModelView(Plain) }, streak = Streak(Glimmers.Light, width: 0.11f, seconds: 0.3f);
        var rule = new SkaeFakeArrow { startSpeed = 170, gfxMdl = model, trailRenderers = [streak.Get<TrailView>()!] };
        return new("Fake arrow", active: false) { rule, model, streak };
    }

    static SceneObject Streak(Colour colour, float width, float seconds) =>
        new("Streak") { new TrailView { Colour = colour, Width = width, Seconds = seconds, Glow = 0.25f } };

    static SceneObject Reach() =>
        new("Explosion", layer: Layers.Volumes) { new RigidBody { IsKinematic = true }, PropKit.Touchable(BlastRadius) };

    static SceneObject Strike(string name, Colour colour) =>
        new(name) { Flare(Glimmers.Light, 0.7f), Puff(colour, 0.7f, 8), Splinters(colour, 8, 3) };

    static void Shaft(Sculptor s)
    {
        s.Limb("root", new(0, 0, -0.82f), new(0, 0, -0.05f), 0.011f, 0.011f, Splinter).Hard();
        s.Limb("root", new(0, 0, -0.78f), new(0, 0, -0.62f), 0.048f, 0.018f, Feather).Squashed(1, 0.25f, 1).Hard();
        s.Limb("root", new(0, 0, -0.78f), new(0, 0, -0.62f), 0.048f, 0.018f, Feather).Squashed(0.25f, 1, 1).Hard();
    }
}
