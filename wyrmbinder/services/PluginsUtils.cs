using System.Reflection;
using Engine;

namespace Wyrmbinder;

/// <summary>Facts about this copy of the game and its device.</summary>
public static class PluginsUtils
{
    /// <summary>The language for texts: en, es, it, fr, de, zh_Hans or zh_Hant.</summary>
    public static string GetLocale() => Device.Current.Locale;

    public static string GetVersionString() => typeof(PluginsUtils).Assembly.GetName().Version is { } v ? $"{v.Major}.{v.Minor}.{v.Build}" : "";

    public static void ConsoleLog(string text) => Log.Info(text);
}
