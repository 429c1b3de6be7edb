/*
 * Models the plants of a shore as static sculpts that share nothing but the palette at the top.
 * Five palms come from Palm, which turns height, lean, frond count and seed into a trunk and a
 * crown, and three flowers come from Flower, which takes two colours. The far palm, the bush, the
 * fern and the grass have callbacks of their own. Flattened leaves take the same yaw for their
 * place and for their turn, so that they point away from the axis they stand round.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>What grows in the Shallows.</summary>
public static class Palms
{
    static readonly Colour bark = 0x9A7450, ring = 0x7C5A3C, frond = 0x5AA03C, deepFrond = 0x2E7440, dryFrond = 0xC49A50, nut = 0x6E4426, leaf = 0x3E9048, deepLeaf = 0x1E6444;

    /// <summary>They lean along z, as everything does that grows by the sea.</summary>
    public static readonly Sculpt Tall = Palm("palm-tall", height: 6.4f, lean: 1.5f, fronds: 9, seed: 3);
    public static readonly Sculpt Slanting = Palm("palm-slanting", height: 5.2f, lean: 3.4f, fronds: 8, seed: 5);
    public static readonly Sculpt Young = Palm("palm-young", height: 2.3f, lean: 0.3f, fronds: 7, seed: 9);

    /// <summary>So low over the sand that one could sit on it.</summary>
    public static readonly Sculpt Lying = Palm("palm-lying", height: 2.6f, lean: 6.2f, fronds: 9, seed: 12);

    /// <summary>It died long ago, and has not noticed.</summary>
    public static readonly Sculpt Dry = Palm("palm-dry", height: 5.6f, lean: 0.8f, fronds: 6, seed: 21, isDry: true);

    /// <summary>Stands on the hills, where nobody comes near it.</summary>
    public static readonly Sculpt Far = new("palm-far", cell: 0.16f, triangles: 110, s =>
    {
        s.Limb("root", Up(-0.6f), new(0, 5.4f, 0.8f), 0.22f, 0.16f, bark).Hard();
        for (var i = 0; i < 6; i++)
            s.Ball("root", new Vector3(0, 5.5f, 0.8f) + Around(i * 60, 1.35f, -0.1f), 1.5f, i % 2 == 0 ? frond : deepFrond).Squashed(0.42f, 0.17f, 1).Turned(24, i * 60, 0).Hard();
    });

    /// <summary>Long leaves that rise and bow around a few that stand, and red flowers above them.</summary>
    public static readonly Sculpt Bush = new("jungle-bush", cell: 0.045f, triangles: 340, s =>
    {
        for (var i = 0; i < 7; i++)
        {
            var (yaw, colour) = (i * 51.4f, i % 2 == 0 ? leaf : frond);
            // Two balls make one bowed leaf: the inner is pitched up by 50 or 60 degrees, the
            // outer tips down by 14, and the common yaw keeps them in line. Seven steps of 51.4
            // come to 359.8, so the ring closes.
            s.Ball("root", Around(yaw, 0.3f, 0.33f), 0.47f, colour).Squashed(0.34f, 0.11f, 1).Turned(-50 - i % 2 * 10, yaw, 0).Hard();
            s.Ball("root", Around(yaw, 0.85f, 0.6f + i % 2 * 0.1f), 0.44f, colour).Squashed(0.36f, 0.11f, 1).Turned(14, yaw, 0).Hard();
        }
        for (var i = 0; i < 4; i++) s.Ball("root", Around(i * 90 + 25, 0.3f, 0.56f + i % 2 * 0.1f), 0.66f, i % 2 == 0 ? frond : 0x78B848).Squashed(0.22f, 0.09f, 1).Turned(-64, i * 90 + 25, 0).Hard();
        // Stems and petals are only 0.035 to 0.07 thick, so Detail gets 0.035 here against the
        // sculpt's cell of 0.045.
        s.Detail(0.035f, () =>
        {
            foreach (var (yaw, away, high) in ((int, float, float)[])[(70, 0.3f, 1.3f), (200, 0.36f, 1.1f), (310, 0.22f, 1.5f)])
            {
                var top = Around(yaw, away, high);
                s.Limb("root", default, top, 0.045f, 0.035f, leaf).Hard();
                for (var i = 0; i < 5; i++) s.Limb("root", top, top + Around(i * 72 + yaw, 0.17f, 0.12f), 0.05f, 0.07f, 0xF0503C).Hard();
                s.Ball("root", top + Up(0.1f), 0.075f, 0xFFD040).Hard();
            }
        });
    });

    public static readonly Sculpt Fern = new("shore-fern", cell: 0.03f, triangles: 110, s =>
    {
        for (var i = 0; i < 7; i++)
            s.Gem("root", Around(i * 51, 0.34f, 0.26f), 0.55f, i % 2 == 0 ? frond : leaf).Squashed(0.26f, 0.14f, 1).Turned(-30 - i % 2 * 14, i * 51, 0).Hard();
    });

    /// <summary>Beach grass.</summary>
    public static readonly Sculpt Tuft = new("shore-tuft", cell: 0.018f, triangles: 56, s =>
    {
        // Steps of 137 degrees scatter the blades: the first four stand at 0, 137, 274 and 51. The
        // further a tip leans out, the lower it ends, from 0.16 out and 0.55 high to 0.36 out and
        // 0.33 high. The u makes the conditional a uint; two plain literals would give an int,
        // which C# does not convert to uint implicitly at run time.
        for (var i = 0; i < 7; i++)
            s.Limb("root", Around(i * 137, 0.07f, -0.05f), Around(i * 137, 0.16f + i % 3 * 0.1f, 0.55f - i % 3 * 0.11f), 0.028f, 0.01f, i % 2 == 0 ? 0x9CB058u : 0xC4BC6C).Hard();
    });

    /// <summary>It opens at a tap, further down the tale; the hill is full of them.</summary>
    public static readonly Sculpt GiantFlower = new("giant-flower", cell: 0.09f, triangles: 700, s => Flower(s, 0xF0587C, 0xFFD040)),
        BlueFlower = new("giant-flower-blue", cell: 0.09f, triangles: 700, s => Flower(s, 0x6A78F0, 0xFFF0A0)),
        WhiteFlower = new("giant-flower-white", cell: 0.09f, triangles: 700, s => Flower(s, 0xFFF0E8, 0xFF9838));

    /// <summary>
    /// Petals and heart repeat the place of the stem's upper end, x = 0 and z = 0.4, a little above
    /// its 3.4. Whoever moves the end of the stem has to move them too.
    /// </summary>
    static void Flower(Sculptor s, Colour petal, Colour heart)
    {
        s.Strand("root", Up(-0.4f), new(0.2f, 1.8f, 0), new(0, 3.4f, 0.4f), 0.22f, 0.15f, leaf).Hard();
        for (var i = 0; i < 3; i++) s.Ball("root", Around(i * 120 + 20, 0.8f, 0.6f + i * 0.25f), 0.95f, deepLeaf).Squashed(0.45f, 0.13f, 1).Turned(-28, i * 120 + 20, 0).Hard();
        for (var i = 0; i < 7; i++)
            s.Ball("root", new Vector3(0, 3.6f, 0.4f) + Around(i * 51.4f, 0.95f, 0.12f), 1, petal).Squashed(0.52f, 0.16f, 1).Turned(-20, i * 51.4f, 0).Hard();
        s.Ball("root", new(0, 3.65f, 0.4f), 0.52f, heart).Squashed(1, 0.6f, 1).Hard().Glowing(0.2f);
    }

    /// <summary>
    /// The trunk's end, top, carries the whole crown, so height and lean move the leaves and nuts
    /// along with it. Thickness and reach grow with height alone: at 6.4 they are about 0.27 and
    /// 1.93. A strongly leaning palm therefore gets no bigger crown.
    /// </summary>
    static Sculpt Palm(string name, float height, float lean, int fronds, int seed, bool isDry = false) => new(name, cell: 0.075f, triangles: 400, s =>
    {
        // A fixed seed gives the same palm on each run. The draws go yaw, then droop, frond by
        // frond; one more draw in between would change the fronds after it.
        var random = new Random(seed);
        float Between(float least, float most) => least + (most - least) * random.NextSingle();

        var (top, thick) = (new Vector3(0, height, lean), 0.15f + height * 0.018f);
        s.Strand("root", Up(-0.5f), new(0, height * 0.3f, lean * 0.75f), top, thick * 1.35f, thick * 0.72f, bark).Hard();
        for (var i = 1; i < 5; i++)
        {
            var t = i / 5f;
            // The nested Lerps find the point at t on the quadratic curve through the trunk's
            // three control points, for t = 0.2 to 0.8. They repeat the points of the Strand
            // above, and the rings would leave the bark if only one of the two were changed.
            s.Ball("root", Vector3.Lerp(Vector3.Lerp(Up(-0.5f), new(0, height * 0.3f, lean * 0.75f), t), Vector3.Lerp(new(0, height * 0.3f, lean * 0.75f), top, t), t), thick * 1.6f, ring)
                .Squashed(1, 0.3f, 1).Painting().Soft(0.02f);
        }
        var reach = 1.1f + height * 0.13f;
        for (var i = 0; i < fronds; i++)
        {
            // Nine fronds stand 40 degrees apart, and a jitter of at most 9 either way leaves at
            // least 22 between neighbours. Droop tips both halves of a frond and lowers the outer
            // one, by up to 0.17 of the reach.
            var (yaw, droop) = (i * 360f / fronds + Between(-9, 9), Between(0, 14));
            var colour = isDry ? dryFrond : i % 2 == 0 ? frond : deepFrond;
            s.Ball("root", top + Around(yaw, reach * 0.62f, reach * 0.2f), reach * 0.68f, colour).Squashed(0.33f, 0.11f, 1).Turned(-16 + droop * 0.6f, yaw, 0).Soft(0.03f);
            s.Ball("root", top + Around(yaw, reach * 1.55f, reach * 0.02f - droop * 0.012f * reach), reach * 0.66f, colour).Squashed(0.3f, 0.11f, 1).Turned(30 + droop, yaw, 0).Soft(0.03f);
        }
        s.Ball("root", top, thick * 1.3f, isDry ? dryFrond : deepFrond).Hard();
        // Only palms higher than 4 bear nuts: the young one at 2.3 and the lying one at 2.6 go
        // without, while the dry one at 5.6 has them.
        if (height > 4) for (var i = 0; i < 3; i++) s.Ball("root", top + Around(i * 120, 0.27f, -0.24f), 0.19f, nut).Hard();
    });
}
