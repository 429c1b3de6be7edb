using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>The ocean at height 0 around some land.</summary>
public static class Sea
{
    // A map of depths spans so many metres, and begins one above the water. Where waves lick the sand it is told more finely, in green:
    // a beach is so flat that its foam would have steps.
    const float Span = 9;

    /// <summary>Tells the sea where it is shallow. Keep it in a static field, as all that the workshop makes.</summary>
    /// <param name="area">A square, at whose edges the sea is deep.</param>
    public static Pattern Depths(string name, Area area, Func<float, float, float> ground, int size = 256) =>
        new(name, size, p =>
        {
            var height = ground(area.X + p.U * area.Width, area.Y + p.V * area.Height);
            return new(Math.Clamp((1 - height) / Span, 0, 1), Math.Clamp((0.4f - height) / 1.6f, 0, 1), 0);
        }) { Repeats = false };

    /// <summary>It is hidden until somebody switches it on, as a chase or a fight at sea does.</summary>
    /// <param name="sun">The angles of the world's sun.</param>
    public static SceneObject Hidden(Pattern depths, Area area, Vector3 sun)
    {
        var look = new Material("Ocean", SeaWaters.Open) { Texture = SeaWaters.Ripples, TextureScale = new(1 / 7f) };
        look.Set("depths", depths);
        look.Set("depthsLie", new Vector4(area.X, area.Y, 1 / area.Width, Span));
        // The graphics card may still know the boat of the last sea.
        look.Set("inside", default(Matrix4x4));
        return new("Ocean")
        {
            new Ocean
            {
                size = new(64, 1, 64), tiles_x = 4, tiles_y = 4, max_LOD = 3, scale = 0.8f, choppy_scale = -1.5f,
                reflectingMaterial = look, material = SeaWaters.River, sunLightDir = sun, surfaceColor = 0x0E8884, waterColor = 0x04305E,
            },
        };
    }

    /// <summary>The same, always there.</summary>
    public static SceneObject Shown(Pattern depths, Area area, Vector3 sun) => new("Sea") { new Flood(), Hidden(depths, area, sun) };

    // A fight at sea puts the water away when it is over. Here it stays.
    [Order(200)]
    sealed class Flood : Component
    {
        protected override void EachFrameLate() => Owner.Children[0].SetActive(true);
    }
}
