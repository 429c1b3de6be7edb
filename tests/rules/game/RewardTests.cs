using Wyrmbinder;
using static Wyrmbinder.MonsterSpawner;

namespace Tests;

public class RewardTests
{
    [Theory]
    [InlineData(SpawnDifficulty.easy, 0, 20, 12, 20, 12)]
    [InlineData(SpawnDifficulty.medium, 0, 20, 10, 25, 10)]
    [InlineData(SpawnDifficulty.medium, 2, 20, 10, 35, 20)]
    [InlineData(SpawnDifficulty.hard, 0, 20, 30, 30, 40)]
    [InlineData(SpawnDifficulty.hell, 1, 20, 10, 54, 30)]
    public void HarderFightsPayMoreInWholeTens(SpawnDifficulty difficulty, int minions, float experience, float coins, int experienceWon, int coinsWon) =>
        Assert.Equal((experienceWon, coinsWon), GameplaysManager.Reward(difficulty, minions, experience, coins));
}
