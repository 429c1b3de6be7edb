using static Content.Motion;

namespace Content;

/// <summary>How people walk. The foot that stands goes back as evenly as the ground does, and rolls from its heel to its toes.</summary>
public static class Walking
{
    /// <summary>He sinks until a foot holds him, however long his legs are.</summary>
    const float Low = -0.12f;

    /// <summary>Two steps of 0.57 metres.</summary>
    public static readonly Motion Steps = Gait(seconds: 1, Striking, Carrying, PassingOver, PushingOff);

    // The left heel comes down ahead of him.
    static Posture Striking => new()
    {
        Shift = new(0, Low, 0),
        Trunk = [(2, 7, 0), (2, -5, 0), (1, -8, 0)],
        Head = [(0, 4, 0), (-2, 2, 0)],
        ArmL = [(24, 0, -3), -14],
        ArmR = [(-26, 0, 3), -34],
        LegL = [(-25, -7, 0), 3, 6],
        LegR = [(17, -7, 0), 16, -9],
        Cloth = (9, 0, -3),
    };

    static Posture Carrying => new()
    {
        Shift = new(-0.012f, Low, 0),
        Trunk = [(3, 5, 1.5f), (2, -3, -1), (2, -6, 0)],
        Head = [(-1, 3, 0), (-1, 1, 0)],
        ArmL = [(17, 0, -3), -14],
        ArmR = [(-19, 0, 3), -32],
        LegL = [(-18, -5, 0), 12, 4],
        LegR = [(2, -5, 1), 60, -14],
        Cloth = 12,
    };

    // The body is over the standing leg while the other swings through.
    static Posture PassingOver => new()
    {
        Shift = new(-0.02f, Low, 0),
        Trunk = [(2, 0, 2.5f), (2, 0, -1.5f), (1, 0, -1)],
        Head = [0, -1],
        ArmL = [(2, 0, -3), -18],
        ArmR = [(-4, 0, 3), -24],
        LegL = [(-1, 0, 1), 2, -2],
        LegR = [(-24, 0, -1), 62, -32],
        Cloth = 13,
    };

    static Posture PushingOff => new()
    {
        Shift = new(-0.012f, Low, 0),
        Trunk = [(2, -4, 1), (1, 3, -1), (1, 5, 0)],
        Head = [(0, -2, 0), (-2, -1, 0)],
        ArmL = [(-16, 0, -3), -26],
        ArmR = [(14, 0, 3), -16],
        LegL = [(10, 4, 0), 3, -9],
        LegR = [(-34, 4, 0), 36, -6],
        Cloth = (10, 0, 1),
    };
}
