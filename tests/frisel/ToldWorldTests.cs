/*
 * Checks that what the Frisel world tells the player agrees with what it holds. The overrides feed
 * the tests inherited from ToldWorldTest, and the tests here look at quest texts and at a visit to
 * the wizard's chest with too little gold.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class ToldWorldTests() : ToldWorldTest("Frisel", typeof(SpecificEvents))
{
    /// <summary>
    /// Maps an achievement to a check that the world offers the means for it, not that it was
    /// earned. The checks are functions, so they look at the scene when called and not when the
    /// table is built.
    /// </summary>
    internal override Dictionary<string, Func<bool>> AchievementsOffTheWay { get; } = new()
    {
        ["TapTap"] = static () => Has<Item>(static thing => thing.ID == Item.ItemID.Mold),
        ["ReachLv12"] = static () => GameData.GetLevelMax() >= 12 && Has<MonsterSpawner>(ComesBack),
        ["DrinkPots"] = static () => Has<UIPotions>(),
        ["Revive"] = static () => Has<UISaveMePopup>(),
        ["RepairShield"] = static () => Has<UIEquipmentPopup>(static gear => gear.btRepairShield != null),
        ["Rest"] = static () => Has<RestTent>(),
        ["Blessed"] = static () => Has<Cutscene>(static scene => scene.hasBoosters),
        ["SecretWall"] = static () => Has<SecretWall>(),
        ["DiscoverFrostwindRiver"] = static () => Has<Panorama>(static view => view.Owner.Name.Contains("FrostwindRiver")),
        // A perfect block takes a cool head: whoever answers the sign at once is too early for it.
        ["TheWall"] = HasANightmareToPractiseOn,
        ["WinFastBattle"] = HasANightmareToPractiseOn,
        ["WinCleanBattle"] = HasANightmareToPractiseOn,
        ["NoShield"] = HasANightmareToPractiseOn,
    };

    protected override string[] HasNoTent => ["TP_SnowTrail"];

    /// <summary>
    /// Both wolves have the same character id, so the name in the status cannot come from the id
    /// alone.
    /// </summary>
    [Fact]
    public void TheBookCallsEachBlackWolfByHisOwnName()
    {
        using var game = PlayedGame.Start("Frisel", inWindow: false);
        Assert.Contains("Murkjaw", StatusOf("29_DefeatMurkjaw"));
        Assert.Contains("Vilemaw", StatusOf("Daily_Vilemaw"));

        // Reads the first step of the quest, which may still be inactive. A quest that is not
        // found fails the test.
        static string StatusOf(string quest) => Scenes.Find(quest, inactiveToo: true)!.Get<Quest>()!.Steps[0].GetStatus();
    }

    [Fact]
    public void WhoHasSpentOrvinsGoldStillGetsHisGoAtTheChestAndNothingElse()
    {
        using var game = new Bookmark("Frisel", "20_OpenTheWizardsChest", "TP_BaseCamp", Level: 7, Gear: 7, Gold: 5).Open();
        var traveller = new Traveller(game, Skill.Average) { Curiosity = 0 };
        // Waits for the fade to end too, so that the key is pressed on a page that is fully there.
        traveller.PlayUntil(static () => Shown.Page == "MagicChestHUD" && !WorldGame.IsFading);
        game.Press(Keyboard.Back);
        game.Until(static () => Shown.IsFree);
        // Leaving the chest must cost nothing: the 5 gold from the bookmark are still there.
        Assert.Equal(5, GameData.Gold);

        traveller.PlayUpTo("21_ClimbTheHighPass");
        // The next quest has to be reached within three minutes, so he cannot have gone off to
        // earn the gold first.
        Assert.InRange(traveller.Diary.Minutes, 0, 3);
    }
}
