using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;
using Wyrmbinder;
using static Tests.Shown;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>
/// A player made of rules, for any world. He knows no quest: he follows the sign on the map, taps what glitters there, fights
/// whoever comes and answers the pages, all with keys and a finger, or with keys alone.
/// </summary>
sealed partial class Traveller(PlayedGame game, Skill skill)
{
    const float NearEnoughToTap = 4, MinutesForAStep = 12;

    readonly Legs legs = new(game);
    readonly HashSet<Vector3> triedChests = [];
    int failures;

    public Diary Diary { get; } = new(game);
    /// <summary>For a game in a window. Without one he takes no pictures.</summary>
    public Album? Album { get; init; }

    /// <summary>He leaves the way for a chest that is no further from it.</summary>
    public float Curiosity { get; init; } = 14;

    /// <summary>Plays on. It fails the test if one step takes him far too long.</summary>
    public void PlayUntil(Func<bool> isDone, [CallerArgumentExpression(nameof(isDone))] string what = "")
    {
        while (!isDone())
        {
            if (Diary.Update())
            {
                legs.Forget();
                order.Clear();
                wrongNext.Clear();
                (failures, duelist) = (0, null);
                // He reads what the book asks of him.
                if (IsFree) game.Wait((Step?.StepDescription.Length ?? 0) / LettersASecond);
            }
            if (Diary.MinutesAtTheStep > MinutesForAStep) GiveUp($"he has not come to this: {what}");
            Act();
        }
        Diary.Update();
    }

    /// <summary>Plays until the book shows a quest, or none is left.</summary>
    public void PlayUpTo(string quest) => PlayUntil(() => IsFree && Step?.Owner.Name == quest, quest);

    void Act()
    {
        if (!IsTalking) Album?.LookAtTheScene();
        if (IsFree) Travel();
        else if (!Learn() && !Fight() && !Play() && !Answer()) game.Frames(1);
    }

    void Travel()
    {
        duelist = null;
        Album?.LookAtThePlace();
        if (LeaveForAnotherWorld() || (Lesson == null && (CollectRewards() || Shop())) || Recover() || OpenChestNearBy()) return;
        if (Goal is not { } goal) game.Wait(0.25f);
        else if (Solve(goal)) failures = 0;
        else if (!Visit(goal) && ++failures > 5) GiveUp($"he finds no way to {goal}");
    }

    /// <summary>Taps what is at a place, or walks into it. False if he can't get there.</summary>
    bool Visit(Vector3 goal)
    {
        var thing = ThingAt(goal);
        // A chest that costs something may have anything at its back.
        if (thing?.Get<PrizeChest>() != null) legs.RunTo(thing.Owner.PointToWorld(new(0, 0, 2)), 1);
        var isThereAWay = thing != null ? Fetch(thing) : legs.RunTo(goal, 1.5f, HasMoved) || legs.RunTo(goal, NearEnoughToTap, HasMoved);
        if (!isThereAWay) legs.Wander();
        game.Wait(0.25f);
        return isThereAWay;

        // A sign may leap to what is nearer as the crow flies, so he only minds when that is at hand, or when it has gone.
        bool HasMoved() => ChestNearBy != null || Goal is not { } now || (now != goal && Vector3.Distance(now, Place) < 10);
    }

    bool Fetch(Collider thing)
    {
        // What is hidden from one side is seen from nearer by, or past the hero's shoulder.
        foreach (var (within, aside) in ((float, float)[])[(NearEnoughToTap, 0), (2.5f, 25), (2.5f, -25), (1.5f, 50)])
        {
            if (!legs.RunTo(thing.Owner.Position, within, () => !thing.IsOn)) return false;
            if (!IsFree || !thing.IsOn) return true;
            if (Vector3.Distance(Place, thing.Owner.Position) > Tap.COLLECT_DISTANCE) return true;
            if (game.HasNoPointer)
            {
                legs.LookAt(thing.Owner.Position);
                game.Press(Controls.Touch);
                return true;
            }
            if (PixelOf(thing) == null)
            {
                legs.LookAt(thing.Owner.Position, aside);
                game.Wait(0.3f);
            }
            if (PixelOf(thing) is not { } pixel) continue;
            game.Touch(pixel);
            return true;
        }
        return false;
    }

    /// <summary>He knows of it even where a rock hides it.</summary>
    TreasureChest? ChestNearBy => Diary.Chests.Find(chest =>
        chest is { IsOn: true, IsOpened: false } && Vector3.Distance(chest.Owner.Position, Place) < Curiosity && !triedChests.Contains(chest.Owner.Position));

    bool OpenChestNearBy()
    {
        if (ChestNearBy is not { } chest) return false;
        triedChests.Add(chest.Owner.Position);
        if (chest.Get<Collider>() is { } lid && Fetch(lid)) game.Wait(2);
        return true;
    }

    void GiveUp(string why)
    {
        game.TakePicture("traveller-gave-up");
        var buttons = string.Join(", ", Buttons(UIRoot.IfAny?.Owner).Select(static one => one.Button.Owner.Name));
        var fighters = string.Join(", ", Scenes.FindAll<Character>().Where(static one => Vector3.Distance(one.Owner.Position, Place) < 20)
            .Select(static one => $"{one.id} {one.Hp}/{one.HpMax}"));
        Assert.Fail($"""
            At "{Step?.StepDescription}" ({Step?.Owner.Name}, {Step?.GetStatus()}) {why}.
            He stands at {Place}; the map leads to {Goal}. Mode {Mode}, page {Page}, lesson {Lesson?.Owner.Name}, talk {IsTalking}, popup {HasPopup}, free {IsFree}.
            The clock runs at {Time.Scale}. Fighters: {fighters}. Buttons: {buttons}
            {Diary}
            {string.Join("\n", Diary.Meetings.TakeLast(60))}
            """);
    }
}
