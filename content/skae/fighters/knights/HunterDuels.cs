using Engine;
using Wyrmbinder;
using static Content.Skae.KnightPoses;
using static Content.Skae.SpearDrill;
using static Engine.Ease;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;

namespace Content.Skae;

/// <summary>The hunters of the story: one runs away, one has a rank, and one has to be put together first.</summary>
public static class HunterDuels
{
    /// <summary>With his spear against his arm, three times. It was an order once.</summary>
    static readonly Act salutes = new(KnightManner.Manner.Roars, "Salutes");

    static readonly Act lies = new([(0, Heap), (3, Heap)], "Lies") { Loops = true };
    static readonly Act risesFromIt = new(
        [(0, Heap), (0.4f, Heap), (0.8f, Kneeling(1.1f), Out), (1.1f, Kneeling()), (1.5f, Standing(-1), Out), (1.8f, Stalking(0))], "RisesFromIt");

    /// <summary>As far away as the battlefield lets him be.</summary>
    public static readonly Duel First = EternalHunter.Duel.As([Throw, Thrust], [Throw], [Thrust], [Throw, Thrust, Thrust]);

    /// <summary>He comes near, and uses both ends of his spear.</summary>
    public static readonly Duel Captain = (EternalHunter.Duel with { Fighter = EternalHunter.Fighter with { Acts = [salutes] }, Begins = Marches, Damage = (14.6f, 22.4f) })
        .As([Sweep], [Thrust.AndAtOnce, OtherEnd], [Thrust], [Sweep, Thrust.AndAtOnce, OtherEnd]);

    /// <summary>Three spears at a time, and the shaft for who has come through them.</summary>
    public static readonly Duel Last = (EternalHunter.Duel with
    {
        Fighter = EternalHunter.Fighter with { Acts = [risesFromIt], Sleeps = lies }, Begins = PullsHimselfTogether, Damage = (17.3f, 25.4f),
        Rounds = [EternalHunter.Duel.Rounds[0] with { Health = 1010 }],
    }).As([Throw, Throw, Throw], [Sweep, Sweep, Sweep], [Sweep]);

    static Posture Heap => Scattered(1, 0, 0);

    static Duel As(this Duel duel, params Move[][] sequences) => duel with { Rounds = [duel.Rounds[0] with { Sequences = sequences, WhenHard = [] }] };

    static Cutscene Marches(Battlefield field) => field.Intro(seconds: 4.2f,
        (0, field.FromTheSide(seconds: 1.6f)),
        (0, BeastTo(field.BeastPlace, seconds: 1.6f, EasingTypes.EaseOutQuad)),
        (0, Beast(field.Manner.Walk)),
        (1.5f, Beast(salutes)),
        (1.9f, Sound(KnightCries.Clatters[0].Name)),
        (2.4f, Sound(KnightCries.Clatters[1].Name)),
        (2.6f, field.HisVoice));

    static Cutscene PullsHimselfTogether(Battlefield field) => field.Intro(seconds: 4.4f,
        (0, field.FromTheSide(seconds: 1)),
        (0, BeastTo(field.BeastPlace, seconds: 0.3f, EasingTypes.EaseOutQuad)),
        (0.9f, Beast(risesFromIt)),
        (0.9f, Sound(KnightCries.Clatters[1].Name)),
        (2.2f, Beast(field.Manner.Roar)),
        (2.4f, field.HisVoice));
}
