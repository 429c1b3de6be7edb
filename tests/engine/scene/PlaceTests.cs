/*
 * Checks the arithmetic of angles, positions and parents. It needs no running game, since a
 * SceneObject can be placed and parented without being in a scene. Near compares by distance,
 * because floats rarely match exactly.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class PlaceTests
{
    [Theory]
    [InlineData(0, 90, 0, 1, 0, 0)] // positive yaw turns right
    [InlineData(30, 0, 0, 0, -0.5f, 0.8660254f)] // positive pitch looks down
    [InlineData(30, 90, 45, 0.8660254f, -0.5f, 0)] // roll first, then pitch, then yaw
    public void AnglesTurnTheRightWay(float pitch, float yaw, float roll, float x, float y, float z)
    {
        var rotation = Angles.Rotation(pitch, yaw, roll);
        Near(new(x, y, z), Vector3.Transform(Vector3.UnitZ, rotation));
        Near(new(pitch, yaw, roll), Angles.Of(rotation), 0.01f);
    }

    [Fact]
    public void AnglesReadBackAsTheSameRotation()
    {
        var random = new Random(1);
        for (var i = 0; i < 500; i++)
        {
            // Every tenth pitch is exactly 90, where yaw and roll turn about the same axis and
            // many pairs of numbers mean one rotation. Therefore the rotations are compared, not
            // the angles.
            var rotation = Angles.Rotation(i % 10 == 0 ? 90 : random.Next(-90, 91), random.Next(-360, 360), random.Next(-360, 360));
            var read = Angles.Of(rotation);
            // Testing the smallest of the three shows that no angle reads below 0.
            Assert.InRange(MathF.Min(read.X, MathF.Min(read.Y, read.Z)), 0, 360);
            Assert.True(Angles.Apart(rotation, Angles.Rotation(read)) < 0.2f, $"{read}");
        }
    }

    [Fact]
    public void LookingFacesAPointWithTheHeadUp()
    {
        var looker = new SceneObject("Looker", at: new(1, 1, 1));
        looker.LookAt(new(5, 1, 1));
        Near(Vector3.UnitX, looker.Forward);
        Near(Vector3.UnitY, looker.Up);
        Near(-Vector3.UnitZ, looker.Right);
        // Straight up or down, the upward direction gives no hint of where the sides are, yet the
        // forward direction must still come out right.
        foreach (var straight in new[] { Vector3.UnitY, -Vector3.UnitY })
            Near(straight, Vector3.Transform(Vector3.UnitZ, Angles.Look(straight)));
    }

    [Fact]
    public void ChildrenFollowAndKeepTheirPlaceWhenGivenAway()
    {
        var child = new SceneObject("Child", at: new(0, 0, 2), yaw: 10);
        var parent = new SceneObject("Parent", at: new(1, 0, 0), yaw: 90) { child };
        parent.LocalScale = new(2, 2, 2);
        // The child's (0, 0, 2) is doubled to (0, 0, 4), turned right to (4, 0, 0) and moved by
        // the parent's (1, 0, 0).
        Near(new(5, 0, 0), child.Position);
        var seen = child.PlaceVersion;
        // Reading alone leaves the version as it is; moving a parent changes it for the child too.
        Assert.Equal(seen, child.PlaceVersion);
        parent.LocalPosition += Vector3.UnitY;
        Assert.NotEqual(seen, child.PlaceVersion);

        var other = new SceneObject("Other", at: new(-3, 4, 5), yaw: 200);
        child.SetParent(other);
        // A new parent leaves the place in the world alone: the height of 1 comes from the move
        // above, and the angle of 100 is 10 + 90.
        Near(new(5, 1, 0), child.Position);
        Near(new(0, 100, 0), child.Angle, 0.01f);
        Near(new(2, 2, 2), child.Scale);
        child.Position = new(7, 7, 7);
        Near(new(7, 7, 7), child.Position);
        Near(new(1, 2, 3), child.PointToLocal(child.PointToWorld(new(1, 2, 3))));
        // The child already hangs below other, so this would close a circle.
        Assert.Throws<InvalidOperationException>(() => other.SetParent(child));
    }

    [Fact]
    public void NobodyGetsLostBelowWhatIsShrunkToNothing()
    {
        var child = new SceneObject("Child", at: new(1, 2, 3));
        var popup = new SceneObject("Popup", scale: new(0, 0, 1));
        // A scale of 0 cannot be divided out to keep the child's place in the world; it must come
        // back whole once the popup has its size.
        child.SetParent(popup);
        popup.LocalScale = Vector3.One;
        Near(Vector3.One, child.Scale);
        Near(new(1, 2, 3), child.Position);
    }

    static void Near(Vector3 expected, Vector3 actual, float within = 1e-4f) =>
        Assert.True(Vector3.Distance(expected, actual) < within, $"expected {expected}, got {actual}");
}
