namespace Content;

/// <summary>The postures of those on four legs.</summary>
public static class HoundPoses
{
    public static Posture Lurking(float deep = 0, float side = 0) => new Posture
    {
        Shift = new(0.02f * side, -0.07f - 0.025f * deep, 0),
        Trunk = [(0, 2 * side, 0), (4, -2 * side, 0), (3, -2 * side, 0)],
        Head = [(22 + 3 * deep, 3 * side, 0), (-24 - 2 * deep, 0, 4 * side), 9 + 6 * deep],
        Tail = [(30, 8 * side, 0), (10, 10 * side, 0)],
    }.OnPaws();

    public static Posture Sniffing(float low, float side) => new Posture
    {
        Shift = new(0, -0.02f - 0.02f * low, 0),
        Trunk = [0, 2 * low, 3 * low],
        Head = [(10 + 26 * low, 14 * side, 0), (-8 - 8 * low, 10 * side, 6 * side), 8 * low],
        Tail = [(4, 12 * side, 0), (0, 10 * side, 0)],
    }.OnPaws();

    /// <summary>At a part of his walk. Each paw has its own beat: the left hind one, the left forepaw, and the same on the right.</summary>
    public static Posture Pacing(float part)
    {
        var (hips, shoulders, nod) = (Wave(part), Wave(part - 0.25f), Wave(2 * part - 0.7f));
        return new Posture
        {
            Shift = new(-0.015f * Wave(part - 0.3f), -0.07f - 0.012f * nod, 0),
            Trunk = [(0, 4 * hips, 2.5f * Wave(part - 0.3f)), (1, -5 * hips, 0), (2 + nod, 4 * shoulders, -3 * Wave(part - 0.55f))],
            Head = [(20 + 5 * nod, -3 * shoulders, 0), (-18 - 2 * nod, -2 * shoulders, 0), 4],
            Tail = [(16 + 3 * nod, -14 * hips, 0), (0, -14 * Wave(part - 0.12f), 0)],
        }.OnPaws(frontL: Step(part - 0.25f), frontR: Step(part - 0.75f), hindL: Step(part), hindR: Step(part - 0.5f));

        static float Wave(float part) => MathF.Cos(MathF.Tau * part);
    }

    // A paw comes down, is carried back with the ground, and swings ahead again.
    static (float Ahead, float Up) Step(float part)
    {
        const float Stands = 0.64f, Stride = 0.5f, High = 0.17f;
        part -= MathF.Floor(part);
        if (part < Stands) return (Stride * (0.5f - part / Stands), 0);
        var swung = (part - Stands) / (1 - Stands);
        return (Stride * (swung * swung * (3 - 2 * swung) - 0.5f), High * MathF.Sin(MathF.PI * swung));
    }

    /// <summary>In a gallop: stretched out at 1, gathered at -1; the forehand rises at 1 and is caught at -1.</summary>
    public static Posture Galloping(float stretched, float rises) => new Posture
    {
        Shift = new(0, -0.06f + 0.06f * MathF.Abs(stretched), 0),
        Trunk = [-9 * rises, 5 - 9 * stretched, 2 - 6 * stretched],
        Head = [14 + 10 * stretched + 6 * rises, -14, 16],
        Tail = [44 + 8 * stretched, 12 * stretched],
    }.OnPaws(
        frontL: (0.05f + 0.42f * stretched, 0.13f + 0.13f * rises), frontR: (0.13f + 0.42f * stretched, 0.13f + 0.13f * rises),
        hindL: (-0.38f * stretched, 0.1f - 0.1f * rises), hindR: (0.08f - 0.38f * stretched, 0.1f - 0.1f * rises));

    /// <summary>Sunk back for a leap, and curled to his right as far as the side says. His rump sways while his eyes don't.</summary>
    public static Posture Crouched(float far, float side = 0, float sways = 0) => new Posture
    {
        Shift = new(0.08f * side + 0.05f * sways, -0.17f * far, -0.2f * far),
        Trunk = [(7 * far, 8 * side + 8 * sways, 3 * sways), (2, 10 * side - 5 * sways, -2 * sways), (4, 10 * side - 3 * sways, -sways)],
        Head = [(12 * far, 22 * side, 0), (-30 * far, -36 * side, -12 * side), 14 * far + 22 * MathF.Abs(side)],
        Tail = [(44 * far, -30 * side + 34 * sways, 0), (14, 24 * sways, 0)],
    }.OnPaws();

    public static Posture Leaping(float forward, float high, float jaw) => new()
    {
        Shift = new(0, high, forward),
        Trunk = [-8, 0, 0],
        Head = [26, (-24, 0, 10), jaw],
        ArmL = [(-58, 0, -8), -14, 50],
        ArmR = [(-70, 0, 8), -8, 44],
        LegL = [60, -30, 24],
        LegR = [50, -22, 28],
        Tail = [56, 8],
    };

    /// <summary>Down on the forelegs, which take the weight.</summary>
    public static Posture Landed(float forward, float side = 0, float force = 1) => new Posture
    {
        Shift = new(0, -0.12f * force, forward),
        Trunk = [(8 * force, 8 * side, 0), (5, 6 * side, 0), (2, 6 * side, 0)],
        Head = [(12, 8 * side, 0), (-24, 6 * side, 0), 8],
        Tail = [(36 * force, -14 * side, 0), 8],
    }.OnPaws(forward + 0.08f);

    /// <summary>Side on, head low behind a raised shoulder.</summary>
    public static Posture Guarding(float firm) => new Posture
    {
        Shift = new(0.06f, -0.18f * firm, -0.16f),
        Trunk = [(0, -12 * firm, 0), (6, -10 * firm, 0), (8, -8 * firm, 0)],
        Head = [(40 * firm, 18 * firm, 0), (-36, 24 * firm, 0), 22],
        Tail = [(20, -20, 0), 0],
    }.OnPaws(-0.1f);

    /// <summary>His legs go their own ways, and his head does not know where up is.</summary>
    public static Posture Reeling(float side) => new Posture
    {
        Shift = new(0.08f * side, -0.13f, 0.02f * side),
        Trunk = [(3, 5 * side, 7 * side), (2, -4 * side, -3 * side), (4, -6 * side, -5 * side)],
        Head = [(24, 16 * side, 0), (0, 10 * side, 22 * side), 24],
        Tail = [(0, 20 * side, 0), (-20, 10 * side, 0)],
    }.OnPaws();

    /// <summary>A blow from one side throws the head and the forehand to the other.</summary>
    public static Posture Hurt(float side, float forward = 0) => new Posture
    {
        Shift = new(0.1f * side, -0.1f, forward - 0.16f),
        Trunk = [(-8, 8 * side, 4 * side), (-4, 8 * side, 0), (-6, 12 * side, 10 * side)],
        Head = [(0, 28 * side, 0), (-16, 28 * side, 26 * side), 38],
        ArmL = [(-30, 0, -18), -30, 70],
        ArmR = [(-14, 0, 20), -36, 70],
        Tail = [(10, -30 * side, 0), (0, -20 * side, 0)],
    }.OnPaws(forward - 0.05f);

    public static Posture Howling(float loud) => new Posture
    {
        Shift = new(0, -0.1f, 0.04f),
        Trunk = [-6, -2, -4 * loud],
        Head = [-14 * loud, (-22 * loud, 0, 8 * loud - 8), 44 * loud],
        Tail = [70 * loud, 20],
    }.OnPaws();

    /// <summary>His forelegs give in first, and he tips to his side.</summary>
    public static Posture Buckled => new Posture
    {
        Shift = new(0.1f, -0.31f, 0.04f),
        Trunk = [(8, 0, -22), (4, 4, -6), (4, 4, -8)],
        Head = [(-20, 8, 0), (10, 10, -12), 14],
        Tail = [(-10, 20, 0), (-10, 10, 0)],
    }.OnPaws(-0.05f);

    /// <summary>His legs are folded as if he lay on his belly.</summary>
    public static Posture Tipping => new Posture { Shift = new(0, -0.47f, 0), Trunk = [0, 0, 0] }.OnPaws() with
    {
        Shift = new(0.2f, -0.6f, 0.02f),
        Trunk = [(4, 4, -58), (4, 2, -3), (4, 2, -6)],
        Head = [(-8, 8, 0), (10, 10, -10), 16],
        Tail = [(-14, 20, 0), (-10, 12, 0)],
    };

    /// <summary>On his side, legs out.</summary>
    public static Posture Dead(float down) => new()
    {
        Shift = new(0.3f * down, -0.68f * down, 0),
        Trunk = [(0, 6, -84 * down), 4, (6, 0, -4)],
        Head = [(10, 8, 0), (6, 8, -4), 18],
        ArmL = [(-10, 0, 24), -16, 40],
        ArmR = [(-34, 0, -4), -10, 46],
        LegL = [(-14, 0, 24), 10, 0],
        LegR = [(-28, 0, -4), 18, 6],
        Tail = [(-20, 20, 0), (-10, 16, 0)],
        Others = down > 0.85f ? [Hound.EyesShut] : [],
    };
}
