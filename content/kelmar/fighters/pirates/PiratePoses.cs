using static Content.SmallFolkPoses;

namespace Content.Kelmar;

/// <summary>The postures of fish that have seen how captains stand: upright, side on, and always a fist on the hip.</summary>
public static class PiratePoses
{
    public static readonly (string, Bend)[] Smug = Look(frown: 10), Fierce = Look(jaw: 24, lids: -8, frown: 28),
        Pained = Look(jaw: 32, lids: 62, frown: -16), Startled = Look(jaw: 14, lids: -34, frown: -10), Senseless = Look(jaw: 16, lids: 84);

    /// <summary>The blade points to a side and up or down, from -1 to 1; drive is how far he throws himself after it.</summary>
    public static Posture Fencing(float x, float y, float drive) => Armed(x, y, drive) with
    {
        Shift = new(0.03f * x, -0.015f - 0.075f * drive, -0.04f + 0.4f * drive),
        ArmL = [(22 + 26 * drive, 0, -52 - 12 * drive), (-24, 0, 92 - 50 * drive), 0],
        LegL = [(-26 - 38 * drive, -12 - 8 * x, -6), 26 + 30 * drive, 0],
        LegR = [(10 + 34 * drive, 26 - 8 * x, 10), 14 + 6 * drive, -22 - 14 * drive],
        Tail = [(10 * drive, 18 * x, 0), (0, 22 * x, 0)],
        Face = drive > 0.5f ? Fierce : Smug,
    };

    public static Posture OnGuard(float sink = 0) => Fencing(0.25f, -0.2f - 0.1f * sink, 0.05f * sink).Moved(up: -0.012f * sink);

    /// <summary>The blade far out to his right, where it is seen.</summary>
    public static Posture Flourishing(float high, float far = 1) => Fencing(0.35f * far, 0.4f + 0.4f * high, -0.2f * far) with
    {
        ArmR = [(-10, 0, (62 + 48 * high) * far), (-20, 0, 10), (75, 0, 0)],
        Face = Fierce,
    };

    /// <summary>Before his belly, so that it stands out on his left.</summary>
    public static Posture Across(float far) => Fencing(-0.6f * far, -0.1f, -0.1f) with { ArmR = [(-72, -44 * far, 0), -14, 66], Face = Fierce };

    public static Posture Lunging(float x, float y) => Fencing(x, y, 1.1f).Moved(ahead: 0.14f).Levelled(y);

    /// <summary>The blade upright before his nose. He would like you to try.</summary>
    public static Posture Parrying(float firm) => Fencing(0, 0, 0) with
    {
        Shift = new(0, -0.03f * firm, -0.1f * firm),
        Trunk = [(-2, 26, 0), (-2, 8, 0), (0, 6, 0)],
        Head = [(0, -16, 0), (2, -20, 0)],
        ArmR = [(-74, -26, 0), -50, (28, 0, 4)],
        Face = Look(lids: 16 * firm, frown: 20),
    };

    /// <summary>One boot as high as it goes, drawn in (0) or stretched out (1).</summary>
    public static Posture Kicking(float stretched, float ahead, float height = 0) => new()
    {
        Shift = new(0, height, ahead),
        Trunk = [(-14 - 16 * stretched, -16, 0), (-4 - 8 * stretched, -4, 0), (2, -2, 0)],
        Head = [(8, 10, 0), (10 + 8 * stretched, 8, 0)],
        ArmL = [(-20, 0, -64), (-30, 0, 20)],
        ArmR = [(10, 0, 62), -50, 40],
        LegL = [(-12 + 20 * stretched, -10, -4), 22 + 40 * height, -8],
        LegR = [(-122 + 34 * stretched, 0, 2), 112 - 108 * stretched, -14],
        Tail = [(-20 * stretched, 0, 0), -20],
        Face = Fierce,
    };

    public static Posture Boasting(float high) => Fencing(0.25f, 0.2f + high, -0.15f) with
    {
        LegL = [(-16, -16, -10), 14, 0],
        Face = Look(jaw: 26 + 10 * high, lids: -10, frown: 12),
    };

    /// <summary>Weight on one boot, then on the other, and an eye on the horizon.</summary>
    public static Posture Loitering(float side, float look) => new()
    {
        Shift = new(0.025f * side, -0.006f, 0),
        Trunk = [(0, 6 * side, 3 * side), (2, 0, -3 * side), (0, 4 * look, -2 * side)],
        Head = [(0, 12 * look, 0), (-2, 22 * look, 4 * look)],
        ArmL = [(18, 0, -50), (-24, 0, 92), 0],
        ArmR = [(-10, 0, 16), -34, 50],
        LegL = [(-6 - 6 * side, -14, -6), 10 + 8 * side, 0],
        LegR = [(2 + 6 * side, 16, 6), 10 - 8 * side, -8],
        Tail = [(4 * side, 20 * side, 0), (0, 24 * side, 0)],
        Face = Look(lids: 6, frown: 6),
    };

    /// <summary>Chest out, fist on his hip: the beach is his.</summary>
    public static Posture Strolling(float part)
    {
        var (step, roll) = (MathF.Cos(MathF.Tau * part), MathF.Cos(MathF.Tau * (part + 0.1f)));
        return new()
        {
            Trunk = [(0, 11 * step, 7 * roll), (0, -4 * step, -7 * roll), (-5, -11 * step, -2 * roll)],
            Head = [(-3, 4 * step, 0), (-4, 2 * step, -6 * roll)],
            ArmL = [(16 + 6 * step, 0, -46), (-30, 0, 80), 0],
            ArmR = [(-12 - 16 * step, 0, 22), -46 - 6 * step, 46],
            Tail = [(4, -22 * step, 0), (6, -26 * MathF.Cos(MathF.Tau * (part - 0.1f)), 0)],
            Face = Smug,
        };
    }

    /// <summary>Boots wide, in a hurry.</summary>
    public static Posture Swaggering(float haste) => new()
    {
        Shift = new(-0.03f, -0.02f - 0.02f * haste, 0),
        Trunk = [(4 * haste, 10, 5), (2, -4, -5), (-2 + 4 * haste, -10, -2)],
        Head = [(-4, 4, 0), (-4, 2, -5)],
        ArmL = [(18, 0, -46), (-30, 0, 80), 0],
        ArmR = [(-30 - 14 * haste, 0, 20), -46, 50],
        LegL = [(-32 - 14 * haste, -6, -4), 22 + 10 * haste, 4],
        LegR = [(22 + 8 * haste, 6, 8), 18 + 20 * haste, -6],
        Tail = [(0, -22, 0), (0, -26, 0)],
        Face = Smug,
    };

    /// <summary>The blade over his head, so that everybody sees who comes. The chest comes first.</summary>
    public static Posture Charging(float part)
    {
        var (step, bounce) = (MathF.Cos(MathF.Tau * part), MathF.Cos(2 * MathF.Tau * part));
        return new()
        {
            Trunk = [(12, 10 * step, 4 * step), (2 + 3 * bounce, -6 * step, -4 * step), (-6 + 4 * bounce, -10 * step, 0)],
            Head = [(-4 - 4 * bounce, 4 * step, 0), (-6 - 5 * bounce, 2 * step, -4 * step)],
            ArmL = [(-16 + 52 * step, 0, -28), -76 + 14 * step, 0],
            ArmR = [(-152 - 8 * bounce, 0, 24), -24 + 10 * step, 30 + 12 * bounce],
            Tail = [(14 * bounce, -20 * step, 0), (18 * bounce, -24 * step, 0)],
            Face = Fierce,
        };
    }

    public static Posture Staggered(float side, float bent = 0.4f) => Dizzy(side, bent) with { Tail = [(10, -30 * side, 0), (0, -30 * side, 0)], Face = Pained };

    /// <summary>On his back in the sand, where a fish does what fish do.</summary>
    public static Posture Flopping(float bent, float back, float height = 0) => Down(1, 6 * bent, back, height - 0.025f) with
    {
        Head = [24, (20, 16, 8)],
        Trunk = [(-86, 0, 10 * bent), 14 * bent - 4, 20 * bent - 4],
        Tail = [60 - 30 * bent, 20 - 40 * bent],
        Face = Senseless,
    };

    static (string, Bend)[] Look(float jaw = 0, float lids = 0, float frown = 0) => [("jaw", jaw), ("lidL", (lids, 0, -frown)), ("lidR", (lids, 0, frown))];
}
