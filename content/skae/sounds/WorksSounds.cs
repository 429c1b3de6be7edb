using Engine;
using Workshop;
using static Content.BodySounds;
using static Content.Skae.SoundParts;

namespace Content.Skae;

/// <summary>Crystals, the turning platforms, and the catapult.</summary>
public static class WorksSounds
{
    public static readonly SoundEffect CrystalRings = new("crystal_tap")
    {
        Volume = 0.5f, Room = Near, Layers = [Chime(0, 1976), Knock(0, 1300, 0.5f)],
    };

    public static readonly SoundEffect CrystalBreaks = new("crystal_broke")
    {
        Volume = 0.65f, Room = Near,
        Layers =
        [
            Rubble(0, 1, 0.45f, 3800),
            .. Enumerable.Range(0, 7).Select(i => Chime(0.055f * i, 1650 + i * 3 % 7 * 290, 0.7f - 0.08f * i)),
        ],
    };

    public static readonly SoundEffect[] Switches =
    [
        .. Enumerable.Range(0, 3).Select(i => new SoundEffect($"mech{i}")
        {
            Volume = 0.65f, Room = Near,
            Layers = [.. Enumerable.Range(0, 4).Select(n => Knock(0.05f * n, 820 + 90 * i - 70 * n, 0.5f)), Thud(0.22f, 1, 170 + 20 * i, 65, 0.2f)],
        }),
    ];

    /// <summary>Longer than a turn takes.</summary>
    public static readonly SoundEffect Grinding = new("stone_slide")
    {
        Volume = 0.6f,
        Layers =
        [
            new Noise { UpTo = 260, Flutter = 13, Loudness = [(0, 0), (0.1f, 1), (2.4f, 1), (2.5f, 0)] },
            new Noise { Volume = 0.5f, Strain = 1, Grains = 420, Resonances = [new(620, 2)], Loudness = [(0, 0), (0.1f, 1), (2.4f, 1), (2.5f, 0)] },
        ],
    };

    public static readonly SoundEffect Halt = new("stone_final")
    {
        Volume = 0.85f, Room = Wide, Layers = [Thud(0, 1, 115, 36, 0.55f), Knock(0, 190, 0.7f), Rubble(0.03f, 0.5f, 0.7f, 850)],
    };

    public static readonly SoundEffect Catapult = new("catapult_throw")
    {
        Volume = 0.85f, Room = Wide,
        Layers =
        [
            Creak(0, 0.7f, 0.36f, 35, 120), Whoosh(0.15f, 0.8f, 0.9f, 380, 1300), Thud(0.38f, 1, 150, 45, 0.4f),
            Knock(0.38f, 170), Twang(0.38f, 0.5f, 55, 0.7f),
        ],
    };

    internal static SoundName[] All => [CrystalRings, CrystalBreaks, .. Switches, Grinding, Halt, Catapult];
}
