/*
 * Plays the game without a window and checks what the magic chest and the ancient chest take and
 * give. The constructor starts a fresh game for each test case and turns the artifacts on. Some
 * tests open a chest, through Approach or straight from code, and then look at the purse, the
 * camera, the models and the static flags. The tests of luck seed Chance and draw prizes directly,
 * so their limits are checked on one seeded run.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Artifact;

namespace Tests;

/// <summary>The wizard's chest and the ancient one.</summary>
public sealed class PrizeChestTests : IDisposable
{
    const string Magic = "OrvinMagicChest", Ancient = "ArtifactsChest";

    readonly PlayedGame game = PlayedGame.Start("Prizes", inWindow: false);

    public PrizeChestTests()
    {
        game.Wait(1);
        ArtifactsManager.Instance.EnableArtifacts();
    }

    public void Dispose() => game.Dispose();

    static WorldGame Hub => WorldGame.Instance;
    static (int Gold, int Gems, int Pieces) Owned =>
        (GameData.Gold, GameData.Gems, ArtifactsManager.Instance.GetArtifact(ArtifactTypes.AmuletOfLife)!.Data.ArtifactTotalExp);

    /// <summary>The first prizes are known: a gem, and a piece of the amulet of life.</summary>
    [Theory, MemberData(nameof(Moments))]
    public void HePaysOnceAndHasHisPrizeWheneverTheWorldEnds(string chest, float after)
    {
        GameData.AddGold(200, false, false);
        Approach(chest);
        var open = game.Find("btOpen");
        game.Tap(open);
        game.Tap(open);
        game.Wait(after);
        // The world is torn down 0, 0.7, 1.1 or 3 seconds after the taps, so payment and prize
        // must not depend on the opening being shown to its end.
        Scenes.Load("Prizes");
        game.Wait(3);
        // The magic chest takes 70 gold and adds a gem: 200 - 70 = 130 and 10 + 1 = 11. The
        // ancient one takes 5 of the 10 gems, adds a piece and leaves the gold alone. A second
        // payment for the second tap would show here.
        Assert.Equal(chest == Magic ? (130, 11, 0) : (200, 5, 1), Owned);
        // These flags are static and outlive the scene, so one left standing would claim in the
        // new world that a chest is still opening.
        Assert.False(OrvinMagicChest.Opening || UIMagicChestHUD.rewarding || ArtifactsChest.Opening || UIArtifactChestHUD.rewarding);
    }

    public static MatrixTheoryData<string, float> Moments => new([Magic, Ancient], [0, 0.7f, 1.1f, 3]);

    [Theory]
    [InlineData(Magic)]
    [InlineData(Ancient)]
    public void WithoutMoneyNothingOpensAndEscapeLeadsBack(string chest)
    {
        // Both purses are one short: 4 gems where the ancient chest takes 5, and 69 gold where the
        // magic chest takes 70.
        GameData.RemoveGems(GameData.Gems - 4, false);
        GameData.AddGold(69, false, false);
        Approach(chest);
        game.Press(Keyboard.Enter);
        UIManager.Instance.RemovePopupFromStack("StorePopup");
        game.Wait(2);
        Assert.Equal((69, 4, 0), Owned);
        game.Press(Keyboard.Back);
        game.Wait(2);
        EquipmentTests.AssertTheWorldIsHis();
        Assert.InRange(Vector3.Distance(Camera.Main!.Owner.Position, Hub.PlayerTransform.Position), 4, 7);
    }

    [Fact]
    public void FromAfarTheHeroStaysWhereHeIs()
    {
        var (chest, far) = (Scenes.FindFirst<OrvinMagicChest>()!, new Vector3(60, 0, -60));
        Hub.PlayerTransform.Position = far;
        game.Wait(1.5f);
        var model = chest.Owner.Child("treasure_chest_model")!;
        Assert.False(model.IsActive);
        (OrvinMagicChest.DontMovePlayer, chest.DontCull) = (true, true);
        chest.EnableGFX();
        chest.EnableMagicChest();
        game.Wait(2);
        Assert.True(model.IsActive && Vector3.Distance(Camera.Main!.Owner.Position, chest.Owner.Position) < 6);
        game.Press(Keyboard.Back);
        game.Wait(3);
        Assert.True(!model.IsActive && Vector3.Distance(Hub.PlayerTransform.Position, far) < 0.3f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NobodyIsSeenBeforeTheChest(bool isOutOfThePause)
    {
        var (chest, companion) = (Scenes.FindFirst<OrvinMagicChest>()!, Hub.YsoldeNPC!.Owner);
        SceneObject[] both = [Hub.PlayerTransform, companion];
        both[0].Position = chest.Owner.PointToWorld(new(-0.4f, 0, 2));
        OrvinMagicChest.DontMovePlayer = isOutOfThePause;
        chest.EnableMagicChest();
        game.Wait(5);
        // Whoever is hidden passes wherever he stands. One who is seen must be outside the box
        // before the chest, measured along the chest's own axes; the hero was put inside it, at x
        // -0.4 and z 2.
        foreach (var who in both.Where(IsSeen))
            Assert.False(chest.Owner.PointToLocal(who.Position) is { X: > -1.5f and < 1.2f, Z: > 0 }, $"{who.Name} is in the way.");

        game.Press(Keyboard.Back);
        game.Wait(2);
        Assert.True(both.All(IsSeen) && !companion.Get<Follower>()!.StayStill);

        static bool IsSeen(SceneObject who) => who.GetBelow<Animator>()!.Get<ModelView>()!.Enabled;
    }

    [Fact]
    public void TheBestNeverFollowsAGoodPrizeAndBadLuckEnds()
    {
        Chance.Seed(1);
        var luck = new MagicChestLuck();
        var tiers = string.Concat(Enumerable.Range(0, 5000).Select(_ => luck.Draw().Text switch
        {
            "incredible" => 'A', "congratulations" => 'B', "lucky" => 'C', "nice" => 'd', _ => '-',
        }));
        Assert.StartsWith("C", tiers);
        Assert.Equal(5, tiers.Distinct().Count());
        // No A or B comes right after A, B or C, no six draws in a row lack all three, and after C
        // or d at most three dashes follow. So CC passes and CA fails, and C---- fails while A----
        // is allowed.
        Assert.DoesNotMatch("[ABC][AB]|[d-]{6}|[Cd]-{4}", tiers);
    }

    [Fact]
    public void WhoHasNothingLeftToLearnStillGetsSomethingForHisGoldButDoesNotLiveOnIt()
    {
        GameData.PlayerLevel = GameData.GetLevelMax();
        GameData.ActivateCoinsDoubler();
        Chance.Seed(1);
        var luck = new MagicChestLuck();
        var prizes = Enumerable.Range(0, 20000).Select(_ => luck.Draw()).ToArray();
        Assert.All(prizes, static prize => Assert.True(prize.Xp == 0 && prize.Coins + prize.Gems + prize.Potions > 0));
        var paid = UIMagicChestHUD.OPEN_COST - prizes.Average(static prize => GameData.ApplyCoinsMultiplier(prize.Coins));
        // Net gold per opening over gems per opening is what a gem costs at the chest; the pack's
        // price over its quantity turns that into the shop's measure. With invented figures, 50
        // gold for 0.5 gems is 100 a gem, and a pack of 1000 for 10 makes it 100 / 1000 * 10 = 1.
        var shop = WyrmbinderDataLoader.Instance.InappDataDictionary["purchase_coins_3"];
        // Luck makes a difference of some hundredths.
        Assert.InRange(paid / prizes.Average(static prize => prize.Gems) / shop.quantity * shop.price, 0.9, 1.1);
    }

    [Theory]
    [InlineData(0, 100, 100)]
    [InlineData(10, 60, 80)]
    [InlineData(19, 0, 0)]
    public void TheAncientChestGivesFewerPiecesToWhoeverHasManyButAlwaysSomething(int whole, int leastPieces, int mostPieces)
    {
        var artifacts = ArtifactsManager.Instance;
        var all = Enum.GetValues<ArtifactCategories>().SelectMany(artifacts.GetArtifactsByCategory);
        foreach (var artifact in all.Take(whole)) artifact.Data.ArtifactTotalExp = 40;
        Chance.Seed(1);
        // The lookup draws all hundred at once and yields an empty group for a missing key, so 19
        // whole artifacts count as 0 pieces, and a run of nothing but pieces passes the check on
        // the other prizes.
        var prizes = Enumerable.Range(0, 100).Select(static _ => UIArtifactChestHUD.Draw()).ToLookup(static prize => prize.Piece != ArtifactTypes.None);
        Assert.InRange(prizes[true].Count(), leastPieces, mostPieces);
        Assert.All(prizes[false], static prize => Assert.True(prize is { Coins: >= 80 and <= 160, Potions: 1 }));

        DataManager.SetGenericData("ArtifactsEnabled", false);
        Assert.True(UIArtifactChestHUD.Draw().Coins > 0);
    }

    void Approach(string chest)
    {
        var at = Camera.Main!.ToScreen(game.Find(chest).PointToWorld(new(0, 0.6f, 0)));
        game.Touch(new(at.X, at.Y));
        game.Wait(2);
    }
}
