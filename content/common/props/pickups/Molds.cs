/*
 * Shapes the places that pay coins: a mound, and two holes that differ only in name and earth. All
 * of them take their coins from Coin, so these look alike everywhere.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content;

/// <summary>Places where coins come out of the ground.</summary>
public static class Molds
{
    public static readonly Sculpt Coins = new("mold", cell: 0.014f, triangles: 260, s =>
    {
        s.Ball("root", default, 0.4f, 0x7A5638).Squashed(1, 0.5f, 1).Hard();
        // The coins spread outwards and down: the first is in the middle at 0.26, the fourth 0.24
        // out at 0.17.
        for (var i = 0; i < 4; i++) Coin(s, Around(i * 100, 0.08f * i, 0.26f - 0.03f * i), i * 70);
    });

    public static readonly Sculpt RabbitHole = Hole("rabbit-hole", 0x8A6848), SandHole = Hole("sand-hole", 0xC8A060);

    internal static void Coin(Sculptor s, Vector3 at, float yaw) =>
        s.Ball("root", at, 0.12f, 0xFFC02A).Squashed(1, 1, 0.28f).Turned(-25, yaw, 0).Hard().Shining().Glowing(0.25f);

    static Sculpt Hole(string name, Colour earth) => new(name, cell: 0.016f, triangles: 260, s =>
    {
        s.Ring("root", Up(0.03f), 0.33f, 0.13f, earth).Hard();
        s.Ball("root", Up(0.02f), 0.3f, 0x221812).Squashed(1, 0.2f, 1).Hard();
        Coin(s, new(0.05f, 0.16f, 0), 20);
        Coin(s, new(-0.28f, 0.2f, 0.14f), 110);
    });
}
