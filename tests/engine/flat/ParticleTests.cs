/*
 * Checks how particles and trails are born, age and vanish, by their number and bounds after a
 * known count of frames. Sixty frames make a second of the game, so rates and lives turn directly
 * into frames. Simulate moves particles by hand instead, and takes their children along. Sizes and
 * widths of 0 shrink the bounds to the bare paths, so these can be compared exactly.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class ParticleTests : FlatTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void PlayStopAndClear(bool isBlind)
    {
        // What nobody sees must still age, so both cases expect the same numbers.
        Host.Blind = isBlind;
        var snow = Show(new Particles { Rate = 60, Life = 1 });
        Frames(120);
        // 60 a second, each living one second, settle at about 60.
        Assert.InRange(snow.Count, 58, 62);

        snow.Emits = false;
        Frames(30);
        Assert.InRange(snow.Count, 28, 32);
        snow.Emits = true;
        // Nothing was born in the last 30 frames, so the youngest have half a second left: some
        // still live after 15 frames, and none after 35.
        snow.Stop();
        Frames(15);
        Assert.True(snow.IsPlaying);
        Frames(20);
        Assert.False(snow.IsPlaying);

        snow.Play();
        Frames(10);
        Assert.True(snow.IsPlaying);
        snow.Clear();
        Assert.Equal(0, snow.Count);
    }

    [Fact]
    public void BurstsEndByThemselvesAndBeginAgainWhenSwitchedOn()
    {
        var sparks = Show(new Particles { Burst = 20, Rate = 60, Lasts = 0.5f, Life = 0.5f });
        Assert.Equal(20, sparks.Count);
        // The last are born at frame 30 and live 30 more, so it plays at frame 55 and has ended at
        // 65.
        Frames(55);
        Assert.True(sparks.IsPlaying);
        Frames(10);
        Assert.False(sparks.IsPlaying);
        sparks.Owner.SetActive(false);
        sparks.Owner.SetActive(true);
        Assert.Equal(20, sparks.Count);

        sparks.PlaysWhenEnabled = false;
        sparks.Owner.SetActive(false);
        sparks.Play(); // nobody sees it, and it does not wait until somebody does
        sparks.Owner.SetActive(true);
        Assert.False(sparks.IsPlaying);
    }

    [Fact]
    public void TheyStandStillWithTheGameUnlessMovedByHandOrInRealTime()
    {
        var child = new Particles { Burst = 1, Life = 1 };
        var paused = Show(new Particles { Burst = 1, Life = 1 });
        paused.Owner.Add(new SceneObject("Child") { child });
        var sparkles = Show(new Particles { Burst = 1, Life = 1, InRealTime = true });
        Time.Scale = 0;
        // Longer than a life of 60 frames, so what runs in real time is gone and the rest hasn't
        // aged.
        Frames(70);
        Expect.All((1, 1, 0), (paused.Count, child.Count, sparkles.Count));
        paused.Simulate(0.6f);
        Time.Scale = 1;
        // On its own it would reach 0.6 + 0.5 seconds here and be gone.
        Frames(30); // moved by hand, it waits for the hand
        Assert.Equal((1, 1), (paused.Count, child.Count));
        // 1.2 seconds by hand outlast the life of 1, for the child too.
        paused.Simulate(0.6f);
        Assert.Equal((0, 0), (paused.Count, child.Count));
    }

    [Fact]
    public void TheyFlyAlongTheForwardAxisAndFollowOnlyIfTold()
    {
        var free = new Particles { Burst = 10, Speed = 2, Life = 10, Size = 0 };
        var bound = new Particles { Burst = 10, Speed = 2, Life = 10, Size = 0, Follows = true };
        var thing = Scenes.Add(new SceneObject("Thing", at: new(0, 1, 0), yaw: 90) { free, bound });
        Frames(60);
        // Turned by 90 degrees it faces +x, and a second at speed 2 leads from x 0 to x 2.
        Near((new(2, 1, 0), new(2, 1, 0)), free.Bounds);
        thing.Position = new(0, 5, 0);
        // No frame passes after the move, so the bounds must follow at once where they follow at
        // all.
        Near((new(2, 1, 0), new(2, 1, 0)), free.Bounds);
        Near((new(2, 5, 0), new(2, 5, 0)), bound.Bounds);
    }

    [Fact]
    public void SnowIsThereFromTheFirstFrame()
    {
        var snow = Show(Weather.Snowfall());
        var first = snow.Count;
        Frames(600);
        Assert.InRange(snow.Count, first * 0.8f, first * 1.2f);
    }

    [Theory]
    [InlineData(6)]
    [InlineData(25)]
    [InlineData(60)]
    public void TheGroundDoesNotCutACloudThatLiesOnIt(float lookingDown)
    {
        Camera.FlatHalfHeight = 0;
        Camera.Owner.LocalRotation = Angles.Rotation(lookingDown, 0, 0);
        // Five units back along its own view, so the cloud stays in the middle at each angle.
        Camera.Owner.Position = -5 * Camera.Owner.Forward;
        Show(new Particles { Speck = Speck.Cloud, Burst = 8, Life = 10, Size = 1 });
        var corners = Paint().Corners;
        Assert.Equal(8 * 3, corners.Length);
        for (var i = 0; i < corners.Length; i += 3)
        {
            // Its middle is where the corners' average is, and what can be seen ends at about nine tenths of the way to its edge.
            var middle = (corners[i].Position + corners[i + 1].Position + corners[i + 2].Position) / 3;
            // Each speck is one equal-sided triangle around a circle. Its side is 3.4641 times the
            // circle's radius and its top corner lies two radii from the middle, so these are the
            // radius to the right and upwards.
            var (right, up) = ((corners[i + 1].Position - corners[i].Position) / 3.4641f, (corners[i + 2].Position - middle) / 2);
            for (var turn = 0f; turn < MathF.Tau; turn += 0.3f)
                Assert.True((middle + 0.9f * (right * MathF.Cos(turn) + up * MathF.Sin(turn))).Y > 0, "a part of it lies behind the ground");
        }
    }

    [Fact]
    public void TrailsFadeBehindTheirObjectAndCanBeWipedAway()
    {
        var trail = Show(new TrailView { Seconds = 0.5f, Width = 0 });
        void Fly(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                trail.Owner.Position += new Vector3(0.01f, 0, 0);
                Frames(1);
            }
        }
        Fly(100);
        // Half a second is 30 frames of 0.01 each.
        Assert.Equal(0.3f, trail.Bounds.Max.X - trail.Bounds.Min.X, 0.02f);

        // A frame with no seconds drops the trail. Without it the jump to x 5 would stay in the
        // bounds, and they would be far wider than the 0.1 of the last ten frames.
        trail.Seconds = 0;
        Fly(1);
        trail.Owner.Position = new(5, 0, 0);
        trail.Seconds = 0.5f;
        Fly(10);
        Assert.Equal(0.1f, trail.Bounds.Max.X - trail.Bounds.Min.X, 0.02f);
    }
}
