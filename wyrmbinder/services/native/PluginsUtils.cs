using Engine;

namespace Wyrmbinder;

/// <summary>Facts about this copy of the game and its device.</summary>
public static partial class PluginsUtils
{
    public static string GetVersionString() => AndroidUtils.GetVersionName();
    public static string GetBundleIdentifier() => "com.plovista.wyrmbinder";

    /// <summary>The language for texts: en, es, it, fr, de, zh_Hans or zh_Hant.</summary>
    public static string GetLocale() => GetAndroidLanguageCode();
    public static string GetAndroidLanguageCode() => Device.Current.Locale;
    public static string GetTwoLettersLaguageCode() => Device.Current.Locale;

    public static void ConsoleLog(string text) => Log.Info(text);

    /// <summary>For fonts that have only the narrow yen sign.</summary>
    public static string _YenHack(string text) => text.Replace("\uFFE5", " \u00A5");

    public static void ShowMoreGames()
    {
        if (Outside.Current.Settings.PublisherPage is { Length: > 0 } page) Web.Open(page);
    }
}
