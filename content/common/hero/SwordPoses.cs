namespace Content;

/// <summary>The postures of someone with a sword in his right hand and a shield on his left arm.</summary>
public static class SwordPoses
{
    public static Posture Ready(float sink = 0) => Human.Ready(sink) with { Face = Mien.Keen };

    /// <summary>
    /// The sword points to a place of the picture: -1 is left or low, 1 is right or high. The body turns with it and the eyes
    /// stay on the enemy; drive is how far the weight is thrown into the blow.
    /// </summary>
    public static Posture Swinging(float x, float y, float drive) => new()
    {
        Shift = new(0.02f * x, -0.08f - 0.08f * drive, 0.28f + 0.3f * drive),
        Trunk = [(3 + 7 * drive, 10 + 17 * x, 0), (4 + 5 * drive - 7 * y, 12 * x, -3 * x), (5 + 5 * drive - 8 * y, 16 * x, -4 * x)],
        Head = [(-6, -18 * x, 0), (-8 - 7 * drive + 8 * y, -24 * x - 4, 0)],
        ArmL = [(-34 + 30 * drive, 8, -12 - 14 * drive), -64],
        // However low the blow, its end is not in the ground.
        ArmR = [(-88 - 24 * drive - 62 * y, 34 * x - 16, 6), -30 + 18 * drive, 70 - 14 * y + 70 * MathF.Min(y + 0.7f, 0)],
        LegL = [(-41 - 23 * drive, -8 - 17 * x, -5), 40 + 22 * drive, -3 - 6 * drive],
        LegR = [(11 + 13 * drive, 14 - 17 * x, 7), 22 - 4 * drive, -26 + 8 * drive],
        Cloth = (10 + 18 * drive, 0, -8 * x),
        Face = Mien.Fierce,
    };

    /// <summary>All his weight is behind the blade, and the other foot has left the ground for the step that follows.</summary>
    public static Posture OnTheBackFoot(float x, float y) => Swinging(x, y, -0.3f) with
    {
        Shift = new(0.02f * x, -0.11f, -0.1f),
        LegL = [(-56, -8 - 10 * x, -5), 62, 4],
        LegR = [(-14, 14 - 10 * x, 7), 44, -30],
    };

    public static Posture DrawnBack(float effort) => new()
    {
        Shift = new(0, -0.11f * effort, -0.12f * effort),
        Trunk = [(-2, 30 * effort, 0), (-4 * effort, 16 * effort, -4), (-8 * effort, 20 * effort, -6)],
        Head = [(0, -28 * effort, 0), (2, -34 * effort, 0)],
        ArmL = [(-70, 24, -6), -46],
        ArmR = [(-140 * effort, 34, 24), -70 * effort, -10],
        LegL = [(-44, -30 * effort, -5), 40, 2],
        LegR = [(-6, 0, 9), 48 * effort, -34],
        Cloth = 4,
        Face = Mien.Keen,
    };

    /// <summary>Drawn back, but with the blade above his head, where nothing hides it.</summary>
    public static Posture Raised(float effort) => DrawnBack(effort) with { ArmR = [(-150 * effort, 10, 16), -34, 58] };

    public static Posture Repelled => new()
    {
        Shift = new(0, -0.09f, -0.16f),
        Trunk = [(-8, 30, 0), (-10, 10, 0), (-12, 14, 0)],
        Head = [(6, -24, 0), (8, -26, 0)],
        ArmL = [(-30, 10, -50), -50],
        ArmR = [(-120, 60, 30), -50, -30],
        LegL = [(-40, -28, -5), 30, -4],
        LegR = [(14, -4, 7), 34, -30],
        Cloth = -10,
        Face = Mien.Pained,
    };

    public static Posture Unsheathing => new()
    {
        Shift = new(0, -0.05f, 0),
        Trunk = [(4, -10, 0), (6, -14, 0), (6, -16, 0)],
        Head = [0, (-8, 30, 0)],
        ArmL = [(-10, 0, -16), -30],
        ArmR = [(-50, -50, -10), -70, 30],
        LegL = [(-20, 10, -4), 26],
        LegR = [(4, 10, 4), 16, -16],
        Face = Mien.Keen,
    };

    public static Posture AboutToCheer => new()
    {
        Shift = new(0, -0.08f, 0),
        Trunk = [0, 10],
        ArmL = [(-30, 0, -10), -60],
        ArmR = [(-40, 0, 10), -80],
        LegL = [(-24, 0, -4), 40, -14],
        LegR = [(-20, 0, 4), 40, -18],
        Face = Mien.Friendly,
    };

    public static Posture Cheering(float high) => new()
    {
        Shift = new(0, 0.02f * high, 0),
        Trunk = [0, -8 * high, -8 * high],
        Head = [0, -14 * high],
        ArmL = [(-40, 0, -40), -80],
        ArmR = [(-176 * high, 0, 12), -8, 68],
        Legs = [(-4, 0, 5), 8, 0],
        Face = Mien.Glad,
    };
}
