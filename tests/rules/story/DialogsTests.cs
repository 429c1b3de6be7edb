/*
 * Leads DialogsManager through short talks and checks what callers hear and when the player gets
 * the world back. Line makes a dialog whose hooks call the Listener with the dialog's name, and
 * the caller handed to ShowDialog is told of the end through CompleteDialog. Both are written to
 * one list, so a test can compare their order as a single string. Closing and fading take time,
 * which is why tests let some pass before they look at the HUD and the camera.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Dialog;

namespace Tests;

public class DialogsTests : WorldTest
{
    readonly Listener listener = new();
    readonly DialogsManager talks = new() { DialogCharText = new() };

    public DialogsTests()
    {
        Things.Add(() => new("Listener") { listener, talks.DialogCharText! });
        Things.Add(() => new("Dialogs") { talks });
        Walk();
    }

    /// <summary>
    /// The world is back only when three things agree: no talk, a visible HUD and a camera that
    /// takes input.
    /// </summary>
    bool HasWorld => !talks.IsInDialog && Hub.HUD.IsShown() && Cam.InputEnabled;
    string Heard => string.Join(" ", listener.Heard);

    [Fact]
    public void HooksComeAtTheirMomentsAndTheCallerHearsOfTheEndOnce()
    {
        // Both lines set three hooks, but two are heard from each: whether a line has a successor
        // decides which of them apply. The end is told once, with the name of the last line and
        // ahead of that line's own hooks.
        var last = Line("last", new() { OnCloseDialog = true, OnReactivateHUD = true, OnNextDialog = true });
        talks.ShowDialog(Line("first", new() { OnShowDialog = true, OnNextDialog = true, OnCloseDialog = true, NextDialog = last }), listener.Owner);
        // Input is switched on in the middle of the talk to show that the talk takes it away again
        // by the next frame.
        Cam.InputEnabled = true;
        Frames(1);
        Assert.False(Hub.HUD.IsShown() || Cam.InputEnabled);
        // Four skips for two lines: the surplus ones, and EndAllDialog after them, must add
        // nothing to what was heard.
        for (var i = 0; i < 4; i++) talks.SkipDialog();
        talks.EndAllDialog();
        Assert.Equal("first first done:last last last", Heard);
        Assert.False(HasWorld);
        Seconds(0.3f);
        Assert.True(HasWorld);
    }

    [Fact]
    public void ACaptionThatIsSkippedDoesNotTakeTheNextLineAlong()
    {
        var line = Line("line", new());
        var caption = Line("caption", new() { Duration = 1, NextDialog = line });
        // Set after Line, which makes each dialog a CHARACTER one.
        caption.DialogType = DialogTypes.STORY;
        talks.ShowDialog(caption, null);
        talks.SkipDialog();
        // Longer than the caption's one second, so a timer left over from the skipped caption
        // would have run out and taken the next line away.
        Seconds(2);
        Assert.Same(line, talks.LineOnScreen);
    }

    /// <summary>
    /// The translation wins over the line's own text, and a line with neither shows its name in
    /// brackets.
    /// </summary>
    [Theory]
    [InlineData("continue", "mine", "Continue")]
    [InlineData("unknown", "mine", "mine")]
    [InlineData("unknown", "", "[unknown]")]
    public void ALineSaysItsTranslationOrItsOwnText(string name, string own, string said)
    {
        talks.ShowDialog(Line(name, new() { DialogText = own }), null);
        Seconds(0.1f);
        Assert.Equal(said, talks.DialogCharText!.text);
    }

    [Fact]
    public void ATalkThatKeepsTheWorldGivesItBackWhenAllTalksAreEnded()
    {
        talks.ShowDialog(Line("line", new() { DontReactivateHUD = true }), listener.Owner);
        talks.SkipDialog();
        Seconds(1);
        // With DontReactivateHUD the talk still counts as going on after its last line, until
        // EndAllDialog closes it. The caller hears of the end once all the same.
        Assert.True(talks.IsInDialog);
        talks.EndAllDialog();
        Seconds(0.3f);
        Assert.Equal((true, "done:line"), (HasWorld, Heard));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ATalkThatBeginsAtTheEndOfAnotherStays(bool fades)
    {
        var second = Line("second", new());
        // The second talk starts inside the callback that ends the first, so the clean-up of the
        // first, with or without a fade, must not close it. Three seconds leave time for that
        // clean-up.
        listener.AtEnd = () => talks.ShowDialog(second, null);
        talks.ShowDialog(Line("first", new() { FadeAfterDialog = fades }), listener.Owner);
        talks.SkipDialog();
        Seconds(3);
        Expect.All((second, 1, false, false), (talks.LineOnScreen, talks.DialogCount, Hub.HUD.IsShown(), WorldGame.IsFading));
    }

    [Fact]
    public void ATalkDoesNotEndTheCutsceneThatItLeadsTo()
    {
        var player = new CutscenesManager();
        // Lasts far longer than the test, so a cutscene that is no longer running was ended by the
        // talk.
        var later = new Cutscene { totalDuration = 60, nextGameplay = GameplaysManager.GameplayTypes.OpenWorld };
        Scenes.Add(new("Later") { later });
        Cam.Owner.Add(new CutsceneCamera());
        GameManager.Instance.Owner.Add(new GameplaysManager());
        GameManager.Instance.Owner.Add(player);
        Frames(1);
        listener.AtEnd = () => player.PlayCutscene(later);
        var line = Line("line", new());
        talks.ShowDialog(line, listener.Owner);
        talks.SkipDialog();
        Seconds(1);
        Expect.All((true, false, false), (player.InCutscene(), talks.IsInDialog, Hub.HUD.IsShown()));
    }

    [Fact]
    public void ALineCanLeaveTheScreenBlackOrHandOverToAnObject()
    {
        var successor = Scenes.Add(new("Successor", active: false));
        talks.ShowDialog(Line("line", new() { FadeAfterDialog = true, DontFadeOut = true, ObjectToActivate = successor, OnCloseDialog = true }), null);
        talks.SkipDialog();
        Seconds(3);
        // The screen stays black because of DontFadeOut. The line sets OnCloseDialog, yet nothing
        // is heard when it hands over to an object.
        Expect.All((true, true, ""), (successor.IsActive, WorldGame.IsFading, Heard));
        Assert.False(talks.IsInDialog || Hub.HUD.IsShown() || Cam.InputEnabled);
    }

    /// <summary>
    /// The name serves twice: as the parameter that Hook hears and as the name of the object that
    /// CompleteDialog reads. Fields set here overwrite what the caller put into the initializer.
    /// </summary>
    Dialog Line(string name, Dialog line)
    {
        (line.DialogType, line.TriggerSpecificEvent, line.Caller, line.FunctionName, line.Params) = (DialogTypes.CHARACTER, true, listener.Owner, "Hook", name);
        talks.Owner.Add(new SceneObject(name) { line });
        return line;
    }

    /// <summary>
    /// Hook is reached by its name in FunctionName, and CompleteDialog has no caller here either,
    /// so renaming one of them would silence it without a compile error.
    /// </summary>
    sealed class Listener : Component
    {
        public readonly List<string> Heard = [];
        public Action? AtEnd;

        void Hook(string word) => Heard.Add(word);

        void CompleteDialog(Dialog line)
        {
            Heard.Add($"done:{line.Owner.Name}");
            // Runs after the entry is written, so the end stands in the list before anything that
            // AtEnd sets off.
            AtEnd?.Invoke();
        }
    }
}
