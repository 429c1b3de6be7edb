using Engine;
using static Content.Relief;

namespace Content;

/// <summary>A level sheet in a region: a river, a sea, a frozen lake, lava.</summary>
public sealed record Water(string Name, Region Region, float Level, Material Material)
{
    /// <summary>Metres over which the bank falls, before and behind its edge.</summary>
    const float Bank = 5;

    /// <summary>How deep a bed it makes for itself. Without one it fills what is there.</summary>
    public float Depth { get; init; }
    /// <summary>Where the land stands out of it.</summary>
    public Region[] Islands { get; init; } = [];
    /// <summary>It lights the land around it.</summary>
    public bool Glows { get; init; }
    /// <summary>One walks on it.</summary>
    public bool IsFrozen { get; init; }
    public Colour Shallow { get; init; } = 0xA8D6EE;
    public Colour Deep { get; init; } = 0x3F7FB4;
    /// <summary>Metres from its edge to where it looks deep.</summary>
    public float Shelf { get; init; } = 6;
    /// <summary>A circle that holds it.</summary>
    public required Disc Within { get; init; }

    /// <inheritdoc cref="Region.Away"/>
    public float Away(float x, float z, float within = float.MaxValue)
    {
        var away = Region.Away(x, z, within);
        foreach (var island in Islands) away = MathF.Max(away, -island.Away(x, z));
        return away;
    }

    /// <summary>It reaches a little under its banks.</summary>
    public bool Covers(float x, float z) => Away(x, z, Bank) < Bank - 1;

    internal float Bed(float x, float z, float land) => float.Lerp(Level - Depth, land, Rise(Away(x, z, Bank), -Bank, Bank));
}
