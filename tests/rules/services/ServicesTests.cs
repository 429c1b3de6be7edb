using Analytics.Core;
using Engine;
using Wyrmbinder;

namespace Tests;

public class ServicesTests : ServiceTest
{
    readonly ScriptedDevice device = new();

    [Fact]
    public void TheServicesComeOnceAndStayFromWorldToWorld()
    {
        Begin();
        var (services, dispatcher) = (Played.Find("Services"), NativeDispatcher.Instance);
        var managers = services.Components.ToArray();
        Scenes.Load("Yard");
        Played.Frames(3);
        Assert.Same(services.Get<Wyrmbinder_BackButtonManager>(), Assert.Single(Scenes.FindAll<Wyrmbinder_BackButtonManager>()));
        Assert.Equal(managers, services.Components);
        Assert.Same(dispatcher, NativeDispatcher.Instance);
    }

    [Fact]
    public void AsItComesTheGameAsksNobodyAndOffersNothingThatItHasNot()
    {
        Begin();
        Game.End();
        var asked = new List<string>();
        var host = new HeadlessHost { Folder = Played.Folder, Answer = address => { asked.Add(address); return Download.Failed("no"); } };
        Played.Begin(host, Content.Worlds.First);
        Played.Until(() => UIManager.IfAny?.ActivePageName == "StartPage", within: 30);
        Played.Find("Services").Add(new KVTR.Geo.GeoRequester());
        Skip(2000);
        Wyrmbinder_RateItManager.Instance!.RateItRequest();
        CustomerService.CSEmail();
        PluginsUtils.ShowMoreGames();
        Played.Wait(2);
        Assert.Null(Front);
        StayAway(TimeSpan.FromDays(1));
        Assert.False(Wyrmbinder_CoinsServiceManager.Instance!.IsOffered || Wyrmbinder_FacebookManager.Instance!.CanShare || CheatsManager.CHEATS_ENABLED);
        Game.End();
        Assert.Empty(asked.Concat(host.OpenedAddresses));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void CheatsNeedTheirSetting(bool allowed)
    {
        Begin(new() { Settings = new() { AllowsCheats = allowed } });
        Pages.PushPopup("PausePopup");
        Assert.Equal(allowed, Shown("PausePopup").Child("animation/CheatsButton") != null);
        Shown("PausePopup").Get<UIPausePopup>()!.ToggleCheats(new());
        Assert.Equal(allowed, UIWorldHUD.Cheats);
        if (!allowed) return;
        Tap("WorldHUD/BottomRightAnchor/CheatMoney");
        Assert.True(GameData.Gold >= 5000);
    }

    [Fact]
    public void ComingBackToTheWindowOpensNobodyElsesLock()
    {
        Begin();
        Played.Wait(3.5f);
        Pages.disableInputs = true;
        Host.Focus = false;
        Played.Frames(2);
        Host.Focus = true;
        Played.Frames(2);
        Played.Press(Keyboard.Back);
        Assert.Equal("PausePopup", Front);
        Pages.disableInputs = false;
        Played.Press(Keyboard.Back);
        Assert.Null(Front);
    }

    [Fact]
    public void APopupThatOpensAsItsWorldEndsLeavesNoPause()
    {
        Begin();
        Scenes.Load("Yard");
        Wyrmbinder_Social.Instance!.ShowAchievements();
        Assert.True(TimeManager.Instance.MasterSource!.IsPaused);
        Played.Frames(2);
        Assert.False(TimeManager.Instance.MasterSource.IsPaused);
    }

    [Theory]
    [InlineData("pressed|Later", "Later")]
    [InlineData("pressed|a|b", "a|b")]
    [InlineData("pressed|", "")]
    [InlineData("pressed", null)]
    public void AMessageIsCutAtItsFirstBarAndHeardByTheLastWhoAsked(string message, string? parameter)
    {
        Begin();
        var heard = new List<string?>();
        NativeDispatcher.Instance.RegisterEvent("pressed", _ => Assert.Fail("He was replaced."));
        NativeDispatcher.Instance.RegisterEvent("pressed", heard.Add);
        Played.Find("__dispatcher").SendNamed("dispatch", message);
        NativeDispatcher.Instance.RemoveEvent("pressed");
        NativeDispatcher.Tell(message);
        Assert.Equal([parameter], heard);
    }

    [Fact]
    public void ALetterToSupportHasItsBlanksAndBreaksEscaped()
    {
        Begin(new() { Settings = new() { SupportMail = "help@publisher.test" } });
        CustomerService.CSEmail();
        Assert.StartsWith("mailto:help@publisher.test?subject=FEEDBACK%2FSUGGESTION&body=Please%20Enter%20your%20message%20here%0A%0A%0A%0A_",
            Assert.Single(Host.OpenedAddresses));
    }

    [Theory]
    [InlineData("20:00", new[] { "02 20:00", "03 20:00", "04 20:00" })]
    [InlineData("23:30", new[] { "03 07:00", "04 07:30", "05 08:00" })]
    [InlineData("06:59", new[] { "02 07:00", "03 07:30", "04 08:00" })]
    [InlineData("07:00", new[] { "02 07:00", "03 07:00", "04 07:00" })]
    public void RemindersKeepOutOfTheNightAndGoWhenThePlayerIsBack(string left, string[] first)
    {
        Begin();
        Begin(new() { Reminders = device }, at: DateTime.Parse("2026-03-01 " + left));
        for (var pass = 0; pass < 2; pass++)
        {
            StayAway(TimeSpan.Zero, meanwhile: () =>
            {
                Assert.Equal(first, device.Planned.Take(3).Select(reminder => $"{Host.LocalNow.AddSeconds(reminder.Delay):dd HH:mm}"));
                Assert.Equal(QuestManager.Instance.GetDailyQuestRemainingSeconds() > 0 ? 8 : 7, device.Planned.Count);
                Assert.DoesNotContain(device.Planned, static reminder => reminder.Text.Contains("notifications_"));
            });
            Assert.Empty(device.Planned);
        }
        Game.End();
        Assert.NotEmpty(device.Planned);
        Begin(new() { Reminders = device });
        Assert.Empty(device.Planned);
    }

    [Fact]
    public void AdvertDaysAreCountedFromTheFirstStartAndNotByTheCalendar()
    {
        Begin();
        Wyrmbinder_DaysCounterForAdvertising.Instance!.OnChartboostInterstitialShown();
        Begin(at: Host.UtcNow.AddHours(23));
        var counter = Wyrmbinder_DaysCounterForAdvertising.Instance!;
        Assert.Equal(1, counter.ChartboostInterstitialsShownToday);
        StayAway(TimeSpan.FromHours(2));
        Assert.Equal((0, 1), (counter.ChartboostInterstitialsShownToday, Preferences.Get("elapsed_days_at_today", -1)));

        Preferences.Set("first_session_date_time", "9999999999999999999");
        StayAway(TimeSpan.Zero);
        Assert.Equal((Host.UtcNow - default(DateTime)).Days, Preferences.Get("elapsed_days_at_today", -1));
    }

    [Fact]
    public void TheAgentIsStartedOnceAndFollowsThePauses()
    {
        Begin(new() { AnalyticsAgent = device });
        AnalyticsManager.CreateInstance();
        StayAway(TimeSpan.FromMinutes(1));
        AnalyticsManager.Instance.SendEvent("won", new Dictionary<string, string> { ["beast"] = "wolf" });
        Assert.Equal(["agent", "log False", "crashes False", "location False", "end", "start", "won[beast, wolf]"], device.Asked);
    }

    [Theory, Played]
    public void TheTitleLeadsToNewsDeedsHelpAndThePublishersPages(bool inWindow)
    {
        const string panel = "StartPage/MoarStuff/MoarPanel/";
        Begin(new() { News = device, Settings = new() { PrivacyPage = "https://publisher.test/privacy" } }, inWindow, scene: "Frisel");
        Pages.GoToPage("StartPage");
        WorldGame.Instance.StartPage.PlayAnimation();
        WorldGame.Instance.GenericHUD.SkipTitleCutscene(new());
        Played.Wait(2.2f);
        (device.Unread, device.Total) = (2, 5);
        NativeDispatcher.Tell("PVUtilsNewMessages");
        Assert.True(Shown("StartPage/MoarStuff/MoarButton/Alert").IsActive);

        Tap("StartPage/MoarStuff/MoarButton");
        Assert.Equal(("2", false), (Words(panel + "MoarNews/numBadge/numTextfield"), Shown(panel + "MoarPlovista").IsActive));
        CheckLooks("StartPage/MoarStuff", "title-more");
        Tap(panel + "MoarNews");
        Assert.Equal(["news"], device.Asked);
        foreach (var (button, popup) in ((string, string)[])[("MoarAchi", "DeedsPopup"), ("MoarHelp", "HelpWebPopup")])
        {
            Tap(panel + button);
            Assert.Equal(popup, Front);
            Played.Press(Keyboard.Back);
            Assert.Null(Front);
        }
        if (inWindow) return;
        Tap(panel + "MoarCredits");
        Assert.Equal(["https://publisher.test/privacy"], Host.OpenedAddresses);
        Tap("StartPage/MoarStuff/MoarButton");
        Played.Wait(0.3f);
        Assert.False(Shown(panel + "MoarHelp").IsActive);
        Tap("StartPage/MoarStuff/MoarButton");
        Tap(panel + "MoarHelp");
        Assert.Equal("HelpWebPopup", Front);
    }

    [Fact]
    public void TheTitleHasAButtonForAdvertsWhereAHostKnowsTheCountry()
    {
        Begin();
        Game.End();
        Outside.Current = new() { Interstitials = device, Events = device, Settings = new() { GeoHost = "http://geo.test" } };
        var host = new HeadlessHost { Folder = Played.Folder, Answer = static _ => Download.Answered(200, """{"country":"IN"}"""u8.ToArray()) };
        Played.Begin(host, Content.Worlds.First);
        Played.Until(() => UIManager.IfAny?.ActivePageName == "StartPage", within: 30);
        Played.Wait(2);
        device.HasInterstitial = true;
        device.Listener!.OnConfigLoaded();
        device.Listener.OnAdAvailable(new("INTERSTITIAL", "other_games"));
        Tap("StartPage/OtherGames/PromotionButton");
        Assert.Equal("show other_games", device.Asked[^1]);
    }
}
