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
        Shift = new(0, -0.26f * down + height, -back),
        // The back of a large head, or what hangs on his back.
        Under = 0.06f,
        Trunk = [(-86 * down, 0, roll), -6, -4],
        Head = [24 * down, (14 + 6 * down, 16, 8)],
        ArmL = [(-46, -20, -74), -36, 0],
        ArmR = [(-40, 20, 66), -24, 0],
        LegL = [(-34, -10, -16), 46, 10],
        LegR = [(-10, 10, 18), 20, 20],
    };

    public static Posture Stomping => new()
    {
        Shift = new(-0.02f, -0.06f, 0),
        Trunk = [(8, 8, 4), (6, -6, -4), (6, -10, 0)],
        Head = [-8, (-12, 0, -4)],
        ArmL = [(16, 0, -18), -50],
        ArmR = [(-54, 20, 24), -60, 30],
        LegL = [-50, 40, -6],
        LegR = [8, 52, -4],
    };

    /// <summary>The other foot comes over, and all of him with it.</summary>
    public static Posture Heaving => new()
    {
        Shift = new(-0.05f, -0.01f, 0),
        Trunk = [(7, 0, -8), (6, 0, 5), (6, 0, 4)],
        Head = [-8, (-12, 0, 5)],
        ArmL = [(-18, 0, -22), -55],
        ArmR = [(-22, 20, 26), -60, 30],
        LegL = [-24, 32, -14],
        LegR = [(-70, 0, 6), 96, -20],
    };

    /// <summary>One foot is down ahead, the other is high on its way; hands dangle like a rabbit's.</summary>
    public static Posture Tiptoeing(float haste) => new()
    {
        Shift = new(-0.012f, -0.055f, 0),
        Trunk = [(10 + 4 * haste, 6, 3), (10, -3, -3), (8, -6, 0)],
        Head = [-10, (-18, 0, -5)],
        ArmL = [(-30, 0, -8), -95, 45],
        ArmR = [(-52, 0, 8), -85, 45],
        LegL = [-40 - 12 * haste, 34 + 6 * haste, -8],
        LegR = [-4 + 14 * haste, 40 + 12 * haste, -6],
    };

    /// <summary>Between two steps: all of him on one bent leg, the other knee as high as it goes.</summary>
    public static Posture SteppingOver(float haste) => new()
    {
        Shift = new(-0.02f, -0.02f, 0),
        Trunk = [(12 + 4 * haste, 0, -4), (10, 0, 3), (8, 0, 2)],
        Head = [-12, (-18, 0, 4)],
        ArmL = [(-38, 0, -8), -90, 35],
        ArmR = [(-44, 0, 8), -90, 55],
        LegL = [-36, 48, -24],
        LegR = [-64 - 8 * haste, 104, -24],
    };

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
