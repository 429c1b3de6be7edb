/*
 * Decides whether a video may be offered, asks GoogleAdsMobManager to show it, and turns the
 * earned reward into gems. WhenCreated registers this object as the listener, so a request from
 * OnFreeCoinsSelected comes back through HandleRewardedAdUserEarned. CoinsRewardCallback then
 * counts the video and opens a popup, and PayReward settles the debt. The day's count lives both
 * in videoCounter and in Preferences, and RefreshCounters starts it again on a new day.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Offers gems for watching a video, a few times a day.</summary>
public sealed class Wyrmbinder_CoinsServiceManager : Service<Wyrmbinder_CoinsServiceManager>, IGoogleAdsMobInterface
{
    public enum SourceType { None = -1, GemsStore, PauseMenu }

    const string videoCounter_key = "ads_vc", videoDay_key = "cbd";

    /// <summary>
    /// Stays false until AwaitConfiguration has read the setting, so no video is offered before the
    /// game's data is loaded.
    /// </summary>
    bool videoAdsAreEnabled;
    int videoCounter;
    Due? reward;

    /// <summary>The screen that asked last.</summary>
    public SourceType callbackSource { get; private set; } = SourceType.None;

    public int NumGemsReward => Setting.Whole("gems_reward_for_video");
    public int VideoLimitForDay => Setting.Whole("video_limit_per_day");
    /// <summary>
    /// With a limit of 5, counts 0 to 4 still allow a video and the fifth one closes the day.
    /// </summary>
    public bool CheckDailyVideosCount => videoCounter < VideoLimitForDay;

    /// <summary>There are videos at all, even if none right now. Otherwise no screen speaks of them.</summary>
    public bool IsOffered => videoAdsAreEnabled && Outside.Current.Videos.IsThere;

    public bool AreVideoAdsAvailable() => GoogleAdsMobManager.Instance?.AreVideoAdsAvailable() == true;
    public bool IsFreeGemsVideoAvailable() => CheckDailyVideosCount && videoAdsAreEnabled && AreVideoAdsAvailable();

    public void OnFreeCoinsSelected(SourceType source)
    {
        Note($"OnFreeCoinsSelected - videoCounter: {videoCounter} of {VideoLimitForDay}, on: {videoAdsAreEnabled}, loaded: {AreVideoAdsAvailable()}");
        if (!IsFreeGemsVideoAvailable()) return;
        // A request with None still shows the video, but leaves the screen remembered from before.
        if (source != SourceType.None) callbackSource = source;
        GoogleAdsMobManager.Instance?.RequestVideoAd();
    }

    public void HandleRewardedAdUserEarned(IRewardedAd sender) => CoinsRewardCallback(true);

    /// <summary>The video counts now, and its gems are owed until the popup pays them.</summary>
    public void CoinsRewardCallback(bool success)
    {
        if (!success) return;
        // Counting comes first and is saved at once, so the video is used up even if the popup is
        // never answered.
        IncreaseVideoCounter();
        reward = Due.Owe(gems: NumGemsReward);
        UIManager.Instance.PushPopup("VideoRewardMenu");
    }

    /// <summary>
    /// Does nothing before the first reward. A later reward takes the place of the earlier one in
    /// this field.
    /// </summary>
    public void PayReward() => reward?.Pay();

    public void IncreaseVideoCounter()
    {
        Count(videoCounter + 1);
        Note($"IncreaseVideoCounter - videoCounter: {videoCounter}");
    }

    public void RefreshCounters()
    {
        var (videoDay, now) = (StoredDate.Get(videoDay_key), StoredDate.Now);
        videoCounter = Preferences.Get(videoCounter_key, 0);
        // Both parts must hold for the day to count as unchanged. From day 365 to day 1 of the
        // next year the first part holds, but the year is greater, so the counter is reset. A
        // clock put back within the same year resets nothing. The saved counter has been read by
        // now, so an early return keeps it.
        if (now.DayOfYear <= videoDay.DayOfYear && now.Year <= videoDay.Year) return;
        Note("RefreshCounters - It is a new day. Saving now as new day. Resetting video counter.");
        StoredDate.Set(videoDay_key, now);
        Count(0);
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        Owner.Add<VideoAdsManager>();
        Owner.Add<GoogleAdsMobManager>().SetListener(this);
        Owner.Add<MainThreadDispatcher>();
        Start(AwaitConfiguration());
        RefreshCounters();
    }

    protected override void WhenPaused(bool paused)
    {
        // The day may have changed while the game was away.
        if (!paused) RefreshCounters();
    }

    IEnumerator<Wait> AwaitConfiguration()
    {
        while (!WyrmbinderDataLoader.DataLoaded) yield return Wait.FrameEnd;
        videoAdsAreEnabled = Setting.Whole("video_ads_enabled") == 1;
    }

    void Count(int videos)
    {
        // Field and saved value are set together, so they can't drift apart.
        Preferences.Set(videoCounter_key, videoCounter = videos);
        Preferences.Save();
    }

    static void Note(string text) => Log.Info("### CoinsServiceManager - " + text);
}
