using System.Numerics;
using Engine;
using static RNX.IBL.ImportanceSample;

namespace RNX.IBL;

using Math = System.Math;

/// <summary>Makes what glossy surfaces need: the sky as ever rougher mirrors show it, and a table of how much they mirror.</summary>
public static class Preprocessing
{
    public const int kMipLevels = 8, kLUTSize = 128;

    static readonly HammersleySample[] tableSamples = HammersleySample.First(128);

    public static int envMapSize { get; set => field = Math.Clamp(value, 256, 1024); } = 256;
    public static int numSamples { get; set => field = Math.Clamp(value, 8, 1024); } = 32;

    /// <summary>Each level is an eighth rougher than the one before, and holds half of the light.</summary>
    public static Cubemap CreateEnvMap(Cubemap cubemap) => Blurred(cubemap);
    public static Cubemap CreateEnvMap(Texture[] faces) => Blurred(faces);

    public static Colour Prefilter(Cubemap cubemap, float roughness, Vector3 r) =>
        Mirrored(cubemap, roughness, r, HammersleySample.First(numSamples));
    public static Colour Prefilter(Texture[] faces, float roughness, Vector3 r) =>
        Mirrored(faces, roughness, r, HammersleySample.First(numSamples));

    /// <summary>Across, how squarely one looks at a surface; upwards, how rough it is.</summary>
    public static Texture CreateBRDF()
    {
        var pixels = new Colour[kLUTSize * kLUTSize];
        Parallel.For(0, pixels.Length, i => pixels[i] = IntegrateBRDF((i / kLUTSize + 1f) / kLUTSize, (i % kLUTSize + 1f) / kLUTSize));
        var table = new Texture(kLUTSize, kLUTSize, hasAlpha: false) { Repeats = false };
        table.Write(pixels);
        return table;
    }

    /// <summary>Red is the share of its own colour that a surface mirrors, green what it mirrors whatever its colour.</summary>
    public static Colour IntegrateBRDF(float Roughness, float NoV)
    {
        var toEye = new Vector3(MathF.Sqrt(1 - NoV * NoV), 0, NoV);
        var (own, any) = (0f, 0f);
        foreach (var sample in tableSamples)
        {
            var facet = Next(sample, Roughness, Vector3.UnitZ);
            var (NoL, VoH) = (MathF.Min(Vector3.Reflect(-toEye, facet).Z, 1), Math.Clamp(Vector3.Dot(toEye, facet), 0, 1));
            if (NoL <= 0) continue;
            var (seen, grazing) = (G_Smith(Roughness, NoV, NoL) * VoH / (MathF.Min(facet.Z, 1) * NoV), MathF.Pow(1 - VoH, 5));
            (own, any) = (own + (1 - grazing) * seen, any + grazing * seen);
        }
        return new(own / tableSamples.Length, any / tableSamples.Length, 0, 0);
    }

    /// <summary>The share of the facets that others hide neither from the eye nor from the light.</summary>
    public static float G_Smith(float Roughness, float NoV, float NoL)
    {
        var k = Roughness * Roughness / 2;
        return NoV / (k + (1 - k) * NoV) * NoL / (k + (1 - k) * NoL);
    }

    static Cubemap Blurred(Surroundings sky)
    {
        var map = new Cubemap(envMapSize, hasAlpha: false, hasLevels: true) { MixesLevels = true };
        for (var level = 0; level <= kMipLevels; level++)
        {
            // All facets of a perfect mirror are alike.
            var (roughness, samples) = ((float)level / kMipLevels, HammersleySample.First(level == 0 ? 1 : numSamples));
            CubemapSampling.Paint(map, level, direction => Mirrored(sky, roughness, direction, samples));
        }
        return map;
    }

    static Colour Mirrored(Surroundings sky, float roughness, Vector3 r, HammersleySample[] samples)
    {
        var (sum, total) = (Vector4.Zero, 0f);
        foreach (var sample in samples)
        {
            var toLight = Vector3.Reflect(-r, Next(sample, roughness, r));
            var weight = Vector3.Dot(r, toLight);
            if (weight <= 0) continue;
            CubemapSampling.GetCoords(toLight, out var u, out var v, out var face);
            (sum, total) = (sum + IBLSettings.ToLinear(sky.Sample(u, v, face)) * weight, total + weight);
        }
        return (Colour)(sum * new Vector4(0.5f, 0.5f, 0.5f, 1) / total);
    }
}
