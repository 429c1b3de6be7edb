/*
 * Builds the black wolf from the bottom up: the Hound gives shape and measures, the Figure adds
 * his ornament, and the Fighter joins both with manner and voice for the Duel. The fields are
 * initialised in the order they are written, so each must stay below those it reads; guard, for
 * one, must come before Fighter. Vilemaw derives his own hound, fighter and duel from these.
 */
using Workshop;
using Wyrmbinder;
using static Content.HoundBlows;

namespace Content.Frisel;

/// <summary>Black, and tall as a horse. His blows come in long chains, left and right, and end with all his weight.</summary>
public static class Murkjaw
{
    internal static readonly Hound Hound = new()
    {
        Coat = 0x2B2936, Back = 0x16141E, Pale = 0x575268, Eyes = 0xC78BFF, Girth = 1.05f, Mane = 1.5f, Ears = 1.1f, Fangs = 1.9f,
    };

    public static readonly Sculpt Figure = new("murkjaw", cell: 0.014f, triangles: 5200, s =>
    {
        Hound.Describe(s);
        // The second seal of Frisel's door hangs at his throat.
        s.Detail(0.008f, () =>
        {
            s.Ring("neck", new(0, 0.79f, 0.665f), 0.066f, 0.016f, 0xD9A02E).Turned(100, 0, 0).Hard().Shining();
            // It shares its centre with the ring and is a hair smaller, 0.064 to 0.066, so it
            // fills it. Move or tilt the two together.
            s.Ball("neck", new(0, 0.79f, 0.665f), 0.064f, 0x8FE0F6).Squashed(1, 1, 0.35f).Turned(10, 0, 0).Hard().Glowing(0.8f);
            s.BothSides((_, x) => s.Strand("neck", new(x * 0.03f, 0.85f, 0.66f), new(x * 0.16f, 0.9f, 0.64f), new(x * 0.17f, 1.02f, 0.5f), 0.012f, 0.012f, 0xD9A02E).Hard().Shining());
        });
    });

    public static readonly Portrait Icon = Hound.Icon("murkjaw-icon", Figure);

    static readonly Guard guard = Hounds.Manner.Guard with { Counter = SuddenSlam, OtherCounter = Snap };

    public static readonly Fighter Fighter = new(Character.ID.BlackWolf)
    {
        Title = nameof(Murkjaw),
        Figure = Figure, Icon = Icon, Size = 2, Measures = Hound.Measures with { Target = ("head", new(0, -0.14f, 0.2f)) },
        Framing = new(Apart: 4.3f, From: new(3.9f, 2.2f, -2.9f), To: new(0, 1.45f, 2), FieldOfView: 48),
        Manner = Hounds.Manner with { Guard = guard },
        Voice = WolfCries.DeepVoice, Strolls = 1.5f,
    };

    /// <summary>
    /// Vilemaw copies the round below and replaces only Health and WhenHard, so a change to Poise,
    /// Pause or Sequences changes his fight too.
    /// </summary>
    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (11.8f, 23.9f), Pays = (90, 100, 1), Music = SnowMusic.GreatBattle,
        Adds = LastStand.Join, AlsoKnows = LastStandMoves.All,
        Rounds =
        [
            new()
            {
                // In the chains each blow but the last has AndAtOnce, and the sweeps change sides
                // from one to the next.
                Health = 945, Poise = 65, Pause = (1.5f, 2.3f),
                Sequences =
                [
                    [Sweep.AndAtOnce, SecondSweep.Mirrored.AndAtOnce, SecondSweep],
                    [Sweep.Mirrored.AndAtOnce, SecondSweep.AndAtOnce, SuddenSlam],
                    [Bite.AndAtOnce, SecondSweep.Mirrored.AndAtOnce, SecondSweep.AndAtOnce, SecondSweep.Mirrored],
                    [Bite.Mirrored],
                ],
            },
        ],
    };
}
