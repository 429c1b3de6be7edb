using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Kills a game at any moment, in fights and scenes, on pages, while something is paid, and looks whether all is there afterwards.</summary>
sealed class Reaper(PlayedGame game, Ledger ledger, int seed)
{
    const float WaitsForHisMoment = 60;
    // Or nobody would ever see the end of a long scene.
    const int MostInAStep = 2, MostOfARareMoment = 5;

    sealed class Killed : Exception;

    static readonly (string Name, Func<Ledger, bool> IsNow)[] moments =
    [
        ("on the road", static _ => Shown.IsFree),
        ("in a fight", static _ => Shown.Mode == GameplaysManager.GameplayTypes.Fight),
        ("in a scene", static _ => CutscenesManager.IfAny?.InCutscene() == true),
        ("in a talk", static _ => Shown.IsTalking),
        ("on a page", static _ => Shown.HasPopup),
        ("at a reward", static _ => UIRoot.IfAny?.IsOpen("RewardPage") == true),
        ("while paying", static ledger => ledger.HasChanged),
        ("anywhere", static _ => true),
    ];

    /// <summary>These are short, so he takes some of them whenever they come: one in so many of their frames.</summary>
    static readonly (string Name, Func<bool> IsNow, int OneIn)[] rareMoments =
    [
        ("while loading", static () => Scenes.IsLoading || Scenes.Current == "loading", 3),
        ("on the map", static () => Shown.Page == "WorldMapPage", 200),
        ("as a bought door opens", static () => Shown.Page == "WorldMapPage" && WorldGame.Get()?.WorldMap?.doors.Any(IsOpeningForGems) == true, 20),
        ("in the ending", static () => Scenes.Current == WayDown.Below, 600),
    ];

    readonly Random dice = new(seed);
    readonly List<string> deaths = [];
    double next;
    int moment, most;
    float secondsBetween;

    public int Deaths => deaths.Count;
    /// <summary>Moments in which nobody has died yet.</summary>
    public IEnumerable<string> Spared => moments.Select(static one => one.Name).Concat(rareMoments.Select(static one => one.Name))
        .Where(name => !deaths.Exists(death => death.Contains(name)));

    /// <summary>Lets somebody play, and go on, until he is done. Meanwhile he is killed now and then, but not more often in all than this.</summary>
    public void Watch(int most, float secondsBetween, Action play)
    {
        (this.most, this.secondsBetween) = (most, secondsBetween);
        Choose();
        for (var isDone = false; !isDone;)
        {
            game.BetweenFrames = EachFrame;
            try
            {
                play();
                isDone = true;
            }
            catch (Killed) { StartAgain(); }
        }
    }

    void Choose() => (next, moment) = (game.Played + 2 * secondsBetween * dice.NextDouble(), dice.Next(moments.Length));

    static bool IsOpeningForGems(UIBeastDoor door) => door is { doorState: UIBeastDoor.DoorStates.OpeningAnimating, worldType: not WorldType.FRISEL };

    static string Place => $"{Scenes.Current} {Shown.Step?.StepID}";

    void EachFrame()
    {
        ledger.Look();
        if (Deaths >= most) return;
        foreach (var (name, isNow, oneIn) in rareMoments)
            if (isNow() && dice.Next(oneIn) == 0 && deaths.Count(death => death.Contains(name)) < MostOfARareMoment) throw new Killed();
        if (game.Played < next || (!moments[moment].IsNow(ledger) && game.Played < next + WaitsForHisMoment)) return;
        if (Shown.Step == null || deaths.Count(static death => death.StartsWith(Place, StringComparison.Ordinal)) < MostInAStep) throw new Killed();
    }

    void StartAgain()
    {
        var (common, rare) = (moments.Where(one => one.IsNow(ledger)), rareMoments.Where(static one => one.IsNow()));
        deaths.Add($"{Place}: {string.Join(", ", common.Select(static one => one.Name).Concat(rare.Select(static one => one.Name)))}");
        // Between two worlds either may be the next. Nobody begins again below, but where he went down.
        var (isBetweenWorlds, cameFrom) = (Scenes.IsLoading || Scenes.Current == "loading", WayDown.CameFrom);
        var deeds = GameCenterAchievements.InOrder.Where(IsDone).ToArray();
        game.BetweenFrames = () => ledger.Look();
        game.StartAfterAKill();
        game.BetweenFrames = null;
        var before = ledger.Now;
        game.Until(ledger.Look);
        Assert.Equal(before.Shared, ledger.Now.Shared);
        if (before.Scene == WayDown.Below) Assert.Equal(cameFrom, ledger.Now.Scene);
        else if (!isBetweenWorlds) Assert.Equal(before, ledger.Now);
        Assert.All(deeds, static deed => Assert.True(IsDone(deed)));
        Choose();
    }

    static bool IsDone(GameCenterAchievements.AchievementType deed) => GameCenterAchievements.IfAny?.IsDone(deed) == true;

    public override string ToString() => string.Join('\n', deaths);
}
