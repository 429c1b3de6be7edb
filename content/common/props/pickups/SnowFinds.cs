using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content;

/// <summary>What is gathered in the snow. All of it is knee high and strongly coloured, to be seen from the path.</summary>
public static class SnowFinds
{
    static readonly Colour leaf = 0x2E9E5E, paleLeaf = 0x6FCB6A, bark = 0x6E4528, cutWood = 0xE0B070, cream = 0xF4E6C8, iron = 0x3A3F4A;

    public static readonly Sculpt ArcticHerb = new("arctic-herb", cell: 0.014f, triangles: 380, s =>
    {
        for (var i = 0; i < 5; i++)
            s.Ball("root", Around(i * 72, 0.22f, 0.17f), 0.26f, i % 2 == 0 ? leaf : paleLeaf)
                .Squashed(0.42f, 0.13f, 1).Turned(-36, i * 72, 0).Hard();
        foreach (var (turn, height) in ((float, float)[])[(20, 0.74f), (150, 0.55f), (265, 0.46f)])
        {
            var bloom = Around(turn, 0.72f - height * 0.85f, height);
            s.Strand("root", default, Up(height * 0.7f), bloom, 0.028f, 0.022f, leaf).Hard();
            s.Ball("root", bloom, 0.1f, 0xF0508C).Squashed(1, 0.72f, 1).Hard().Glowing(0.2f);
            s.Ball("root", bloom + Up(0.06f), 0.048f, 0xFFD840).Hard().Glowing(0.5f);
        }
    });

    /// <summary>A low bush, white with frost, and so full of berries that nobody takes another for it.</summary>
    public static readonly Sculpt Frostberry = new("frostberry", cell: 0.014f, triangles: 700, s =>
    {
        for (var i = 0; i < 14; i++)
            s.Ball("root", Around(i * 137.5f, 0.3f - i * 0.016f, 0.1f + i * 0.03f), 0.2f, i % 3 == 0 ? 0xBFE4EC : i % 3 == 1 ? 0x3F8C84u : 0x2E7274)
                .Squashed(0.45f, 0.12f, 1).Turned(-24 - i * 3, i * 137.5f, 0).Hard();
        for (var i = 0; i < 9; i++)
            s.Ball("root", Around(i * 137.5f + 60, 0.3f - i * 0.022f, 0.24f + i * 0.045f), 0.082f, i % 2 == 0 ? 0x4A60FFu : 0x7A54F8).Hard().Shining(0.8f).Glowing(0.35f);
    });

    public static readonly Sculpt
        BlueMushroom = Mushrooms("blue-mushroom", 0x2878F0, glow: 0.35f),
        RedMushroom = Mushrooms("red-mushroom", 0xDC3026, glow: 0.1f),
        GreenMushroom = Mushrooms("green-mushroom", 0x48B038, glow: 0.1f);

    public static readonly Sculpt PineLog = new("pine-log", cell: 0.016f, triangles: 260, s =>
    {
        s.Limb("root", new(-0.7f, 0.18f, 0), new(0.7f, 0.18f, 0), 0.21f, 0.19f, bark).Hard();
        s.BothSides((_, x) => s.Box("root", new(x * 1.05f, 0.2f, 0), new(0.5f), 0, cutWood).Carving().Hard());
        s.BothSides((_, x) => s.Ball("root", new(x * 0.57f, 0.18f, 0), 0.165f, cutWood).Squashed(0.3f, 1, 1).Painting().Hard());
        s.Limb("root", new(0.1f, 0.3f, 0), new(0.22f, 0.56f, 0.05f), 0.055f, 0.04f, bark).Hard();
        s.Limb("root", new(0.22f, 0.56f, 0.05f), new(0.33f, 0.8f, 0.09f), 0.11f, 0.015f, leaf).Hard();
    });

    public static readonly Sculpt Plank = new("plank", cell: 0.014f, triangles: 160, s =>
    {
        s.Box("root", new(0, 0.06f, 0), new(0.17f, 0.07f, 0.5f), 0.01f, 0x9A6838).Hard();
        s.Box("root", new(0.1f, 0.27f, 0), new(0.7f, 0.04f, 0.17f), 0.01f, 0xD89A50).Turned(-14, 12, 17).Hard();
        s.Limb("root", new(0.6f, 0.42f, -0.1f), new(0.56f, 0.56f, -0.12f), 0.022f, 0.03f, iron).Hard().Shining();
    });

    public static readonly Sculpt Dynamite = new("dynamite", cell: 0.012f, triangles: 300, s =>
    {
        for (var i = 0; i < 3; i++)
            s.Limb("root", Around(i * 120, 0.1f, 0.03f), Around(i * 120, 0.1f, 0.52f), 0.088f, 0.088f, 0xD8302A).Hard().Glowing(0.1f);
        s.Box("root", Up(0.29f), new(0.3f, 0.05f, 0.3f), 0, 0x2C2630).Painting().Hard();
        s.Strand("root", Up(0.54f), Up(0.82f), new(0.18f, 0.76f, 0), 0.022f, 0.02f, 0xD8B878).Hard();
    });

    /// <summary>It has fallen a long way, and still shines.</summary>
    public static readonly Sculpt ZodiacStone = new("zodiac-stone", cell: 0.014f, triangles: 520, s =>
    {
        Colour gold = 0xFFD24A, pale = 0xFFF2B0;
        var middle = Up(0.42f);
        Vector3 Point(int i, float away) => middle + new Vector3(MathF.Sin(i * MathF.Tau / 5) * away, MathF.Cos(i * MathF.Tau / 5) * away, 0);
        s.Ball("root", middle, 0.21f, gold).Squashed(1, 1, 0.7f).Hard().Shining(0.4f).Glowing(0.45f);
        for (var i = 0; i < 5; i++)
            s.Limb("root", Point(i, 0.08f), Point(i, 0.42f), 0.17f, 0.035f, gold).Squashed(1, 1, 0.7f).Soft(0.03f).Shining(0.4f).Glowing(0.45f);
        s.BothSides((_, side) =>
        {
            for (var i = 0; i < 5; i++)
                s.Limb("root", middle + new Vector3(0, 0, 0.13f * side), Point(i, 0.33f) + new Vector3(0, 0, 0.045f * side), 0.035f, 0.012f, pale).Hard().Glowing(1);
        });
    });

    static Sculpt Mushrooms(string name, Colour cap, float glow) => new(name, cell: 0.014f, triangles: 360, s =>
    {
        foreach (var (foot, size) in ((Vector3, float)[])[(new(-0.07f, 0, 0), 1), (new(0.29f, 0, 0.1f), 0.52f)])
        {
            var top = foot + Up(0.44f * size);
            s.Limb("root", foot, top, 0.12f * size, 0.075f * size, cream).Hard();
            s.Ball("root", top, 0.31f * size, cap).Squashed(1, 0.56f, 1).Hard().Shining(0.4f).Glowing(glow);
        }
        for (var i = 0; i < 4; i++)
            s.Ball("root", Around(i * 90 + 30, 0.15f + i % 2 * 0.07f, 0.58f - i % 2 * 0.03f) - new Vector3(0.07f, 0, 0), 0.058f, cream)
                .Squashed(1, 0.6f, 1).Hard();
    });
}
