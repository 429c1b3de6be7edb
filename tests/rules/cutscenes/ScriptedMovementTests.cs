/*
 * Checks CharacterScriptedMovement, which carries a figure to a place and turns it on the way. The
 * tests give it orders through Go or directly, let frames pass, and read the pose; the Walker on
 * the same object notes where it was told to idle.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;

namespace Tests;

public class ScriptedMovementTests : CutsceneTest
{
    sealed class Walker : Component
    {
        public readonly List<float> IdleAt = [];
        void OnIdle() => IdleAt.Add(Owner.Position.X);
    }

    readonly Walker walker = new();
    readonly CharacterScriptedMovement movement = new();

    public ScriptedMovementTests() => Scenes.Add(new("Walker") { walker, movement });

    SceneObject Figure => walker.Owner;

    /// <summary>
    /// Goes to x = 10 and a yaw of 170. The 0.7 is the share of the way after which a figure that
    /// looks ahead begins its last turn, and 0.88 the share at which it is told to idle, here near
    /// x = 8.8.
    /// </summary>
    void Go(EasingTypes easing, float seconds, bool turnsAllTheWay = true, bool idles = false, bool turns = true) => movement.OnSetScriptedMovement(
        new(10, 0, 0), Angles.Turn(170), easing, seconds, turnsAllTheWay, 0.7f, idles, 0.88f, turns);

    [Fact]
    public void ItTurnsAllTheWay()
    {
        Go(EasingTypes.Lerp, 1);
        Seconds(0.5f);
        Assert.Equal(5, Figure.Position.X, 0.3);
        Assert.Equal(85, Figure.Angle.Y, 5.0);
        Seconds(0.6f);
        Assert.Equal((new Vector3(10, 0, 0), 170f), (Figure.Position, MathF.Round(Figure.Angle.Y)));
        Assert.Empty(walker.IdleAt);
    }

    [Fact]
    public void OrItLooksWhereItGoesAndTurnsInTheEnd()
    {
        Go(EasingTypes.Lerp, 1, turnsAllTheWay: false, idles: true);
        Seconds(0.6f);
        // A yaw of 90 looks along x, the way it goes; at 0.85 of the time it is half-way through
        // the turn from there to 170.
        Assert.Equal(90, Figure.Angle.Y, 0.5);
        Seconds(0.25f);
        Assert.InRange(Figure.Angle.Y, 110, 160);
        Seconds(0.3f);
        Assert.Equal(170, Figure.Angle.Y, 0.5);
        Assert.InRange(Assert.Single(walker.IdleAt), 8.8f, 9.2f);
    }

    [Fact]
    public void WhoLooksThereAlreadyTurnsAllTheWay()
    {
        // It already looks within five degrees of its way, so it turns from the start: half-way
        // between 85 and 170 is about 128.
        Figure.LocalRotation = Angles.Turn(85);
        Go(EasingTypes.Lerp, 1, turnsAllTheWay: false);
        Seconds(0.5f);
        Assert.InRange(Figure.Angle.Y, 120, 145);
    }

    [Fact]
    public void AJumpDoesNotStopAMoveButAWordDoes()
    {
        Go(EasingTypes.Lerp, 1, turns: false);
        Seconds(0.5f);
        movement.OnSetScriptedMovement(new(0, 9, 0), Quaternion.Identity, EasingTypes.None, 0, true, 0, false, 0, true);
        Assert.Equal(new(0, 9, 0), Figure.Position);
        Frames(1);
        // The jump takes effect at once, but the move still under way sets the position again in
        // the next frame.
        Assert.Equal(5, Figure.Position.X, 0.5);
        Assert.Equal(0, Figure.Angle.Y);
        Figure.Send(Messages.OnStopImmediately);
        var there = Figure.Position;
        Seconds(1);
        Assert.Equal(there, Figure.Position);
    }
}
