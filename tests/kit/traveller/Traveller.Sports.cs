using System.Numerics;
using Engine;
using Wyrmbinder;
using static Tests.Shown;

namespace Tests;

// What is neither walking nor fighting: fish, bow and puzzles.
sealed partial class Traveller
{
    const float BowShot = 22, WithinArmsReach = 9, Hail = 8;

    readonly Fisher fisher = new(game);
    readonly Bowman bow = new(game) { Tremble = 1.2f, Thinks = 0.6f, Lag = 0.15f };
    /// <summary>Levers in the order in which he thinks that they have to be pulled.</summary>
    readonly List<Switch> order = [];
    readonly HashSet<Switch> wrongNext = [];
    /// <summary>From how far he tries next. What he saw when he raised the bow may be hidden behind it.</summary>
    float bowShot = BowShot;
    int misses;
    /// <summary>What she can't hit from where she stands, be it too near or behind a branch.</summary>
    ArrowTarget? hopeless;

    static bool WantsFish => Asks(static step => step.Type == QuestStep.StepType.FISH);

    /// <summary>Goes on with what has a page of its own. False if none of these is on the screen.</summary>
    bool Play() => !HasPopup && !IsTalking && !WorldGame.IsFading && (Fish() || Shoot() || TurnPlatforms());

    /// <summary>Does what the sign stands for, if that is more than going there. False if it isn't.</summary>
    bool Solve(Vector3 goal) => BeginToFish(goal) || Ride(goal) || PullLevers(goal) || ShootFromHere(goal);

    bool BeginToFish(Vector3 goal)
    {
        if (!WantsFish || !Scenes.FindAll<FishingSpot>().Exists(spot => Vector3.Distance(spot.Owner.Position, goal) < 3) || !legs.RunTo(goal, 1.5f)) return false;
        game.Press(Keyboard.Space);
        game.Wait(1);
        return true;
    }

    /// <summary>A ferry waits off the shore, and hears a call. What it costs is asked on a page.</summary>
    bool Ride(Vector3 goal)
    {
        if (Scenes.FindAll<TravelSpot>().Find(one => Vector3.Distance(one.Owner.Position, goal) < 1)?.Get<Collider>() is not { } ferry) return false;
        if (!legs.RunTo(goal, Hail) || !IsFree) return IsFree;
        legs.LookAt(goal);
        game.Wait(0.3f);
        if (game.HasNoPointer) game.Press(Controls.Touch);
        else if (PixelOf(ferry) is { } pixel) game.Touch(pixel);
        game.Wait(0.5f);
        return true;
    }

    bool Fish()
    {
        if (WorldGame.IfAny?.FishingHUD.IsShown() != true) return false;
        if (Fisher.IsPulling) fisher.Pull();
        else if (Fisher.IsBiting) fisher.Hook();
        else if (!WantsFish) game.Press(Keyboard.Back);
        game.Frames(6);
        return true;
    }

    /// <summary>Takes the bow for what only an arrow can reach or break.</summary>
    bool ShootFromHere(Vector3 goal)
    {
        if (Wyrmbinder.Ysolde.HasBow && Rocks(near: goal) is { } rocks)
        {
            if (!legs.RunTo(goal, bowShot / 2)) return false;
            legs.LookAt(goal);
            bow.Raise();
            if (Wyrmbinder.Ysolde.EquippedArrowType != Arrow.ArrowTypes.Explosive) game.Press(Controls.SwapArrows);
            bow.ShootAt(rocks.Owner);
            return true;
        }
        var target = !Wyrmbinder.Ysolde.HasBow ? null : Scenes.FindAll<ArrowTarget>()
            .Where(one => IsWanted(one) && one.Get<OnTapEvent>() == null && Vector3.Distance(one.Owner.Position, goal) < BowShot)
            .MinBy(one => Vector3.Distance(one.Owner.Position, goal));
        if (target == null || !legs.RunTo(goal, bowShot, () => Sees(target) && Vector3.Distance(Place, goal) < bowShot + 2)) return false;
        if (IsFree && !Sees(target)) legs.RunTo(goal, BowShot / 3);
        if (IsFree) legs.LookAt(goal);
        if (IsFree) bow.Raise();
        return true;
    }

    // Until nothing is left that the step wants, or the story takes the bow away.
    bool Shoot()
    {
        if (!Wyrmbinder.Ysolde.BowEnabled || WorldGame.IfAny?.BowHUD is not { } page || !page.IsShown()) return false;
        if (!Bowman.CanShoot)
        {
            // A challenge is read first, and its end too.
            if (BowChallengesManager.IsRunning) game.Press(Keyboard.Enter);
            game.Frames(3);
        }
        else if (NextTarget() is { } next) ShootAt(next);
        else ComeCloser(page, insteadOf: null);
        return true;

        void ShootAt(ArrowTarget target)
        {
            if (target.OnlyExplosiveArrow != (Wyrmbinder.Ysolde.EquippedArrowType == Arrow.ArrowTypes.Explosive)) game.Press(Controls.SwapArrows);
            bow.ShootAt(target.Owner);
            misses = target.IsAlive() && !target.Hit ? misses + 1 : 0;
            if (misses == 0) bowShot = BowShot;
            else if (misses > 5) ComeCloser(page, insteadOf: target);
        }
    }

    /// <summary>What lies near the middle of the picture, and near the sign.</summary>
    ArrowTarget? NextTarget()
    {
        var eye = Camera.Main!.Owner;
        return Scenes.FindAll<ArrowTarget>().Where(one => one != hopeless && IsWanted(one) && Sees(one) && Vector3.Distance(one.Owner.Position, eye.Position) < 2 * BowShot)
            .MinBy(one => Angles.Apart(eye.Forward, one.Owner.Position - eye.Position) + (Goal is { } goal ? Vector3.Distance(goal, one.Owner.Position) : 0));
    }

    void ComeCloser(UIBowHUD page, ArrowTarget? insteadOf)
    {
        hopeless = insteadOf;
        if (BowChallengesManager.IsRunning || !page.CloseBowSessionButton.IsReady())
        {
            game.Wait(0.2f);
            return;
        }
        bow.PutAway();
        (misses, bowShot) = (0, bowShot < 5 ? BowShot : bowShot * 0.7f);
        // Bats are hard to hit from right below.
        if (Goal is { } goal && Vector3.Distance(Place, goal) < WithinArmsReach) legs.RunTo(Place + 10 * Vector3.Normalize((Place - goal) with { Y = 0 }), 2);
    }

    /// <summary>They glow where an arrow with a fuse belongs.</summary>
    static FragileRocks? Rocks(Vector3 near) =>
        Scenes.FindAll<FragileRocks>().Find(one => Vector3.Distance(one.Owner.Position, near) < 6 && one.Get<SphereCollider>() is { Enabled: true });

    /// <summary>The book asks for it, or the sign stands on it.</summary>
    static bool IsWanted(ArrowTarget target) => !target.Hit && (!target.OnlyExplosiveArrow || Wyrmbinder.Ysolde.BowExplosiveDiscovered)
        && (BowChallengesManager.IsRunning ? target.UsedInBowChallenge : Asks(step => step switch
        {
            { Type: QuestStep.StepType.KILL, CharID: var kind } => target.Get<BatTarget>()?.BatID == kind,
            { GenericStepType: QuestStep.GenericTaskTypes.BrokeJar } => target.Get<Jar>() != null,
            { GenericStepType: QuestStep.GenericTaskTypes.BrokeBarrel } => target.Get<BarrelTarget>() != null,
            { Type: QuestStep.StepType.GENERIC_TASK } => false,
            _ => Goal is { } goal && Vector3.Distance(target.Owner.Position, goal) < 2.5f,
        }));

    /// <summary>He tries, and remembers. A wrong lever puts all of them up again.</summary>
    bool PullLevers(Vector3 goal)
    {
        if (Step is not { Type: QuestStep.StepType.WAIT_MSG_EVENT }) return false;
        var group = Scenes.FindAll<SwitchGroup>().Find(one => one.Combination.Any(lever => Vector3.Distance(lever.Owner.Position, goal) < WithinArmsReach));
        if (group == null) return false;
        Switch[] levers = [.. group.Owner.GetAllBelow<Switch>()];
        var down = levers.Count(static lever => lever.Triggered);
        var next = down < order.Count ? order[down] : levers.First(lever => !order.Contains(lever) && !wrongNext.Contains(lever));
        // They stand in a row, and the key takes the one that he stands before.
        if (game.HasNoPointer) legs.RunTo(next.Owner.PointToWorld(new(0, 0, 1.2f)), 0.6f);
        if (next.Get<Collider>() is not { } handle || !Fetch(handle)) return false;
        game.Wait(0.8f);
        // The quest book may have come between.
        if (!next.Triggered && !HasPopup) wrongNext.Add(next);
        else if (next.Triggered && !order.Contains(next))
        {
            order.Add(next);
            wrongNext.Clear();
        }
        return true;
    }

    bool TurnPlatforms()
    {
        if (Page != UISkaeMinigamePlatformsHUD.Name) return false;
        var page = UIManager.Instance.ActivePage!.Get<UISkaeMinigamePlatformsHUD>()!;
        if (page.ExitButton.IsReady() && page.SkaeMinigame is { } works)
        {
            // Whether a stone lies in its bridge can be seen.
            if (works.Platforms1?.GetCurrentIndex() != 0) game.Press(Controls.FirstSwitch);
            else if (works.Platforms2?.GetCurrentIndex() != 0) game.Press(Controls.SecondSwitch);
            else game.Press(Controls.ThirdSwitch);
        }
        game.Wait(0.5f);
        return true;
    }
}
