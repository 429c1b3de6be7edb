using static System.Environment;

namespace Engine;

/// <summary>Where files are: the game's own, and what belongs to the player.</summary>
public static class Folders
{
    /// <summary>Where the files that came with the game lie: beside the program, unless a test says otherwise.</summary>
    public static string Game { get; internal set; } = AppContext.BaseDirectory;

    /// <summary>By the system's convention, or where WYRMBINDER_DATA says.</summary>
    public static string Data { get; } =
        GetEnvironmentVariable("WYRMBINDER_DATA") is { Length: > 0 } chosen ? chosen
        : Path.Combine(GetFolderPath(SpecialFolder.LocalApplicationData, SpecialFolderOption.DoNotVerify), "wyrmbinder");

    /// <summary>Why there is no folder for what belongs to the player and none can be made, or nothing.</summary>
    public static string? Problem
    {
        get
        {
            try { Directory.CreateDirectory(Data); }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                return $"The folder for saved games, {Data}, can't be made ({e.Message}). Name another one in WYRMBINDER_DATA.";
            }
            return null;
        }
    }
}
