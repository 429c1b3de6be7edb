using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>What lies on a beach, and what stands in the shallow water before it.</summary>
public static class ShoreThings
{
    static readonly Colour orange = 0xF0703C, rose = 0xE85C84, shell = 0xFFE4CC, wood = 0xBCA68C, paleWood = 0xD8C8AC;

    public static readonly Sculpt Shell = new("beach-shell", cell: 0.02f, triangles: 90, s =>
    {
        for (var i = -2; i <= 2; i++)
            s.Limb("root", new(0, 0.03f, -0.14f), new(i * 0.1f, 0.09f, 0.16f - Math.Abs(i) * 0.04f), 0.03f, 0.07f, i % 2 == 0 ? shell : rose).Soft(0.02f);
    });

    public static readonly Sculpt Starfish = new("starfish", cell: 0.022f, triangles: 90, s =>
    {
        for (var i = 0; i < 5; i++) s.Limb("root", Up(0.05f), Around(i * 72, 0.3f, 0.02f), 0.1f, 0.035f, orange).Squashed(1, 0.7f, 1).Soft(0.04f);
    });

    public static readonly Sculpt Pebbles = new("shore-pebbles", cell: 0.035f, triangles: 90, s =>
    {
        for (var i = 0; i < 6; i++) s.Ball("root", Around(i * 63, 0.1f + i * 0.07f), 0.08f + i * 5 % 4 * 0.035f, SeaRocks.Tones[i % 3]).Squashed(1.2f, 0.7f, 1).Hard();
    });

    /// <summary>Three metres of it, along x.</summary>
    public static readonly Sculpt Driftwood = new("driftwood", cell: 0.045f, triangles: 240, s =>
    {
        s.Strand("root", new(-1.6f, 0.12f, 0), new(-0.2f, 0.5f, 0.3f), new(1.5f, 0.14f, -0.1f), 0.2f, 0.13f, wood).Hard();
        s.Strand("root", new(0.3f, 0.3f, 0.05f), new(0.7f, 0.7f, 0.2f), new(0.9f, 1.25f, -0.1f), 0.1f, 0.03f, paleWood).Hard();
        s.Limb("root", new(-0.7f, 0.25f, 0.1f), new(-1.15f, 0.72f, 0.5f), 0.09f, 0.03f, paleWood).Hard();
    });

    public static readonly Sculpt Coral = new("coral-fingers", cell: 0.05f, triangles: 260, s =>
    {
        for (var i = 0; i < 7; i++)
            s.Strand("root", Up(-0.3f), Around(i * 51, 0.3f, 0.3f), Around(i * 51 + 15, 0.38f + i % 3 * 0.12f, 0.6f + i * 3 % 5 * 0.14f), 0.15f, 0.09f, i % 2 == 0 ? orange : 0xFF9058u).Soft(0.05f);
    });

    public static readonly Sculpt BrainCoral = new("coral-brain", cell: 0.06f, triangles: 110, s =>
    {
        s.Ball("root", Up(0.1f), 0.7f, rose).Squashed(1, 0.75f, 1).Hard();
        for (var i = 0; i < 3; i++) s.Box("root", Up(0.12f + i * 0.17f), new(1, 0.035f, 1), 0, 0xFFB4A0).Painting().Soft(0.02f);
    });

    public static readonly Sculpt Weed = new("seaweed", cell: 0.04f, triangles: 130, s =>
    {
        for (var i = 0; i < 5; i++)
            s.Strand("root", Around(i * 72, 0.12f, -0.2f), Around(i * 72 + 40, 0.32f, 0.35f), Around(i * 72 - 10, 0.2f, 0.7f + i % 3 * 0.15f), 0.07f, 0.03f, i % 2 == 0 ? 0x3C8C50u : 0x7C8C34).Hard();
    });
}
