namespace Content;

/// <summary>The postures of someone who guards himself, and of someone who has not.</summary>
public static class ShieldPoses
{
    const float StepAside = 0.8f;

    public static Posture Shielded(float firm) => new()
    {
        Shift = new(0, -0.1f * firm, -0.04f * firm),
        Trunk = [(6, 26, 0), (10 * firm, -6, 0), (10 * firm, -10, 0)],
        Head = [(-6, -4, 0), (-12, -8, 0)],
        ArmL = [(-74 * firm, 34, 10), (-64, 34, 0), 0],
        ArmR = [(26, 0, 28), -74, -4],
        LegL = [(-46 * firm, -24, -6), 48 * firm, -8],
        LegR = [(-3, 2, 9), 40 * firm, -40],
        Cloth = (12, 0, -6),
        Face = Mien.Keen,
    };

    /// <summary>The shield holds, and he gives way by a hand's breadth.</summary>
    public static Posture Pushed(float force) => new()
    {
        Shift = new(0, -0.17f * force, -0.24f * force),
        Trunk = [(0, 30, 0), (14, -4, 0), (16, -6, 0)],
        Head = [(-2, -6, 0), (4, -12, 0)],
        ArmL = [(-62, 26, 14), (-92, 34, 0)],
        ArmR = [(34, 0, 36), -64],
        LegL = [(-58, -28, -6), 44, 8],
        LegR = [(-2, -2, 9), 56, -50],
        Cloth = -6,
        Face = Mien.Fierce,
    };

    /// <summary>A long step to the left (-1) or the right, ducked under what comes. Sword and shield stay in their hands.</summary>
    public static Posture Aside(float side, float far)
    {
        var lean = -side * far;
        Bend[] bent = [(-72, 10 * side, -22 * lean), 86, (-26, 0, -6 * side)], stretched = [(-22, -4 * side, 26 * lean), 26, (-16, 0, -24 * lean)];
        return new()
        {
            Shift = new(StepAside * side * far, -0.24f * far, -0.1f),
            Trunk = [(16, 10, 16 * lean), (14, 0, 8 * lean), (12, 4, 8 * lean)],
            Head = [(-12, 0, -10 * lean), (-18, -6, -14 * lean)],
            ArmL = [(-52, 14, -14), (-66, 10, 0)],
            ArmR = [(6, 0, 32), -60, -6],
            LegL = side < 0 ? bent : stretched,
            LegR = side < 0 ? stretched : bent,
            Cloth = (10, 0, 24 * lean),
            Face = Mien.Keen,
        };
    }

    /// <summary>On the way there or back, with no foot on the ground.</summary>
    public static Posture Hopping(float side, float far) => Aside(side, far).Moved(up: 0.13f);

    /// <summary>Caught on the way aside, and thrown back where he came from.</summary>
    public static Posture Caught(float side, float force)
    {
        var lean = side * force;
        Bend[] bent = [(-56, 10 * side, 14 * side), 70, -8], stretched = [(-20, -4 * side, -16 * side), 50, -24];
        return new()
        {
            Shift = new(StepAside * side - 0.22f * lean, -0.2f, -0.2f * force),
            Trunk = [(-6, -20 * side, 10 * lean), (18, -10 * side, 8 * side), (20, -12 * side, 10 * side)],
            Head = [(10, 0, 10 * side), (14, -20 * side, 14 * lean)],
            ArmL = [(-30, 0, -60 * force), -30],
            ArmR = [(-40, 0, 50 * force), -30],
            LegL = side < 0 ? bent : stretched,
            LegR = side < 0 ? stretched : bent,
            Cloth = (-10, 0, 20 * side),
            Face = Mien.Pained,
        };
    }

    /// <summary>At -1 the blow came from the left, and throws him to the right.</summary>
    public static Posture Struck(float side, float force) => new()
    {
        Shift = new(-0.14f * side * force, -0.1f * force, -0.26f * force),
        Trunk = [(-4, 18 - 20 * side * force, 0), (16 * force, -12 * side, 8 * side * force), (18 * force, -16 * side, 10 * side * force)],
        Head = [(8, -8 * side, 0), (14 * force, -22 * side * force, 10 * side)],
        ArmL = [(-36, 10, -40 * force), -46],
        ArmR = [(-26, 0, 46 * force), -34, 10],
        LegL = [(-46, -16, -6), 40, 4],
        LegR = [(0, 4, 9), 40, -38],
        Cloth = (-16, 0, 14 * side),
        Face = Mien.Pained,
    };

    public static Posture OffHisFeet => new()
    {
        Shift = new(0, 0.04f, -0.3f),
        Trunk = [(-30, 10, 0), 20, 18],
        Head = [20, 20],
        ArmL = [(-80, 0, -30), -20],
        ArmR = [(-80, 0, 30), -20, 20],
        LegL = [(-50, 0, -8), 20, 20],
        LegR = [(-40, 0, 8), 30, 20],
        Cloth = -20,
        Face = Mien.Pained,
    };

    public static Posture Lying(float bounce) => new()
    {
        Shift = new(0, -0.7f + bounce, -0.75f),
        Trunk = [(-88, 8, 0), -2, 2],
        Head = [4 + 60 * bounce, (2 + 60 * bounce, 14, 0)],
        ArmL = [(-16 - 200 * bounce, 0, -50), -20],
        ArmR = [(-10 - 200 * bounce, 0, 56), -16, (10, 80, 0)],
        LegL = [(-34 - 100 * bounce, 0, -10), 60, 10],
        LegR = [(-6 - 100 * bounce, 0, 12), 14, 24],
        Cloth = 0,
        Face = Mien.Senseless,
    };

    /// <summary>A foot under him, and the sword hand on the ground.</summary>
    public static Posture SittingUp => new()
    {
        Shift = new(0, -0.68f, -0.55f),
        Trunk = [(-24, 14, 0), 16, 14],
        Head = [4, (0, -6, 0)],
        ArmL = [(-40, 0, -24), -50],
        ArmR = [(38, 0, 26), -20, 10],
        LegL = [(-92, 0, -8), 104, -8],
        LegR = [(-64, 0, 12), 24, 10],
        Cloth = -10,
        Face = Mien.Pained,
    };

    /// <summary>Both feet are under him again.</summary>
    public static Posture Squatting => new()
    {
        Shift = new(0, -0.45f, -0.25f),
        Trunk = [(26, 16, 0), 16, 14],
        Head = [-14, (-20, -8, 0)],
        ArmL = [(-50, 0, -16), -50],
        ArmR = [(-6, 0, 24), -30, 0],
        LegL = [(-112, -12, -6), 118, -32],
        LegR = [(-100, 12, 6), 122, -40],
        Cloth = 16,
        Face = Mien.Keen,
    };

    public static Posture OnOneKnee => new()
    {
        Shift = new(0, -0.5f, -0.3f),
        Trunk = [(10, 20, 0), 24, 20],
        Head = [-16, (-20, -10, 0)],
        ArmL = [(-40, 0, -20), -40],
        ArmR = [(10, 0, 24), -30, 10],
        LegL = [(-100, -20, -8), 110, -16],
        LegR = [(-20, 0, 6), 120, 20],
        Cloth = 20,
        Face = Mien.Keen,
    };
}
