using Engine;
using Wyrmbinder;
using static Content.Skae.KnightPoses;
using static Engine.Ease;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content.Skae;

/// <summary>How those move who have been armour for a hundred years. Every motion ends with a rattle, because nobody holds the plates.</summary>
static class KnightManner
{
    public const string Sleeper = "A knight, asleep again";

    public static readonly SceneObject LightGoesOut = new("LightGoesOut")
    {
        EffectKit.Glow(Armour.Light, 2.4f, 0.6f), EffectKit.Motes(Armour.Light, rate: 40, width: 0.8f, speed: 2.2f, size: 0.26f, seconds: 0.7f, follows: false),
    };

    public static readonly Manner Manner = new()
    {
        Stands = [(0, Standing()), (0.9f, Standing(0.8f, -0.5f)), (1.5f, Standing(1, -0.6f)), (1.62f, Standing(-0.3f, 0.1f), Out), (1.8f, Standing()), (2.6f, Standing())],
        // His helmet sinks. Then he remembers.
        Rests =
        [
            (0, Standing()), (1, Standing(0.6f, 0.8f)), (2.6f, Standing(2.6f, 0.6f)), (3.1f, Standing(3, 0.6f)),
            (3.24f, Standing(-1), Out), (3.4f, Standing(0.2f)), (4.2f, Standing(0, -1)), (5.2f, Standing()),
        ],
        Walks = Walking.Steps.Under(Patrolling, seconds: 1.3f, reach: 0.65f),
        Runs = Running.Strides.Under(Charging, seconds: 0.72f, reach: 0.85f, apart: 3),
        // Sword against shield, three times: it was an order once.
        Roars =
        [
            (0, Standing()), (0.25f, Brandishing(0.3f), Out), (0.4f, Beating, In), (0.58f, Brandishing(0.1f, 0.7f), Out), (0.72f, Beating, In),
            (0.9f, Brandishing(0.1f, 0.7f), Out), (1.04f, Beating, In), (1.14f, Beating), (1.5f, Standing()),
        ],
        Recoils = [(0, Armed(0, 0, 0.8f)), (0.12f, Armed(1.4f, 1.1f, -0.3f), Out), (0.34f, Rattled(0.8f, 0.5f)), (0.75f, Standing())],
        // He looks over the edge before he comes out again: time enough to draw back.
        Guard = Guard.From(Standing(), Covered, seconds: 0.12f) with { Sinks = [(0, Covered(1)), (0.35f, Covered(0.72f)), (0.6f, Standing())] },
        Reels = [(0, Rattled(0)), (0.35f, Rattled(1)), (0.7f, Rattled(0)), (1.05f, Rattled(-1)), (1.4f, Rattled(0))],
        IsStruck = static side => Rattled(1.5f * side, 1),
        Jolt = (0.2f, 7, 5, 0.45f),
        // He kneels down again where he was woken, and the light goes out.
        Dies =
        [
            (0, Rattled(0.4f, 1)), (0.35f, Rattled(-1, 0.4f)), (0.8f, Standing(1)), (1.25f, Kneeling(0.9f), In), (1.35f, Kneeling(1.04f), Out),
            (1.5f, Kneeling()), (1.9f, Kneeling(1, 1), In), (2, Kneeling(1, 3), Out), (2.4f, Kneeling(1, 3)),
        ],
    };

    /// <summary>As he lay before, and lies again.</summary>
    public static readonly Act Sleep = new([(0, Kneeling(1, 3)), (2.4f, Kneeling(1, 2.4f)), (4.8f, Kneeling(1, 3))]) { Loops = true };

    /// <summary>Whoever stood at his side goes back to sleep elsewhere.</summary>
    public static Cutscene LiesDown(Battlefield field) => field.Victory(seconds: 4.6f,
    [
        (2.6f, StaysBehind(field, after: 2.6f, Sleep)),
        (0.1f, Beast(field.Manner.Death with { Shows = (LightGoesOut, 1.9f, new(0, 1.1f, 0.2f)) })),
        (0.1f, field.FromTheSide(seconds: 1.8f, EasingTypes.EaseOutCubic)),
        (1.35f, Sound(KnightCries.Clatters[1].Name)),
        (2, Sound(KnightCries.Sighs[1].Name, 0.7f)),
        .. field.HasBand ? [(0.6f, Event(CutsceneFlowEventTypes.minionEscape))] : ((float, CutsceneData)[])[],
    ]);

    /// <summary>He kneels where he fought until somebody wakes him again.</summary>
    public static CutsceneData StaysBehind(Battlefield field, float after, Act asleep)
    {
        field.BeastIsGoneAfter(after + 0.05f);
        return Remnant.Drops(field.Fighter.Body(Sleeper, begins: asleep, moves: asleep), at: field.Beast);
    }

    static Posture Beating => Armed(-0.2f, 0.1f, 0.1f) with
    {
        ArmL = [(-52, 34, -4), (-48, 34, 0), 0],
        ArmR = [(-62, -26, 0), (-56, -10, 0), 50],
    };
}
