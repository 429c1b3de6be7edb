using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.WorldPlayer;

namespace Tests;

public class FishingTests
{
    static WorldGame Hub => WorldGame.Instance;
    static UIFishingHUD Page => Hub.FishingHUD!;

    static PlayedGame OnTheJetty(string name, out FishingSpot spot, bool inWindow = false)
    {
        var game = PlayedGame.Start("Shore", inWindow);
        Chance.Seed(5);
        spot = Approach(game, name);
        return game;
    }

    /// <summary>He is put before the planks, and walks out on them.</summary>
    static FishingSpot Approach(PlayedGame game, string name)
    {
        game.Until(static () => UIManager.Instance.ActivePageName == "WorldHUD");
        var (spot, hero) = (game.Find(name), Hub.Player.Owner);
        (hero.Position, hero.Rotation) = (spot.PointToWorld(new(0, 0.3f, -9.5f)), spot.Rotation);
        Hub.Cam.Restore(0, bInstantRestore: true);
        game.Wait(1);
        game.TakePicture($"kelmar/{name}");
        game.Hold(Keyboard.W, () => game.Until(() => Vector3.Distance(hero.Position, spot.Position) < 1.8f));
        return spot.Get<FishingSpot>()!;
    }

    static void Begin(PlayedGame game, FishingSpot spot)
    {
        game.Press(Keyboard.Space);
        game.Wait(0.8f);
        if (spot.FishingSpotCost > 0) game.Press(Keyboard.Space);
        game.Until(static () => Page.IsShown());
        game.Wait(0.9f);
    }

    static void Hook(PlayedGame game)
    {
        new Fisher(game).Hook();
        Assert.True(UIFishingHUD.IsFishing);
    }

    static bool Tug(PlayedGame game, bool withFinger = false, string? picture = null)
    {
        var fisher = new Fisher(game);
        for (var looks = 0; Fisher.IsPulling; looks++)
        {
            fisher.Pull(withFinger);
            if (looks == 9 && picture != null) game.TakePictures(picture);
        }
        return Page.IsRewarding;
    }

    static void Collect(PlayedGame game)
    {
        game.Until(static () => Hub.RewardPopup.IsShown());
        for (var presses = 0; Hub.RewardPopup.IsShown(); presses++)
        {
            Assert.InRange(presses, 0, 30);
            game.Wait(0.4f);
            game.Press(Keyboard.Space);
        }
        game.Until(static () => !Page.IsRewarding);
    }

    static void Land(PlayedGame game)
    {
        for (var tries = 0; tries < 6; tries++)
        {
            Hook(game);
            if (!Tug(game)) continue;
            Collect(game);
            return;
        }
        Assert.Fail("Six fish got away.");
    }

    [Theory, Played]
    public void AFishIsCaughtWithKeysAloneAndPaysByItsWeight(bool inWindow)
    {
        using var game = OnTheJetty("Shore_Shallows", out var spot, inWindow);
        GameData.AddGold(50, countForAchievement: false, countForQuest: false);
        var gold = GameData.Gold;
        game.TakePictures("kelmar/jetty");
        Begin(game, spot);
        Assert.Equal((gold - 20, States.FISHING_IDLE), (GameData.Gold, Hub.Player.State));
        var bobber = spot.GetFishingBobber().Owner.Position;
        Assert.Equal(Ocean.Instance!.GetWaterHeightAtLocation(bobber.X, bobber.Z), bobber.Y, 0.001f);
        game.TakePictures("kelmar/waiting");

        Hook(game);
        Assert.True(Tug(game, picture: "kelmar/tug"));
        game.Wait(0.95f);
        game.TakePicture("kelmar/landing");
        game.Wait(1.4f);
        game.TakePicture("kelmar/catch");
        // He sees it first.
        Assert.False(Hub.RewardPopup.Owner.IsActive);
        game.Wait(2.4f);
        game.TakePicture("kelmar/reward");
        var fish = UIFishingHUD.CurrentFish!;
        Assert.EndsWith($" lb {fish.GetFishName()}", Hub.RewardPopup.currentRD!.subTitleText);
        Collect(game);
        var coins = fish.FishRewards[0].FishRewardAmount;
        Assert.Equal(gold - 20 + coins + (int)(fish.FishPounds * coins / 10), GameData.Gold);

        game.Wait(0.6f);
        game.Press(Keyboard.Back);
        game.Until(() => !spot.Enabled);
        Expect.All(("WorldHUD", States.IDLE, "MainCamera"), (UIManager.Instance.ActivePageName, Hub.Player.State, Camera.Main!.Owner.Tag));
        Assert.True(Hub.Cam.InputEnabled);
        Assert.Empty(game.Warnings);
    }

    [Theory, Played]
    public void AFishIsCaughtWithAFingerAlone(bool inWindow)
    {
        using var game = OnTheJetty("Shore_Pond", out var spot, inWindow);
        var sign = Camera.Main!.ToScreen(spot.Owner.Child("FishIcon")!.Position);
        game.Touch(new(sign.X, sign.Y));
        game.Until(static () => Page.PullNowText.IsActive);
        game.Wait(0.25f);
        game.TakePicture("kelmar/bite");
        game.Tap(Page.BobButton.Owner);
        Assert.True(Tug(game, withFinger: true));
        Collect(game);
        Hook(game);
        game.CheckLooks(Page.Owner, "kelmar/page");
    }

    [Fact]
    public void AHookAtTheWrongTimeSaysWhyAndLocksTheButton()
    {
        using var game = OnTheJetty("Shore_Pond", out var spot);
        game.Press(Keyboard.Space);
        game.Until(static () => Page.IsShown());
        game.Wait(0.3f);
        game.Tap(Page.BobButton.Owner);
        Assert.Equal(("Too early!", UIButton.StateType.Disabled), (Page.tfWrongTime.text, Page.BobButton.State));
        game.Until(static () => Page.PullNowText.IsActive);
        Assert.Equal(UIButton.StateType.Normal, Page.BobButton.State);
        game.Wait(spot.FishHookTimeWindow + 0.1f);
        game.Tap(Page.BobButton.Owner);
        Assert.Equal(("Too late!", false), (Page.tfWrongTime.text, UIFishingHUD.IsFishing));
    }

    [Fact]
    public void NeitherRunningNorAPauseTakesTheRodFromHim()
    {
        using var game = OnTheJetty("Shore_Pond", out var spot);
        Begin(game, spot);
        Hook(game);
        game.Press(Keyboard.W);
        game.Press(Keyboard.Back);
        game.Wait(15);
        Expect.All((States.FISHING_HURRY, true, false), (Hub.Player.State, UIFishingHUD.IsFishing, Page.IsRewarding));
    }

    [Fact]
    public void WhoCannotPayDoesNotFish()
    {
        using var game = OnTheJetty("Shore_Deep", out var spot);
        GameData.RemoveGold(GameData.Gold);
        GameData.AddGold(39, countForAchievement: false, countForQuest: false);
        game.Press(Keyboard.Space);
        game.Wait(0.8f);
        game.Press(Keyboard.Space);
        game.Wait(2);
        Expect.All((39, false, true), (GameData.Gold, spot.Enabled, UIManager.Instance.IsPopupInStack("StorePopup")));
    }

    [Fact]
    public void AFishedOutSpotClosesAndFillsAgainAlsoOverARestart()
    {
        using var game = OnTheJetty("Shore_Pond", out var spot);
        Begin(game, spot);
        for (var fish = 0; fish < spot.FishingSpotChances; fish += UIFishingHUD.CurrentFish!.IsJunk ? 0 : 1) Land(game);
        game.Until(static () => DialogsManager.Instance.LineOnScreen?.Owner.Name == "FishingSpotExpired");
        game.Wait(60);

        game.Begin(new HeadlessHost { Folder = game.Folder }, "Shore");
        game.Wait(40);
        spot = game.Find("Shore_Pond").Get<FishingSpot>()!;
        Assert.False(spot.IsInviting);
        game.Until(() => spot.IsInviting, within: 25);
    }

    [Fact]
    public void WhoLeavesRightAfterTheLastFishIsNotToldOfItTheNextTime()
    {
        using var game = OnTheJetty("Shore_Pond", out var spot);
        Begin(game, spot);
        for (var left = spot.FishingSpotChances; left > 1; left--) spot.RemoveChance();
        do Land(game);
        while (UIFishingHUD.CurrentFish!.IsJunk);
        game.Press(Keyboard.Back);
        game.Until(() => !spot.Enabled);
        game.Wait(1);
        Assert.False(spot.IsInviting);

        game.Until(() => spot.IsInviting, within: 150);
        Approach(game, "Shore_Pond");
        Begin(game, spot);
        game.Press(Keyboard.Back);
        game.Until(() => !spot.Enabled);
        Assert.Null(DialogsManager.Instance.LineOnScreen);
    }

    sealed class Supper : Chapter
    {
        protected override void Write()
        {
            var events = new KelmarSpecificEvents();
            Always(new SceneObject("Script") { events });
            Quest("01_Supper", "Supper", Catch("Fish.", 1), At(new Vector3(-7.5f, 1.6f, 14)), WhenDone(Call(events.MakePlayerGoIdle), Call(events.ReactivateAfterFishing)));
            Quest("02_Seconds", "Seconds", Catch("More.", 9), At(new Vector3(-7.5f, 1.6f, 14)));
        }
    }

    [Fact]
    public void AQuestThatHasItsFishEndsTheVisit()
    {
        Scenes.Register("Supper", static () => ShoreYard.With(new(new Supper())));
        using var game = PlayedGame.Start("Supper", inWindow: false);
        Chance.Seed(5);
        // This quest is in no translation.
        Assert.All(game.Errors, static error => Assert.Contains("key", error));
        Dismiss(game, seconds: 6);
        var spot = Approach(game, "Shore_Pond");
        Begin(game, spot);
        Land(game);
        Dismiss(game, seconds: 20);
        Assert.True(!spot.Enabled && QuestManager.Instance.IsActive("02_Seconds"));
        Expect.All(("WorldHUD", "MainCamera", null), (UIManager.Instance.ActivePageName, Camera.Main!.Owner.Tag, spot.CurrentFishObject));

        static void Dismiss(PlayedGame game, float seconds)
        {
            for (var end = game.Played + seconds; game.Played < end; game.Wait(0.4f))
                if (UIRoot.Instance.IsAnyPopupOpen()) game.Press(Keyboard.Space);
        }
    }

    [Fact]
    public void LuckIsKeptWithinBounds()
    {
        using var game = OnTheJetty("Shore_Pond", out var spot);
        Assert.Equal("NN", Draw(90, 3));
        spot.RemoveChance();
        Assert.Equal("JNJNR", Draw(90, 90, 90, 30, 3));
        spot.lastRareTime = TimeManager.time;
        Assert.Equal("NNNNNNNRN", Draw(3, 3, 3, 3, 3, 3, 3, 3, 3));

        string Draw(params float[] rolls) =>
            string.Concat(rolls.Select(spot.ChoosePool).Select(pool => pool == spot.Fishes_Rare ? 'R' : pool == spot.Fishes_Junk ? 'J' : 'N'));
    }

    [Fact]
    public void WhoeverIsFishedUpDoesNotLieOnTheShoreBefore()
    {
        using var game = new Bookmark("Kelmar", "15_FindStickyTar", "TP_PalmCoast").Open();
        game.EnterTheWorld();
        var traveller = new Traveller(game, Skill.Good) { World = "Kelmar", Curiosity = 0 };
        traveller.PlayUntil(static () => Shown.IsFree && Shown.Step != null);
        while (Shown.Step is { Type: not QuestStep.StepType.FISH } step)
        {
            step.Complete();
            traveller.PlayUntil(() => Shown.IsFree && Shown.Step is { } next && next != step);
        }
        var pirate = Scenes.Find("MonsterSpawner(bather)", inactiveToo: true)!;
        Shown.Step!.Complete();
        for (var hasSpoken = false; !hasSpoken || DialogsManager.Instance.IsInDialog; hasSpoken |= DialogsManager.Instance.IsInDialog)
        {
            Assert.False(pirate.IsActive);
            if (DialogsManager.Instance.IsInDialog) game.Press(Keyboard.Enter);
            else game.Frames(1);
        }
        game.Wait(0.5f);
        Assert.True(pirate.IsActive);
    }

    [Theory, Long]
    [InlineData("Shore_Pond", true, 17, 20)]
    [InlineData("Shore_Shallows", true, 12, 20)]
    [InlineData("Shore_Deep", true, 3, 17)]
    [InlineData("Shore_Pond", false, 0, 6)]
    public void AChildLandsMostAtThePondFewerInTheDeepAndLittleByDoingNothing(string name, bool pulls, int least, int most)
    {
        using var game = OnTheJetty(name, out var spot);
        GameData.AddGold(40, countForAchievement: false, countForQuest: false);
        Begin(game, spot);
        var landed = 0;
        for (var i = 0; i < 20; i++)
        {
            Hook(game);
            if (!pulls) game.Until(static () => !UIFishingHUD.IsFishing || Page.IsRewarding, within: 15);
            if (Tug(game)) landed++;
            // The page begins anew before the catch is paid, so the spot never runs dry.
            Page.Owner.SetActive(false);
            Page.Owner.SetActive(true);
        }
        Assert.InRange(landed, least, most);
    }
}
