using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>It lies on everything that stands outside.</summary>
static class Snow
{
    public static readonly Colour White = 0xEDF3FA;

    /// <summary>Paints all of the part that looks up enough: from 0 (walls, too) to 1 (what is level only).</summary>
    public static void Snowed(this Sculptor s, float from = 0.6f) =>
        s.Ball("root", Vector3.Zero, 40, White).Painting().Soft(0.02f).OnTop(from);

    /// <summary>A step along the ground, so many degrees from straight ahead.</summary>
    public static Vector3 Outwards(float degrees) => Vector3.Transform(Vector3.UnitZ, Angles.Turn(degrees));
}
