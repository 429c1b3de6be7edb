/*
 * Loads a rewarded video, shows it on request and replaces it once it has been used or has failed.
 * WhenStarted loads the first one; after that the handlers drive the cycle by calling
 * CreateAndLoadAd, or TryAgainLater when loading failed. The fields that handlers share with the
 * main thread are volatile or exchanged atomically, while the waiting time and the retry routine
 * are touched only in work queued for the main thread.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Keeps one rewarded video loaded. Its handlers run on the thread of whoever shows the videos, and so do those of its listener;
/// only the reward is carried over to the main thread.
/// </summary>
public sealed class GoogleAdsMobManager : VideoAdsManager, IGoogleAdsMobInterface
{
    const double FirstWait = 1, LongestWait = 300;

    readonly IRewardedAdverts adverts = Outside.Current.Videos;
    readonly ServiceSettings settings = Outside.Current.Settings;
    MainThreadDispatcher mainThread = null!;
    volatile IRewardedAd? rewardAd;
    volatile IGoogleAdsMobInterface? mListener;
    volatile bool isRewardGot;
    /// <summary>
    /// The video that paid last, by which a second report of the same reward is recognised.
    /// </summary>
    IRewardedAd? lastRewarded;
    // Only the main thread knows these two.
    double secondsToWait = FirstWait;
    Routine? retry;

    /// <summary>
    /// Hides the inherited Instance, so that callers get this type and its listener methods.
    /// </summary>
    public static new GoogleAdsMobManager? Instance { get; private set; }

    public void SetListener(IGoogleAdsMobInterface listener) => mListener = listener;
    public void MediationTestSuiteShow() => adverts.ShowTestScreen();

    public override bool AreVideoAdsAvailable() => rewardAd is { IsLoaded: true };

    public override void RequestVideoAd()
    {
        // The tested video is held in a local, because a handler on another thread may put a new
        // one into rewardAd before Show is called.
        if (rewardAd is not { IsLoaded: true } video)
        {
            Log("No advert is loaded.");
            return;
        }
        // The last reward may have come after its video was closed.
        isRewardGot = false;
        video.Show();
    }

    public void HandleRewardedAdLoaded(IRewardedAd sender)
    {
        Log("HandleRewardedAdLoaded event received");
        mainThread.Enqueue(() => secondsToWait = FirstWait);
        mListener?.HandleRewardedAdLoaded(sender);
    }

    public void HandleRewardedAdFailedToLoad(IRewardedAd sender, string message)
    {
        Log("HandleRewardedAdFailedToLoad event received with message: " + message);
        mListener?.HandleRewardedAdFailedToLoad(sender, message);
        // A retry that is still waiting is kept, so several failures in a row neither start
        // parallel loads nor lengthen the wait more than once.
        mainThread.Enqueue(() => retry = retry is { IsDone: false } ? retry : Start(TryAgainLater()));
    }

    public void HandleRewardedAdFailedToShow(IRewardedAd sender, string message)
    {
        Log("HandleRewardedAdFailedToShow event received with message: " + message);
        mListener?.HandleRewardedAdFailedToShow(sender, message);
        CreateAndLoadAd();
    }

    public void HandleRewardedAdUserEarned(IRewardedAd sender)
    {
        // A video pays once.
        if (Interlocked.Exchange(ref lastRewarded, sender) == sender) return;
        // The next video starts loading while this one may still be open. The flag then tells
        // HandleRewardedAdClosed not to load another. A video closed without a reward leaves the
        // flag false, and is replaced there instead.
        CreateAndLoadAd();
        isRewardGot = true;
        mainThread.Enqueue(() => mListener?.HandleRewardedAdUserEarned(sender));
        Log("HandleRewardedAdUserEarned event received");
    }

    public void HandleRewardedAdClosed(IRewardedAd sender)
    {
        if (!isRewardGot) CreateAndLoadAd();
        isRewardGot = false;
        mListener?.HandleRewardedAdClosed(sender);
        Log("HandleRewardedAdClosed event received");
    }

    protected override void WhenCreated()
    {
        Owner.KeepAcrossScenes();
        Instance ??= this;
        adverts.Initialise(static adapters =>
        {
            Log("The adverts are initialised.");
            foreach (var (name, description, state) in adapters) Log($"{name}: {description} {state}");
        });
    }

    protected override void WhenStarted()
    {
        // The dispatcher must be there before the first video is created, since the handlers queue
        // their work on it.
        mainThread = Owner.Get<MainThreadDispatcher>() ?? Owner.Add<MainThreadDispatcher>();
        CreateAndLoadAd();
    }

    protected override void WhenDestroyed()
    {
        if (Instance == this) Instance = null;
    }

    void CreateAndLoadAd()
    {
        var video = adverts.Create(settings.AdvertUnit, this);
        // Stored before Load, so that a handler called during loading already finds the new video
        // here.
        rewardAd = video;
        video.Load(settings.TestDevices);
    }

    // Without a network every attempt fails at once.
    IEnumerator<Wait> TryAgainLater()
    {
        // The end is fixed before the wait is doubled, so this attempt uses the old value.
        // Repeated failures wait 1, 2, 4 and so on up to 256 seconds, then 300 each time, until a
        // loaded video sets the wait back to 1.
        var end = Time.Real + secondsToWait;
        secondsToWait = Math.Min(2 * secondsToWait, LongestWait);
        while (Time.Real < end) yield return Wait.Frame;
        CreateAndLoadAd();
    }
}
