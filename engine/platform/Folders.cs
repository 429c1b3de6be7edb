namespace Engine;

/// <summary>Where files are: the game's own, and what belongs to the player.</summary>
public static class Folders
{
    /// <summary>Where the files that came with the game lie: beside the program, unless a test says otherwise.</summary>
    public static string Game { get; internal set; } = AppContext.BaseDirectory;

    /// <summary>By the system's convention, or where WYRMBINDER_DATA says.</summary>
    public static string Data { get; } =
        Environment.GetEnvironmentVariable("WYRMBINDER_DATA") is { Length: > 0 } chosen ? chosen
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "wyrmbinder");
}
