/*
 * Builds small quests inside Begin, plays them and checks in which order steps, talks, pay and the
 * quest book follow each other, and what is kept over a restart. Steps are moved on by Block, GoTo
 * and Notify, while ComeBack starts the world again from what was saved. Results are read from the
 * quests, from GameData and from the popup in front. The book opens by itself some time after a
 * quest begins, so many tests close it first, and others test just that time before it opens.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Item;
using static Wyrmbinder.QuestStep;

namespace Tests;

public class QuestTests : StoryTest
{
    /// <summary>
    /// They lie 20 units to either side of the origin, so that reaching one does not count as
    /// reaching the other.
    /// </summary>
    static readonly Vector3 east = new(20, 0, 0), west = new(-20, 0, 0);

    /// <summary>
    /// Read anew each time, so after ComeBack it is the quest of the new world. It stays the first
    /// of the list when it is completed, which is why tests can still ask it for IsCompleted.
    /// </summary>
    static Quest First => Quests.NormalQuests[0];
    /// <summary>
    /// Null when no popup is open, and tests use that as the sign that the screen is free.
    /// </summary>
    static string? Front => UIManager.Instance.FrontPopup?.Owner.Name;

    /// <summary>
    /// Stands them in a row from x = 30 in steps of 10, so three herbs are at 30, 40 and 50, beyond
    /// the place called east.
    /// </summary>
    static SceneObject[] Herbs(int count) =>
        [.. Enumerable.Range(0, count).Select(static i => new SceneObject($"Herb{i}", new(30 + 10 * i, 0, 0)) { new Item { ID = ItemID.ArcticHerb } })];

    [Theory]
    [InlineData("herbs", "Arctic herb 1/2")]
    [InlineData("gold", "Gold 30/50")]
    [InlineData("task", "Rabbits scared 1/2")]
    [InlineData("fish", "Any fish 1/2")]
    public void AStepCountsItsOwnKindOnlyAndGoesOnAfterARestart(string kind, string halfway)
    {
        Begin(() => Quest("01_Errand", "Errand", kind switch
        {
            "herbs" => [Gather("Pick.", 2, Herbs(3))],
            "gold" => [Win("Earn.", 50, ItemID.Gold)],
            "task" => [Do("Scare.", 2, GenericTaskTypes.ScareRabbit)],
            _ => [Catch("Fish.", 2), At(east)],
        }));
        // Sends something for all four kinds, and before it a wrong log and a wrong task. A step
        // that listened to the wrong message or ignored the ID would show more than the halfway
        // count.
        void DoEverythingOnce()
        {
            Notify(Messages.CollectItem, ItemID.PineLog);
            Notify(Messages.GenericTaskDone, GenericTaskTypes.ScareCrow);
            Notify(Messages.CollectItem, ItemID.ArcticHerb);
            Notify(Messages.CollectGold, 30);
            Notify(Messages.GenericTaskDone, GenericTaskTypes.ScareRabbit);
            Notify(Messages.CatchFish, FishData.FishTypes.RiverTuna);
        }
        DoEverythingOnce();
        Assert.Equal((halfway, false), (Banner, First.IsCompleted));
        // The counts have to outlive this. Carried over, two more rounds would bring a herb step
        // to 3 of 2 and the gold step to 90 of 50.
        ComeBack();
        DoEverythingOnce();
        // One more than was asked for is no less done.
        DoEverythingOnce();
        // He bends for what he picks, and stands up again.
        if (kind == "herbs") Played.Wait(1.2f);
        Assert.EndsWith("\nDone!", Banner);
        Assert.True(First.IsCompleted);
    }

    /// <summary>
    /// Each run sets one of the two flags and clears the other, so each is tested alone as a reason
    /// why the book stayed shut in the first world.
    /// </summary>
    [Theory, InlineData(true), InlineData(false)]
    public void TheBookOpensInTheNextWorldAlsoIfHeLeftTheLastOneBeforeItWasPassedOverThere(bool isStoryTold)
    {
        Begin(() => Quest("01_Block", "Block", Blocks()));
        (QuestManager.DontOpenQuestMenu, QuestManager.DontShowQuestMenu) = (isStoryTold, !isStoryTold);
        // Leaves without waiting for the book, so the flags are still set when the next world
        // begins. They must not keep the book shut there.
        Scenes.Load("Frisel_Story");
        Played.Frames(3);
        AwaitBook();
    }

    [Fact]
    public void EachStepIsPaidOnceWhereverTheGameIsClosed()
    {
        Begin(() =>
        {
            // The three amounts fill different digits, so the sum tells which pay was missed or
            // doubled: 1110 is right, 1120 would mean that the first was paid twice and 1010 that
            // the second was left out.
            Quest("01_Chain", "Chain", Blocks(), Pay(gold: 10), Meanwhile("Wait."), Linger(0.5f), Pay(gold: 100), Blocks(), Pay(gold: 1000));
            Quest("02_Next", "Next", Blocks());
        });
        Block();
        // Leaves straight after the block, and no reward card is tapped anywhere in this test. The
        // gold has to arrive all the same.
        ComeBack();
        Played.Wait(1);
        // Finished steps leave the list and are only counted, so Steps holds what is still to be
        // done: two are behind him, the block that is paid with 1000 is left.
        Assert.Equal((2, 1), (First.StepsCompleted, First.Steps.Count));
        ComeBack();
        Block();
        ComeBack();
        Played.Wait(1);
        Expect.All((1110, 3, "02_Next"), (GameData.Gold, First.StepsCompleted, Active));
        Assert.Equal((50, World.First.Quests), (Quests.GetCompletedQuestsPercent(Scenes.Current), QuestManager.GetTotalQuests("Frisel")));
    }

    [Fact]
    public void AQuestIsCalledCompleteWhenNothingOfItIsLeft()
    {
        Begin(() => Quest("01_Chain", "Chain", Blocks(), Pay(gold: 10), Blocks(), Pay(gold: 20)));
        CloseBook();
        List<string> titles = [];
        for (var part = 0; part < 2; part++)
        {
            Block();
            Played.Until(static () => WorldGame.Instance.RewardPopup.IsShown());
            // The title has to be read while the card is up, before TakeReward puts it away. The
            // first part has another step behind it and says only that it is done.
            titles.Add(WorldGame.Instance.RewardPopup.tfTitle.text);
            TakeReward();
        }
        Assert.Equal(["Done!", "Quest complete"], titles);
    }

    [Fact]
    public void AStepIsFollowedByItsTalkThenItsPayAndThenTheBook()
    {
        Begin(() =>
        {
            Quest("01_Walk", "Walk", Reach("Go east.", east), Talk(Jory.Says("Here?"), Ysolde.Says("Here.")), Pay(gold: 5));
            Quest("02_Rest", "Stand fast", Blocks(3));
        });
        CloseBook();
        GoTo(east);
        Played.Wait(3);
        // The talk is due and nobody has tapped it on. Even after three seconds the pay may not
        // lie over it.
        Assert.False(Root.ThereAreActivePopups2());
        Assert.Equal("Here? Here.", Listen());
        TakeReward();
        AwaitBook();
        Assert.Equal((5, "Stand fast | Block. | Blocks 0/3 | New | Off we go | To do"), (GameData.Gold, Words(Book)));
    }

    [Fact]
    public void WhoeverIsQuickerThanTheBookHearsAndGetsWhatHeHasEarnedBeforeItOpens()
    {
        Begin(() =>
        {
            Quest("01_Rope", "Rope", Blocks(), Talk(Jory.Says("Oops.")), Pay(gold: 5));
            Quest("02_Gate", "Gate", Blocks());
        });
        Played.Wait(1);
        // Shows that the block below really comes before the book has opened, which is the case
        // this test is about.
        Assert.False(Book.IsActive);
        Block();
        Assert.Equal("Oops.", Listen());
        TakeReward();
        AwaitBook();
        Assert.StartsWith("Gate | Block.", Words(Book));
    }

    [Fact]
    public void UntilTheBookOpensByItselfHeMayOpenWhatHeLikes()
    {
        Begin(() => Quest("01_Block", "Block", Blocks()));
        Played.Wait(1);
        Played.Tap(WorldGame.Instance.HUD.EquipmentButton.Owner);
        // Long enough for the book to have come by itself. It has to hold back while another popup
        // is in front, and come once that is closed.
        Played.Wait(3);
        Assert.Equal("EquipmentPopup", Front);
        Played.Press(Keyboard.Back);
        AwaitBook();
    }

    [Fact]
    public void TheBookDoesNotComeAgainOnceHeHasReadIt()
    {
        Begin(() => Quest("01_Block", "Block", Blocks()));
        Played.Wait(1);
        Played.Tap(WorldGame.Instance.HUD.questButton.Owner);
        Played.Wait(0.5f);
        Assert.Equal("QuestMenu", Front);
        CloseBook();
        // He opened the book himself before it was due. That must count as read, or it would open
        // a second time during this wait.
        Played.Wait(3);
        Assert.Null(Front);
    }

    [Fact]
    public void ANewLevelIsToldBeforeTheNextQuest()
    {
        Begin(() =>
        {
            Quest("01_Rope", "Rope", Blocks(), Pay(experience: 5000));
            Quest("02_Gate", "Gate", Blocks());
        });
        CloseBook();
        Block();
        TakeReward();
        foreach (var next in (string[])["LevelUpPopup", "EquipmentPopup", "QuestMenu"])
        {
            Played.Until(static () => Front != null);
            Assert.Equal(next, Front);
            Played.Wait(0.5f);
            Played.Press(Keyboard.Back);
            // Without this the next turn could still find the old popup in front, take it for the
            // next one and fail on its name.
            Played.Until(() => Front != next);
        }
    }

    [Fact]
    public void WhatTheEndOfAQuestBeginsIsSeenBeforeItsPay()
    {
        Begin(() => Quest("01_Bats", "Bats", Blocks(), Pay(gold: 5), WhenDone(Call(static () => GameManager.Instance.Start(GoDark())))));
        CloseBook();
        Block();
        Played.Until(static () => WorldGame.IsFading, within: 2);
        // Waits for whichever comes first, the reward card or the end of the fade. If the card
        // came first, the fade would still be running and the next line would fail.
        Played.Until(static () => WorldGame.Instance.RewardPopup.IsShown() || !WorldGame.IsFading);
        Assert.False(WorldGame.IsFading);
        TakeReward();
        Assert.Equal(5, GameData.Gold);

        // Starts the last fade without waiting for it, so this routine ends before the picture is
        // clear. That is why the test goes by IsFading and not by the end of the routine.
        static IEnumerator<Wait> GoDark()
        {
            yield return Cutaway.Hold(1);
            UIRoot.Instance.FadeToBlack(0.5f);
            yield return Wait.Seconds(1);
            UIRoot.Instance.FadeToTransparent(0.5f);
        }
    }

    [Fact]
    public void ASceneThatHadToWaitForATalkLeavesThatTalkAsItWas()
    {
        Begin(() => Quest("01_Block", "Block", Blocks(), Scene("01_Scene", (1, End))));
        CloseBook();
        // This is the method at the end of this test, not the inherited one. It opens a talk, does
        // the block under it and then skips the talk, so the scene falls due while somebody is
        // speaking.
        Listen();
        Played.Until(static () => CutscenesManager.Instance.InCutscene());
        Played.Until(static () => !CutscenesManager.Instance.InCutscene());
        // Ends the same dialog once more. Anything the scene had left hanging on it would now run
        // again and show up as a fade.
        Listen();
        Played.Wait(2);
        Assert.False(WorldGame.IsFading);

        // What he says at any tent when nothing hurts.
        void Listen()
        {
            Played.Wait(1);
            DialogsManager.Instance.ShowDialog("FullHealth", null);
            Block();
            Played.Wait(0.5f);
            DialogsManager.Instance.SkipDialog();
        }
    }

    [Fact]
    public void PlacesAreExploredInAnyOrderAndTheMapLeadsToTheNearestThatIsLeft()
    {
        Begin(() => Quest("01_Look", "Look", Explore("Look round.", 2 * east, west)));
        CloseBook();
        // From the start west is 20 units away and the other place 40, so only west is marked. The
        // second place becomes the goal when west has been seen.
        Assert.Equal([west], Goals());
        GoTo(west);
        Played.Wait(0.5f);
        Assert.Equal([2 * east], Goals());
        GoTo(2 * east);
        Played.Wait(0.5f);
        Assert.Equal((true, 0), (First.IsCompleted, Goals().Length));

        static Vector3[] Goals() => [.. MapIcon.Shown.Where(static icon => icon.IsGoal).Select(static icon => icon.Owner.Position)];
    }

    [Fact]
    public void OnlyTheCartographerShowsEveryPickUp()
    {
        Begin(() => Quest("01_Pick", "Pick", Gather("Pick.", 2, Herbs(3))));
        Assert.DoesNotContain(MapIcon.Shown, static icon => icon.Owner.Name == "Charted");
        GameData.ActivateCartographer();
        Assert.Equal(3, MapIcon.Shown.Count(static icon => icon.Owner.Name == "Charted"));
        // Two of three herbs finish the step. The marks must then go as a whole, also where a herb
        // was not asked for.
        Notify(Messages.CollectItem, ItemID.ArcticHerb, times: 2);
        Played.Wait(1.2f);
        Assert.DoesNotContain(MapIcon.Shown, static icon => icon.Owner.Name == "Charted");
    }

    [Fact]
    public void ChestsThatWereOpenedBeforeCountOnceTheBookIsRead()
    {
        Begin(() =>
        {
            Always(Enumerable.Range(0, 2).Select(static i => new SceneObject($"Box{i}") { new InteractiveObject { InteractionsCount = 1 } }));
            Quest("01_Wait", "Wait", Blocks());
            Quest("02_Boxes", "Boxes", Open("Open two.", 2, named: "Box"));
        });
        CloseBook();
        // Sent while the first quest is still active, so the quest with the boxes cannot hear it
        // and has to find out later what was opened.
        Notify(Messages.InteractWithObject, "Box0", times: 2, all: true);
        Block();
        // Enough has been opened already, yet the quest stays active until its book has been
        // closed, so that he gets to read what it was about.
        Assert.Equal("02_Boxes", Active);
        CloseBook();
        Played.Wait(1.5f);
        Assert.Equal("", Active);
    }

    [Fact]
    public void WhatWasUsedUpBeforeARestartIsNotAskedForAgain()
    {
        Begin(() => Quest("01_Ring", "Ring", Use("Ring it.", new Vector3(0, 0, 4), taps: 2), Linger(5)));
        CloseBook();
        var handle = Scenes.FindFirst<InteractiveObject>()!.Owner;
        for (var i = 0; i < 2; i++) Played.Touch(Scenes.FindTagged("MainCamera")!.Get<Camera>()!.ToScreen(handle.Position).AsVector2());
        // The two taps are done, but the step lingers for 5 seconds, so after 4 it is used up and
        // still not completed. Leaving now is the case to test: after the restart nobody taps, and
        // the step has to finish from what was saved.
        Played.Wait(4);
        Assert.False(First.IsCompleted);
        ComeBack();
        Played.Until(static () => First.IsCompleted, within: 6);
    }

    [Fact]
    public void AQuestInOneGoTakesBackTheOneBeforeIt()
    {
        var begun = 0;
        Begin(() =>
        {
            Quest("01_Climb", "Climb", WhileAtIt(Call(() => begun++)), Explore("Up.", east), Blocks(), ReadyForABoss);
            Quest("02_Jump", "Jump", Reach("Down.", west)).IsNullable = true;
        });
        CloseBook();
        // What the boss asks for has not taken the place of the other.
        Assert.Equal((true, true), (begun > 0, First.Steps[^1].PotionsReward > 0));
        GoTo(east);
        Block();
        GoTo(Vector3.Zero);
        Assert.Equal("02_Jump", Active);
        begun = 0;
        // Takes the first quest back but does not begin it: the counter stays at 0 until
        // StartAvailableQuests is called. The quest then has both its steps again, with a single
        // zone to explore.
        Assert.True(Quests.CheckNullableQuests());
        Assert.Equal(0, begun);
        Quests.StartAvailableQuests();
        Expect.All(("01_Climb", 2, 1), (Active, First.Steps.Count, First.Steps[0].ZonesToExplore.Count(static zone => zone.IsActive)));

        GoTo(east);
        Block();
        // The climb has been done a second time and the jump is open again. A restart at this
        // point takes the climb back too, without a call to CheckNullableQuests here.
        ComeBack();
        Assert.Equal("01_Climb", Active);
    }

    [Fact]
    public void SkippingCostsItsGemsOnceAndPaysNothing()
    {
        Begin(() =>
        {
            Quest("01_Chore", "Chore", Skippable(gems: 2), Blocks(), Linger(0.3f), Pay(gold: 10), Blocks(), Pay(gold: 10));
            Quest("02_Dear", "Dear", Skippable(gems: 2), Blocks());
        });
        AwaitBook();
        // Brings the purse to exactly 1 whatever was in it, one short of the price, so the first
        // tap must change nothing.
        GameData.AddGems(1 - GameData.Gems, false);
        var skip = Below(Book, "SkipQuestButton");
        Played.Tap(skip);
        Assert.Equal((1, "01_Chore"), (GameData.Gems, Active));

        while (UIManager.Instance.FrontPopup?.Owner != Book) UIManager.Instance.PopPopup();
        GameData.AddGems(4, false);
        Played.Wait(0.5f);
        Played.Tap(skip);
        // Asks again with the same button right after the tap. Of 5 gems 3 must be left; a second
        // charge would leave 1 and would also skip the quest that follows.
        Quests.SkipFirst(skip.Get<UIButton>()!);
        Played.Wait(1);
        Expect.All((3, 0, "02_Dear"), (GameData.Gems, GameData.Gold, Active));
    }

    [Fact]
    public void QuestsSideBySideShareTheBookAndTheNextWaitsForBoth()
    {
        Begin(() =>
        {
            Quest("01_Left", "Left", Reach("West.", west));
            Quest("02_Right", "Right", Alongside, Blocks());
            Quest("03_Both", "Both", Blocks());
        });
        CloseBook();
        Played.Tap(WorldGame.Instance.HUD.questButton!.Owner);
        AwaitBook();
        Assert.StartsWith("Left | West. | Right | Block. | Blocks 0/1 | Off", Words(Book));
        CloseBook();
        // Finishes only the right-hand quest. The third waits for the left one as well, whichever
        // of the two is done first.
        Block();
        Assert.Equal("01_Left", Active);
        GoTo(west);
        Assert.Equal("03_Both", Active);
    }

    [Fact]
    public void AFightForAQuestComesWithItsStepAndIsSeenToItsEnd()
    {
        Begin(() => Quest("01_Hunt", "Hunt", Blocks(), Beat("Beat it.", HungryWolf.Duel.Roaming("wolf", east)), Talk(Ysolde.Says("One."))));
        // The spawner is switched off until its step begins, so it has to be looked for among the
        // inactive objects too.
        var spawner = Scenes.FindAll<MonsterSpawner>(inactiveToo: true).Single().Owner;
        CloseBook();
        Assert.False(spawner.IsActive);
        Block();
        GoTo(east - new Vector3(5, 0, 0));
        Played.Until(static () => GameplaysManager.Instance.CurrentGameplayType == GameplaysManager.GameplayTypes.Fight);
        // Reports the kill while the battle is still going on. The step may not be completed, nor
        // the talk begin, before the battle itself has ended.
        Notify(Messages.KilledEnemy, First.Steps[0].CharID);
        Played.Wait(1);
        Expect.All((false, true, ""), (First.IsCompleted, spawner.IsActive, Line));

        // A lesson comes, in the place of the battle's page.
        var health = Content.FightGauges.Hero("Health", default).Need<UIHealthBar>();
        Lessons.Offer(("Potion_Tutorial", new UIPotionTutorial { Text = new(), HealthBar = health }));
        TutorialsManager.Instance.ShowTutorial("Potion_Tutorial");
        // The battle's page is gone for a while though the fight is not over. Whoever took the
        // missing page for the end of the fight would complete the quest here.
        WorldGame.Instance.BattleHUD.Owner.SetActive(false);
        Played.Wait(1);
        Expect.All((true, false, ""), (TutorialsManager.Instance.InTutorial, First.IsCompleted, Line));
        WorldGame.Instance.BattleHUD.Owner.SetActive(true);
        Scenes.FindFirst<UIPotionTutorial>()!.Next();

        // This is what ends the fight. The battle's reward comes next, with the step completed and
        // the spawner off, and the talk has to wait until that reward is taken.
        GameplaysManager.Instance.CurrentBattleData!.Owner.Send(Messages.OnSliceEnd);
        Played.Until(static () => Root.IsActive("RewardPage"));
        Expect.All((true, false, ""), (First.IsCompleted, spawner.IsActive, Line));
        TakeReward();
        Assert.Equal("One.", Listen());
    }

    /// <summary>Many are of their chief's kind.</summary>
    [Fact]
    public void ASidekickIsNotHisChief()
    {
        Begin(() => Quest("01_Hunt", "Hunt", Beat("Beat it.", HungryWolf.Duel.Roaming("wolf", east))));
        CloseBook();
        GoTo(east - new Vector3(5, 0, 0));
        Played.Until(static () => GameplaysManager.Instance.CurrentGameplayType == GameplaysManager.GameplayTypes.Fight);
        var battle = GameplaysManager.Instance.CurrentBattleData!;
        // Has the same id as the one the step asks for, so the id alone cannot decide whose death
        // counts.
        var sidekick = new Character { id = First.Steps[0].CharID };
        battle.Owner.Add(new SceneObject("minion_left") { sidekick, new CharacterAnimator(), new Animator() });
        sidekick.IsDead = true;
        Played.Wait(0.5f);
        Expect.All((0, "", false), (First.Steps[0].CurrentKills, Banner, First.IsCompleted));

        // The end of the battle completes the step, although the sidekick's death just before did
        // not move its count.
        battle.Owner.Send(Messages.OnSliceEnd);
        Played.Until(static () => Banner != "");
        Assert.EndsWith("\nDone!", Banner);
        Played.Until(static () => First.IsCompleted);
    }

    [Fact]
    public void TheBookDoesNotOpenOverAFightThatBeganWhileItWaited()
    {
        Begin(() =>
        {
            // The wolf belongs to the world and not to the quest, so the fight can begin while the
            // book of an unrelated quest is still waiting to open.
            Always(HungryWolf.Duel.Roaming("wolf", east));
            Quest("01_Hunt", "Hunt", Blocks(9));
        });
        Played.Wait(1);
        GoTo(east - new Vector3(5, 0, 0));
        Played.Wait(5);
        Assert.Equal((true, false), (WorldGame.Instance.BattleHUD.Owner.IsActive, Book.IsActive));
    }
}
