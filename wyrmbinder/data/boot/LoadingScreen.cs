using Engine;

namespace Wyrmbinder;

/// <summary>Stands between two worlds: shows a tip and how far the next one is, and looks after the network meanwhile.</summary>
public sealed class LoadingScreen : Component
{
    const int Tips = 7;
    const float PingTimeLimit = 1.5f, BetweenPings = 5, LeastBetweenPings = 2, Patience = 10;

    public TextView LoadingText = null!, TipText = null!;
    public UIBar LoadingBar = null!;
    public LoadingScreenErrorObject ErrorObj = null!;

    static LoadingScreen() => Game.Forgotten += static () => (LevelToLoad, ShowError, IsDownloadingAssets) = (null, false, false);

    /// <summary>Whoever opens this screen says here where to.</summary>
    public static string? LevelToLoad { get; set; }
    public static bool ShowError { get; set; }
    public static bool IsDownloadingAssets { get; set; }

    bool thereIsConnection = true, wasInterrupted;
    float startLoadingTime, connectionLostTime;
    int lastProgress;

    protected override void WhenCreated()
    {
        (ShowError, IsDownloadingAssets, WorldLoader.DownloadProgress, startLoadingTime) = (false, false, 0, Time.Now);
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

    public void ConnectionTest() => Start(nameof(TestConnection));

    internal void OnProgress(float progress, bool download, float downloadProgress)
    {
        if (Owner.IsDestroyed) return;
        if (progress >= 1 && downloadProgress >= 1)
        {
            // The world is there, and this screen has no more to do in it.
            Owner.DestroyNow();
            return;
        }
        if (!IsDownloadingAssets)
        {
            LoadingText.Text = $"{Text("loading")} {(int)MathF.Round(progress * 100)}%";
            LoadingBar.SetValue(progress * 100, 100);
            return;
        }
        var percent = (int)(WorldLoader.DownloadProgress * 100);
        if (percent > lastProgress) (lastProgress, thereIsConnection) = (percent, true);
        if (WorldLoader.DownloadProgress <= 0) LoadingText.Text = Text("loading") + "...";
        else
        {
            LoadingText.Text = $"{Text("downloading")} {percent}%";
            LoadingBar.SetValue(percent, 100);
        }
    }

    IEnumerator<Wait> TestConnection()
    {
        while (true)
        {
            var taken = 0f;
            using (var ping = Web.CanReach(ServerSettings.TimeAddress) ? Web.Get($"{ServerSettings.TimeAddress}/v1/timestamp") : Download.Failed("There is no server to ask."))
            {
                while (!ping.IsDone && taken < PingTimeLimit)
                {
                    yield return Wait.Frame;
                    taken += Time.Delta;
                }
                thereIsConnection = ping.IsDone && ping.Error == "";
            }
            yield return Wait.Seconds(Math.Max(LeastBetweenPings, BetweenPings - taken));
        }
    }

    protected override void EachFrame()
    {
        if (ShowError)
        {
            (ShowError, thereIsConnection, connectionLostTime, startLoadingTime) = (false, false, -1, -1);
            ErrorObj.Owner.SetActive(true);
            return;
        }
        if (!IsDownloadingAssets || Time.Now - startLoadingTime < Patience) return;
        connectionLostTime = thereIsConnection ? 0 : connectionLostTime + Time.Delta;
        ShowError = connectionLostTime >= Patience;
    }

    protected override void WhenPaused(bool paused)
    {
        if (paused)
        {
            wasInterrupted = Scenes.IsLoading || !IsDownloadingAssets;
            return;
        }
        if (!wasInterrupted) return;
        WorldLoader.Instance.StopRoutines();
        UIStartPage.ChangedScene = false;
        Scenes.Load("loading");
        Owner.DestroyNow();
    }

    static string Text(string key) => LocalizationsManager.GetLocaleString(key);
}
