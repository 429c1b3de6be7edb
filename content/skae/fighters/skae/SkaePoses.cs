using Engine;

namespace Content.Skae;

/// <summary>The postures of a bird with the bones of a human: her wings are arms, spread at ease, with all feathers seen from before her.</summary>
public static class SkaePoses
{
    /// <summary>She treads air just above the ground: her wings are up at 1 and down at -1, and her body goes the other way.</summary>
    public static Posture Aloft(float beat, float high = 0) => new()
    {
        Shift = new(0, 0.16f + high - 0.07f * beat, 0),
        Trunk = [-6 + 3 * beat, 2 - 2 * beat, 4 - 3 * beat],
        Head = [4, 8 + 2 * beat, 4],
        Arms = Wing(up: 10 + 30 * beat, ahead: 14 - 18 * beat, bent: 8 * beat, twist: -8 + 14 * beat),
        Legs = [(-34 - 4 * beat, 4, 8), 50 + 8 * beat, 34],
        Tail = [-16 + 8 * beat, -10 - 14 * beat],
        Others = [("crest", 6 * beat)],
    };

    /// <summary>On the ground, with folded wings.</summary>
    public static Posture Perched(float air, float look = 0) => new()
    {
        Shift = new(0, 0.01f * air, 0),
        Trunk = [10 - air, 4 - 2 * air, -6 - 2 * air],
        Head = [(-6, 12 * look, 0), (-4 + 4 * air, 26 * look, 8 * look), 0],
        Arms = Folded(1),
        Legs = [(-18, 0, 2), 22, -14],
        Tail = [-6 + 2 * air, -6 + 4 * air],
        Others = [("crest", -14 + 6 * air)],
    };

    /// <summary>Wide open from beak to tail, and shaking.</summary>
    public static Posture Screaming(float shake) => Aloft(1) with
    {
        Trunk = [-12, (-10, 2 * shake, 0), (-12, 3 * shake, 0)],
        Head = [(-14, 6 * shake, 0), (-16, 8 * shake, 4 * shake), 38],
        Arms = Wing(up: 52 + 4 * shake, ahead: -14, bent: -6, twist: 10),
        Others = [("crest", 34 + 6 * shake)],
    };

    /// <summary>Thrown back by a blow, all feathers in disorder; to -1, her left, or to 1.</summary>
    public static Posture Thrown(float force, float side) => new()
    {
        Shift = new(0.2f * side, 0.24f * force, -0.4f * force),
        Trunk = [(-14 * force, 12 * side, -8 * side), (-8 * force, 12 * side, 0), (-8 * force, 14 * side, 6 * side)],
        Head = [(-8, 18 * side, 0), (-10, 32 * side, 20 * side), 30],
        ArmL = LeftWing(up: 30 - 30 * side, ahead: 44, bent: 20, twist: 20),
        ArmR = Wing(up: 30 + 30 * side, ahead: 44, bent: 20, twist: 20),
        LegL = [(-70, 0, -16), 30, 30],
        LegR = [(-50, 0, 22), 20, 30],
        Tail = [(-30 * force, 16 * side, 0), -24],
    };

    /// <summary>Behind her wings, as behind a gate.</summary>
    public static Posture Cloaked(float firm) => Aloft(0) with
    {
        Trunk = [6, 10, 12 * firm],
        Head = [10, 4, 0],
        Arms = [(0, -66 * firm, 2), (0, -44 * firm, -4), (0, -30 * firm, -10)],
        Legs = [(-60, 4, 4), 84, 30],
    };

    /// <summary>Her wings forget what they are for, first one and then the other.</summary>
    public static Posture Reeling(float side) => new()
    {
        Shift = new(0.2f * side, 0.1f + 0.06f * side * side, 0),
        Trunk = [(4, 6 * side, -10 * side), (6, 0, 6 * side), (10, -6 * side, 6 * side)],
        Head = [(14, -8 * side, 8 * side), (18, 12 * side, 18 * side), 18],
        ArmL = LeftWing(up: 2 - 26 * side, ahead: 26, bent: 26, twist: -6),
        ArmR = Wing(up: 2 + 26 * side, ahead: 26, bent: 26, twist: -6),
        LegL = [(-20 - 10 * side, 0, -8), 24, 20],
        LegR = [(-20 + 10 * side, 0, 8), 24, 20],
        Tail = [(4, 14 * side, 0), (-4, 12 * side, 0)],
        Others = [("crest", -24)],
    };

    /// <summary>Down, on her breast, her wings spread over the ground.</summary>
    public static Posture Fallen(float bounce) => new()
    {
        Shift = new(0, -0.98f + bounce, -0.3f),
        Trunk = [64, 8, 6],
        Head = [(-6, 10, 0), (-20, 24, 10), 10],
        Arms = [(-14, 4 - 60 * bounce, -16), (-4, 10, -8), (0, 6, -6)],
        Legs = [(18, 8, 14), 30, 50],
        Tail = [-46, 10],
        Others = [("crest", -34)],
    };

    /// <summary>A right wing: raised and swept ahead in degrees, folded at the elbow and the wrist, its feathers turned forward.</summary>
    public static Bend[] Wing(float up, float ahead = 0, float bent = 0, float twist = 0) =>
        [(twist, -ahead, up), (twist * 0.5f, -ahead * 0.5f, -bent), (twist * 0.5f, -ahead * 0.4f, -1.4f * bent)];

    public static Bend[] LeftWing(float up, float ahead = 0, float bent = 0, float twist = 0) =>
        Array.ConvertAll(Wing(up, ahead, bent, twist), static bend => bend.Mirrored);

    /// <summary>Like a cloak that is drawn together: the feathers go on hanging, while the bones fold back and forth.</summary>
    public static Bend[] Folded(float close) => [(0, 74 * close, -22 * close), (0, -148 * close, 10 * close), (0, 150 * close, -30 * close)];
}
