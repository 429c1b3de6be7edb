using Content;
using Content.Skae;
using Engine;
using Wyrmbinder;

namespace Tests;

public class LowStoneTests : ThingsTest
{
    [Theory]
    [InlineData(0.95f)]
    [InlineData(1.3f)]
    [InlineData(1.7f)]
    public void NobodyRunsOnTheSpotBeforeAStoneThatLiesAbout(float size)
    {
        // Side by side, so that there is no way round them.
        Scenes.Register("Try", () => ArcheryYard.With([.. from i in Enumerable.Range(-4, 9) select Basalt.LowStone(new(i * 0.7f * size, 4, i * 40), size)]));
        Begin("Try");
        Play.Hold(Controls.Run, () => Play.Wait(2));
        Assert.True(Hero.Owner.Position.Z > 7, $"He is at {Hero.Owner.Position}.");
    }
}
