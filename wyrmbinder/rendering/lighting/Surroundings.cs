using Engine;

namespace RNX.IBL;

/// <summary>What is seen all around, from a cubemap or from six textures alike.</summary>
readonly record struct Surroundings(int Size, Func<float, float, CubeFace, Colour> Sample)
{
    public static implicit operator Surroundings(Cubemap cubemap) =>
        new(cubemap.Width, (u, v, face) => CubemapSampling.BilinearSample(cubemap, u, v, face));

    public static implicit operator Surroundings(Texture[] faces) => new(faces[0].Width, (u, v, face) => faces[(int)face].Between(u, v));
}
