/*
 * Builds the King's postures, either whole or by changing one of the knights' (Kneeling, Rattled,
 * Brandishing, Across, Armed) or his own Looming or Bowed. A with expression replaces a whole
 * member and merges nothing: an arm named there loses the bends it had, and an unnamed one still
 * follows its base. Nothing is kept between calls, so a posture depends on its arguments alone.
 * Where the argument is part, 0 and 1 give the same posture, and a motion can loop without a jump.
 */
using static Content.Skae.KnightPoses;

namespace Content.Skae;

/// <summary>The postures of the King. He has a hand free, and holds it before the light whenever he can.</summary>
static class KingPoses
{
    /// <summary>On one knee, both hands on the sword.</summary>
    public static Posture Bowed(float deep = 1, float nods = 0)
    {
        var kneels = Kneeling(deep, nods);
        return kneels with
        {
            ArmL = [(-100 * deep, 53 * deep, 56 * deep), (-88 * deep, -20, 0), 40],
            ArmR = [(-83 * deep, -49 * deep, -8), (-81 * deep, -30 * deep, 0), (-55 * deep, 180 * deep, 0)],
        };
    }

    /// <summary>The sword over his shoulder, the free hand before the light.</summary>
    public static Posture Looming(float sags = 0, float looks = 0) => new()
    {
        Shift = new(0, -0.04f - 0.015f * sags, 0),
        Trunk = [(5, 8, 0), (6 + 2 * sags, 0, 0), (6 + 3 * sags, -4, 0)],
        Head = [(4, -2, 0), (8 + 5 * sags, 14 * looks - 4, 4 * looks)],
        ArmL = [(-34 - 4 * sags, 10, -22), (-50, 14, 0), -10],
        ArmR = [(-6 + 2 * sags, 0, 30), (-76, 0, 0), (-6, 0, 10)],
        LegL = [(-24, -12, -7), 26, -4],
        LegR = [(4, 8, 8), 18, -22],
        Cloth = -4 - 4 * sags,
        Others = Hem(-3 * sags),
    };

    public static Posture Striding(float part)
    {
        var (step, roll) = (MathF.Cos(MathF.Tau * part), MathF.Cos(MathF.Tau * (part + 0.12f)));
        // The cloak swings twice in a cycle, once for each swing of the trunk, and the hem follows
        // 0.09 later: at part 0 the cloak is at 1 and the hem near 6. Shift and both legs stay as
        // Looming has them.
        return Looming() with
        {
            Trunk = [(6, 8 * step, 3 * roll), (6, -4 * step, -3 * roll), (5, -6 * step, 0)],
            Cloth = (-4 + 5 * MathF.Cos(2 * MathF.Tau * part), 0, -4 * roll), Others = Hem(3 + 7 * MathF.Cos(2 * MathF.Tau * (part - 0.09f)), -6 * step),
        };
    }

    /// <summary>He sways like a tower. His cloak hears of it later, and its hem last.</summary>
    public static Posture Swaying(float part)
    {
        // The hem gets the difference of two delayed sways, and so bends while the cloak is still
        // changing sides. At part 0.25 he leans 0.9, the cloak 0.73 and the later sway 0.17, which
        // gives the cloak -11.6 and the hem 7.8.
        return Rattled(Side(0)) with { Cloth = (-8, 0, -16 * Side(0.1f)), Others = Hem(0, 14 * (Side(0.1f) - Side(0.22f))) };

        float Side(float late) => 0.9f * MathF.Sin(MathF.Tau * (part - late));
    }

    /// <summary>A blow throws him, and not his cloak.</summary>
    public static Posture Struck(float side) => Rattled(1.3f * side, 1) with { Cloth = (26, 0, -27 * side), Others = Hem(10, -12 * side) };

    static (string, Bend)[] Hem(float back, float side = 0) => [("clothHem", (back, 0, side))];

    /// <summary>An arm before his face; he looks past it.</summary>
    public static Posture Dazzled(float kneels) => Bowed(kneels) with
    {
        Head = [(-8, 20, 0), (-10, 30, 8)],
        ArmL = [(-112, 34, -10), (-76, 50, 0), (-20, 0, 0)],
        Cloth = -8,
    };

    /// <summary>
    /// Brandishing leaves the left arm where a shield would be. The King carries none there, so
    /// that arm is replaced and no longer heeds far.
    /// </summary>
    public static Posture Wound(float far) => Brandishing(0.3f, far) with { ArmL = [(-50, 10, -14), (-30, 14, 0), -10] };

    public static Posture Folded(float far) => Across(far) with { ArmL = [(20, 0, -34), (-40, 10, 0), -10] };

    /// <summary>The sword passes at the height of the hero's chest: 1 is far to his right, -1 far to his left.</summary>
    public static Posture Sweeping(float x)
    {
        var swung = Armed(x, -0.35f, 1);
        // Armed sets Shift, and a base without one would throw here. Only Y changes, from -0.15 to
        // -0.3, so he sweeps from lower down but keeps the 0.46 ahead that full drive gives.
        return swung with { Shift = swung.Shift!.Value with { Y = -0.3f }, ArmL = [(20, 0, -40), -40, -10] };
    }

    /// <summary>Both hands above the crown.</summary>
    public static Posture Towering(float high) => new()
    {
        Shift = new(0, 0.02f * high, -0.16f * high),
        Trunk = [(-4 * high, 4, 0), (-7 * high, 2, 0), (-10 * high, 2, 0)],
        Head = [6 * high, 14 * high],
        ArmL = [(-150 * high, 40, 10), (-20, 20, 0), 0],
        ArmR = [(-135 * high, -46, 4), -4, 24],
        LegL = [(-28, -14, -7), 26, 2],
        LegR = [(14, 10, 8), 14, -24],
        Cloth = -8,
    };

    /// <summary>
    /// Force scales only the sinking, the trunk and the cloak. At 0 he would still be 0.42 ahead
    /// with his legs bent, so this is no way back to a stand.
    /// </summary>
    public static Posture Felling(float force) => new()
    {
        Shift = new(0, -0.34f * force, 0.42f),
        Trunk = [(24 * force, 2, 0), (16 * force, 0, 0), (16 * force, 0, 0)],
        Head = [-14, -26],
        ArmL = [(-84, 30, 0), (-20, 26, 0), 0],
        ArmR = [(-78, -12, 4), -8, 34],
        LegL = [(-92, -14, -7), 84, -16],
        LegR = [(-10, 10, 8), 70, -48],
        Cloth = -40 * force,
    };

    /// <summary>
    /// The head turns back almost as far as the trunk turns away: at far 1 it is 38 against -40,
    /// and his face stays to the front.
    /// </summary>
    public static Posture Reaching(float far) => Looming() with
    {
        Shift = new(-0.08f * far, -0.06f, -0.14f * far),
        Trunk = [(2, -18 * far, 0), (0, -10 * far, -3 * far), (-2, -12 * far, -4 * far)],
        Head = [(2, 18 * far, 0), (6, 20 * far, 0)],
        ArmL = [(-70, -10, -88 * far), (-44, 0, 0), (-20, 0, 0)],
    };

    /// <summary>
    /// The right arm is not named, so the sword stays on his shoulder while the free hand goes
    /// down.
    /// </summary>
    public static Posture Pinching(float deep) => Looming() with
    {
        Shift = new(0, -0.34f * deep, 0.36f * deep),
        Trunk = [(22 * deep, 22, 0), (16 * deep, 10, 0), (18 * deep, 14, 0)],
        Head = [(-10, -20, 0), (-18, -20, 0)],
        ArmL = [(-92 * deep, 12, -4), -6, (-30, 0, 0)],
        LegL = [(-88 * deep, -14, -7), 80 * deep, -14],
        LegR = [(-6, 10, 8), 62 * deep, -44],
        Cloth = -36 * deep,
    };

    public static Posture Barring(float firm) => Looming() with
    {
        Shift = new(0, -0.12f * firm, -0.1f * firm),
        Trunk = [(4, 10, 0), (4, 0, 0), (4, -4, 0)],
        ArmL = [(-84 * firm, 20, -6), (-40, 30, 0), 0],
        ArmR = [(-80 * firm, -26, 0), (-52, 0, 0), (40, -66, 0)],
    };
}
