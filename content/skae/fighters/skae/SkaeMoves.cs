using Wyrmbinder;
using static Content.Skae.SkaePoses;
using static Engine.Ease;

namespace Content.Skae;

/// <summary>How Skae keeps herself in the air, and what becomes of her when she can't.</summary>
public static class SkaeMoves
{
    const string Beat = nameof(SkaeWings.SkaeWingSound);

    public static readonly Act Perches = new([(0, Perched(0)), (1.1f, Perched(1, 0.6f)), (2.2f, Perched(0.2f, 0.6f)), (3, Perched(1, -1)), (4.4f, Perched(0, -1)), (5.2f, Perched(0))]) { Loops = true };

    public static readonly Manner Manner = new()
    {
        Stands = Flying(0.85f, high: 0),
        Rests = Perches.Motion,
        Walks = Flying(0.9f, high: 0.3f),
        Runs = Flying(0.62f, high: 0.25f),
        Roars =
        [
            (0, Aloft(1)), (0.15f, Beat), (0.35f, Aloft(-1), Out), (0.7f, Screaming(0), Out), (0.85f, Screaming(1)), (1, Screaming(-1)), (1.15f, Screaming(1)),
            (1.3f, Screaming(-1)), (1.5f, Screaming(0)), (1.6f, Beat), (1.9f, Aloft(-1)), (2.3f, Aloft(1)),
        ],
        Recoils = [(0, Aloft(-1)), (0.14f, Thrown(1, 0.3f), Out), (0.4f, Thrown(0.8f, 0.2f)), (0.45f, Beat), (0.8f, Aloft(1))],
        Guard = Guard.From(Aloft(0), Cloaked, seconds: 0.16f) with { Lasts = (0.7f, 1.1f) },
        Reels = [(0, Reeling(0)), (0.35f, Reeling(1)), (0.4f, Beat), (0.7f, Reeling(0)), (1.05f, Reeling(-1)), (1.1f, Beat), (1.4f, Reeling(0))],
        IsStruck = static side => Thrown(MathF.Abs(side), side),
        Dies =
        [
            (0, Thrown(1, 0.4f)), (0.35f, Thrown(1.4f, -0.5f)), (0.7f, Reeling(1)), (1.2f, Fallen(0), In),
            (1.32f, Fallen(0.07f), Out), (1.46f, Fallen(0), In), (2.2f, Fallen(0)),
        ],
    };

    /// <summary>Out of her rest and straight up. She is back before the hero after <see cref="Settles"/> seconds.</summary>
    public static readonly Act TakesOff = new(
    [
        (0, Perched(0)), (0.25f, Perched(-2)), (0.3f, Beat), (0.5f, Aloft(1, 0.5f), Out), (0.75f, Aloft(-1, 1.4f)), (0.8f, Beat), (1, Aloft(1, 2)), (1.25f, Aloft(-1, 2.6f)),
        (1.5f, Screaming(0).Moved(up: 2.5f), Out), (Settles - 0.1f, Beat), (Settles, Aloft(-1), In), (Settles + 0.4f, Aloft(1)),
    ]);

    public const float Settles = 2.2f;

    /// <summary>Over the hero's head after <see cref="Grabs"/> seconds, and with him into the sky.</summary>
    public static readonly Act Snatches = new(
    [
        (0, Aloft(0)), (0.2f, Aloft(1, 0.9f), Out), (0.45f, Swooping(1.6f)), (Grabs, Swooping(1.15f), In), (Grabs + 0.05f, Beat), (Grabs + 0.25f, Aloft(-1, 1.5f), Out),
        (1.25f, Aloft(1, 2)), (1.3f, Beat), (1.6f, Aloft(-1, 3)), (1.95f, Aloft(1, 3.8f)), (2, Beat), (2.3f, Aloft(-1, 5)), (2.65f, Aloft(1, 6)), (2.7f, Beat), (3, Aloft(-1, 7.2f)), (3.4f, Aloft(1, 8.4f)),
    ])
    { Stays = true };

    public const float Grabs = 0.8f;

    /// <summary>Level, with slow beats.</summary>
    public static readonly Act Soars = new([(0, Soaring(1)), (0.1f, Beat), (0.5f, Soaring(-1)), (1.1f, Soaring(1))]) { Loops = true, IsAbrupt = true };

    /// <summary>Up through the lava with folded wings, and open in the air. The rules know it by its name.</summary>
    public static readonly Act OutOfTheLava = new(
    [
        (0, Diving(-5)), (0.7f, Diving(2.5f), Out), (0.95f, Screaming(0).Moved(up: 4), Out), (1.2f, Screaming(1).Moved(up: 4.4f)), (1.5f, Screaming(-1).Moved(up: 4.6f)), (2, Aloft(-1, 4.4f)), (2.05f, Beat), (2.5f, Aloft(1, 4.5f)),
        .. Enumerable.Range(0, 9).SelectMany(static i => (Moment[])[(3 + i, Soaring(-1).Moved(up: 4.5f)), (3.05f + i, Beat), (3.5f + i, Soaring(1).Moved(up: 4.5f))]),
    ], "Skae_entrance_air2")
    { Stays = true, IsAbrupt = true };

    /// <summary>As large as she can make herself, before the last arrows.</summary>
    public static readonly Act Flares = new([(0, Aloft(0)), (0.3f, Aloft(-1, 0.2f)), (0.35f, Beat), (0.8f, Screaming(0).Moved(up: 0.3f), Out), (1.1f, Screaming(1).Moved(up: 0.3f)), (1.4f, Screaming(0).Moved(up: 0.3f))]);

    public static readonly Act Blazes = new([(0, Screaming(0).Moved(up: 0.3f)), (0.25f, Screaming(1).Moved(up: 0.34f)), (0.5f, Screaming(0).Moved(up: 0.3f)), (0.75f, Screaming(-1).Moved(up: 0.34f)), (1, Screaming(0).Moved(up: 0.3f))]) { Loops = true };

    /// <summary>Struck out of the air, and down on her breast.</summary>
    public static readonly Act Topples = new(
    [
        (0, Screaming(0).Moved(up: 0.3f)), (0.08f, Thrown(1.4f, 0.5f), Out), (0.4f, Thrown(1.2f, -0.5f)), (0.75f, Reeling(1)), (1.2f, Fallen(0), In), (1.32f, Fallen(0.06f), Out), (1.45f, Fallen(0), In), (1.8f, Fallen(0)),
    ])
    { Stays = true, IsAbrupt = true };

    /// <summary>Down on one leg. With the other she shakes off what is not to be shaken off.</summary>
    public static readonly Act Limps = new(
    [
        (0, Thrown(1, 0.4f)), (0.3f, Reeling(-1)), (0.35f, Beat), (0.75f, OnOneLeg(0, 0.6f), In), (1.1f, OnOneLeg(0, 0)), (1.4f, OnOneLeg(1, 0)), (1.55f, OnOneLeg(-1, 0.2f)), (1.7f, OnOneLeg(1, 0)),
        (1.85f, OnOneLeg(-1, 0.2f)), (2, OnOneLeg(1, 0)), (2.5f, OnOneLeg(0, 0)), (2.62f, OnOneLeg(0, 1.4f), Out), (3.2f, OnOneLeg(0.6f, 0.8f)), (4, OnOneLeg(0, 0.4f)),
    ])
    { Stays = true };

    /// <summary>She tries to rise, yawns, and lets her head sink.</summary>
    public static readonly Act GivesIn = new(
    [
        (0, Fallen(0)), (0.6f, Rising(0.8f), Out), (1, Rising(1)), (1.3f, Rising(1) with { Head = [-30, -30, 46] }), (1.9f, Rising(0.8f) with { Head = [-30, -26, 40] }), (2.6f, Fallen(0)), (3, Fallen(0)),
    ])
    { Stays = true };

    internal static Act[] Acts => [OutOfTheLava, TakesOff, Snatches, Soars, Flares, Blazes, Topples, Limps, GivesIn];

    static Posture OnOneLeg(float shake, float flutter) => new()
    {
        Shift = new(0.1f, 0, 0),
        Trunk = [(2, 0, -4), (6, 4 * shake, 0), (4 - 10 * flutter, 0, 0)],
        Head = [12, (26 - 50 * flutter, 10 + 6 * shake, 8), 8 + 24 * flutter],
        Arms = Wing(up: 4 + 30 * flutter, ahead: -24, bent: 26 - 20 * flutter),
        LegL = [(-8, 0, 6), 12, -4],
        LegR = [(-78 + 6 * shake, 6 * shake, 10), 62 - 22 * shake, 6],
        Tail = [-10, -8],
        Others = [("crest", 24 * flutter - 10)],
    };

    static Posture Rising(float up) => Fallen(0.3f * up) with { Trunk = [64 - 24 * up, 4, -6 * up], Head = [-16 * up, -20, 6], Arms = Wing(up: -24, ahead: 8, bent: 10) };

    static Posture Diving(float height) => new()
    {
        Shift = new(0, height, 0), Trunk = [-10, -6, -8], Head = [-20, -24, 20], Arms = Folded(0.9f), Legs = [(30, 0, 4), 20, 50], Tail = [-40, -14], Others = [("crest", -30)],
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

    static Motion Flying(float seconds, float high) =>
        [(0, Aloft(1, high)), (0.1f * seconds, Beat), (0.45f * seconds, Aloft(-1, high)), (seconds, Aloft(1, high))];
}
