/*
 * Checks that a camera's ways from the world to the screen and back agree, with perspective and
 * flat, and that its sight ends where its frame does. Make sets up a turned camera away from the
 * origin, so that a mixed-up axis or a forgotten position shows. Points in the viewport have X and
 * Y from 0 to 1 within the camera's frame, and Z as the distance ahead in metres.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class CameraTests
{
    static Camera Make(float flatHalfHeight = 0, float left = 0, float width = 1)
    {
        var camera = new Camera { FlatHalfHeight = flatHalfHeight, Frame = new(left, 0.25f, width, 0.5f) };
        // The camera takes its place and direction from this object, which stays reachable through
        // camera.Owner.
        _ = new SceneObject("Camera", at: new(3, 2, -5), yaw: 30) { camera };
        return camera;
    }

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(0, 0.5f, 0.25f)]
    [InlineData(3.2f, 0, 1)]
    [InlineData(3.2f, 0.5f, 0.25f)]
    public void PlacesOnTheScreenLeadBackToTheWorld(float flatHalfHeight, float left, float width)
    {
        var camera = Make(flatHalfHeight, left, width);
        foreach (var point in (Vector3[])[new(4, 2.5f, 8), new(6, -1, 3), new(5, 3, 20)])
        {
            AssertNear(point, camera.FromViewport(camera.ToViewport(point)));
            var pixel = camera.ToScreen(point);
            AssertNear(point, camera.FromScreen(pixel));
            var (from, direction) = camera.RayThrough(new(pixel.X, pixel.Y));
            // Takes the foot of the perpendicular from the point to the ray. It equals the point
            // only if the ray passes through it and the direction has length 1.
            AssertNear(point, from + direction * Vector3.Dot(point - from, direction));
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3.2f)]
    public void RightIsRightAndUpIsUp(float flatHalfHeight)
    {
        var camera = Make(flatHalfHeight);
        var ahead = camera.Owner.Position + camera.Owner.Forward * 7;
        AssertNear(new(0.5f, 0.5f, 7), camera.ToViewport(ahead));
        // In the flat view 6.4 metres fill the height, so half a metre up gives Y = 0.5 + 0.5 /
        // 6.4, about 0.58.
        var place = camera.ToViewport(ahead + camera.Owner.Right + camera.Owner.Up * 0.5f);
        Assert.True(place is { X: > 0.5f and < 1, Y: > 0.5f and < 1 });
    }

    [Fact]
    public void SeesWhatIsInItsFrameOnly()
    {
        var camera = Make();
        var view = camera.Look();
        var sight = new Sight(view.WorldToClip, view.Eye, 0, 0.01f);
        // The middle of the right rim, 10 metres ahead. One metre further right, a ball of radius
        // 0.5 lies wholly outside, while one of 1.5 still reaches in.
        var edge = camera.FromViewport(new(1, 0.5f, 10));
        Assert.True(sight.Sees(edge, 0.1f));
        Assert.False(sight.Sees(edge + camera.Owner.Right, 0.5f));
        Assert.True(sight.Sees(edge + camera.Owner.Right, 1.5f));
        Assert.False(sight.Sees(camera.Owner.Position - camera.Owner.Forward * 3, 1));
        Assert.False(sight.Sees(camera.Owner.Position + camera.Owner.Forward * (camera.Far + 3), 1));
    }

    static void AssertNear(Vector3 expected, Vector3 actual) => Assert.Equal(0, (expected - actual).Length(), 2e-3f);
}
