/*
 * Checks what a key press reaches when a window is open, and what lies in front afterwards. The
 * tests start a MenuVisit, open popups through UIRoot, Pages or the pause window, then compare
 * Front and the active page with what should be left. Opening and closing take game time, so the
 * waits between the steps are part of the sequence.
 */
using Engine;
using Wyrmbinder;
using static Tests.MenuVisit;

namespace Tests;

public class WayOutTests
{
    [Fact]
    public void EnterAndSpaceCloseWhateverHasNothingElseToPress()
    {
        // One visit serves ten rounds, two keys by five popups, so a window that stays open also
        // spoils the rounds after it.
        using var visit = new MenuVisit();
        foreach (var key in (Keyboard[])[Keyboard.Space, Keyboard.Enter])
        {
            foreach (var name in (string[])["EquipmentPopup", "AchievementsMenu"]) Leave(name, () => UIRoot.Instance.OpenPopup(name));
            foreach (var name in (string[])["StorePopup", "DeedsPopup", "CreditsPopup"]) Leave(name, () => Pages.PushPopup(name));

            void Leave(string name, Action open)
            {
                open();
                visit.Game.Wait(0.8f);
                Assert.Equal(name, Front);
                visit.Game.Press(key);
                visit.Game.Wait(0.8f);
                Assert.True(IsFree, $"{key} does not close the {name}.");
            }
        }
    }

    /// <summary>A window that can also be closed.</summary>
    [Fact]
    public void AMainButtonComesBeforeTheWayOut()
    {
        using var visit = new MenuVisit();
        Pages.PushPopup("OptionsPopup");
        visit.Game.Wait(0.5f);
        var (main, way) = (Shown("btContinue"), Shown("OptionsPopup/animation/btClose"));
        // The states are read inside Hold, while Space is still down, because a released button no
        // longer shows as pressed.
        visit.Game.Hold(Keyboard.Space, () => Assert.Equal((UIButton.StateType.Pressed, UIButton.StateType.Normal), (main.Get<UIButton>()!.State, way.Get<UIButton>()!.State)));
    }

    [Fact]
    public void ThePausesMapIsReachedOverARewardWhichWaitsUntilHeIsBack()
    {
        using var visit = new MenuVisit();
        GameData.UnlockedStageFrisel = true;
        WorldGame.Instance.RewardPopup.PushRewardDatas(new() { rewardType = RewardTypes.Quest, dGoldWon = 30 });
        visit.Game.Wait(1);
        visit.Escape();
        Assert.Equal("PausePopup", Front);
        visit.Tap("MapButton/Sign/Button");
        visit.Game.Wait(1);
        // Front is null although a reward is queued: it holds back while the map page is active
        // and comes with the HUD.
        Assert.Equal((null, "WorldMapPage"), (Front, Pages.ActivePageName));
        visit.Escape();
        visit.Game.Wait(1);
        Assert.Equal(("RewardPage", "WorldHUD"), (Front, Pages.ActivePageName));
    }
}
