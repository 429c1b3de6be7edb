using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class PauseTests : MenuTest
{
    readonly Dictionary<string, UIButton> buttons = new() { ["map"] = new(), ["store"] = new(), ["orvin"] = new(), ["ancient"] = new(), ["gems"] = new() };
    readonly ScriptedVideos videos = new();

    public PauseTests()
    {
        // A pause with all that a world may have one day.
        Pages.Add(() => new("FullPause")
        {
            new UIPausePopup
            {
                worldMapButton = buttons["map"], magicStoreButton = buttons["store"], orvinChestButton = buttons["orvin"], ancientChestButton = buttons["ancient"],
                freeGemsButton = buttons["gems"],
            },
            new UIPopup(),
            buttons.Values.Select(static button => new SceneObject("Button") { button }),
        });
        Things.Add(() => new("Dialogs") { new DialogsManager() });
        Things.Add(() => new("Ysolde") { new Ysolde() });
        Things.Insert(0, static () => new("DataLoader") { new WyrmbinderDataLoader() });
        Outside.Current = new() { Videos = videos };
        Enter("Frisel");
        var chests = Scenes.Add(new SceneObject("Chests") { new SceneObject("Orvin's chest") { new OrvinMagicChest() }, new SceneObject("Ancient chest") { new ArtifactsChest() } });
        var pause = Root.Owner.Child("FullPause")!.Get<UIPausePopup>()!;
        (pause.OrvinChest, pause.AncientChest) = (chests.GetBelow<OrvinMagicChest>(), chests.GetBelow<ArtifactsChest>());
        Frames(1);
        Rules.OnChangeGameplay(GameplayTypes.OpenWorld);
        Seconds(3.5f);
    }

    [Theory]
    [InlineData("nothing", "map store orvin ancient gems")]
    [InlineData("a fight", "gems")]
    [InlineData("a talk", "")]
    [InlineData("a flight over the land", "")]
    [InlineData("the bow", "store gems")]
    [InlineData("the companion", "map store gems")]
    [InlineData("no chest yet", "map store gems")]
    [InlineData("a chest that was opened from afar", "map store ancient gems")]
    [InlineData("no video", "map store orvin ancient")]
    public void WhatWouldTearSomethingApartCantBePressed(string interrupted, string usable)
    {
        switch (interrupted)
        {
            case "a fight": Rules.OnChangeGameplay(GameplayTypes.Fight); break;
            case "a talk": DialogsManager.Instance.IsInDialog = true; break;
            case "a flight over the land": Panorama.IsInPanorama = true; break;
            case "the bow": Ysolde.BowEnabled = true; break;
            case "the companion": WorldGame.Instance.YsoldeNPC!.SetControlledByPlayer(true); break;
            case "no chest yet": Scenes.Find("Chests")!.SetActive(false); break;
            case "a chest that was opened from afar": Root.Owner.Child("FullPause")!.Get<UIPausePopup>()!.Signal_OnOrvinChest(buttons["orvin"]); break;
            case "no video": videos.All[^1].IsLoaded = false; break;
        }
        Manager.PushPopup("FullPause");
        Frames(2);
        Assert.Equal(usable, string.Join(' ', buttons.Where(b => b.Value.State != UIButton.StateType.Disabled).Select(b => b.Key)));
    }

    [Fact]
    public void EscapePausesTheWorldAndLetsItGoOn()
    {
        PressEscape();
        var before = TimeManager.time;
        Seconds(1);
        Assert.Equal(("PausePopup", before), (Manager.FrontPopup?.Owner.Name, TimeManager.time));
        PressEscape();
        Seconds(1);
        Assert.Null(Manager.FrontPopup);
        Assert.Equal(before + 1, TimeManager.time, 0.1);
    }

    [Fact]
    public void TheProgramCanBeEndedFromAPause()
    {
        PressEscape();
        Seconds(0.5f);
        Tap("PausePopup/animation/Stuff/LeaveButton");
        Assert.True(Game.IsQuitting);
    }

    [Fact]
    public void WhoComesBackToTheWindowFindsTheGamePaused()
    {
        Host.Focus = false;
        Frames(5);
        Host.Focus = true;
        Frames(5);
        var before = TimeManager.time;
        Seconds(1);
        Assert.Equal(before, TimeManager.time);
        Tap("PausePopup/animation/Stuff/btClose");
        Seconds(1);
        Assert.True(TimeManager.time > before + 0.9f);
    }
}
