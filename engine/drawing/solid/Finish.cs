namespace Engine;

/// <summary>
/// What a surface shows beyond its colours: snow that sparkles, the flash of a hit, water, lava. <paramref name="code"/> is
/// the body of a shader function that may change <c>m.colour</c>, <c>m.normal</c>, <c>m.shine</c>, <c>m.glow</c>,
/// <c>m.alpha</c> and <c>sunshine</c> at a <c>place</c> of the world. It may use <c>time</c>, <c>eye</c>, <c>noise(p)</c>,
/// <c>pattern(p)</c> for the material's texture, <c>own</c> for the place in the model, <c>uv</c> and <c>lightmapUv</c> if the
/// model has them, and the material's values and textures that <paramref name="values"/> declares. At a lower quality it runs
/// for each corner only; what is too fine for that stands between <c>#ifdef LIGHT_PIXELS</c> and <c>#endif</c>.
/// <paramref name="broad"/> is the other way round: it runs for each corner at every quality, may use the same, and sets
/// <c>vec4 broad</c>, which changes so slowly from place to place that <paramref name="code"/> can do with a mix of the corners'.
/// </summary>
public class Finish(string name, string code = "", string values = "", string broad = "")
{
    readonly (string Code, string Broad) parts = (code, broad);

    public string Name { get; } = name;
    /// <summary>Runs for each pixel at every quality, though at the lower ones the light stays that of the corners.</summary>
    public bool IsFine { get; init; }
    /// <summary>Lets what is behind it shine through, by <c>m.alpha</c>.</summary>
    public bool IsSheer { get; init; }
    /// <summary>Its colour comes to the screen as it is, pixel by pixel: no sun, no lamps, no fog.</summary>
    public bool LightsItself { get; init; }

    /// <summary>It glows so brightly that neither the sun nor any shade shows on it.</summary>
    public bool Outshines { get; init; }
    /// <summary>It hangs over everybody's head: nobody leaves marks on it, and only what stands still shades it.</summary>
    public bool IsOverhead { get; init; }

    /// <summary>What of the shade shows on it. Each kind takes a program of its own, and those take much memory.</summary>
    internal Shade Showing(Shade shade) => Outshines || LightsItself ? Shade.None : IsOverhead ? Shade.Still : shade;

    /// <summary>Whether there is a window whose driver can run it.</summary>
    public virtual bool IsSupported => Drawing.IsOpen && SolidPrograms.CanRun(this);

    internal string Values { get; } = values + "\n";
    internal string Code { get; } = $"void surface(inout Matter m, vec3 place, inout float sunshine)\n{{\n{code}\n}}\n";
    internal string AtCorners { get; } = $"void reckon(Matter m, vec3 place)\n{{\n{broad}\n}}\n";
    public override string ToString() => Name;

    /// <summary>This finish, and more after it.</summary>
    public Finish Then(string name, string more, string values = "", string broad = "") =>
        new(name, $"{parts.Code}\n{more}", Values + values, $"{parts.Broad}\n{broad}")
        {
            IsFine = IsFine, IsSheer = IsSheer, LightsItself = LightsItself, Outshines = Outshines, IsOverhead = IsOverhead,
        };
}
