namespace Content.Skae;

/// <summary>Who bites in the Cinders, in the order of the story. A line here gives a fighter his arena, his voice and his tests.</summary>
public static class FireFighters
{
    public static IReadOnlyList<Meeting> All { get; } = [];
}
