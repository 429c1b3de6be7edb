/*
 * Runs the story scripts of the "Skae" world on a small stage. Write lays down three quests, and
 * Build fills SkaeThings with the objects that the scripts switch on, off or move, and places the
 * same objects in the scene. Tests call the handlers of SkaeSpecificEvents directly, or complete
 * quests and come back to see how the world is set up afterwards. They judge by which objects are
 * shown, where the heroes stand and whether the one being played can still be walked.
 */
using System.Numerics;
using Content;
using Content.Skae;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class FireScriptTests() : WorldScriptTest("Skae")
{
    /// <summary>
    /// Build looks the quests up by these names, so they must be the ones that Write has used.
    /// </summary>
    const string First = "00_InvestigateArea", Report = "05_ReportToGarrowAfterView", King = "19_LastRelicAndKillEternalKnight";

    /// <summary>
    /// Looked up on each use, since a test that comes back to the world must not hold on to a
    /// script from before.
    /// </summary>
    static SkaeSpecificEvents Script => Scenes.FindFirst<SkaeSpecificEvents>()!;
    static Wyrmbinder.Ysolde Companion => Hub.YsoldeNPC!;

    protected override void Write()
    {
        // The first quest waits for an event with a name of its own; the other two wait for one
        // named like the quest.
        Quest(First, "Look", WaitFor("Wait.", "SkaeFirstBattleFinished"), At(Vector3.Zero));
        Quest(Report, "Report", WaitFor("Wait.", Report), At(Vector3.Zero));
        Quest(King, "King", WaitFor("Wait.", King), At(Vector3.Zero));
    }

    protected override IEnumerable<SceneObject> Build(Story story)
    {
        story.Dialogs.Owner.Add(new SceneObject("07_YsoldeAfterSkaeBattle0") { new Dialog { DialogText = "Jory?" } });
        // Only the tomb is active at first. The breaking, the ruin and the battle start hidden, so
        // seeing one of them means that the script has shown it.
        SceneObject camp = new("Camp"), tomb = new("Tomb"), breaking = new("Breaking", active: false), ruin = new("Ruin", active: false);
        var battle = new SceneObject("KingsBattle", active: false);
        var (places, saved) = (Places(), new Cutscene { totalDuration = 5, nextGameplay = GameplayTypes.OpenWorld });
        // Filled in on the component that already holds the three places, so the scripts find the
        // places and the objects on one SkaeThings.
        var things = places.Get<SkaeThings>()!;
        (things.InvestigateArea, things.ReportToGarrow, things.KillEternalKnight) = (story[First], story[Report], story[King]);
        (things.Light, things.BatRescueMarker, things.bowCam) = (new("Sun", angles: new(20, 30, 0)), new("BatRescueMarker", yaw: 90), new("bowCam", yaw: 90));
        (things.Garrow_WithBats, things.Garrow_BaseCamp) = (new("Garrow_WithBats"), new("Garrow_BaseCamp"));
        (things.BaseCampStuff, things.GarrowIsSaved) = (new() { FirstQuest = story[First], Camp = camp }, saved);
        things.OnlyForTheStory = [new("Cutscenes") { new SceneObject("Garrow is saved") { saved } }];
        SceneObject[] scene = [.. Yard.OfFire([], story: story)];
        // The assignment is also the value passed to Add, so the effect that SkaeEffects plays is
        // the very object hanging in the scene.
        Below(scene, "Effects manager").Add(Below(scene, "Effects manager").Get<SkaeEffects>()!.FX_Roar = new("Roar", active: false) { new Particles { Rate = 9 } });
        return
        [
            .. scene,
            places,
            new("Script") { new SkaeSpecificEvents() },
            new("Afterwards") { new SkaeCompletedEvents() },
            new("Far ground", layer: WorldCamera.GroundLayer) { new BoxCollider { Centre = new(182, -9.6f, 96), Size = new(20, 2, 20) } },
            new("Farther ground", layer: WorldCamera.GroundLayer) { new BoxCollider { Centre = new(226, -16, 58), Size = new(30, 2, 30) } },
            things.Light, things.BatRescueMarker, things.bowCam, things.Garrow_WithBats,
            new("NPCs") { things.Garrow_BaseCamp },
            new("Stage") { things.OnlyForTheStory },
            new("BaseCampStuff") { things.BaseCampStuff, camp },
            new("Mausoleum")
            {
                new Mausoleum { MausoleumStart = tomb, MausoleumAnim = breaking, MausoleumEnd = ruin, BossBattle = battle, BreaksAfter = story[King].Steps[0] }, tomb, breaking, ruin, battle,
            },
        ];
    }

    /// <summary>Where the bird takes him, where Ysolde is left, and where she finds him.</summary>
    internal static SceneObject Places()
    {
        // The two grounds in Build lie under these places: the first box reaches up to -9.6 + 1 =
        // -8.6, just below "Alone" at -8.53, and the second up to -16 + 1 = -15, the height of
        // "Found". Move a place and its ground, and the positions expected in
        // SheGoesOnAloneUntilSheFindsHim, have to move too.
        SceneObject edge = new("Edge", new(184, -9.5f, 92)), alone = new("Alone", new(182.1f, -8.53f, 95.9f), yaw: 152), found = new("Found", new(226, -15, 58), yaw: 146);
        return new("Places") { new SkaeThings { WhereItTakesHim = edge, WhereSheIsLeft = alone, WhereSheFindsHim = found }, edge, alone, found };
    }

    [Fact]
    public void AfterTheRescueThePlayerHasHisHeroAndHisCameraBackAndACamp()
    {
        Begin();
        // Taken before the bow changes the camera, to be compared once the rescue is over.
        var distance = Hub.Cam.Distance;
        Assert.Equal((false, false), (IsShown("Camp"), IsShown("Garrow_BaseCamp")));
        Script.EnableYsoldeBow();
        Played.Wait(2);
        Assert.True(Wyrmbinder.Ysolde.BowEnabled);
        // The bow camera's marker has a yaw of 90, and the view must have turned to within ten
        // degrees of it.
        Assert.InRange(Hub.Cam.Owner.Angle.Y, 80, 100);
        Script.QuitBowAndPlayCutscene();
        // The cutscene has to be running before ReEnableStuffAfterGarrow is called, as that call
        // stands for its end.
        Played.Until(static () => CutscenesManager.Instance.InCutscene());
        Played.Wait(1);
        Script.ReEnableStuffAfterGarrow();
        Played.Wait(2.5f);
        Expect.All((true, true, false), (IsShown("Camp"), IsShown("Garrow_BaseCamp"), IsShown("Garrow_WithBats")));
        Assert.Equal((true, false), (Wyrmbinder.Ysolde.BowDiscovered, Wyrmbinder.Ysolde.BowEnabled));
        Expect.All((distance, Hub.Player.Owner, true), (Hub.Cam.Distance, Hub.Cam.GetCameraTarget(), Hub.Cam.InputEnabled));
        AssertWalks(Hub.Player.Owner);
    }

    [Fact]
    public void SheGoesOnAloneUntilSheFindsHim()
    {
        Begin();
        Script.OnSkaeFirstFightEnd();
        Played.Until(static () => DialogsManager.Instance.LineOnScreen != null);
        Played.Wait(1);
        // The report quest begins only after the line has been dealt with, so the test skips it
        // instead of waiting it out.
        DialogsManager.Instance.SkipDialog();
        Played.Until(static () => Quests.IsActive(Report));
        Assert.InRange(Vector3.Distance(Companion.Owner.Position, new(182.1f, -8.53f, 95.9f)), 0, 0.5f);
        // The player's object is off and the keys move Ysolde, which AssertWalks proves on her own
        // object.
        Assert.False(Hub.Player.Owner.IsActive);
        AssertWalks(Companion.Owner);

        Script.SetJoryPlayer();
        Played.Wait(2);
        Assert.Equal((Hub.Player.Owner, "TP_ReunitedWithJory"), (Hub.PlayerTransform, GameData.LastGateName));
        // Ten metres of room here, against half a metre where she was left: she has only to be
        // near the place.
        Assert.InRange(Vector3.Distance(Companion.Owner.Position, new(226, -15, 58)), 0, 10);
        AssertWalks(Hub.Player.Owner);
    }

    /// <summary>
    /// Goes through the story one quest at a time and comes back after each. The camp and Garrow
    /// appear after the first; after the report Garrow has left the camp and the temporary music
    /// plays. The story's cutscenes remain until the last quest is done.
    /// </summary>
    [Fact]
    public void TheWorldBeginsAsItsStoryHasLeftIt()
    {
        Begin();
        Complete(First);
        ComeBack();
        Expect.All((true, true, false), (IsShown("Camp"), IsShown("Garrow_BaseCamp"), IsShown("Garrow_WithBats")));
        Played.Wait(2.2f);
        Assert.False(GameAudioManager.Instance!.TempMusicPlaying);
        Complete(Report);
        ComeBack();
        Played.Wait(2.2f);
        Expect.All((true, false, true), (GameAudioManager.Instance!.TempMusicPlaying, IsShown("Garrow_BaseCamp"), IsShown("Stage/Cutscenes")));
        Complete(King);
        ComeBack();
        Assert.False(IsShown("Stage/Cutscenes"));
        // These two let a cut-scene go on that waits for them.
        CallEveryHandler(Script, except: [nameof(Script.InitialFaderSkae), nameof(Script.CamToYsolde)]);
    }

    /// <summary>
    /// The breaking still shows after one second and has given way to the ruin by 4.2 seconds.
    /// Whoever leaves in between finds the ruin at once, and the battle already active with it.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheTombIsARuinAlsoForWhoLeavesWhileItBreaks(bool leaves)
    {
        Begin();
        Scenes.FindFirst<Mausoleum>()!.Explode();
        Played.Wait(1);
        Assert.Equal("Breaking", SeenOfTheTomb);
        if (leaves) ComeBack();
        else Played.Wait(3.2f);
        Assert.Equal(leaves ? "Ruin KingsBattle" : "Ruin", SeenOfTheTomb);
    }

    [Fact]
    public void TheTombIsARuinAlsoForWhoLeavesJustBeforeItBreaks()
    {
        Begin();
        Complete(First, Report);
        // Completes the step that BreaksAfter names and not the whole quest. The tomb still stands
        // at that moment, so only coming back can turn it into a ruin.
        Played.Find(King).Get<Quest>()!.Steps[0].Complete();
        Assert.Equal("Tomb", SeenOfTheTomb);
        ComeBack();
        Assert.Equal("Ruin KingsBattle", SeenOfTheTomb);
    }

    /// <summary>
    /// Names come in the order in which Build lists the children, so changing that order would
    /// change the expected strings.
    /// </summary>
    string SeenOfTheTomb => string.Join(" ", Played.Find("Mausoleum").Children.Where(static part => part.IsActive));

    [Fact]
    public void ASurrenderTurnsTheLightBackOnlyIfABattleHasTurnedIt()
    {
        Begin();
        var light = SkaeThings.Instance.Light!;
        var day = light.Rotation;
        // No battle has turned the light yet, so the rotation must stay exactly equal. After
        // SkaeBattleTwoLight has set the yaw to 158, a surrender has to bring it back to within a
        // tenth of a degree.
        Script.OnPlayerSurrendered();
        Assert.Equal(day, light.Rotation);
        Script.SkaeBattleTwoLight();
        Assert.Equal(158, light.Angle.Y, tolerance: 0.1f);
        Script.OnPlayerSurrendered();
        Assert.InRange(Angles.Apart(day, light.Rotation), 0, 0.1f);
    }

    [Fact]
    public void ARoarWaitsForItsMomentAndIsGoneASecondAfterItsEnd()
    {
        Begin();
        SkaeEffects.Instance.PlayRoarFX(1, delay: 0.5f, "rocks_big");
        // The waits add up: hidden at 0.4 seconds, seen at 0.6 and 2.3, gone at 2.7. That fits a
        // delay of 0.5, a roar of 1 and one more second, which end at 2.5.
        foreach (var (after, isSeen) in ((float, bool)[])[(0.4f, false), (0.2f, true), (1.7f, true), (0.4f, false)])
        {
            Played.Wait(after);
            Assert.Equal(isSeen, IsShown("Roar"));
        }
    }

    /// <summary>
    /// Holds W for 0.8 seconds and measures the way. The lower bound shows that somebody moves; the
    /// upper one catches a fall or a jump to another place, as height counts in the distance. An
    /// open popup is closed first, for it could keep the key from reaching the hero.
    /// </summary>
    void AssertWalks(SceneObject somebody)
    {
        Played.Wait(3);
        if (UIManager.Instance.FrontPopup != null) Played.Press(Keyboard.Back);
        Played.Wait(1);
        var start = somebody.Position;
        Played.Hold(Keyboard.W, () => Played.Wait(0.8f));
        Assert.InRange(Vector3.Distance(start, somebody.Position), 1.5f, 8);
    }
}
