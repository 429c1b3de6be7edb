using static Content.Motion;
using static Engine.Ease;

namespace Content;

/// <summary>How people run, and come to a stand.</summary>
public static class Running
{
    /// <summary>Two steps of 1.76 metres, if he does six metres a second.</summary>
    public static readonly Motion Strides = Gait(seconds: 0.87f, Striking, Carrying, PushingOff, Flying);

    /// <summary>The last step holds up what still wants to go on.</summary>
    public static readonly Motion Settles = [(0, Braking), (0.2f, Braking), (0.38f, SwayingOn, Out), (0.62f, Human.Resting)];

    // The left heel comes down ahead of him.
    static Posture Striking => new()
    {
        Shift = new(0, -0.03f, 0.06f),
        Trunk = [(15, 9, 0), (7, -6, 0), (5, -11, 0)],
        Head = [(-9, 4, 0), (-14, 4, 0)],
        ArmL = [(38, 0, -12), -72],
        ArmR = [(-42, 0, 6), -86],
        LegL = [(-50, -9, 0), 22, 6],
        LegR = [(-2, -9, 0), 88, 30],
        Cloth = (32, 0, -4),
    };

    // It takes his weight, and the other knee comes past it.
    static Posture Carrying => new()
    {
        Shift = new(-0.02f, -0.085f, 0.06f),
        Trunk = [(18, 0, 3), (9, 0, -2), 7],
        Head = [-12, -18],
        ArmL = [(2, 0, -12), -80],
        ArmR = [(-8, 0, 8), -82],
        LegL = [(-28, 0, 2), 36, -22],
        LegR = [-42, 112, 22],
        Cloth = 46,
    };

    // Stretched from the left toes to the right knee.
    static Posture PushingOff => new()
    {
        Shift = new(-0.01f, 0.01f, 0.08f),
        Trunk = [(19, -9, 0), (8, 6, 0), (5, 11, 0)],
        Head = [(-11, -4, 0), (-16, -4, 0)],
        ArmL = [(-44, 0, -6), -88],
        ArmR = [(34, 0, 12), -70],
        LegL = [(12, 9, 0), 12, 24],
        LegR = [(-74, 9, 0), 86, 6],
        Cloth = (42, 0, 4),
    };

    static Posture Flying => new()
    {
        Shift = new(0, 0.03f, 0.08f),
        Trunk = [(17, -11, 0), (7, 7, 0), (4, 13, 0)],
        Head = [(-10, -5, 0), (-15, -5, 0)],
        ArmL = [(-52, 0, -6), -92],
        ArmR = [(44, 0, 12), -74],
        LegL = [(10, 10, 0), 54, 34],
        LegR = [(-68, 10, 0), 46, 2],
        Cloth = (26, 0, 5),
    };

    static Posture Braking => new()
    {
        Shift = new(0, -0.14f, 0.02f),
        Trunk = [(-14, 12, 0), (3, -8, 0), (8, -8, 0)],
        Head = [(6, 2, 0), (2, 4, 0)],
        ArmL = [(-14, 0, -40), -50],
        ArmR = [(4, 0, 34), -34, 14],
        LegL = [(-56, -12, 0), 22, 20],
        LegR = [(-10, -8, 5), 72, -24],
        Cloth = -26,
    };

    static Posture SwayingOn => new()
    {
        Shift = new(0.01f, -0.045f, 0.09f),
        Trunk = [(7, 5, 0), (6, -3, 0), (7, -3, 0)],
        Head = [-6, -10],
        ArmL = [(-16, 0, -8), -30],
        ArmR = [(-12, 0, 8), -26, 6],
        LegL = [(-26, -8, -2), 28, -9],
        LegR = [(6, 2, 2), 18, -16],
        Cloth = 16,
    };
}
