namespace Content;

/// <summary>The postures of those who are a metre tall. Whatever they do, they do it on bent knees.</summary>
public static class SmallFolkPoses
{
    public static Posture Ready => Armed(0.3f, -0.45f, 0);

    /// <summary>
    /// The weapon points to a side (-1 is his left, 1 his right) and up or down (1 and -1); drive is how far he throws himself
    /// after it, from 0 to 1.
    /// </summary>
    public static Posture Armed(float x, float y, float drive) => new()
    {
        Shift = new(0.03f * x, -0.07f - 0.05f * drive + 0.03f * y, 0.03f + 0.32f * drive),
        Trunk = [(7 + 8 * drive - 4 * y, 16 * x, 0), (7 + 9 * drive - 9 * y, 16 * x, -4 * x), (6 + 9 * drive - 12 * y, 22 * x, -5 * x)],
        Head = [(-8, -20 * x, 0), (-14 - 8 * drive + 14 * y, -30 * x, 4 * x)],
        ArmL = [(-40 + 50 * drive, 14, -20 - 16 * drive), -70 + 30 * drive, 10],
        ArmR = [(-82 - 72 * y, 38 * x - 8, 8), -40 + 30 * drive, 56 + 18 * y],
        LegL = [(-52 - 16 * drive, -14 - 16 * x, -6), 58 + 4 * drive, -14 - 6 * drive],
        LegR = [(-42 + 52 * drive, 18 - 16 * x, 6), 58 - 18 * drive, -22 + 28 * drive],
    };

    /// <summary>The weapon far out to his right, where it is seen: level at 0, high at 1.</summary>
    public static Posture Brandishing(float high, float far = 1) => Armed(0.35f * far, 0.4f + 0.4f * high, -0.2f * far) with
    {
        ArmR = [(-10, 0, (62 + 48 * high) * far), (-20, 0, 10), (75, 0, 0)],
    };

    /// <summary>In the air, with everything he has stretched ahead or drawn up behind him.</summary>
    public static Posture Leaping(float ahead, float height, float weaponUp) => new()
    {
        Shift = new(0, height, ahead),
        Trunk = [(10 - 16 * weaponUp, 8, 0), (6 - 18 * weaponUp, 6, 0), (6 - 20 * weaponUp, 8, 0)],
        Head = [(-6, -8, 0), (-14 + 26 * weaponUp, -10, 0)],
        ArmL = [(-80 - 70 * weaponUp, -8, -16), -40, 20],
        ArmR = [(-92 - 82 * weaponUp, 8, 12), -30 - 30 * weaponUp, 40],
        LegL = [(-78, -14, -6), 96, 20],
        LegR = [(-30, 14, 6), 84, 30],
    };

    /// <summary>The weapon across his face.</summary>
    public static Posture Guarding(float firm) => new()
    {
        Shift = new(0, -0.1f * firm, -0.08f * firm),
        Trunk = [(8, 12, 0), (8, 4, 0), (8, 4, 0)],
        Head = [(-4, -10, 0), (-8, -12, 0)],
        ArmL = [(-96, 30, 0), -62, 0],
        ArmR = [(-92, -34, 0), -70, (30, 0, 46)],
        LegL = [(-62 * firm, -22, -8), 68 * firm, -16],
        LegR = [(-40 * firm, 20, 8), 62 * firm, -28],
    };

    /// <summary>Struck on the head: the knees give way to one side.</summary>
    public static Posture Dizzy(float side, float bent = 0.4f) => new()
    {
        Shift = new(0.07f * side, -0.06f - 0.05f * bent, 0),
        Trunk = [(-4, 8 * side, -7 * side), (8, 6 * side, 10 * side), (14, 8 * side, 10 * side)],
        Head = [(14, 0, 14 * side), (10, 14 * side, 20 * side)],
        ArmL = [(-6 - 12 * side, 0, -24), -20, 20],
        ArmR = [(-6 + 12 * side, 0, 24), -20, 30],
        LegL = [(-34 - 12 * side, -12, -10), 50 + 12 * side, -14],
        LegR = [(-34 + 12 * side, 12, 10), 50 - 12 * side, -14],
    };

    /// <summary>On his back, or on the way there: how much he is down, and to which side he rolls.</summary>
    public static Posture Down(float down, float roll, float back, float height = 0) => new()
    {
        Shift = new(0, -0.225f * down + height, -back),
        Trunk = [(-86 * down, 0, roll), -6, -4],
        Head = [8 * down, (14 - 6 * down, 16, 8)],
        ArmL = [(-6, -20, -74), -16, 100 * down],
        ArmR = [(0, 20, 66), -14, 100 * down],
        // One knee up, and that foot on the ground.
        LegL = [(-34, -10, -16), 46 + 60 * down, 10 - 10 * down],
        LegR = [(-10 + 24 * down, 10, 18), 20 - 18 * down, 20],
    };

    /// <summary>Where others needn't hear him. His hands dangle like a rabbit's.</summary>
    public static Posture Sneaking(float part)
    {
        var (step, roll, bounce) = (MathF.Cos(MathF.Tau * part), MathF.Cos(MathF.Tau * (part + 0.1f)), MathF.Cos(2 * MathF.Tau * part));
        return new()
        {
            Trunk = [(14, 7 * step, 4 * roll), (11 + 2 * bounce, -4 * step, -4 * roll), (9 + 2 * bounce, -7 * step, 0)],
            Head = [(-13 - 3 * bounce, 2 * step, 0), (-20 - 3 * bounce, 2 * step, -5 * roll)],
            ArmL = [(-38 + 12 * step, 0, -8), -92, 42 + 8 * bounce],
            ArmR = [(-44 - 12 * step, 0, 8), -88, 44 + 8 * bounce],
        };
    }

    /// <summary>Nose first, as if the ground were hot, the weapon over his shoulder.</summary>
    public static Posture Scurrying(float part)
    {
        var (step, bounce) = (MathF.Cos(MathF.Tau * part), MathF.Cos(2 * MathF.Tau * part));
        return new()
        {
            Trunk = [(26, 8 * step, 0), (14 + 3 * bounce, -5 * step, 0), (10 + 3 * bounce, -9 * step, 0)],
            Head = [(-20 - 4 * bounce, 4 * step, 0), (-30 - 5 * bounce, 2 * step, 5 * step)],
            ArmL = [(-20 + 46 * step, 0, -26), -70 + 16 * step, 20],
            ArmR = [(-58 - 8 * bounce, 0, 44), -124 + 8 * bounce, -24],
        };
    }

    /// <summary>A blow that ends low ends on the ground before him, and not in it.</summary>
    public static Posture Levelled(this Posture posture, float y) =>
        y >= 0 ? posture : posture with { ArmR = [posture.ArmR[0], posture.ArmR[1], posture.ArmR[2] with { Pitch = posture.ArmR[2].Pitch + 100 * y }] };

    /// <summary>He rubs his hands, and can't keep still.</summary>
    public static Posture Crouching(float rub, float look) => new()
    {
        Shift = new(0, -0.075f - 0.012f * rub, 0),
        Trunk = [12, (10, look * 2, 0), (10, look * 5, 0)],
        Head = [(-12, look * 6, 0), (-16 + rub * 5, look * 14, look * -7)],
        ArmL = [(-34, 34, -6), (-72 - rub * 12, 30, 0), -10 + rub * 30],
        ArmR = [(-34, -34, 6), (-72 + rub * 10, -30, 0), 20 - rub * 30],
        Legs = [(-52, 20, 6), 58 + rub * 6, -18 - rub * 4],
    };
}
