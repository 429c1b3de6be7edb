using Engine;

namespace Wyrmbinder;

/// <summary>Brings the player into a world.</summary>
public sealed class WorldLoader : Manager<WorldLoader>
{
    /// <summary>Hears how far a load has come, and a download where there is one.</summary>
    public delegate void Progress(float progress, bool download, float downloadProgress);

    static WorldLoader() => Game.Forgotten += static () => DownloadProgress = 0;

    /// <summary>How much of a world's content has come from the network, from 0 to 1.</summary>
    public static float DownloadProgress { get; set; }

    public static WorldLoader? Instance => GetOrCreate(dontDestroyOnLoad: true);

    public IEnumerator<Wait> LoadLevel(string levelName, Progress? handler)
    {
        Scenes.Load(levelName);
        yield return Wait.Frame;
        handler?.Invoke(1, false, 1);
    }

    /// <summary>Forgets the worlds' content that was downloaded. All of it comes with the game, so that is their versions only.</summary>
    public static void ClearBundles()
    {
        Preferences.Set("DownloadedVerKelmar", -1);
        Preferences.Set("DownloadedVerSkae", -1);
        Preferences.Save();
        Log.Warn("Cleared all the asset bundles");
    }
}
