using System.Numerics;

namespace Engine;

/// <summary>The air of a place: what the sky, the fog and the light between things look like.</summary>
public sealed class Air : Component
{
    static readonly List<Air> all = [];
    static readonly Air clear = new();

    /// <summary>The one that was switched on last.</summary>
    internal static Air Current => all.Count > 0 ? all[^1] : clear;

    // All colours are what the screen shows in the end.
    public Colour SkyAbove { get; set; } = 0x6D9FDC;
    /// <summary>The low sky, and what things far away fade to.</summary>
    public Colour SkyBelow { get; set; } = 0xC6D6EC;
    /// <summary>What the fog and the low sky turn to near the sun.</summary>
    public Colour Glow { get; set; } = 0xFFE3C4;
    /// <summary>How white things look in the shade, seen from above and from below.</summary>
    public Colour LightFromSky { get; set; } = 0xA9C0EA;
    public Colour LightFromGround { get; set; } = 0x8F8DA6;
    /// <summary>How much of the sky they cover, from 0 to 1.</summary>
    public float Clouds { get; set; }
    /// <summary>Of their bright side.</summary>
    public Colour CloudLight { get; set; } = Colour.White;
    public float FogStart { get; set; } = 10;
    public float FogEnd { get; set; } = 85;
    public bool HasFog { get; set; } = true;

    internal void Apply(ShaderProgram program, Vector3 eye)
    {
        program.Set("eye", eye);
        program.Set("toSun", Sun.Current is { } sun ? -sun.Owner.Forward : Vector3.UnitY);
        program.Set("fogColour", SkyBelow.Rgb);
        program.Set("fogGlow", Glow.Rgb);
    }

    /// <summary>For what is soft and hangs in it: what colour something white has above, and below.</summary>
    internal void ApplyToClouds(ShaderProgram program)
    {
        var sunlight = Sun.Current is { } sun ? sun.Colour.Rgb * sun.Strength : default;
        program.Set("above", 0.77f * LightFromSky.Rgb + 0.23f * sunlight);
        program.Set("below", Vector3.Lerp(LightFromGround.Rgb, LightFromSky.Rgb, 0.4f));
    }

    protected internal override void WhenEnabled() => all.Add(this);
    protected internal override void WhenDisabled() => all.Remove(this);
}
