using System.Numerics;
using Engine;
using Wyrmbinder;
using static Tests.MenuVisit;

namespace Tests;

/// <summary>Somebody who presses whatever is on the screen, while the game now and then has something to show him.</summary>
public class RandomPressTests
{
    static readonly string[] screens =
    [
        "StartPage", "WorldMapPage", "BuyWorldPopup", "WorldHUD", "PausePopup", "OptionsPopup", "CreditsPopup", "WarningPopup", "StorePopup",
        "AchievementsMenu", "EquipmentPopup", "NewEquipmentPopup", "SecretCodesMenu", "MagicChestHUD", "ArtifactChestHUD", "QuestMenu",
        "RewardPage", "LevelUpPopup", "FinalRewardPage", "CongratulationsPopup", "GameCompletedPopup", "NoticePopup", "ConfirmPopup",
        "HelpWebPopup", "DeedsPopup",
    ];

    static readonly Action[] surprises =
    [
        OpenKeypad,
        static () => Reward(Artifact.ArtifactTypes.RuneOfFire, experience: GameData.PlayerExpNext),
        static () => UIRoot.Instance.OpenPopup("NewEquipmentPopup"),
        static () => WorldGame.Instance.PushPausePopupIngame(),
        static () => Pages.GoToPage("FinalRewardPage"),
        static () => UIRoot.Instance.OpenPopup("GameCompletedPopup"),
        static () => Pages.PushPopup("CreditsPopup"),
        static () => UIRoot.Instance.OpenPopup("ConfirmPopup")!.Get<UIConfirmPopup>()!.Setup("?", Item.ItemID.Gold, 500, "", "", null),
        static () => AchievementsManager.Instance.UnlockAll(),
    ];

    // What he did last, for whoever has to find out why he is stuck.
    readonly List<string> trail = [];

    [Theory, Long]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void TenMinutesLeaveNoErrorNoLockAndNoPause(int seed)
    {
        using var visit = new MenuVisit(withTitle: true);
        var (game, chance, seen, surprised) = (visit.Game, new Random(seed), new HashSet<string?>(), 0);
        Chance.Seed(seed);
        // Chance may let him wait for the last screen.
        while (game.Host.Now < 600 || (game.Host.Now < 1800 && !seen.IsSupersetOf(screens)))
        {
            if (UIManager.Get() != null)
            {
                seen.UnionWith([Front, Pages.ActivePageName]);
                var now = $"\n{Pages.ActivePageName}/{Front}, input {WorldGame.IfWorld?.Cam.InputEnabled}:";
                if (trail.LastOrDefault()?.StartsWith(now) != true) trail.Add(now);
                if (IsFree && !WorldGame.IsFading && !UIRoot.Instance.IsAnyPopupOpen() && chance.Next(5) == 0)
                    surprises[surprised++ % surprises.Length]();
                Press(game, chance);
                if (chance.Next(150) == 0) FindsHisWayOut(game);
            }
            game.Frames(chance.Next(12));
        }
        FindsHisWayOut(game);
        Assert.Empty(screens.Except(seen));
        Assert.Empty(game.Warnings.Distinct());
    }

    [Fact]
    public void WhatStopsTheGameIsNotLeftBehindAClosedVeil()
    {
        using var visit = new MenuVisit();
        visit.Game.Wait(1);
        Pages.PushPopup("StorePopup");
        UIRoot.Instance.FadeToBlack(0.2f);
        visit.Game.Until(static () => !WorldGame.IsFading, within: 1);
        visit.Game.Press(Keyboard.Back);
        visit.Game.Until(static () => Front == null && WorldGame.IsFading, within: 2);
    }

    [Fact]
    public void TheQuestBookDoesNotOpenOverTheStore()
    {
        using var visit = new MenuVisit();
        UIWorldMapPage.IsFading = true;
        UIRoot.Instance.OpenPopup("QuestMenu");
        visit.Game.Wait(0.3f);
        Pages.PushPopup("StorePopup");
        UIWorldMapPage.IsFading = false;
        visit.Game.Wait(0.5f);
        Assert.Equal("StorePopup", Front);
        visit.Escape();
        visit.Game.Until(static () => Front == "QuestMenu", within: 2);
        visit.Escape();
        visit.Game.Until(static () => IsFree, within: 2);
    }

    void Press(PlayedGame game, Random chance)
    {
        var anywhere = new Vector2(chance.Next(Engine.Screen.Width), chance.Next(Engine.Screen.Height));
        switch (chance.Next(100))
        {
            case < 78: TouchButton(game, chance); break;
            case < 82: game.Drag(anywhere, anywhere + new Vector2(0, chance.Next(-200, 200))); break;
            case < 85: game.Press(Keyboard.Enter); break;
            case < 92 when !WouldQuit: game.Press(Keyboard.Back); break;
            case < 95:
                game.Host.Input.MoveMouse(anywhere);
                game.Host.Input.TurnWheel(chance.Next(-5, 6));
                break;
            case < 99:
                Own(chance.Next(60));
                GameData.AddGold(chance.Next(900) - GameData.Gold, false, false);
                break;
            default:
                ((HeadlessHost)game.Host).Focus = false;
                game.Frames(3);
                ((HeadlessHost)game.Host).Focus = true;
                break;
        }
    }

    void TouchButton(PlayedGame game, Random chance)
    {
        // What lies behind a popup is tried too.
        var layer = Pages.FrontPopup is { } popup && chance.Next(8) > 0 ? popup.Owner : UIRoot.Instance.Owner;
        if (layer.GetAllBelow<UIButton>() is not { Count: > 0 } buttons) return;
        var button = buttons[chance.Next(buttons.Count)].Owner;
        // Too many new beginnings would leave no time for the rest.
        if (button.Name is "QuitButton" or "btYes" or "ClearButton" && chance.Next(5) > 0) return;
        trail[^1] += " " + button.Name;
        var at = Pages.UICamera!.ToScreen(button.Position).AsVector2();
        for (var clicks = chance.Next(5) == 0 ? 2 : 1; clicks > 0; clicks--) game.Drag(at, at, seconds: 0.03f);
    }

    static bool WouldQuit => Front == null && (Pages.ActivePageName == "StartPage" || (Map.IsShown() && !Map.btClose.IsShown()));

    /// <summary>With Enter and Escape alone.</summary>
    void FindsHisWayOut(PlayedGame game)
    {
        for (var tries = 0; tries < 40; tries++)
        {
            game.Wait(0.5f);
            if (UIManager.Get() == null || WorldGame.IsFading) continue;
            if (IsFree && !UIRoot.Instance.IsAnyPopupOpen() && UIArtifactCollectedMenu.Shown == null) return;
            var wantsEnter = WouldQuit || Front is "RewardPage" || (Front == null && Pages.ActivePageName == "FinalRewardPage");
            var isBare = Front == null && Pages.ActivePageName == "WorldHUD" && UIArtifactCollectedMenu.Shown == null;
            // A pause would mend what he is looking for.
            if (!isBare) game.Press(wantsEnter ? Keyboard.Enter : Keyboard.Back);
        }
        var (hub, clock) = (WorldGame.Instance, TimeManager.Instance.MasterSource!);
        Assert.Fail($"At {game.Host.Now:0} s he is stuck on {Pages.ActivePageName} (after {Pages.PreviousPageName}) below \"{Front}\": input {hub.Cam.InputEnabled}, "
            + $"paused {clock.IsPaused}, buttons {hub.HUD.ButtonsAnchor!.IsActive}, run {hub.HUD.RunButton.IsShown()}, popups {UIRoot.Instance.IsAnyPopupOpen()}."
            + string.Concat(trail.TakeLast(40)));
    }

    static void OpenKeypad()
    {
        UIArtifactItem.LastCodeArtifact = ArtifactsManager.Instance.GetArtifact(Artifact.ArtifactTypes.EmblemOfTheCastle);
        Pages.GoToPage("SecretCodesMenu");
    }

    static void Reward(Artifact.ArtifactTypes piece, int experience)
    {
        ArtifactsManager.Instance.EnableArtifacts();
        WorldGame.Instance.RewardPopup.PushRewardDatas(new()
        {
            rewardType = RewardTypes.Quest, eArtifactWon = piece, dGoldWon = 50, dGemsWon = 1, dPotionsWon = 1, dXpWon = experience, subTitleText = "A deed",
        });
    }
}
