using Engine;

namespace Wyrmbinder;

/// <summary>Brings the player into a world.</summary>
public sealed class WorldLoader : Manager<WorldLoader>
{
    const int Steps = 6;
    const float ModelsShare = 0.9f;

    /// <summary>Hears how far a load has come, and a download where there is one.</summary>
    public delegate void Progress(float progress, bool download, float downloadProgress);

    static WorldLoader() => Game.Forgotten += static () => DownloadProgress = 0;

    /// <summary>How much of a world's content has come from the network, from 0 to 1.</summary>
    public static float DownloadProgress { get; set; }

    public static new WorldLoader Instance => GetOrCreate(dontDestroyOnLoad: true) ?? Manager<WorldLoader>.Instance;

    /// <summary>
    /// Reads the world's models a few each frame, so that the screen can show it. The world itself is then built at once.
    /// </summary>
    public IEnumerator<Wait> LoadLevel(string levelName, Progress handler)
    {
        var models = Models.OfPack(levelName.ToLowerInvariant());
        for (var step = 0; step < Steps && models.Count > 0; step++)
        {
            for (var i = step; i < models.Count; i += Steps) Models.Get(models[i]);
            handler(ModelsShare * (step + 1) / Steps, false, 1);
            yield return Wait.Frame;
            // As when the game has just started, and they were read while its window opened.
            if (models.TrueForAll(Models.IsRead)) break;
        }
        Scenes.Load(levelName);
        yield return Wait.Frame;
        handler(1, false, 1);
    }

    /// <summary>Forgets the worlds' content that was downloaded. All of it comes with the game, so that is their versions only.</summary>
    public static void ClearBundles()
    {
        foreach (var world in World.All.Where(static world => world.IsDownloadable)) Preferences.Set("DownloadedVer" + world.Scene, -1);
        Preferences.Save();
        Log.Warn("Cleared all the asset bundles");
    }
}
