using static Content.Kelmar.TitanPoses;
using static Engine.Ease;

namespace Content.Kelmar;

/// <summary>
/// How the Titan Crab fights. All his slams fall alike: a shield that goes up as the claw comes down, and no earlier, hardly feels them.
/// </summary>
static class TitanMoves
{
    public static readonly Manner Manner = new()
    {
        Stands = [(0, Closed()), (0.8f, Closed(1, 0.6f)), (1.6f, Closed(0, 0.2f)), (2.4f, Closed(1, -0.6f)), (3.2f, Closed())],
        Rests =
        [
            (0, Asleep(0)), (2.4f, Asleep(0)), (2.8f, Asleep(1), Out), (3.3f, Asleep(1, 1)), (3.9f, Asleep(1, 1)), (4.4f, Asleep(1, -1)),
            (5, Asleep(1, -1)), (5.2f, Asleep(0), In), (6.5f, Asleep(0)),
        ],
        Walks = Steps(seconds: 2.1f, stride: 0.11f),
        Runs = Steps(seconds: 0.9f, stride: 0.2f),
        Roars =
        [
            (0, Closed()), (0.5f, Closed(-2), In), (0.95f, Hoisted(1), Out), (1.1f, Hoisted(0.92f)), (1.25f, Hoisted(1.05f)),
            (1.4f, Hoisted(0.92f)), (1.6f, Hoisted(1.05f)), (2.3f, Closed()),
        ],
        Recoils = [(0, Slamming(0, 0.2f)), (0.16f, Agape(0.4f, 0.6f), Out), (0.4f, Agape(0.2f, 0.3f)), (0.75f, Closed())],
        Guard = Guard.From(Closed(), static firm => Closed(-2 * firm), seconds: 0.15f) with { Lasts = (0.5f, 0.8f) },
        Reels = [(0, Agape(0)), (0.5f, Agape(1)), (1, Agape(0)), (1.5f, Agape(-1)), (2, Agape(0))],
        IsStruck = static side => Agape(1.6f * side, MathF.Abs(side)),
        Jolt = (0.22f, 6, 6, 0.5f),
        // He sits down, and is a reef again.
        Dies =
        [
            (0, Agape(0)), (0.3f, Agape(1.8f, 1), Out), (0.8f, Agape(-1.6f, 0.8f)), (1.3f, Agape(0.6f, 0.2f)), (1.65f, Asleep(1).Moved(up: -0.04f), In),
            (1.78f, Asleep(1).Moved(up: 0.03f), Out), (1.95f, Asleep(1), In), (2.4f, Asleep(1, 1)), (2.9f, Asleep(1, -0.4f)), (3.3f, Asleep(0)),
        ],
    };

    /// <summary>One eye, then the other.</summary>
    public static readonly Act Peeps = new(
        [(0, Asleep(0)), (0.5f, Asleep(0)), (0.75f, Asleep(1), Out), (1.1f, Asleep(1, 0.8f)), (1.45f, Asleep(1, -0.3f)), (1.9f, Asleep(1, -0.3f))])
    { Stays = true };

    public static readonly Act Rises = new(
        [(0, Asleep(1, -0.3f)), (0.2f, Asleep(0.6f).Moved(up: -0.05f)), (0.65f, Closed(3), Out), (1.1f, Closed())])
    { Stays = true };

    /// <summary>To the left and to the right, and down. His load gets as far as the sand.</summary>
    public static readonly Act Sinks = new(
    [
        (0, Asleep(0)), (0.3f, Sunk(0.2f, 0.05f)), (0.6f, Sunk(0.38f, -0.05f)), (0.9f, Sunk(0.54f, 0.04f)), (1.15f, Sunk(0.64f, 0)),
        (1.15f, nameof(KeelBearer.LetsGo)), (1.5f, Sunk(0.9f, -0.04f)), (2.3f, Sunk(1.7f, 0), In),
    ])
    { Stays = true };

    /// <summary>One half of the door swings wide open, and slams.</summary>
    public static readonly Blow Slam = new(Answer.Shield)
    {
        With = [Limb.RightArm], Lands = 0.28f, Waits = 0.15f, Opening = 0.4f, Dents = 5, Quake = 0.12f,
        WindUp = [(0, Closed()), (0.5f, Swung(0.9f), Out), (0.9f, Swung(1.05f))],
        Strike =
        [
            (0, Swung(1.05f)), (0.1f, Swung(1.2f)), (0.28f, Slamming(0.15f, 0.28f), In),
            (0.42f, Slamming(-0.9f, 0.28f), Out), (0.66f, Slamming(-0.85f, 0.25f)),
        ],
        Return = [(0, Slamming(-0.85f, 0.25f)), (0.4f, Slamming(-0.4f, 0.1f)), (0.9f, Closed())],
    };

    /// <summary>The same, but he enjoys the moment before it.</summary>
    public static readonly Blow LateSlam = Slam with
    {
        Name = nameof(LateSlam),
        Waits = 0.3f,
        WindUp = [(0, Closed()), (0.5f, Swung(0.9f), Out), (0.9f, Swung(1.1f)), (1.2f, Swung(0.85f)), (1.55f, Swung(1.12f))],
    };

    /// <summary>The other half, right after the first.</summary>
    public static readonly Blow SecondSlam = Slam with
    {
        Name = nameof(SecondSlam),
        FollowsOn = true,
        WindUp = [(0, Slamming(0.85f, 0.25f)), (0.4f, Swung(1), Out), (0.62f, Swung(1.05f))],
    };

    /// <summary>The same out of his guard.</summary>
    public static readonly Blow SuddenSlam = Slam with
    {
        Name = nameof(SuddenSlam),
        WindUp = [(0, Closed(-2)), (0.4f, Swung(0.95f), Out), (0.65f, Swung(1.05f))],
    };

    /// <summary>Flat and from far out, round whatever one holds before oneself. Whoever lets it pass has him open too.</summary>
    public static readonly Blow Reap = new(Answer.EvadeLeft)
    {
        With = [Limb.RightArm], Lands = 0.36f, Waits = 0.15f, Opening = 0.5f, Dents = 5, Quake = 0.12f,
        WindUp = [(0, Closed()), (0.5f, Outstretched(0.9f), Out), (0.95f, Outstretched(1.05f))],
        Strike =
        [
            (0, Outstretched(1.05f)), (0.15f, Outstretched(1.2f)), (0.36f, Reaping(0.45f, 0.28f), In),
            (0.49f, Reaping(-0.7f, 0.28f), Out), (0.72f, Reaping(-0.85f, 0.25f)),
        ],
        Return = [(0, Reaping(-0.85f, 0.25f)), (0.4f, Reaping(-0.4f, 0.1f)), (0.9f, Closed())],
    };

    /// <summary>Both halves from above. One looks up at them, as the hero does.</summary>
    public static readonly Blow Fell = new(Answer.Shield)
    {
        Filmed = (From: new(0, -1.2f, 0.7f), To: new(0, 0.5f, 0)),
        With = [Limb.RightArm, Limb.LeftArm], Lands = 0.28f, Waits = 0.25f, Opening = 0.6f, IsHeavy = true, Dents = 12, Quake = 0.2f, Bursts = 4.3f,
        WindUp = [(0, Closed()), (0.25f, Closed(-2)), (0.75f, Hoisted(0.95f), Out), (1.2f, Hoisted(1.06f))],
        Strike =
        [
            (0, Hoisted(1.06f)), (0.1f, Hoisted(1.14f)), (0.29f, Felled(1, 0.28f), In),
            (0.36f, Felled(1.15f, 0.28f), Out), (0.64f, Felled(1, 0.25f)),
        ],
        Return = [(0, Felled(1, 0.25f)), (0.4f, Felled(0.8f, 0.2f)), (1.1f, Closed())],
    };

    static Motion Steps(float seconds, float stride) =>
        [.. Enumerable.Range(0, 5).Select(i => new Moment(seconds * i / 4, Creeping(i / 4f, stride)))];
}
