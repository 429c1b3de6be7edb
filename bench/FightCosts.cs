/*
 * Drives a scripted hero through a real fight in a host without a window and times its frames.
 * InFight loads the arena, waits until the fight has begun, and passes a delegate for one frame to
 * the measure it was given. Loading thus stays outside the timing, and Game.End runs only after
 * the result is known.
 */
using System.Diagnostics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerInputs;

namespace Bench;

/// <summary>The largest fight: the goblin chief and two who throw daggers, against a hero who strikes, blocks and evades. Nobody falls.</summary>
static class FightCosts
{
    /// <summary>
    /// Counted in frames: 60 seconds at 60 frames each. It is also 15 whole turns of the 240-frame
    /// script in InFight, so each round begins at the same point of the script.
    /// </summary>
    const int Minute = 3600;

    public static string Frame() => InFight(static frame => Measure.Frames(frame, Minute));

    /// <summary>
    /// Runs the minute once with no rounds before it, so the time includes compiling whatever the
    /// fight is first to use.
    /// </summary>
    public static string SixtySeconds() => InFight(static frame =>
    {
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < Minute; i++) frame();
        return $"{watch.Elapsed.TotalSeconds:0.00} s";
    });

    static string InFight(Func<Action, string> measure)
    {
        var host = new HeadlessHost();
        Worlds.Register();
        Game.Begin(host, "ArenaUlgrot");
        Chance.Seed(1);
        while (GameplaysManager.IfAny?.CurrentGameplayType != GameplaysManager.GameplayTypes.Fight) host.NextFrame();
        var hero = GameManager.Instance.playerGO;
        // With a million points each, no fighter dies and ends the fight while thousands of frames
        // are measured.
        foreach (var fighter in Scenes.FindAll<Character>()) fighter.SetHp(1_000_000, 1_000_000);
        var frames = 0;
        var result = measure(() =>
        {
            // One turn takes 240 frames: strikes at 0, 30, 60 and 90, an evasion held from 120 to
            // 150, a block held from 180 to 230.
            switch (frames++ % 240)
            {
                case 0 or 30 or 60 or 90: hero.Send(Messages.OnSwipeRequest, SwipeDirections.Left); break;
                case 120: hero.Send(Messages.OnEvadeRequest, EvadeDirections.Left); break;
                case 150: hero.Send(Messages.OnEvadeRelease, EvadeDirections.Left); break;
                case 180: hero.Send(Messages.OnBlockRequest); break;
                case 230: hero.Send(Messages.OnBlockRelease); break;
            }
            host.NextFrame();
        });
        Game.End();
        return result;
    }
}
