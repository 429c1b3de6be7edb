/*
 * Feeds Fineness with simulated frame times and checks the share of pixels it settles on and how
 * often it changes. Play is the machine: each frame's cost depends on the current share, so every
 * choice of Fineness acts on what it is told next.
 */
using Engine;

namespace Tests;

public class FinenessTests
{
    /// <summary>Five minutes on a machine that needs so many milliseconds for a whole picture, and half of that for what no pixel changes.</summary>
    [Theory]
    [InlineData(8, 1, 0)]
    [InlineData(16.5, 1, 0)] // it just keeps the pace
    [InlineData(18, 0.7f, 1)]
    [InlineData(20, 0.65f, 1)]
    [InlineData(22, 0.5f, 1)]
    [InlineData(40, 0.4f, 1)]
    public void TheWorldIsDrawnJustSoMuchSmallerThatThePaceIsKept(double milliseconds, float share, int changes)
    {
        var fineness = new Fineness();
        Assert.Equal(changes, Play(fineness, milliseconds, seconds: 300));
        Assert.Equal(share, fineness.Share, 0.01f);
    }

    [Fact]
    public void ADearViewIsAnsweredBeforeItIsOver()
    {
        var fineness = new Fineness();
        Play(fineness, 10, seconds: 10);
        // A single step must lead straight to the right share within 0.6 seconds.
        Assert.Equal(1, Play(fineness, 22, seconds: 0.6));
        Assert.Equal(0.5f, fineness.Share, 0.01f);
    }

    [Fact]
    public void ABusyMomentIsNotPaidForLong()
    {
        var fineness = new Fineness();
        for (var load = 0; load < 50; load++)
        {
            // At 200 milliseconds a picture this is only three slow frames, too few to lower the
            // share for good.
            Play(fineness, 200, seconds: 0.5);
            Play(fineness, 10, seconds: 3);
        }
        Assert.Equal(1, fineness.Share);
        // After all those loads a lasting strain must still be noticed.
        Play(fineness, 19, seconds: 10);
        Assert.True(fineness.Share < 1);
        Play(fineness, 10, seconds: 60);
        Assert.Equal(1, fineness.Share);
    }

    static int Play(Fineness fineness, double milliseconds, double seconds)
    {
        const double Period = 1000 / 60.0;
        var changes = 0;
        for (var now = 0.0; now < seconds * 1000;)
        {
            // With 22 milliseconds a share of 0.5 costs 22 * 0.75 = 16.5, just under the period of
            // 16.67.
            var (before, took) = (fineness.Share, milliseconds * (0.5 + fineness.Share * 0.5));
            fineness.Note(took / Period);
            if (before != fineness.Share) changes++;
            // A quick picture still waits for the screen, so no frame is shorter than a period.
            now += Math.Max(took, Period);
        }
        return changes;
    }
}
