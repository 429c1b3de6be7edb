using static Engine.Ease;

namespace Content;

/// <summary>What the hero does in deep water, where his feet are so far below the surface as they are above the ground elsewhere.</summary>
public static class Swimming
{
    const float Deep = 4;

    /// <summary>The left hand goes in half way through, the right one at the end.</summary>
    public static readonly Act Crawl = new([(0, Stroke(0)), (0.3f, Stroke(0.25f)), (0.6f, Stroke(0.5f)), (0.9f, Stroke(0.75f)), (1.2f, Stroke(1))]) { Loops = true };

    public static readonly Act TreadWater = new([(0, Treading(-1)), (0.6f, Treading(1)), (1.2f, Treading(-1))]) { Loops = true };

    /// <summary>Seized by his legs, shaken, and dropped after 0.7 seconds.</summary>
    public static readonly Act Bitten = new(
    [
        (0, Stroke(0)), (0.1f, Caught(1, 0.3f), Out), (0.25f, Caught(-1, 0.75f)), (0.42f, Caught(1, 0.75f)), (0.58f, Caught(-1, 0.7f)),
        (0.7f, Caught(0, 0.6f)), (0.95f, Stroke(0).Moved(up: -0.2f), In), (1.15f, Stroke(0)),
    ])
    { Stays = true };

    /// <summary>Off his feet, head over heels, and under after 0.8 seconds. He comes up again at 1.5.</summary>
    public static readonly Act FallsIn = new(
    [
        (0, SwordPoses.Ready()), (0.12f, Flailing(1, 0.3f), Out), (0.4f, Tumbling(130)), (0.65f, Tumbling(250)), (0.8f, Tumbling(300).Moved(up: -1), In),
        (1.15f, Treading(1).Moved(up: -1.7f)), (1.5f, Treading(-1).Moved(up: 0.15f), Out), (1.9f, Treading(1)),
    ])
    { Stays = true };

    /// <summary>Nothing holds him up any more.</summary>
    public static readonly Act GoesUnder = new([(0, Treading(0)), (0.5f, Flailing(1, 0)), (1, Flailing(-1, -0.4f)), (2.4f, Drifting, In), (3.2f, Drifting.Moved(up: -1.2f))]) { Stays = true };

    /// <summary>On hands and knees, and up.</summary>
    public static readonly Act CrawlsAshore = new([(0, OnAllFours(0)), (0.4f, OnAllFours(1)), (0.8f, OnAllFours(0)), (1.3f, ShieldPoses.OnOneKnee), (1.9f, SwordPoses.Ready())]) { IsAbrupt = true };

    /// <summary>On his back, where the sea has left him.</summary>
    public static readonly Act WashedUp = new([(0, ShieldPoses.Lying(0)), (1.5f, ShieldPoses.Lying(0.01f)), (3, ShieldPoses.Lying(0))]) { Loops = true };

    /// <summary>He sits up, looks both ways, and gets up.</summary>
    public static readonly Act ComesRound = new(
    [
        (0, ShieldPoses.Lying(0)), (0.8f, Sitting(0)), (1.3f, Sitting(-1)), (2, Sitting(1)), (2.7f, ShieldPoses.OnOneKnee with { Face = Mien.Grave }),
        (3.5f, Posture.AtEase with { Face = Mien.Grave }),
    ])
    { Stays = true };

    internal static Move[] All => [Crawl, TreadWater, Bitten, FallsIn, GoesUnder, CrawlsAshore, WashedUp, ComesRound];

    /// <param name="round">How far the right hand has come since it went in: 1 is once round.</param>
    static Posture Stroke(float round)
    {
        var roll = 16 * MathF.Cos(MathF.Tau * round);
        var kick = MathF.Sin(2 * MathF.Tau * round);
        return new()
        {
            Shift = new(0, -1.09f, -0.35f),
            Under = Deep,
            Trunk = [(74, 0, roll), (-2, 0, roll / 2), (-4, 0, roll / 2)],
            Head = [(-18, 0, -roll), (-26, 0, -roll)],
            ArmR = Arm(round, 1),
            ArmL = Arm(round - 0.5f, -1),
            LegL = [14 * kick, 14 - 10 * kick, 50],
            LegR = [-14 * kick, 14 + 10 * kick, 50],
            Cloth = (-60, 0, roll),
            Face = Mien.Fierce,
        };
    }

    // Ahead, down and back through the water, and forward again over it with a bent elbow.
    static Bend[] Arm(float round, float side)
    {
        var over = MathF.Max(0, MathF.Sin(MathF.Tau * (round - 0.5f)));
        return [(-172 + 360 * round, 0, side * (8 + 26 * over)), -10 - 70 * over, 10];
    }

    static Posture Treading(float side) => new()
    {
        Shift = new(0, -1.22f + 0.05f * side, 0),
        Under = Deep,
        Trunk = [(12, 6 * side, 0), 6, 4],
        Head = [-8, (-16, -6 * side, 0)],
        ArmL = [(-46 - 10 * side, 0, -62), (-40, 0, -20), 10],
        ArmR = [(-46 + 10 * side, 0, 62), (-40, 0, 20), 10],
        LegL = [-34 * side - 30, 40 + 20 * side, 40],
        LegR = [34 * side - 30, 40 - 20 * side, 40],
        Cloth = -50,
        Face = Mien.Keen,
    };

    static Posture Flailing(float side, float height) => new()
    {
        Shift = new(0.2f * side, height - 0.9f, 0),
        Under = Deep,
        Trunk = [(10, 0, 24 * side), (-14, 20 * side, 10 * side), (-16, 0, 10 * side)],
        Head = [-10, (-20, 20 * side, 0)],
        ArmL = [(-150 + 50 * side, 0, -30), -40, 0],
        ArmR = [(-150 - 50 * side, 0, 30), -40, 0],
        LegL = [(-50 * side, 0, -16), 60, 20],
        LegR = [(50 * side, 0, 16), 60, 20],
        Cloth = -30,
        Face = Mien.Pained,
    };

    /// <summary>His legs are held behind him, so high above the water.</summary>
    static Posture Caught(float side, float high) => Stroke(0) with
    {
        Shift = new(0.2f * side, -1.09f + high, -0.35f),
        Trunk = [(64, 10 * side, 16 * side), (-16, 12 * side, 0), (-16, 0, 10 * side)],
        Head = [-10, (-24, 20 * side, 0)],
        ArmL = [(-130 + 50 * side, 0, -40), -40, 0],
        ArmR = [(-130 - 50 * side, 0, 40), -40, 0],
        LegL = [-8, 14, 40],
        LegR = [-4, 20, 40],
        Face = Mien.Pained,
    };

    static Posture Tumbling(float turned) => Flailing(1, 1.9f - turned / 250) with { Trunk = [(-turned, 0, 20), 20, 20] };

    static Posture Drifting => new()
    {
        Shift = new(0, -2.2f, 0),
        Under = Deep,
        Trunk = [(-34, 10, 14), 12, 14],
        Head = [10, (14, 10, 10)],
        ArmL = [(-96, 0, -50), -30, 20],
        ArmR = [(-110, 0, 46), -24, 20],
        LegL = [(-30, 0, -8), 40, 30],
        LegR = [(-10, 0, 8), 26, 30],
        Cloth = 60,
        Face = Mien.Senseless,
    };

    static Posture Sitting(float side) => new()
    {
        Shift = new(0, -0.7f, -0.4f),
        Trunk = [(0, 6 * side, 0), (16, 8 * side, 0), (14, 8 * side, 0)],
        Head = [(0, 14 * side, 0), (-8, 20 * side, 0)],
        Arms = [(-44, -10, -6), -40],
        Legs = [(-112, 8, 0), 72],
        Face = Mien.Grave,
    };

    static Posture OnAllFours(float side) => new()
    {
        Shift = new(0, -0.42f, -0.1f + 0.1f * side),
        Trunk = [(62, 0, 0), 8, 4],
        Head = [-10, -20 + 10 * side],
        ArmL = [(-76 - 16 * side, 0, -8), -10, -40],
        ArmR = [(-76 + 16 * side, 0, 8), -10, -40],
        LegL = [(-66 + 14 * side, 0, -6), 100, 40],
        LegR = [(-66 - 14 * side, 0, 6), 100, 40],
        Cloth = 30,
        Face = Mien.Pained,
    };
}
