/*
 * Walks through the pause, options, credits and the popups at a story's end, mostly by tapping
 * buttons as a player would. Escape opens the pause when nothing is open and otherwise closes the
 * front popup, so the number of Escapes has to match what is open. Tests marked Played also run in
 * a window and compare looks.
 */
using System.Text.RegularExpressions;
using Content;
using Engine;
using Wyrmbinder;
using static Tests.MenuVisit;

namespace Tests;

/// <summary>The pause, and the options and credits behind it.</summary>
public class OptionsTests
{
    static (bool Music, bool Sounds, bool Arrows) Settings =>
        (GameAudioManager.Instance!.MusicsEnabled, GameAudioManager.Instance.SoundsEnabled, UIIngamePage.alternateControls);

    static void OpenOptions(MenuVisit visit)
    {
        visit.Escape();
        visit.Tap("OptionsButton/Button");
    }

    [Theory, Played]
    public void SettingsAreShownAndKept(bool inWindow)
    {
        using var visit = new MenuVisit(inWindow);
        visit.Escape();
        visit.Game.CheckLooks(Screen("PausePopup"), "pause");
        visit.Tap("OptionsButton/Button");
        visit.Tap("MusicButton");
        visit.Tap("SwitchInputButton");
        visit.Tap("SoundsButton", times: 2);
        var options = Screen("OptionsPopup").Get<UIOptionsPopup>()!;
        // One tap turns the music off, two taps bring the sounds back to on, and one tap switches
        // to the arrows.
        Expect.All((false, true, true), (options.IconMusicOn!.IsActive, options.IconSoundOn!.IsActive, options.ControlCheckIcon!.IsActive));
        visit.Game.CheckLooks(options.Owner, "options");
        visit.Escape();
        visit.Escape();
        Assert.True(IsFree);
        // Starts again from the file on the disk, so the settings read next must have been saved
        // and not just remembered.
        visit.KillAndStartAgain();
        Assert.Equal((false, true, true), Settings);
    }

    [Fact]
    public void NoDoubleClickDeletesProgress()
    {
        using var visit = new MenuVisit();
        Own(77);
        Wyrmbinder_PlayTimeCounter.Instance!.OverridePlayTime(9999);
        OpenOptions(visit);
        visit.Tap("ClearDataButton", times: 2);
        // The second tap may have closed the warning or left it open. Either way the options must
        // be in front afterwards and the 77 gems still there.
        if (Front == "WarningPopup") visit.Escape();
        Assert.Equal((77, "OptionsPopup"), (GameData.Gems, Front));
        visit.Tap("ClearDataButton");
        visit.Tap("btYes");
        // Asks through Get and allows for null, since there may be no manager while the scene is
        // being replaced.
        visit.Game.Until(static () => UIManager.Get()?.ActivePageName == "StartPage");
        Assert.Equal((10, false), (GameData.Gems, TimeManager.Instance.MasterSource!.IsPaused));
        // He has nothing left to delete, and knows no earlier version.
        Assert.False(Screen("StartPage").Child("Corner/ClearButton")!.IsActive);
        Assert.InRange(Wyrmbinder_PlayTimeCounter.Instance.GetPlayTime(), 0, 60);
    }

    [Theory, Played]
    public void TheCreditsGoRoundInAPause(bool inWindow)
    {
        using var visit = new MenuVisit(inWindow);
        OpenOptions(visit);
        visit.Tap("CreditsButton");
        var credits = Screen("CreditsPopup").Get<UICreditsPopup>()!;
        var list = credits.creditsScroller!;
        // The list has rolled a little since the popup opened, so it must be past its start, but
        // not far.
        Assert.InRange(list.Offset.Y - credits.DefaultScrollerPos, 0.1f, 0.4f);
        visit.Game.CheckLooks(credits.Owner, "credits");
        list.Offset = new(0, list.OffsetRect.Top - 5);
        visit.Game.Wait(0.2f);
        visit.Game.TakePicture("credits-thanks");
        // Set just before the end, so that rolling on must soon bring it round to the beginning.
        list.Offset = new(0, list.OffsetRect.Top - 0.2f);
        visit.Game.Until(() => list.Offset.Y is > 0.1f and < 1, within: 1);
        visit.Escape();
        visit.Tap("CreditsButton");
        // Opening the credits again must start them from the top, wherever they were left.
        Assert.InRange(list.Offset.Y - credits.DefaultScrollerPos, 0, 0.4f);
    }

    [Fact]
    public void TheMakersOfEveryPackageAreThanked()
    {
        var used = Regex.Matches(File.ReadAllText(Project.Folder("Directory.Packages.props")), "Include=\"(.+?)\"")
            .Select(static match => match.Groups[1].Value);
        // Both sides are sorted, so order doesn't matter, but a missing, surplus or repeated
        // package fails. One entry may thank for several, as in "A, B".
        Assert.Equal(used.Order(), CreditsPage.Thanks.SelectMany(static one => one.Package.Split(", ")).Order());
    }

    [Fact]
    public void OrvinsChestIsReachedFromTheOtherEndOfTheSnowWorld()
    {
        using var game = PlayedGame.Start("Yard", inWindow: false, withStory: false);
        // Makes the game pass over the title page and go straight into the world.
        UIStartPage.ChangedScene = true;
        Scenes.Load("Frisel");
        game.Wait(1);
        Teleporter.Instance.Teleport("TP_HighPass", 0, 0, 0);
        game.Wait(3);
        game.Press(Keyboard.Back);
        game.Wait(0.5f);
        game.Tap(Shown("OrvinChestButton/Button"));
        game.Until(static () => WorldGame.Instance.MagicChestHUD.IsShown());
    }

    [Theory, Played]
    public void AStoryEndsOnceWithARingAndPraise(bool inWindow)
    {
        using var visit = new MenuVisit(inWindow);
        Pages.GoToPage("FinalRewardPage");
        visit.Game.Wait(2);
        visit.Game.CheckLooks(Screen("FinalRewardPage"), "final-reward");
        visit.Tap("Anywhere", times: 2);
        visit.Game.Until(static () => Front == "CongratulationsPopup");
        visit.Game.Wait(1);
        Assert.True(Shown("frisel-bust").IsActive);
        visit.Game.CheckLooks(Screen("CongratulationsPopup"), "congratulations");
        visit.Escape();
        // Long enough for a second round of praise to show itself, which would keep IsFree from
        // being true.
        visit.Game.Wait(6);
        Assert.True(IsFree);

        UIRoot.Instance.OpenPopup("GameCompletedPopup");
        visit.Game.Wait(0.6f);
        visit.Game.CheckLooks(Screen("GameCompletedPopup"), "game-completed");
        visit.Tap("btOk");
        Assert.True(IsFree);
    }
}
