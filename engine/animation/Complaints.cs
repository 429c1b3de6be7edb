namespace Engine;

/// <summary>Says what is wrong with a piece of content: once a game, however many objects share it.</summary>
static class Complaints
{
    static readonly HashSet<(object Content, object? Matter)> seen = [];

    static Complaints() => Game.Forgotten += seen.Clear;

    /// <summary>True the first time that this is asked in a game.</summary>
    public static bool IsNew(object content, object? matter) => seen.Add((content, matter));

    public static void Add(Component where, object content, string problem)
    {
        if (IsNew(content, problem)) Log.Warn($"{where}: {problem}.");
    }
}
