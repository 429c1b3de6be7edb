/*
 * Grows the firs and the larch from one recipe, Fir, which takes size, tiers, seed and colours;
 * Far has a plainer one with fewer triangles. Both build tiers from the top down, hollow each from
 * below, and only then add the trunk and paint the snow.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>The trees of the snow world. No two tiers of a fir are alike, and snow lies on all of them.</summary>
public static class Firs
{
    static readonly Colour needles = 0x27544A, deepNeedles = 0x173B38, bark = 0x4A3428, snow = 0xEDF3FA;

    public static readonly Sculpt Tall = Fir("fir-tall", height: 6.6f, spread: 1.5f, tiers: 6, seed: 5);
    public static readonly Sculpt Broad = Fir("fir-broad", height: 4.9f, spread: 1.7f, tiers: 4, seed: 11);
    public static readonly Sculpt Young = Fir("fir-young", height: 2.2f, spread: 0.8f, tiers: 3, seed: 23);
    public static readonly Sculpt Seedling = Fir("fir-seedling", height: 0.95f, spread: 0.62f, tiers: 2, seed: 31);

    /// <summary>The winter came so fast that it still has its autumn gold.</summary>
    public static readonly Sculpt Larch = Fir("larch", height: 6.2f, spread: 1.45f, tiers: 5, seed: 41, (0x8A4814, 0xC48A20), snowFrom: 0.85f);

    /// <summary>Stands on the cliffs, where nobody comes near it.</summary>
    public static readonly Sculpt Far = new("fir-far", cell: 0.1f, triangles: 260, s =>
    {
        // From the top down: each tier is cut off below, a little askew.
        for (var tier = 4; tier >= 0; tier--)
        {
            var (y, reach) = (0.5f + tier * 1.12f, 1.6f - tier * 0.26f);
            s.Limb("root", new(0, y, 0), new(0, y + 1.7f + reach * 0.3f, 0), reach, 0.05f, needles).Hard();
            // The block's top is at y + 0.1, so it trims the cone's rim, and it reaches 10 down.
            // Any lower tier that stood already would be lost, and so would the trunk, which
            // therefore comes after the loop.
            s.Box("root", new(0, y - 4.9f, 0), new(4, 5, 4), 0, deepNeedles).Turned(0, tier * 130, 5).Carving().Hard();
        }
        s.Limb("root", new(0, -0.8f, 0), new(0, 1, 0), 0.25f, 0.2f, bark).Hard();
        for (var tier = 0; tier < 5; tier++)
            s.Box("root", new(0, 1.35f + tier * 1.12f, 0), new(3, 0.3f, 3), 0, snow).Turned(0, tier * 100, 6).Painting().Soft(0.12f).OnTop(0.1f);
    });

    static Sculpt Fir(string name, float height, float spread, int tiers, int seed, (Colour, Colour)? colours = null, float snowFrom = 0.42f) =>
        new(name, cell: height * 0.011f, triangles: 750, s =>
    {
        var (low, high) = colours ?? (deepNeedles, needles);
        // Each tree keeps its shape because its seed is fixed. The draws depend on their order, so
        // another tier or bough reshapes what follows.
        var random = new Random(seed);
        float Between(float least, float most) => least + (most - least) * random.NextSingle();

        var lean = new Vector3(Between(-0.04f, 0.04f), 0, Between(-0.04f, 0.04f));
        Vector3 Trunk(float y) => new Vector3(0, y, 0) + lean * y;
        var ground = height * 0.1f;
        // The top tier starts at tiers - 1 and its boughs spring from 1.4 rises above that, which
        // makes tiers + 0.4 and ends exactly at height. For Tall: 5.94 / 6.4 = 0.93.
        var rise = (height - ground) / (tiers + 0.4f);
        // From the top down, because the hollow below each tier would eat the next one.
        for (var tier = tiers - 1; tier >= 0; tier--)
        {
            var y = ground + rise * tier;
            // The added 0.3 keeps the top tier from shrinking to nothing. Tall goes from 1.5 at
            // the bottom to about 0.39, before the random 6 percent.
            var reach = spread * MathF.Pow(1 - tier / (tiers + 0.3f), 0.85f) * Between(0.94f, 1.06f);
            var colour = Colour.Mix(low, high, (tier + 1f) / tiers);
            s.Limb("root", Trunk(y + rise * 0.25f), Trunk(y + rise * 1.35f), reach * 0.42f, reach * 0.08f, colour).Soft(reach * 0.1f);
            var boughs = tier == tiers - 1 ? 5 : 7;
            for (var i = 0; i < boughs; i++)
            {
                // Boughs stray up to 0.18 of a step, about 9 degrees with seven of them. The 31
                // degrees per tier keep them from standing in rows.
                var outward = Vector3.Transform(Vector3.UnitZ, Angles.Rotation(0, (i + Between(-0.18f, 0.18f)) * 360 / boughs + tier * 31));
                var length = reach * Between(0.85f, 1.1f);
                s.Strand("root", Trunk(y + rise * 1.4f), Trunk(y + rise * 0.75f) + outward * length * 0.35f,
                    Trunk(y + rise * Between(0, 0.16f)) + outward * length * 0.86f,
                    reach * 0.1f, reach * 0.27f, colour).Soft(reach * 0.12f);
            }
            s.Ball("root", Trunk(y - rise * 0.6f), 1, low)
                .Squashed(reach * 1.35f, rise * 0.75f, reach * 1.35f).Carving().Soft(reach * 0.08f);
        }
        s.Limb("root", Trunk(-0.3f), Trunk(height * 0.5f), height * 0.032f, height * 0.02f, bark).Hard();
        // The ball is big enough to hold the whole tree, so only OnTop limits the snow. The
        // larch's 0.85 leaves it just the flattest places, and its gold shows.
        s.Ball("root", new(0, height / 2, 0), height, snow).Painting().Soft(0.02f).OnTop(snowFrom);
    });
}
