using Content;
using Content.Skae;
using Engine;
using Wyrmbinder;

namespace Tests;

public class ProwlerTests
{
    static MonsterSpawner[] All => [.. Prowlers.Build().Select(static roamer => roamer.Get<MonsterSpawner>()!)];

    [Fact]
    public void WhoKeepsToTheWaysMeetsNoneOfThem()
    {
        using var game = PlayedGame.Start("Skae", inWindow: false, withStory: false);
        Assert.All(All, static roamer =>
            Assert.True(Cinders.Terrain.FromWays(roamer.Owner.Position.X, roamer.Owner.Position.Z) > Battlefield.Reach, roamer.Owner.Name));
    }
}
