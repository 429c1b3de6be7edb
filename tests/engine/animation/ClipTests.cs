/*
 * Checks how clips get from key to key: the eases, the seam of a loop, bones that some keys leave
 * out, and mirroring. Most tests build a clip that pitches only the lowest bone, and PitchAt plays
 * it at a given part and works the angle back out of where the pole's top is. The clips last one
 * second, so key times and parts of the clip are the same numbers.
 */
using System.Numerics;
using Engine;

namespace Tests;

/// <summary>How keys become movements, read from the top of the pole.</summary>
public class ClipTests : FigureTest
{
    /// <summary>The pitch of the lowest bone at a part of a clip.</summary>
    float PitchAt(Clip clip, float progress)
    {
        // Shows the figure at the first call only. A second clip passed in the same test would be
        // ignored, so each test keeps to one.
        if (Fighter.Children.Count == 0) Show(new Animator { States = { ["clip"] = clip } });
        Animator.Play("clip", progress);
        var top = Top;
        // The lowest bone turns about height 1, so the top seen from there is 3 · (cos, sin) of
        // the pitch in Y and Z. The result lies between -180 and 180 degrees, and is right only
        // while the other bones are straight.
        return MathF.Atan2(top.Z, top.Y - 1) * 180 / MathF.PI;
    }

    static Clip Pitches(bool loops, params (float At, float Pitch, Ease Ease)[] keys)
    {
        var clip = new Clip("Test", 1, loops);
        foreach (var (at, pitch, ease) in keys) clip.Add(new Key(at, ease) { ["low"] = new(pitch, 0, 0) });
        return clip;
    }

    /// <summary>
    /// The numbers are parts of the way at a quarter and at half the time. Ease.In is the square,
    /// 0.25² = 0.0625, and Ease.Out its reverse, 1 - 0.75² = 0.4375. Flow equals InOut here because
    /// with two keys it starts and ends at rest. Overshoot is already beyond the goal at half time,
    /// at 87 of 80 degrees.
    /// </summary>
    [Theory]
    [InlineData(Ease.Linear, 0.25f, 0.5f)]
    [InlineData(Ease.In, 0.0625f, 0.25f)]
    [InlineData(Ease.Out, 0.4375f, 0.75f)]
    [InlineData(Ease.InOut, 0.156f, 0.5f)]
    [InlineData(Ease.Flow, 0.156f, 0.5f)]
    [InlineData(Ease.Hold, 0, 0)]
    [InlineData(Ease.Overshoot, 0.816f, 1.0875f)]
    public void KeysAreReachedTheWayTheySay(Ease ease, float quarter, float half)
    {
        var clip = Pitches(loops: false, (0, 0, ease), (1, 80, ease));
        Assert.Equal(quarter * 80, PitchAt(clip, 0.25f), 0.1f);
        Assert.Equal(half * 80, PitchAt(clip, 0.5f), 0.1f);
        Assert.Equal(80, PitchAt(clip, 1), 0.1f);
    }

    [Fact]
    public void FlowPassesAKeyOnTheWayButNeverGoesBeyondOne()
    {
        var clip = Pitches(loops: false, (0, 0, Ease.Flow), (0.5f, 40, Ease.Flow), (0.75f, 60, Ease.Flow), (1, 10, Ease.Flow));
        var speed = (PitchAt(clip, 0.52f) - PitchAt(clip, 0.48f)) / 0.04f;
        // Both stretches around the middle key rise by 80 degrees per second, so that speed must
        // go on through it. Stopping at the key would give nearly 0.
        Assert.InRange(speed, 70, 90);
        for (var part = 0f; part <= 1; part += 0.05f) Assert.InRange(PitchAt(clip, part), -0.1f, 60.1f);
    }

    [Fact]
    public void ALoopTurnsThroughItsSeam()
    {
        var wheel = Pitches(loops: true, (0, 0, Ease.Flow), (1, 360, Ease.Flow));
        // An even turn makes 0.05 · 360 = 18 degrees just after the seam. Easing in from rest
        // there would give less than 3.
        Assert.Equal(18, PitchAt(wheel, 1.05f), 0.1f);
        Assert.Equal(-18, PitchAt(wheel, 0.95f), 0.1f);
    }

    [Fact]
    public void ALoopComesBackFromItsLastKey()
    {
        var sway = Pitches(loops: true, (0.25f, 20, Ease.Linear), (0.75f, -20, Ease.Linear));
        Assert.Equal(0, PitchAt(sway, 0), 0.1f);
        // The way back runs from 0.75 over the seam to 1.25. At 0.125, which is 1.125 there, three
        // quarters are done: -20 + 0.75 · 40 = 10.
        Assert.Equal(10, PitchAt(sway, 0.125f), 0.1f);
        Assert.Equal(-10, PitchAt(sway, 0.875f), 0.1f);
    }

    [Fact]
    public void BonesMoveBetweenTheKeysThatNameThem()
    {
        // Named at the end only: it comes from standing at ease and passes the key in the middle.
        var late = new Clip("Late", 1) { new Key(0) { ["top"] = new(5, 0, 0) }, new Key(0.5f) { ["top"] = default }, new Key(1, Ease.Linear) { ["low"] = new(60, 0, 0) } };
        // Half of the way from 0 to 60. If the middle key counted as 0 for the bone it does not
        // name, this would be 0.
        Assert.Equal(30, PitchAt(late, 0.5f), 1.5f);
    }

    [Fact]
    public void MirroredClipsSwapLeftAndRight()
    {
        var step = new Clip("Step", 1) { new Key(0) { Shift = new(1, 2, 0), ["low"] = new(0, 0, 90), ["midL"] = new(90, 0, 0) } };
        Show(new Animator { States = { ["step"] = step, ["mirrored"] = step.Mirrored("Mirrored") } });
        // The pole has no left bone: only the mirrored step bends it.
        Near(new(1 - 3, 3, 0), Top);
        Animator.Play("mirrored");
        // Mirroring turns the shift to -1 and the roll to -90, so the pole lies towards +X and the
        // middle bone's head is at (0, 3, 0). The pitch of "midL" now falls to "midR" and swings
        // the last 2 metres ahead.
        Near(new(-1 + 1, 3, 2), Top);
    }
}
