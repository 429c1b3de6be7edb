/*
 * Plays the fights of the valley from the meeting to the reward and checks what they leave behind
 * in the open world. A test may hand Begin a function that rebuilds the scene roots before play
 * starts; afterwards it looks up a spawner and changes it before Meet, because the battle is set
 * up from it then. Meet, Win, Surrender and TakeReward are helpers that are not declared in this
 * class, and they drive the fight in that order. Battle and Rules are read between those steps,
 * since they describe the fight that was met last.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Artifact;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MonsterSpawner;

namespace Tests;

/// <summary>What a story can make of a battle and what follows it, tried on the fights of the valley.</summary>
public class BattleFlowTests : BattlesInTheValleyTest
{
    /// <summary>
    /// Searches inactive objects as well, because a battle can be switched off until its spawner is
    /// met. A spawner with no battle below it gives null, which fails at the first use.
    /// </summary>
    static BattleData BattleOf(MonsterSpawner spawner) => spawner.Owner.GetBelow<BattleData>(inactiveToo: true)!;

    [Fact]
    public void SpawnersShareABattleAndEachKeepsItsBeast()
    {
        Begin(world =>
        {
            // The second spawner is built as a roaming duel at the golem's place, so the golem has
            // to go before the two stand on the same spot.
            var (first, second) = (Spawner("first", world), HungryWolf.Duel.Roaming("first", Spawner("golem", world).Owner.Position).Get<MonsterSpawner>()!);
            Spawner("golem", world).Owner.DestroyNow();
            second.Owner.Name = "MonsterSpawner(second)";
            second.Owner.SetParent(first.Owner.Parent);
            var (shared, spare) = (BattleOf(first), BattleOf(second));
            // Both beasts are moved under their spawners before the spare battle is destroyed;
            // otherwise the second beast would be destroyed along with it.
            shared.mainBeastGO!.SetParent(first.Owner);
            spare.mainBeastGO!.SetParent(second.Owner);
            spare.Owner.DestroyNow();
            // With the beast cleared here, the later check on mainBeastGO passes only if meeting a
            // spawner puts that spawner's beast into the shared battle.
            shared.mainBeastGO = null;
            shared.Owner.SetActive(false);
            first.battlePrefab = second.battlePrefab = shared.Owner;
            return world;
        });
        // Using the shared battle for the second beast and giving up leaves it in a used state.
        // The loop then starts with the first spawner, so a beast left over from this meeting
        // would be noticed.
        Meet("second");
        Surrender();
        foreach (var fight in (string[])["first", "second"])
        {
            Meet(fight);
            Assert.Same(BeastOf(fight).Owner, Battle.mainBeastGO);
            Win();
            Assert.Contains("death", BeastOf(fight).CurrentMove!.name);
            TakeReward();
            Assert.False(BeastOf(fight).Owner.IsActive);
            AssertIsFree();
        }
    }

    [Theory]
    [InlineData(0, SpawnDifficulty.medium, 0.7f)]
    [InlineData(1, SpawnDifficulty.easy, 0.85f * 0.75f)]
    [InlineData(2, SpawnDifficulty.hard, 1.56f)]
    public void AChiefIsAsStrongAsHisBandHoweverManyAreDrawn(int minions, SpawnDifficulty difficulty, float share)
    {
        // Setting the least and greatest number of minions to the same value takes chance out of
        // the draw. The chief's health must be the first slice's health times the share, within 1:
        // for one minion on easy that is 0.85 * 0.75 = 0.6375, so 1000 would give about 638.
        Begin();
        var spawner = Spawner("goblins");
        (spawner.minMinions, spawner.maxMinions, spawner.difficulty) = (minions, minions, difficulty);
        Meet("goblins");
        Assert.Equal(Battle.slices[0].beastMaxHealth * share, BeastOf("goblins").HpMax, 1f);
        Assert.Equal(minions, Battle.Owner.GetAllBelow<MinionFightLogic>().Count);
    }

    [Fact]
    public void APopupThatWaitsDoesNotKeepTheBattlePageAway()
    {
        Begin();
        // The delay of 60 is far longer than the test plays, so the pushed reward is still waiting
        // when the battle starts and the HUD must open regardless.
        Hub.RewardPopup.Get<UIAnimatedPopup>()!.Delay = 60;
        Hub.RewardPopup.PushRewardDatas(new() { rewardType = RewardTypes.Fight, dGoldWon = 5 });
        Meet("first");
        Assert.True(Hub.BattleHUD.Owner.IsActive);
    }

    [Fact]
    public void BlessingsThatAreSkippedEarlyWaitForTheCutsceneAlsoInARematch()
    {
        Begin();
        Meet("frisel");
        // Giving up makes the next meeting a rematch, the case in which the cutscene must still be
        // respected.
        Surrender();
        // Tries the eight directions from 0 to 315 degrees in steps of 45 and needs just one from
        // which the run at the spawner succeeds.
        Assert.Contains(Enumerable.Range(0, 8), side => RunAt("frisel", side * 45));
        // The skip arrives while the cutscene is playing. The mode may not change at once; it
        // turns to Fight after the cutscene has ended.
        Rules.Owner.Send(Messages.OnBoosterSkip);
        Assert.Equal(GameplayTypes.Cutscene, Mode);
        Until(() => !CutscenesManager.Instance.InCutscene(), within: 30);
        Assert.Equal(GameplayTypes.Fight, Mode);
    }

    [Fact]
    public void AVictoryOpensAQuestBringsTheCompanionBackAndIsTalkedAbout()
    {
        var (quest, line, companion) = (new Quest { IsLocked = true }, new Dialog(), new Wyrmbinder.Ysolde());
        Begin(world =>
        {
            // The quest hangs on the cutscene that ends the last slice, so winning the battle
            // unlocks it. The dialog belongs to the spawner and is marked as delayed.
            var spawner = Spawner("first", world);
            (spawner.DialogAfterReward, spawner.DelayedDialog, BattleOf(spawner).slices[^1].endSliceCutscene!.activateQuestAtEnd) = (line, true, quest);
            return [new("Quest") { quest }, new("Dialogs") { new DialogsManager(), new SceneObject("line") { line } }, new("Ysolde") { companion }, .. world];
        });
        Meet("first");
        Assert.False(companion.Owner.IsActive);
        Win();
        Assert.False(quest.IsLocked);
        Assert.True(companion.Owner.IsActive);
        Assert.InRange(Vector3.Distance(companion.Owner.Position, Hero.Owner.Position), 1.5f, 5);
        // Five seconds without a dialog show that the delayed line waits for the reward to be
        // taken and not for time to pass.
        Seconds(5);
        Assert.False(DialogsManager.Instance.IsInDialog);
        TakeReward();
        Assert.Same(line, DialogsManager.Instance.CurrentDialog);
    }

    [Theory]
    [InlineData(false, 0, ArtifactTypes.None, true)]
    [InlineData(true, 0, ArtifactTypes.AmuletOfLife, true)]
    [InlineData(true, 2, ArtifactTypes.AmuletOfLife, false)]
    public void APieceOfAnArtifactTakesThePlaceOfTheGoldOnlyBesideGems(bool areKnown, int gems, ArtifactTypes found, bool paysGold)
    {
        Begin();
        if (areKnown) ArtifactsManager.Instance.EnableArtifacts();
        // A drop chance of 100 removes luck, so only the artifacts being known and the number of
        // gems decide the outcome.
        WyrmbinderDataLoader.Instance.SettingsDictionary["Artifact_Drop_Chance_Combat"] = 100;
        Meet("first");
        // Gems are set after Meet, when Battle is the running fight, and before Win, which works
        // out the reward. With 0 gems the piece comes along with coins; with 2 gems the coins are
        // left out.
        Battle.gems = gems;
        Win();
        Assert.Equal((found, paysGold), (Rules.SuccessArtifact, Rules.SuccessBattleCoins > 0));
        TakeReward();
        Assert.Equal(areKnown ? 1 : 0, ArtifactsManager.Instance.GetArtifact(ArtifactTypes.AmuletOfLife)!.Data.ArtifactExp);
    }

    [Theory]
    [InlineData(SpawnDifficulty.medium, "Frisel", "Kelmar_1")]
    [InlineData(SpawnDifficulty.hard, "Frisel_2", "Kelmar_2")]
    public void OnlyTheSecondMeetingWithFriselWinsTheSatchelBack(SpawnDifficulty difficulty, string frisel, string kelmar)
    {
        Begin();
        Spawner("frisel").difficulty = difficulty;
        Meet("frisel");
        // On hard the first two names become Frisel_2 and Kelmar_2, on medium they are Frisel and
        // Kelmar_1, and Ulgrot stays the same on both.
        Assert.Equal([frisel, kelmar, "Ulgrot"], ((string[])["Frisel", "Kelmar", "Ulgrot"]).Select(Rules.CheckSpecialNamingForTracking));
        Win();
        Assert.Equal(frisel == "Frisel_2", GameCenterAchievements.Instance!.IsDone(GameCenterAchievements.AchievementType.RecoverSatchel_ID));
    }

    [Fact]
    public void AtTheEndOfAWorldTheHeroIsPraisedInHisCamp()
    {
        var finale = new Cutscene { totalDuration = -1 };
        Begin(world =>
        {
            // Single throws unless exactly one root holds a UIRoot, so a changed world fails here
            // and not later at the popup.
            var pages = world.Select(static root => root.GetBelow<UIRoot>(inactiveToo: true)).OfType<UIRoot>().Single().Owner;
            if (pages.Child("CongratulationsPopup") == null) pages.Add(PopupParts.Animated("CongratulationsPopup", 0, new UICongratulationsPopup()));
            var last = new SceneObject("MonsterSpawner(frisel 4)");
            return [.. world, last, new("SpecificEvents") { new SpecificEvents { LastBattle = last } }];
        });
        Scenes.Add(new("Finale") { finale });
        // The hero starts at the battle's place, so finding him within 0.5 of the camp later
        // proves that he was moved.
        Hero.Owner.Position = Scenes.Find("TP_FriselBattle")!.Position;
        CutscenesManager.Instance.PlayCutscene(finale);

        GameManager.Instance.StageCompleted();
        Seconds(2.7f);
        // After 2.7 seconds the cutscene must still be running; the popup then has another 2.4
        // seconds to open, by which time the hero stands in the camp and the cutscene is over.
        Assert.Equal(GameplayTypes.Cutscene, Mode);
        Until(() => UIRoot.Instance.IsActive("CongratulationsPopup"), within: 2.4f);
        Assert.InRange(Vector3.Distance(Scenes.Find("TP_BaseCamp")!.Position, Hero.Owner.Position), 0, 0.5f);
        Assert.False(CutscenesManager.Instance.InCutscene());
        Until(() => Scenes.Find("MonsterSpawner(frisel 4)") == null, within: 1.2f);
        UIRoot.Instance.ClosePopup("CongratulationsPopup");
        Seconds(6);
        AssertIsFree();
    }
}
