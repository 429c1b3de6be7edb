using System.Numerics;
using Engine;

namespace Tests;

/// <summary>A headless game with a camera that sees 20 x 10 units of a flat picture.</summary>
public abstract class FlatTest : GameTest
{
    protected static readonly Sheet Sheet = new("test");
    protected readonly Camera Camera = new() { FlatHalfHeight = 5 };

    protected FlatTest()
    {
        Host.Size = (2000, 1000);
        Scenes.Add(new SceneObject("Camera", at: new(0, 0, -10)) { Camera });
    }

    /// <summary>40 x 20 pixels, 10 to a unit, held in the middle.</summary>
    protected static Sprite Picture(Sheet? sheet = null) => new("picture", sheet ?? Sheet, new(100, 200, 40, 20), new(20, 10), 10);

    protected static T Show<T>(T flat, Vector3 at = default) where T : Flat
    {
        Scenes.Add(new SceneObject(typeof(T).Name, at) { flat });
        return flat;
    }

    internal Brush Paint() => FlatDrawing.Paint(Camera.Look());

    protected static void Near((Vector3 Min, Vector3 Max) expected, (Vector3 Min, Vector3 Max) actual) => Assert.True(
        Vector3.Distance(expected.Min, actual.Min) < 1e-3f && Vector3.Distance(expected.Max, actual.Max) < 1e-3f, $"expected {expected}, got {actual}");
}
