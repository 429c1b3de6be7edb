/*
 * Builds an island in the sea, with a pond, fishing spots and a ring of walls in the water. Height
 * is the one source of its shape: the ground, the sea's depths, the colours of the pond and the
 * hero's place are derived from it. Coast gives the distance of the shoreline from the middle by
 * direction, and both Height and OffShore measure from there. With puts the pieces into a
 * SeaStage, with or without a story.
 */
using System.Numerics;
using Content.Kelmar;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Relief;

namespace Content;

/// <summary>A sandy island with a pond, on which the makers try what the sea world has. The hero looks out to sea.</summary>
public static class ShoreYard
{
    const float PondLevel = 1.15f, PondRadius = 8;

    static readonly Area area = new(-80, -80, 160, 160);
    /// <summary>
    /// Set before Pond and PondFoam, because OnThePond copies it into their Middle while these
    /// fields are being set.
    /// </summary>
    static readonly Vector2 pond = new(-12, 14);
    static readonly Vector3 sun = new(48, -125, 0);

    public static readonly Land Ground = new("shore", size: 160, tile: 40, step: 1, Height,
        static (x, z) => Colour.Mix(0xB8935A, 0x4A7A34, Rise(Height(x, z), 1.7f, 2.6f)));
    public static readonly Pattern Depths = Sea.Depths("shore-depths", area, Height);
    public static readonly Land Pond = OnThePond("shore-pond", PondLevel, static depth => Colour.Mix(0x24907C, 0x0A5460, depth / 0.7f));
    /// <summary>
    /// Lies 0.02 above the water so that the two surfaces don't share a plane.
    /// </summary>
    public static readonly Land PondFoam = OnThePond("shore-foam", PondLevel + 0.02f, static depth => Colour.Mix(Colour.White, 0x707070, depth / 0.3f));

    public static IEnumerable<SceneObject> With(Story? story) => SeaStage.At(new(0, Height(0, 26), 26), story: story).Around(
    [
        new("Texts") { new SeaTexts() },
        new("Air") { new Air { SkyAbove = 0x3F8FE0, SkyBelow = 0xBFE4F4, Glow = 0xFFF2D8, LightFromGround = 0xB0A48C, FogEnd = 600 } },
        Daylight.Create(sun, 0xFFF0D4, strength: 2.2f, forBeasts: 0xFFF0D4),
        new("Land", tag: "Sand", layer: WorldCamera.GroundLayer) { new ModelView(Ground) { SharedMaterial = SeaWaters.Sand }, new MeshCollider(Ground) },
        new("Pond") { new ModelView(Pond) { SharedMaterial = SeaWaters.River, CastsShadow = false } },
        new("Foam") { new ModelView(PondFoam) { SharedMaterial = SeaWaters.Foam, CastsShadow = false } },
        Sea.Shown(Depths, area, sun),
        FishingSpots.Pond("Shore_Pond", new(pond.X + 4.5f, 1.6f, pond.Y), yaw: -90, PondLevel),
        FishingSpots.Shallows("Shore_Shallows", OffShore(8, 5.3f, 0.85f), yaw: 8),
        FishingSpots.Deep("Shore_Deep", OffShore(-28, 5.3f, 0.85f), yaw: -28),
        new("Too deep to wade") { Enumerable.Range(0, 36).Select(static i => Wall(i * 10)) },
        new("Teleporter") { new Teleporter(), new SceneObject("TP_BaseCamp", at: new(0, Height(0, 26), 26)) },
        new("Habitats", tag: "Habitats") { new HabitatsManager(), Zone() },
    ]);

    static float Height(float x, float z)
    {
        // Positive on land, negative in the sea. Atan2 takes x first, so angle 0 points along z,
        // as yaw does.
        var inland = Coast(MathF.Atan2(x, z)) - MathF.Sqrt(x * x + z * z);
        // Ten units out the ground is at -1.3 - 0.45 = -1.75, and between 32 and 33 units out it
        // meets the floor of -9.
        if (inland < 0) return MathF.Max(-9, inland * 0.13f - inland * inland / 220);
        var dunes = Rise(z, 4, -12) * Rise(inland, 4, 16) * (2.2f + MathF.Sin(x * 0.21f) + MathF.Sin(z * 0.27f + x * 0.1f));
        // The land starts at 0 on the coast and levels off towards 1.4; four units inland it has
        // about 0.88. Where Rise gives 1 the pond takes 0.95 away, which leaves about 0.45 without
        // dunes, or 0.7 of water below PondLevel.
        return 1.4f * (1 - MathF.Exp(-inland / 4)) + dunes - 0.95f * Rise(Vector2.Distance(new(x, z), pond), PondRadius + 1, PondRadius - 4);
    }

    /// <summary>
    /// Stays between 31 and 37. The factors 3 and 7 have to be whole numbers, or the coast would
    /// have a step where Atan2 jumps from pi to -pi.
    /// </summary>
    static float Coast(float radians) => 34 + 2 * MathF.Sin(3 * radians) + MathF.Sin(7 * radians);

    static Vector3 OffShore(float degrees, float metres, float height) => PropKit.Around(degrees, Coast(float.DegreesToRadians(degrees)) + metres, height);

    /// <summary>
    /// There are 36 of them, ten degrees apart. At the largest radius, 37 + 10, that is about 8.2
    /// units from one to the next, so boxes 10 wide overlap; fewer or narrower ones would leave
    /// gaps.
    /// </summary>
    static SceneObject Wall(float degrees) => new("Wall", OffShore(degrees, 10, 0), degrees) { new BoxCollider { Size = new(10, 8, 3) } };

    /// <summary>
    /// The surface is flat at its level, but the depth is counted from PondLevel for the foam too.
    /// Where the ground rises above the water, byDepth gets a negative number.
    /// </summary>
    static Land OnThePond(string name, float level, Func<float, Colour> byDepth) =>
        new(name, size: 20, tile: 20, step: 0.5f, (_, _) => level, (x, z) => byDepth(PondLevel - Height(x, z)))
        {
            Middle = pond, Reaches = static (x, z) => Vector2.Distance(new(x, z), pond) < PondRadius,
        };

    static SceneObject Zone()
    {
        var surf = new HabitatAudio { Ambient = WaterSounds.Surf.Name };
        return new("Shore")
        {
            new Habitat { Audio = surf, fogColor = 0xBFE4F4, viewDistance = 600 },
            surf,
            new SceneObject("Volume", layer: Layers.Volumes) { new HabitatTrigger(), new BoxCollider { Size = new(area.Width), IsTrigger = true } },
        };
    }

    /// <summary>Only a world gets the texts of that world by itself.</summary>
    sealed class SeaTexts : Component
    {
        protected override void WhenStarted() => LocalizationsManager.Instance.ParseLocalizationXML(WyrmbinderDataLoader.Instance.localizationsKelmar);
    }
}
