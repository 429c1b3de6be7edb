using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameCenterAchievements;
using static Wyrmbinder.GameCenterAchievements.AchievementType;

namespace Tests;

public class DeedTests : ServiceTest
{
    const string Offer = "GenericHUD/ShareOnFacebookMenu";

    readonly ScriptedGameService platform = new();
    readonly ScriptedNetwork network = new();

    static GameCenterAchievements Deeds => GameCenterAchievements.Instance!;
    static Wyrmbinder_FacebookManager Friends => Wyrmbinder_FacebookManager.Instance!;
    static SceneObject Notice => WorldGame.Instance.GenericHUD.DeedNotice!;

    static void Do(AchievementType deed) => Deeds.AchievementEvent(deed, 1);

    void BeginOnPlatform() => Begin(new() { GameService = platform, Settings = new() { AchievementIds = ScriptedGameService.Ids } });

    List<string> Announced()
    {
        var titles = new List<string>();
        for (var (end, wasShown) = (Played.Host.Now + 12, false); Played.Host.Now < end; Played.Frames(1))
        {
            if (Notice.IsActive && !wasShown) titles.Add(Notice.Child("Words/tfName")!.Get<UITextField>()!.text);
            wasShown = Notice.IsActive;
        }
        return titles;
    }

    [Fact]
    public void ADeedIsAnnouncedOnceAndKeptUntilAllIsCleared()
    {
        Begin();
        Do(KillIceGolem_ID);
        Do(KillIceGolem_ID);
        Assert.Equal(["Golem on the rocks"], Announced());
        Assert.Contains("\"KillIceGolem_ID_8_d\": 1", File.ReadAllText(Path.Combine(Played.Folder, "preferences.json")));
        Begin();
        Do(KillIceGolem_ID);
        Assert.Empty(Announced());

        DataManager.Clear();
        Assert.False(Deeds.IsDone(KillIceGolem_ID));
        Do(KillIceGolem_ID);
        Begin();
        Assert.Equal([KillIceGolem_ID], InOrder.Where(Deeds.IsDone));
    }

    [Theory, Played]
    public void TheListShowsWhatIsDone(bool inWindow)
    {
        Begin(inWindow: inWindow);
        foreach (var deed in InOrder.Take(4).Append(RepairBoat_ID)) Do(deed);
        Played.Wait(1.6f);
        Played.CheckLooks(Notice, "deed-notice");
        Notice.SetActive(false);
        Wyrmbinder_Social.Instance!.ShowAchievements();
        CheckLooks("DeedsPopup", "deeds");
        var items = Shown("DeedsPopup").GetAllBelow<UIDeedItem>();
        Assert.Equal(Enum.GetValues<AchievementType>(), items.Select(static item => item.Deed).Order());
        Assert.Equal(InOrder.Where(Deeds.IsDone), items.Where(static item => item.Won!.IsActive).Select(static item => item.Deed));
        Assert.DoesNotContain(items, static item => item.tfTitle!.text.StartsWith('['));
        Assert.Equal("5 / 24", Words("DeedsPopup/AnimatedObj/tfCount"));
    }

    [Fact]
    public void APlatformHearsOfADeedOnlyOnceItKnowsThePlayerAndWhatHeHolds()
    {
        BeginOnPlatform();
        Do(SaveCorwen_ID);
        platform.LetIn();
        Played.Frames(50);
        Do(SaveCorwen_ID);
        Assert.Equal(["sign in"], platform.Asked);

        platform.Achievements = [new("id1", 0, 0, -1), new("id2", 0, 0, 77), new("id3", type: 1, 0, -1), new("foreign", 0, 0, -1)];
        Played.Frames(2);
        foreach (var deed in (AchievementType[])[SaveCorwen_ID, RepairBridge_ID, RecoverSatchel_ID]) Do(deed);
        foreach (var id in (string[])["id2", "id1", "id1", "foreign"]) platform.Confirm(id);
        platform.ConfirmStep("id3", isNew: false);
        Do(SaveCorwen_ID);
        Assert.Equal(["sign in", "unlock id1", "unlock id2"], platform.Asked);
        Assert.Equal(["Corwen owes you one"], Announced());
        Expect.All((100, 100, 1), (Preferences.Get("ach_progr_sent_id1", 0), Preferences.Get("ach_progr_sent_id3", 0), Preferences.Get("id1_d", 0)));
    }

    [Fact]
    public void WhatComesTooLateWaitsForTheNextSignIn()
    {
        BeginOnPlatform();
        platform.LetIn();
        Played.Frames(121);
        platform.Achievements = [new("id1", 0, 0, -1)];
        Played.Frames(2);
        Do(SaveCorwen_ID);
        platform.ThrowOut();
        Wyrmbinder_Social.Instance!.ShowLeaderboards();
        platform.Refuse();
        Wyrmbinder_Social.Instance.ShowAchievements();
        platform.LetIn();
        Do(SaveCorwen_ID);
        Assert.Equal(["sign in", "sign in", "leaderboards", "sign in", "achievements", "unlock id1"], platform.Asked);
    }

    [Theory, Played]
    public void SharingLogsInFirstAndTheOfferStaysUntilItHasWorked(bool inWindow)
    {
        Begin(new() { SocialNetwork = network, Settings = new() { SocialPage = "https://friends.test/game" } }, inWindow);
        network.BeReady!();
        Do(SaveCorwen_ID);
        Do(RepairBridge_ID);
        Played.Until(() => Shown(Offer).IsActive);
        CheckLooks(Offer, "share");
        foreach (var (error, isIn) in ((string?, bool)[])[("broken", false), (null, false), (null, true)])
        {
            Assert.Empty(network.Posts);
            Tap(Offer + "/AnimatedObj/Stuff/btShare");
            network.IsLoggedIn = isIn;
            network.AnswerLogin!(error);
        }
        var (story, answer) = Assert.Single(network.Posts);
        Assert.Equal(("https://friends.test/game", true), (story.Link, story.Description.Contains("\"Corwen owes you one\"")));
        answer("broken");
        Assert.True(Shown(Offer).IsActive);
        answer("");
        Assert.False(Shown(Offer).IsActive);

        Played.Until(() => Shown(Offer).IsActive);
        answer("");
        Assert.Equal((true, "Mind the third plank"), (Shown(Offer).IsActive, Shown(Offer).Get<UIShareOnFacebookMenu>()!.InfoText2!.text));
        Played.Press(Keyboard.Back);
        Assert.Equal((false, null), (Shown(Offer).IsActive, Front));
    }

    [Fact]
    public void EachSessionIsReportedOnceTheNetworkIsReady()
    {
        Begin(new() { SocialNetwork = network });
        Played.Wait(1);
        Friends.LogEvent("early", null);
        Assert.Equal(0, network.Activations);
        network.BeReady!();
        network.BeReady();
        Played.Wait(5);
        Assert.Equal(1, network.Activations);
        StayAway(TimeSpan.FromMinutes(1));
        Friends.LogEvent("in time", null);
        Friends.LogOut();
        Friends.LogEvent("late", null);
        Assert.Equal((2, "in time"), (network.Activations, Assert.Single(network.Events)));
    }

    [Theory, InlineData(true, "error"), InlineData(false, "failed")]
    public void ANetworkThatNeverAnswersOrIsNotTherePostsNothing(bool isThere, string login)
    {
        Begin(new() { SocialNetwork = isThere ? network : null });
        Played.Wait(3.8f);
        Assert.Equal(0, network.Activations);
        Played.Wait(0.4f);
        Assert.Equal(isThere ? 1 : 0, network.Activations);
        var heard = new List<string>();
        Friends.LogIn(() => heard.Add("in"), () => heard.Add("failed"), () => heard.Add("error"));
        Friends.Feed("Hello", isPosted => heard.Add($"{isPosted}"));
        Assert.Equal([login, "False"], heard);
        Assert.Empty(network.Posts);
    }
}
