namespace Content;

/// <summary>A round place that is level, and where nothing grows: for a fight, a house, a talk.</summary>
public sealed class Clearing(Spot middle, float radius) : Disc(middle, radius)
{
    /// <summary>Above the land around it: a ledge, or a hollow if it is negative.</summary>
    public float Raised { get; init; }
    /// <summary>Its height, where the land around it must not say it.</summary>
    public float? Level { get; init; }
    /// <summary>The metres in which it goes over into that land.</summary>
    public float Margin { get; init; } = 8;
}
