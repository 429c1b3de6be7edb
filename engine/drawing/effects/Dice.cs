using System.Numerics;

namespace Engine;

/// <summary>Random numbers for what is only looked at, so that it never disturbs the game's own.</summary>
struct Dice(uint seed)
{
    uint state = seed * 2654435769 + 1;

    /// <summary>0 to 1.</summary>
    public float Share()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) / (float)(1 << 24);
    }

    /// <summary>-1 to 1.</summary>
    public float Side() => Share() * 2 - 1;

    public float Draw(Between range) => range.Least + (range.Most - range.Least) * Share();

    /// <summary>A direction no further than some degrees from z.</summary>
    public Vector3 Around(float degrees)
    {
        var lowest = MathF.Cos(Math.Clamp(degrees, 0, 180) * MathF.PI / 180);
        var z = lowest + (1 - lowest) * Share();
        return new(Across() * MathF.Sqrt(Math.Max(0, 1 - z * z)), z);
    }

    /// <summary>A direction at a right angle to z.</summary>
    public Vector2 Across()
    {
        var (y, x) = MathF.SinCos(Share() * MathF.Tau);
        return new(x, y);
    }
}
