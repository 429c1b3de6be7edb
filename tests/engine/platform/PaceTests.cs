using Engine;

namespace Tests;

public class PaceTests
{
    const double Period = 1000 / 60.0;
    static readonly int highest = Sharpness.Steps.Length - 1, lowest = Sharpness.Simplest;

    /// <summary>Milliseconds that each quality takes with all its pixels, the lowest first. Half of that is for the pixels.</summary>
    public sealed record Machine(string Name, params double[] Qualities)
    {
        public double Takes(int step) => Qualities[Math.Max(0, step - lowest)] * (1 + Sharpness.Steps[step].Pixels) / 2;
        public override string ToString() => Name;
    }

    static readonly Machine
        card = new("a graphics card", 2, 2.5, 4, 6),
        oldCard = new("an old graphics card", 7, 10, 15, 24),
        eightCores = new("eight cores that draw", 12, 14.7, 21, 29),
        sixCores = new("six cores that draw", 15.5, 19, 27, 37),
        fourCores = new("four cores that draw", 20, 25, 35, 48),
        oneCore = new("one core that draws", 70, 90, 125, 170);

    public static TheoryData<Machine, string, float> Machines => new()
    {
        { card, "Highest", 1 },
        { oldCard, "High", 1 },
        { eightCores, "Low", 1 },
        { sixCores, "Lowest", 1 },
        { fourCores, "Lowest", 0.5f },
        { oneCore, "Lowest", 0.4f },
    };

    [Theory, MemberData(nameof(Machines))]
    public void EachMachineSoonHasTheSharpestPictureThatKeepsThePace(Machine machine, string quality, float pixels)
    {
        foreach (var begin in (int[])[lowest, highest])
        {
            var pace = new Pace(highest, begin);
            Play(pace, machine.Takes, seconds: 15);
            Assert.Equal((quality, pixels), (Sharpness.Steps[pace.Step].Quality.Name, Sharpness.Steps[pace.Step].Pixels));
            Assert.Equal(0, Play(pace, machine.Takes, seconds: 3600));
            Assert.True(pace.IsProven);
        }
    }

    [Theory, MemberData(nameof(Machines))]
    public void ABusyMomentChangesNothingForGood(Machine machine, string quality, float pixels)
    {
        var pace = new Pace(highest, highest);
        Play(pace, machine.Takes, seconds: 60);
        var found = pace.Step;
        // A scene loads now and then, and then another program needs the machine for a while.
        for (var time = 0; time < 20; time++) Assert.Equal(0, Play(pace, _ => 900, seconds: 1.5) + Play(pace, machine.Takes, seconds: 3));
        Play(pace, step => 5 * machine.Takes(step), seconds: 10);
        Play(pace, machine.Takes, seconds: 60);
        Assert.Equal((found, quality, pixels), (pace.Step, Sharpness.Steps[pace.Step].Quality.Name, Sharpness.Steps[pace.Step].Pixels));
    }

    [Fact]
    public void WhereEveryOtherViewIsTooDearThePictureDoesNotFlicker()
    {
        var (pace, changes) = (new Pace(highest, highest), 0);
        for (var view = 0; view < 120; view++) changes += Play(pace, step => eightCores.Takes(step) * (view % 2 == 0 ? 0.8 : 1.2), seconds: 30);
        Assert.InRange(changes, 1, 12);
        Assert.Equal(lowest, pace.Step);
    }

    [Fact]
    public void WhatWasRememberedIsKeptUnlessTheMachineHasBecomeAnother()
    {
        var known = new Pace(highest, lowest, isProven: true);
        Assert.Equal(0, Play(known, step => eightCores.Takes(step) * 0.6, seconds: 100));
        Play(known, card.Takes, seconds: 200);
        Assert.Equal(highest, known.Step);
        var tooMuch = new Pace(highest, highest, isProven: true);
        Play(tooMuch, sixCores.Takes, seconds: 5);
        Assert.Equal(lowest, tooMuch.Step);
    }

    [Fact]
    public void NothingIsSharperThanTheGameAllows()
    {
        var pace = new Pace(highest - 1, highest, isProven: true);
        Play(pace, card.Takes, seconds: 600);
        Assert.Equal(highest - 1, pace.Step);
    }

    /// <summary>Tells how often the picture changes.</summary>
    static int Play(Pace pace, Func<int, double> takes, double seconds)
    {
        var changes = 0;
        for (var now = 0.0; now < seconds * 1000;)
        {
            var (before, took) = (pace.Step, takes(pace.Step));
            pace.Note(took / Period);
            if (before != pace.Step) changes++;
            now += Math.Max(took, Period);
        }
        return changes;
    }
}
