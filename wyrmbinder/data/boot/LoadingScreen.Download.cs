/*
 * Watches the connection during a download and shows ErrorObj when it has been gone too long.
 * TestConnection asks the server again and again and leaves the result in thereIsConnection, which
 * ShowDownload also sets when the percentage rises. EachFrame adds up the time without a
 * connection and raises ShowError, which is acted on in the next frame.
 */
using Engine;

namespace Wyrmbinder;

// A world whose content comes from the network. All of it comes with the game, so nobody begins such a download.
public sealed partial class LoadingScreen
{
    const float PingTimeLimit = 1.5f, BetweenPings = 5, LeastBetweenPings = 2, Patience = 10;

    /// <summary>Says that the connection was lost.</summary>
    public LoadingScreenErrorObject ErrorObj = null!;

    public static bool ShowError { get; set; }
    public static bool IsDownloadingAssets { get; set; }

    bool thereIsConnection = true;
    float startLoadingTime, connectionLostTime;
    int lastProgress;

    public void ConnectionTest() => Start(nameof(TestConnection));

    void ForgetDownload() => (ShowError, IsDownloadingAssets, WorldLoader.DownloadProgress, startLoadingTime) = (false, false, 0, Time.Now);

    void ShowDownload()
    {
        var percent = (int)(WorldLoader.DownloadProgress * 100);
        // What still arrives proves the connection.
        if (percent > lastProgress) (lastProgress, thereIsConnection) = (percent, true);
        if (WorldLoader.DownloadProgress <= 0)
        {
            LoadingText.Text = Text("loading") + "...";
            return;
        }
        LoadingText.Text = $"{Text("downloading")} {LocalizationsManager.Percent(percent)}";
        LoadingBar.SetValue(percent, 100);
    }

    IEnumerator<Wait> TestConnection()
    {
        while (true)
        {
            var taken = 0f;
            using (var ping = Web.CanReach(ServerSettings.TimeAddress)
                ? Web.Get($"{ServerSettings.TimeAddress}/v1/timestamp") : Download.Failed("There is no server to ask."))
            {
                while (!ping.IsDone && taken < PingTimeLimit)
                {
                    yield return Wait.Frame;
                    taken += Time.Delta;
                }
                // An answer that has not come within 1.5 seconds counts as no connection.
                thereIsConnection = ping.IsDone && ping.Error == "";
            }
            // An answer after 0.3 seconds leaves 4.7 to wait; the lower limit matters only if a
            // long frame took the ping past 3.
            yield return Wait.Seconds(Math.Max(LeastBetweenPings, BetweenPings - taken));
        }
    }

    protected override void EachFrame()
    {
        if (ShowError)
        {
            (ShowError, thereIsConnection, connectionLostTime, startLoadingTime) = (false, false, -1, -1);
            // The count restarts at -1, so if the connection stays away the next error takes about
            // 11 seconds.
            ErrorObj.Owner.SetActive(true);
            return;
        }
        if (!IsDownloadingAssets || Time.Now - startLoadingTime < Patience) return;
        // One frame with a connection clears the count, so it takes 10 unbroken seconds to raise
        // the error.
        connectionLostTime = thereIsConnection ? 0 : connectionLostTime + Time.Delta;
        ShowError = connectionLostTime >= Patience;
    }
}
