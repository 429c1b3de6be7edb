namespace Wyrmbinder;

/// <summary>
/// The servers that the game may ask. All are empty unless the environment names them, and then nothing is asked of the
/// network. The password opens the archives of the content server; it stands in no file and no log.
/// </summary>
public static class ServerSettings
{
    /// <summary>Where the configuration archive lies; ends with "/".</summary>
    public static string ContentAddress { get; set; } = Read("WYRMBINDER_CONTENT_URL");
    public static string ArchivePassword { get; set; } = Read("WYRMBINDER_CONTENT_PASSWORD");
    /// <summary>The service that tells the time, without its path.</summary>
    public static string TimeAddress { get; set; } = Read("WYRMBINDER_TIME_URL");

    static string Read(string variable) => Environment.GetEnvironmentVariable(variable) ?? "";
}
