/*
 * Decides what, if anything, stands at a candidate site on burnt ground. Each Scatter rule takes a
 * site and answers with an object, or with null to leave it empty. Trees sends sites with a
 * negative FromRim to OnTheHeights and the others to Below; Undergrowth picks its small things
 * itself. Both use the same Patch wave, so thickets and litter gather in the same spots.
 */
using Engine;
using Workshop;
using static Content.Placing;
using static Content.Relief;

namespace Content.Skae;

/// <summary>What stands and lies about on burnt ground by rule: dead trees, pillars of basalt, and what an army has lost.</summary>
static class Burnt
{
    public static readonly Scatter Trees = new("Burnt wood", Apart: 5.6f, static site => site.FromRim < 0 ? OnTheHeights(site) : Below(site))
    {
        Behind = 20, Clearance = 2.6f, IsOnTheMap = true,
    };

    /// <summary>So that open ground is never blank.</summary>
    public static readonly Scatter Undergrowth = new("Ashes", Apart: 2.9f, static site =>
    {
        var (fromWays, size) = (site.FromWays, site.Luck.Between(0.7f, 1.4f));
        // FromWays goes below zero on a way: under -0.4 it stays bare, and from there to 0.7 only
        // pebbles may lie.
        if (site.FromRim < 0.6f || fromWays < -0.4f) return null;
        if (fromWays < 0.7f) return site.Chance(0.5f) ? Small(CinderThings.Pebbles, site.Spot, size) : null;
        // Further out the chance follows Patch, from 0.2 between patches to 0.55 in the middle of
        // one.
        if (!site.Chance(fromWays < 4 || site.FromRim < 3 ? 0.5f : 0.2f + 0.35f * Patch(site.Spot))) return null;
        // Where one fights or talks, nothing is higher than an ankle.
        if (site.FromClearings < -1.5f) return Small(site.Chance(0.3f) ? CinderThings.Coals : CinderThings.Pebbles, site.Spot, size * 0.7f);
        // An 8 gives something the army lost, but where its guard fails it drops to the last arm
        // and becomes pebbles.
        return site.Luck.Next(12) switch
        {
            < 5 => Small(CinderThings.Tuft, site.Spot, size * 1.2f),
            < 7 => Small(CinderThings.Coals, site.Spot, size * 1.2f),
            < 8 => Small(CinderThings.Bones, site.Spot, size),
            < 9 when fromWays > 2 && site.FromClearings > 0.5f && site.Place.Growth > 0.2f => Small(Lost(site), site.Spot, size * 0.8f),
            _ => Small(CinderThings.Pebbles, site.Spot, size * 1.6f),
        };
    });

    /// <summary>They keep together: from 0 between them to 1 in their middle.</summary>
    static float Patch(Spot spot) => Rise(Wave(spot.X * 0.1f + 1, spot.Z * 0.11f), -0.3f, 0.5f);

    static Sculpt Lost(Scatter.Site site) => site.Luck.Next(3) switch { 0 => WarThings.Sword, 1 => WarThings.Spears, _ => WarThings.Kite };

    static SceneObject? OnTheHeights(Scatter.Site site)
    {
        // With the 2.2 asked for in Below, this keeps the band from -6 to 2.2 free of Trees.
        if (site.FromRim > -6 || site.Steepness > 0.8f || !site.Chance(0.04f + 0.14f * Patch(site.Spot))) return null;
        return site.Chance(0.4f) ? Basalt.Stony(Thing(Basalt.Columns, site.Spot, site.Luck.Between(1, 2.2f), above: -0.6f))
            : Thing(CinderThings.Snag, site.Spot, site.Luck.Between(1.4f, 2.2f));
    }

    static SceneObject? Below(Scatter.Site site)
    {
        // The edge of a clearing belongs to those who live there.
        if (site.FromRim < 2.2f || site.FromClearings < 3.5f || site.FromWays < 2.4f) return null;
        var (spot, size) = (site.Spot, site.Luck.Between(0.8f, 1.4f));
        // In the middle of a patch, Growth 0.5 gives 0.5 * 0.8 = 0.4. Growth 0 gives no chance,
        // which leaves only the stones below.
        if (site.Chance(site.Place.Growth * (0.2f + 0.6f * Patch(spot))))
            return site.Luck.Next(5) switch
            {
                0 => Trunk(CinderThings.Tree, spot, size, 0.5f),
                1 => Trunk(CinderThings.Snag, spot, size, 0.3f),
                2 => Firm(Trunk(WarThings.Shield, spot, size, 0.8f)),
                3 => Firm(Trunk(WarThings.Wheel, spot, size, 0.6f)),
                _ => Trunk(WarThings.Standard, spot, size * 0.8f, 0.15f),
            };
        if (!site.Chance(0.2f)) return null;
        return site.Luck.Next(5) switch
        {
            < 2 => Basalt.Solid(Basalt.Boulder, spot, size * 0.8f, above: -0.15f),
            < 3 => Basalt.Stony(Round(Basalt.Columns, spot, 1.1f, size * 0.7f)),
            _ => Basalt.LowStone(spot, size * 1.2f),
        };
    }
}
