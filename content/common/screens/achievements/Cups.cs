using System.Numerics;
using Engine;
using Workshop;
using static Content.Spokes;

namespace Content;

/// <summary>What an achievement is rewarded with to look at. Seen from the front, as the <see cref="Icons"/>.</summary>
public static class Cups
{
    public static readonly Portrait Gold = Cup("cup-gold", 0xE0A030, 0xD8263A);
    public static readonly Portrait Silver = Cup("cup-silver", 0x9AA8BA, 0x2F7FE0);
    public static readonly Portrait Bronze = Cup("cup-bronze", 0x9C5A30, 0x3FA85A);

    public static readonly Portrait Star = new("cup-star", static s =>
    {
        for (var i = 0; i < 5; i++) s.Limb("root", default, new(Way(i, 5) * 0.84f, 0), 0.42f, 0.08f, 0xF0BC44).Squashed(1, 1, 0.5f).Soft(0.03f).Shining(0.6f);
    })
    { IsFlat = true, Height = 2, Pixels = (96, 96), ShownAt = 24 };

    static Portrait Cup(string name, Colour metal, Colour jewel) => new(name, s =>
    {
        s.Limb("root", new(0, 0.2f, 0), new(0, 0.7f, 0), 0.42f, 0.54f, metal).Soft(0.03f).Shining(0.8f);
        s.Box("root", new(0, 1.2f, 0), new(1, 0.5f, 1), 0, metal).Carving().Hard();
        s.Ball("root", new(0, 0.72f, 0), 0.45f, Colour.Mix(metal, Colour.Black, 0.4f)).Carving().Hard();
        s.Ring("root", new(0, 0.7f, 0), 0.51f, 0.055f, metal).Hard().Shining(0.8f);
        s.Limb("root", new(0, -0.2f, 0), new(0, -0.55f, 0), 0.1f, 0.12f, metal).Soft(0.08f).Shining(0.8f);
        s.Ball("root", new(0, -0.58f, 0), 0.32f, metal).Squashed(1, 0.25f, 1).Soft(0.06f).Shining(0.8f);
        s.Box("root", new(0, -0.74f, 0), new(0.42f, 0.11f, 0.32f), 0.04f, 0x5A3620).Hard();
        s.BothSides((_, side) =>
            s.Strand("root", new(0.5f * side, 0.54f, 0), new(1.2f * side, 0.6f, 0), new(0.36f * side, 0, 0), 0.07f, 0.055f, metal).Hard().Shining());
        s.Gem("root", new(0, 0.28f, -0.44f), 0.19f, jewel).Squashed(0.8f, 1, 0.5f).Hard().Shining(0.9f);
    })
    { Yaw = 180, Pitch = 10, Middle = default(Vector3), Height = 2, Pixels = (192, 192), ShownAt = 68 };
}
