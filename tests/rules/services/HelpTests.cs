using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The help, and the five screens of the makers' gallery.</summary>
public class HelpTests : ServiceTest
{
    static bool WasWatched(string lesson) => DataManager.GetGenericData(lesson + "_TutorialWebPopupWatched", false) == "True";

    [Theory, Played]
    public void TheHelpIsReachedFromAPauseAndShowsTheKeysOfTheRealButtons(bool inWindow)
    {
        Begin(inWindow: inWindow);
        Pages.PushPopup("PausePopup");
        CheckLooks("PausePopup", "pause-with-help");
        Tap("PausePopup/animation/Places/HelpButton/Sign/Button");
        CheckLooks("HelpWebPopup", "help");
        var shown = Shown("HelpWebPopup/AnimatedObj/Menu/Tables/Fight").GetAllBelow<UINineSlice>().Select(static cap => cap.Owner.Name).ToHashSet();
        var real = Shown("IngamePage").GetAllBelow<UIButtonKey>(inactiveToo: true).Select(static key => $"{key.Key}").ToHashSet();
        Assert.True(real.Count >= 5 && shown.IsSupersetOf(real));
        Played.Press(Keyboard.Back);
        Assert.Equal("PausePopup", Front);
        Tap("PausePopup/animation/Places/HelpButton/Sign/Button");
        Tap("HelpWebPopup/AnimatedObj/Menu/btClose");
        Tap("PausePopup/animation/Stuff/btClose");
        Played.Frames(3);
        Assert.True(WorldGame.IfAny is { HUD.ButtonsAnchor.IsActive: true, Cam.InputEnabled: true } && Front == null);
    }

    [Theory, Played]
    public void ALessonHidesTheWorldsButtonsUntilItIsClosed(bool inWindow)
    {
        Begin(inWindow: inWindow, scene: "Trial");
        foreach (var (key, lesson) in ((Keyboard, string)[])[(Keyboard.One, "Movement"), (Keyboard.Two, "Combat")])
        {
            Played.Press(key);
            CheckLooks(lesson + "_TutorialWebPopup", "trial-" + lesson);
            Assert.False(WorldGame.Instance.HUD.ButtonsAnchor!.IsActive || WasWatched(lesson));
            Played.Press(Keyboard.Space);
            Played.Wait(0.4f);
            Assert.True(WorldGame.IfAny is { HUD.ButtonsAnchor.IsActive: true, Cam.InputEnabled: true } && WasWatched(lesson) && Front == null);
        }
    }

    [Theory, Played]
    public void TheHintGoesAfterFourSecondsOfTheGamesTime(bool inWindow)
    {
        Begin(inWindow: inWindow, scene: "Trial");
        Played.Press(Keyboard.Three);
        CheckLooks("Collect_TutorialWebPopup", "trial-hint");
        TimeManager.Instance.MasterSource!.Pause();
        Played.Frames(5, seconds: 1);
        TimeManager.Instance.MasterSource.Resume();
        Played.Wait(1);
        Assert.False(WasWatched("Collect"));
        Played.Until(() => Front == null, within: 3);
        Assert.True(WasWatched("Collect"));
    }

    [Theory, Played]
    public void QuittingTakesPauseAndOptionsAlong(bool inWindow)
    {
        Begin(inWindow: inWindow, scene: "Trial");
        Played.Press(Keyboard.Four);
        CheckLooks("ConfirmQuitWebPopup", "trial-quit");
        Played.Press(Keyboard.Enter);
        Assert.Equal((null, false), (Front, GameManager.Instance.IsQuitting));
        foreach (var popup in (string[])["PausePopup", "OptionsPopup", "ConfirmQuitWebPopup"]) Pages.PushPopup(popup);
        Tap("ConfirmQuitWebPopup/AnimatedObj/Stuff/btYes");
        Assert.Equal((null, true), (Front, GameManager.Instance.IsQuitting));
    }

    [Theory, Played]
    public void TheEndBeginsAnewButNotBeforeItWasSeen(bool inWindow)
    {
        Begin(inWindow: inWindow, scene: "Trial");
        Preferences.Set("mark", 1);
        Played.Press(Keyboard.Five);
        Played.Press(Keyboard.Space);
        Played.Wait(3);
        Assert.Equal(1, Shown("FinalRewardWeb/TopCenterScale/Images/Kelmar").LocalScale.X, 0.01);
        CheckLooks("FinalRewardWeb", "trial-end");
        var again = Shown("FinalRewardWeb").Get<UIFinalRewardWeb>()!.btPlayAgain!;
        again.State = UIButton.StateType.Disabled;
        Played.Press(Keyboard.Space);
        Assert.True(Preferences.Has("mark"));
        again.State = UIButton.StateType.Normal;
        Played.Hold(Keyboard.Space, static () => { });
        Assert.Equal((false, "loading"), (Preferences.Has("mark"), Scenes.Current));
    }
}
