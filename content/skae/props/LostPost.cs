using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>Letters in a string, as a post rider ties them. They have come down from some height.</summary>
public static class LostPost
{
    static readonly Colour paper = 0xF0E2C0, yellowed = 0xDCC48E, wax = 0xC82C24, cord = 0x5A3A22;

    public static readonly Sculpt Bundle = new("lost-post", cell: 0.014f, triangles: 420, static s =>
    {
        for (var i = 0; i < 5; i++)
            s.Box("root", Up(0.06f + i * 0.07f), new(0.62f, 0.035f, 0.42f), 0.01f, i % 2 == 0 ? paper : yellowed).Turned(0, i * 37 % 22 - 11, 0).Hard();
        s.Box("root", Up(0.2f), new(0.07f, 0.36f, 0.47f), 0.01f, cord).Turned(0, 4, 0).Hard();
        s.Ball("root", new(0.16f, 0.365f, 0.06f), 0.06f, wax).Squashed(1, 0.4f, 1).Hard().Shining();
        // One has got away.
        s.Box("root", new(0.62f, 0.03f, -0.2f), new(0.5f, 0.03f, 0.34f), 0.01f, paper).Turned(0, 34, 3).Hard();
    });
}
