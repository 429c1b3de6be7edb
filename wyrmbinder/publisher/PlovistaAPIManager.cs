/*
 * Adds a PlovistaAPI to its own object at the start, if there is none, and asks the page for the
 * embed variables. The answer comes back through EmbedVariablesReceived and may replace the store
 * addresses that the scene has set. The PAPI_ methods take the same addresses one at a time, and
 * both ways end in Replace. ApiReady and LanguageSet turn true at the start, without waiting for
 * the page.
 */
using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>Switches the publisher's client on in the scene that holds it, and knows where the game is sold.</summary>
public sealed class PlovistaAPIManager : Component
{
    /// <summary>Which table a score belongs to.</summary>
    public readonly record struct HighscoreData(uint level, string levelName);

    public bool dontDestroyOnLoad = true;
    /// <summary>Set by the scene; the page may know better.</summary>
    public string url_store_IOS = "", url_store_Google = "", url_store_Windows = "", url_store_Amazon = "";

    /// <summary>
    /// The list of hosts is static and would otherwise outlive the game's state, so it is emptied
    /// when that is forgotten.
    /// </summary>
    static PlovistaAPIManager() => Game.Forgotten += static () => ExcludedHosts = [];

    /// <summary>Where the game is only tried out, and no portal answers.</summary>
    public static string[] ExcludedHosts { get; set; } = [];

    public bool ApiReady { get; private set; }
    public bool LanguageSet { get; private set; }
    public PlovistaAPI plovistaAPI { get; private set; } = null!;

    public string Url_store_IOS => url_store_IOS;
    public string Url_store_Google => url_store_Google;
    public string Url_store_Windows => url_store_Windows;
    public string Url_store_Amazon => url_store_Amazon;

    /// <summary>
    /// An entry matches anywhere in the address, path included, and case counts: "test" rules out
    /// any address that contains "test". An empty entry would rule out all of them. Without a host
    /// page the answer is false.
    /// </summary>
    public static bool IsOnPlovista() =>
        HostPage.Current?.Address is { } address && !ExcludedHosts.Any(address.Contains)
            && !address.StartsWith("file:", StringComparison.Ordinal);

    protected override void WhenCreated()
    {
        if (dontDestroyOnLoad) Owner.KeepAcrossScenes();
    }

    protected override void WhenStarted()
    {
        // An API that is already on the object is kept with its own setting. A new one gets the
        // manager's before it is added, as it reads the value when it is created.
        if (Get<PlovistaAPI>() == null) Owner.Add(new PlovistaAPI { dontDestroyOnLoad = dontDestroyOnLoad });
        plovistaAPI = Need<PlovistaAPI>();
        // Listening comes before asking, because the API drops embed variables that nobody listens
        // for.
        plovistaAPI.EmbedVariablesReceived += OnEmbedVariablesReceived;
        GetParameters();
        ApiReady = LanguageSet = true;
    }

    public void GetParameters()
    {
        if (IsOnPlovista()) plovistaAPI.GetEmbedVariables();
    }

    // The first address that is missing ends the list.
    void OnEmbedVariablesReceived(object? sender, EmbedVariablesEventArgs args)
    {
        // Each && goes on only if the read before it found text. If the Google address is missing,
        // the iOS one is still taken, but those for Windows and Amazon keep their values. An empty
        // text changes nothing, yet lets the next be read.
        _ = Read("2865_ios_url", ref url_store_IOS) && Read("2865_google_url", ref url_store_Google)
            && Read("2865_windows_url", ref url_store_Windows) && Read("2865_amazon_url", ref url_store_Amazon);

        bool Read(string member, ref string address)
        {
            var text = args.EmbedVariables.Dictionary[member].OnlyText;
            Replace(ref address, text);
            return text != null;
        }
    }

    void PAPI_Ready()
    {
        Note("PAPI_Ready");
        ApiReady = true;
    }

    void PAPI_InitLanguage(string? language)
    {
        Note("PAPI_InitLanguage lang=" + language);
        LanguageSet = true;
    }

    void PAPI_Enabled() => Note("PAPI_Enabled");
    void PAPI_Disabled() => Note("PAPI_Disabled");
    void PAPI_HighscoresClose() => Log.Info("******** PAPI_HighscoresClose");

    void PAPI_IosStoreUrl(string? address) => Hear("PAPI_IosStoreUrl", ref url_store_IOS, address);
    void PAPI_GoogleStoreUrl(string? address) => Hear("PAPI_GoogleStoreUrl", ref url_store_Google, address);
    void PAPI_WindowsStoreUrl(string? address) => Hear("PAPI_WindowsStoreUrl", ref url_store_Windows, address);
    void PAPI_AmazonStoreUrl(string? address) => Hear("PAPI_AmazonStoreUrl", ref url_store_Amazon, address);

    static void Hear(string message, ref string address, string? other)
    {
        Note(message);
        Replace(ref address, other);
    }

    /// <summary>
    /// Null or empty text leaves the address as it was, so a value from the scene is never blanked.
    /// </summary>
    static void Replace(ref string address, string? other) => address = string.IsNullOrEmpty(other) ? address : other;

    static void Note(string message) => Log.Info("******** RICEVO " + message);
}
