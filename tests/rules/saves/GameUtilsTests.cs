/*
 * Checks helpers for searching object trees, remembering switched-off objects, delayed actions,
 * shuffling and copying records. Tree gives the searches active, inactive and nested objects to
 * tell apart. The timed checks count frames of a sixtieth of a second, and persistence is tested
 * by entering the same world twice.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class GameUtilsTests : SavedWorldTest
{
    sealed class Mark : Component;

    static SceneObject Tree() => new("Root")
    {
        new SceneObject("A", active: false) { new Mark(), new SceneObject("Deep") { new Mark() }, new SceneObject("C") },
        new SceneObject("B") { new Mark(), new Mark() },
        new SceneObject("C"),
    };

    [Fact]
    public void ChildrenAndPartsAreFound()
    {
        Enter("Frisel");
        var root = Scenes.Add(Tree());
        // The tree holds two objects called C. The one directly under the root wins over the one
        // inside A, although A comes first.
        Assert.Same(root.Children[2], GameUtils.FindChildRecursive(root, "C"));
        var deep = GameUtils.FindChildRecursive(root, "Deep")!;
        Assert.Equal("Deep", deep.Name);
        Assert.Null(GameUtils.FindChildRecursive(root, "D"));
        Assert.Same(root.Children[0], GameUtils.FindComponentInChildren<Mark>(root)!.Owner);
        var (all, active) = (new List<Mark>(), new List<Mark>());
        GameUtils.GetAllComponents(root, all);
        GameUtils.GetAllComponents2(root, active);
        // One entry per object: B carries two marks and is listed once. Deep is missing from the
        // second list because its parent A is inactive.
        Assert.Equal(["A", "Deep", "B"], all.Select(m => m.Owner.Name));
        Assert.Equal(["B"], active.Select(m => m.Owner.Name));
        Assert.Same(deep.Get<Mark>(), deep.GetComponentInParents<Mark>());
        // The search begins at the object itself, climbs through inactive parents and never looks
        // down, hence null for the root.
        Assert.Same(root.Children[0].Get<Mark>(), root.Children[0].Children[1].GetComponentInParents<Mark>());
        Assert.Null(root.GetComponentInParents<Mark>());
    }

    [Theory]
    [InlineData("Persistent_Chest", false)]
    [InlineData("NewPersistentChest", false)]
    [InlineData("Chest_Persistent", true)]
    [InlineData("persistent_Chest", true)]
    public void ThingsStayAsTheyWereLeft(string name, bool comesBack)
    {
        Things.Add(() => new(name) { new PersistentObject() });
        Things.Add(() => new(name + "2") { new PersistentObject { DestroyOnLoadPersistency = true } });
        Play("Frisel", () =>
        {
            foreach (var thing in (SceneObject[])[Scenes.Find(name)!, Scenes.Find(name + "2")!])
            {
                // Both are switched off and saved, and only the name decides whether that lasts.
                // Containing the word is not enough: Chest_Persistent comes back, and so does the
                // lower-case form.
                thing.SetActive(false);
                GameUtils.SavePersistentStatus(thing);
            }
        });
        SceneObject[] found = [];
        // The world is registered anew so that found holds the objects as they are built; one that
        // is destroyed on loading could not be looked up by name afterwards.
        Scenes.Register("Frisel", () => [.. WorldManagers.Create(), .. found = [.. Things.Select(make => make())]]);
        Play("Frisel", () => Assert.Equal((comesBack, comesBack), (found[0].IsActiveSelf, !found[1].IsDestroyed)));
        Assert.Empty(Errors);
    }

    [Fact]
    public void WhatTakesTimeWaitsForTheGame()
    {
        Enter("Frisel");
        var thing = Scenes.Add(new SceneObject("Thing", active: false));
        TimeManager.Instance.MasterSource!.Pause();
        GameUtils.SetActive(thing, true, 2);
        // Three seconds pass while the master source is paused, and none of them count. After it
        // resumes, 110 frames are 1.83 seconds, short of the 2 asked for, and 125 are 2.08.
        Frames(180);
        TimeManager.Instance.MasterSource.Resume();
        Frames(110);
        Assert.False(thing.IsActive);
        Frames(15);
        Assert.True(thing.IsActive);

        GameUtils.DisableAfterAnim(thing);
        // With no clip to wait for, the call warns and names the object.
        Assert.Contains("Thing", Assert.Single(Warnings));
        thing.SetActive(true);
        thing.Add(new SceneObject("Lid") { new ClipPlayer(new ObjectClip("Open", 0.5f), new ObjectClip("Close", 3)) });
        GameUtils.DisableAfterAnim(thing);
        // The first clip, of half a second, sets the wait, not the one of 3: still active after 25
        // frames, off after 35.
        Frames(25);
        Assert.True(thing.IsActive);
        Frames(10);
        Assert.False(thing.IsActive);

        var copy = GameUtils.Instantiate(Tree(), new(1, 2, 3), Quaternion.Identity, 1);
        Assert.Equal(new(1, 2, 3), copy.Position);
        // The last argument is a lifetime of one second, which 70 frames exceed.
        Frames(70);
        Assert.True(copy.IsDestroyed);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(30)]
    public void NothingStaysInItsPlace(int length)
    {
        var shuffled = Enumerable.Range(0, length).ToArray();
        GameUtils.Shuffle(shuffled);
        Assert.Equal(Enumerable.Range(0, length), shuffled.Order());
        // Each value equals its starting index, so none may sit at its own. Below two elements
        // there is nowhere to move, and the call must simply cope.
        Assert.True(length < 2 || shuffled.Index().All(e => e.Item != e.Index));
    }

    [Fact]
    public void RecordsAreCopiedAndPrinted()
    {
        var lines = new List<string>();
        void Note(LogLevel level, string text) => lines.Add(text);
        Log.Written += Note;
        var copy = new QuestData();
        GameUtils.CopyFrom(copy, new QuestData { QuestID = "Q", TotalSteps = 4 });
        GameUtils.PrintProperties(copy);
        // Printing null must not throw.
        GameUtils.PrintProperties<QuestData>(null);
        // Log.Written outlives the test, so the handler is taken off before any assertion can fail
        // and leave it attached.
        Log.Written -= Note;
        Assert.Equal(("Q", 4), (copy.QuestID, copy.TotalSteps));
        Assert.Equal(["CopyFrom --> QuestID = Q", "======================", "TotalSteps = 4", "======================"], [lines[0], lines[4], lines[7], lines[^1]]);
    }
}
