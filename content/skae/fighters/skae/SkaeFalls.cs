using static Content.Skae.SkaeMoves;
using static Content.Skae.SkaePoses;
using static Engine.Ease;

namespace Content.Skae;

/// <summary>How Skae's fights end for her.</summary>
public static class SkaeFalls
{
    /// <summary>As large as she can make herself, before the last arrows.</summary>
    public static readonly Act Flares = new(
    [
        (0, Aloft(0)), (0.3f, Aloft(-1, 0.2f)), (0.35f, Beat), (0.8f, Blazing(0), Out), (1.1f, Blazing(1)), (1.4f, Blazing(0)),
    ]);

    public static readonly Act Blazes =
        new([(0, Blazing(0)), (0.25f, Blazing(1)), (0.5f, Blazing(0)), (0.75f, Blazing(-1)), (1, Blazing(0))]) { Loops = true };

    /// <summary>Struck out of the air, and down on her breast.</summary>
    public static readonly Act Topples = new(
    [
        (0, Blazing(0)), (0.08f, Thrown(1.4f, 0.5f), Out), (0.4f, Thrown(1.2f, -0.5f)), (0.75f, Reeling(1)),
        (1.2f, Fallen(0), In), (1.32f, Fallen(0.06f), Out), (1.45f, Fallen(0), In), (1.8f, Fallen(0)),
    ])
    { Stays = true, IsAbrupt = true };

    /// <summary>Down on one leg. With the other she shakes off what is not to be shaken off.</summary>
    public static readonly Act Limps = new(
    [
        (0, Thrown(1, 0.4f)), (0.3f, Reeling(-1)), (0.35f, Beat), (0.75f, OnOneLeg(0, 0.6f), In), (1.1f, OnOneLeg(0, 0)),
        (1.4f, OnOneLeg(1, 0)), (1.55f, OnOneLeg(-1, 0.2f)), (1.7f, OnOneLeg(1, 0)), (1.85f, OnOneLeg(-1, 0.2f)), (2, OnOneLeg(1, 0)),
        (2.5f, OnOneLeg(0, 0)), (2.62f, OnOneLeg(0, 1.4f), Out), (3.2f, OnOneLeg(0.6f, 0.8f)), (4, OnOneLeg(0, 0.4f)),
    ])
    { Stays = true };

    /// <summary>She tries to rise, yawns, and lets her head sink.</summary>
    public static readonly Act GivesIn = new(
    [
        (0, Fallen(0)), (0.6f, Rising(0.8f), Out), (1, Rising(1)), (1.3f, Yawning(1)), (1.9f, Yawning(0.8f)), (2.6f, Fallen(0)), (3, Fallen(0)),
    ])
    { Stays = true };

    internal static Act[] All => [Flares, Blazes, Topples, Limps, GivesIn];

    static Posture Blazing(float shake) => Screaming(shake).Moved(up: 0.3f);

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

    static Posture Rising(float up) => Fallen(0.3f * up) with
    {
        Trunk = [64 - 24 * up, 4, -6 * up],
        Head = [-16 * up, -20, 6],
        Arms = Wing(up: -24, ahead: 8, bent: 10),
    };

    static Posture Yawning(float wide) => Rising(wide) with { Head = [-30, -28, 46 * wide] };
}
