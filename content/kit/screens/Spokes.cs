using System.Numerics;

namespace Content;

/// <summary>The ways out of the middle of a star, a cog or a sun that is seen from the front.</summary>
public static class Spokes
{
    /// <summary>From 0, which points up, clockwise. One may lie between two others.</summary>
    public static Vector2 Way(float spoke, int of) => new(MathF.Sin(spoke * MathF.Tau / of), MathF.Cos(spoke * MathF.Tau / of));
}
