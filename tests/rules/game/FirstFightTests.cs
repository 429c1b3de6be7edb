using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The first fight of the game, fought to its end again and again.</summary>
public class FirstFightTests : IDisposable
{
    const float FrameTime = 1 / 60f;

    readonly List<string> errors = [];

    public FirstFightTests()
    {
        Scenes.Register("Arena", Arena.Build);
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

    /// <summary>How a fight went: who won, after how many seconds, and with how much of his health left.</summary>
    readonly record struct Result(bool IsWon, float Seconds, float HealthLeft);

    Result Fight(int seed, float answers, float swipesPerSecond, bool waitsForOpenings)
    {
        var host = new HeadlessHost();
        Game.Begin(host, "Arena");
        Chance.Seed(seed);
        var rules = GameplaysManager.Instance!;
        Run(() => rules.CurrentGameplayType == GameplaysManager.GameplayTypes.Fight, 10);
        var (hero, beast) = (GameManager.Instance!.playerGO!.Get<Character>()!, rules.CurrentBattleData!.mainBeastGO!.Get<Character>()!);
        var player = new Duelist(hero, beast, answers, swipesPerSecond, waitsForOpenings);
        errors.Clear();
        var began = TimeManager.time;
        Run(() =>
        {
            player.Play();
            Assert.InRange(hero.Hp, 0, hero.HpMax);
            Assert.InRange(beast.Hp, 0, beast.HpMax);
            return rules.completedBattle || hero.IsDead;
        }, 600);
        var result = new Result(rules.completedBattle, TimeManager.time - began, hero.Hp / (float)hero.HpMax);
        Run(() => rules.CurrentGameplayType == GameplaysManager.GameplayTypes.OpenWorld, 10);
        Game.End();
        return result;

        void Run(Func<bool> until, float longest)
        {
            for (var left = longest; !until(); left -= FrameTime)
            {
                if (left < 0) Assert.Fail($"Nothing came to an end for {longest} seconds: {rules.CurrentGameplayType}");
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
            var results = Enumerable.Range(0, 10).Select(seed => Fight(seed, answers, swipes, waits)).ToArray();
            Console.WriteLine($"{name}: wins {results.Count(r => r.IsWon)} of {results.Length}, {results.Average(r => r.Seconds):F0} s ({results.Min(r => r.Seconds):F0} to {results.Max(r => r.Seconds):F0}), health left {results.Average(r => r.HealthLeft):P0}");
        }
        Assert.Empty(errors.Distinct());
    }
}
