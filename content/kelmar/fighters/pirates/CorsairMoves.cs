using static Content.Kelmar.PiratePoses;
using static Engine.Ease;

namespace Content.Kelmar;

/// <summary>How one fences with his nose: the whole fish is behind it, and it is there before one has seen it go.</summary>
public static class CorsairMoves
{
    /// <summary>His nose is too thin to be seen coming, so his whole head warns of it.</summary>
    static readonly Limb nose = Limb.Head with { Shape = (new(0, 0.225f, 0.86f), 0.24f) };

    public static readonly Manner Manner = PirateMoves.Manner with
    {
        Stands =
        [
            (0, Ready), (0.22f, Pointing(-0.1f, 1.1f, 0.05f)), (0.44f, Pointing(0.2f, 0.95f, 0)), (0.66f, Pointing(0, 0.7f, 0.06f)), (0.88f, Ready),
        ],
        Roars =
        [
            (0, Ready), (0.2f, Pointing(0, -0.9f, 0.2f), Out), (0.42f, Pointing(0, 2.6f, -0.2f), Out), (0.58f, Pointing(0.5f, 2.3f, -0.2f)),
            (0.74f, Pointing(-0.5f, 2.3f, -0.2f)), (0.95f, Pointing(0, 2.5f, -0.2f)), (1.3f, Ready),
        ],
        Recoils = [(0, Pointing(0, 0, 1)), (0.12f, Pointing(1.2f, 1.6f, 0), Out), (0.32f, Staggered(0.8f)), (0.7f, Ready)],
    };

    public static readonly Blow Thrust = new(Answer.EvadeEither)
    {
        With = [nose], Lands = 0.3f, Opening = 0.35f,
        WindUp = [(0, Ready), (0.26f, Pointing(0.7f, 0.5f, -0.4f), Out), (0.6f, Pointing(0.75f, 0.6f, -0.5f))],
        Strike =
        [
            (0, Pointing(0.75f, 0.6f, -0.5f)), (0.13f, Pointing(0.6f, 0.7f, -0.65f)), (0.3f, Pointing(0, -0.4f, 1.15f), In),
            (0.4f, Pointing(-0.05f, -0.5f, 1.2f), Out), (0.55f, Pointing(0, -0.4f, 1.05f)),
        ],
        Return = [(0, Pointing(0, -0.4f, 1.05f)), (0.3f, Pointing(0.1f, 0.4f, 0.4f)), (0.6f, Ready)],
    };

    /// <summary>Over his crossed arms: whoever has struck at those stands just right.</summary>
    public static readonly Blow Touche = Thrust with
    {
        Name = nameof(Touche),
        WindUp = [(0, Crossed(1)), (0.3f, Pointing(0.7f, 0.5f, -0.4f), Out), (0.6f, Pointing(0.75f, 0.6f, -0.5f))],
    };

    public static readonly Guard Counters = Guard.From(Ready, Crossed, seconds: 0.1f) with { Counter = Touche, OtherCounter = Touche.Mirrored };

    /// <summary>The same at a shield, which also stops the bomb that a friend may have thrown just then.</summary>
    public static readonly Blow Pierce = Touche with { Name = nameof(Pierce), Answer = Answer.Shield, Dents = 4 };

    /// <summary>From the shoulder, as one sweeps a table.</summary>
    public static readonly Blow Rake = new(Answer.EvadeLeft)
    {
        With = [nose], Opening = 0.3f,
        WindUp = [(0, Ready), (0.26f, Pointing(0.95f, 0.1f, -0.1f), Out), (0.6f, Pointing(1.05f, 0.2f, -0.15f))],
        Strike =
        [
            (0, Pointing(1.05f, 0.2f, -0.15f)), (0.13f, Pointing(1.2f, 0.2f, -0.1f)), (0.31f, Pointing(0.15f, 0, 1.1f), In),
            (0.43f, Pointing(-1.1f, 0, 1), Out), (0.6f, Pointing(-1, 0, 0.95f)),
        ],
        Return = [(0, Pointing(-1, 0, 0.95f)), (0.3f, Pointing(-0.4f, 0.3f, 0.4f)), (0.6f, Ready)],
    };

    public static readonly Blow RakeBack = Rake.Mirrored with
    {
        Name = nameof(RakeBack),
        FollowsOn = true,
        WindUp = [(0, Pointing(-1, 0, 0.95f)), (0.24f, Pointing(-1, 0.1f, 0), Out), (0.45f, Pointing(-1.05f, 0.2f, -0.15f))],
    };

    /// <summary>High and unhurried: a bomb has time. He watches it until it goes off.</summary>
    public static readonly Blow Lob = new(Answer.Shield)
    {
        With = [Limb.LeftArm], Waits = 0.1f, Opening = 0.85f, IsHarmless = true, Throws = (At: 0.2f, Reloads: 0.26f), Flies = Bombs.Burn,
        WindUp = [(0, Ready), (0.3f, Lobbing(-0.8f), Out), (0.6f, Lobbing(-1))],
        Strike = [(0, Lobbing(-1)), (0.08f, Lobbing(-1.1f)), (0.22f, Lobbing(0.9f), In), (0.4f, Lobbing(1), Out)],
        Return = [(0, Lobbing(1)), (0.24f, Fetching, Out), (0.3f, Fetching), (0.5f, Ready)],
    };

    /// <summary>Up to here, and no further.</summary>
    public static readonly Act DrawsALine = new(
    [
        (0, Ready), (0.3f, Pointing(1.2f, -1.9f, 0.35f), Out), (0.85f, Pointing(-1.2f, -1.9f, 0.35f)), (1.1f, Pointing(0, 2, -0.2f), Out), (1.45f, Pointing(0, 1.8f, -0.2f)), (1.8f, Ready),
    ]);

    /// <summary>Round and round, in a pot that he has lost.</summary>
    public static readonly Act Stirs = new([.. Enumerable.Range(0, 9).Select(static i => new Moment(0.2f * i, Pointing(MathF.Sin(MathF.PI * i / 4), -1.4f + 0.4f * MathF.Cos(MathF.PI * i / 4), 0.05f)))]) { Loops = true };

    /// <summary>Upright, from his boots to the tip of his nose.</summary>
    public static readonly Act StandsGuard = new([(0, Pointing(0, 2.4f, -0.1f)), (2, Pointing(0.04f, 2.5f, -0.1f)), (4, Pointing(0, 2.4f, -0.1f))]) { Loops = true };

    // He looks down his nose at people. Lower, it would be in the face of whoever strikes at him.
    static Posture Ready => Pointing(0.15f, 0.85f, 0);

    /// <summary>His nose points to a side and up; drive is how far he follows it.</summary>
    static Posture Pointing(float x, float y, float drive) => new()
    {
        Shift = new(0.03f * x, -0.02f - 0.07f * Math.Abs(drive), -0.04f + 0.64f * drive),
        Trunk = [(4 + 10 * drive - 3 * y, 14 * x, 0), (4 + 8 * drive - 5 * y, 14 * x, 0), (2 + 8 * drive - 6 * y, 16 * x, 0)],
        Head = [(-4 - 12 * drive - 5 * y, 14 * x, 0), (-5 - 13 * drive - 7 * y, 26 * x, -6 * x)],
        ArmL = [(6 - 20 * drive, 0, -48), (-88, 0, 20), 0],
        ArmR = [(24 + 24 * drive, 0, 52), (-24, 0, 50 * drive - 92), 0],
        LegL = [(-26 - 38 * drive, -12 - 8 * x, -6), 26 + 30 * drive, 0],
        LegR = [(10 + 34 * drive, 26 - 8 * x, 10), 14 + 6 * drive, -22 - 14 * drive],
        Tail = [(10 * drive, -26 * x, 0), (0, -26 * x, 0)],
        Face = Math.Abs(drive) > 0.1f ? Fierce : Smug,
    };

    static Posture Crossed(float firm) => Pointing(0, 1.6f, -0.15f) with { Arms = [(-84 * firm, -40, 0), -84, 0] };

    static Posture Lobbing(float over) => Pointing(-0.25f, 0.5f - 0.5f * over, 0.12f * over) with
    {
        ArmL = [(-100 - 40 * over + 60 * Math.Max(over, 0), 0, -34 + 20 * over), -44 + 34 * over, 0],
    };

    static Posture Fetching => Pointing(-0.1f, -0.2f, 0) with { ArmL = [(40, 0, -24), (-70, 40, 0), 0] };
}
