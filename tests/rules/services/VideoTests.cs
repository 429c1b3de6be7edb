/*
 * Plays the free-gems offer against scripted videos, so that a test itself says when a video is
 * rewarded, closed or broken. BeginWithVideos registers a "Cinema" scene with its own
 * configuration and starts the game with the shared ScriptedVideos. A video is then started
 * through Watch or by tapping through the menus, and its callbacks are called by hand. What
 * follows is read from the gems, the front page and the stored preferences after some frames have
 * passed, because the menu does not come within the callback itself.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Wyrmbinder_CoinsServiceManager;

namespace Tests;

public class VideoTests : ServiceTest
{
    const string Collect = "VideoRewardMenu/AnimatedObj/btCollect", Another = "AnotherVideoMenu/AnimatedObj/";

    /// <summary>
    /// The same object goes into each start of the game within one test, so its list of videos
    /// keeps growing over a restart. xUnit makes a new test object, and with it a new list, for the
    /// next case.
    /// </summary>
    readonly ScriptedVideos videos = new();

    static Wyrmbinder_CoinsServiceManager Offer => Wyrmbinder_CoinsServiceManager.Instance!;

    void BeginWithVideos(bool inWindow = false, DateTime? at = null, bool areWanted = true)
    {
        var loader = new WyrmbinderDataLoader();
        // The setting is swapped as plain text, so the pattern must match the configuration to the
        // letter. If the entry is spelled differently there, nothing is replaced and the videos
        // stay on.
        if (!areWanted) loader.configuration = loader.configuration.Replace("\"video_ads_enabled\" value=\"1\"", "\"video_ads_enabled\" value=\"0\"");
        Scenes.Register("Cinema", () => [new("DataLoader") { loader }, .. Content.Yard.With([])]);
        Begin(new() { Videos = videos }, inWindow, "Cinema", at);
    }

    ScriptedVideos.Video Watch()
    {
        // An offer has to stand before it can be taken, so a caller must leave time or frames
        // enough for the next video to be ready.
        Assert.True(Offer.IsFreeGemsVideoAvailable());
        Offer.OnFreeCoinsSelected(SourceType.GemsStore);
        return videos.Shown!;
    }

    [Theory, Played]
    public void ThreeVideosADayPayTheirGemsWhenTheyAreCollected(bool inWindow)
    {
        BeginWithVideos(inWindow);
        var gems = GameData.Gems;
        Pages.PushPopup("PausePopup");
        Tap("PausePopup/animation/Places/FreeGemsButton/Sign/Button");
        // Before the tap on Collect the gems still stand at the old count: in the second round
        // that is gems + 1, and only the tap makes it gems + 2. After the third round the "NoMore"
        // half takes the place of "Another".
        for (var seen = 1; seen <= 3; seen++)
        {
            var (video, before) = (videos.Shown!, Front);
            video.Reward();
            video.Close();
            // Reward and Close leave the page as it was; the reward menu comes with the next
            // frame.
            Assert.Equal(before, Front);
            Played.Frames(1);
            if (seen == 1) CheckLooks("VideoRewardMenu", "video-reward");
            Assert.Equal(gems + seen - 1, GameData.Gems);
            Tap(Collect);
            if (seen == 1) CheckLooks("AnotherVideoMenu", "video-another");
            Assert.Equal(seen < 3, Shown(Another + "Another").IsActive);
            Tap(Another + (seen < 3 ? "Another/btYes" : "NoMore/btOk"));
        }
        // Four videos for three views: another one was asked for after the third, though the day's
        // offer is used up.
        Expect.All((gems + 3, SourceType.PauseMenu, false, 4), (GameData.Gems, Offer.callbackSource, Offer.IsFreeGemsVideoAvailable(), videos.All.Count));
    }

    /// <summary>
    /// A reward counts even when it comes after the close, and two rewards for one video count
    /// once. Whatever happened, the next video can be watched.
    /// </summary>
    [Theory]
    [InlineData("close", 0)]
    [InlineData("break", 0)]
    [InlineData("close reward", 1)]
    [InlineData("reward reward close", 1)]
    public void OnlyAVideoThatWasSeenPaysAndThereIsAlwaysANextOne(string told, int paid)
    {
        BeginWithVideos();
        var video = Watch();
        // Words other than "close" and "break" fall through to Reward, so a misspelt row would pay
        // instead of failing here.
        foreach (var word in told.Split(' ')) (word switch { "close" => (Action)video.Close, "break" => video.Break, _ => video.Reward })();
        Played.Frames(2);
        Assert.Equal((paid, paid == 1), (Preferences.Get("ads_vc", 0), Front == "VideoRewardMenu"));
        Watch().Close();
        Assert.True(Offer.IsFreeGemsVideoAvailable());
    }

    [Fact]
    public void WhoEndsTheGameBeforeHeCollectsHasTheGemsWhenHeIsBack()
    {
        BeginWithVideos();
        var gems = GameData.Gems;
        Watch().Reward();
        Played.Frames(2);
        Assert.Equal(("VideoRewardMenu", gems), (Front, GameData.Gems));
        // The first new start pays the gem that was not collected; the second shows that it is not
        // paid again.
        for (var start = 0; start < 2; start++)
        {
            BeginWithVideos();
            Played.Frames(5);
            Assert.Equal(gems + 1, GameData.Gems);
        }
    }

    [Fact]
    public void TheStoreHasAVideoTooAndIsStillThereAfterIt()
    {
        BeginWithVideos();
        var gems = GameData.Gems;
        Store.Open(UIStorePopup.StoreTypes.Gems);
        Played.Wait(1);
        Played.Tap(Shown("StorePopup").Get<UIStorePopup>()!.GemsSection!.SectionButtons[^1]!.btBuy!.Owner);
        videos.Shown!.Reward();
        Tap(Collect);
        Tap(Another + "Another/btNo");
        Expect.All(("StorePopup", gems + 1, SourceType.GemsStore), (Front, GameData.Gems, Offer.callbackSource));
    }

    [Fact]
    public void WithoutANetworkItTriesEverMoreSeldom()
    {
        videos.IsOffline = true;
        BeginWithVideos();
        Played.Wait(20);
        Offer.OnFreeCoinsSelected(SourceType.GemsStore);
        // Twenty seconds without a network bring five tries and nothing to show. With the network
        // back, the next try has to come within 15 seconds.
        Assert.Equal((5, null), (videos.All.Count, videos.Shown));
        videos.IsOffline = false;
        Played.Until(Offer.IsFreeGemsVideoAvailable, within: 15);
    }

    [Fact]
    public void VideosThatTheConfigurationDoesNotWantAreNotOffered()
    {
        BeginWithVideos(areWanted: false);
        // The setting takes away the offer, while AreVideoAdsAvailable still answers yes.
        Expect.All((true, false, false), (Offer.AreVideoAdsAvailable(), Offer.IsFreeGemsVideoAvailable(), Offer.IsOffered));
    }

    /// <summary>
    /// The date decides and not the hours: 22 hours within one day change nothing, two hours across
    /// midnight do. A clock set back by a day gives no new videos either.
    /// </summary>
    [Theory]
    [InlineData("2026-06-10 01:00", "2026-06-10 23:00", false)]
    [InlineData("2026-06-10 23:00", "2026-06-11 01:00", true)]
    [InlineData("2026-12-31 12:00", "2027-01-01 12:00", true)]
    [InlineData("2026-06-10 12:00", "2026-06-09 12:00", false)]
    public void TheCountBeginsAnewWithTheCalendarsDay(string then, string now, bool isNew)
    {
        Begin();
        BeginWithVideos(at: DateTime.Parse(then));
        // Three counts use up the day without a video being played.
        for (var i = 0; i < 3; i++) Offer.IncreaseVideoCounter();
        BeginWithVideos(at: DateTime.Parse(now));
        Assert.Equal(isNew, Offer.IsFreeGemsVideoAvailable());
        StayAway(TimeSpan.FromDays(2));
        Assert.True(Offer.IsFreeGemsVideoAvailable());
    }
}
