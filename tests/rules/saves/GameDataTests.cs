/*
 * Checks the player's purse, levels, equipment and health, and who is told when they change. Begin
 * builds a world with a player, a quest and three pages, all recorders held in fields so that
 * tests can read what reached them. GameData is static: changes go in through its methods, and
 * Game.End followed by Play shows what was saved. Later worlds are built without these objects.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class GameDataTests : SavedWorldTest
{
    /// <summary>A page that writes down what it is told.</summary>
    sealed class Page : Component, IPurseDisplay
    {
        public readonly List<string> Told = [];
        public void ShowGold(int won) => Told.Add($"gold {won}");
        public void ShowGems(int won) => Told.Add($"gems {won}");
        public void ShowPotions(int won) => Told.Add($"potions {won}");
        public void ShowExp() => Told.Add("exp");
        /// <summary>
        /// Private and called nowhere in this class, so it has to be found by its name; renaming it
        /// would silence the popup check. The same goes for the two methods of Hero.
        /// </summary>
        void OpenPopup(string name) => Told.Add(name);
    }

    sealed class Hero : Component
    {
        public int Levels;
        void OnLevelUp() => Levels++;
        /// <summary>
        /// Gold counts a hundredfold, so it cannot be mistaken for level-ups, which count one each.
        /// </summary>
        void CollectGold(int amount) => Levels += amount * 100;
    }

    /// <summary>
    /// The page shown, the one on an inactive object and the one on the UI root are kept apart to
    /// show which of them a message reaches.
    /// </summary>
    readonly Page page = new(), hidden = new(), root = new();
    readonly Hero hero = new(), quest = new();
    readonly Character fighter = new();

    void Begin(string world = "Frisel")
    {
        Things.Add(() => new("Player", tag: "Player") { hero, fighter });
        Things.Add(() => new("Ysolde") { new Ysolde() });
        var step = new QuestStep();
        Things.Add(() => new("Quests") { new QuestManager(), new SceneObject("Gold") { new Quest { Steps = [step] }, step, quest } });
        Things.Add(() => new("UI", tag: "UI") { root, new SceneObject("WorldHUD") { page }, new SceneObject("RewardPage", active: false) { hidden } });
        Enter(world);
        // The factories hand out the same component instances each time, so they must not run
        // again when a test enters a second world.
        Things.Clear();
        Frames(1);
        // Without this the quest step would not be running and the recorder beside it would hear
        // of no gold.
        QuestManager.Instance.StartAvailableQuests();
    }

    [Fact]
    public void ThePurseHasABottomAndATop()
    {
        Begin();
        page.Told.Clear();
        GameData.AddGold(99_990, false, false);
        GameData.AddGold(20, true, true);
        Assert.Equal(99_999, GameData.Gold);
        GameData.RemoveGold(99_994);
        GameData.RemoveGold(10);
        GameData.RemoveGold(3);
        Assert.Equal(0, GameData.Gold);
        // Pages hear the amount asked for, not what fitted: 20 though only 9 had room, -10 though
        // only 5 were left. Taking from an empty purse is told as 0.
        Assert.Equal(["gold 99990", "gold 20", "gold -99994", "gold -10", "gold 0"], page.Told);
        GameData.AddGold(0, true, true);
        // Only the 20 coins given with both flags set reached the quest, 20 * 100 = 2000; the
        // first 99 990 did not.
        Assert.Equal((2000, "gold 0"), (quest.Levels, page.Told[^1]));
        Assert.Empty(hidden.Told);
    }

    [Fact]
    public void AGameThatIsOverLeavesNothingBehind()
    {
        Begin();
        GameData.AddGold(50, false, false);
        (GameData.HasCollector, GameData.Potions, GameData.LastGateName) = (true, 7, "TP_Peak");
        Game.End();
        Expect.All((0, false, 0, ""), (GameData.Gold, GameData.HasCollector, GameData.Potions, GameData.LastGateName));
    }

    [Fact]
    public void GemsAreCountedInEveryWorld()
    {
        Begin("Kelmar");
        var had = GameData.Gems;
        GameData.AddGems(7, true);
        GameData.AddGems(5, false);
        GameData.RemoveGems(4, true);
        GameData.RemoveGems(1, false);
        GameData.AddPotions(2);
        GameData.RemovePotions(1);
        // Gems move by 7 + 5 - 4 - 1 = 7, but the counters take only the calls with true: 1 + 7 =
        // 8 found, 4 spent.
        Expect.All((had + 7, 8, 4, 4), (GameData.Gems, GameData.CurrentWorldGemsFounded, GameData.CurrentWorldGemsSpent, GameData.Potions));
        Game.End();
        // Kelmar's counters are read from another world after a restart, so they come from the
        // save. Frisel shows the 1 that a found counter starts with.
        Play("Frisel", () => Expect.All(("8", "4", "1"),
            (GameData.GetGemsFoundedByWorld(WorldType.KELMAR), GameData.GetGemsSpentByWorld(WorldType.KELMAR), GameData.GetGemsFoundedByWorld(WorldType.FRISEL))));
    }

    [Fact]
    public void TheFirstGemsAreGivenOnceBeforeAnyPageIsReady()
    {
        var gift = (int)WyrmbinderDataLoader.Instance.GetConfigValue("Mobile_Gems_Gift");
        Begin();
        Assert.Equal(gift, GameData.Gems);
        // The gift is already in the purse when pages begin to listen, so none may announce it.
        Assert.Empty(page.Told);
        Game.End();
        // A new start in a different world must not give it again.
        Play("Kelmar", () => Assert.Equal(gift, GameData.Gems));
    }

    [Fact]
    public void ALevelIsToldWhenThePlayerHasTimeForIt()
    {
        Begin();
        (GameData.PlayerLevel, GameData.PlayerExp, GameData.PlayerExpNext) = (11, 90, 100);
        // An open reward page holds back the level-up message, though not the level itself.
        Scenes.FindTagged("UI")!.Child("RewardPage")!.SetActive(true);
        GameData.AddExp(30);
        // 90 + 30 passes 100, leaving 20 towards the next level, whose price is looked up under
        // the level after the new one, 13.
        Expect.All((12, 20, (int)WyrmbinderDataLoader.Instance.GetConfigValue("XPNeedToLevelUp13")), (GameData.PlayerLevel, GameData.PlayerExp, GameData.PlayerExpNext));
        Frames(5);
        Assert.Equal(0, hero.Levels);
        Scenes.FindTagged("UI")!.Child("RewardPage")!.SetActive(false);
        Frames(2);
        Assert.Equal((1, "LevelUpPopup"), (hero.Levels, root.Told[^1]));
        Assert.Contains("exp", page.Told);

        Scenes.Find("Ysolde")!.Get<Ysolde>()!.SetControlledByPlayer(true);
        GameData.AddExp(30);
        // While Ysolde is the one being controlled, experience is not added at all.
        Assert.Equal(20, GameData.PlayerExp);
    }

    [Fact]
    public void ThePlayerSeesAtOnceWhetherHeCanPayForBetterEquipment()
    {
        var reminder = new SceneObject("Reminder", active: false);
        Things.Add(() => new("Rules") { new GameplaysManager() });
        Things.Add(() => new("UI", tag: "UI") { new SceneObject("WorldHUD") { new UIWorldHUD { EquipmentReminder = reminder }, reminder } });
        Enter("Frisel");
        Frames(1);
        GameData.PlayerLevel = 5;
        GameData.AddGold(5000, false, false);
        // No frame passes between the change of gold and the check, so the reminder has to react
        // within the call itself.
        Assert.True(reminder.IsActive);
        GameData.RemoveGold(5000);
        Assert.False(reminder.IsActive);
    }

    [Fact]
    public void WhatIsWonIsHeardAndSeen()
    {
        // One second of silence is enough, since the test counts sources that are playing rather
        // than listening to them.
        Sounds.Put("potion_collect", new(Sound.Write(new float[Sound.Rate], 1, false)));
        var sounds = new GameAudioManager { AUDIO_SOURCES = 4, GenericAudioClips = [new("potion_collect")] };
        var text = new SceneObject("ExperienceText") { new SceneObject("Text") { new TextView() } };
        Things.Add(() => new("Senses") { sounds, new Camera(), new EffectsManager { ExperienceText = text } });
        Begin();
        int Playing() => sounds.Owner.Components.Count(c => c is AudioSource { IsPlaying: true });
        GameData.AddPotions(1);
        GameData.AddPotions(1);
        Assert.Equal(2, Playing());
        // Seventy frames outlast the one-second clip, so the next potion finds both sources free
        // and just one plays.
        Frames(70);
        GameData.AddPotions(1);
        Assert.Equal(1, Playing());

        GameData.AddExp(30);
        Assert.StartsWith("+30 ", Scenes.FindFirst<TextView>()!.Text);
        Frames(130);
        // The text is a copy made for the occasion and removes itself within 130 frames, a little
        // over two seconds.
        Assert.Null(Scenes.FindFirst<TextView>());
    }

    [Fact]
    public void NobodyGrowsBeyondTheLastLevel()
    {
        Begin();
        (GameData.PlayerLevel, GameData.PlayerExpNext) = (GameData.GetLevelMax() - 1, 10);
        GameData.AddExp(35);
        GameData.AddExp(35);
        // 35 points would pay for a level of 10 and leave 25, but at the cap the rest is dropped,
        // and the second call changes nothing.
        Expect.All((GameData.GetLevelMax(), 0, true), (GameData.PlayerLevel, GameData.PlayerExp, GameData.HasHitLevelCap()));
    }

    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(1, 0, 0, 8)]
    [InlineData(16, 16, 16, 100)]
    public void EquipmentIsCountedInPercent(int armour, int sword, int shield, int percent)
    {
        Begin("Skae");
        // The last row asks for far more upgrades than there can be and must still give exactly
        // 100.
        for (var i = 0; i < armour; i++) GameData.UpgradeAmor();
        for (var i = 0; i < sword; i++) GameData.UpgradeSword();
        for (var i = 0; i < shield; i++) GameData.UpgradeShield();
        Frames(1);
        // Equipment belongs to one world: upgrades made in Skae leave Kelmar at 0.
        Assert.Equal((percent, 0), (GameData.GetCompletedEquipPercent(WorldType.SKAE), GameData.GetCompletedEquipPercent(WorldType.KELMAR)));
    }

    [Fact]
    public void TheHerosHealthIsSavedOnceHeIsThere()
    {
        Begin();
        // Saving this early must not store a health of zero for a hero who is not ready yet.
        DataManager.SavePlayerData();
        Frames(1);
        var healthy = GameData.CurrentHP;
        Assert.True(healthy > 0);
        fighter.SetHp(31, 120);
        fighter.OnSetShieldEnergy(12, 40);
        GameData.LastGateName = "";
        Game.End();
        Play("Frisel", () => Expect.All((31, 12, "TP_BaseCamp"), (GameData.CurrentHP, GameData.CurrentShieldEnergy, GameData.LastGateName)));
    }

    [Fact]
    public void RarePrizesAreRare()
    {
        Begin();
        Assert.True(GameData.CheckCanWinBigMold());
        // Twelve frames of 1/12 second make a second, so this waits 30 seconds and the next 151,
        // or 181 since the win. The wait needed lies between the two, and winning starts it anew.
        Frames(30 * 12, 1 / 12.0);
        Assert.False(GameData.CheckCanWinBigMold());
        Frames(151 * 12, 1 / 12.0);
        Assert.True(GameData.CheckCanWinBigMold());
        Assert.False(GameData.CheckCanWinBigMold());
    }

    [Theory]
    [InlineData(0.5f, 7, 11)]
    [InlineData(0.2f, 100, 120)]
    [InlineData(0.2f, 101, 122)]
    [InlineData(1, 7, 14)]
    public void TheDoublerRoundsUp(float share, int coins, int result)
    {
        Begin();
        WyrmbinderDataLoader.Instance.SettingsDictionary["Coins_Doubler_Perc"] = share;
        Assert.Equal(coins, GameData.ApplyCoinsMultiplier(coins));
        GameData.ActivateCoinsDoubler();
        // 7 * 1.5 = 10.5 becomes 11 and 101 * 1.2 = 121.2 becomes 122. The row of 100 guards the
        // exact case: 0.2f is slightly above 0.2, so careless rounding up would give 121.
        Assert.Equal(result, GameData.ApplyCoinsMultiplier(coins));
    }
}
