using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>How the texture of a material flows: by a shift in every <paramref name="dt"/> seconds, smoothly or in jumps.</summary>
public sealed class TexShiftDesc(Material material, float dt = 1, Vector2? shift = null, bool smooth = true)
{
    public readonly Material material = material;
    public float dt = dt;
    public Vector2 shift = shift ?? Vector2.UnitX;
    public bool smooth = smooth;

    public Vector2 OffsetAt(float time)
    {
        if (dt == 0) return default;
        var offset = shift * (smooth ? time / dt : MathF.Floor(time / dt));
        var scale = material.TextureScale;
        return new(scale.X > 0 ? offset.X - MathF.Floor(offset.X) : 0, scale.Y > 0 ? offset.Y - MathF.Floor(offset.Y) : 0);
    }
}
