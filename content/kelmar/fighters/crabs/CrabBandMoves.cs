/*
 * Holds the acts of the small crabs as lists of timed poses, which CrabBand hands to its sidekicks
 * and their animators. Where a key holds a name instead of a pose, it names a method of Digger or
 * Tunneller, which sit on the same body. Burst goes under in its wind-up, sets out, comes up in
 * its strike and goes home in its return, and each part starts in the pose in which the one before
 * it ended. Felled and Booted start from the leap of that strike, so a change to the leap concerns
 * them as well.
 */
using Wyrmbinder;
using static Content.Kelmar.CrabPoses;
using static Engine.Ease;
using static Wyrmbinder.PlayerFightLogic;

namespace Content.Kelmar;

/// <summary>How the small crabs fight: from below.</summary>
public static class CrabBandMoves
{
    /// <summary>
    /// One effect for both deaths. It has to stand above Felled and Booted, because static fields
    /// are set in the order of the text and those two would otherwise take null.
    /// </summary>
    static readonly Engine.SceneObject cut = new("CrabCut")
    {
        EffectKit.Flare(0xFFC83C, 2.4f, 0.2f), EffectKit.Ring(0xFFE9B0, 2), EffectKit.Sparks(0xFFB038, 30, 7, 0.055f, 0.5f), EffectKit.Splinters(SeaSenses.Sand, 20, 6, 0.09f),
    };

    /// <summary>
    /// Borrows the stance of the crabs' common manner and only adds that it repeats.
    /// </summary>
    public static readonly Act Lurk = new(Crabs.Manner.Stands) { Loops = true };

    /// <summary>
    /// Starts in the same buried pose, Dug(1.7f), with which Flee ends, and ends in Beckoning, from
    /// which Flee, Hit and the wind-up of Burst go on. Change either end and the crab jumps between
    /// acts.
    /// </summary>
    public static readonly Act Enter = new(
    [
        (0, Dug(1.7f)), (0.05f, nameof(Digger.ComesUp)), (0.3f, Towering(1).Moved(up: 0.3f), Out), (0.48f, Towering(0), In),
        (0.62f, Towering(1)), (0.74f, Towering(0), In), (1, Beckoning()),
    ])
    { IsAbrupt = true };

    /// <summary>Who has seen enough digs himself in.</summary>
    public static readonly Act Flee = new(
        [(0, Beckoning()), (0.12f, Shut(0.9f)), (0.14f, nameof(Digger.Scatters)), (0.3f, Dug(0.5f, 0.06f, tilt: -14)), (0.5f, Dug(1.7f), In), (2, Dug(1.7f))])
    { Stays = true };

    /// <summary>
    /// One flinch, listed for the centre. Force scales only the first value of the pose: half the
    /// force gives Dizzy(0.6f, 0.8f).
    /// </summary>
    public static readonly Flinch Hit = Flinch.Of(HitDirections.CenterCenter, Beckoning(), static force => Dizzy(1.2f * force, 0.8f));

    /// <summary>Down, along, and up before the hero's belt. The rules send the trail ahead of him.</summary>
    public static readonly Blow Burst = new(Answer.Shield)
    {
        With = [Limb.RightArm], Lands = 0.43f, Waits = 0, Opening = 0.1f,
        WindUp =
        [
            (0, Beckoning()), (0.2f, Towering(1), Out), (0.34f, Shut(0.9f), In), (0.36f, nameof(Digger.Scatters)), (0.5f, Dug(0.35f, 0.08f, tilt: -14)),
            (0.64f, Dug(0.5f, -0.08f, tilt: 14)), (0.78f, Dug(0.65f, 0.08f, tilt: -12)), (1.05f, Dug(1.7f), In), (1.38f, nameof(Tunneller.SetsOut)), (1.86f, Dug(1.7f)),
        ],
        Strike =
        [
            (0, Dug(1.7f)), (0.02f, nameof(Digger.ComesUp)), (0.13f, Leaping(0.7f, 1), Out), (0.3f, Leaping(0.78f, 1.1f)), (0.37f, Leaping(0.7f, 1)),
            (0.45f, Leaping(0.4f, 0), In), (0.64f, Pounding(1, 0.1f), In),
        ],
        Return =
        [
            (0, Pounding(1, 0.1f)), (0.05f, nameof(Digger.Scatters)), (0.35f, Dug(1.7f), In), (0.4f, nameof(Tunneller.GoesHome)), (0.42f, nameof(Digger.ComesUp)),
            (0.62f, Towering(1).Moved(up: 0.2f), Out), (0.9f, Beckoning()),
        ],
    };

    /// <summary>Off the shield, over his back, and home.</summary>
    public static readonly Act Bounces = new(
    [
        (0, Leaping(0.5f, 0)), (0.16f, Tumbling(0.8f, -0.5f, turned: -120), Out), (0.42f, Tumbling(0.1f, -1.3f, turned: -360), In), (0.44f, nameof(Digger.Scatters)),
        (0.7f, Dug(1.7f, ahead: -1.3f) with { Trunk = [-360] }, In), (0.74f, nameof(Tunneller.GoesHome)), (0.76f, Dug(1.7f) with { Trunk = [-360] }), (0.78f, nameof(Digger.ComesUp)),
        (1, Towering(1).Moved(up: 0.2f) with { Trunk = [-376] }, Out), (1.25f, Beckoning() with { Trunk = [-364] }),
    ], Blow.Recoil);

    /// <summary>Out of the air, and on his back.</summary>
    public static readonly Act Felled = new(
    [
        (0, Leaping(0.7f, 1)), (0.1f, Tumbling(0.5f, -0.3f, turned: -70), Out), (0.34f, Overturned(-0.3f, 1).Moved(ahead: -0.4f), In),
        (0.46f, Overturned(0, -1).Moved(ahead: -0.7f), Out), (0.6f, Overturned(-0.3f, 1).Moved(ahead: -0.9f), In), (0.75f, Overturned(-0.3f, -1).Moved(ahead: -0.95f)),
        (0.9f, Overturned(-0.3f, 0.8f).Moved(ahead: -0.95f)), (1.1f, Overturned(-0.3f, -0.4f).Moved(ahead: -0.95f)), (1.4f, Overturned(-0.3f, 0).Moved(ahead: -0.95f)),
    ])
    { Stays = true, IsAbrupt = true, Shows = (cut, 0, new(0, 1.2f, 0.5f)), Quake = 0.09f };

    /// <summary>A boot, a high bow over everybody's heads, and the sea has him back.</summary>
    public static readonly Act Booted = new(
    [
        (0, Leaping(0.7f, 1)), (0.03f, nameof(Digger.FliesOff)), (0.08f, Tumbling(0.9f, -0.4f, turned: -60), Out), (0.4f, Tumbling(4, -4, turned: -420)),
        (0.8f, Tumbling(6.2f, -9, turned: -900)), (1.2f, Tumbling(6, -15, turned: -1380)), (1.7f, Tumbling(-2, -24, turned: -2000) with { Under = 4 }),
    ])
    { Stays = true, IsAbrupt = true, Shows = (cut, 0, new(0, 1.2f, 0.5f)), Quake = 0.09f };

    /// <summary>
    /// CrabBand.Body makes the animator's states from this list, so a new act has to be entered
    /// here too. Hit is spread because a flinch brings acts of its own.
    /// </summary>
    public static Move[] All => [Lurk, Enter, Flee, .. Hit.Acts, Burst, Bounces, Felled, Booted];
}
