using Engine;

namespace Tests;

public class PaceTests
{
    [Theory]
    [InlineData(17, 17, 0)]
    [InlineData(17, 900, 0)] // loads something now and then
    [InlineData(20, 20, 0)]
    [InlineData(40, 40, 2)]
    public void LowersTheQualityOnlyWhereDrawingIsAlwaysSlow(int milliseconds, int eachTenth, int steps)
    {
        var (before, pace, now) = (Quality.Current, new Pace(), 0.0);
        Quality.Current = Quality.Steps[3];
        for (var frame = 0; frame < 60; frame++) pace.Note(now += (frame % 10 == 0 ? eachTenth : milliseconds) / 1000.0, rate: 60);
        Assert.Equal(Quality.Steps[3 - steps], Quality.Current);
        Quality.Current = before;
    }
}
