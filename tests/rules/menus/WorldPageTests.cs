using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class WorldPageTests : MenuTest
{
    readonly SceneObject reminder = new("Reminder");

    UIWorldHUD Page => WorldGame.Instance!.HUD!;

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
        var hero = WorldGame.Instance!.Player!;
        Hold("WorldHUD/BottomLeftAnchor/RunButton", () =>
        {
            Seconds(0.3f);
            Assert.Equal(WorldPlayer.States.RUN, hero.State);
            Host.Input.Finger(0).Move(new(600, 400));
            Frames(1);
        });
        Frames(1);
        Assert.Equal(WorldPlayer.States.IDLE, hero.State);
    }

    [Fact]
    public void ItsButtonsMakeRoomForThePause()
    {
        Tap("WorldHUD/TopRightAnchor/Buttons/PauseButton");
        Assert.Equal(("PausePopup", false), (Manager.FrontPopup?.Owner.Name, Page.ButtonsAnchor!.IsActive));
        PressEscape();
        Frames(2);
        Assert.Equal((null, true, true), (Manager.FrontPopup, Page.ButtonsAnchor.IsActive, WorldGame.Instance!.Cam!.InputEnabled));
        // Over a popup of the game there is no second one.
        Root.OpenPopup("NoticePopup");
        Seconds(0.5f);
        Page.RefreshInput();
        Frames(2);
        Assert.False(WorldGame.Instance.Cam.InputEnabled);
    }

    [Fact]
    public void TheMapLiesOverEverythingUntilItIsClosed()
    {
        var (camera, panel) = (WorldGame.Instance!.Cam!, Page.BigMapPanel!);
        Tap("WorldHUD/TopRightAnchor/Buttons/MinimapButton");
        Page.RefreshInput();
        Page.SetHUDButtonsVisibility(true);
        Frames(2);
        Assert.Equal((true, false, false), (panel.IsActive, camera.InputEnabled, Page.ButtonsAnchor!.IsActive));

        // It can be moved as far as the land goes.
        var eye = panel.Child("Eye")!;
        for (var i = 0; i < 5; i++)
        {
            Host.Input.Finger(0).Begin(new(200, 100));
            Frames(1);
            Host.Input.Finger(0).Move(new(200, 600));
            Frames(1);
            Host.Input.Finger(0).End();
            Frames(1);
        }
        Assert.Equal((0, -50), (eye.Position.X, eye.Position.Z));

        PressEscape();
        Assert.Equal((false, true, true, null), (panel.IsActive, camera.InputEnabled, Page.ButtonsAnchor.IsActive, Manager.FrontPopup));
    }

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
