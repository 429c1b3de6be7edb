using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.PlayerFightLogic;

namespace Tests;

public class BattlePageTests : HudTest
{
    const string Standard = "PauseButton LeftArrowButton ShieldButton RightArrowButton SwordButton PotionsButton",
        Other = "PauseButton Alt_LeftArrowButton Alt_RightArrowButton Alt_ShieldButton Alt_SwordButton PotionsButton";

    [Theory]
    [InlineData(false, "LeftArrowButton", Keyboard.A, "evade Left", "end of evade Left")]
    [InlineData(false, "RightArrowButton", Keyboard.D, "evade Right", "end of evade Right")]
    [InlineData(false, "ShieldButton", Keyboard.S, "block", "end of block")]
    [InlineData(false, "SwordButton", Keyboard.Space, "strike", "end of strike")]
    [InlineData(true, "Alt_LeftArrowButton", Keyboard.A, "evade Left", "end of evade Left")]
    [InlineData(true, "Alt_RightArrowButton", Keyboard.D, "evade Right", "end of evade Right")]
    [InlineData(true, "Alt_ShieldButton", Keyboard.S, "block", "end of block")]
    [InlineData(true, "Alt_SwordButton", Keyboard.Space, "strike", "end of strike")]
    public void FingersAndKeysReachTheHero(bool alternate, string button, Keyboard key, string pressed, string released)
    {
        Begin();
        if (alternate) UIIngamePage.ToggleControls();
        Fight.SetHUDVisibility(true);
        Frames(1);
        var at = Pages.UICamera!.ToScreen(Page.GetAllBelow<UIButton>().Single(b => b.Owner.Name == button).Owner.Position);
        Host.Input.Finger(0).Begin(new(at.X, at.Y));
        Frames(2);
        Assert.Equal(pressed, News());
        // A finger that slips off lets go, too.
        Host.Input.Finger(0).Move(new(640, 360));
        Host.Input.Finger(0).End();
        Frames(2);
        Assert.Equal(released, News());

        Host.Input.Key(key).Begin();
        Frames(2);
        Assert.Equal(pressed, News());
        Host.Input.Key(key).End();
        Frames(2);
        Assert.Equal(released, News());
    }

    [Fact]
    public void BothHandsFightAtOnce()
    {
        Begin();
        Fight.SetHUDVisibility(true);
        Frames(1);
        Host.Input.Key(Keyboard.S).Begin();
        Host.Input.Key(Keyboard.Space).Begin();
        Frames(2);
        Assert.Equal(["block", "strike"], Heard.Order());
    }

    [Fact]
    public void EachMessageShowsItsPart()
    {
        Begin();
        Page.Send(Messages.SetHUDVisibility, false);
        Assert.Equal("", Shown);
        Page.Send(Messages.SetHUDVisibility, true);
        Assert.Equal(Standard, Shown);
        Page.Send(Messages.SetFightButtonsVisibility, false);
        Assert.Equal("PauseButton PotionsButton", Shown);
        Page.Send(Messages.SetFightButtonsVisibility, true);
        Fight.SetVisibilityForBoosters(false);
        Assert.Equal("PauseButton ShieldButton", Shown);
        Fight.SetVisibilityForBoosters(true);
        Assert.Equal(Standard, Shown);
    }

    [Fact]
    public void TheChosenLayoutComesAsSoonAsButtonsAreSeenAndIsKept()
    {
        Begin();
        Fight.SetHUDVisibility(true);
        UIIngamePage.ToggleControls();
        UIIngamePage.NeedToSwap = true;
        Frames(1);
        Assert.Equal(Other, Shown);
        Assert.Equal(1, Preferences.Get("alternateControls", 0));

        Fight.SetHUDVisibility(false);
        UIIngamePage.ToggleControls();
        UIIngamePage.NeedToSwap = true;
        Frames(2);
        Assert.Equal(("", true), (Shown, UIIngamePage.NeedToSwap));
        Fight.SetHUDVisibility(true);
        Assert.Equal(Standard, Shown);
    }

    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1280, 720)]
    [InlineData(2520, 1080)]
    public void EverythingFitsTheScreenAndNoButtonCoversAnother(int width, int height)
    {
        Begin(slices: 3, width, height);
        foreach (var isOther in (bool[])[false, true])
        {
            Fight.SetHUDVisibility(true);
            Frames(2);
            Assert.Equal(isOther ? Other : Standard, Shown);
            ScreenEdges.EncloseAll(Page.GetAllBelow<Flat>().Where(f => f.Owner.Name is not ("Light" or "LightEffect") && f is not Particles));
            var buttons = Page.GetAllBelow<FlatCollider>();
            foreach (var one in buttons)
                foreach (var other in buttons.Where(o => o != one))
                    Assert.True(Vector3.Distance(one.Owner.Position, other.Owner.Position) > (one.Size.X + other.Size.X) / 2, $"{one} and {other} are too close.");
            UIIngamePage.ToggleControls();
        }
    }

    [Fact]
    public void ALessonBlocksTheButtonsUntilItIsOver()
    {
        Begin();
        Fight.SetHUDVisibility(true);
        Fight.DisableInput();
        Frames(1);
        Release(Fight.swordButton!.Owner);
        Assert.Equal("", News());
        Fight.EnableInput();
        Release(Fight.swordButton.Owner);
        Assert.Equal("strike, end of strike", News());
    }

    [Fact]
    public void TheBackKeyPausesOnce()
    {
        Begin();
        Fight.SetHUDVisibility(true);
        Page.Send(Messages.OnBackButtonAction);
        Assert.True(Pages.IsPopupInStack("PausePopup"));
        Fight.SetHUDVisibility(false);
        Page.Send(Messages.OnBackButtonAction);
        Pages.PopPopup();
        Assert.Null(Pages.FrontPopup);
    }

    [Theory]
    [InlineData(PlayerAttackTypes.leftToRight, 1, 0)]
    [InlineData(PlayerAttackTypes.leftToUp, 1, 1)]
    [InlineData(PlayerAttackTypes.leftToDown, 1, -1)]
    [InlineData(PlayerAttackTypes.downUp, 0, 1)]
    [InlineData(PlayerAttackTypes.UpDown, 0, -1)]
    [InlineData(PlayerAttackTypes.rightToLeft, -1, 0)]
    [InlineData(PlayerAttackTypes.rightToUp, -1, 1)]
    [InlineData(PlayerAttackTypes.rightToDown, -1, -1)]
    public void TheArrowPointsWhereTheSwipeGoes(PlayerAttackTypes swipe, float x, float y)
    {
        Begin();
        UIRoot.Instance.ShowSwipeArrow(swipe);
        var way = Vector3.Normalize(new(x, y, 0));
        Assert.True(Vector3.Distance(way, Fight.swipeArrow!.Up) < 0.001f, $"{Fight.swipeArrow.Up}");
        Fight.ShowSwipeArrow(PlayerAttackTypes.stab);
        Assert.True(Vector3.Distance(way, Fight.swipeArrow.Up) < 0.001f);
        UIRoot.Instance.HideSwipeArrow();
        Assert.False(Fight.swipeArrow.IsActive);
    }

    [Fact]
    public void TheArrowMovesOnWhileTheGameIsPaused()
    {
        Begin();
        Fight.ShowSwipeArrow(PlayerAttackTypes.downUp);
        TimeManager.Instance.MasterSource!.Pause();
        var arrow = Fight.swipeArrow!.Child("Arrow")!;
        Frames(5);
        var before = arrow.LocalPosition.Y;
        Frames(10);
        Assert.True(arrow.LocalPosition.Y > before);
        // And begins again.
        Frames(40);
        Assert.True(arrow.LocalPosition.Y < 0.5f);
    }

    [Fact]
    public void ItShowsWhatThePlayerOwnsAtOnce()
    {
        Begin();
        Own(gold: 340, gems: 8);
        Assert.Equal(("340", "8"), (Fight.tfGold!.text, Fight.tfGems!.text));
    }

    [Fact]
    public void OnlyOnThisPageTheStoreStopsTheGame()
    {
        Begin();
        Assert.True(Shop.Get<UIPopup>()!.pausesGame);
        Page.SetActive(false);
        Assert.False(Shop.Get<UIPopup>()!.pausesGame);
    }
}
