using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.HoundBlows;

namespace Content.Frisel;

/// <summary>Broad, with marks that glow. He shows one paw and strikes with the other, so it pays to wait for the arrows.</summary>
public static class RunicWolf
{
    static readonly Colour rune = 0x5CF0FF;
    static readonly Hound hound =
        new() { Coat = 0x4F6488, Back = 0x2A3556, Pale = 0xC4D3E6, Eyes = rune, Girth = 1.25f, Mane = 1.15f, Ears = 0.85f };

    public static readonly Sculpt Figure = new("runic-wolf", cell: 0.014f, triangles: 4800, s =>
    {
        hound.Describe(s);
        Mark(s, "head", -Vector3.UnitZ, new(0, 1.255f, 2), new(0, 1.2f, 2), new(0, 1.165f, 2));
        s.BothSides((side, x) =>
        {
            var inward = -x * Vector3.UnitX;
            Mark(s, "arm" + side, inward, new(x, 0.8f, 0.36f), new(x, 0.73f, 0.26f), new(x, 0.66f, 0.33f), new(x, 0.58f, 0.22f));
            Mark(s, "leg" + side, inward, new(x, 0.68f, -0.44f), new(x, 0.84f, -0.46f), new(x, 0.79f, -0.33f), new(x, 0.62f, -0.3f));
            Mark(s, "spine", inward, new(x, 0.92f, -0.14f), new(x, 0.84f, -0.07f), new(x, 0.76f, -0.14f));
            Mark(s, "spine", inward, new(x, 0.92f, -0.03f), new(x, 0.83f, 0.04f), new(x, 0.73f, -0.03f));
            Mark(s, "fore" + side, inward, new(x, 0.38f, 0.24f), new(x, 0.24f, 0.26f));
        });
    });

    public static readonly Portrait Icon = Hound.Icon("runic-wolf-icon", Figure);

    static readonly Guard guard = Hounds.Manner.Guard with { Counter = Snap, OtherCounter = Snap.Mirrored };

    public static readonly Fighter Fighter = new(Character.ID.RunicWolf)
    {
        DailyId = Character.ID.DailyRunicWolf,
        Figure = Figure, Icon = Icon, Size = 1.5f, Measures = Hound.Measures with { Thickness = 0.16f }, Framing = Framing.Roomy,
        Manner = Hounds.Manner with { Guard = guard }, Voice = WolfCries.Voice,
    };

    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (17.3f, 27), Pays = (26, 20, 0), Music = SnowMusic.Battle,
        Rounds =
        [
            new()
            {
                Health = 640,
                Sequences = [[Feint], [Feint.Mirrored], [Sweep, Bite.Mirrored], [Sweep.Mirrored, Feint], [Bite, Slam]],
                WhenHard = [[Feint.Mirrored.AndAtOnce, SecondSweep]],
            },
        ],
    };

    /// <summary>Out of his den on the way up, and twice as much weight as cunning.</summary>
    public static readonly Duel InHisDen = (Duel with
    {
        Damage = (16.4f, 25.7f),
        Rounds = [Duel.Rounds[0] with { Sequences = [[Slam], [Bite.AndAtOnce, SecondSweep], [Feint], [Bite.Mirrored, Slam], [Feint.Mirrored]] }],
    }).FromAmbush();

    /// <summary>Murkjaw's, and by now he strikes as that one does: in chains, which still begin with the wrong paw.</summary>
    public static readonly Duel Scout = Duel with
    {
        Damage = (15.3f, 22.8f),
        Rounds =
        [
            Duel.Rounds[0] with
            {
                Health = 695,
                Sequences = [[Feint.AndAtOnce, SecondSweep.Mirrored], [Bite], [Sweep.Mirrored.AndAtOnce, SecondSweep.AndAtOnce, SecondSweep.Mirrored], [Slam]],
                WhenHard = [],
            },
        ],
    };

    /// <summary>A line of light on the coat, through the places where some rays meet it.</summary>
    static void Mark(Sculptor s, string bone, Vector3 direction, params Vector3[] rays)
    {
        var line = Array.ConvertAll(rays, from => s.Touch(from, direction));
        s.Detail(0.008f, () =>
        {
            for (var i = 1; i < line.Length; i++) s.Limb(bone, line[i - 1], line[i], 0.016f, 0.016f, rune).Hard().Glowing(1);
        });
    }
}
