/*
 * Checks how TutorialsManager picks, chains and ends lessons. Lessons.Offer makes named lessons
 * known, ShowTutorial asks for one, and NotifyTutorial with the name of the active lesson ends it.
 * The world has to be walked into before lessons are offered. Besides the active name, the tests
 * watch what a lesson borrows, the pause and the camera, and whether it gives these back.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class TutorialsTests : WorldTest
{
    /// <summary>
    /// Carries no content: its arrival is enough to end a plain lesson.
    /// </summary>
    static readonly Message Next = new();
    static TutorialsManager Teacher => TutorialsManager.Instance;
    static TimeSource Clock => TimeManager.Instance.MasterSource!;

    [Fact]
    public void EachIsShownOnceInItsOwnWorldAndOneAtATime()
    {
        Walk();
        Lessons.Offer(("First", new Plain()), ("Second", new Plain()), ("Foreign", new Plain { WorldID = "Skae" }));
        // "Foreign" belongs to another world, "Unknown" was not offered, and "Second" comes while
        // "First" is up, so only "First" is shown. The message to "Second" must not end it.
        foreach (var name in (string[])["Foreign", "Unknown", "First", "Second"]) Teacher.ShowTutorial(name);
        Teacher.NotifyTutorial("Second", Next);
        Assert.Equal("First", Teacher.ActiveTutorialName);
        Teacher.NotifyTutorial("First", Next);
        Teacher.ShowTutorial("First");
        Assert.False(Teacher.InTutorial);
        // An unknown name counts as watched, while the refused lessons stay unwatched and can
        // still come.
        Assert.Equal([true, false, false, true], ((string[])["First", "Second", "Foreign", "Unknown"]).Select(Teacher.HasWatched));
    }

    [Fact]
    public void ARowEndsWhereItsNextLessonCannotBeShown()
    {
        Walk();
        // The successor does not exist, so the pause and the camera lock must be released as if
        // the row had ended there.
        Lessons.Offer(("First", new Plain { NextTutorial = "Missing", PauseGame = true, LockCamera = true }));
        Teacher.ShowTutorial("First");
        Assert.Equal((true, false), (Clock.IsPaused, Cam.InputEnabled));
        Teacher.NotifyTutorial("First", Next);
        Expect.All((false, false, true), (Teacher.InTutorial, Clock.IsPaused, Cam.InputEnabled));
    }

    [Fact]
    public void BothHalvesAreOneLesson()
    {
        Walk();
        var rest = new Plain { NextTutorial = "Second", Save = false };
        // Gives the second half an object, whose name tells the halves apart below. The active
        // name stays "First" through both, and only the end of the second half leads on.
        _ = new SceneObject("Rest") { rest };
        Lessons.Offer(("First", new Plain { SecondHalf = rest }), ("Second", new Plain()));
        Teacher.ShowTutorial("First");
        Teacher.NotifyTutorial("First", Next);
        Expect.All(("First", "Rest"), (Teacher.ActiveTutorialName, Scenes.FindFirst<Plain>()!.Owner.Name));
        Scenes.FindFirst<Plain>()!.Next();
        Assert.Equal("Second", Teacher.ActiveTutorialName);
    }

    [Fact]
    public void ALessonLeavesThePauseOfOthersAlone()
    {
        Walk();
        Lessons.Offer(("First", new Plain { PauseGame = true, NextTutorial = "Second" }), ("Second", new Plain()));
        // The popup pauses the clock before the lesson does. When the lesson ends, the popup's
        // pause must hold until the popup itself is closed.
        Pages.PushPopup("PausePopup");
        Teacher.ShowTutorial("First");
        Teacher.NotifyTutorial("First", Next);
        Teacher.NotifyTutorial("Second", Next);
        Assert.True(Clock.IsPaused);
        Pages.PopPopup();
        Assert.False(Clock.IsPaused);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoLeavesBeforeTheEndOfTheFirstTaskIsTaughtAgain(bool hasFinished)
    {
        Things.Add(static () => new("00_FollowFriselFootprints") { new Quest() });
        Walk();
        // The state of a player who has begun the first task and seen the lesson. If the quest is
        // unfinished, both marks must be cleared a frame after the lessons are offered; if it is
        // finished, both stay.
        GameData.FriselStarted = true;
        DataManager.SetGenericData("Evade_TutorialWatched", true);
        Scenes.FindFirst<Quest>()!.IsCompleted = hasFinished;

        Lessons.Offer(("Evade_Tutorial", new Plain()));
        Frames(1);
        Assert.Equal((hasFinished, hasFinished), (Teacher.HasWatched("Evade_Tutorial"), GameData.FriselStarted));
    }

    [Fact]
    public void APlaceShowsItsLessonAndIsGone()
    {
        Walk();
        Lessons.Offer(("First", new Plain()));
        var place = Scenes.Add(new("Place") { new BoxCollider { Size = new(4), IsTrigger = true }, new TutorialTrigger { TutorialToShow = "First" } });
        Seconds(0.2f);
        Assert.True(Teacher.InTutorial && place.IsDestroyed);
    }

    /// <summary>
    /// Adds nothing to Tutorial, so what the tests see comes from the base class and the fields
    /// they set.
    /// </summary>
    sealed class Plain : Tutorial;
}
