/*
 * Simulates machines of different speed and checks which step of sharpness Pace finds, how soon,
 * and how seldom it changes. A Machine turns a step into milliseconds with Takes; Play tells these
 * to Pace.Note and uses the step that Pace then chooses for the next picture. Time is only
 * counted, so an hour of play costs no real waiting.
 */
using Engine;

namespace Tests;

public class PaceTests
{
    static readonly int lowest = Sharpness.Simplest;

    /// <summary>Milliseconds that each quality takes with all its pixels, the lowest first. Half of that is for the pixels.</summary>
    public sealed record Machine(string Name, bool HasCard, params double[] Qualities)
    {
        internal Sharpness[] Steps => HasCard ? Sharpness.Steps : Sharpness.DrawnByTheProcessor;
        public int Highest => Steps.Length - 1;

        /// <summary>
        /// The cost of a step: half the quality's time is fixed and half goes with the pixels. Two
        /// cores at the lowest quality and 50 % need 40 * 1.5 / 2 = 30 milliseconds. Smoothing adds
        /// 15 % of the lowest quality's time, unless the quality smooths edges anyway.
        /// </summary>
        public double Takes(int step)
        {
            var (quality, pixels, smooths) = Steps[step];
            var smoothing = smooths && !quality.SmoothsEdges ? Qualities[0] * 0.15 : 0;
            // Counting the steps before the quality gives its index, so Qualities must be in the
            // order of Quality.Steps.
            return Qualities[Quality.Steps.TakeWhile(one => one != quality).Count()] * (1 + pixels) / 2 + smoothing;
        }

        /// <summary>
        /// Play measures processors against 25 milliseconds; a spare of 40 / 30 stretches that to
        /// 33.3, or thirty pictures a second. So the slow cores keep all their pixels at 30
        /// milliseconds.
        /// </summary>
        internal Pace Begin(int step, bool isProven = false) => new(Steps, Highest, step, isProven, spare: HasCard ? 1 : 40 / 30.0);

        /// <summary>Tells how often the picture changes.</summary>
        internal int Play(Pace pace, double seconds, Func<int, double>? takes = null)
        {
            var (changes, shown) = (0, 1000 / 60.0);
            for (var now = 0.0; now < seconds * 1000;)
            {
                var (before, took) = (pace.Step, (takes ?? Takes)(pace.Step));
                // A load of 1 means just in time: a sixtieth of a second with a card, a fortieth
                // without.
                pace.Note(took / (HasCard ? shown : 1000 / 40.0));
                if (before != pace.Step) changes++;
                now += Math.Max(took, shown);
            }
            return changes;
        }

        public override string ToString() => Name;
    }

    static readonly Machine
        card = new("a graphics card", true, 2, 2.5, 4, 6),
        oldCard = new("an old graphics card", true, 7, 10, 15, 24),
        eightCores = new("eight cores that draw", false, 12, 14.7, 21, 29),
        sixCores = new("six cores that draw", false, 15.5, 19, 27, 37),
        fourCores = new("four cores that draw", false, 20, 25, 35, 48),
        slowCores = new("four slow cores that draw", false, 30, 37, 53, 72),
        twoCores = new("two cores that draw", false, 40, 50, 70, 95),
        oneCore = new("one core that draws", false, 70, 90, 125, 170);

    /// <summary>
    /// The results follow from Takes. Six cores need at most 19 + 15.5 * 0.15 = 21.3 milliseconds
    /// for "Low" with smooth edges, which is under 25, but 27 for the next quality with all pixels.
    /// </summary>
    public static TheoryData<Machine, string> Machines => new()
    {
        { card, """quality "Highest" and 100 % of the pixels""" },
        { oldCard, """quality "High" and 100 % of the pixels""" },
        { eightCores, """quality "High", smooth edges and 100 % of the pixels""" },
        { sixCores, """quality "Low", smooth edges and 100 % of the pixels""" },
        { fourCores, """quality "Lowest", smooth edges and 100 % of the pixels""" },
        { slowCores, """quality "Lowest" and 100 % of the pixels""" },
        { twoCores, """quality "Lowest" and 50 % of the pixels""" },
        { oneCore, """quality "Lowest" and 40 % of the pixels""" },
    };

    [Theory, MemberData(nameof(Machines))]
    public void EachMachineSoonHasTheSharpestPictureThatKeepsThePace(Machine machine, string picture)
    {
        // The result must not depend on whether the search starts from below or from above.
        foreach (var begin in (int[])[lowest, machine.Highest])
        {
            var pace = machine.Begin(begin);
            machine.Play(pace, seconds: 15);
            Assert.Equal(picture, $"{machine.Steps[pace.Step]}");
            // Once found, the step must hold for an hour, without a single try of a sharper one
            // that would be seen.
            Assert.Equal(0, machine.Play(pace, seconds: 3600));
            Assert.True(pace.IsProven);
        }
    }

    [Theory, MemberData(nameof(Machines))]
    public void ABusyMomentChangesNothingForGood(Machine machine, string picture)
    {
        var pace = machine.Begin(machine.Highest);
        machine.Play(pace, seconds: 60);
        var found = pace.Step;
        // A scene loads now and then, and then another program needs the machine for a while.
        for (var time = 0; time < 20; time++) Assert.Equal(0, machine.Play(pace, seconds: 1.5, _ => 900) + machine.Play(pace, seconds: 3));
        // Five times the cost for ten seconds may well lower the step, but a minute later it must
        // be back.
        machine.Play(pace, seconds: 10, step => 5 * machine.Takes(step));
        machine.Play(pace, seconds: 60);
        Assert.Equal((found, picture), (pace.Step, $"{machine.Steps[pace.Step]}"));
    }

    [Fact]
    public void WhereEveryOtherViewIsTooDearThePictureDoesNotFlicker()
    {
        // The views alternate every 30 seconds for an hour, dearer and cheaper than usual by a
        // quarter. Pace must settle on a step that suits both instead of following each.
        var (pace, changes) = (sixCores.Begin(sixCores.Highest), 0);
        for (var view = 0; view < 120; view++)
            changes += sixCores.Play(pace, seconds: 30, step => sixCores.Takes(step) * (view % 2 == 0 ? 0.75 : 1.25));
        Assert.InRange(changes, 1, 12);
        Assert.Equal(lowest + 1, pace.Step);
    }

    [Fact]
    public void WhatWasRememberedHoldsUntilTheMachineShowsThatItIsAnother()
    {
        // A proven step is kept although these cores could do more, as the search from the lowest
        // step shows.
        var known = eightCores.Begin(lowest, isProven: true);
        Assert.Equal(0, eightCores.Play(known, seconds: 15));
        // Being proven does not protect a step that turns out too dear: five seconds suffice to
        // come down.
        var tooMuch = sixCores.Begin(sixCores.Highest, isProven: true);
        sixCores.Play(tooMuch, seconds: 5);
        Assert.Equal("Low", sixCores.Steps[tooMuch.Step].Quality.Name);
    }

    [Fact]
    public void PixelsThatWereLeftOutInABusyHourAreSoonBack()
    {
        // Unlike a proven lowest step, one with fewer pixels is not kept: all pixels return first,
        // then the quality rises.
        var pace = eightCores.Begin(0, isProven: true);
        eightCores.Play(pace, seconds: 10);
        Assert.Equal(lowest, pace.Step);
        eightCores.Play(pace, seconds: 20);
        Assert.Equal("High", eightCores.Steps[pace.Step].Quality.Name);
    }

    [Fact]
    public void NothingIsSharperThanTheGameAllows()
    {
        // Starts one step above what is allowed, on a card fast enough for it, and must still come
        // down.
        var pace = new Pace(Sharpness.Steps, card.Highest - 1, card.Highest, isProven: true);
        card.Play(pace, seconds: 600);
        Assert.Equal(card.Highest - 1, pace.Step);
    }
}
