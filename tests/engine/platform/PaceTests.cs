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

    [Theory]
    [InlineData(0, 1)] // one busy moment
    [InlineData(1000, 4)] // a machine that is too slow for the finer picture is not plagued with it
    public void TheFinerPictureComesBackWhereThereIsRoomForIt(double tooSlowUntil, int mostTries)
    {
        var (before, pace, now, tries) = (Quality.Current, new Pace(), 0.0, 0);
        var chosen = Quality.Current = Quality.Steps[2];
        while (now < 900)
        {
            var was = Quality.Current;
            pace.Note(now += now < 3 || (was == chosen && now < tooSlowUntil) ? 0.04 : 1 / 60.0, rate: 60);
            if (was != chosen && Quality.Current == chosen) tries++;
        }
        Assert.Equal(Quality.Steps[tooSlowUntil > 0 ? 1 : 2], Quality.Current);
        Assert.InRange(tries, 1, mostTries);
        Quality.Current = before;
    }

    [Fact]
    public void NoFinerPictureIsTriedWhileTheWorldIsDrawnSmaller()
    {
        var (before, pace, now) = (Quality.Current, new Pace(), 0.0);
        Quality.Current = Quality.Steps[1];
        while (now < 3) pace.Note(now += 0.04, rate: 60);
        while (now < 60) pace.Note(now += 1 / 60.0, rate: 60, isStretched: true);
        Assert.Equal(Quality.Steps[0], Quality.Current);
        Quality.Current = before;
    }
}
