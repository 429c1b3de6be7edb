using System.Numerics;

namespace Content.Kelmar;

/// <summary>The postures of a neck with five joints, from the water up to the head. A positive pitch bends it forward.</summary>
static class KelmarPoses
{
    /// <summary>Swaying over the hero, filled with air or not, to one side or the other.</summary>
    public static Posture Looming(float air = 0, float side = 0) => Neck(
        (-2 - 2 * air, 0, -3 * side), (6, 0, -3 * side), (15 - 2 * air, 2 * side, 2 * side), (14 - 2 * air, 4 * side, 4 * side), (3, 4 * side, 3 * side), (-16 + 2 * air, 2 * side, 2 * side),
        jaw: 4 + 6 * air, frill: 0.35f + 0.15f * air) with
    { Shift = new(0.06f * side, -0.12f + 0.1f * air, -0.1f), Tail = [0, 0] };

    /// <summary>The head nods off, and starts up again.</summary>
    public static Posture Nodding(float sleepy, float side) => Neck(
        (0, 0, -2 * side), (2 + 2 * sleepy, 0, -2 * side), (4 + 6 * sleepy, 0, 0),
        (6 + 12 * sleepy, 6 * side, 2 * side), (6 + 14 * sleepy, 8 * side, 4 * side), (2 + 12 * sleepy, 6 * side, 6 * side * sleepy),
        jaw: 4 * sleepy, frill: 0.3f - 0.3f * sleepy) with
    { Shift = new(0, -0.1f - 0.25f * sleepy, 0) };

    /// <summary>Drawn back to the right like a whip, the jaws wide.</summary>
    public static Posture DrawnBack(float far) => Neck(
        (-5 * far, 0, -20 * far), (-8 * far, 0, -21 * far), (4, -4 * far, -13 * far), (12 * far, -6 * far, 4 * far), (12 * far, -8 * far, 16 * far), (2, -8 * far, 14 * far),
        jaw: 42 * far, frill: 0.4f + 0.6f * far) with
    { Shift = new(0.5f * far, 0.1f, -0.5f * far) };

    /// <summary>Down and across: 1 is still to the right, -1 past the hero on the left.</summary>
    public static Posture Snapping(float side, float jaw) => Neck(
        (14, -4 * side, -12 * side), (22, -4 * side, -10 * side), (20, 2 * side, -6 * side), (2, 4 * side, 2 * side), (-14, 6 * side, 6 * side), (-24, 6 * side, 8 * side),
        jaw, frill: 0.25f) with
    { Shift = new(0, -0.95f, -0.5f) };

    /// <summary>Drawn back over the rail at once, so that one sees whom he has missed.</summary>
    public static Posture Missed => Neck(
        (2, 4, 8), (8, 4, 8), (10, -2, 5), (6, -4, 0), (-4, -6, -4), (-12, -6, -6),
        jaw: 10, frill: 0.3f) with
    { Shift = new(0, -0.4f, -0.3f) };

    /// <summary>As high as he can, looking straight down.</summary>
    public static Posture Towering(float high) => Neck(
        -7 * high, -9 * high, -4 * high, 8 * high, 22 * high, 30 * high,
        jaw: 40 * high, frill: 0.4f + 0.6f * high) with
    { Shift = new(0, 0.75f * high, -0.55f * high) };

    /// <summary>With the whole neck behind it, chin first.</summary>
    public static Posture Crashed(float force) => Neck(
        10 * force, 22 * force, 26 * force, 16, 0, -30,
        jaw: 6, frill: 0.1f) with
    { Shift = new(0, -0.65f * force, -0.6f) };

    /// <summary>The tail comes up on his right, and bends over.</summary>
    public static Posture TailUp(float high, float over = 0) => Looming(0.4f, -0.6f) with
    {
        Tail = [(34 + 34 * high, -104 - 20 * over, 0), (8 + 14 * high, 0, 0)],
        Shift = new(-0.3f * high, -0.05f, -0.2f * high),
    };

    /// <summary>And across: at 1 it is still to the right, at -1 it has passed.</summary>
    public static Posture Lashing(float side) => Looming(0, -0.8f) with
    {
        Tail = [(32, -180 + 62 * side, 0), (4, 26 * side, 0)],
        Shift = new(-0.35f, -0.05f, -0.3f),
    };

    /// <summary>Chin on his throat behind the open frill.</summary>
    public static Posture Guarding(float firm) => Neck(
        -6 * firm, (-10 * firm), (4 * firm), (20 * firm), (30 * firm), (26 * firm),
        jaw: 0, frill: 0.7f + 0.3f * firm) with
    { Shift = new(0, -0.45f * firm, -0.3f) };

    /// <summary>Thrown back by a blow, to his left (-1) or his right.</summary>
    public static Posture Struck(float side) => Neck(
        (-7, 0, -7 * side), (-10, 0, -9 * side), (-6, 8 * side, -8 * side), (2, 14 * side, -6 * side), (4, 16 * side, -4 * side), (-8, 18 * side, -12 * side),
        jaw: 30, frill: 0.6f) with
    { Shift = new(0.15f * side, -0.15f, -0.3f) };

    public static Posture Reeling(float side) => Neck(
        (6, 0, -7 * side), (8, 0, -9 * side), (12, 0, -6 * side), (16, 8 * side, 4 * side), (18, 10 * side, 8 * side), (6, 8 * side, 12 * side),
        jaw: 22, frill: 0) with
    { Shift = new(0.15f * side, -0.5f, 0) };

    public static Posture Bellowing(float shake) => Neck(
        (2, 0, 0), (8, 2 * shake, 0), (14, 3 * shake, 0), (10, 4 * shake, 0), (-6, 5 * shake, 0), (-14, 6 * shake, 4 * shake),
        jaw: 42 + 3 * shake, frill: 1) with
    { Shift = new(0, 0, 0) };

    /// <summary>So deep below the water that nothing shows.</summary>
    public static Posture Sunk(float depth) => Neck(-6, 0, 8, 14, 16, 6, jaw: 0, frill: 0) with { Shift = new(0, -depth, -0.2f * depth) };

    /// <summary>Swimming: the head is over his own place, and the neck lies on the water behind it.</summary>
    public static Posture Hunting(float side, float jaw = 4) => Neck(
        (34, 0, -5 * side), (16, 6 * side, -4 * side), (2, 8 * side, 0), (-16, -4 * side, 2 * side), (-14, -8 * side, 2 * side), (-8, -4 * side, 3 * side),
        jaw, frill: 0.15f) with
    { Shift = new(0.1f * side, -1.7f + 0.08f * side * side, -3.1f), Tail = [(8, 14 * side, 0), (6, 26 * side, 0)] };

    /// <summary>His jaws around a swimmer's legs: on the water, and at 1 high above it. He shakes them.</summary>
    public static Posture Biting(float up, float shake, float jaw = 12) => Neck(
        (34 - 2 * up, 0, 0), (16 - 2 * up, 0, 0), (3, 2 * shake, 0),
        (-16, 3 * shake, 0), (-14, 4 * shake, 0), (-10 - 2 * up, 5 * shake, 6 * shake),
        jaw, frill: 0.3f + 0.5f * up) with
    { Shift = new(0, -1.7f + 0.25f * up, -3.3f - 0.7f * up) };

    /// <summary>His jaws around somebody who holds them open: at 0 they are nearly shut, at 1 they give way.</summary>
    public static Posture Pressing(float open, float shake) => Neck(
        (10, 0, shake), (20, shake, 0), (18, 0, -shake), (-6, shake, 0), (-26, 0, shake), (-44 - 12 * open, 0, -2 * shake),
        jaw: 46 + 20 * open, frill: 0.08f) with
    { Shift = new(0, -1.85f + 0.1f * open, 0.05f - 0.2f * open) };

    public static Posture Yawning(float wide) => Neck(
        -3 * wide, -6 * wide, -6 * wide, -4 * wide, -8 * wide, -18 * wide,
        jaw: 52 * wide, frill: 0.5f * wide) with
    { Shift = new(0, 0.1f, -0.2f), Others = [.. Extras(-8 * wide, 0.5f * wide), KelmarFigure.EyesShut] };

    public static Posture Drowsy(float depth) => Neck(-8, -2, 8, 22, 30, 24, jaw: 2, frill: 0) with
    { Shift = new(0, -depth, -0.5f - 0.15f * depth), Others = [.. Extras(28, 0), KelmarFigure.EyesShut] };

    static Posture Neck(Bend root, Bend low, Bend middle, Bend upper, Bend nape, Bend head, float jaw, float frill) => new()
    {
        Trunk = [root, low, middle],
        Head = [upper, head, jaw],
        Others = Extras(nape, frill),
    };

    /// <param name="frill">0 lies back along the neck, 1 stands out.</param>
    static (string, Bend)[] Extras(Bend nape, float frill)
    {
        Bend right = (-38 * (1 - frill), 72 * (1 - frill), 0);
        return [("nape", nape), ("frillR", right), ("frillL", right.Mirrored)];
    }
}
