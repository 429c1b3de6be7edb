/*
 * Describes one enemy from its looks to its duel. The static fields build on one another
 * downwards: the hound shapes the figure, the figure goes into the icon and the fighter, and the
 * fighter into the duel, so their order matters.
 */
using Workshop;
using Wyrmbinder;
using static Content.HoundBlows;

namespace Content.Frisel;

/// <summary>Thin and grey, and the first enemy: one blow at a time, and before the worst he bows. So he teaches what the shield is for.</summary>
public static class HungryWolf
{
    static readonly Hound hound =
        new() { Coat = 0x77747A, Back = 0x45434C, Pale = 0xC4BEB4, Eyes = 0xF2E25A, Girth = 0.8f, Mane = 0.75f, Ears = 1.2f };

    public static readonly Sculpt Figure = new("hungry-wolf", cell: 0.014f, triangles: 4200, s =>
    {
        hound.Describe(s);
        // One can count his ribs.
        s.BothSides((_, x) =>
        {
            // Four ribs on each side, at -0.08, -0.01, 0.06 and 0.13; the next step, 0.2, is past
            // the end.
            for (var z = -0.08f; z < 0.15f; z += 0.07f)
                s.Limb("chest", new(x * 0.15f, 0.86f, z), new(x * 0.16f, 0.68f, z - 0.04f), 0.022f, 0.016f, hound.Back)
                    .Squashed(3, 1, 0.7f).Painting().Soft(0.012f);
        });
    });

    public static readonly Portrait Icon = Hound.Icon("hungry-wolf-icon", Figure);

    /// <summary>
    /// Keeps the common guard and changes only the answering blows, one the mirror of the other.
    /// </summary>
    static readonly Guard guard = Hounds.Manner.Guard with { Counter = Snap, OtherCounter = Snap.Mirrored };

    public static readonly Fighter Fighter = new(Character.ID.HungryWolf)
    {
        Figure = Figure, Icon = Icon, Size = 1.35f, Measures = Hound.Measures, Framing = Framing.Roomy with { Apart = 3.1f },
        Manner = Hounds.Manner with { Guard = guard }, Voice = WolfCries.Voice,
    };

    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (15.6f, 35.1f), Pays = (20, 10, 0), Music = SnowMusic.Battle, Spares = true,
        Rounds =
        [
            new()
            {
                // Each sequence holds a single blow. Only the hard one joins two, a sweep and a
                // slam right after it.
                Health = 615,
                Sequences = [[Slam], [Bite], [Sweep], [Bite.Mirrored], [Sweep.Mirrored]],
                WhenHard = [[Sweep.AndAtOnce, SuddenSlam]],
            },
        ],
    };
}
