using System.Diagnostics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerInputs;

namespace Bench;

static class FightCosts
{
    /// <summary>A frame in which both watch each other.</summary>
    public static string Frame() => InFight((host, _, beast) =>
    {
        beast.Owner.Send("OnStopBeastAttacking");
        for (var frame = 0; frame < 300; frame++) host.NextFrame();
        return Measure.Best(host.NextFrame, 200);
    });

    /// <summary>60 seconds of it, with a player who strikes and evades.</summary>
    public static string Minute() => InFight((host, hero, beast) =>
    {
        var best = double.MaxValue;
        for (var time = 0; time < 5; time++)
        {
            var watch = Stopwatch.StartNew();
            for (var frame = 0; frame < 3600; frame++)
            {
                if (frame % 30 == 0) hero.Owner.Send("OnSwipeRequest", SwipeDirections.Left);
                if (beast.IsAttackingOnly) hero.Owner.Send("OnEvadeRequest", EvadeDirections.Left);
                else hero.Owner.Send("OnEvadeRelease", EvadeDirections.Left);
                host.NextFrame();
            }
            best = Math.Min(best, watch.Elapsed.TotalSeconds);
        }
        return $"{best:0.00} s";
    });

    static string InFight(Func<HeadlessHost, Character, Character, string> measure)
    {
        var host = new HeadlessHost();
        Scenes.Register("Arena", Arena.Build);
        Game.Begin(host, "Arena");
        while (GameplaysManager.Instance?.CurrentGameplayType != GameplaysManager.GameplayTypes.Fight) host.NextFrame();
        var (hero, beast) = (GameManager.Instance!.playerGO!.Get<Character>()!, GameplaysManager.Instance.CurrentBattleData!.mainBeastGO!.Get<Character>()!);
        hero.SetHp(1_000_000, 1_000_000);
        beast.SetHp(1_000_000, 1_000_000);
        var result = measure(host, hero, beast);
        Game.End();
        return result;
    }
}
