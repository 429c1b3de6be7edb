using Engine;

namespace Content.Frisel;

public static partial class FriselMoves
{
    /// <summary>When it comes down again.</summary>
    public const float EntranceLanding = 0.95f;

    const float Depth = -2.35f;

    /// <summary>Only the ice on its back is above the snow, and that breathes.</summary>
    public static readonly Clip Buried = new("Buried", length: 4, loops: true) { Curled(0, Depth), Curled(2, Depth + 0.1f), Curled(4, Depth) };

    /// <summary>A heap on its knees and fists.</summary>
    public static readonly Clip Cowering = new("Cowering", length: 5, loops: true) { Curled(0, -0.8f), Curled(2.5f, -0.77f), Curled(5, -0.8f) };

    /// <summary>The heap stirs, finds its legs, and spreads its arms.</summary>
    public static readonly Clip Rising = new("Rising", length: 2.7f)
    {
        Curled(0, -0.8f),
        Landed(0.5f, -0.62f, 1, Ease.Flow),
        Landed(0.75f, -0.55f, -1, Ease.Flow),
        Roaring(1.2f, 0, Ease.Out),
        Roaring(1.5f, 1, Ease.Flow),
        Roaring(1.8f, -1, Ease.Flow),
        Roaring(2.05f, 0, Ease.Flow),
        Hulking(2.7f, 0, 0),
    };

    /// <summary>Breaks out of the snow with both arms, and lands on its fists.</summary>
    public static readonly Clip Entrance = new("Entrance", length: 2.4f)
    {
        Curled(0, Depth),
        Leaping(0.3f, 0.7f, Ease.Out),
        Leaping(0.62f, 1.1f, Ease.Flow),
        Landed(EntranceLanding, -0.45f, 0, Ease.In),
        Landed(1.12f, -0.62f, 0, Ease.Out),
        // It shakes the snow out of its fur, and then it sees you.
        Landed(1.4f, -0.56f, 1, Ease.Flow),
        Landed(1.54f, -0.55f, -1, Ease.Flow),
        Landed(1.68f, -0.54f, 1, Ease.Flow),
        Landed(1.85f, -0.5f, 0, Ease.Flow),
        Hulking(2.4f, 0, 0),
    };

    // The head is down between the arms.
    static Key Curled(float at, float height) => new(at)
    {
        Shift = new(0, height, -0.3f), ["hips"] = new(30, 0, 0), ["spine"] = new(20, 0, 0), ["chest"] = new(22, 0, 0), ["neck"] = new(16, 0, 0), ["head"] = new(24, 0, 0), ["jaw"] = new(0, 0, 0),
        ["armL"] = new(-70, 10, -6), ["armR"] = new(-70, -10, 6), ["foreL"] = new(-80, 30, 0), ["foreR"] = new(-80, -30, 0), ["handL"] = new(0, 0, 0), ["handR"] = new(0, 0, 0),
        ["legL"] = new(-96, -20, -6), ["shinL"] = new(130, 0, 0), ["footL"] = new(-20, 0, 0), ["legR"] = new(-96, 20, 6), ["shinR"] = new(130, 0, 0), ["footR"] = new(-20, 0, 0),
    };

    // Head back, arms thrown up and apart, legs trailing.
    static Key Leaping(float at, float height, Ease ease) => new(at, ease)
    {
        Shift = new(0, height, 0), ["hips"] = new(-8, 0, 0), ["spine"] = new(-12, 0, 0), ["chest"] = new(-14, 0, 0), ["neck"] = new(4, 0, 0), ["head"] = new(8, 0, 0), ["jaw"] = new(36, 0, 0),
        ["armL"] = new(-30, -10, -112), ["armR"] = new(-30, 10, 112), ["foreL"] = new(-46, 0, 0), ["foreR"] = new(-46, 0, 0), ["handL"] = new(20, 0, 0), ["handR"] = new(20, 0, 0),
        ["legL"] = new(12, -6, -6), ["shinL"] = new(34, 0, 0), ["footL"] = new(20, 0, 0), ["legR"] = new(-6, 6, 6), ["shinR"] = new(50, 0, 0), ["footR"] = new(20, 0, 0),
    };

    static Key Landed(float at, float height, float shake, Ease ease) => new(at, ease)
    {
        Shift = new(0, height, -0.1f), ["hips"] = new(30, 0, 0), ["spine"] = new(14, shake * 5, 0), ["chest"] = new(12, shake * 9, 0), ["neck"] = new(-16, shake * -8, shake * 6), ["head"] = new(-34, shake * -12, shake * 12), ["jaw"] = new(12, 0, 0),
        ["armL"] = new(-44, 8, -22), ["armR"] = new(-44, -8, 22), ["foreL"] = new(-46, 0, 10), ["foreR"] = new(-46, 0, -10), ["handL"] = new(-10, 0, 0), ["handR"] = new(-10, 0, 0),
        ["legL"] = new(-84, -20, -6), ["shinL"] = new(80, 0, 0), ["footL"] = new(-26, 0, 0), ["legR"] = new(-84, 20, 6), ["shinR"] = new(80, 0, 0), ["footR"] = new(-26, 0, 0),
    };
}
