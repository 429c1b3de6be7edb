using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>What Jory came for: forty yards, with a bow on top, so that nobody takes it for a heap.</summary>
public static class RopeCoil
{
    public static readonly Sculpt Model = new("rope-coil", cell: 0.016f, triangles: 700, s =>
    {
        Colour rope = 0xC8A060, shade = 0xA87C44, red = 0xC23A2A;
        for (var i = 0; i < 5; i++)
            s.Ring("root", new(i * 37 % 5 * 0.012f - 0.02f, 0.06f + i * 0.085f, i * 53 % 5 * 0.012f - 0.02f), 0.34f - i % 2 * 0.03f, 0.055f, i % 2 == 0 ? rope : shade).Turned(i % 3 * 2 - 2, 0, i % 2 * 3).Hard();
        s.Strand("root", new(0.3f, 0.06f, 0.1f), new(0.6f, 0.04f, 0.2f), new(0.62f, 0.05f, 0.5f), 0.05f, 0.045f, rope).Hard();
        s.Box("root", new(0, 0.24f, 0.34f), new(0.06f, 0.25f, 0.08f), 0.02f, red).Hard();
        s.BothSides((_, x) => s.Ball("root", new(x * 0.13f, 0.52f, 0.33f), 0.12f, red).Squashed(1, 0.6f, 0.4f).Turned(0, 0, x * 25).Hard());
        s.Ball("root", new(0, 0.5f, 0.34f), 0.06f, red).Hard();
    });
}
