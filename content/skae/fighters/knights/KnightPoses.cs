namespace Content.Skae;

/// <summary>The postures of an armour. It moves joint by joint, as it was once taught, and stands straighter than anybody alive.</summary>
static class KnightPoses
{
    static readonly Bend[] shieldUp = [(-26, 26, -10), (-62, 34, 0), 0];

    /// <summary>Behind his shield, the sword ready beside it. Nobody inside gets tired, but the plates sag.</summary>
    public static Posture Standing(float sags = 0, float looks = 0) => new()
    {
        Shift = new(0, -0.05f - 0.02f * sags, 0),
        Trunk = [(2, 12, 0), (2 + 3 * sags, 0, 0), (1 + 4 * sags, -2, 0)],
        Head = [(0, -4, 0), (9 * sags - 2, 16 * looks - 6, 5 * looks)],
        ArmL = shieldUp,
        ArmR = [(-8 + 4 * sags, 0, 24), (-62 + 6 * sags, 0, 0), (8, 0, 0)],
        LegL = [(-24, -12, -7), 26, -4],
        LegR = [(6, 8, 8), 16, -22],
        Cloth = 6,
    };

    /// <summary>
    /// The weapon points to a side (-1 is his left, 1 his right) and up or down (1 and -1); drive is how far he throws himself
    /// after it, from 0 to 1. The shield stays where it protects him.
    /// </summary>
    public static Posture Armed(float x, float y, float drive) => new()
    {
        Shift = new(0.03f * x, -0.06f - 0.09f * drive, 0.04f + 0.42f * drive),
        Trunk = [(3 + 9 * drive, 16 * x, 0), (3 + 6 * drive - 5 * y, 14 * x, -2 * x), (3 + 6 * drive - 6 * y, 18 * x, -3 * x)],
        Head = [(-5, -20 * x, 0), (-6 - 8 * drive + 8 * y, -26 * x, 0)],
        ArmL = [(-26 + 20 * drive, 20, -12 - 16 * drive), (-62, 30, 0), 0],
        ArmR = [(-86 - 20 * drive - 62 * y, 36 * x - 10, 8), -30 + 20 * drive, 66 - 10 * y],
        LegL = [(-44 - 26 * drive, -10 - 16 * x, -6), 42 + 22 * drive, -4 - 4 * drive],
        LegR = [(12 + 16 * drive, 14 - 16 * x, 7), 24 - 4 * drive, -28 + 8 * drive],
        Cloth = 6 - 16 * drive,
    };

    /// <summary>The weapon far out to his right, where it is seen: level at 0, high at 1.</summary>
    public static Posture Brandishing(float high, float far = 1) => Armed(0.55f * far, 0.2f + 0.3f * high, -0.25f * far) with
    {
        ArmR = [(-4, 0, (64 + 62 * high) * far), (-14, 0, 14), (62, 0, 0)],
    };

    /// <summary>The weapon across his body, so that it stands out on his left.</summary>
    public static Posture Across(float far) => Armed(-0.75f * far, 0.1f, -0.2f * far) with
    {
        ArmL = [(10, 0, -30), (-40, 10, 0), 0],
        ArmR = [(-78, -52 * far, 0), (-10, -10, 0), 62],
    };

    /// <summary>The shield far out to his left, edge first.</summary>
    public static Posture ShieldOut(float far) => Armed(-0.5f * far, 0, -0.25f * far) with
    {
        ArmL = [(-56, -64 * far, -14 * far), (-34, 6, 0), 0],
        ArmR = [(14, 0, 26), -60, 10],
    };

    /// <summary>The shield goes through the place where the hero stands: 1 is still to the left, -1 far to the right.</summary>
    public static Posture ShieldThrough(float left) => Armed(-0.9f * left, 0, 1.1f) with
    {
        ArmL = [(-70, 26 - 34 * left, -8), (-26, 30, 0), 0],
        ArmR = [(24, 0, 30), -50, 10],
    };

    /// <summary>All of him is behind the shield.</summary>
    public static Posture Covered(float firm) => new()
    {
        Shift = new(0, -0.17f * firm, -0.05f * firm),
        Trunk = [(8 * firm, 24, 0), (7 * firm, -4, 0), (6 * firm, -10, 0)],
        Head = [(2, -6, 0), (10 * firm, -8, 0)],
        ArmL = [(-58 * firm, 40, 4), (-40, 40, 0), 0],
        ArmR = [(24, 0, 26), -70, 10],
        LegL = [(-56 * firm, -22, -7), 62 * firm, -12],
        LegR = [(-6, 6, 9), 52 * firm, -44],
        Cloth = -12 * firm,
    };

    /// <summary>The shield is knocked aside, or hangs there; the helmet looks somewhere else.</summary>
    public static Posture Rattled(float side, float back = 0) => new()
    {
        Shift = new(0.08f * side, -0.08f - 0.05f * back, -0.3f * back),
        Trunk = [(-5 * back, 4 + 5 * side, -5 * side), (4 - 12 * back, 4 * side, 9 * side), (8 - 14 * back, 5 * side, 10 * side)],
        Head = [(8, 0, 14 * side), (12 - 30 * back, 34 * side, 20 * side)],
        ArmL = [(6 + 14 * side - 30 * back, 0, -24 - 40 * back), (-14 - 12 * side, 0, 0), 0],
        ArmR = [(2 - 14 * side - 30 * back, 0, 20 + 40 * back), (-14 + 12 * side, 0, 0), 30],
        LegL = [(-30 - 10 * side, -12, -9), 40 + 10 * side, -12],
        LegR = [(-14 + 10 * side, 12, 9), 34 - 10 * side, -22],
        // It hangs, however he leans.
        Cloth = (31 * back - 8, 0, -17 * side),
    };

    /// <summary>On one knee, his hand on the upright sword, as he has knelt for a hundred years.</summary>
    public static Posture Kneeling(float deep = 1, float nods = 0) => new()
    {
        Shift = new(0, -0.37f * deep, 0),
        Trunk = [(10 * deep, 0, 0), (14 * deep + 2 * nods, 0, 0), (14 * deep + 2 * nods, 0, 0)],
        Head = [12 * deep, (24 * deep + 6 * nods, 0, 0)],
        ArmL = [(-40 * deep, 20, -8), (-50, 34, 0), 0],
        // The sword is turned over, and stands in the ground.
        ArmR = [(-84 * deep, -19 * deep, -10), (-91 * deep, -32 * deep, 0), (-59 * deep, 180 * deep, 0)],
        LegL = [(-112 * deep, -10, -8), 112 * deep, -8],
        LegR = [(-12 * deep, 6, 8), 104 * deep, 24],
        Cloth = -30 * deep,
    };

    /// <summary>Nobody has told him that he may stop. All that is loose swings on after each step.</summary>
    public static Posture Patrolling(float part)
    {
        var (step, late) = (MathF.Cos(MathF.Tau * part), MathF.Cos(MathF.Tau * (part - 0.14f)));
        return Standing() with
        {
            Trunk = [(3, 7 * step, 2 * late), (2, -4 * step, -2 * late), (1, -6 * step, 0)],
            Head = [(0, 2 * step, 0), (-1 + 3 * MathF.Cos(2 * MathF.Tau * (part - 0.1f)), -2 * step, -5 * late)],
            ArmR = [(-4 - 9 * late, 0, 17), -52 - 4 * late, 10],
            Cloth = 5 + 4 * late,
        };
    }

    /// <summary>Behind his shield, and hard to stop. The plates sink after each step, and the helmet last.</summary>
    public static Posture Charging(float part)
    {
        var (step, late, sinks) = (MathF.Cos(MathF.Tau * part), MathF.Cos(MathF.Tau * (part - 0.12f)), MathF.Cos(2 * MathF.Tau * (part - 0.14f)));
        return new()
        {
            Trunk = [(11, 10 * step, 4 * late), (8 + 2 * sinks, -6 * step, -4 * late), (6 + 3 * sinks, -10 * step, 0)],
            Head = [(-6, 3 * step, 0), (-9 + 9 * sinks, -3 * step, -8 * late)],
            ArmL = [(-34 + 5 * sinks, 26, -10), (-58, 34, 0), 0],
            ArmR = [(-2 - 26 * late, 0, 20), -54 - 12 * late, 12],
            Cloth = (28 + 9 * sinks, 0, -5 * late),
        };
    }

    /// <summary>Off his feet, or what is left of him on the ground.</summary>
    public static Posture Scattered(float down, float roll, float back, float height = 0) => new()
    {
        Shift = new(0, -0.76f * down + height, -back),
        Trunk = [(-84 * down, 0, roll), (-6, 14, 0), (-8, -20, 0)],
        Head = [(20 * down, 0, 20), (14 - 40 * down, 70 * down, 24)],
        ArmL = [(-30, -20, -96 * down), (-8, 0, -20), 0],
        ArmR = [(-20, 20, 84 * down), (-10, 0, 30), 20],
        LegL = [(-26, -10, -26), 60, 30],
        LegR = [(2, 10, 30), 14, 40],
        Cloth = 0,
    };
}
