using Engine;
using Workshop;
using static Content.Placing;
using static Content.Relief;

namespace Content.Frisel;

/// <summary>What grows in Rimewold grows by rule: never on a road, thick below the cliffs, thin where the wind blows.</summary>
public static class Woods
{
    public static readonly Scatter Trees = new("Woods", Apart: 4.8f,
        static site => site.FromRim < 0 ? OnTheHeights(site) : InTheValley(site))
    {
        Behind = 22,
        Clearance = 2.6f,
        IsOnTheMap = true,
    };

    /// <summary>So that open snow is never blank.</summary>
    public static readonly Scatter Undergrowth = new("Undergrowth", Apart: 2.7f, static site =>
    {
        var (fromWays, size) = (site.FromWays, site.Luck.Between(0.7f, 1.4f));
        if (site.FromRim < 0.6f || site.Place.Vault != null || fromWays < -0.4f) return null;
        if (fromWays < 0.7f) return site.Chance(0.6f) ? Small(GroundThings.Pebbles, site.Spot, size) : null;
        var thicket = Grove(site.Spot.Moved(30, 0));
        if (!site.Chance(fromWays < 4 || site.FromRim < 3 ? 0.5f : 0.14f + 0.4f * thicket)) return null;
        // Where one fights or talks, nothing is higher than an ankle.
        if (site.FromClearings < -1.5f)
            return IsSwept(site.Spot) ? null : Small(size < 1.15f ? GroundThings.Tuft : GroundThings.Pebbles, site.Spot, size * 0.7f);
        var isRoomy = fromWays > 2 && site.FromClearings > 0;
        return site.Luck.Next(12) switch
        {
            < 5 => Small(GroundThings.Tuft, site.Spot, size),
            < 7 => Small(GroundThings.Sedge, site.Spot, size),
            < 8 when isRoomy => Small(GroundThings.Twigs, site.Spot, size * 0.7f),
            // On the heights only frostberries grow, so that nobody tries to pick these.
            < 10 when isRoomy && site.FromRim < 8 && site.Place.Growth > 0.1f => Small(GroundThings.Holly, site.Spot, size * 1.2f),
            < 11 when isRoomy => Small(Firs.Seedling, site.Spot, size * 0.8f),
            _ => Small(GroundThings.Pebbles, site.Spot, size * 1.5f),
        };
    });

    static bool IsSwept(Spot spot) =>
        Array.Exists(Rimewold.Terrain.PlaceAt(spot.X, spot.Z).Bare, bare => bare.Where.Away(spot.X, spot.Z, 1) < 1);

    /// <summary>Larches keep together, and out of the deep wood.</summary>
    static Sculpt TallTree(Scatter.Site site) =>
        site.Chance(Rise(Wave(site.Spot.X * 0.08f, site.Spot.Z * 0.09f + 2), -0.1f, 0.6f) * (0.95f - site.Place.Growth)) ? Firs.Larch : Firs.Tall;

    /// <summary>Firs stand in groves: from 0 between them to 1 in their middle.</summary>
    static float Grove(Spot spot) => Rise(Wave(spot.X * 0.11f + 2, spot.Z * 0.1f), -0.35f, 0.45f);

    static SceneObject? OnTheHeights(Scatter.Site site)
    {
        if (site.FromRim > -6.5f || !site.Chance(Grove(site.Spot) * (0.08f + 0.6f * site.Place.Growth)) || site.Steepness > 0.7f)
            return null;
        var size = site.Luck.Between(0.9f, 1.6f);
        return Thing(site.FromRim > -15 ? TallTree(site) : Firs.Far, site.Spot, size);
    }

    static SceneObject? InTheValley(Scatter.Site site)
    {
        // The edge of a clearing belongs to those who live there.
        if (site.FromRim < 2.4f || site.FromClearings < 4 || site.FromWays < 2.2f) return null;
        var (spot, size, kind, growth) = (site.Spot, site.Luck.Between(0.8f, 1.5f), site.Luck.Next(8), site.Place.Growth);
        if (site.FromWays > 3.6f && site.Chance(growth * (0.25f + 0.9f * Grove(spot) + (site.FromRim < 7 ? 0.3f : 0))))
            return kind switch
            {
                // Boughs reach down to the snow, so he is stopped among their tips and not at the trunk.
                // A great tree beside a way would be all that is seen from there.
                _ when site.FromWays < 5.2f => Trunk(Firs.Young, spot, size * 1.2f, 0.5f),
                < 4 => Trunk(TallTree(site), spot, size * (0.85f + 0.6f * growth), 1),
                < 7 => Trunk(Firs.Broad, spot, size, 1.15f),
                _ => Trunk(Firs.Young, spot, size, 0.5f),
            };
        if (!site.Chance(0.16f)) return null;
        return kind switch
        {
            < 2 => Solid(Rocks.Boulder, spot, size * 0.85f, above: -0.15f),
            < 5 => Solid(Rocks.Stone, spot, size * 1.2f),
            _ => Trunk(Firs.Young, spot, size * 0.8f, 0.5f),
        };
    }
}
