using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Facts about the machine that the game runs on. A headless game can be told others.</summary>
public sealed record Device
{
    /// <summary>The language for texts: en, es, it, fr, de, zh_Hans or zh_Hant.</summary>
    public string Locale { get; init; } = LocaleFrom(Environment.GetEnvironmentVariable);
    public int MemoryMegabytes { get; init; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
    public int Cores { get; init; } = Environment.ProcessorCount;
    public string Processor { get; init; } = FirstValue("/proc/cpuinfo", "model name") ?? RuntimeInformation.ProcessArchitecture.ToString();

    public static Device Current => Game.Host?.Device ?? new();

    /// <summary>From the variables that set the language of messages, the strongest first.</summary>
    internal static string LocaleFrom(Func<string, string?> variable)
    {
        var locale = ((string[])["LC_ALL", "LC_MESSAGES", "LANG"]).Select(variable).FirstOrDefault(v => !string.IsNullOrEmpty(v)) ?? "";
        return locale.Split('_', '.', '@', '-')[0] switch
        {
            "es" or "it" or "fr" or "de" => locale[..2],
            "zh" => locale.StartsWith("zh_CN") || locale.StartsWith("zh_SG") || locale.Contains("Hans") ? "zh_Hans" : "zh_Hant",
            _ => "en",
        };
    }

    static string? FirstValue(string file, string name)
    {
        try { return File.ReadLines(file).FirstOrDefault(line => line.StartsWith(name))?.Split(':', 2)[^1].Trim(); }
        catch (IOException) { return null; }
    }
}
