using System.Numerics;
using Engine;

namespace RNX.IBL;

/// <summary>Tells all shaders of a scene how its sky lights things: see <see cref="IBLFinishes"/>.</summary>
public sealed class IBLSettings : Component
{
    public const float kPowToLinear = 2.2f, kPowToGamma = 0.45454544f;
    /// <summary>Where a maker's tools keep the table of <see cref="Preprocessing.CreateBRDF"/>.</summary>
    public static string kBDRFLUTPath { get; set; } = "textures/brdf";

    public float exposure = 1, lmExposure = 1, gamma = 2.2f;
    public bool applyWhenEnabled;
    public Texture? bdrfLUT;
    public Cubemap? irrMap, envMap;

    public void Apply()
    {
        Material.Everywhere.Set("_IrrMap", irrMap);
        Material.Everywhere.Set("_EnvMap", envMap);
        Material.Everywhere.Set("_BRDFLUT", bdrfLUT);
    }

    protected override void WhenEnabled()
    {
        if (applyWhenEnabled) Apply();
    }

    protected override void EachFrame()
    {
        Material.Everywhere.Set("_IBLExposure", exposure);
        Material.Everywhere.Set("_IBLLMExposure", lmExposure);
        Material.Everywhere.Set("_IBLOoGamma", 1 / gamma);
    }

    /// <summary>The light that a colour of a texture stands for.</summary>
    internal static Vector4 ToLinear(Colour c) =>
        new(MathF.Pow(c.R, kPowToLinear), MathF.Pow(c.G, kPowToLinear), MathF.Pow(c.B, kPowToLinear), c.A);
}
