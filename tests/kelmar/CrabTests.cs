using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class CrabTests() : EncounterPlayTest("kelmar")
{
    static IEnumerable<Character> Friends => new[] { Rules.CurrentBattleData!.minionLeft, Rules.CurrentBattleData.minionRight }
        .Where(static crab => crab.OrNone()?.IsActive == true).Select(static crab => crab!.Get<Character>()!);

    void AssertCheap(string name)
    {
        var (lowest, highest) = game.TakePictures($"kelmar/{name}");
        Assert.True(lowest < 45_000 && highest < 150_000, $"{lowest} and {highest} triangles.");
    }

    [Theory, Played]
    public void WhoComesOutOfTheSandIsSentBack(bool inWindow)
    {
        using var _ = game = PlayedGame.Start("ArenaFlatCrab", inWindow);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Cutscene);
        Look("crab", 0.4f, 0.5f, 0.55f, 0.8f, 0.6f);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
        AssertCheap("crabs");
        Look("crab", 0.5f, 2.6f, 0.8f, 0.8f);
        Wound(to: 10);
        while (Friends.Any(static crab => !crab.IsDead))
        {
            game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.KillQTE);
            Look("crab", 0.5f, 0.9f, 0.4f);
            game.Until(static () => Prompts.Target != null);
            Look("crab", 0.3f);
            PressForTargets(1);
            Look("crab", 0.2f, 0.15f, 0.25f, 0.25f, 0.4f);
            game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
            Assert.True(Rules.CurrentBattleData!.Get<MinionFightDirector>()!.QteMinion!.Get<Character>()!.IsDead);
        }
    }
}
