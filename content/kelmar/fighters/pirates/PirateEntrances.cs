/*
 * Holds the animations of pirates who are not fighting yet, and the opening scenes that lead from
 * there to the fight. An Act is a list of times and postures; those that loop end in the posture
 * they began with, so that no jump shows. A scene is a list of times and events handed to
 * field.Intro, which moves the camera, the pirate and his voice side by side. Nothing ties the
 * times of a scene to those of the Act it plays except the numbers, so change them together.
 */
using Wyrmbinder;
using static Content.Kelmar.PiratePoses;
using static Engine.Ease;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content.Kelmar;

/// <summary>What pirates do while nobody looks, and how they take it when somebody does.</summary>
static class PirateEntrances
{
    /// <summary>On his back, as he came off the hook.</summary>
    public static readonly Act Flops = new(
    [
        (0, Flopping(0, 0.3f)), (0.9f, Flopping(0, 0.3f)), (1.05f, Flopping(1, 0.33f, 0.16f), Out), (1.2f, Flopping(-0.2f, 0.3f), In),
        (1.33f, Flopping(0.7f, 0.32f, 0.07f), Out), (1.45f, Flopping(0, 0.3f), In), (2.4f, Flopping(0, 0.3f)),
    ])
    { Loops = true };

    /// <summary>The same on purpose: he rests.</summary>
    public static readonly Act LiesInTheSun = new([(0, Flopping(0, 0.3f)), (1.7f, Flopping(0.14f, 0.3f)), (3.4f, Flopping(0, 0.3f))]) { Loops = true };

    /// <summary>
    /// Starts as Flops does, flat on his back, so one can follow the other. His boots come down at
    /// 0.76 in OnGuard(3), a deep crouch that takes up the landing, and by 1.1 he stands on guard.
    /// FlipsToHisFeet starts this at 0.7 and shakes the ground at 1.45, which is that landing; move
    /// one and the other must follow.
    /// </summary>
    public static readonly Act GetsUp = new(
    [
        (0, Flopping(0, 0.3f)), (0.2f, Flopping(-0.5f, 0.3f)), (0.42f, Flopping(1.2f, 0.2f, 0.55f), Out), (0.62f, Staggered(0.4f).Moved(up: 0.2f)),
        (0.76f, OnGuard(3), In), (1.1f, OnGuard()),
    ]);

    public static readonly Act PicksHisTeeth = new([(0, Picking(0)), (0.35f, Picking(1)), (0.6f, Picking(0.2f)), (0.95f, Picking(1)), (1.2f, Picking(0)), (2.2f, Picking(0.1f)), (2.6f, Picking(0))]) { Loops = true };

    /// <summary>Bent double, with both arms in a bag.</summary>
    public static readonly Act Rummages = new([(0, Digging(-1)), (0.3f, Digging(1)), (0.6f, Digging(-0.8f)), (0.9f, Digging(0.9f)), (1.5f, Digging(0.8f)), (1.8f, Digging(-1))]) { Loops = true };

    /// <summary>Nobody has seen anything.</summary>
    public static readonly Act TurnsRound = new(
        [(0, Digging(0)), (0.18f, Loitering(1, -1) with { Face = Startled }, Out), (0.9f, Loitering(1, -1) with { Face = Startled }), (1.3f, Loitering(-1, 1)), (1.9f, Loitering(-1, 0.8f)), (2.2f, OnGuard())]);

    /// <summary>From his back to his boots in one flip.</summary>
    public static Cutscene FlipsToHisFeet(Battlefield field) => field.Intro(seconds: 4.3f,
    [
        (0, field.FromTheSide(seconds: 1)),
        (0, BeastTo(field.BeastPlace, seconds: 0.3f, EasingTypes.EaseOutQuad)),
        (0.7f, Beast(GetsUp)),
        (1.45f, Shake(ShakeTypes.MoreDown, 0.07f, seconds: 0.2f)),
        (1.45f, Effect(CutsceneEffectsType.groundHit, field.BeastPlace)),
        (1.85f, Beast(field.Manner.Roar)),
        (2.1f, field.HisVoice),
        .. Scripts.WithBand(field, 2.8f, CutsceneFlowEventTypes.minionCall),
    ]);

    /// <summary>
    /// The run and the move to his place both begin at 2.1. The move takes 0.7 seconds, so the
    /// stance at 2.8 begins just as he arrives; with a longer move he would glide the last stretch
    /// standing.
    /// </summary>
    public static Cutscene IsCaught(Battlefield field) => field.Intro(seconds: 4.3f,
        (0, field.Film(from: new(6.3f, 1.5f, -0.6f), to: new(0, 1, 0.47f * Battlefield.Reach), seconds: 0.9f)),
        (0.5f, Beast(TurnsRound)),
        (0.55f, field.HisVoice),
        (2.1f, Beast(field.Manner.Run)),
        (2.1f, BeastTo(field.BeastPlace, seconds: 0.7f, EasingTypes.EaseOutQuad)),
        (2.8f, Beast(field.Manner.Stance)));

    /// <summary>One more tooth. Then he comes, at a walk.</summary>
    public static Cutscene TakesHisTime(Battlefield field)
    {
        // The later times hang on these two: he sets out at 1.5, arrives at 2.8, calls his band at
        // 3.7, and the scene ends at 5.4. Change the 1.3 and the walk, the roar and the end move
        // along.
        const float Comes = 1.5f, There = Comes + 1.3f;
        return field.Intro(seconds: There + 2.6f,
        [
            (0, field.Film(from: new(1.5f, 1.5f, Battlefield.Reach - 2.2f), to: new(0, 1.4f, Battlefield.Reach), seconds: 0.6f)),
            (Comes, Beast(field.Manner.Walk)),
            (Comes, BeastTo(field.BeastPlace, seconds: There - Comes, EasingTypes.EaseInOutQuad)),
            (Comes, field.FromTheSide(seconds: 1.1f)),
            (There, Beast(field.Manner.Roar)),
            (There + 0.3f, field.HisVoice),
            .. Scripts.WithBand(field, There + 0.9f, CutsceneFlowEventTypes.minionCall),
        ]);
    }

    /// <summary>
    /// From 0, the hand at rest, to 1, the deepest poke. Only head, right arm and face are
    /// replaced; the rest stays as Loitering has it, with the fist on the hip.
    /// </summary>
    static Posture Picking(float pokes) => Loitering(-1, 0.2f) with
    {
        Head = [(-6, -6, 0), (-10 - 4 * pokes, -10, -8)],
        ArmR = [(-48, -34, 0), -104 - 6 * pokes, (92, 0, -50 + 8 * pokes)],
        Face = Pained,
    };

    /// <summary>
    /// From -1 to 1, with 0 in the middle, where TurnsRound takes over. The arms work against each
    /// other: at 1 the left upper arm is at -98 and its elbow at -6, while the right has -70 and
    /// -42.
    /// </summary>
    static Posture Digging(float side) => new()
    {
        Shift = new(0.03f * side, -0.08f, -0.1f),
        Trunk = [(46, 8 * side, 0), (26, 6 * side, 0), (14, 0, 4 * side)],
        Head = [(6, 0, 0), (4, 10 * side, 0)],
        ArmL = [(-84 - 14 * side, 0, -8), -24 + 18 * side, 0],
        ArmR = [(-84 + 14 * side, 0, 8), -24 - 18 * side, 40],
        LegL = [(-64, -12, -6), 44, 0],
        LegR = [(-60, 14, 6), 44, -8],
        Tail = [(-20, 20 * side, 0), (-10, 30 * side, 0)],
        Face = Smug,
    };
}
