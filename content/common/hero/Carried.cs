namespace Content;

/// <summary>The hero in the claws of somebody larger, and on his back.</summary>
public static class Carried
{
    public static readonly Act Dangles = new([(0, Hanging(1)), (0.22f, Hanging(-1)), (0.44f, Hanging(1))]) { Loops = true, IsAbrupt = true };

    public static readonly Act Clings = new([(0, Clinging(0)), (0.3f, Clinging(1)), (0.6f, Clinging(0))]) { Loops = true, IsAbrupt = true };

    internal static Move[] All => [Dangles, Clings];

    // He runs, but there is nothing to run on.
    static Posture Hanging(float step) => new()
    {
        Shift = default(System.Numerics.Vector3),
        Trunk = [(-8, 4 * step, 0), 4, 6],
        Head = [10, (14, 10 * step, 0)],
        ArmL = [(-30, 0, -96 - 8 * step), -30],
        ArmR = [(-30, 0, 96 - 8 * step), -30, 20],
        LegL = [(-34 + 34 * step, 0, -8), 50 - 20 * step, 20],
        LegR = [(-34 - 34 * step, 0, 8), 50 + 20 * step, 20],
        Cloth = 30,
        Face = Mien.Pained,
    };

    static Posture Clinging(float bounce) => new()
    {
        Shift = new(0, -0.3f + 0.07f * bounce, 0),
        Trunk = [14 + 4 * bounce, 12, 12],
        Head = [-8, (-12 + 8 * bounce, 12 - 24 * bounce, 0)],
        ArmL = [(-84 - 8 * bounce, 0, -14), -14],
        ArmR = [(-84 - 8 * bounce, 0, 14), -14, 40],
        LegL = [(-50, 0, -58), 66, 10],
        LegR = [(-50, 0, 58), 66, 10],
        Cloth = 60 + 16 * bounce,
        Face = Mien.Pained,
    };
}
