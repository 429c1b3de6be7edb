namespace Content.Frisel;

/// <summary>A cairn has no spine to bend. Its stones tilt and turn on each other.</summary>
static class GolemPoses
{
    /// <summary>Each stone leans against the tilt of the one below, and they are turned by some degrees.</summary>
    public static Posture Stacked(float wobble = 0, float turned = 0) => new()
    {
        Shift = new(0.03f * wobble, 0, 0),
        Trunk = [(0, 0, -2 * wobble), (0, -turned, 4 * wobble), (0, 1.5f * turned, -4 * wobble)],
        Head = [(0, -2 * turned, 5 * wobble), (4, 1.5f * turned, -6 * wobble)],
        ArmL = [(-14, 0, -6 + 3 * wobble), -24, 0],
        ArmR = [(-14, 0, 6 + 3 * wobble), -24, 0],
        Legs = [0, 0, 0],
    };

    /// <summary>Sunk on its feet, fists on the ground: anybody would walk past it.</summary>
    public static Posture Heaped(float looks) => Stacked() with
    {
        Shift = new(0, -0.42f, 0),
        Head = [0, (0, 50 * looks, 0)],
        Arms = [(0, 0, 6), 0, 0],
        Legs = [(-30, 0, 44), 0, (30, 0, -44)],
    };

    /// <summary>It rocks onto its right foot, and swings the left one ahead.</summary>
    public static Posture Rocking(float lifted, float ahead) => new()
    {
        Shift = new(0.14f * lifted, 0.08f * lifted - 0.03f, 0),
        Trunk = [(3, 14 * ahead, -9 * lifted), (0, -8 * ahead, 5 * lifted), (0, -12 * ahead, 5 * lifted)],
        Head = [(0, 4 * ahead, -4 * lifted), (0, 2 * ahead, 7 * lifted)],
        ArmL = [(14 * ahead - 10, 0, -6), -20, 0],
        ArmR = [(-14 * ahead - 10, 0, 6), -20, 0],
        LegL = [-24 * ahead - 10 * lifted, 20 * lifted, 22 * ahead - 10 * lifted],
        LegR = [(22 * ahead, 0, 9 * lifted), 0, -24 * ahead],
    };

    /// <summary>The right arm stands out like a signpost, and the stones that carry it are turned by some degrees.</summary>
    public static Posture Whirling(float turned, float ahead, float dips = 0) => new()
    {
        Shift = new(0, -0.12f - 0.012f * dips, ahead),
        // One stone turns for all: after a whole turn none is twisted.
        Trunk = [(dips, 0, 0), (0, turned, 0), 0],
        Head = [(0, -turned, 0), 6],
        ArmL = [(0, 0, -4), -10, 0],
        ArmR = [(0, 0, 74 - 1.6f * dips), 0, 0],
        Legs = [(-dips, 0, 12), 0, (0, 0, -12)],
    };

    /// <summary>The right fist is low behind at -1, and has gone through the sky at 1.</summary>
    public static Posture Scooping(float swing, float ahead) => new()
    {
        Shift = new(0, -0.14f, ahead),
        Trunk = [(4 - 6 * swing, 0, 5 * swing), (0, -6 * swing, 3 * swing), (0, -12 * swing, 3 * swing)],
        Head = [(0, 10 * swing, -4 * swing), (6, 8 * swing, -6 * swing)],
        ArmL = [(10, 0, -14), -20, 0],
        ArmR = [(-70 - 70 * swing, -14 * swing, 8 - 22 * swing), -20, 0],
        Legs = [(0, 0, 12), 0, (0, 0, -12)],
    };

    /// <summary>Both fists above its top, and the whole tower leaning by some degrees: back, or over the hero.</summary>
    public static Posture Towering(float leans, float ahead = 0) => new()
    {
        Shift = new(0, -0.008f * MathF.Abs(leans), ahead),
        Trunk = [leans * 0.55f, leans * 0.25f, leans * 0.2f],
        Head = [leans * 0.1f, 8 - leans * 0.5f],
        Arms = [(-150 + 0.6f * leans, 0, -8 - 0.6f * leans), -16, 0],
        Legs = [-leans * 0.55f, 0, 0],
    };

    public static Posture Shut(float firm) => Stacked() with
    {
        Shift = new(0, -0.16f * firm, -0.1f),
        Arms = [(-62 * firm, -34, -14), (-46, -40, 0), 0],
        Legs = [(0, 0, 18), 0, (0, 0, -18)],
    };

    /// <summary>Knocked askew: the tower is a zigzag, and its arms fly.</summary>
    public static Posture Askew(float side, float back = 0) => new()
    {
        Shift = new(0.1f * side, -0.08f, -0.3f * back),
        Trunk = [(-6 * back, 0, -5 * side), (-3 * back, 20 * side, 11 * side), (-5 * back, -28 * side, -13 * side)],
        Head = [(0, 40 * side, 15 * side), (-8 * back, -20 * side, -20 * side)],
        ArmL = [(-20 * back, 0, -30 * back + 8 * side), -10, 0],
        ArmR = [(-20 * back, 0, 30 * back + 8 * side), -10, 0],
        Legs = [(6 * back, 0, 8), 0, (0, 0, -8)],
    };

    /// <summary>The stones have slid off each other, backwards.</summary>
    public static Posture Scattered(float far) => new()
    {
        Shift = new(0, -0.62f * far, -0.3f * far),
        Trunk = [(-14 * far, 10, 0), (-42 * far, 0, 10 * far), (-34 * far, 0, -10 * far)],
        Head = [(-20 * far, 0, 24 * far), (14 * far, 60, -30 * far)],
        ArmL = [(14, 0, -20 * far), 0, 0],
        ArmR = [(10, 0, 34 * far), 0, 0],
        Legs = [(-60 * far, 0, 50 * far), 0, 0],
    };
}
