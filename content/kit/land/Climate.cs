using Engine;

namespace Content;

/// <summary>The light and the air of a place.</summary>
/// <param name="Sky">Half grey leaves the sky of the world as it is.</param>
/// <param name="Shade">How white things look where the sun does not reach them.</param>
public sealed record Climate(Colour Fog, Colour Sky, Colour Sunlight, Colour Shade)
{
    /// <summary>Metres in which all is lost in the fog.</summary>
    public float View { get; init; } = 600;
    /// <summary>How much of even the nearest things the fog takes, from 0 to 1.</summary>
    public float Mist { get; init; }
    /// <inheritdoc cref="Air.Clouds"/>
    public float Clouds { get; init; } = 0.42f;
    /// <summary>What a volcano shines with beyond its own fire.</summary>
    public Colour Volcano { get; init; } = Colour.Black;
    /// <summary>The world's weather does not come here.</summary>
    public bool IsSheltered { get; init; }
    /// <summary>Its second weather does.</summary>
    public bool IsWindy { get; init; }
}
