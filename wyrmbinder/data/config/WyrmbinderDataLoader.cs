using Analytics.Core;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Owns the numbers that tune the game. They come from the newer of two copies: the one that the game came with, and the
/// one in an archive that an earlier start has downloaded.
/// </summary>
[Order(-900)]
public sealed partial class WyrmbinderDataLoader : Component
{
    public const string configurationFile = "config.xml", localizationsGenericFile = "translations.xml",
        localizationsFriselFile = "translations_frisel.xml", localizationsKelmarFile = "translations_kelmar.xml",
        localizationsSkaeFile = "translations_skae.xml";

    static WyrmbinderDataLoader? instance;

    static WyrmbinderDataLoader() => Game.Forgotten += static () => (instance, DataLoaded) = (null, false);

    /// <summary>Whoever waits for the configuration looks here: it does not start a load.</summary>
    public static bool DataLoaded { get; private set; }

    public string configuration = BuiltInTexts.Read(configurationFile);
    public string localizationsGeneric { get => BuiltIn(localizationsGenericFile); set => otherTexts[localizationsGenericFile] = value; }
    public string localizationsFrisel { get => BuiltIn(localizationsFriselFile); set => otherTexts[localizationsFriselFile] = value; }
    public string localizationsKelmar { get => BuiltIn(localizationsKelmarFile); set => otherTexts[localizationsKelmarFile] = value; }
    public string localizationsSkae { get => BuiltIn(localizationsSkaeFile); set => otherTexts[localizationsSkaeFile] = value; }

    // The game's own are long and seldom asked for, so they are read each time.
    readonly Dictionary<string, string> otherTexts = [];

    // Scrambled, so that the password lies nowhere in memory as one reads it.
    readonly string configurationZipPwd = OBFS(ServerSettings.ArchivePassword);
    bool downloadingZip, stopDownloading, dataParsing;

    /// <summary>The loader with its configuration loaded. A scene without one gets one.</summary>
    public static WyrmbinderDataLoader Instance
    {
        get
        {
            var loader = instance.OrNone() ?? Scenes.Add(new SceneObject("DataLoader")).Add<WyrmbinderDataLoader>();
            if (!DataLoaded && !loader.dataParsing)
            {
                loader.stopDownloading |= loader.downloadingZip;
                loader.TryLoadingXMLsFromZip();
            }
            return loader;
        }
    }

    /// <summary>The version of a world's content, or 0 before the configuration is loaded.</summary>
    public static int GetBundleVersion(string worldId)
    {
        if (DataLoaded && instance.OrNone()?.WorldsDataDictionary.TryGetValue("world_" + worldId, out var world) == true)
            return world.bundleVersion;
        Log.Info(DataLoaded ? $"The configuration has no world \"{worldId}\"." : "GetBundleVersion: the configuration is not loaded yet.");
        return 0;
    }

    /// <summary>A setting by its name; one that is missing counts as 0.</summary>
    public float GetConfigValue(string name) => SettingsDictionary.GetValueOrDefault(name);

    protected override void WhenCreated()
    {
        instance = this;
        Owner.KeepAcrossScenes();
        AnalyticsManager.CreateInstance();
    }

    // Whoever asks from here on gets a fresh parse, perhaps of an archive that has just come.
    protected override void WhenStarted()
    {
        DataLoaded = false;
        if (Web.CanReach(ServerSettings.ContentAddress)) Start(DownloadZip());
    }

    public void TryLoadingXMLsFromZip()
    {
        if (!ConfigurationArchive.Exists) Log.Info("Configuration not found!");
        else
        {
            var stored = ConfigurationArchive.Read(configurationFile, OBFS(configurationZipPwd));
            if (stored != null && ConfigurationArchive.Read(localizationsGenericFile, OBFS(configurationZipPwd)) != null)
            {
                ParseConfigXML(stored, checkVersion: true);
                if (DataLoaded) return;
            }
            else Log.Warn("Downloaded configuration INVALID!");
        }
        ParseConfigXML(configuration, checkVersion: false);
    }

    /// <summary>A translation file, from the archive if there is one.</summary>
    public string ExtractXMLFromZip(string fileId) => Downloaded(fileId) ?? BuiltIn(fileId);

    internal string? Downloaded(string file) =>
        DataLoaded && ConfigurationArchive.Exists ? ConfigurationArchive.Read(file, OBFS(configurationZipPwd)) : null;

    /// <summary>Texts as they came with the game.</summary>
    internal string BuiltIn(string file) => otherTexts.TryGetValue(file, out var text) ? text : BuiltInTexts.Read(file);

    IEnumerator<Wait> DownloadZip()
    {
        Log.Info("@config - *** DownloadZip");
        downloadingZip = true;
        using var request = Web.Get($"{ServerSettings.ContentAddress}{ConfigurationArchive.FileName}?nocache={Environment.TickCount}",
            timeLimit: 120);
        while (!request.IsDone)
        {
            if (stopDownloading)
            {
                (downloadingZip, stopDownloading) = (false, false);
                Log.Info("@config - Download configuration STOPPED!");
            }
            yield return Wait.FrameEnd;
        }
        if (request.Error != "") Log.Warn($"@config - Download configuration error:\n{request.Error}");
        else if (ConfigurationArchive.Store(request.Body, OBFS(configurationZipPwd)))
        {
            var isWanted = downloadingZip && !stopDownloading && !DataLoaded;
            Log.Info(isWanted ? "@config - Download configuration OK, configurations will be loaded from new zip!"
                : "@config - Download configuration OK!");
            if (isWanted) TryLoadingXMLsFromZip();
        }
        else Log.Warn("@config - Downloaded configuration INVALID!");
        (downloadingZip, stopDownloading) = (false, false);
    }

    /// <summary>Scrambles a text, or makes a scrambled one legible again.</summary>
    public static string OBFS(string text) =>
        string.Create(text.Length, text, static (to, from) =>
        {
            for (var i = 0; i < from.Length; i++) to[i] = (char)(from[i] ^ ((i & 255) << 8 | from.Length - i & 255));
        });
}
