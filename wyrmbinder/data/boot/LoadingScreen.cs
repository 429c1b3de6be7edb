/*
 * Loads the world named by LevelToLoad and shows the progress until it is there. WhenStarted hands
 * the work to WorldLoader along with OnProgress, which updates the text and the bar and destroys
 * the screen once world and download are both complete. WhenPaused notes whether leaving the game
 * disturbs the load, and on the return starts it again from a new loading screen.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Stands between two worlds: shows a tip, and how far the next one is.</summary>
public sealed partial class LoadingScreen : Component
{
    const int Tips = 7;

    public TextView LoadingText = null!, TipText = null!;
    public UIBar LoadingBar = null!;

    static LoadingScreen() => Game.Forgotten += static () => (LevelToLoad, ShowError, IsDownloadingAssets) = (null, false, false);

    /// <summary>Whoever opens this screen says here where to.</summary>
    public static string? LevelToLoad { get; set; }

    bool wasInterrupted;

    protected override void WhenCreated()
    {
        ForgetDownload();
        Owner.KeepAcrossScenes();
    }

    protected override void WhenStarted()
    {
        Pack.LetGo();
        LevelToLoad ??= World.First.Scene;
        LoadingText.Text = Text("loading") + " ";
        TipText.Text = Text($"tips_{Chance.Range(1, Tips + 1)}");
        LoadingBar.Init(0, 100);
        ConnectionTest();
        WorldLoader.Instance.Start(WorldLoader.Instance.LoadLevel(LevelToLoad, OnProgress));
    }

    internal void OnProgress(float progress, bool download, float downloadProgress)
    {
        // The routine runs on WorldLoader, so it can still report after this screen has gone.
        if (Owner.IsDestroyed) return;
        // The world is there, and this screen has no more to do in it.
        if (progress >= 1 && downloadProgress >= 1) Owner.DestroyNow();
        else if (IsDownloadingAssets) ShowDownload();
        else
        {
            LoadingText.Text = $"{Text("loading")} {LocalizationsManager.Percent((int)MathF.Round(progress * 100))}";
            LoadingBar.SetValue(progress * 100, 100);
        }
    }

    protected override void WhenPaused(bool paused)
    {
        if (paused)
        {
            // Only a download with no scene loading is left to carry on after the return.
            wasInterrupted = Scenes.IsLoading || !IsDownloadingAssets;
            return;
        }
        if (!wasInterrupted) return;
        WorldLoader.Instance.StopRoutines();
        UIStartPage.ChangedScene = false;
        // LevelToLoad keeps its value here, so the new screen heads for the same world.
        Scenes.Load("loading");
        Owner.DestroyNow();
    }

    static string Text(string key) => LocalizationsManager.GetLocaleString(key);
}
