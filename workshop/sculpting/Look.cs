using System.Numerics;

namespace Workshop;

/// <summary>What a surface looks like at a point.</summary>
readonly record struct Look(Vector3 Colour, float Shine, float Glow)
{
    public static Look Mix(Look a, Look b, float share) =>
        new(Vector3.Lerp(a.Colour, b.Colour, share), float.Lerp(a.Shine, b.Shine, share), float.Lerp(a.Glow, b.Glow, share));
}
