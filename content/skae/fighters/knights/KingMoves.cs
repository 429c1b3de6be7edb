using Wyrmbinder;
using static Content.Skae.KnightPoses;
using static Engine.Ease;

namespace Content.Skae;

/// <summary>How the King moves: as if he had all the time in the world, which he has. He minds only the light.</summary>
static class KingMoves
{
    /// <summary>On one knee in the dark, both hands on the sword.</summary>
    public static readonly Act Sleep = new([(0, Bowed(1, 3)), (3, Bowed(1, 2.4f)), (6, Bowed(1, 3))]) { Loops = true };

    /// <summary>The story knows this one by its name: he is woken by daylight, and holds a hand before his face.</summary>
    public static readonly Act Wakes = new(
    [
        (0, Bowed(1, 3)), (0.7f, Bowed(1, 3.4f)), (0.95f, Bowed(0.96f, -2), Out), (1.6f, Dazzled(0.75f)), (2.6f, Dazzled(0)),
        (3.1f, Dazzled(0.1f)), (3.7f, Towering(0.8f), Out), (4.2f, Towering(1)), (4.9f, Looming()),
    ], "Eternal_boss_intro");

    public static readonly Manner Manner = KnightManner.Manner with
    {
        Stands = [(0, Looming()), (1.1f, Looming(1, -0.4f)), (2, Looming(1.2f, -0.5f)), (2.2f, Looming(0, 0.2f), Out), (3.2f, Looming())],
        Rests = [(0, Looming()), (2, Looming(1.4f, 1)), (4, Looming(1.6f, 0.8f)), (4.4f, Looming(-0.4f), Out), (6, Looming())],
        Walks = Motion.Gait(seconds: 2.2f, Striding(0), Striding(1)),
        Runs = Motion.Gait(seconds: 1.5f, Striding(0), Striding(1)),
        Roars = [(0, Looming()), (0.7f, Dazzled(0.1f), Out), (1.3f, Dazzled(0.14f)), (1.75f, Towering(0.9f), Out), (2.3f, Towering(1)), (3, Looming())],
        Recoils = [(0, Sweeping(0.1f)), (0.18f, Sweeping(1.2f).Moved(ahead: -0.5f), Out), (0.5f, Rattled(0.6f, 0.6f)), (1.1f, Looming())],
        Guard = Guard.From(Looming(), Barring, seconds: 0.2f) with { Lasts = (0.9f, 1.3f) },
        Reels = [(0, Rattled(0)), (0.6f, Rattled(0.9f)), (1.2f, Rattled(0)), (1.8f, Rattled(-0.9f)), (2.4f, Rattled(0))],
        IsStruck = static side => Rattled(1.3f * side, 1),
        // His knees, his crown, his light.
        Dies =
        [
            (0, Rattled(0.4f, 1)), (0.5f, Rattled(-0.9f, 0.5f)), (1.1f, Looming(2)), (1.8f, Bowed(0.9f), In), (1.95f, Bowed(1.05f), Out),
            (2.2f, Bowed()), (3, Bowed(1, 1)), (3.4f, Bowed(1, 3), In), (3.9f, Bowed(1, 3)),
        ],
    };

    /// <summary>The great sword comes round like a gate.</summary>
    public static readonly Blow Reap = new(Answer.EvadeLeft)
    {
        With = [Limb.RightArm], Lands = 0.33f, Waits = 0.16f, Opening = 0.8f, Dents = 5, Quake = 0.1f,
        WindUp = [(0, Looming()), (0.6f, Wound(0.85f), Out), (1, Wound(1)), (1.2f, Wound(1.05f))],
        Strike = [(0, Wound(1.05f)), (0.15f, Wound(1.18f)), (0.34f, Sweeping(0.15f), In), (0.5f, Sweeping(-1.25f), Out), (0.8f, Sweeping(-1.15f))],
        Return = [(0, Sweeping(-1.15f)), (0.6f, Sweeping(-0.6f)), (1.3f, Looming())],
    };

    /// <summary>And shuts again.</summary>
    public static readonly Blow Mow = new(Answer.EvadeRight)
    {
        With = [Limb.RightArm with { From = "handR" }], Lands = 0.33f, Waits = 0.16f, Opening = 0.8f, Dents = 5, Quake = 0.1f,
        WindUp = [(0, Looming()), (0.6f, Folded(0.85f), Out), (1, Folded(1)), (1.2f, Folded(1.05f))],
        Strike = [(0, Folded(1.05f)), (0.15f, Folded(1.15f)), (0.34f, Sweeping(-0.15f), In), (0.5f, Sweeping(1.25f), Out), (0.8f, Sweeping(1.15f))],
        Return = [(0, Sweeping(1.15f)), (0.6f, Sweeping(0.6f)), (1.3f, Looming())],
    };

    /// <summary>In one breath with the one before: there and back.</summary>
    public static readonly Blow AndBack = Mow with
    {
        Name = nameof(AndBack), FollowsOn = true,
        WindUp = [(0, Sweeping(-1.15f)), (0.35f, Folded(1.05f), Out), (0.6f, Folded(1.05f))],
    };

    /// <summary>Two fingers, as one puts out a candle.</summary>
    public static readonly Blow Snuff = new(Answer.EvadeRight)
    {
        With = [Limb.LeftArm], Lands = 0.33f, Waits = 0.14f, Opening = 0.7f, Dents = 3, Quake = 0.12f,
        WindUp = [(0, Looming()), (0.6f, Reaching(0.9f), Out), (1.15f, Reaching(1.05f))],
        Strike = [(0, Reaching(1.05f)), (0.15f, Reaching(1.2f)), (0.34f, Pinching(1), In), (0.42f, Pinching(1.08f), Out), (0.7f, Pinching(1))],
        Return = [(0, Pinching(1)), (0.5f, Pinching(0.7f)), (1.2f, Looming())],
    };

    /// <summary>Down from where the crown is. A shield stands three of those.</summary>
    public static readonly Blow Fell = new(Answer.Shield)
    {
        With = [Limb.RightArm], Lands = 0.35f, Waits = 0.24f, Opening = 1, IsHeavy = true, Dents = 16, Quake = 0.22f,
        WindUp = [(0, Looming()), (0.7f, Towering(0.9f), Out), (1.1f, Towering(1)), (1.4f, Towering(1.08f))],
        Strike = [(0, Towering(1.08f)), (0.14f, Towering(1.18f)), (0.36f, Felling(1), In), (0.44f, Felling(1.08f), Out), (0.75f, Felling(1))],
        Return = [(0, Felling(1)), (0.7f, Felling(0.8f)), (1.5f, Looming())],
    };

    /// <summary>Out of the guard, with little warning.</summary>
    public static readonly Blow Riposte = Reap with
    {
        Name = nameof(Riposte), IsHeavy = true, Opening = 0.5f,
        WindUp = [(0, Barring(1)), (0.35f, Wound(0.95f), Out), (0.55f, Wound(1.05f))],
    };

    /// <summary>On one knee, both hands on the sword.</summary>
    static Posture Bowed(float deep = 1, float nods = 0)
    {
        var kneels = KnightPoses.Kneeling(deep, nods);
        return kneels with
        {
            ArmL = [(-100 * deep, 53 * deep, 56 * deep), (-88 * deep, -20, 0), 40],
            ArmR = [(-83 * deep, -49 * deep, -8), (-81 * deep, -30 * deep, 0), (-55 * deep, 180 * deep, 0)],
        };
    }

    /// <summary>The sword over his shoulder, the free hand before the light.</summary>
    static Posture Looming(float sags = 0, float looks = 0) => new()
    {
        Shift = new(0, -0.04f - 0.015f * sags, 0),
        Trunk = [(5, 8, 0), (6 + 2 * sags, 0, 0), (6 + 3 * sags, -4, 0)],
        Head = [(4, -2, 0), (8 + 5 * sags, 14 * looks - 4, 4 * looks)],
        ArmL = [(-34 - 4 * sags, 10, -22), (-50, 14, 0), -10],
        ArmR = [(-6 + 2 * sags, 0, 30), (-76, 0, 0), (-6, 0, 10)],
        LegL = [(-24, -12, -7), 26, -4],
        LegR = [(4, 8, 8), 18, -22],
        Cloth = -4 - 4 * sags,
    };

    static Posture Striding(float passes) => Looming() with
    {
        Shift = new(-0.03f, 0.02f * passes - 0.03f, 0),
        Trunk = [(6, 8 - 8 * passes, 3), (6, -4 + 4 * passes, -3), (5, -6 + 6 * passes, 0)],
        LegL = [(-32 + 28 * passes, 0, -3), 14 - 8 * passes, 10 - 12 * passes],
        LegR = [(18 - 44 * passes, 0, 3), 14 + 38 * passes, -16],
    };

    /// <summary>An arm before his face; he looks past it.</summary>
    static Posture Dazzled(float kneels) => Bowed(kneels) with
    {
        Head = [(-8, 20, 0), (-10, 30, 8)],
        ArmL = [(-112, 34, -10), (-76, 50, 0), (-20, 0, 0)],
        Cloth = -8,
    };

    static Posture Wound(float far) => Brandishing(0.3f, far) with { ArmL = [(-50, 10, -14), (-30, 14, 0), -10] };

    static Posture Folded(float far) => Across(far) with { ArmL = [(20, 0, -34), (-40, 10, 0), -10] };

    /// <summary>The sword passes at the height of the hero's chest: 1 is far to his right, -1 far to his left.</summary>
    static Posture Sweeping(float x)
    {
        var swung = Armed(x, -0.35f, 1);
        return swung with { Shift = swung.Shift!.Value with { Y = -0.3f }, ArmL = [(20, 0, -40), -40, -10] };
    }

    /// <summary>Both hands above the crown.</summary>
    static Posture Towering(float high) => new()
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

    static Posture Felling(float force) => new()
    {
        Shift = new(0, -0.34f * force, 0.42f),
        Trunk = [(24 * force, 2, 0), (16 * force, 0, 0), (16 * force, 0, 0)],
        Head = [-14, -26],
        ArmL = [(-84, 30, 0), (-20, 26, 0), 0],
        ArmR = [(-78, -12, 4), -8, 78],
        LegL = [(-92, -14, -7), 84, -16],
        LegR = [(-10, 10, 8), 70, -48],
        Cloth = -40 * force,
    };

    static Posture Reaching(float far) => Looming() with
    {
        Shift = new(-0.08f * far, -0.06f, -0.14f * far),
        Trunk = [(2, -18 * far, 0), (0, -10 * far, -3 * far), (-2, -12 * far, -4 * far)],
        Head = [(2, 18 * far, 0), (6, 20 * far, 0)],
        ArmL = [(-70, -10, -88 * far), (-44, 0, 0), (-20, 0, 0)],
    };

    static Posture Pinching(float deep) => Looming() with
    {
        Shift = new(0, -0.34f * deep, 0.36f * deep),
        Trunk = [(22 * deep, 22, 0), (16 * deep, 10, 0), (18 * deep, 14, 0)],
        Head = [(-10, -20, 0), (-18, -20, 0)],
        ArmL = [(-92 * deep, 12, -4), -6, (-30, 0, 0)],
        LegL = [(-88 * deep, -14, -7), 80 * deep, -14],
        LegR = [(-6, 10, 8), 62 * deep, -44],
        Cloth = -36 * deep,
    };

    static Posture Barring(float firm) => Looming() with
    {
        Shift = new(0, -0.12f * firm, -0.1f * firm),
        Trunk = [(4, 10, 0), (4, 0, 0), (4, -4, 0)],
        ArmL = [(-84 * firm, 20, -6), (-40, 30, 0), 0],
        ArmR = [(-80 * firm, -26, 0), (-52, 0, 0), (40, -66, 0)],
    };
}
