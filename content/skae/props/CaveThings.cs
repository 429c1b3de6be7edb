/*
 * Holds two models for a cave, each shaped by a loop whose counter sets place, size and tone, so
 * the pieces shrink as they go round.
 */
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>What has grown in the dark of the knights' cave.</summary>
public static class CaveThings
{
    public static readonly Sculpt ColdCrystal = new("cold-crystal", cell: 0.045f, triangles: 190, s =>
    {
        s.Ball("root", default, 0.9f, Basalt.Tones[2]).Squashed(1, 0.4f, 1).Soft(0.05f);
        for (var i = 0; i < 6; i++)
            s.Gem("root", Around(i * 65, i == 0 ? 0 : 0.5f, 0.75f - i * 0.07f), 1.25f - i * 0.13f, i % 2 == 0 ? 0x68C8FFu : 0x3A88E0)
                .Squashed(0.3f, 1, 0.3f).Turned(i == 0 ? 4 : 24, i * 65, 0).Hard().Shining().Glowing(0.55f);
    });

    /// <summary>They hang from the origin.</summary>
    public static readonly Sculpt Stalactites = new("stalactites", cell: 0.08f, triangles: 130, s =>
    {
        // Each starts 0.4 above the origin, to be rooted in the ceiling. The first reaches down to
        // -2.6, the last to -0.8.
        for (var i = 0; i < 6; i++)
            s.Limb("root", Around(i * 67, 0.35f * i, 0.4f), Around(i * 67, 0.32f * i, -2.6f + i * 0.36f), 0.46f - i * 0.03f, 0.05f, Basalt.Tones[i % 2 + 1]).Soft(0.1f);
    });
}
