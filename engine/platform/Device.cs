using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Facts about the machine that the game runs on. A headless game can be told others.</summary>
public sealed record Device
{
    /// <summary>The language for texts: en, es, it, fr, de, zh_Hans or zh_Hant.</summary>
    public string Locale { get; init; } = LocaleFrom(Environment.GetEnvironmentVariable, SystemLanguage.Name);
    public int MemoryMegabytes { get; init; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
    public int Cores { get; init; } = Environment.ProcessorCount;
    public string Processor { get; init; } = FirstValue("/proc/cpuinfo", "model name") ?? RuntimeInformation.ProcessArchitecture.ToString();

    public static Device Current => Game.Host?.Device ?? new();

    /// <summary>From the system's own setting, or else from the variables that set the language of messages, the strongest first.</summary>
    internal static string LocaleFrom(Func<string, string?> variable, string ofSystem = "")
    {
        string?[] choices = [ofSystem, variable("LC_ALL"), variable("LC_MESSAGES"), variable("LANG")];
        var parts = (choices.FirstOrDefault(static choice => !string.IsNullOrEmpty(choice)) ?? "").Split('_', '.', '@', '-', '#');
        return parts switch
        {
            ["es" or "it" or "fr" or "de", ..] => parts[0],
            // A script that is named counts for more than the region.
            ["zh", ..] when parts.Contains("Hans") => "zh_Hans",
            ["zh", "CN" or "SG", ..] when !parts.Contains("Hant") => "zh_Hans",
            ["zh", ..] => "zh_Hant",
            _ => "en",
        };
    }

    static string? FirstValue(string file, string name)
    {
        try { return File.ReadLines(file).FirstOrDefault(line => line.StartsWith(name))?.Split(':', 2)[^1].Trim(); }
        catch (IOException) { return null; }
    }
}
