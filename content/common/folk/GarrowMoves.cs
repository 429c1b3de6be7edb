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

    public static readonly AnimatorStates All = new AnimatorStates
    {
        ["Garrow_Idle"] = Human.Idle,
        ["Garrow_Scared"] = scared,
        ["Garrow_Walk"] = Human.Walk,
        ["Garrow_Wave"] = new(Gestures.Wave) { Then = "Garrow_Idle" },
        ["Garrow_Point"] = new(Gestures.Point) { Then = "Garrow_Idle" },
    }.WithTalk().WithCrafts();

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
