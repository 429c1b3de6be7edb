/*
 * Makes the small growth and stones that stick out of the snow, with few triangles apiece. Tuft,
 * Sedge and Reeds share the recipe in Blades and differ in colour, height and number, while
 * pebbles, twigs and holly have recipes of their own. Plants are spread without Random: steps of
 * an angle place the parts around the middle, and remainders of the index vary their size.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Frisel.Snow;

namespace Content.Frisel;

/// <summary>What peeps out of the snow. There are thousands of them, so each is a few triangles.</summary>
public static class GroundThings
{
    public static readonly Sculpt Tuft = Blades("tuft", 0xA8905C, height: 0.42f, blades: 6),
        Sedge = Blades("sedge", 0xA8542C, height: 0.55f, blades: 10),
        Reeds = Blades("reeds", 0xB89858, height: 1.3f, blades: 8);

    public static readonly Sculpt Pebbles = new("pebbles", cell: 0.02f, triangles: 54, s =>
    {
        // The first stone has x 0, so it takes the second colour and no turn; the others turn by
        // 90 and -48 degrees. Centres lie just above the ground, so more than half of each stone
        // is buried.
        foreach (var (x, z, radius) in ((float, float, float)[])[(0, 0, 0.15f), (0.3f, 0.14f, 0.08f), (-0.16f, 0.33f, 0.1f)])
            s.Ball("root", new(x, radius * 0.15f, z), radius, x > 0 ? 0x857A7Cu : 0x62687E)
                .Squashed(1.2f, 0.7f, 0.9f).Turned(0, x * 300, 8).Hard();
    });

    /// <summary>A bare red bush.</summary>
    public static readonly Sculpt Twigs = new("twigs", cell: 0.025f, triangles: 130, s =>
    {
        for (var i = 0; i < 6; i++)
        {
            // Steps of 137 degrees, close to the golden angle, keep twigs from lining up. Heights
            // cycle through 0.55, 0.75 and 0.95.
            var (way, height) = (Outwards(i * 137), 0.55f + i % 3 * 0.2f);
            s.Strand("root", way * 0.05f, way * 0.35f + Vector3.UnitY * 0.25f, way * 0.4f + Vector3.UnitY * height, 0.035f, 0.015f,
                0x7A3A34).Hard();
        }
    });

    /// <summary>Evergreen under the snow, and full of berries.</summary>
    public static readonly Sculpt Holly = new("holly", cell: 0.018f, triangles: 520, s =>
    {
        for (var i = 0; i < 16; i++)
            s.Gem("root", Sprig(i * 137, i / 15f) * 0.55f, 0.3f, i % 2 == 0 ? 0x27544Au : 0x34664A, round: 0.015f)
                .Squashed(0.42f, 0.2f, 1).Turned(-12 - 4 * i, i * 137, 0).Hard();
        s.Ball("root", new(0, 0.05f, 0), 0.24f, White).Squashed(1.5f, 0.7f, 1.5f).Hard();
        s.Detail(0.018f, () =>
        {
            for (var i = 0; i < 7; i++) s.Ball("root", Sprig(i * 100 + 60, 0.3f + i * 0.1f) * 0.72f, 0.05f, 0xB8281E).Hard();
        });

        // From up 0 to 1 the distance shrinks from 0.6 to 0.18 while the height grows from 0.22 to
        // 0.82, which gives a dome. Leaves scale it by 0.55 and berries by 0.72, so the berries
        // sit outside the leaves.
        static Vector3 Sprig(float degrees, float up) => Outwards(degrees) * (0.6f - 0.42f * up) + Vector3.UnitY * (0.22f + 0.6f * up);
    });

    /// <summary>
    /// Cell size, tip radius and part of the spread follow the height, so tall reeds get coarser
    /// cells than a tuft.
    /// </summary>
    static Sculpt Blades(string name, Colour colour, float height, int blades) => new(name, cell: height * 0.03f, triangles: blades * 8, s =>
    {
        for (var i = 0; i < blades; i++)
        {
            var (way, shade) = (Outwards(i * 137), Colour.Mix(colour, 0x6A6448, i % 3 * 0.3f));
            var tip = way * (0.1f + i % 3 * 0.09f + height * 0.1f) + Vector3.UnitY * height * (1 - i % 3 * 0.2f);
            s.Limb("root", way * 0.07f - Vector3.UnitY * 0.05f, tip, 0.028f, height * 0.014f, shade).Hard();
        }
    });
}
