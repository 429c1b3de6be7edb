using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class TitleTests : MenuTest
{
    readonly List<string> pages = [];

    public TitleTests()
    {
        Pages.Add(TitlePage.Create);
        Things.Add(() => new("Prologue") { new Cutscene { totalDuration = 1, nextGameplay = GameplayTypes.OpenWorld } });
        Things.Add(() => new("Script") { new Directs() });
        Things.Add(() => new("Eye", tag: "MainCamera") { new Camera(), new CameraManager(), new CutsceneCamera() });
    }

    /// <summary>Gives the title its prologue once both are there.</summary>
    sealed class Directs : Component
    {
        protected internal override void WhenCreated() => Scenes.FindTagged("UI")!.Child("StartPage")!.Get<UIStartPage>()!.PrologueCutscene = Scenes.Find("Prologue")!.Get<Cutscene>();
    }

    sealed class Map(List<string> visits) : Component
    {
        protected internal override void WhenEnabled() => visits.Add("map");
    }

    void Arrive(string world = "Frisel")
    {
        Enter(world);
        Seconds(2.5f);
    }

    /// <summary>He has progress, which he could delete.</summary>
    void ArriveAgain()
    {
        Arrive();
        GameData.FriselStarted = true;
        DataManager.SaveGlobalData();
        Frames(2);
        Arrive();
    }

    [Fact]
    public void HoweverOftenOnePressesTheGameBeginsOnce()
    {
        Pages.Add(() => new("WorldMapPage") { new Map(pages), new UIPage() });
        ArriveAgain();
        Assert.Equal("StartPage", Manager.ActivePageName);
        Tap("StartPage/PlayButton");
        Tap("StartPage/PlayButton");
        Tap("StartPage/Corner/ClearButton");
        Assert.Null(Manager.FrontPopup);
        Seconds(3);
        Assert.Equal("map", string.Join(' ', pages));
        Assert.Equal(("WorldMapPage", false), (Manager.ActivePageName, UIStartPage.IsFading));
    }

    [Fact]
    public void WithoutAMapItBeginsWhereItIs()
    {
        Arrive();
        GameData.FriselStarted = true;
        Tap("StartPage/PlayButton");
        Seconds(1.5f);
        Expect.All(("WorldHUD", GameplayTypes.OpenWorld, false), (Manager.ActivePageName, Rules.CurrentGameplayType, UIStartPage.IsFading));
    }

    [Theory]
    [InlineData("Frisel_WEB", true)]
    [InlineData("Kelmar", true)]
    [InlineData("Skae", true)]
    [InlineData("Kelmar", false)]
    public void WhoComesByTheMapSeesThePrologueOnHisFirstVisitOnly(string world, bool isFirst)
    {
        Arrive("Frisel");
        GameData.KelmarStarted = !isFirst;
        DataManager.SaveGlobalData();
        Frames(2);
        UIStartPage.ChangedScene = true;
        Enter(world);
        Frames(3);
        Assert.Equal((isFirst, false), (CutscenesManager.Instance.InCutscene(), UIStartPage.ChangedScene));
        Seconds(1.5f);
        Assert.Equal((GameplayTypes.OpenWorld, "WorldHUD"), (Rules.CurrentGameplayType, Manager.ActivePageName));
    }

    [Fact]
    public void ProgressIsDeletedOnlyAfterAQuestion()
    {
        ArriveAgain();
        GameData.AddGold(70, false, false);
        Tap("StartPage/Corner/ClearButton");
        Seconds(0.4f);
        Tap("WarningPopup/animation/Stuff/btNo");
        Tap("StartPage/Corner/ClearButton");
        PressEscape();
        Assert.Equal((70, null), (GameData.Gold, Manager.FrontPopup));
        Seconds(0.5f);
        Tap("StartPage/Corner/ClearButton");
        Seconds(0.4f);
        Tap("WarningPopup/animation/Stuff/btYes");
        Frames(5);
        Enter("Frisel");
        Frames(1);
        Assert.Equal(0, GameData.Gold);
    }

    [Fact]
    public void EscapeClosesWhatIsOpenAndThenTheGame()
    {
        Arrive();
        Root.OpenPopup("ConfirmPopup")!.Get<UIConfirmPopup>()!.Setup("?", Item.ItemID.Gold, 5, "", "", null);
        Seconds(0.5f);
        PressEscape();
        Seconds(0.5f);
        Assert.Equal((false, false), (Root.IsAnyPopupOpen(), Game.IsQuitting));
        PressEscape();
        Assert.True(Game.IsQuitting);
    }

    [Fact]
    public void EscapeFoldsThePanelBeforeItEndsTheGame()
    {
        Arrive();
        Tap("StartPage/MoarStuff/MoarButton");
        Seconds(0.5f);
        PressEscape();
        Seconds(0.5f);
        Assert.False(Game.IsQuitting);
        Assert.False(Root.Owner.Child("StartPage/MoarStuff/MoarPanel")!.IsActive);
        PressEscape();
        Assert.True(Game.IsQuitting);
    }
}
