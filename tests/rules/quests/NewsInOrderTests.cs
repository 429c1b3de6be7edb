/*
 * Checks that talk, pay and the book with the next errand come in their order when the player
 * opens something else in between. Each test finishes an errand with Block and at once goes to the
 * book, a chest or the code page. It then reads Screen, where a null popup means that nothing
 * covers the page, and takes the held news one by one through Listen, TakeReward and AwaitBook.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What an errand was for, its pay and the next errand are told one after another, whatever the player opens meanwhile.</summary>
public class NewsInOrderTests : StoryTest
{
    static WorldGame Hub => WorldGame.Instance;
    static (string?, string?) Screen => (UIManager.Instance.ActivePageName, UIManager.Instance.FrontPopup?.Owner.Name);

    [Theory, InlineData(true), InlineData(false)]
    public void WhoOpensTheBookRightAfterADeedFirstHearsAndGetsWhatItHasBrought(bool hasTalk)
    {
        // With the second step the book does not open by itself.
        Begin(() => Quest("01_Rope", "Rope",
            [Blocks(), Linger(1), .. hasTalk ? (QuestPart[])[Talk(Jory.Says("Oops."))] : [], Pay(gold: 5), Blocks(2)]));
        CloseBook();
        Block();
        // This falls within the second of Linger, when the deed is done but its talk and pay are
        // still to come.
        Played.Wait(0.4f);
        Played.Tap(Hub.HUD.questButton.Owner);
        if (hasTalk) Listen();
        Played.Until(static () => Root.ThereAreActivePopups2(), within: 5);
        Assert.Equal(("WorldHUD", "RewardPage"), Screen);
        TakeReward();
        AwaitBook();
        // The book opens on the new step with 0 of 2 blocks, not on the one just finished.
        Assert.StartsWith("Rope | Block. | Blocks 0/2", Words(Book));
    }

    [Fact]
    public void WhoReadsOfAnErrandThatWasToComeQuietlyIsToldOfTheNextOne()
    {
        Begin(() =>
        {
            // The flag is meant for the Gate alone. Since the player opens the book himself and
            // reads of it there, the flag must be used up by then, or the Bell would come quietly
            // as well.
            Quest("01_Rope", "Rope", Blocks(), WhenDone(Call(static () => QuestManager.DontShowQuestMenu = true)));
            Quest("02_Gate", "Gate", Blocks());
            Quest("03_Bell", "Bell", Blocks());
        });
        CloseBook();
        // Nothing else is announced as long as this is read.
        Hub.GenericHUD.ShowAchievementNotice(new() { ID = "00_3q" });
        Played.Wait(0.5f);
        Block();
        Played.Tap(Hub.HUD.questButton.Owner);
        CloseBook();
        Block();
        AwaitBook();
        Assert.StartsWith("Bell | Block.", Words(Book));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void WhoGoesToAChestFromThePauseHasOnlyItsPrizesThereAndAllElseAfterwards(bool hasTalk)
    {
        Begin(() =>
        {
            Always(PrizeChests.Orvins(new(0, 0, 12), 180));
            Quest("01_Rope", "Rope", hasTalk ? [Blocks(), Linger(1), Talk(Jory.Says("Oops.")), Pay(gold: 5)] : [Blocks(), Pay(gold: 5)]);
            Quest("02_Gate", "Gate", Blocks());
        });
        CloseBook();
        Played.Wait(2);
        GameData.AddGold(UIMagicChestHUD.OPEN_COST, false, false);
        var gems = GameData.Gems;
        Block();
        Played.Press(Keyboard.Back);
        Played.Wait(0.5f);
        Played.Tap(UIManager.Instance.FrontPopup!.Get<UIPausePopup>()!.orvinChestButton.Owner);
        Played.Wait(5);
        Assert.Equal(("MagicChestHUD", null), Screen);

        Played.Press(Keyboard.Enter);
        TakeReward();
        Played.Wait(2);
        // The purse held just the price of one opening, so 0 gold shows that the errand's 5 are
        // still held back, and the one gem is the chest's own prize. The 5 come after he has left
        // the chest.
        Expect.All((0, gems + 1, ("MagicChestHUD", null)), (GameData.Gold, GameData.Gems, Screen));
        Played.Press(Keyboard.Back);
        if (hasTalk) Listen();
        TakeReward();
        Assert.Equal(5, GameData.Gold);
        AwaitBook();
    }

    [Fact]
    public void NothingComesBetweenHimAndACodeThatHeTypes()
    {
        Begin(() =>
        {
            Quest("01_Rope", "Rope", Blocks(), Linger(1), Talk(Jory.Says("Oops.")), Pay(gold: 5));
            Quest("02_Gate", "Gate", Blocks());
        });
        CloseBook();
        Block();
        (UIArtifactItem.LastCodeArtifact, UISecretCodesMenu.FromStoneHand) = (ArtifactsManager.Instance.GetArtifact(Artifact.ArtifactTypes.EmblemOfTheOak), true);
        UIManager.Instance.GoToPage("SecretCodesMenu");
        // Five seconds are well past the one second of Linger, so the talk has long been due and
        // is being held back. Were it shown, the 7 would not reach the code.
        Played.Wait(5);
        Played.Press(Keyboard.Seven);
        Expect.All(("7", ("SecretCodesMenu", null)), (Scenes.FindFirst<UISecretCodesMenu>()!.CodeText.text, Screen));
        Played.Press(Keyboard.Back);
        Listen();
        TakeReward();
        AwaitBook();
    }
}
