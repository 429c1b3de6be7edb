/*
 * Sums up a sky as nine spherical harmonics and paints the light for each direction into a small
 * cubemap. Convolute weighs every pixel of the six faces and adds it up through ProjectOntoSH;
 * ConvoluteSH hands out those nine sums. Cosine goes on to Irradiance, which adds a light if there
 * is one and paints two levels by calling SampleSH for each direction. Both directions of the sum
 * use Basis, so its order fixes what each index of the array means.
 */
using System.Numerics;
using Engine;

namespace RNX.IBL;

using Math = System.Math;

/// <summary>Finds the light that a dull surface gets from a sky, whichever way it faces. Nine numbers for each colour say it all.</summary>
public static class Convolution
{
    public const float kCosineKernel0 = 3.141593f, kCosineKernel1 = 2.095395f, kCosineKernel2 = 0.785398f, kDirLightNorm = 0.33820426f;
    const float C0 = 0.282095f, C1 = 0.488603f, C2 = 1.092548f, C3 = 0.315392f, C4 = 0.546274f;

    static int _irrMapSize = 32;

    public static int envMapSize { get => _irrMapSize; set => _irrMapSize = Math.Clamp(value, 16, 128); }

    /// <summary>
    /// Adds to sh in place, so the caller starts with zeros or with sums to build on. Index 0 takes
    /// A0, 1 to 3 take A1 and 4 to 8 take A2.
    /// </summary>
    public static void ProjectOntoSH(Vector3 n, Vector4 color, Vector4[] sh, float A0, float A1, float A2)
    {
        for (var i = 0; i < 9; i++) sh[i] += color * (Basis(i, n) * (i == 0 ? A0 : i < 4 ? A1 : A2));
    }

    public static Colour SampleSH(Vector3 n, Vector4[] sh)
    {
        var sum = Vector4.Zero;
        for (var i = 0; i < 9; i++) sum += sh[i] * Basis(i, n);
        return (Colour)(sum with { W = 1 });
    }

    /// <summary>Half of the light that a white surface gives back.</summary>
    public static Vector4[] ConvoluteSH(Cubemap cubemap) => Convolute(cubemap);
    public static Vector4[] ConvoluteSH(Texture[] faces) => Convolute(faces);

    /// <summary>The first level holds the sky and the light; the second, half of the sky alone.</summary>
    public static Cubemap Cosine(Cubemap cubemap, Light? dirLight) => Irradiance(Convolute(cubemap), dirLight);
    public static Cubemap Cosine(Texture[] faces, Light? dirLight) => Irradiance(Convolute(faces), dirLight);

    static Vector4[] Convolute(Surroundings sky)
    {
        var (sh, total, size) = (new Vector4[9], 0.0, sky.Size);
        foreach (var face in Enum.GetValues<CubeFace>())
            for (var i = 0; i < size * size; i++)
            {
                var (u, v) = ((float)(i % size) / size, (float)(i / size) / size);
                // Towards the corners of a face a pixel covers less of the sky.
                var away = 1 + (2 * u - 1) * (2 * u - 1) + (2 * v - 1) * (2 * v - 1);
                // In the middle of a face away is 1 and the weight 4; at a corner away is 3 and
                // the weight about 0.77.
                var weight = 4 / (away * MathF.Sqrt(away));
                var light = IBLSettings.ToLinear(sky.Sample(u, v, face)) * weight;
                ProjectOntoSH(CubemapSampling.UnitDirection(face, i % size, i / size, size), light, sh,
                    kCosineKernel0, kCosineKernel1, kCosineKernel2);
                total += weight;
            }
        // Dividing by the total makes the result independent of the sky's size. An even sky of 1
        // gives a first part of 2 * 3.1416 * 0.2821, about 1.77, which SampleSH multiplies by
        // 0.2821 again to get 0.5.
        return Array.ConvertAll(sh, part => part * (float)(4 / total * 0.5));
    }

    static Cubemap Irradiance(Vector4[] sh, Light? light)
    {
        // Has to be copied before the light is added, since ProjectOntoSH changes sh itself and
        // the second level must hold the sky alone.
        var shHalf = Array.ConvertAll(sh, part => part / 2);
        if (light != null)
        {
            // Strength is multiplied in before ToLinear, so it is raised to the power of 2.2 along
            // with the colour.
            var colour = IBLSettings.ToLinear((Colour)((Vector4)light.Colour * light.Strength)) with { W = 1 };
            // Forward is the way the light shines; turned round, it points to where the light
            // comes from, as the directions of the sky do.
            ProjectOntoSH(-light.Owner.Forward, colour * kDirLightNorm, sh, kCosineKernel0, kCosineKernel1, kCosineKernel2);
        }
        var map = new Cubemap(envMapSize, hasAlpha: false, hasLevels: true);
        CubemapSampling.Paint(map, 0, n => SampleSH(n, sh));
        CubemapSampling.Paint(map, 1, n => SampleSH(n, shHalf));
        return map;
    }

    static float Basis(int i, Vector3 n) => i switch
    {
        0 => C0,
        1 => C1 * n.Y,
        2 => C1 * n.Z,
        3 => C1 * n.X,
        4 => C2 * n.X * n.Y,
        5 => C2 * n.Y * n.Z,
        6 => C3 * (3 * n.Z * n.Z - 1),
        7 => C2 * n.X * n.Z,
        _ => C4 * (n.X * n.X - n.Y * n.Y),
    };
}
