/*
 * Checks that the roaming monsters stand clear of the ways and that each can be met, beaten and
 * left again. Win, reward and return to freedom must follow each other before the next one is met.
 */
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.MonsterSpawner;

namespace Tests;

public class RoamerTests : BattlesInTheValleyTest
{
    /// <summary>
    /// Builds the roamers anew at each read.
    /// </summary>
    static MonsterSpawner[] All => [.. Roamers.Build().Select(static roamer => roamer.Get<MonsterSpawner>()!)];

    [Fact]
    public void WhoKeepsToTheWaysMeetsNoneOfThem()
    {
        Begin();
        Assert.All(All, static roamer =>
            Assert.True(Rimewold.Terrain.FromWays(roamer.Owner.Position.X, roamer.Owner.Position.Z) > Battlefield.Reach, roamer.Owner.Name));
    }

    [Fact]
    public void EachCanBeMetAndBeatenWhereHeStandsAndSomeAreNightmares()
    {
        Begin();
        Assert.Contains(All, static roamer => roamer.difficulty == SpawnDifficulty.nightmare);
        // Cuts the bare name out of the owner's name: "MonsterSpawner(Wolf)" gives "Wolf".
        foreach (var name in All.Select(static roamer => roamer.Owner.Name["MonsterSpawner(".Length..^1]))
        {
            Meet(name);
            Win();
            TakeReward();
            AssertIsFree();
        }
    }
}
