namespace Content.Kelmar;

/// <summary>Who bites by the sea, in the order of the story. A line here gives a fighter his arena, his voice and his tests.</summary>
public static class SeaFighters
{
    public static IReadOnlyList<Meeting> Ashore { get; } = [];

    /// <summary>Those who are met on the waves.</summary>
    public static IReadOnlyList<Meeting> AtSea { get; } = [];

    public static IEnumerable<Meeting> All => Ashore.Concat(AtSea);
}
