/*
 * Tests the helpers with which a story is written: what they report when a quest could never be
 * finished, and what they do in a played world. Begin builds the quests and collects complaints in
 * Played.Errors; after that the tests move the hero, finish steps with Block, listen to talks and
 * restart with ComeBack. Much of it is about order, since talks, scenes, rewards and the book have
 * to wait for each other and for a free screen. Counters in local variables outlive a restart, so
 * they show how often something ran over several visits.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class StoryKitTests : StoryTest
{
    /// <summary>
    /// The two places lie in different directions and far enough apart that standing at one does
    /// not set off what waits at the other.
    /// </summary>
    static readonly Vector3 ahead = new(0, 0, 12), aside = new(20, 0, 0);

    static GameplayTypes Mode => GameplaysManager.Instance.CurrentGameplayType;

    static SceneObject Pine(string name) => new(name) { new Item { ID = Item.ItemID.PineLog } };

    [Fact]
    public void WhatWouldHangIsNamedWhenTheSceneIsBuilt()
    {
        Begin(() =>
        {
            // Wrong in two ways: there are two logs for the three asked for, and both have the
            // same name, under which they would be saved.
            Quest("01_Few", "Few", Gather("Three.", 3, Pine("Persistent_Log"), Pine("Persistent_Log")));
            Quest("02_Gone", "Gone", Open("Open.", 1, named: "Coffer"), WhenDone(CutsceneScript.Tell(new("Door"), "Open")));
            Quest("03_Mute", "", Hear("Listen.", ahead, Scene("Dumb show", (0, Jory.Does("Pla_juggle")), (1, Corwen.Vanishes()))));
            // The number before the underscore is not part of the key for the texts. This quest
            // and 01_Few therefore both claim Few_title and Few_step1, though their full names
            // differ.
            Quest("04_Few", "Again", Do("Hurry.", 1, QuestStep.GenericTaskTypes.ThirtySecondsBattle), Talk(Jory.Says(new('a', 111))));
            Quest("05_Easy", "Easy", Do("No shield.", 1, QuestStep.GenericTaskTypes.NoShieldBattle, HungryWolf.Duel.Roaming("pup", aside)));
            Daily(1, "Daily_Lonely", "Lonely", Catch("Fish.", 1));
        });
        string[] expected =
        [
            "\"01_Few\": step 1 asks for 3 of PineLog, but there are 2", "\"02_Gone\": step 1 asks for 1 uses of \"Coffer\"",
            "\"03_Mute\": step 1 waits for a scene in which nobody speaks", "\"04_Few\": step 1 asks for ThirtySecondsBattle",
            "\"05_Easy\": step 1 leads to \"MonsterSpawner(pup)\", who doesn't count",
            "\"Daily_Lonely\": step 1 leads nowhere", "\"02_Gone_Done\": Door does not hear \"Open\"", "Jory has no clip \"Pla_juggle\"",
            "Corwen is not in this world", "key \"Few_title\"", "key \"Few_step1\"", "\"Mute_title\" has no words", "\"04_Few_1_After0\" is longer",
            "Pool 1 ", "Pool 2 ", "Pool 3 ", "saved as \"Persistent_Log\"",
        ];
        // The two checks belong together. The first finds a message for each of the 17 expected
        // pieces; the count then sees to it that nothing else was reported.
        Assert.All(expected, problem => Assert.Contains(Played.Errors, error => error.Contains(problem)));
        Assert.Equal(expected.Length, Played.Errors.Count);
    }

    [Fact]
    public void WhatTheStoryChangesIsStillSoAfterARestart()
    {
        var (restored, done) = (0, 0);
        Begin(() =>
        {
            var fence = Quest("01_Fence", "Fence", Blocks(), WhenDone(Call(() => done++)));
            var gate = Quest("02_Gate", "Gate", Blocks());
            Until(fence, new SceneObject("Fence"));
            After(fence, new SceneObject("Stumps"));
            During(gate, new SceneObject("Guard"));
            Between(fence, gate, new SceneObject("Fumes"));
            Restore(fence, Call(() => restored++));
        });
        // The three turns are: fence quest open, gate quest open, both done. The same things have
        // to stand there before and after the restart, and the block then leads on to the next
        // turn.
        foreach (var there in (string[])["Fence", "Stumps Guard Fumes", "Stumps"])
        {
            Assert.Equal(there, Seen());
            ComeBack();
            Assert.Equal(there, Seen());
            Block();
        }
        // The fence is finished once, so its ending runs once. The world is restarted three times,
        // and the fence was already done at the last two, which makes two restorations.
        Assert.Equal((1, 2), (done, restored));

        static string Seen() => string.Join(" ", ((string[])["Fence", "Stumps", "Guard", "Fumes"]).Where(static name => Scenes.Find(name) != null));
    }

    [Fact]
    public void ASceneStopsForEachTalkAndIsPlayedAgainIfThePlayerLeavesBeforeItsEnd()
    {
        var cues = new List<string>();
        Begin(() => Quest("01_Meet", "Meet",
            Hear("Go on.", ahead, Scene("Meeting",
                (0, Jory.Walks(aside, seconds: 1)),
                (1.5f, Talk(Jory.Says("One.").With(CloseUp(Jory), Call(() => cues.Add("with"))))),
                (2, Call(() => cues.Add("between"))),
                (2.5f, Talk(Ysolde.Says("Two."), Jory.Says("Three.")).Then(Call(() => cues.Add("then"))))))));
        for (var visit = 0; visit < 2; visit++)
        {
            if (visit > 0) ComeBack();
            // The list outlives the restart, so without this the second visit would also show the
            // cue of the first.
            cues.Clear();
            CloseBook();
            GoTo(ahead);
            // Longer than the scene's last cue at 2.5 seconds. Only the cue that goes with the
            // first line has run, because the scene's time stands still until that line has been
            // heard.
            Played.Wait(5);
            Assert.Equal(["with"], cues);
            Assert.True(Vector3.Distance(Hero.Position, aside) < 0.1f);
            Assert.Equal(("One.", GameplayTypes.Cutscene), (Listen(), Mode));
        }
        Assert.Equal("Two. Three.", Listen());
        Played.Wait(1);
        Assert.Equal(["with", "between", "then"], cues);
        Expect.All((GameplayTypes.OpenWorld, true, ""), (Mode, WorldGame.CanInteractWithWorld, Active));
    }

    [Fact]
    public void ATalkGoesOverIntoASceneAndTheRewardWaitsForBoth()
    {
        Begin(() => Quest("01_Show", "Show", Blocks(), Talk(Jory.Says("Look.")), Scene("Show", (3, End)), Pay(gold: 5)));
        CloseBook();
        Block();
        Listen();
        Played.Until(static () => Mode == GameplayTypes.Cutscene);
        // Still inside the scene of 3 seconds. Neither the reward nor a fade may come between the
        // talk and the scene's end.
        Played.Wait(2.5f);
        Assert.Equal((false, false), (Root.ThereAreActivePopups2(), WorldGame.IsFading));
        TakeReward();
        Assert.Equal((5, GameplayTypes.OpenWorld), (GameData.Gold, Mode));
    }

    [Fact]
    public void NobodyTalksWhileThePlayerReadsTheMap()
    {
        Begin(() => Quest("01_Talk", "Talk", Blocks(), Talk(Jory.Says("Done."))));
        CloseBook();
        UIManager.Instance.GoToPage("WorldMapPage");
        Block();
        Played.Wait(1);
        Assert.Equal(("WorldMapPage", ""), (UIManager.Instance.ActivePageName, Line));
        // The talk was held back and not dropped: it begins when the map gives way to the world's
        // page.
        UIManager.Instance.GoToPage("WorldHUD");
        Played.Until(static () => Line == "Done.");
    }

    [Fact]
    public void TheNextTaskIsNotReadOverHerBow()
    {
        Begin(() =>
        {
            Quest("01_Shoot", "Shoot", Blocks());
            Quest("02_Rest", "Rest", Blocks());
        });
        CloseBook();
        // Written out in full because plain Ysolde means the speaker here, as in Ysolde.Says.
        Wyrmbinder.Ysolde.BowEnabled = true;
        Block();
        Played.Wait(3);
        Assert.Equal(("02_Rest", false), (Active, Book.IsActive));
        Wyrmbinder.Ysolde.BowEnabled = false;
        AwaitBook();
    }

    [Fact]
    public void WhoeverSpeaksOnTheRoadShowsHisFaceBesideTheOtherAndThenTheViewGoesBack()
    {
        Begin(() => Quest("01_Talk", "Talk", Blocks(), Talk(Jory.Says("One."), Ysolde.Says("Two."))));
        CloseBook();
        Block();
        Played.Until(static () => Line != "");
        Played.Wait(1.5f);
        var (her, eye) = (WorldGame.Instance.YsoldeNPC!.Owner, Camera.Main!);
        foreach (var one in (SceneObject[])[Hero, her])
            Assert.True(eye.ToViewport(one.Position + new Vector3(0, 1.5f, 0)) is { X: > 0.15f and < 0.85f, Y: > 0.5f and < 0.95f, Z: > 0 });
        // Below zero means that he looks towards the camera, above zero that she looks away from
        // it. The limits of 0.3 and 0.95 leave out a pure side view and a look straight along the
        // camera's line.
        Assert.InRange(Vector3.Dot(Hero.Forward, eye.Owner.Forward), -0.95f, -0.3f);
        Assert.InRange(Vector3.Dot(her.Forward, eye.Owner.Forward), 0.3f, 0.95f);
        Assert.True(Vector3.Dot(Hero.Forward, her.Forward) < -0.8f);
        Assert.Equal("One. Two.", Listen());
        Played.Wait(2);
        // The view has to be back at 5.5 units from a point 1.6 above the hero, give or take 0.1.
        Assert.Equal(5.5f, Vector3.Distance(eye.Owner.Position, Hero.Position + new Vector3(0, 1.6f, 0)), 0.1f);
        Assert.False(her.Get<Follower>()!.StayStill);
    }

    [Fact]
    public void ABarrierTurnsThePlayerRoundUntilItsQuestIsDone()
    {
        Begin(() => Until(Quest("01_Stay", "Stay", Blocks()), Barrier("Not yet", ahead, width: 20, Ysolde.Says("Not yet."))));
        CloseBook();
        Played.Hold(Keyboard.W, () => Played.Until(static () => Line != ""));
        Listen();
        Played.Wait(1);
        // He must have been led back to at least 1.5 units before the barrier, so below z = 10.5,
        // be facing the way he came, and be free to move again.
        Assert.True(Hero.Position.Z < ahead.Z - 1.5f && Hero.Forward.Z < -0.9f && WorldGame.CanInteractWithWorld);
        Block();
        GoTo(ahead);
        Assert.Equal("", Line);
    }

    [Fact]
    public void AStepIsNotPaidForBeforeWhatFollowsItAlsoIfAnotherPrizeIsInTheWay()
    {
        Begin(() => Quest("01_Ring", "Ring", Blocks(), Talk(Jory.Says("It rings.")), Pay(gold: 5)));
        CloseBook();
        // This prize is on the screen before the step is done, so the first TakeReward collects
        // its 3 gold. The step's own 5 may follow only after the talk, which makes 8.
        WorldGame.Instance.RewardPopup.PushRewardDatas(new() { rewardType = RewardTypes.Treasure, dGoldWon = 3 });
        Played.Until(static () => Root.IsActive("RewardPage"));
        Block();
        TakeReward();
        Assert.Equal((3, "It rings."), (GameData.Gold, Listen()));
        TakeReward();
        Assert.Equal(8, GameData.Gold);
    }

    [Fact]
    public void WhatThePlayerPassesBeginsOnceInEachVisit()
    {
        var (seen, told) = (0, 0);
        Begin(() =>
        {
            During(Quest("01_Walk", "Walk", Blocks()),
                Passing("Sign", ahead, within: 3, Talk(Jory.Says("A sign."))),
                Passing("Bridge", aside, within: 3, Scene("Bridge", (0, Call(() => seen++)), (1, End))),
                Passing("Bell", -aside, within: 3, Call(() => told++)));
        });
        for (var visit = 1; visit <= 2; visit++)
        {
            if (visit == 2) ComeBack();
            CloseBook();
            GoTo(ahead);
            Assert.Equal("A sign.", Listen());
            Played.Wait(0.5f);
            for (var time = 0; time < 2; time++)
            {
                foreach (var place in (Vector3[])[aside, -aside, ahead])
                {
                    GoTo(place);
                    // Going past the bridge starts a scene of one second. The next move has to
                    // wait until the world is open again.
                    Played.Until(static () => Mode == GameplayTypes.OpenWorld);
                }
            }
            // Each place was passed several times in a visit, yet the counts rise by one for each
            // visit, to 2 and 2 after the second. The empty line shows that the sign did not speak
            // again.
            Expect.All((visit, visit, ""), (seen, told, Line));
        }
    }

    [Fact]
    public void ACounterNamesWhatIsCounted()
    {
        Begin(() =>
        {
            // This quest says what is counted, and the next one does not, so its counter falls
            // back on the quest's title.
            Quest("01_Mend", "A bird with a ring on", Use("Mend it.", ahead, taps: 3), Counts("Hammer blows"));
            Quest("02_Knock", "Nobody", Alongside, Use("Knock.", aside, taps: 2));
        });
        string[] Counters() => [.. Quests.ActiveQuests.Select(static quest => quest.GetCurrentStep()!.GetStatus())];
        Assert.Equal(["Hammer blows 0/3", "Nobody 0/2"], Counters());
        LocalizationsManager.Instance.ParseLocalizationXML("""<t><locale id="en"><Mend_step1_counted><![CDATA[Blows]]></Mend_step1_counted></locale></t>""");
        Quests.StartAvailableQuests();
        Assert.Equal(["Blows 0/3", "Nobody 0/2"], Counters());
    }

    [Fact]
    public void ATranslationComesBeforeTheEnglishBesideTheQuest()
    {
        Begin(() => Quest("07b_Known", "Written here", Blocks()));
        // The key is Known_title, without the 07b in front. The file has no entry for the step's
        // description, so that one keeps the words written beside the quest.
        LocalizationsManager.Instance.ParseLocalizationXML("""<t><locale id="en"><Known_title><![CDATA[From the file]]></Known_title></locale></t>""");
        // Started again so that the texts are looked up with the new entry in place. It replaces
        // the words given with Counts and leaves the other quest as it was.
        Quests.StartAvailableQuests();
        Assert.Equal(("From the file", "Block."), (Quests.GetCurrentActiveStep()!.StepName, Quests.GetCurrentActiveStep()!.StepDescription));
    }
}
