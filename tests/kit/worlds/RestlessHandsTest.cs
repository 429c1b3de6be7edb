using System.Runtime.CompilerServices;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>Every button, at every moment: in the fight, in its cut-scenes, in a pause, after a fall and after a victory.</summary>
public abstract class RestlessHandsTest : ArenaTest
{
    readonly FightWatch watch = new();

    /// <summary>Modes, pages and popups.</summary>
    protected HashSet<string> Seen => watch.Seen;

    /// <summary>When each fight ended, and with how much health.</summary>
    /// <param name="awaits">What has to be seen too. Chance may let him wait for it: up to three times as long.</param>
    protected List<(double Second, int Health)> Fumble(string arena, int seed, int minutes, params string[] awaits)
    {
        Worlds.Register(withStory: false);
        Game.End();
        Game.Begin(host, arena);
        Chance.Seed(seed);
        var (hands, pace, ends) = (new RestlessHands(host, seed), new Random(seed), new List<(double, int)>());
        for (var played = 0f; played < minutes * 60 || (played < minutes * 180 && !Seen.IsSupersetOf(awaits));)
        {
            // Ten seconds on a fast machine or on a slow one, which also stumbles.
            var frameTime = pace.Next(5) == 0 ? 0.05f : FrameTime;
            for (var end = host.Now + 10; host.Now < end;)
            {
                var wasFighting = Mode is not (GameplayTypes.OpenWorld or GameplayTypes.None);
                hands.NextFrame();
                played += Pass(frameTime > FrameTime && pace.Next(20) == 0 ? 0.3f : frameTime);
                if (wasFighting && Mode == GameplayTypes.OpenWorld) ends.Add((host.Now, Hero.Hp));
            }
            if (Mode == GameplayTypes.Fight && !Hero.IsDead) TurnTheFight(pace.Next(8), hands);
        }
        return ends;
    }

    /// <summary>However hard the battle is, he must come to fall, to pay for a revive, to what a weak beast has left, and to win.</summary>
    void TurnTheFight(int way, RestlessHands hands)
    {
        switch (way)
        {
            case 0: Hero.SetHp(Hero.Hp / 5 + 1, Hero.HpMax); break;
            case 1: GameData.AddGems(10, countForAchievement: false); break;
            case 2 or 3:
                Beast.SetHp(1, Beast.HpMax);
                Hero.SetHp(Hero.HpMax, Hero.HpMax);
                break;
            case 4 or 5: FightGoesOn(hands); break;
            case 6: Beast.SetHp(Math.Min(Beast.Hp, Beast.HpMax / 4), Beast.HpMax); break;
        }
    }

    /// <summary>Hands off: whatever he did comes to its end, and he obeys as before.</summary>
    void FightGoesOn(RestlessHands hands)
    {
        hands.LetGo();
        Expect(static () => Hero.IsIdle);
        Expect(static () => Hero.IsBlocking, Keyboard.S);
        Expect(static () => Hero.IsIdle);
        Expect(static () => Hero.IsAttackingOnly, Keyboard.Space);
    }

    void Expect(Func<bool> happens, Keyboard? key = null, [CallerArgumentExpression(nameof(happens))] string what = "")
    {
        static bool IsInterrupted() => Mode != GameplayTypes.Fight || Hero.IsDead || UIManager.Instance.FrontPopup != null || UIManager.Instance.ActivePage?.Owner.IsActive != true;
        var press = key is { } down ? host.Input.Key(down) : null;
        for (var frame = 0; !IsInterrupted() && !happens(); frame++)
        {
            if (frame > 600) Assert.Fail($"Up to second {host.Now:F1} this did not happen: {what}");
            if (frame % 10 == 0) press?.Begin();
            if (frame % 10 == 5) press?.End();
            Pass(FrameTime);
        }
        press?.End();
    }

    static GameplayTypes Mode => GameplaysManager.IfAny?.CurrentGameplayType ?? GameplayTypes.None;

    /// <summary>One frame. Tells how much of it was not spent in a pause.</summary>
    float Pass(float seconds)
    {
        host.Pass(seconds);
        Game.NextFrame();
        watch.Look(seconds);
        return TimeManager.Instance.MasterSource!.IsPaused ? 0 : seconds;
    }
}
