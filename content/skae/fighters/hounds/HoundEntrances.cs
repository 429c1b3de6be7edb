/*
 * Puts together the cut-scenes with which a hound's fight opens. Each scene hands field.Intro its
 * whole length and a list of steps, each with the second at which it starts. The hound comes to
 * field.BeastPlace while the camera looks from the side, and then plays acts kept here, some of
 * them made from the motions of his blows. Where one such act follows another, its start is
 * reckoned from the length of the one before. HoundDuels picks a scene for a duel through Begins.
 */
using Engine;
using Wyrmbinder;
using static Content.HoundPoses;
using static Engine.Ease;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content.Skae;

/// <summary>How hell hounds come upon somebody, if they don't simply run at him.</summary>
static class HoundEntrances
{
    /// <summary>
    /// He sniffs to one side and then the other, so the sign of the second number turns each time.
    /// It lasts 1.8 seconds and FollowsATrack starts it at 1, so it ends at 2.8, just when the roar
    /// begins.
    /// </summary>
    static readonly Act tracks = new(
    [
        (0, Sniffing(1.6f, -1)), (0.4f, Sniffing(1.8f, 1)), (0.8f, Sniffing(1.5f, -0.8f)), (1.15f, Sniffing(1.7f, 0.5f)),
        (1.35f, Lurking(-1), Out), (1.8f, Lurking(-0.8f)),
    ], "Tracks");

    static readonly Act gathers = new(HoundBlows.Slam.WindUp, "Gathers") { Stays = true }, stamps = new(HoundBlows.Slam.Strike, "Stamps");

    static readonly Act backsOff = new(FireBlows.Spit.WindUp, "BacksOff") { Stays = true };
    /// <summary>
    /// The flame comes 0.14 seconds into the act. SpringsBack is taken off its place ahead, so a
    /// change of that constant moves the flame too.
    /// </summary>
    static readonly Act blazes = new(FireBlows.Spit.Strike, "Blazes")
    {
        Stays = true, Shows = (Flame.Hot.Blaze("HoundBlazes", size: 1.3f), 0.14f, new(0, 1.2f, 0.5f - FireBlows.SpringsBack)), Quake = 0.08f,
    };
    /// <summary>
    /// Spit has to have a Return: the mark behind it quiets the compiler and checks nothing.
    /// </summary>
    static readonly Act returns = new(FireBlows.Spit.Return!, "Returns");

    /// <summary>Flat on the ground, his head on his paws.</summary>
    public static readonly Act Dozes = new([(0, Dozing(0)), (1.6f, Dozing(1)), (3.4f, Dozing(0))]) { Loops = true };

    /// <summary>
    /// Begins in the posture with which Dozes begins and ends, so that rising fits on to sleeping.
    /// Started at 0.35 it would end at 1.65, but the roar takes over at 1.6.
    /// </summary>
    static readonly Act getsUp = new([(0, Dozing(0)), (0.25f, Dozing(-1.5f), Out), (0.7f, Crouched(0.9f)), (1.05f, Lurking(1), Out), (1.3f, Lurking())], "GetsUp");

    public static Act[] All => [tracks, gathers, stamps, backsOff, blazes, returns, getsUp];

    /// <summary>His nose is on the ground: somebody else has come this way before.</summary>
    public static Cutscene FollowsATrack(Battlefield field) => field.Intro(seconds: 4.7f,
        (0, field.FromTheSide(seconds: 1.1f)),
        (0, BeastTo(field.BeastPlace, seconds: 1.2f, EasingTypes.EaseOutQuad)),
        (0, Beast(field.Manner.Walk)),
        (1, Beast(tracks)),
        (2.8f, Beast(field.Manner.Roar)),
        (3.1f, field.HisVoice),
        (3.1f, Shake(ShakeTypes.Random, 0.06f, seconds: 0.6f, rise: 0.1f)));

    /// <summary>He lets the ground say how heavy he is.</summary>
    public static Cutscene Stamps(Battlefield field)
    {
        const float Gathers = 0.8f;
        // A wind-up of 1 second would give falls = 1.8, lands = 2.12 and a scene of 3.82 seconds.
        // Shake, dust and sound share the one moment of landing, which has to fit the strike's
        // motion.
        var (falls, lands) = (Gathers + gathers.Motion.Length, Gathers + gathers.Motion.Length + 0.32f);
        return field.Intro(seconds: lands + 1.7f,
            (0, field.FromTheSide(seconds: 1.1f)),
            (0, BeastTo(field.BeastPlace, seconds: 0.9f, EasingTypes.EaseOutQuad)),
            (0, Beast(field.Manner.Run)),
            (Gathers, Beast(gathers)),
            (Gathers + 0.2f, field.HisVoice),
            (falls, Beast(stamps)),
            (lands, Shake(ShakeTypes.MoreDown, 0.22f, seconds: 0.35f, fade: 0.25f)),
            (lands, Effect(CutsceneEffectsType.groundHitBig, field.BeastPlace)),
            (lands, Sound("rocks_small")));
    }

    /// <summary>He keeps his distance, and shows what he keeps it for.</summary>
    public static Cutscene Blazes(Battlefield field)
    {
        const float BacksOff = 0.6f;
        // The strike starts when the wind-up has run its length. Its sound follows 0.1 seconds
        // later and its flame 0.14, and he comes back when the strike's own length is over.
        var spits = BacksOff + backsOff.Motion.Length;
        return field.Intro(seconds: spits + 1.9f,
            (0, field.FromTheSide(seconds: 1.1f)),
            (0, BeastTo(field.BeastPlace, seconds: 0.7f, EasingTypes.EaseOutQuad)),
            (0, Beast(field.Manner.Run)),
            (BacksOff, Beast(backsOff)),
            (spits, Beast(blazes)),
            (spits, field.HisVoice),
            (spits + 0.1f, Sound("helldog_fire_ball")),
            (spits + blazes.Motion.Length, Beast(returns)));
    }

    /// <summary>He has lain by the fire with whom he has left, and gets up because he must.</summary>
    public static Cutscene GetsUp(Battlefield field) => field.Intro(seconds: 4,
    [
        (0, field.FromTheSide(seconds: 1.1f)),
        (0, BeastTo(field.BeastPlace, seconds: 0.3f, EasingTypes.EaseOutQuad)),
        (0.35f, Beast(getsUp)),
        (1.6f, Beast(field.Manner.Roar)),
        (1.9f, field.HisVoice),
        .. Scripts.WithBand(field, 2.2f, CutsceneFlowEventTypes.minionCall),
    ]);

    /// <summary>
    /// Breath lifts the trunk a little: 1 puts it at -0.518 and -1.5 at -0.548. The legs are left
    /// to OnPaws.
    /// </summary>
    static Posture Dozing(float breath) => new Posture
    {
        Shift = new(0, -0.53f + 0.012f * breath, 0), Under = 0.1f,
        Trunk = [(2, 0, 0), (2 - breath, 0, 0), (4, 0, 0)],
        Head = [(48 + breath, 6, 0), (-34, 4, 8), 2],
        Tail = [(-14, 40, 0), (0, 40, 0)],
    }.OnPaws();
}
