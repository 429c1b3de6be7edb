using static Content.Kelmar.CrabPoses;
using static Engine.Ease;

namespace Content.Kelmar;

/// <summary>How crabs strike. There is only one claw to watch, on whichever side it is held.</summary>
public static class CrabBlows
{
    /// <summary>Where he comes up: so far beside his place, and ahead of it.</summary>
    const float Beside = 0.8f, Ahead = 0.25f;

    /// <summary>Far out on its own side, and from there across everything.</summary>
    public static readonly Blow Scythe = new(Answer.EvadeLeft)
    {
        With = [Limb.RightArm], Opening = 0.35f, WindUp = Draws(1), Strike = Sweeps(1), Return = Withdraws(1),
    };

    /// <summary>He has carried it over to the other side.</summary>
    public static readonly Blow Backhand = new(Answer.EvadeRight)
    {
        With = [Limb.RightArm with { From = "handR" }], Opening = 0.35f, WindUp = Draws(-1), Strike = Sweeps(-1), Return = Withdraws(-1),
    };

    /// <summary>Out of his guard: what has met the claw gets the claw.</summary>
    public static readonly Blow Retort = Scythe with
    {
        Name = nameof(Retort),
        WindUp = [(0, Shut(1)), (0.32f, Drawn(1, 0.95f), Out), (0.65f, Drawn(1, 1.1f))],
    };

    public static readonly Guard PaysBack = Crabs.Manner.Guard with { Counter = Retort };

    /// <summary>A backhand out of a scythe, and the other way round.</summary>
    public static readonly Blow AndBack = Backhand with { Name = nameof(AndBack), FollowsOn = true, WindUp = DrawsAgain(-1) };
    public static readonly Blow AndForth = Scythe with { Name = nameof(AndForth), FollowsOn = true, WindUp = DrawsAgain(1) };

    /// <summary>Into the sand here, and out of it beside the hero, with the claw already drawn.</summary>
    public static readonly Blow ComesUpLeft = Scythe with
    {
        Name = nameof(ComesUpLeft),
        WindUp = Burrows(1),
        Strike = Sweeps(1, Beside),
        Return = Withdraws(1, Beside),
    };

    public static readonly Blow ComesUpRight = Backhand with
    {
        Name = nameof(ComesUpRight),
        WindUp = Burrows(-1),
        Strike = Sweeps(-1, Beside),
        Return = Withdraws(-1, Beside),
    };

    /// <summary>He has gone a long way round. There is time to draw back for him.</summary>
    public static readonly Blow ComesLate = ComesUpLeft with { Name = nameof(ComesLate), WindUp = Burrows(1, longer: 0.9f) };

    /// <summary>Straight up, and straight down.</summary>
    public static readonly Blow Hammer = new(Answer.Shield)
    {
        With = [Limb.RightArm], Lands = 0.33f, Waits = 0.2f, Opening = 0.45f, IsHeavy = true, Dents = 4, Quake = 0.12f, Bursts = 2.6f,
        WindUp = [(0, Beckoning()), (0.22f, Shut(0.6f)), (0.6f, Hoisted(0.95f), Out), (1, Hoisted(1.08f))],
        Strike =
        [
            (0, Hoisted(1.08f)), (0.13f, Hoisted(1.2f)), (0.34f, Pounding(1, 0.55f), In),
            (0.4f, Pounding(1.15f, 0.55f), Out), (0.62f, Pounding(1, 0.5f)),
        ],
        Return = [(0, Pounding(1, 0.5f)), (0.3f, Pounding(0.7f, 0.4f)), (0.85f, Beckoning())],
    };

    // 1 is his right, which is the hero's left.
    static Motion Draws(float side) =>
        [(0, Beckoning()), (0.32f, Drawn(side, 0.9f), Out), (0.6f, Drawn(side, 1)), (0.8f, Drawn(side, 1.1f))];

    static Motion DrawsAgain(float side) =>
        [(0, Sweeping(side, 0.45f)), (0.28f, Drawn(side, 1.05f), Out), (0.5f, Drawn(side, 1.1f))];

    static Motion Burrows(float side, float longer = 0) =>
    [
        (0, Beckoning()), (0.14f, Shut(0.9f)), (0.14f, nameof(Digger.Digs)), (0.26f, Dug(0.3f, 0.06f, tilt: -14)), (0.38f, Dug(0.5f, -0.06f, tilt: 12)),
        (0.56f, Dug(1.7f), In), (0.95f + longer, Dug(1.7f, Beside * side, Ahead)), (0.98f + longer, nameof(Digger.ComesUp)),
        (1.2f + longer, Drawn(side, 1).Moved(Beside * side, 0.12f, Ahead), Out), (1.34f + longer, Drawn(side, 1).Moved(Beside * side, ahead: Ahead)),
        (1.55f + longer, Drawn(side, 1.1f).Moved(Beside * side, ahead: Ahead)),
    ];

    static Motion Sweeps(float side, float beside = 0) =>
    [
        (0, Drawn(side, 1.1f).Moved(beside * side)), (0.13f, Drawn(side, 1.25f).Moved(beside * side)),
        (0.31f, Sweeping(0.2f * side, 0.55f).Moved(0.6f * beside * side), In),
        (0.43f, Sweeping(-side, 0.5f).Moved(0.5f * beside * side), Out), (0.64f, Sweeping(-0.95f * side, 0.45f).Moved(0.5f * beside * side)),
    ];

    static Motion Withdraws(float side, float beside = 0) =>
    [
        (0, Sweeping(-0.95f * side, 0.45f).Moved(0.5f * beside * side)),
        (0.3f, Sweeping(-0.4f * side, 0.25f).Moved(0.3f * beside * side)), (0.75f, Beckoning()),
    ];
}
