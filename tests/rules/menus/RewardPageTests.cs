using Engine;
using Wyrmbinder;
using static Wyrmbinder.Artifact;

namespace Tests;

public class RewardPageTests : MenuTest
{
    const string Circles = "RewardPage/AnimatedObj/";

    UIRewardPage Page => WorldGame.Instance.RewardPopup;

    public RewardPageTests()
    {
        Pages.Add(static () => Content.EquipmentPage.Create());
        Things.Add(() => new("Jory", tag: "Player") { new Mover(), new WorldPlayer(), new LogicsManager() });
        Things.Add(() => new("Camera", tag: "MainCamera") { new Camera(), new CameraManager(), new WorldCamera() });
        Enter("Frisel");
        Frames(1);
        Rules.OnChangeGameplay(GameplaysManager.GameplayTypes.OpenWorld);
        Seconds(3.5f);
    }

    void Win(int gold = 0, int gems = 0, int potions = 0, int xp = 0, RewardTypes type = RewardTypes.Quest, ArtifactTypes piece = ArtifactTypes.None) =>
        Page.PushRewardDatas(new() { rewardType = type, eArtifactWon = piece, dGoldWon = gold, dGemsWon = gems, dPotionsWon = potions, dXpWon = xp });

    /// <summary>The amounts on the page, from the left.</summary>
    string Shown => string.Join(' ', Page.Owner.GetAllBelow<UIRewardElement>().OrderBy(c => c.Owner.LocalPosition.X).Select(c => $"{c.Owner.Name}:{c.tfNumber!.text}"));

    void LookAway()
    {
        Host.Focus = false;
        Seconds(1);
        Host.Focus = true;
        Seconds(1);
    }

    void Take(string circle) => Tap(Circles + circle + "/CollectButton");

    [Fact]
    public void EnterAndSpaceTakeOneCircleAfterAnotherUnlessSomethingLiesOverThem()
    {
        Win(gold: 30, xp: 5);
        Seconds(1);
        Press(Keyboard.Enter);
        Assert.Equal((30, 0), (GameData.Gold, GameData.PlayerExp));
        Manager.PushPopup("PausePopup");
        Seconds(0.6f);
        Press(Keyboard.Space);
        Assert.Equal((false, 0), (Manager.IsPopupInStack("PausePopup"), GameData.PlayerExp));
        Seconds(0.6f);
        Press(Keyboard.Space);
        Assert.Equal(5, GameData.PlayerExp);
    }

    [Fact]
    public void ANumberBumpsWhileItCounts()
    {
        Win(gold: 30);
        Seconds(0.5f);
        Page.AddGoldIncrease(500, 0);
        Seconds(1.5f);
        var number = Page.goldElement!.tfNumber!.Owner.Child("_text")!;
        var heights = new List<float>();
        for (var frame = 0; frame < 30; frame++, Frames(1)) heights.Add(number.LocalPosition.Y);
        Assert.True(heights.Max() - heights.Min() > 0.03f);
    }

    [Fact]
    public void ItIsOverWhenEverythingIsTaken()
    {
        Win(gold: 30, gems: 2, xp: 5);
        Seconds(0.5f);
        Assert.Equal("Gems:2 Gold:30 XP:5", Shown);
        Take("Gold");
        Take("Gold");
        Take("Gems");
        Seconds(3);
        Assert.True(Root.IsActive("RewardPage"));
        Take("XP");
        Seconds(3);
        Assert.False(Root.IsAnyPopupOpen());
        Expect.All((30, 5, 0), (GameData.Gold, GameData.PlayerExp, Page.rewardDatas.Count));
    }

    [Fact]
    public void ABonusIsCountedOntoTheAmount()
    {
        GameData.HasCoinsDoubler = true;
        var whole = GameData.ApplyCoinsMultiplier(20);
        Assert.True(whole > 20);
        Win(gold: 20);
        Seconds(0.2f);
        Assert.Equal("Gold:20", Shown);
        Seconds(1.4f + (whole - 20) * UIRewardPage.REWARD_INCREASE_SPEED);
        Assert.Equal($"Gold:{whole}", Shown);
        Seconds(1);
        Take("Gold");
        Assert.Equal(whole, GameData.Gold);
    }

    [Theory]
    [InlineData(0.2f)] // before the bonus is shown
    [InlineData(0.6f)] // on the bonus
    [InlineData(1.5f)] // while it is counted
    public void AnEarlyTapHandsOutTheWholeAmount(float after)
    {
        GameData.HasCoinsDoubler = true;
        Win(gold: 200);
        Seconds(after);
        Take("Gold");
        Seconds(6);
        Assert.Equal(GameData.ApplyCoinsMultiplier(200), GameData.Gold);
        Assert.False(Root.IsAnyPopupOpen());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APauseTakesNothingAway(bool whileCounting)
    {
        GameData.HasCoinsDoubler = true;
        Win(gold: 100, gems: 3);
        Seconds(whileCounting ? 1.5f : 6);
        Take("Gems");
        var gems = GameData.Gems;
        LookAway();
        Assert.Equal("PausePopup", Manager.FrontPopup?.Owner.Name);
        Tap("PausePopup/animation/Stuff/btClose");
        Seconds(6);
        Assert.Equal($"Gold:{GameData.ApplyCoinsMultiplier(100)}", Shown);
        Take("Gold");
        Seconds(3);
        Expect.All((GameData.ApplyCoinsMultiplier(100), gems, false), (GameData.Gold, GameData.Gems, Root.IsAnyPopupOpen()));
    }

    [Fact]
    public void ThrownOutItComesBack()
    {
        Win(gold: 7);
        Win(gems: 1);
        Seconds(0.5f);
        Root.CloseActivePopupOnPause();
        Seconds(1);
        Take("Gold");
        Seconds(3);
        Assert.Equal("Gems:1", Shown);
        Take("Gems");
        Seconds(3);
        Assert.Equal((7, false), (GameData.Gold, Root.IsAnyPopupOpen()));
    }

    [Fact]
    public void OpenedForNothingItComplainsAndGoes()
    {
        Root.OpenPopup("RewardPage");
        Seconds(1);
        Assert.False(Root.IsAnyPopupOpen());
        Assert.Single(Errors);
        Errors.Clear();
    }

    [Fact]
    public void EachOfSeveralRewardsHasItsOwnBonus()
    {
        GameData.HasCoinsDoubler = true;
        // Both wait for it to open.
        Page.Get<UIAnimatedPopup>()!.Delay = 0.1f;
        Win(gold: 10);
        Win(gold: 20, xp: 3, type: RewardTypes.Fight);
        Seconds(4);
        // The fight comes first.
        Assert.Equal($"Gold:{GameData.ApplyCoinsMultiplier(20)} XP:3", Shown);
        Take("Gold");
        Take("XP");
        Seconds(6);
        Assert.Equal($"Gold:{GameData.ApplyCoinsMultiplier(10)}", Shown);
    }

    [Theory]
    [InlineData(ArtifactTypes.AmuletOfGold, RewardTypes.Fight, 5, 0)]
    [InlineData(ArtifactTypes.AmuletOfTheExplorer, RewardTypes.Fight, 5, 3)]
    [InlineData(ArtifactTypes.AmuletOfTheExplorer, RewardTypes.Quest, 0, 0)]
    public void AmuletsAddToWhatAFightHasBroughtBeforeItWasDoubled(ArtifactTypes type, RewardTypes source, int moreGold, int moreXp)
    {
        var amulet = ArtifactsManager.Instance.GetArtifact(type)!;
        (amulet.Data.ArtifactLevel, amulet.ArtifactEnabled, GameData.HasCoinsDoubler) = (1, true, true);
        Win(gold: 41, xp: 30, type: source);
        // What is won after it changes nothing.
        Win(gems: 1, type: RewardTypes.Fishing);
        Seconds(4);
        var (gold, xp) = (GameData.ApplyCoinsMultiplier(41) + moreGold, 30 + moreXp);
        Assert.Equal($"Gold:{gold} XP:{xp}", Shown);
        Take("Gold");
        Take("XP");
        Assert.Equal((gold, xp), (GameData.Gold, GameData.PlayerExp));
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    [InlineData(false, 1)]
    public void WhoLeavesIsPaidAllOnceHeIsBack(bool byThePause, float untilItOpens)
    {
        GameData.HasCoinsDoubler = true;
        var (gems, gold) = (GameData.Gems, GameData.ApplyCoinsMultiplier(30) + GameData.ApplyCoinsMultiplier(7));
        Page.Owner.Get<UIAnimatedPopup>()!.Delay = untilItOpens;
        Win(gold: 30, gems: 2, xp: 65, type: RewardTypes.Fight);
        Win(gold: 7, piece: ArtifactTypes.RuneOfFire);
        Seconds(0.4f);
        if (untilItOpens == 0) Take("Gems");
        if (byThePause)
        {
            LookAway();
            Tap("PausePopup/animation/Stuff/QuitButton");
            Seconds(2);
            Assert.Equal("loading", Scenes.Current);
        }
        Game.End();
        Enter("Frisel");
        Frames(1);
        Rules.OnChangeGameplay(GameplaysManager.GameplayTypes.OpenWorld);
        Frames(3);
        Expect.All((gold, gems + 2, 2, 5), (GameData.Gold, GameData.Gems, GameData.PlayerLevel, GameData.PlayerExp));
        Assert.Equal(1, ArtifactsManager.Instance.GetArtifact(ArtifactTypes.RuneOfFire)!.Data.ArtifactTotalExp);
    }

    [Fact]
    public void NobodyIsPromisedExperienceThatWouldBeLostOnHim()
    {
        (GameData.PlayerLevel, GameData.PlayerExpNext) = (GameData.GetLevelMax() - 1, 10);
        Win(gold: 1, xp: 10, type: RewardTypes.Fight);
        Win(gold: 2, xp: 7);
        Seconds(0.5f);
        Take("Gold");
        Take("XP");
        Seconds(3);
        Assert.Equal((true, "Gold:2"), (GameData.HasHitLevelCap(), Shown));
    }

    [Fact]
    public void ANewLevelIsCelebratedOnceTheRewardIsTaken()
    {
        var (hero, camera) = (WorldGame.Instance.Player, WorldGame.Instance.Cam);
        Win(gold: 5, xp: 60, type: RewardTypes.Fight);
        Seconds(0.5f);
        Take("XP");
        // A page that is only covered is not over.
        for (var i = 0; i < 2; i++)
        {
            PressEscape();
            Seconds(0.5f);
            Assert.Equal("PausePopup", Manager.FrontPopup?.Owner.Name);
            PressEscape();
        }
        Seconds(0.5f);
        Take("Gold");
        Seconds(1.3f);
        PressEscape();
        Expect.All(("LevelUpPopup", "2", WorldPlayer.States.RAISE_SWORD), (Manager.FrontPopup?.Owner.Name, WorldGame.Instance.LevelUpPopup!.tfLevel!.text, hero.State));
        Seconds(2.5f);
        Assert.Equal("EquipmentPopup", Manager.FrontPopup?.Owner.Name);
        PressEscape();
        Seconds(0.5f);
        Expect.All((false, true, true), (Root.IsAnyPopupOpen(), camera.InputEnabled, UILevelUpPopup.CanShowPausePopup));
        Assert.DoesNotContain(Warnings, warning => warning.Contains("Popup"));
    }

    [Fact]
    public void FourCirclesLieWhereTheyBelongAfterFewer()
    {
        Win(gold: 1);
        Win(gold: 1, gems: 2, potions: 3, xp: 4);
        Seconds(0.5f);
        Take("Gold");
        Seconds(2);
        Assert.Equal("Gems:2 Gold:1 XP:4 Potions:3", Shown);
        Assert.True(Page.goldElement!.Owner.LocalPosition.X < -1);
    }

    [Fact]
    public void APieceAloneLiesInTheMiddle()
    {
        var piece = ArtifactsManager.Instance.GetArtifact(ArtifactTypes.RuneOfFire)!.Data;
        Win(xp: 9, type: RewardTypes.Treasure, piece: ArtifactTypes.RuneOfFire);
        Seconds(0.5f);
        Assert.Equal(new(0, 0.43f, 0), Page.artifactElement!.Owner.LocalPosition);
        Take("Artifact");
        Seconds(3);
        Expect.All((1, 0, false), (piece.ArtifactTotalExp, GameData.PlayerExp, Root.IsAnyPopupOpen()));
    }
}
