using static Content.GiantPoses;
using static Engine.Ease;

namespace Content.Frisel;

/// <summary>What Frisel does that no other giant does.</summary>
public static class FriselMoves
{
    /// <summary>When he comes down again after breaking out.</summary>
    public const float Landing = 0.95f;

    /// <summary>Only the ice on his back is above the snow, and that breathes.</summary>
    public static readonly Act Buried =
        new([(0, UnderTheSnow), (2, UnderTheSnow.Moved(up: 0.1f)), (4, UnderTheSnow)]) { Loops = true, IsAbrupt = true };

    /// <summary>Out of the snow with both arms, and down on his fists. He shakes his fur, and then he sees you.</summary>
    public static readonly Act BreaksOut = new(
    [
        (0, UnderTheSnow), (0.3f, Leaping(0.7f), Out), (0.62f, Leaping(1.1f)),
        (Landing, Landed(-0.45f, 0), In), (1.12f, Landed(-0.62f, 0), Out),
        (1.4f, Landed(-0.56f, 1)), (1.54f, Landed(-0.55f, -1)), (1.68f, Landed(-0.54f, 1)), (1.85f, Landed(-0.5f, 0)), (2.4f, Hulking()),
    ]) { IsAbrupt = true };

    /// <summary>Over something that he has not seen, and flat on his face after 0.8 seconds.</summary>
    public static readonly Act Stumbles = new(
    [
        (0, Treading), (0.25f, Heaving.Moved(ahead: 0.3f)), (0.5f, Landed(-0.3f, 1).Moved(ahead: 0.5f)),
        (0.8f, Sprawled(0.1f), In), (0.92f, Sprawled(0.12f), Out), (1.08f, Sprawled(0), In), (1.6f, Sprawled(0)),
    ]) { Stays = true };

    public static readonly Act GetsUp = new(
    [
        (0, Sprawled(0)), (0.6f, Landed(-0.6f, 0)), (0.85f, Landed(-0.56f, 1)),
        (1, Landed(-0.55f, -1)), (1.15f, Landed(-0.54f, 1)), (1.8f, Hulking()),
    ]);

    public static readonly Act Yawns = new([(0, Nodding(0)), (0.9f, Yawning(1), Out), (1.7f, Yawning(1.1f)), (2.5f, Drowsy)]);

    /// <summary>He sits down, tips over, and is gone.</summary>
    public static readonly Act CurlsUp = new(
    [
        (0, Drowsy), (0.8f, Sinking(1), In), (1.3f, Sinking(0.95f)),
        (2.1f, Slumbering(0), In), (2.25f, Slumbering(1), Out), (2.6f, Slumbering(0)),
    ]) { Stays = true };

    public static readonly Act Asleep = new([(0, Slumbering(0)), (2.2f, Slumbering(1)), (5, Slumbering(0))]) { Loops = true };

    /// <summary>The same with open eyes. It doesn't come.</summary>
    public static readonly Act LiesAwake = new([(0, Awake(0)), (1.4f, Awake(1)), (3.4f, Awake(0))]) { Loops = true, IsAbrupt = true };

    /// <summary>On all fours, and up, as somebody who has done so eighty times this night.</summary>
    public static readonly Act Rises = new(
        [(0, Awake(0)), (0.5f, Awake(1.5f)), (1.2f, Landed(-0.58f, 0), Out), (1.6f, Landed(-0.62f, 0)), (2.3f, Swaying(0.4f)), (2.8f, Hulking())]);

    /// <summary>He lifts his fist once more, and can't think what for.</summary>
    public static readonly Act GivesUp = new(
        [(0, Swaying(0)), (0.7f, FistUp(0.9f), Out), (1.2f, FistUp(0.8f)), (2, Nodding(1)), (2.8f, Nodding(-0.7f)), (3.4f, Drowsy)]) { Stays = true };

    /// <summary>One fist, from high above his shoulder.</summary>
    public static readonly Blow Smash = new(Answer.EvadeEither)
    {
        With = [Limb.RightArm], Lands = 0.32f, Opening = 0.6f, Dents = 3, Quake = 0.2f,
        WindUp = [(0, Hulking()), (0.55f, FistUp(0.92f), Out), (1, FistUp(1))],
        Strike =
        [
            (0, FistUp(1)), (0.14f, FistUp(1.1f)), (0.25f, FistOver), (0.33f, FistDown), (0.42f, FistDown.Moved(up: -0.05f), Out),
            (0.54f, Rebounding with { ArmR = [(-20, -10, -8), -76, -10] }), (0.65f, Rebounding),
        ],
        Return = [(0, Rebounding), (1, Hulking(0.4f))],
    };

    static Posture UnderTheSnow => Curled(-2.35f) with { Under = 2.5f };

    static Posture FistUp(float high) => new()
    {
        Shift = new(0.15f, 0.02f, -0.25f),
        Trunk = [(-4, 4, 0), (-6, 2, 3), (-8, 2, 6)],
        Head = [(8, -4, 0), (6, -6, -6), 20],
        ArmL = [(-30, 0, -16), -30, -10],
        ArmR = [(-20, 0, 112 * high), (-20, 0, 30), -25],
        LegL = [(-20, -12, -4), 24, 2],
        LegR = [(14, 6, 4), 8, -16],
    };

    // It comes down before him, and not from the side to which the hero steps.
    static Posture FistOver => FistUp(1) with
    {
        Shift = new(0, -0.05f, 0.2f),
        Trunk = [(6, -4, 0), (4, -4, 2), (4, -8, 4)],
        ArmR = [(-150, -10, 0), (-14, 0, 0), -15],
    };

    static Posture FistDown => new()
    {
        Shift = new(0, -0.42f, 0.45f),
        Trunk = [(24, -10, 0), (14, -8, 2), (14, -14, 4)],
        Head = [(-14, 6, 0), (-26, 10, 0), 26],
        ArmL = [(34, 0, -34), -26, -20],
        ArmR = [(-92, -6, -8), -4, -6],
        LegL = [(-82, -6, -4), 72, -14],
        LegR = [(-16, 8, 6), 52, -50],
    };

    /// <summary>The ground throws his fist back past his hip, and there is room before him.</summary>
    static Posture Rebounding => FistDown with
    {
        Shift = new(0, -0.36f, 0.2f),
        Trunk = [(20, -6, 0), (12, -4, 0), (12, -6, 0)],
        Head = [(-12, 2, 0), (-24, 6, 0), 30],
        ArmR = [(8, 0, 16), -26, -10],
    };

    static Posture Sprawled(float bounce) => Lying(bounce).Moved(ahead: 1.4f);

    // Whatever the rest of him does, his face is seen.
    static Posture Nodding(float side) => Swaying(side) with { Head = [(-16, -6 * side, 4 * side), (-8, 10 * side, 14 * side), 14] };

    static Posture Drowsy => Nodding(0.4f) with { Others = [FriselFigure.EyesShut] };

    static Posture Sinking(float deep) => Kneeling(deep) with { Head = [-14, (-8, 6, 10), 14] };

    static Posture Yawning(float wide) => Roaring(0) with
    {
        Head = [-8, (-16, 0, 8), 46 * wide],
        Arms = [(-24, 0, 108 * wide), (-30, 0, 44), -30],
        Others = [FriselFigure.EyesShut],
    };

    // As dogs lie by a fire, with his chin on his fists.
    static Posture Slumbering(float air) => new()
    {
        Shift = new(0, -0.9f + 0.03f * air, -0.9f),
        // His beard is below him.
        Under = 0.25f,
        Trunk = [66, 4 - 2 * air, 4 - 2 * air],
        Head = [(-38, 0, 0), (-38 + 2 * air, 8, 14), 2 + 4 * air],
        Arms = [(0, -60, 90 - 2 * air), (-120, 0, -20), 0],
        Legs = [(-150, 24, 14), 150, 20],
        Others = [FriselFigure.EyesShut],
    };

    static Posture Awake(float air) => Slumbering(air) with { Others = [] };

    // Head back, arms thrown up and apart, legs trailing.
    static Posture Leaping(float height) => new()
    {
        Shift = new(0, height, 0),
        Trunk = [-8, -12, -14],
        Head = [4, 8, 36],
        Arms = [(-30, 10, 112), -46, 20],
        LegL = [(12, -6, -6), 34, 20],
        LegR = [(-6, 6, 6), 50, 20],
    };

    static Posture Landed(float height, float shake) => new()
    {
        Shift = new(0, height, -0.1f),
        Trunk = [30, (14, shake * 5, 0), (12, shake * 9, 0)],
        Head = [(-16, shake * -8, shake * 6), (-34, shake * -12, shake * 12), 12],
        Arms = [(-50, -8, 34), (-56, 0, -10), -10],
        Legs = [(-84, 20, 6), 80, -26],
    };
}
