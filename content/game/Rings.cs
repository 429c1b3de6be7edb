/*
 * Describes the places where the fights of the worlds are tried, each as a Ring with its meetings,
 * the hero's place, its senses and its land. Land is a function, so a ring makes new scene objects
 * whenever it is built, while the ground shapes and sea depths are static and shared between
 * builds. The two rings at sea go through AtSea, which adds air, sun and water round the ground
 * they bring. Static fields are set from top to bottom here, so a value has to stand above those
 * that read it while being set.
 */
using System.Numerics;
using Content.Kelmar;
using Engine;
using Workshop;
using static Content.Relief;

namespace Content;

/// <summary>The ring of each world.</summary>
public static class Rings
{
    /// <summary>
    /// Stands above ShoreDepths and OpenDepths, which pass it on as they are set; below them it
    /// would still be empty at that moment.
    /// </summary>
    static readonly Area water = new(-80, -80, 160, 160);

    /// <summary>
    /// The shapes come from the same height functions as the depths of the sea: Shoal makes both
    /// Shore and ShoreDepths, so ground and water agree about where it is shallow.
    /// </summary>
    public static readonly Land
        Beach = new("ring-beach", size: 160, tile: 40, step: 1, static (x, z) => Dunes(x, z) - 3 * Rise(z, 16, 30), static (_, _) => 0xD8B478),
        Shore = new("ring-shore", size: 160, tile: 40, step: 1, Shoal, static (_, _) => 0xD8B478),
        Burnt = new("ring-burnt", size: 160, tile: 40, step: 1, Dunes, static (x, z) => Colour.Mix(0x3A343C, 0x57505A, 0.5f + 0.5f * Wave(x * 0.3f, z * 0.34f)));

    public static readonly Pattern ShoreDepths = Sea.Depths("ring-shore-depths", water, Shoal), OpenDepths = Sea.Depths("ring-open-depths", water, static (_, _) => -9, size: 16);

    public static Ring Snow { get; } = new()
    {
        Meetings = SnowFighters.All, Middle = FriselLand.At(0.3f, -1), Senses = SnowSenses.WithGoblins, Land = static () =>
        [
            new("Air") { new Air { SkyAbove = 0x5F88D0, SkyBelow = 0xC6CAE8, Glow = 0xFFC8A6, LightFromSky = 0xA3B0DE, LightFromGround = 0xA596AC, FogStart = 9, FogEnd = 112 } },
            new("Sun", angles: new(24, 112, 0)) { new Sun { Colour = 0xFFC795, Strength = 2.9f } },
            new("Land") { new ModelView(FriselLand.Ground) { SharedMaterial = Material.Snow }, new MeshCollider(FriselLand.Ground) },
            new("Woods")
            {
                Fir(Firs.Tall, -7, 7), Fir(Firs.Young, -4.6f, 9), Fir(Firs.Broad, 6, 8), Fir(Firs.Tall, 9, 5), Fir(Firs.Young, 3.4f, 11), Fir(Firs.Tall, 0, 14),
                Fir(Firs.Broad, -9, 2), Fir(Firs.Young, 7, -2), Fir(Rocks.Boulder, -5, 4), Fir(Rocks.Crag, 5, 14),
            },
        ],
    };

    public static Ring Sand { get; } = new()
    {
        Meetings = SeaFighters.Ashore, Middle = default, Senses = SeaSenses.Create, Land = static () =>
        [
            new("Air") { new Air { SkyAbove = 0x3F8FE0, SkyBelow = 0xBFE4F4, Glow = 0xFFF2D8, LightFromGround = 0xB0A48C, FogEnd = 600 } },
            new("Sun", angles: new(42, 112, 0)) { new Sun { Colour = 0xFFF0D4, Strength = 2.3f } },
            new("Land") { new ModelView(Beach) { SharedMaterial = SeaWaters.Sand }, new MeshCollider(Beach) },
        ],
    };

    /// <summary>The hero stands in the water to his shins. Before him it gets deep.</summary>
    public static Ring Surf { get; } = AtSea(SeaFighters.InTheShallows, ShoreDepths, new(20, -0.35f, -22), static () =>
        [new("Land") { new ModelView(Shore) { SharedMaterial = SeaWaters.Sand }, new MeshCollider(Shore) }]);

    public static Ring Waves { get; } = AtSea(SeaFighters.AtSea, OpenDepths, default, static () => []);

    public static Ring Ash { get; } = new()
    {
        Meetings = FireFighters.All, Middle = default, Senses = FireSenses.Create, Land = static () =>
        [
            new("Air") { new Air { SkyAbove = 0x4A2430, SkyBelow = 0xB04A30, Glow = 0xFF8A50, LightFromSky = 0x8A7088, LightFromGround = 0xB06048, FogStart = 12, FogEnd = 160 } },
            new("Sun", angles: new(28, 112, 0)) { new Sun { Colour = 0xFFA070, Strength = 2.4f } },
            new("Land") { new ModelView(Burnt), new MeshCollider(Burnt) },
        ],
    };

    /// <summary>
    /// Has to come after the five rings. Above them it would gather nulls, as they would not be set
    /// yet.
    /// </summary>
    public static IReadOnlyList<Ring> All { get; } = [Snow, Sand, Surf, Waves, Ash];

    /// <summary>
    /// The sun's angles stand here twice, for the light and for the water, and have to be changed
    /// together.
    /// </summary>
    static Ring AtSea(IEnumerable<Meeting> meetings, Pattern depths, Vector3 middle, Func<IEnumerable<SceneObject>> land) => new()
    {
        Meetings = meetings, Middle = middle, Senses = SeaSenses.Create, Land = () =>
        [
            new("Air") { new Air { SkyAbove = 0x3F8FE0, SkyBelow = 0xBFE4F4, Glow = 0xFFF2D8, LightFromGround = 0x6FA0A8, FogEnd = 600 } },
            new("Sun", angles: new(56, -70, 0)) { new Sun { Colour = 0xFFF0D4, Strength = 2.3f } },
            Sea.Shown(depths, water, new(56, -70, 0)),
            .. land(),
        ],
    };

    // The waterline runs through the middle of a tile.
    static float Shoal(float x, float z)
    {
        // Counts from z = -20 towards the open sea. The hero of Surf at z = -22 has seaward = -2,
        // where the slope's share is 0 and -0.35 is left, the same height as in his Middle.
        var seaward = z + 20;
        // Both branches give -0.35 at seaward = 1, so there is no step. Beyond it the ground falls
        // by half a unit per unit: seaward = 5 gives -2.35, and -9 is reached near 18.3. Landward
        // of -2 it climbs by 0.14 per unit and crosses 0 at -4.5.
        return seaward > 1 ? MathF.Max(-0.35f - 0.5f * (seaward - 1), -9) : -0.35f - 0.14f * MathF.Min(seaward + 2, 0) + 0.6f * Dunes(x - 20, seaward) * Rise(seaward, -6, -14);
    }

    static float Dunes(float x, float z) => (0.5f + 0.35f * Wave(x * 0.17f, z * 0.2f)) * Rise(new Vector2(x, z - 2).Length(), 7, 16);

    /// <summary>
    /// The turn is derived from x, so that trees of one model don't look alike: x = 9 gives 450
    /// degrees, which is a quarter turn.
    /// </summary>
    static SceneObject Fir(ModelName model, float x, float z) => new(model.Name, at: FriselLand.At(x, z), yaw: x * 50) { new ModelView(model) };
}
