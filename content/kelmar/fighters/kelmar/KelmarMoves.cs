using static Content.Kelmar.KelmarPoses;
using static Engine.Ease;

namespace Content.Kelmar;

/// <summary>How Kelmar fights: with his jaws, with his whole weight, and with a tail that comes up where nobody looks.</summary>
public static class KelmarMoves
{
    static readonly Limb tail = new("tail", "tailTip") { Shape = (new(0, 0, -2.6f), 0.42f) };

    internal static readonly Manner Manner = new()
    {
        Stands = [(0, Looming(0, -1)), (0.8f, Looming(0.8f)), (1.4f, Looming(0.5f, 1)), (2.1f, Looming(0.1f, 0.3f)), (2.8f, Looming(0, -1))],
        Rests = [(0, Nodding(0, -1)), (1.6f, Nodding(0.4f, 0)), (3, Nodding(1, 1)), (3.3f, Nodding(0, 1), Out), (5, Nodding(0, -1))],
        Walks = [(0, Hunting(-1)), (0.9f, Hunting(1)), (1.8f, Hunting(-1))],
        Runs = [(0, Looming(0, -1)), (0.5f, Looming(0.6f, 1)), (1, Looming(0, -1))],
        Roars =
        [
            (0, Looming()), (0.6f, Towering(0.55f)), (0.95f, Bellowing(0), Out),
            (1.15f, Bellowing(1)), (1.35f, Bellowing(-1)), (1.55f, Bellowing(1)), (1.75f, Bellowing(-1)), (2, Bellowing(0)), (2.8f, Looming()),
        ],
        Recoils = [(0, Snapping(0.1f, 10)), (0.16f, Struck(0.4f), Out), (0.4f, Struck(0.3f)), (0.85f, Looming())],
        Guard = Guard.From(Looming(), Guarding, seconds: 0.18f) with { Lasts = (0.3f, 0.45f) },
        Reels = [(0, Reeling(0)), (0.5f, Reeling(1)), (1, Reeling(0)), (1.5f, Reeling(-1)), (2, Reeling(0))],
        IsStruck = Struck,
        Jolt = (0.35f, 6, 7, 0),
        Dies = [(0, Struck(0.5f)), (0.5f, Struck(-0.7f)), (1.1f, Reeling(0.6f)), (2.2f, Sunk(5.6f), In), (2.6f, Sunk(5.6f))],
    };

    /// <summary>From the side, with open jaws.</summary>
    public static readonly Blow Snap = new(Answer.EvadeLeft)
    {
        With = [Limb.Head], Lands = 0.4f, Waits = 0.14f, Opening = 0.9f, Dents = 3, Quake = 0.06f,
        WindUp = [(0, Looming()), (0.45f, DrawnBack(0.9f), Out), (0.72f, DrawnBack(1.04f)), (0.85f, DrawnBack(1.07f))],
        Strike =
        [
            (0, DrawnBack(1.07f)), (0.22f, DrawnBack(1.2f)), (0.41f, Snapping(0, 30), In), (0.46f, Snapping(-0.3f, 0)),
            (0.58f, Snapping(-1, 2).Moved(up: 0.35f, ahead: -0.5f), Out), (0.75f, Missed),
        ],
        Return = [(0, Missed), (0.85f, Looming(0.4f))],
    };

    /// <summary>The same in one breath with the one before.</summary>
    public static readonly Blow SecondSnap = Snap with
    {
        Name = nameof(SecondSnap), FollowsOn = true,
        WindUp = [(0, DrawnBack(0.2f)), (0.32f, DrawnBack(0.95f), Out), (0.46f, DrawnBack(1.05f))],
    };

    /// <summary>From above, and nobody is quick enough to be elsewhere.</summary>
    public static readonly Blow Plunge = new(Answer.Shield)
    {
        With = [Limb.Head], Lands = 0.33f, Waits = 0.18f, Opening = 0.6f, IsHeavy = true, Dents = 3, Quake = 0.16f, Bursts = 3.6f,
        WindUp = [(0, Looming()), (0.25f, Looming(-0.8f)), (0.7f, Towering(0.95f), Out), (1.05f, Towering(1.05f))],
        Strike = [(0, Towering(1.05f)), (0.14f, Towering(1.13f)), (0.34f, Crashed(1), In), (0.42f, Crashed(1.08f), Out), (0.66f, Crashed(1))],
        Return = [(0, Crashed(1)), (0.4f, Crashed(0.8f)), (1.1f, Looming(0.5f))],
    };

    /// <summary>Out of the water beside him.</summary>
    public static readonly Blow Lash = new(Answer.EvadeLeft)
    {
        With = [tail], Lands = 0.41f, Waits = 0.12f, Opening = 1, Dents = 3, Quake = 0.12f,
        // It lies near the surface: what warns has to be seen at once, also where the sea is shallow.
        WindUp = [(0, Looming()), (0.12f, TailUp(-0.3f)), (0.65f, TailUp(0.95f), Out), (1, TailUp(1.05f))],
        Strike = [(0, TailUp(1.05f)), (0.22f, TailUp(1.15f, -0.5f)), (0.42f, Lashing(0.1f), In), (0.57f, Lashing(-0.9f), Out), (0.79f, Lashing(-1))],
        Return = [(0, Lashing(-1)), (0.35f, Lashing(-1.1f) with { Tail = [(0, -220, 0), 0] }), (0.95f, Looming(0.3f) with { Tail = [(0, -360, 0), 0] })],
    };

    /// <summary>Out of his guard, with little warning.</summary>
    public static readonly Blow Retort = Snap with
    {
        Name = nameof(Retort), IsHeavy = true,
        WindUp = [(0, Guarding(1)), (0.3f, DrawnBack(0.95f), Out), (0.46f, DrawnBack(1.05f))],
    };

    internal static readonly Guard Counters = Manner.Guard with { Counter = Retort, OtherCounter = Retort.Mirrored };

    // Between the fights.

    /// <summary>Nothing but his coils is above the water.</summary>
    public static readonly Act Lurks = new([(0, Sunk(5.8f)), (2, Sunk(5.9f)), (4, Sunk(5.8f))]) { Loops = true, IsAbrupt = true };

    /// <summary>Up like a mast that was held under, and the frill opens. He breaks the surface after 0.25 seconds.</summary>
    public static readonly Act Surfaces = new(
    [
        (0, Sunk(5.2f)), (0.55f, Towering(0.9f), Out), (0.95f, Towering(0.7f)), (1.6f, Looming(0.6f, 0.5f)), (2.2f, Looming()),
    ])
    { IsAbrupt = true };

    public static readonly Act Dives = new([(0, Looming()), (0.3f, Towering(0.5f), Out), (0.75f, Sunk(3), In), (1.2f, Sunk(6), Out), (1.4f, Sunk(6))]) { Stays = true };

    /// <summary>The whole tail, flat over the water. It arrives after 0.95 seconds.</summary>
    public static readonly Act Sweep = new(
    [
        (0, Looming()), (0.25f, TailUp(-0.7f)), (0.65f, TailUp(0.7f), Out), (0.95f, Lashing(0), In), (1.2f, Lashing(-1), Out), (1.9f, Sunk(5.5f)), (2, Sunk(6)),
    ])
    { Stays = true };

    // In the water.

    public static readonly Act Hunts = new([(0, Hunting(-1)), (0.7f, Hunting(1)), (1.4f, Hunting(-1))]) { Loops = true };
    public static readonly Act Gapes = new([(0, Hunting(0, 4)), (0.3f, Hunting(0, 48) with { Others = Bellowing(0).Others })]) { Stays = true };

    /// <summary>The jaws meet after half a second. Then they do with him what <see cref="Swimming.Bitten"/> shows.</summary>
    public static readonly Act Bites = new(
    [
        (0, Hunting(0, 30)), (0.32f, Biting(0.7f, 0, jaw: 48), Out), (0.5f, Biting(0, 0), In), (0.6f, Biting(0.4f, 1), Out),
        (0.75f, Biting(1, -1)), (0.92f, Biting(1, 1)), (1.08f, Biting(0.9f, -1)), (1.2f, Biting(0.8f, 0, jaw: 44), Out),
        (1.45f, Biting(0.9f, 0, jaw: 8)), (2.3f, Hunting(0)),
    ])
    { Stays = true };

    // At the boat.

    /// <summary>He presses, and the hero holds.</summary>
    public static readonly Tug Presses = new()
    {
        Lost = [(0, Pressing(0, -1)), (0.15f, Pressing(0, 1)), (0.3f, Pressing(0, -1))],
        Won = [(0, Pressing(1, -1)), (0.15f, Pressing(1, 1)), (0.3f, Pressing(1, -1))],
    };

    /// <summary>His jaws are around the hero after 0.65 seconds.</summary>
    public static readonly Act Seize = new(
        [(0, Looming()), (0.35f, Towering(0.5f), Out), (0.65f, Pressing(0.9f, 0), In), (0.8f, Pressing(0.35f, 0)), (1.2f, Pressing(0.5f, 0))])
    { Stays = true };

    public static readonly Act BreaksThrough = new([(0, Pressing(0, 0)), (0.12f, Crashed(1.1f), In), (0.4f, Crashed(1)), (1, Looming(0.3f))]);
    public static readonly Act LetsGo = new([(0, Pressing(1, 0)), (0.2f, Struck(0.8f), Out), (0.5f, Struck(0.7f)), (1.1f, Looming())]);

    // At last.

    public static readonly Act Yawns = new([(0, Reeling(0.3f)), (0.9f, Yawning(1), Out), (1.9f, Yawning(1.08f)), (2.8f, Drowsy(0.3f))]) { Stays = true };
    public static readonly Act Settles = new([(0, Drowsy(0.3f)), (2.2f, Drowsy(5.6f), In), (2.4f, Drowsy(5.6f))]) { Stays = true };

    internal static Move[] InTheWater => [Sweep, Hunts, Gapes, Bites];
    internal static Move[] AtTheBoat => [Seize, Presses, BreaksThrough, LetsGo];
    internal static Act[] Acts => [Surfaces, Dives, Yawns, Settles];
}
