using Engine;
using Wyrmbinder;

namespace Tests;

public class RatingTests : ServiceTest
{
    static Outside WithStore => new() { Settings = new() { StoreHost = "https://store.test" } };

    bool IsAskedAfter(float secondsOfPlay)
    {
        Skip(secondsOfPlay);
        Wyrmbinder_RateItManager.Instance!.RateItRequest();
        Wyrmbinder_RateItManager.Instance.RateItRequest();
        Played.Wait(1.1f);
        return Front == "AlertPopup";
    }

    [Fact]
    public void ThePlayerIsAskedFromHisSecondStartOnEverMoreSeldomAndFiveTimesAtMost()
    {
        Begin(WithStore);
        Assert.False(IsAskedAfter(5000));
        Begin(WithStore);
        Assert.True(IsAskedAfter(0));
        foreach (var seconds in (float[])[1500, 1800, 2100, 2400])
        {
            Tap("AlertPopup/AnimatedObj/Answers/First");
            Assert.False(IsAskedAfter(seconds - 20));
            Assert.True(IsAskedAfter(20));
        }
        Tap("AlertPopup/AnimatedObj/Answers/First");
        Assert.False(IsAskedAfter(10_000));
        Assert.Empty(Host.OpenedAddresses);
    }

    [Fact]
    public void WhoRatesAfterARewardIsNeverAskedAgain()
    {
        Begin(WithStore);
        Begin(WithStore);
        Skip(1300);
        WorldGame.Instance.RewardPopup.PushRewardDatas(new() { rewardType = RewardTypes.Quest, dGoldWon = 5, subTitleText = "A task" });
        for (var presses = 0; presses < 60 && Front != "AlertPopup"; presses++)
        {
            if (Front == "RewardPage") Played.Press(Keyboard.Enter);
            Played.Wait(0.2f);
        }
        Tap("AlertPopup/AnimatedObj/Answers/Second");
        Assert.Equal(["https://store.test/store/apps/details?id=com.plovista.wyrmbinder"], Host.OpenedAddresses);
        Begin(WithStore);
        Assert.False(IsAskedAfter(10_000));
    }

    [Theory, InlineData("Escape"), InlineData("Enter"), InlineData("swept away"), InlineData("another world")]
    public void HoweverTheQuestionEndsThePauseComesBack(string how)
    {
        Begin(WithStore);
        Begin(WithStore);
        Assert.True(IsAskedAfter(1300));
        Assert.False(Wyrmbinder_RateItManager.CanShowPausePopup);
        Played.Wait(0.4f);
        if (how == "swept away") Pages.ClearPopups();
        else if (how == "another world") Scenes.Load("Yard");
        else Played.Press(how == "Enter" ? Keyboard.Enter : Keyboard.Back);
        Played.Frames(2);
        Assert.Equal((true, null), (Wyrmbinder_RateItManager.CanShowPausePopup, Front));
        Assert.Empty(Host.OpenedAddresses);
    }

    [Fact]
    public void APlatformsOwnDialogMayAnswerLateAndTwice()
    {
        var device = new ScriptedDevice();
        Begin(WithStore);
        Begin(new() { Alerts = device, Settings = WithStore.Settings });
        IsAskedAfter(1300);
        Skip(100);
        Assert.False(Wyrmbinder_RateItManager.CanShowPausePopup);
        for (var i = 0; i < 2; i++) NativeDispatcher.Tell("alertButtonClicked|" + LocalizationsManager.GetLocaleString("rate_ok"));
        Expect.All((1, 1, true), (device.Asked.Count, Host.OpenedAddresses.Count, Wyrmbinder_RateItManager.CanShowPausePopup));
    }

    [Theory, Played]
    public void TheQuestionFitsEveryScreen(bool inWindow)
    {
        Begin(inWindow: inWindow);
        var texts = Array.ConvertAll(["rate_descr", "rate_invite", "rate_later", "rate_ok"], (string key) => LocalizationsManager.GetLocaleString(key));
        AlertViewBindings.AlertBox(texts[0], texts[1], texts[2], texts[3..], pauseGame: true);
        CheckLooks("AlertPopup", "alert");
        Assert.True(TimeManager.Instance.MasterSource!.IsPaused);
    }
}
