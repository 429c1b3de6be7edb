namespace Engine;

/// <summary>Says what is wrong with a piece of content: once a world, however many objects share it.</summary>
static class Complaints
{
    static readonly HashSet<(object Content, object? Matter)> seen = [];

    static Complaints()
    {
        Game.Forgotten += seen.Clear;
        // They would keep the figures of a world that was left.
        Pack.Released += seen.Clear;
    }

    /// <summary>True the first time that this is asked in a world.</summary>
    public static bool IsNew(object content, object? matter) => seen.Add((content, matter));

    public static void Add(Component where, object content, string problem)
    {
        if (IsNew(content, problem)) Log.Warn($"{where}: {problem}.");
    }
}
