namespace Engine;

/// <summary>The air of a place: what the sky, the fog and the light between things look like.</summary>
public sealed class Air : Component
{
    public Colour SkyAbove { get; set; } = 0x2954B8;
    public Colour SkyBelow { get; set; } = 0x9EBDF2;
    /// <summary>What the fog and the low sky turn to near the sun.</summary>
    public Colour Glow { get; set; } = 0xFFD19E;
    public Colour LightFromSky { get; set; } = 0x6B94F2;
    public Colour LightFromGround { get; set; } = 0x8C809E;
    public float FogStart { get; set; } = 10;
    public float FogEnd { get; set; } = 85;
    public bool HasFog { get; set; } = true;
}

/// <summary>The one light that casts shadows. It shines along its object's forward axis.</summary>
public sealed class Sun : Component
{
    public Colour Colour { get; set; } = 0xFFE8C8;
    public float Strength { get; set; } = 2.4f;
}
