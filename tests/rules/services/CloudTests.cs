using Engine;
using Wyrmbinder;

namespace Tests;

public class CloudTests : ServiceTest
{
    readonly ScriptedGameService platform = new();

    void BeginSignedIn(bool isOn = true, bool inWindow = false)
    {
        Wyrmbinder_CloudManager.SKIP_CLOUD_FUNCTIONALITY = !isOn;
        Begin(new() { GameService = platform }, inWindow);
        Played.Find("Services").Add<Wyrmbinder_CloudManager>();
        platform.LetIn();
    }

    /// <summary>The platform has a game with 700 gold, this device one with 750.</summary>
    void Differ()
    {
        GameData.AddGold(700 - GameData.Gold, false, false);
        Played.Frames(5);
        Wyrmbinder_PlayTimeCounter.Instance!.OverridePlayTime(3725);
        Wyrmbinder_CloudManager.Instance!.SaveToCloud();
        Wyrmbinder_PlayTimeCounter.Instance.OverridePlayTime(0);
        Preferences.Delete("saved_cloud_string");
        GameData.AddGold(50, false, false);
        platform.Deliver(platform.Saved);
        Played.Until(() => Front == "CloudPopup");
    }

    [Fact]
    public void SwitchedOffItNeitherLoadsNorSaves()
    {
        BeginSignedIn(isOn: false);
        StayAway(TimeSpan.Zero);
        Assert.Equal(("sign in", ""), (Assert.Single(platform.Asked), platform.Saved));
    }

    [Fact]
    public void ItLoadsOnceForEachSignInAndSavesOnlyWhileSignedIn()
    {
        BeginSignedIn();
        platform.LetIn();
        platform.FailToDeliver();
        platform.Deliver("too late");
        Assert.Equal((true, false), (Wyrmbinder_CloudManager.Instance!.androidCloudDone, Wyrmbinder_CloudManager.IsChoiceDue));
        platform.ThrowOut();
        StayAway(TimeSpan.Zero);
        Assert.Equal("", platform.Saved);
        platform.LetIn();
        StayAway(TimeSpan.Zero);
        platform.Deliver(platform.Saved);
        Assert.Equal((true, false), (Wyrmbinder_CloudManager.Instance.androidCloudIsEnabled, Wyrmbinder_CloudManager.IsChoiceDue));
        Assert.Equal(["sign in", "load 0", "load 0"], platform.Asked);
    }

    [Theory, InlineData("Mine", 750), InlineData("Cloud", 700)]
    public void ThePlayerChoosesBetweenTwoGames(string choice, int gold)
    {
        BeginSignedIn();
        Differ();
        var theirs = platform.Saved;
        Wyrmbinder_CloudManager.Instance!.SaveToCloud();
        Assert.Same(theirs, platform.Saved);
        Tap($"CloudPopup/AnimatedObj/Games/{choice}/btUse{choice}");
        Assert.Equal((false, choice == "Cloud"), (Wyrmbinder_CloudManager.IsChoiceDue, Wyrmbinder_PlayTimeCounter.Instance!.GetPlayTime() >= 3725));
        Begin();
        Assert.Equal(gold, GameData.Gold);
    }

    [Theory, Played]
    public void TheChoiceSaysHowLongEachWasPlayed(bool inWindow)
    {
        BeginSignedIn(inWindow: inWindow);
        Differ();
        CheckLooks("CloudPopup", "cloud");
        Assert.Equal("Played 0h : 0m", Words("CloudPopup/AnimatedObj/Games/Mine/Played"));
        Assert.Equal("Played 1h : 2m", Words("CloudPopup/AnimatedObj/Games/Cloud/Played"));
    }
}
