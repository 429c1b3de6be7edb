using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The language that the player chose in the settings of Windows or macOS. Other systems say it in the environment.</summary>
static unsafe partial class SystemLanguage
{
    /// <summary>Such as "de-AT" or "zh-Hans-CN"; empty if there is none.</summary>
    public static string Name { get; } = OperatingSystem.IsWindows() ? OfWindows() : OperatingSystem.IsMacOS() ? OfMacOS() : "";

    static string OfWindows()
    {
        const int Longest = 85;
        var name = stackalloc char[Longest];
        return LCIDToLocaleName(GetUserDefaultUILanguage(), name, Longest, 0) > 0 ? new(name) : "";
    }

    static string OfMacOS()
    {
        var question = new ProcessStartInfo("/usr/bin/defaults", ["read", "-g", "AppleLanguages"]) { RedirectStandardOutput = true };
        try
        {
            // The answer is a list in brackets, the first choice first.
            using var answer = Process.Start(question);
            return answer?.StandardOutput.ReadToEnd().Split([.. "(),\" \n"], StringSplitOptions.RemoveEmptyEntries).FirstOrDefault() ?? "";
        }
        catch (Win32Exception) { return ""; }
    }

    [LibraryImport("kernel32")] private static partial ushort GetUserDefaultUILanguage();
    [LibraryImport("kernel32")] private static partial int LCIDToLocaleName(uint language, char* name, int room, uint flags);
}
