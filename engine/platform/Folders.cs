namespace Engine;

/// <summary>Where the game keeps what belongs to the player.</summary>
public static class Folders
{
    /// <summary>By the system's convention, or where WYRMBINDER_DATA says.</summary>
    public static string Data { get; } =
        Environment.GetEnvironmentVariable("WYRMBINDER_DATA") is { Length: > 0 } chosen ? chosen
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "wyrmbinder");
}
