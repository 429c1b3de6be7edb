/*
 * Checks the timekeeping of the player of cut-scenes: when entries happen, when the end comes, and
 * what locks, pauses, slow motion, replacement and restarts do to both. Most tests write a story
 * whose beats are messages to Ears, start it, let frames pass, and compare the times noted there
 * with the moment of the start. The Coordinator of the stage notes the ends, so a test can tell an
 * end from a mere replacement.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Tests;

public class CutscenePlayerTests : CutsceneTest
{
    /// <summary>
    /// Seconds counts sixty frames to a second, so this is the step by which a beat may be late.
    /// </summary>
    const float Frame = 1 / 60f;

    /// <summary>
    /// Puts a story called "Story" into the scene; a duration below zero gives one without an end.
    /// The beats may come in any order and may share a time.
    /// </summary>
    Cutscene Written(float lasts, params float[] beats)
    {
        var written = new SceneObject("Story") { new Cutscene { totalDuration = lasts } };
        foreach (var beat in beats) written.Add(beat, Tell(EarsGO, "OnBeat"));
        return Add(written);
    }

    [Fact]
    public void EverythingHappensOnceAtItsTimeAndThenItHandsOver()
    {
        // The beats are out of order on purpose, and two share the time 0: both of these must come
        // in the first frame, the one at 1.5 later.
        var cutscene = Written(2, 1.5f, 0, 0);
        var start = TimeManager.time;
        Player.Owner.Send(Messages.OnPlayCutscene, cutscene);
        Assert.Equal([GameplaysManager.GameplayTypes.Cutscene], Managers.Modes);
        Frames(1);
        Assert.Equal(2, Ears.Heard.Count);
        Seconds(1.9f);
        // By now 115 frames or about 1.92 s have passed, so the last beat has come and the end at
        // 2 has not.
        Assert.Equal((3, 0), (Ears.Heard.Count, Managers.Ended.Count));
        Assert.InRange(Beats(start)[2], 1.5f, 1.5f + 2 * Frame);
        Seconds(0.2f);
        Assert.Equal([cutscene], Managers.Ended);
        Assert.False(Player.InCutscene());
        Player.PlayCutscene("Story");
        Frames(1);
        // Started again after its end it begins afresh: the two beats at 0 make five out of three.
        Assert.Equal(5, Ears.Heard.Count);
    }

    [Fact]
    public void WithoutEntriesItOnlyLastsAndBelowZeroItLastsForEver()
    {
        Player.PlayCutscene(Written(0.5f));
        Seconds(0.6f);
        Assert.Single(Managers.Ended);
        Player.PlayCutscene(Written(-1));
        Seconds(20);
        Assert.True(Player.InCutscene());
        Player.EndCutscene();
        Assert.Equal(2, Managers.Ended.Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void CutShortItTakesItsSlowMotionAlong(bool isReplaced)
    {
        var cutscene = Written(9);
        cutscene.Owner.Add(0, Speed(0.2f));
        // This entry would restore the speed at 5 but is not reached. Whoever cuts the story
        // short, by an end or by another story, has to restore it instead.
        cutscene.Owner.Add(5, Speed(1));
        Player.PlayCutscene(cutscene);
        Seconds(0.5f);
        Assert.Equal(0.2f, TimeManager.Instance.MasterSource!.TimeMultiplier);
        if (isReplaced) Player.PlayCutscene(Written(9));
        else Player.EndCutscene();
        Assert.Equal(1, TimeManager.Instance.MasterSource.TimeMultiplier);
    }

    [Fact]
    public void ItFollowsTheClockOfTheGame()
    {
        var cutscene = Written(9, 1, 2);
        // From 1 on the clock runs at half speed: after 1.1 s the story stands at about 1.05. The
        // pause adds nothing, 1.7 s more lead to about 1.9, and only the last 0.2 s reach the beat
        // at 2.
        cutscene.Owner.Add(1, Speed(0.5f));
        Player.PlayCutscene(cutscene);
        Seconds(1.1f);
        TimeManager.Instance.MasterSource!.Pause();
        Seconds(5);
        Assert.Single(Ears.Heard);
        TimeManager.Instance.MasterSource.Resume();
        Seconds(1.7f);
        Assert.Single(Ears.Heard);
        Seconds(0.2f);
        Assert.Equal(2, Ears.Heard.Count);
    }

    [Fact]
    public void ALockStopsItsTimeUntilSomebodyUndoesIt()
    {
        var cutscene = Written(4, 3.5f);
        // Locked at 1 and released at 11, the story still has 2.5 s to go to its beat at 3.5,
        // which therefore comes at about 13.5.
        cutscene.Owner.Add(1, Event(CutsceneFlowEventTypes.lockCutscene));
        var start = TimeManager.time;
        Player.PlayCutscene(cutscene);
        Seconds(11);
        Assert.Empty(Ears.Heard);
        Player.Owner.Send(Messages.OnUnlockCutscene);
        Seconds(4);
        Assert.InRange(Assert.Single(Beats(start)), 13.4f, 13.6f);
        Assert.Single(Managers.Ended);
        Assert.Empty(Errors);
        Player.OnUnlockCutscene();
        // An unlock without a lock only logs an error.
        Assert.Equal(["ERROR, UNLOCKED A NOT LOCKED CUTSCENE"], Errors);
    }

    [Fact]
    public void ALockInTheLastMomentHoldsTheEndToo()
    {
        var cutscene = Written(1);
        // The lock lies so close to the end that one long frame can pass both. The lock has to be
        // taken first, or the story would end in spite of it.
        cutscene.Owner.Add(0.99f, Event(CutsceneFlowEventTypes.lockCutscene));
        Player.PlayCutscene(cutscene);
        Frames(30);
        Frames(1, 0.08);
        Frames(100, 0.08);
        Assert.True(Player.InCutscene());
    }

    [Fact]
    public void OfTwoLocksTheLastOneCounts()
    {
        var cutscene = Written(60, 20);
        var start = TimeManager.time;
        Player.PlayCutscene(cutscene);
        // The story runs for a second before each lock, which then holds for 5 s and for 2 s. The
        // beat at 20 is expected at about 22, so only the 2 s of the last lock are added; with
        // both it would be 27.
        foreach (var span in new[] { 5, 2 })
        {
            Seconds(1);
            Player.Owner.Send(Messages.OnLockCutscene);
            Seconds(span);
            Player.Owner.Send(Messages.OnUnlockCutscene);
        }
        Seconds(20);
        Assert.InRange(Assert.Single(Beats(start)), 21.9f, 22.1f);
    }

    [Fact]
    public void WhatIsSwitchedOffWaitsUntilItIsOn()
    {
        var cutscene = Written(9, 0.5f);
        // Each entry sits on an object of its own, so it can be switched off without touching the
        // story.
        var entry = cutscene.CutsceneDatas[0].Owner;
        entry.SetActive(false);
        Player.PlayCutscene(cutscene);
        Seconds(1);
        Assert.Empty(Ears.Heard);
        entry.SetActive(true);
        Frames(1);
        // The entry is half a second overdue by now; it is made up for in the next frame and not
        // skipped.
        Assert.Single(Ears.Heard);
    }

    [Fact]
    public void ACutSceneThatAnswersTheEndOfAnotherLives()
    {
        var next = Written(-1, 0.2f);
        // The coordinator starts this story from within the message that reports the end of the
        // first. Clearing up after the first must not take the new one along.
        Managers.PlaysNext = next;
        Player.PlayCutscene(Written(0.1f));
        Seconds(1);
        Assert.True(Player.InCutscene());
        Assert.Single(Ears.Heard);
    }

    [Fact]
    public void WhatEndsTheCutSceneIsItsLastWord()
    {
        var cutscene = Written(5, 0.5f);
        // Ends the story at 0.4, so the beat at 0.5 must stay away although the frames afterwards
        // run past it.
        cutscene.Owner.Add(0.4f, Tell(Player.Owner, "OnEndCutscene"));
        Player.PlayCutscene(cutscene);
        Frames(20);
        Frames(5, 0.08);
        Assert.Single(Managers.Ended);
        Assert.Empty(Ears.Heard);
    }

    [Fact]
    public void ReplacedItKeepsWhatHappenedAndRepeatedItForgets()
    {
        var first = Written(9, 0.1f);
        Player.PlayCutscene(first);
        Seconds(0.5f);
        Player.PlayCutscene(Written(9));
        Frames(1);
        Player.PlayCutscene(first);
        Seconds(0.5f);
        // The story was replaced and not ended, so its entry still counts as done when it is
        // played again.
        Assert.Single(Ears.Heard);

        View.Position = new(1, 2, 3);
        Player.PlayCutscene(first);
        View.Position = default;
        // A repeat puts the view back to where it was when the story started and forgets what has
        // happened, so the beat comes a second time.
        Player.RepeatCutscene();
        Assert.Equal(new Vector3(1, 2, 3), View.Position);
        Seconds(0.5f);
        Assert.Equal(2, Ears.Heard.Count);
        Assert.Empty(Managers.Ended);
    }

    [Fact]
    public void ARestartTellsEveryoneOnceAndEndsIt()
    {
        Player.PlayCutscene(Written(9));
        TimeManager.Instance.MasterSource!.TimeMultiplier = 0.2f;
        Player.Owner.Send(Messages.OnRestart);
        // The coordinator shares its object with the player and hears the test's message as well
        // as the one the player passes on: two in all. A player that answered its own message
        // again would not stop there.
        Assert.Equal((2, 1), (Managers.Restarts, Managers.Ended.Count));
        Assert.Equal(1, TimeManager.Instance.MasterSource.TimeMultiplier);
    }

    [Fact]
    public void WithoutABattleWhatNeedsOneDoesNothing()
    {
        var written = new SceneObject("Lost") { new Cutscene { totalDuration = 1 } };
        // The factor of 1 keeps the entry that changes the speed from stopping the clock, which
        // would hold off the end.
        foreach (var type in Enum.GetValues<CutsceneDataTypes>()) written.Add(0, new CutsceneData { type = type, timeFactorTo = 1, flowEventType = CutsceneFlowEventTypes.minionCall });
        foreach (var flow in new[] { CutsceneFlowEventTypes.beastLightOn, CutsceneFlowEventTypes.minionEscape, CutsceneFlowEventTypes.rewardNeg }) written.Add(0, Event(flow));
        Player.PlayCutscene(Add(written));
        Seconds(2);
        Assert.Single(Managers.Ended);
        // Other errors may be logged here; only exceptions are ruled out.
        Assert.DoesNotContain(Errors, static error => error.Contains("Exception"));
    }

    [Fact]
    public void ItPassesWithoutGarbage()
    {
        // Half of the forty entries are done in the first frame and half wait for 900 s, so a
        // frame has to go over both kinds without allocating.
        Player.PlayCutscene(Written(1000, [.. Enumerable.Range(0, 40).Select(static i => i < 20 ? 0 : 900f)]));
        Assert.Equal(0, Garbage(() => Frames(1)));
    }
}
