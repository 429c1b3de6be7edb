/*
 * Checks the noise that the CameraManager works out for shakes: its direction, how it rises and
 * fades, and which shake wins when two meet. The tests start shakes through Shake and read
 * Cameras.Noise after some frames, without looking at the view itself.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;

namespace Tests;

public class ShakeTests : CutsceneTest
{
    static void Shake(ShakeTypes type, float strength, float seconds, float rise = 0, float fade = 0) =>
        Cameras.StartShake(type, strength, seconds, rise, fade, true, true);

    [Theory]
    [InlineData(ShakeTypes.Horizontal, -1, 0)]
    [InlineData(ShakeTypes.MoreLeft, -1, 0)]
    [InlineData(ShakeTypes.MoreRight, 1, 0)]
    [InlineData(ShakeTypes.MoreDown, 0, -1)]
    [InlineData(ShakeTypes.MoreUp, 0, 1)]
    public void ItBeginsOneWayAndSwingsBack(ShakeTypes type, int x, int y)
    {
        var way = new Vector3(x, y, 0);
        Shake(type, 0.1f, 5);
        // Five frames are 0.083 s, within the first swing; sixteen are 0.27 s, when it has turned
        // round.
        Frames(5);
        Assert.True(Vector3.Dot(Cameras.Noise, way) > 0.01f);
        Frames(11);
        Assert.True(Vector3.Dot(Cameras.Noise, way) < 0, "after the first tenth of a second it turns round");
        Assert.True(Cameras.Noise.Length() < 0.12f);
    }

    [Fact]
    public void ItHoldsThenFadesAndIsOver()
    {
        Shake(ShakeTypes.Random, 0.4f, 0.5f, fade: 0.1f);
        // After 31 frames the half second is over but the fade of 0.1 s is not, so there must
        // still be some noise.
        Frames(31);
        Assert.True(Cameras.Noise.Length() > 0.01f);
        Frames(60);
        Assert.Equal(Vector3.Zero, Cameras.Noise);
    }

    [Fact]
    public void ItRisesNoFasterThanAsked()
    {
        Shake(ShakeTypes.MoreUp, 1, 5, rise: 0.5f);
        Frames(6);
        Assert.InRange(Cameras.Noise.Y, 0.001f, 0.1f);
    }

    [Theory]
    [InlineData(12, false)] // 0.3 s are left
    [InlineData(27, true)] // 0.05 s
    public void AWeakerShakeWaitsUntilAStrongerIsNearlyOver(int framesBefore, bool isTaken)
    {
        Shake(ShakeTypes.MoreUp, 0.4f, 0.5f);
        Frames(framesBefore);
        Shake(ShakeTypes.MoreLeft, 0.05f, 1);
        Frames(6);
        // Only the weaker shake moves along x, so a negative x shows that it was taken.
        Assert.Equal(isTaken, Cameras.Noise.X < 0);
    }

    [Fact]
    public void AVerticalOneGoesOnAsTheLastWent()
    {
        Shake(ShakeTypes.Vertical, 0.4f, 1);
        Frames(10);
        // With no shake up or down before it, a vertical one has no direction to go on in and
        // stays at zero.
        Assert.Equal(Vector3.Zero, Cameras.Noise);
        Shake(ShakeTypes.MoreDown, 0.4f, 1);
        Shake(ShakeTypes.Vertical, 0.4f, 1);
        Frames(30);
        // The shake before went down, so this one settles there at about its full strength.
        Assert.InRange(Cameras.Noise.Y, -0.45f, -0.4f);
    }

    [Fact]
    public void ItEndsAtOnceWhenAsked()
    {
        Shake(ShakeTypes.MoreUp, 0.4f, 5);
        Frames(5);
        View.Send(Messages.EndShakeImmediately);
        // The noise is gone as soon as the message returns, and the frames afterwards must not
        // bring it back.
        Assert.Equal(Vector3.Zero, Cameras.Noise);
        Frames(5);
        Assert.Equal(Vector3.Zero, Cameras.Noise);
    }

    /// <summary>
    /// A heavy blow has no direction of its own here and gives a random shake, although its name
    /// has a side.
    /// </summary>
    [Fact]
    public void BlowsShakeTheirWay() => Assert.Equal(
        [ShakeTypes.MoreDown, ShakeTypes.MoreLeft, ShakeTypes.MoreRight, ShakeTypes.Random],
        new[]
        {
            PlayerFightLogic.HitDirections.CenterCenter, PlayerFightLogic.HitDirections.CenterLeft,
            PlayerFightLogic.HitDirections.CenterRight, PlayerFightLogic.HitDirections.HeavyLeft,
        }.Select(GetShakeForHitDir));
}
