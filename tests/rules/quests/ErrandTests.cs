/*
 * Plays errands in which the hero works at places in the world, and checks what his work leaves
 * behind. Begin sets up the quests, CloseBook clears the view, and Touch clicks on a job's handle,
 * after which the hero walks there and works. The tests then compare objects, counters and the
 * load on his back, partly after ComeBack, when all must be as he left it.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class ErrandTests : StoryTest
{
    static readonly Vector3 bridge = new(0, 0, 5), rock = new(3, 0, 5);

    /// <summary>
    /// Looked up anew at each use, because ComeBack starts the game again and a quest kept from
    /// before would be out of date.
    /// </summary>
    static Quest Mending => Quests.NormalQuests[0];
    static string Left => string.Join(' ', new[] { "Hole", "Plank1", "Plank2" }.Where(static name => Scenes.Find(name) is { IsActive: true }));
    static float RockAt => Scenes.Find("Rock")!.Position.X;

    [Fact]
    public void EachClickLeavesSomethingThatIsStillThereAfterARestart()
    {
        // The hole takes two clicks: the first leaves Plank1, the second leaves Plank2 and clears
        // the hole. The rock takes one and goes from x 3 to 3 + 2 = 5. These jobs may be done in
        // any order, so the rock can come between the two clicks.
        Begin(() => Quest("01_Mend", "Mend", Work("Mend the bridge, and roll the rock away.",
            new Job(Crafts.Hammers, bridge, Clicks: 2) { Clears = [new("Hole")], Leaves = [new("Plank1"), new("Plank2")] },
            new Job(Crafts.Heaves, rock) { Moves = [(new("Rock", rock), By: new(2, 0, 0), default)] })));
        CloseBook();
        Assert.Equal(("Hole", 3f), (Left, RockAt));

        Touch(0);
        Played.Wait(3);
        Assert.Equal(("Hole Plank1", 3f, 1), (Left, RockAt, Mending.Steps[0].InteractedCount));
        // He went there, and has put his sword away.
        Assert.Equal((true, false), (Vector3.Distance(Hero.Position, bridge) < 1, WorldGame.Instance.Player.Sword!.IsActive));

        ComeBack();
        Assert.Equal(("Hole Plank1", 3f), (Left, RockAt));
        Touch(1);
        Played.Wait(3);
        Assert.Equal(("Hole Plank1", 5f, false), (Left, RockAt, Mending.IsCompleted));
        ComeBack();
        Assert.Equal(("Hole Plank1", 5f), (Left, RockAt));
        Touch(0);
        Played.Until(static () => Mending.IsCompleted, within: 5);
        ComeBack();
        Assert.Equal(("Plank1 Plank2", 5f), (Left, RockAt));
    }

    [Fact]
    public void WhoRunsAwayBeforeHeHasBegunCanClickAgain()
    {
        Begin(() => Quest("01_Mend", "Mend", WorkInTurn("First the hole, then the rock.",
            new Job(Crafts.Digs, bridge), new Job(Crafts.Heaves, rock))));
        CloseBook();
        Assert.False(Handle(1).IsActive);
        Touch(0);
        // Walking off this early calls the work off: the click is not counted, and the handle
        // stays ready for another.
        Played.Hold(Keyboard.W, () => Played.Wait(0.2f));
        Played.Wait(2);
        Assert.Equal(0, Mending.Steps[0].InteractedCount);
        Touch(0);
        Played.Wait(3);
        Assert.Equal((1, false, true), (Mending.Steps[0].InteractedCount, Handle(0).IsActive, Handle(1).IsActive));
    }

    [Fact]
    public void WhatHeHasGatheredIsOnHisBackUntilTheWorkThatItIsFor()
    {
        Begin(() =>
        {
            var fetching = Quest("01_Fetch", "Fetch", Gather("Fetch two.", 2, Enumerable.Range(0, 3).Select(static i => Pickups.WoodenPlank($"Plank{i}", new(30 + i, 0, 0)))), OnHisBack(SnowFinds.Plank));
            Quest("02_Mend", "Mend", Work("Mend it.", new Job(Crafts.Hammers, bridge, Clicks: 2)), Uses(fetching));
        });
        CloseBook();
        Assert.Equal(0, OnHisBackNow());
        // The message alone counts as a find, so the hero need not walk to the planks, which lie
        // 30 units away and more.
        Notify(Messages.CollectItem, Item.ItemID.WoodenPlank);
        Assert.Equal(1, OnHisBackNow());
        Notify(Messages.CollectItem, Item.ItemID.WoodenPlank);
        Assert.Equal(2, OnHisBackNow());
        ComeBack();
        CloseBook();
        Assert.Equal(("02_Mend", 2), (Active, OnHisBackNow()));
        Touch(0, "02_Mend");
        Played.Wait(3);
        // The second quest uses what the first one gathered: one of its two clicks is done, so one
        // of the two pieces is left.
        Assert.Equal(1, OnHisBackNow());

        int OnHisBackNow()
        {
            Played.Frames(2);
            return Scenes.Find("Load")?.Children.Count(static thing => thing is { Name: "Piece", IsActive: true }) ?? 0;
        }
    }

    /// <summary>
    /// Handles that are not yet due, or already done, are inactive, and a plain search would miss
    /// them.
    /// </summary>
    static SceneObject Handle(int number, string quest = "01_Mend") => Scenes.Find($"{quest}_1_Handle{number}", inactiveToo: true)!;

    void Touch(int number, string quest = "01_Mend") =>
        Played.Touch(Scenes.FindTagged("MainCamera")!.Get<Camera>()!.ToScreen(Handle(number, quest).Position).AsVector2());
}
