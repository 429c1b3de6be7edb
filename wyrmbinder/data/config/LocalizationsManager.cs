using Engine;

namespace Wyrmbinder;

/// <summary>
/// Finds the texts of the game in the player's language: those for everywhere, and those of the world that is played.
/// </summary>
[Order(-800)]
public sealed class LocalizationsManager : Component
{
    const string English = "en";

    static LocalizationsManager? instance;

    static LocalizationsManager() => Game.Forgotten += static () => (instance, localeToUse) = (null, English);

    // Most languages are never asked for, so each is read on first use, and nobody keeps the long documents for it.
    readonly List<Func<string>> documents = [];
    readonly Dictionary<string, Dictionary<string, string>> strings = [];
    Dictionary<string, string> localeHash = [];

    /// <summary>The language of the device when the texts were read last.</summary>
    public static string localeToUse { get; private set; } = English;

    /// <summary>A scene without one gets one.</summary>
    public static LocalizationsManager Instance =>
        instance.OrNone() ?? Scenes.Add(new SceneObject("Localizations")).Add<LocalizationsManager>();

    /// <summary>The text of a key, or the key in square brackets, so that a missing one is seen.</summary>
    public static string GetLocaleString(string str) => Instance.localeHash.TryGetValue(str, out var text) ? text : $"[{str}]";

    /// <summary>The text of a key, or another where there is none.</summary>
    internal static string GetLocaleString(string str, string otherwise) => Instance.localeHash.GetValueOrDefault(str, otherwise);

    /// <summary>The text in a certain language, or the key as it is.</summary>
    public static string GetLocaleStringWithLocale(string locale, string str) =>
        (Instance.Table(locale) ?? Instance.Table(English))?.GetValueOrDefault(str) ?? str;

    /// <summary>A share as the player's language writes it.</summary>
    public static string Percent(int share) => GetLocaleString("percent").Replace("$", $"{share}");

    public string GetCurrentLanguage() => localeToUse[..Math.Min(2, localeToUse.Length)];

    protected override void WhenCreated()
    {
        instance = this;
        Owner.KeepAcrossScenes();
        ParseLocalizations();
    }

    // Every world has its own texts, and its objects may ask for them while they are created.
    protected override void WhenSceneLoaded() => ParseLocalizations();

    public void ParseLocalizations()
    {
        var begin = Time.Real;
        documents.Clear();
        strings.Clear();
        var loader = WyrmbinderDataLoader.Instance;
        Parse(WyrmbinderDataLoader.localizationsGenericFile);
        var scene = Scenes.Current == "preloader" ? UIPreloader.GetNameOfSceneToLoad() : Scenes.Current;
        if (World.Of(scene)?.Texts is { } file) Parse(file);
        localeToUse = PluginsUtils.GetLocale();
        localeHash = Table(localeToUse) ?? (localeToUse.Length < 3 ? null : Table(localeToUse[..2])) ?? Table(English) ?? [];
        Log.Info($"localeToUse: {localeToUse}");
        Log.Info($"ParseLocalizations TIME: {Time.Real - begin:0.000}");

        void Parse(string file) => Add(() => Newer(loader, file));
    }

    /// <summary>Adds the texts of a document. A key that is there already keeps its text.</summary>
    public void ParseLocalizationXML(string xml) => Add(() => xml);

    void Add(Func<string> document)
    {
        documents.Add(document);
        foreach (var (locale, table) in strings) Read(document(), locale, table);
        Wyrmbinder_LocalNotificationsManager.IfAny?.OnLocalizationsParsed();
    }

    Dictionary<string, string>? Table(string locale)
    {
        if (!strings.TryGetValue(locale, out var table))
        {
            strings[locale] = table = [];
            foreach (var document in documents) Read(document(), locale, table);
        }
        return table.Count > 0 ? table : null;
    }

    static void Read(string xml, string locale, Dictionary<string, string> table)
    {
        var document = XMLReader.read(xml, leavesOut: block => block.GetAttributeAsString("id") is { } id && id != locale);
        foreach (var block in document.children.FirstOrDefault()?.children ?? [])
        {
            if (block.GetAttributeAsString("id") == null) Log.Error("A block of texts does not say its language.");
            else
                foreach (var text in block.children)
                    if (!table.TryAdd(text.tagName, text.cdata.NamingKeys())) Log.Error($"### Already contains tag: {text.tagName}");
        }
    }

    static string Newer(WyrmbinderDataLoader loader, string file)
    {
        var builtIn = loader.BuiltIn(file);
        if (loader.Downloaded(file) is not { } stored) return builtIn;
        try { return BuiltInTexts.VersionOf(builtIn) >= BuiltInTexts.VersionOf(stored) ? builtIn : stored; }
        catch (Exception e) when (e is FormatException or ArgumentException or OverflowException)
        {
            Log.Warn($"The downloaded {file} can't be read ({e.Message}). The game goes by its own.");
            return builtIn;
        }
    }
}
