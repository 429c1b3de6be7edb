using Workshop;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>A handful of what Skae sleeps on, or would like to.</summary>
public static class StrawNest
{
    public static readonly Sculpt Model = new("straw-nest", cell: 0.01f, triangles: 420, s =>
    {
        for (var i = 0; i < 16; i++)
            s.Limb("root", Around(i * 67, 0.14f, i % 3 * 0.025f), Around(i * 67 + 74, 0.17f, 0.02f + i % 4 * 0.02f), 0.022f, 0.014f, i % 2 == 0 ? 0xC89A50u : 0x9A6A38u).Hard();
        s.Limb("root", new(0.12f, 0.05f, 0), new(0.24f, 0.26f, -0.05f), 0.012f, 0.035f, 0xFF7420).Hard().Glowing(0.6f);
    });

    /// <summary>What lies in the middle of the great nest: straw, her own feathers, and down with a hollow that is just right for a wren.</summary>
    public static readonly Sculpt Bedding = new("nest-bedding", cell: 0.024f, triangles: 4200, s =>
    {
        for (var i = 0; i < 110; i++)
        {
            // Thick around the hollow, and strewn over the floor of the nest.
            var away = 0.55f + 0.00022f * i * i;
            var (from, to) = (Around(i * 137, away, 0.02f + i % 3 * 0.03f), Around(i * 137 + 34 / away, away + 0.2f, 0.02f + i % 4 * 0.03f));
            s.Limb("root", from, to, 0.026f, 0.017f, (i % 3) switch { 0 => 0x9A7A4Cu, 1 => 0x7A5636u, _ => 0x5E4030u }).Hard();
        }
        for (var i = 0; i < 9; i++)
        {
            var (from, to) = (Around(i * 40, 0.45f, 0.12f), Around(i * 40 + 16, 0.92f + i % 3 * 0.14f, 0.06f));
            s.Strand("root", from, (from + to) / 2 + Up(0.1f), to, 0.07f, 0.02f, (i % 3) switch { 0 => 0xB07830u, 1 => 0x8A3424u, _ => 0x642420u })
                .Squashed(1, 0.35f, 1).Hard();
        }
        s.Detail(0.014f, () =>
        {
            for (var i = 0; i < 13; i++)
                s.Ball("root", Around(i * 27.7f, 0.41f, 0.1f + i % 2 * 0.04f), 0.13f, i % 2 == 0 ? 0xB0A69Cu : 0x968C88u).Squashed(1, 0.85f, 1).Soft(0.07f);
        });
    });
}
