using System.Numerics;
using Engine;
using Workshop;
using static Content.Placing;
using static Content.Relief;

namespace Content.Kelmar;

/// <summary>What grows and is washed up by rule: palms in groves where the grass begins, shells at the water, corals in it.</summary>
public static class Growth
{
    static readonly Greenery grass = new();
    static Vector2? surf;

    public static readonly Scatter Trees = new("Palms", Apart: 5.4f, static site =>
        Shallows.IsAView(site.Spot.X, site.Spot.Z) ? null : site.FromRim < 0 ? OnTheHills(site) : OnTheShore(site))
    {
        Behind = 24, Clearance = 2.2f, IsOnTheMap = true,
    };

    public static readonly Scatter Undergrowth = new("Undergrowth", Apart: 2.9f, static site =>
    {
        var (fromWays, size, inland) = (site.FromWays, site.Luck.Between(0.7f, 1.4f), site.FromWaters);
        if (site.FromRim < 0.6f || site.Place.Vault != null && site.FromClearings < 14 || fromWays < -0.4f) return null;
        if (fromWays < 0.6f) return site.Chance(0.35f) ? Small(ShoreThings.Pebbles, site.Spot, size) : null;
        var isLow = site.FromClearings < -1.5f;
        if (inland < 6) return site.Chance(0.3f) ? Washed(site, size) : null;
        if (grass.Away(site.Spot.X, site.Spot.Z) > 0.5f) return site.Chance(isLow ? 0.1f : 0.24f) ? Small(site.Luck.Next(4) == 0 ? ShoreThings.Pebbles : Palms.Tuft, site.Spot, size * 0.9f) : null;
        if (!site.Chance(isLow ? 0.25f : 0.62f)) return null;
        return site.Luck.Next(10) switch
        {
            _ when isLow => Small(Palms.Tuft, site.Spot, size * 0.6f),
            < 4 => Small(Palms.Tuft, site.Spot, size),
            < 7 => Small(Palms.Fern, site.Spot, size),
            < 9 when fromWays > 4.5f && site.FromClearings > 4 => Small(Palms.Bush, site.Spot, size * 0.7f),
            _ => Small(ShoreThings.Pebbles, site.Spot, size * 1.4f),
        };
    });

    /// <summary>Under water, as far as one can wade and a little beyond.</summary>
    public static readonly Scatter Reef = new("Reef", Apart: 4.2f, static site =>
    {
        if (site.FromWaters > -1.5f || site.Terrain.Of.Coast!.Inland(site.Spot.X, site.Spot.Z) < -14 || !site.Chance(0.28f)) return null;
        // Somebody meets Kelmar there, and needs all the room that he can get.
        if (Vector2.Distance(site.Spot.Point, surf ??= BaseCamp.Surf.Point) < 11) return null;
        var size = site.Luck.Between(0.6f, 1.1f);
        return site.Luck.Next(6) switch
        {
            < 2 => Covered(site, ShoreThings.Coral, size, tall: 1.3f),
            < 3 => Covered(site, ShoreThings.BrainCoral, size, tall: 0.65f),
            // In a pond it stands like reeds.
            < 5 => site.Terrain.Of.Coast.Inland(site.Spot.X, site.Spot.Z) > 0 ? Small(ShoreThings.Weed, site.Spot, size) : Covered(site, ShoreThings.Weed, size, tall: 1.05f),
            _ => Small(SeaRocks.Stone, site.Spot, size),
        };
    })
    { Wades = true, Behind = 9 };

    /// <summary>Nothing that lives under water sticks out of it.</summary>
    /// <param name="tall">At its full size.</param>
    static SceneObject? Covered(Scatter.Site site, ModelName model, float size, float tall)
    {
        const float Waves = 0.15f, Least = 0.4f;
        var (x, z, terrain) = (site.Spot.X, site.Spot.Z, site.Terrain);
        var room = ((terrain.WaterLevel(x, z) ?? 0) - terrain.Height(x, z) - Waves) / tall;
        return room < Least ? null : Small(model, site.Spot, MathF.Min(size, room));
    }

    static SceneObject Washed(Scatter.Site site, float size) => site.Luck.Next(6) switch
    {
        < 2 => Small(ShoreThings.Shell, site.Spot, size),
        < 3 => Small(ShoreThings.Starfish, site.Spot, size),
        < 4 => Small(ShoreThings.Weed, site.Spot, size * 0.5f),
        _ => Small(ShoreThings.Pebbles, site.Spot, size),
    };

    static SceneObject? OnTheHills(Scatter.Site site)
    {
        if (site.FromRim > -5 || site.FromWaters < 9 || !site.Chance(Grove(site.Spot) * 0.55f + 0.06f) || site.Steepness > 0.8f) return null;
        return Thing(site.FromRim > -12 ? Palms.Tall : Palms.Far, site.Spot, site.Luck.Between(0.85f, 1.4f));
    }

    static SceneObject? OnTheShore(Scatter.Site site)
    {
        if (site.FromRim < 2 || site.FromClearings < 3 || site.FromWays < 2.4f || site.FromWaters < 5) return null;
        var (size, growth) = (site.Luck.Between(0.85f, 1.25f), site.Place.Growth);
        if (site.Chance(growth * (0.2f + 0.8f * Grove(site.Spot))))
            return site.Luck.Next(7) switch
            {
                < 3 => Trunk(Palms.Tall, Seawards(site), size, 0.35f),
                < 5 => Trunk(Palms.Slanting, Seawards(site), size, 0.35f),
                _ => Trunk(Palms.Young, site.Spot, size, 0.3f),
            };
        return site.Chance(0.08f) ? Stony(Hiding(Round(SeaRocks.Boulder, site.Spot, 1.1f, size * 0.8f))) : null;
    }

    /// <summary>They lean towards the light over the water.</summary>
    static Spot Seawards(Scatter.Site site)
    {
        var (coast, spot) = (site.Terrain.Of.Coast!, site.Spot);
        var here = coast.Inland(spot.X, spot.Z);
        var way = new System.Numerics.Vector2(here - coast.Inland(spot.X + 1, spot.Z), here - coast.Inland(spot.X, spot.Z + 1));
        return Spot.Facing(spot.Point, way).Turned(site.Luck.Between(-35, 35)).On(site.Terrain);
    }

    static float Grove(Spot spot) => Rise(Wave(spot.X * 0.1f + 2, spot.Z * 0.11f), -0.35f, 0.45f);
}
