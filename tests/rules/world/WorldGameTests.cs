/*
 * Tests the rules that WorldGame keeps for a running world: when it can be touched, how a bow
 * session borrows and returns the view, when it pauses, and what it hides at a distance. The tests
 * begin with Walk from the base class, then change the hub, the hero or the pages and let frames
 * pass before they look again. Letting frames pass matters, since several answers change only with
 * the next frame or after some seconds.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class WorldGameTests : WorldTest
{
    /// <summary>
    /// Runs after the base constructor, so Ysolde joins the floor, hero, camera and pages before
    /// Walk enters the world.
    /// </summary>
    public WorldGameTests() => Things.Add(static () => new("Ysolde") { new Ysolde() });

    [Theory]
    [InlineData("Frisel_WEB", WorldType.FRISEL, "Frisel_WEB")]
    [InlineData("Kelmar", WorldType.KELMAR, "Kelmar")]
    [InlineData("Skae", WorldType.SKAE, "Skae")]
    public void TheSceneSaysWhichWorldItIs(string scene, WorldType world, string beginsNextTime)
    {
        Walk(scene);
        // The empty default tells a name that was never stored from the right one.
        Assert.Equal((world, beginsNextTime), (Hub.CurrentWorld, Preferences.Get("LastStagePlayed", "")));
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Each row holds a name for the failure message, a change made to a free world, and the answer
    /// expected one frame later. Two rows show exceptions: locked input still allows touching while
    /// a tutorial is active, and a disabled hero does not matter while the player controls the
    /// companion.
    /// </summary>
    public static TheoryData<string, Action, bool> Locks => new()
    {
        { "nothing", () => { }, true },
        { "locked input", () => Hub.LockInput(), false },
        { "locked input in a lesson", () => { Hub.LockInput(); Scenes.Add(new("Lessons") { new TutorialsManager { ActiveTutorialName = "Lesson" } }); }, true },
        { "the bow", () => Ysolde.BowEnabled = true, false },
        { "a battle", () => Pages.GoToPage("IngamePage"), false },
        { "a dialog", () => Scenes.Add(new("Dialogs") { new DialogsManager { IsInDialog = true } }), false },
        { "no hero", () => Hero.Enabled = false, false },
        { "the companion in his place", () => { Hero.Enabled = false; Hub.YsoldeNPC!.SetControlledByPlayer(true); }, true },
    };

    [Theory, MemberData(nameof(Locks))]
    public void TheWorldCanBeTouchedUnlessSomethingElseMatters(string what, Action happens, bool canTouch)
    {
        Walk();
        Assert.True(WorldGame.CanInteractWithWorld);
        happens();
        Assert.True(WorldGame.CanInteractWithWorld, "The answer holds for the whole frame.");
        Frames(1);
        Assert.True(canTouch == WorldGame.CanInteractWithWorld, what);
    }

    [Fact]
    public void WhoLeavesInTheMiddleOfSomethingBeginsTheNextWorldFree()
    {
        Walk();
        // Leaves a session open and sets flags that belong to types, not to scene objects. They
        // would outlive the old world if entering the next did not clear them.
        Hub.OpenBowSession();
        (Ysolde.DontRotate, Ysolde.CannotShoot, Panorama.IsInPanorama, QuestManager.DontShowQuestMenu) = (true, true, true, true);
        Walk("Kelmar");
        Expect.All((true, false, false), (WorldGame.CanInteractWithWorld, Ysolde.BowEnabled, Ysolde.DontRotate));
        Expect.All((false, false, false), (Ysolde.CannotShoot, Panorama.IsInPanorama, QuestManager.DontShowQuestMenu));
    }

    [Fact]
    public void ABowSessionPutsTheViewBack()
    {
        Walk();
        Cam.Damping = 7;
        Hub.OpenBowSession();
        Expect.All((2.25f, 12f, false, "BowHUD"), (Cam.Distance, Cam.MaxY, Hero.Enabled, Pages.ActivePageName));
        // Opening twice must not store the bow's view as the one to return to. Otherwise closing
        // would give distance 2.25 and height limit 12 instead of 5.5 and 45.
        Hub.OpenBowSession();
        Seconds(0.3f);
        Hub.CloseBowSession();
        Seconds(3);
        Expect.All((5.5f, 45f, 7f, true, "WorldHUD"), (Cam.Distance, Cam.MaxY, Cam.Damping, Hero.Enabled, Pages.ActivePageName));
        Assert.Equal(Hero.Owner, Cam.GetCameraTarget());

        // With the companion in control, closing has to return the camera to her and leave the
        // hero disabled.
        Hub.YsoldeNPC!.SetControlledByPlayer(true);
        Hub.OpenBowSession();
        Hub.CloseBowSession();
        Assert.Equal((false, Hub.YsoldeNPC.Owner), (Hero.Enabled, Cam.GetCameraTarget()));
    }

    [Fact]
    public void WhoeverComesBackFindsTheGamePaused()
    {
        Walk();
        void LookAway()
        {
            // One frame passes in each condition, so that the game notices both the leaving and
            // the return.
            Host.Minimised = true;
            Frames(1);
            Host.Minimised = false;
            Frames(1);
        }
        LookAway();
        Assert.False(Pages.IsPopupInStack("PausePopup"), "The world has only just begun.");
        // Gets past the opening seconds, so that the title page alone explains the next missing
        // popup.
        Seconds(4);
        Pages.GoToPage("StartPage");
        LookAway();
        Assert.False(Pages.IsPopupInStack("PausePopup"), "The title page is a pause of its own.");

        Pages.GoToPage("WorldHUD");
        // He is set running so that IDLE afterwards shows that the pause stopped him.
        Hero.Run(false);
        LookAway();
        Assert.Equal((true, WorldPlayer.States.IDLE), (Pages.IsPopupInStack("PausePopup"), Hero.State));
        LookAway();
        // A single pop must empty the stack of pauses, although he looked away twice.
        Pages.PopPopup();
        Assert.False(Pages.IsPopupInStack("PausePopup"), "There was one pause, not two.");
    }

    [Fact]
    public void SmallThingsAreHiddenFarAway()
    {
        Walk();
        var model = new SceneObject("Model");
        var body = new RigidBody();
        var beetle = Scenes.Add(new("Beetle", at: new(10, 0, 0)) { body, model });
        var looked = 0f;
        // The captured variable goes in by reference, so the time of the last check carries over
        // from one call to the next. A timeout of zero checks at once.
        void Look(float timeout = 0) => WorldGame.HandleCulling(body, model, 10, ref looked, timeout);
        Look();
        Assert.True(model.IsActive, "It is just near enough.");
        beetle.Position = new(11, 0, 0);
        Look(timeout: 1);
        Assert.True(model.IsActive, "Nobody looks before it is time.");
        Look();
        // With a limit of 10, distance 10 still shows the model and 11 hides it. The body turns
        // kinematic meanwhile, so physics does not move what nobody sees.
        Assert.Equal((false, true), (model.IsActive, body.IsKinematic));
        beetle.Position = default;
        Look();
        Assert.Equal((true, false), (model.IsActive, body.IsKinematic));
    }
}
