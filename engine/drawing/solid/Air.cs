using System.Numerics;

namespace Engine;

/// <summary>The air of a place: what the sky, the fog and the light between things look like.</summary>
public sealed class Air : Component
{
    static readonly List<Air> all = [];
    static readonly Air clear = new();

    /// <summary>The one that was switched on last.</summary>
    internal static Air Current => all.Count > 0 ? all[^1] : clear;

    public Colour SkyAbove { get; set; } = 0x2954B8;
    /// <summary>The low sky, and what things far away fade to.</summary>
    public Colour SkyBelow { get; set; } = 0x9EBDF2;
    /// <summary>What the fog and the low sky turn to near the sun.</summary>
    public Colour Glow { get; set; } = 0xFFD19E;
    public Colour LightFromSky { get; set; } = 0x6B94F2;
    public Colour LightFromGround { get; set; } = 0x8C809E;
    public float FogStart { get; set; } = 10;
    public float FogEnd { get; set; } = 85;
    public bool HasFog { get; set; } = true;

    internal void Apply(ShaderProgram program, Vector3 eye)
    {
        program.Set("eye", eye);
        program.Set("toSun", Sun.Current is { } sun ? -sun.Owner.Forward : Vector3.UnitY);
        program.Set("fogColour", SkyBelow.Linear);
        program.Set("fogGlow", Glow.Linear);
    }

    protected internal override void WhenEnabled() => all.Add(this);
    protected internal override void WhenDisabled() => all.Remove(this);
}
