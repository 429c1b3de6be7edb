using Engine;

namespace Content;

/// <summary>How Garrow stands, on the ground and above it.</summary>
public static class GarrowMoves
{
    // One hand holds on to the seat. The other one is polite to the bats, but firm.
    static readonly Clip scared = new("GarrowScared", length: 2.4f, loops: true)
    {
        Perched(0, -1), Perched(0.3f, 1), Perched(0.6f, -1), Perched(0.9f, 0.6f, slips: 0.5f), Perched(1.3f, 1, slips: 1), Perched(1.7f, -0.4f, slips: 0.3f), Perched(2.4f, -1),
    };

    // Hands behind his back, until he has an idea. Then he sees what is wrong with it.
    static readonly Clip stands = Motion.Loop(
        [(0, Pondering(-10)), (2.2f, Pondering(16)), (3.8f, Pondering(4)), (4.1f, Inspired(1)), (4.9f, Inspired(0.94f)), (5.5f, Inspired(0.5f)), (6.2f, Pondering(-4)), (7.4f, Pondering(-10))]);

    public static readonly AnimatorStates All = new AnimatorStates
    {
        ["Garrow_Idle"] = stands,
        ["Garrow_Scared"] = scared,
        ["Garrow_Walk"] = Human.Walk,
        ["Garrow_Point"] = new(Gestures.Point) { Then = "Garrow_Idle" },
    }.WithTalk(hasMien: true).WithCrafts();

    static Posture Pondering(float look) => Human.Resting with
    {
        Trunk = [(2, 4, -2), (5, -2, 2), (5, -2, 1)],
        Head = [(4, look * 0.4f, 0), (6, look, 3)],
        Arms = [(30, 0, 10), (-26, 0, -52)],
    };

    static Posture Inspired(float high) => Pondering(0) with
    {
        Head = [(-4 * high, 0, 0), (4 - 12 * high, 6, -4)],
        ArmR = [(-58 * high, 8, 14), -112 * high],
    };

    static Key Perched(float at, float flap, float slips = 0) => new(at)
    {
        Shift = new(0, 0, 0.07f * slips),
        ["spine"] = new(8, 10 * flap, 0), ["chest"] = new(6, 12 * flap, 0), ["head"] = new(-14 + 8 * flap, -24 * flap, 0),
        ["armL"] = new(12, 0, -26), ["foreL"] = new(-22, 0, 0),
        ["armR"] = new(-128 + 20 * flap, -36 * flap - 10, 0), ["foreR"] = new(-34, 0, 0),
        ["legL"] = new(-82, -8, 0), ["shinL"] = new(70 - 26 * flap, 0, 0), ["footL"] = new(20, 0, 0),
        ["legR"] = new(-78 - 14 * slips, 8, 0), ["shinR"] = new(70 + 26 * flap, 0, 0), ["footR"] = new(20, 0, 0),
    };
}
