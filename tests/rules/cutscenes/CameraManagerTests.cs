/*
 * Drives the CameraManager of the CutsceneTest stage by direct calls and by messages to the
 * camera's object, then reads back what it worked out. The plain curves depend only on time, so
 * one call is enough for them. The damped curve and the field of view carry state from frame to
 * frame, so their tests let frames pass between the readings.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;

namespace Tests;

public class CameraManagerTests : CutsceneTest
{
    sealed class OtherCamera : CameraType;

    [Theory]
    [InlineData(EasingTypes.EaseInOutQuad, 0.125f)]
    [InlineData(EasingTypes.EaseInOutCubic, 0.0625f)]
    [InlineData(EasingTypes.EaseOutQuad, 0.4375f)]
    [InlineData(EasingTypes.EaseOutCubic, 0.578125f)]
    [InlineData(EasingTypes.EaseInQuad, 0.0625f)]
    [InlineData(EasingTypes.EaseInCubic, 0.015625f)]
    [InlineData(EasingTypes.Lerp, 0.25f)]
    [InlineData(EasingTypes.None, 0)]
    [InlineData((EasingTypes)99, 0)]
    public void AMoveIsSoFarAfterAQuarterOfItsTime(EasingTypes easing, float share)
    {
        // Half a second of two is t = 0.25, so EaseInOutQuad gives 2 * 0.25² = 0.125 and
        // EaseOutCubic gives 1 - 0.75³ = 0.578125.
        var now = TimeManager.time;
        Assert.Equal(share, Cameras.GetEasingValue(easing, now - 0.5f, 2), 3);
        Assert.Equal(1, Cameras.GetEasingValue(easing, now - 2, 1.999f));
        // A move without length counts as finished, even for None and for an undefined easing.
        Assert.Equal(1, Cameras.GetEasingValue(easing, now, 0));
    }

    [Fact]
    public void ASoftMoveOnlyComesNearUntilItIsReset()
    {
        var values = new List<float>();
        for (var i = 0; i < 60; i++)
        {
            Frames(1);
            // Any timed curve would be finished ten seconds into a move of 0.3 s; the damped one
            // still has to creep up call by call.
            values.Add(Cameras.GetEasingValue(EasingTypes.SmoothDamp, TimeManager.time - 10, 0.3f));
        }
        Assert.InRange(values[0], 0.0001f, 0.1f);
        Assert.Equal(values.Order(), values);
        Assert.InRange(values[^1], 0.97f, 0.9999f);
        View.Send(Messages.OnResetSmoothdamp);
        Frames(1);
        Assert.Equal(values[0], Cameras.GetEasingValue(EasingTypes.SmoothDamp, 0, 0.3f), 4);
    }

    [Fact]
    public void TheFieldOfViewEasesFromWhereItIs()
    {
        Camera.FieldOfView = 30;
        Cameras.OnStartFovEasing(60, EasingTypes.Lerp, 1);
        Seconds(0.5f);
        Assert.Equal(45, Camera.FieldOfView, 1);
        Seconds(0.6f);
        Assert.Equal(60, Camera.FieldOfView);
        View.Send(Messages.OnResetFov);
        Frames(1);
        // This 45 is what a reset leads to; it only happens to equal the half-way value above.
        Assert.Equal(45, Camera.FieldOfView);
    }

    [Fact]
    public void OnlyTheCamerasOfTheModeAreOn()
    {
        OtherCamera onIt = new() { gameplayType = GameplaysManager.GameplayTypes.Fight }, below = new() { gameplayType = GameplaysManager.GameplayTypes.OpenWorld },
            hidden = new() { gameplayType = GameplaysManager.GameplayTypes.OpenWorld };
        Scenes.Add(new("Other Camera") { new CameraManager(), onIt, new SceneObject("Below") { below }, new SceneObject("Hidden", active: false) { hidden } });
        onIt.Owner.Send(Messages.OnGameplayChanged, GameplaysManager.GameplayTypes.Fight);
        // The hidden camera stays enabled although its mode does not match, because cameras below
        // an inactive object are left alone.
        Expect.All((true, false, true), (onIt.Enabled, below.Enabled, hidden.Enabled));
        onIt.Owner.Send(Messages.OnGameplayChanged, GameplaysManager.GameplayTypes.OpenWorld);
        Assert.Equal((false, true), (onIt.Enabled, below.Enabled));
    }
}
