namespace Engine;

public enum LogLevel { Info, Warning, Error }

/// <summary>One line for each thing worth knowing. Tests listen to <see cref="Written"/>.</summary>
public static class Log
{
    /// <summary>A player's terminal shows warnings and errors only, unless he asks for all.</summary>
    internal static bool ShowsAll { get; } = Environment.GetEnvironmentVariable("WYRMBINDER_LOG") == "all";

    public static event Action<LogLevel, string>? Written;

    public static void Info(string text) => Write(LogLevel.Info, text);
    public static void Warn(string text) => Write(LogLevel.Warning, text);
    public static void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>A handler failed: the object is named, and everyone else goes on.</summary>
    internal static void Error(Component where, Exception e) => Write(LogLevel.Error, $"{where}: {e}");

    static void Write(LogLevel level, string text)
    {
        Written?.Invoke(level, text);
        if (level == LogLevel.Info && !ShowsAll) return;
        var line = level switch { LogLevel.Info => text, LogLevel.Warning => "warning: " + text, _ => "error: " + text };
        // The terminal may be gone, or the disk full that takes its place.
        try { (level == LogLevel.Error ? Console.Error : Console.Out).WriteLine(line); }
        catch (IOException) { }
    }
}
