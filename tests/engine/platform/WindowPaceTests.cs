/*
 * Checks how WindowPace sets the static Sharpness.Now from a card's name, the window's size, the
 * screen's rate and the times of frames. Play feeds it frames of equal length; Begins opens a new
 * one and tells what it chooses at once. Since Sharpness.Now is shared, End puts the old value
 * back.
 */
using Engine;

namespace Tests;

public class WindowPaceTests : GameTest
{
    readonly Sharpness before = Sharpness.Now;

    protected override void End() => Sharpness.Now = before;

    [Fact]
    public void WhatWasFoundIsRememberedForEachMachineAndSizeOfTheWindow()
    {
        Sharpness.Now = Sharpness.Steps[^1];
        var (first, lowest) = (Open("software"), Sharpness.Steps[Sharpness.Simplest]);
        Play(first, seconds: 0.1);
        Assert.Equal(lowest, Sharpness.Now);
        // 25 pictures a second are too few even for a processor, so pixels must go.
        Play(first, seconds: 100, took: 0.04);
        var found = Sharpness.Now;
        Assert.True(found.Pixels < 1);

        Assert.Equal(found, Begins("software"));
        Assert.Equal(lowest, Begins("other software"));
        // Another size has nothing remembered yet, and going back must find the old result again.
        Host.Size = (1920, 1080);
        Assert.Equal(lowest, Begins("software"));
        Host.Size = (1280, 720);
        Assert.Equal(found, Begins("software"));
    }

    [Theory]
    [InlineData(1 / 45.0, "Lowest", 1)]
    [InlineData(1 / 31.0, "Lowest", 1)]
    [InlineData(1 / 25.0, "Lowest", 0.4f)]
    public void WhereTheProcessorDrawsPixelsAreLeftOutOnlyForThirtyFramesASecond(double took, string quality, float pixels)
    {
        Play(Open("software"), seconds: 30, took);
        Assert.Equal((quality, pixels), (Sharpness.Now.Quality.Name, Sharpness.Now.Pixels));
    }

    [Theory]
    [InlineData(0, 0.004, true)]
    [InlineData(50, 0.02, true)] // no more can be asked for than the screen shows
    [InlineData(60, 0.02, false)]
    public void OnlyWhoIsLateForTheScreenIsTooSlow(int screenRate, double took, bool isFastEnough)
    {
        Sharpness.Now = Sharpness.Steps[^1];
        // A picture of 0.02 seconds is just in time for 50 a second but late for 60, which leaves
        // 0.0167.
        Play(new() { Card = ("card", false), ScreenRate = screenRate }, seconds: 20, took);
        Assert.Equal(isFastEnough, Sharpness.Now == Sharpness.Steps[^1]);
    }

    static WindowPace Open(string card) => new() { Card = (card, true) };

    Sharpness Begins(string card)
    {
        // Set to the sharpest first, so that a lower result can only come from the new pace.
        Sharpness.Now = Sharpness.Steps[^1];
        Play(Open(card), seconds: 0.1);
        return Sharpness.Now;
    }

    void Play(WindowPace pace, double seconds, double took = 0.001)
    {
        // A frame lasts at least TestGame.FrameTime, however little work it was.
        for (var now = 0.0; now < seconds; now += Math.Max(took, TestGame.FrameTime)) pace.Note(Host, took, took);
    }
}
