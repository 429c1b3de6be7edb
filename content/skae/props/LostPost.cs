using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>Letters in a string, as a post rider ties them. They have come down from some height.</summary>
public static class LostPost
{
    static readonly Colour paper = 0xF0E2C0, yellowed = 0xDCC48E, wax = 0xC82C24, cord = 0x5A3A22;

    public static readonly Sculpt Bundle = new("lost-post", cell: 0.012f, triangles: 420, static s =>
    {
        for (var i = 0; i < 5; i++)
            s.Box("root", Up(0.04f + i * 0.06f), new(0.27f, 0.022f, 0.18f), 0.008f, i % 2 == 0 ? paper : yellowed).Turned(0, i * 37 % 22 - 11, 0).Hard();
        s.Box("root", Up(0.16f), new(0.025f, 0.165f, 0.205f), 0.008f, cord).Hard();
        s.Ball("root", new(0.12f, 0.31f, 0.05f), 0.045f, wax).Squashed(1, 0.4f, 1).Hard().Shining();
        // Two have got away.
        s.Box("root", new(0.52f, 0.025f, -0.16f), new(0.22f, 0.018f, 0.14f), 0.008f, paper).Turned(0, 34, 3).Hard();
        s.Box("root", new(-0.44f, 0.025f, 0.26f), new(0.2f, 0.018f, 0.13f), 0.008f, yellowed).Turned(0, -50, 2).Hard();
    });
}
