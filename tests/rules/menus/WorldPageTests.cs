/*
 * Exercises the HUD of the open world: running and steering, the small and the big map, quest
 * steps, the companion's page, the pause and the equipment reminder. The constructor registers the
 * hero and the camera, enters Frisel and switches to open world play, so a test begins with a HUD
 * that is ready. Tests then act through fingers, keys or direct calls on the page, let frames
 * pass, and read the state of the hero, the camera or the panels. Input and layout follow a frame
 * or more after their cause, which is why the short waits stand before the assertions.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class WorldPageTests : MenuTest
{
    /// <summary>
    /// xUnit builds a new test object for each case, so no row of the theory inherits the
    /// reminder's state from another.
    /// </summary>
    readonly SceneObject reminder = new("Reminder");

    /// <summary>
    /// Looked up at each use, so it follows WorldGame.Instance when a test enters another world.
    /// </summary>
    UIWorldHUD Page => WorldGame.Instance.HUD;

    /// <summary>
    /// The recipes for hero and camera have to be registered before Enter, which builds the scene
    /// with them. The switch of gameplay comes after a first frame, when the scene is running.
    /// </summary>
    public WorldPageTests()
    {
        Things.Add(() => new("Jory", tag: "Player") { new Mover(), new WorldPlayer(), new LogicsManager() });
        Things.Add(() => new("Camera", tag: "MainCamera") { new Camera(), new CameraManager(), new WorldCamera() });
        Enter("Frisel");
        Frames(1);
        Rules.OnChangeGameplay(GameplayTypes.OpenWorld);
        Seconds(0.2f);
    }

    [Fact]
    public void TheHeroRunsAsLongAsTheButtonIsHeld()
    {
        var hero = WorldGame.Instance.Player;
        Hold("WorldHUD/BottomLeftAnchor/RunButton", () =>
        {
            Seconds(0.3f);
            Assert.Equal(WorldPlayer.States.RUN, hero.State);
            // The finger slides elsewhere before it is lifted, so the release does not happen
            // where the press began. It must stop him all the same.
            Host.Input.Finger(0).Move(new(600, 400));
            Frames(1);
        });
        Frames(1);
        Assert.Equal(WorldPlayer.States.IDLE, hero.State);
    }

    /// <summary>
    /// Yaw runs from 0 to 360 and starts at 0, so 200 to 260 means a turn of 100 to 160 degrees to
    /// the left. Five pixels are too few to steer, and a touch does not steer this way even when it
    /// moves by 100.
    /// </summary>
    [Theory]
    [InlineData(true, -100, 200, 260)]
    [InlineData(true, 50, 10, 60)]
    [InlineData(true, 5, 0, 0)]
    [InlineData(false, 100, 0, 0)]
    public void AMouseSteersByPullingTheButton(bool isMouse, float pixels, float leastYaw, float mostYaw)
    {
        var at = Manager.UICamera!.ToScreen(Page.RunButton!.Owner.Position);
        Host.Input.Finger(0).Begin(new(at.X, at.Y), isMouse);
        Frames(1);
        Host.Input.Finger(0).Move(new(at.X + pixels, at.Y));
        // The pull is held for a second, because the camera keeps turning for as long as the
        // button is pulled.
        Seconds(1);
        Assert.Equal(WorldPlayer.States.RUN, WorldGame.Instance.Player.State);
        Assert.InRange(MathF.Round(WorldGame.Instance.Cam.Owner.Angle.Y), leastYaw, mostYaw);
    }

    [Fact]
    public void TheSmallMapFollowsHimAndShowsTheIconsThatAreOn()
    {
        var (map, icon) = (WorldGame.Instance.Minimap!.Small!, new MapIcon { Sprite = Content.MapSigns.Beast });
        var hero = WorldGame.Instance.Player.Owner;
        Scenes.Add(new("Beast", at: new(20, 0, 40)) { icon });
        (hero.Position, hero.Rotation) = (new(10, 0, 20), Angles.Turn(90));
        Frames(2);
        var sign = map.Owner.Child("Sign")!;
        // The beast is 10 metres along X and 20 along Z from the hero, and the ground's Z becomes
        // the map's Y, hence (10, 20). His quarter turn does not enter into it: the map stays
        // upright while he turns.
        Assert.Equal(0, Vector3.Distance(new Vector3(10, 20, 0) * map.UnitsPerMetre, sign.LocalPosition with { Z = 0 }), 0.001f);
        // He runs where the player looks.
        Assert.Equal(WorldGame.Instance.Cam.Owner.Forward.X, map.Arrow!.Up.X, 0.01f);
        icon.Enabled = false;
        Frames(1);
        // The sign object is still there; what goes off with the icon is its sprite.
        Assert.False(sign.Get<SpriteView>()!.IsOn);

        Tap("WorldHUD/TopRightAnchor/Buttons/ToggleMinimapButton");
        Assert.False(map.IsOn);
    }

    [Fact]
    public void AQuestStepIsPaidOnceItIsDone()
    {
        QuestStep errand = new(), hunt = new() { HasRewards = true, GoldReward = 40, StepName = "Hunt" };
        var quest = new Quest { Steps = [errand, hunt] };
        Scenes.Add(new("Quests") { new QuestManager(), new SceneObject("Quest") { quest, errand, hunt } });
        // With the doubler on, the reward at the end differs from the plain 40, so a payment that
        // skipped the multiplier would be noticed.
        GameData.ActivateCoinsDoubler();
        QuestManager.DontShowQuestMenu = true;
        QuestManager.Instance.StartAvailableQuests();
        Frames(1);
        errand.IsCompleted = true;
        // Both calls pass true, but just the errand is marked as completed. One step is therefore
        // counted, and the hunt, which has the reward, opens no reward page yet.
        Page.ShowQuestInfo(errand, "1/1", true);
        Page.ShowQuestInfo(hunt, "1/1", true);
        Assert.Equal((1, false), (quest.StepsCompleted, Root.IsOpen("RewardPage")));

        hunt.IsCompleted = true;
        Page.ShowQuestInfo(hunt, "1/1", true);
        // The reward page comes with a delay, and currentRD is filled by the time these seconds
        // are over.
        Seconds(8);
        Assert.Equal((true, GameData.ApplyCoinsMultiplier(40)), (quest.IsCompleted, WorldGame.Instance.RewardPopup.currentRD!.dGoldWon));
    }

    [Fact]
    public void TheCompanionHasHerOwnPageAndGivesItBack()
    {
        Things.Add(static () => new("Ysolde", at: new(5, 0, 0)) { new Ysolde(), new Mover() });
        // This leaves Frisel and builds Skae with the companion in it, so hero and companion are
        // fetched afterwards.
        Enter("Skae");
        Frames(1);
        Rules.OnChangeGameplay(GameplayTypes.OpenWorld);
        var (companion, hero) = (WorldGame.Instance.YsoldeNPC!, WorldGame.Instance.Player);
        (Page.YsoldeIcon, Page.YsoldeIconNotSwap, Page.YsoldeStuffWhenControlled) = (new("Bow"), new("NoSwap"), new("Hers"));
        // Refreshes the icons first, then lists the active ones in the order of the array, for
        // example "Bow Hers".
        string Shown()
        {
            Page.CheckYsoldeIcon();
            return string.Join(" ", ((SceneObject[])[Page.YsoldeIcon!, Page.YsoldeIconNotSwap!, Page.YsoldeStuffWhenControlled!, Page.PotionsObject!]).Where(o => o.IsActiveSelf).Select(o => o.Name));
        }
        Assert.Equal("Potions", Shown());
        Ysolde.BowDiscovered = true;
        companion.SetControlledByPlayer(true);
        // Opening and closing the big map hides and restores parts of the page. What belongs to
        // the companion must come back, not the hero's potions.
        Page.ToggleBigMap(Page.MinimapButton!);
        Page.ToggleBigMap(Page.MinimapButton!);
        Assert.Equal("Bow Hers", Shown());
        // While a quest is hers alone there is no changing back to the hero, so the NoSwap icon
        // stands in place of the others.
        var quest = new Quest { YsoldeOnlyQuest = true, Steps = [new()] };
        Scenes.Add(new("Quests") { new QuestManager(), new SceneObject("Quest") { quest, quest.Steps[0] } });
        QuestManager.Instance.StartAvailableQuests();
        Assert.Equal("NoSwap", Shown());

        // The quest has to be over before the swap is allowed. The hero is switched off to show
        // that the click brings him back, at the place where she stands.
        QuestManager.Instance.DebugCompleteQuest();
        hero.Owner.SetActive(false);
        Page.OnJoryLittleIconClick(Page.RunButton!);
        Expect.All(("Bow Potions", true, true, companion.Owner.Position), (Shown(), hero.IsOn, companion.Get<Mover>()!.Enabled, hero.Owner.Position));
    }

    [Fact]
    public void ItsButtonsMakeRoomForThePause()
    {
        Tap("WorldHUD/TopRightAnchor/Buttons/PauseButton");
        Frames(1);
        Assert.Equal(("PausePopup", false), (Manager.FrontPopup?.Owner.Name, Page.ButtonsAnchor!.IsActive));
        PressEscape();
        Frames(2);
        Expect.All((null, true, true), (Manager.FrontPopup, Page.ButtonsAnchor.IsActive, WorldGame.Instance.Cam.InputEnabled));
        // Over a popup of the game there is no second one.
        Root.OpenPopup("NoticePopup");
        Seconds(0.5f);
        // Unlocking the input does not help while a popup is in front: the camera must still
        // ignore the player.
        WorldGame.Instance.UnlockInput();
        Frames(2);
        Assert.False(WorldGame.Instance.Cam.InputEnabled);
    }

    [Fact]
    public void AKeyOpensTheMapAndClosesIt()
    {
        foreach (var isOpen in (bool[])[true, false, true])
        {
            Press(Controls.Map);
            Seconds(0.2f);
            Assert.Equal(isOpen, Page.BigMapPanel!.IsActive);
        }
    }

    [Fact]
    public void TheMapLiesOverEverythingUntilItIsClosed()
    {
        var (camera, panel) = (WorldGame.Instance.Cam, Page.BigMapPanel!);
        Tap("WorldHUD/TopRightAnchor/Buttons/MinimapButton");
        // As with a popup, the open map keeps the camera's input off even after an explicit
        // unlock.
        WorldGame.Instance.UnlockInput();
        Frames(2);
        Expect.All((true, false, false), (panel.IsActive, camera.InputEnabled, Page.ButtonsAnchor!.IsActive));

        // It can be moved as far as the land goes.
        var map = WorldGame.Instance.Minimap!.Big!;
        // The finger is lifted and set down again, so the five drags of 500 pixels add up to more
        // than the map can move. The picture must then stop with its lower edge on the edge of the
        // mask, without a gap.
        for (var i = 0; i < 5; i++)
        {
            Host.Input.Finger(0).Begin(new(200, 100));
            Frames(1);
            Host.Input.Finger(0).Move(new(200, 600));
            Frames(1);
            Host.Input.Finger(0).End();
            Frames(1);
        }
        Assert.Equal(map.Get<Mask>()!.Area.Y, map.Picture!.Get<SpriteView>()!.Bounds.Min.Y, 0.01f);

        PressEscape();
        Expect.All((false, true, true, null), (panel.IsActive, camera.InputEnabled, Page.ButtonsAnchor.IsActive, Manager.FrontPopup));
    }

    /// <summary>
    /// At level 7 a sword of level 10 can still be improved and one of level 11 can not. The second
    /// row lacks a single coin; the third has the full price, so there it is the level that
    /// decides.
    /// </summary>
    [Theory]
    [InlineData(7, 10, true, true)]
    [InlineData(7, 10, false, false)]
    [InlineData(7, 11, true, false)]
    public void ItRemindsOfWhatCanBeImproved(int level, int equipment, bool isRich, bool expected)
    {
        Scenes.Add(reminder);
        Page.EquipmentReminder = reminder;
        GameData.PlayerLevel = level;
        (GameData.ArmorLevel, GameData.SwordLevel, GameData.ShieldLevel) = (11, equipment, 11);
        GameData.AddGold((int)Rules.CostOfStatUpgrade(equipment) - (isRich ? 0 : 1), false, false);
        Page.CheckForEquipmentReminder();
        Assert.Equal(expected, reminder.IsActiveSelf);
    }
}
