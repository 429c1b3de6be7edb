/*
 * Checks that pieces of the interface lie within the view of the interface camera. EncloseAll
 * compares their world bounds with the camera's half width and half height, which assumes a view
 * centred on the origin.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

static class ScreenEdges
{
    /// <summary>Fails if any part of the interface reaches over the sides of the screen.</summary>
    public static void EncloseAll(IEnumerable<Flat> flats)
    {
        var camera = UIManager.Instance.UICamera!;
        // Half extents: a screen of 960 by 640 at 100 pixels a unit gives 4.8 by 3.2.
        var edge = new Vector2(camera.FlatHalfHeight * camera.Aspect, camera.FlatHalfHeight);
        foreach (var flat in flats)
        {
            var (min, max) = flat.Bounds;
            // Only what shows through the mask counts, so the bounds are cut down to its window.
            if (flat.Mask is { Area: var window } mask)
                (min, max) = (Vector3.Max(min, mask.Owner.PointToWorld(new(window.X, window.Y, 0))), Vector3.Min(max, mask.Owner.PointToWorld(new(window.Right, window.Top, 0))));
            Assert.True(min.X >= -edge.X && min.Y >= -edge.Y && max.X <= edge.X && max.Y <= edge.Y,
                $"On {camera.PixelWidth} x {camera.PixelHeight}, {flat} of {flat.Owner.Parent} reaches from {min} to {max}.");
        }
    }
}
