using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>The chief and his throwers, fought to the end by players of all kinds.</summary>
public class GoblinFightTests : IDisposable
{
    const float FrameTime = 1 / 60f;

    readonly List<string> errors = [];

    public GoblinFightTests()
    {
        Scenes.Register("ArenaGoblins", ArenaGoblins.Build);
        Log.Written += Note;
    }

    public void Dispose()
    {
        Log.Written -= Note;
        GC.SuppressFinalize(this);
    }

    void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Error) errors.Add(text);
    }

    readonly record struct Result(bool IsWon, float Seconds, float HealthLeft, int Asked, int Finished);

    static Result Fight(int seed, float answers, float swipesPerSecond, bool waitsForOpenings)
    {
        var host = new HeadlessHost();
        Game.Begin(host, "ArenaGoblins");
        Chance.Seed(seed);
        var rules = GameplaysManager.Instance!;
        Run(() => rules.CurrentGameplayType == GameplayTypes.Fight, 10);
        var (battle, hero) = (rules.CurrentBattleData!, GameManager.Instance!.playerGO!.Get<Character>()!);
        var player = new GoblinFighter(hero, battle, answers, swipesPerSecond, waitsForOpenings);
        var began = TimeManager.time;
        Run(() =>
        {
            player.Play();
            Assert.InRange(hero.Hp, 0, hero.HpMax);
            return rules.completedBattle || hero.IsDead;
        }, 600);
        var result = new Result(rules.completedBattle, TimeManager.time - began, hero.Hp / (float)hero.HpMax, player.Asked, player.Finished);
        Run(() => rules.CurrentGameplayType == GameplayTypes.OpenWorld, 10);
        Assert.Equal(1, TimeManager.Instance!.MasterSource!.TimeMultiplier);
        Game.End();
        return result;

        void Run(Func<bool> until, float longest)
        {
            for (var left = longest; !until(); left -= FrameTime)
            {
                if (left < 0) Assert.Fail($"Nothing came to an end for {longest} seconds: {rules.CurrentGameplayType}, seed {seed}");
                host.Pass(FrameTime);
                Game.NextFrame();
            }
        }
    }

    [Fact]
    public void Balance()
    {
        (string Name, float Answers, float Swipes, bool Waits)[] players = [("weak", 0.35f, 1.2f, false), ("average", 0.65f, 2, false), ("good", 0.92f, 2.6f, true)];
        foreach (var (name, answers, swipes, waits) in players)
        {
            var r = Enumerable.Range(0, 10).Select(seed => Fight(seed, answers, swipes, waits)).ToArray();
            Console.WriteLine($"{name}: wins {r.Count(r => r.IsWon)} of {r.Length}, {r.Average(r => r.Seconds):F0} s ({r.Min(r => r.Seconds):F0} to {r.Max(r => r.Seconds):F0}), health left {r.Average(r => r.HealthLeft):P0}, asked {r.Average(r => r.Asked):F1}, finished {r.Average(r => r.Finished):F1}");
        }
        Assert.Empty(errors.Distinct());
    }
}
