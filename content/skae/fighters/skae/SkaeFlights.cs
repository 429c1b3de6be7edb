using static Content.Skae.SkaeMoves;
using static Content.Skae.SkaePoses;
using static Engine.Ease;

namespace Content.Skae;

/// <summary>Where Skae's wings take her in the cut-scenes, and whom she takes along.</summary>
public static class SkaeFlights
{
    public const float Settles = 2.2f, Grabs = 0.8f;

    /// <summary>Out of her rest and straight up. She is back before the hero after <see cref="Settles"/> seconds.</summary>
    public static readonly Act TakesOff = new(
    [
        (0, Perched(0)), (0.25f, Perched(-2)), (0.3f, Beat), (0.5f, Aloft(1, 0.5f), Out),
        (0.75f, Aloft(-1, 1.4f)), (0.8f, Beat), (1, Aloft(1, 2)), (1.25f, Aloft(-1, 2.6f)), (1.5f, Screaming(0).Moved(up: 2.5f), Out),
        (Settles - 0.1f, Beat), (Settles, Aloft(-1), In), (Settles + 0.4f, Aloft(1)),
    ]);

    /// <summary>Over the hero's head after <see cref="Grabs"/> seconds, and with him into the sky.</summary>
    public static readonly Act Snatches = new(
    [
        (0, Aloft(0)), (0.2f, Aloft(1, 0.9f), Out), (0.45f, Swooping(1.6f)), (Grabs, Swooping(1.15f), In),
        (Grabs + 0.05f, Beat), (Grabs + 0.25f, Aloft(-1, 1.5f), Out), (1.25f, Aloft(1, 2)),
        (1.3f, Beat), (1.6f, Aloft(-1, 3)), (1.95f, Aloft(1, 3.8f)),
        (2, Beat), (2.3f, Aloft(-1, 5)), (2.65f, Aloft(1, 6)),
        (2.7f, Beat), (3, Aloft(-1, 7.2f)), (3.4f, Aloft(1, 8.4f)),
    ])
    { Stays = true };

    /// <summary>Level, with slow beats.</summary>
    public static readonly Act Soars = new([(0, Soaring(1)), (0.1f, Beat), (0.5f, Soaring(-1)), (1.1f, Soaring(1))]) { Loops = true, IsAbrupt = true };

    /// <summary>Up through the lava with folded wings, and open in the air. The rules know it by its name.</summary>
    public static readonly Act OutOfTheLava = new(
    [
        (0, Diving(-5) with { Under = 6 }), (0.7f, Diving(2.5f), Out), (0.95f, Screaming(0).Moved(up: 4), Out),
        (1.2f, Screaming(1).Moved(up: 4.4f)), (1.5f, Screaming(-1).Moved(up: 4.6f)),
        (2, Aloft(-1, 4.4f)), (2.05f, Beat), (2.5f, Aloft(1, 4.5f)),
        .. Enumerable.Range(3, 9).SelectMany(static second => (Moment[])
            [(second, Soaring(-1).Moved(up: 4.5f)), (second + 0.05f, Beat), (second + 0.5f, Soaring(1).Moved(up: 4.5f))]),
    ], "Skae_entrance_air2")
    { Stays = true, IsAbrupt = true };

    internal static Act[] All => [TakesOff, Snatches, Soars, OutOfTheLava];

    static Posture Diving(float height) => new()
    {
        Shift = new(0, height, 0),
        Trunk = [-10, -6, -8],
        Head = [-20, -24, 20],
        Arms = Folded(0.9f),
        Legs = [(30, 0, 4), 20, 50],
        Tail = [-40, -14],
        Others = [("crest", -30)],
    };

    static Posture Swooping(float height) => new()
    {
        Shift = new(0, height, 0),
        Trunk = [10, 6, 4],
        Head = [-6, -10, 20],
        Arms = Wing(up: 48, ahead: -10, bent: 0),
        Legs = [(-8, 4, 8), 10, 20],
        Tail = [-30, -10],
        Others = [("crest", -24)],
    };

    static Posture Soaring(float beat) => new()
    {
        Shift = new(0, 0.12f * -beat, 0),
        Trunk = [54, 8, 4],
        Head = [-24, -28, 4],
        Arms = Wing(up: 14 * beat, bent: 5 * beat, twist: 40),
        Legs = [(50, 0, 4), 20, 50],
        Tail = [30, 14 + 6 * beat],
        Others = [("crest", -34)],
    };
}
