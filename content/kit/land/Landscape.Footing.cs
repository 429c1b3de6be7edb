using System.Numerics;
using Engine;

namespace Content;

// What steps are heard on.
public sealed partial class Landscape
{
    /// <summary>So much water is still a puddle.</summary>
    const float Puddle = 0.05f;

    /// <summary>The tag of the ground, by which steps are heard.</summary>
    public required string Footing { get; init; }
    /// <summary>The same for bare patches, by the colours that these have.</summary>
    public Dictionary<Colour, string> Footings { get; init; } = [];

    internal (string Ground, Vector3 Point) Feel(Vector3 foot)
    {
        var (x, z) = (foot.X, foot.Z);
        if (terrain.WaterLevel(x, z) is { } level && level > foot.Y + Puddle) return ("Water", foot with { Y = level });
        if (terrain.PlaceAt(x, z).Vault?.Over.Away(x, z) < 0) return ("Cavern", foot);
        var ground = Footing;
        foreach (var (where, soil) in terrain.Of.Bare)
            if (where.Away(x, z, 1) < 0) ground = Footings.GetValueOrDefault(soil, Footing);
        return (ground, foot);
    }
}
