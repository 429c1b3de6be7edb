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
}
