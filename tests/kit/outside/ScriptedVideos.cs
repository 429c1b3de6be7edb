/*
 * Creates videos and lists them, so that a test can pick one and decide how it goes on. Loading
 * answers by itself, by the offline switch; after showing, the test reports the reward, the
 * closing or the failure.
 */
using Wyrmbinder;

namespace Tests;

/// <summary>Videos that do what the test says, and say it from a thread of their own.</summary>
public sealed class ScriptedVideos : IRewardedAdverts
{
    public bool IsThere => true;
    public bool IsOffline { get; set; }
    public List<Video> All { get; } = [];
    public Video? Shown { get; private set; }

    public void Initialise(Action<IReadOnlyList<AdapterStatus>> done) => done([new("test", "scripted", "ready")]);
    public void ShowTestScreen() { }

    public IRewardedAd Create(string unit, IGoogleAdsMobInterface listener)
    {
        All.Add(new(this, listener));
        return All[^1];
    }

    public sealed class Video(ScriptedVideos source, IGoogleAdsMobInterface listener) : IRewardedAd
    {
        public bool IsLoaded { get; set; }

        public void Load(IReadOnlyList<string> testDevices)
        {
            if (source.IsOffline) Elsewhere(() => listener.HandleRewardedAdFailedToLoad(this, "no network"));
            else Arrive();
        }

        /// <summary>
        /// Tells the listener nothing, and uses the video up: it must be loaded again to count as
        /// loaded.
        /// </summary>
        public void Show() => (source.Shown, IsLoaded) = (this, false);

        void Arrive()
        {
            // Set before the listener hears of it, so that it finds the video loaded.
            IsLoaded = true;
            Elsewhere(() => listener.HandleRewardedAdLoaded(this));
        }

        public void Reward() => Elsewhere(() => listener.HandleRewardedAdUserEarned(this));
        public void Close() => Elsewhere(() => listener.HandleRewardedAdClosed(this));
        public void Break() => Elsewhere(() => listener.HandleRewardedAdFailedToShow(this, "broken"));

        static void Elsewhere(ThreadStart action)
        {
            var thread = new Thread(action);
            thread.Start();
            // Waiting here means that the listener is done when the call returns. It must not
            // itself wait for the calling thread, or both would hang.
            thread.Join();
        }
    }
}
