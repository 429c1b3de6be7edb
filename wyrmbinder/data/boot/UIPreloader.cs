using System.Globalization;
using Engine;

namespace Wyrmbinder;

/// <summary>Starts the game: sets it up for the machine, loads the world that was played last, and opens the title page.</summary>
public sealed class UIPreloader : Component
{
    const int EnoughMemory = 500;

    public string pageToLoad = "StartPage";
    /// <summary>The indicator, whose clip shows the progress.</summary>
    public ClipPlayer loader = null!;

    string sceneToLoad = "";

    static UIPreloader() => Game.Forgotten += static () => isHighQuality = true;

    /// <summary>The machine has memory enough for far views.</summary>
    public static bool isHighQuality { get; private set; } = true;

    /// <summary>The world played last, or the first one if that world's content is not the one that was downloaded.</summary>
    public static string GetNameOfSceneToLoad()
    {
        var first = World.First.Scene;
        var last = Preferences.Get("LastStagePlayed", first);
        // The title is in the worlds themselves, not in a place that belongs to one.
        if (World.All.FirstOrDefault(world => world.Scene == last.Split('_')[0]) is not { } world || !Scenes.Exists(last)) return first;
        var isMissing = world.IsDownloadable
            && Preferences.Get("DownloadedVer" + last, -1) != WyrmbinderDataLoader.GetBundleVersion(world.Id);
        return isMissing ? first : last;
    }

    protected override void WhenCreated()
    {
        Owner.KeepAcrossScenes();
        PluginsUtils.ConsoleLog($"Wyrmbinder - ver: {PluginsUtils.GetVersionString()}");
        SetQualitySettings();
        sceneToLoad = GetNameOfSceneToLoad();
        UIStartPage.ChangedScene = false;
    }

    protected override void WhenStarted() => LoadLevel();

    public static void SetQualitySettings()
    {
        var device = Device.Current;
        Log.Info($"{device.Processor}, {device.Cores} cores, {Gigahertz(device.Processor).ToString(CultureInfo.InvariantCulture)} GHz, " +
            $"{device.MemoryMegabytes} MB, physics step {Time.Step}, longest frame {Time.LongestFrame}");
        isHighQuality = device.MemoryMegabytes >= EnoughMemory;
        if (!isHighQuality)
        {
            Quality.Lower();
            (Time.Step, Time.LongestFrame) = (1 / 60f, 1 / 15f);
        }
        if (Game.Host is { } host) (host.FramesPerSecond, host.KeepsScreenOn) = (isHighQuality ? 60 : 30, true);
        Log.Info($"physics step {Time.Step}, longest frame {Time.LongestFrame}, quality {Quality.Current.Name}");
    }

    /// <summary>The number before "GHz" in a processor's name, or 1.</summary>
    internal static float Gigahertz(string processor)
    {
        var end = processor.LastIndexOf("GHz", StringComparison.Ordinal);
        var start = end < 0 ? -1 : processor.LastIndexOfAny([' ', '@'], Math.Max(0, end - 1));
        return start >= 0 && float.TryParse(processor[(start + 1)..end], CultureInfo.InvariantCulture, out var number) ? number : 1;
    }

    public void LoadLevel()
    {
        if (loader.Current is { } clip)
        {
            loader.Play();
            (clip.Speed, clip.Progress) = (0, 0);
        }
        WorldLoader.Instance.Start(WorldLoader.Instance.LoadLevel(sceneToLoad, OnProgress));
    }

    void OnProgress(float progress, bool download, float downloadProgress)
    {
        if (progress < 1)
        {
            if (loader.Current is { } clip) clip.Progress = progress;
            return;
        }
        // Nobody else may have asked for it yet; a configuration that can't be read is logged, and the game goes on without.
        if (!WyrmbinderDataLoader.DataLoaded) _ = WyrmbinderDataLoader.Instance;
        UIManager.Instance.GoToPage(pageToLoad);
        // At once, or this screen would still be seen in the world's first picture.
        Owner.DestroyNow();
    }
}
