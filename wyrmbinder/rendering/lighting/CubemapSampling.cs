using System.Numerics;
using Engine;

namespace RNX.IBL;

/// <summary>Leads from a place on a face of a cube to a direction, and back. On a face, x runs across and y down.</summary>
public static class CubemapSampling
{
    /// <summary>Through the middle of a pixel. It ends on the cube, so it is longer than 1.</summary>
    public static void GetDirection(CubeFace face, int x, int y, int faceSize, out Vector3 dir)
    {
        var (a, b) = ((x + 0.5f) * 2 / faceSize - 1, (y + 0.5f) * 2 / faceSize - 1);
        dir = face switch
        {
            CubeFace.PositiveX => new(1, -b, -a),
            CubeFace.NegativeX => new(-1, -b, a),
            CubeFace.PositiveY => new(a, 1, b),
            CubeFace.NegativeY => new(a, -1, -b),
            CubeFace.PositiveZ => new(a, -b, 1),
            CubeFace.NegativeZ => new(-a, -b, -1),
            _ => Vector3.Zero,
        };
    }

    public static void GetCoords(Vector3 dir, out float u, out float v, out CubeFace face)
    {
        var size = Vector3.Abs(dir);
        (face, var across, var down, var away) =
            size.X >= size.Y && size.X >= size.Z
                ? dir.X >= 0 ? (CubeFace.PositiveX, -dir.Z, -dir.Y, size.X) : (CubeFace.NegativeX, dir.Z, -dir.Y, size.X)
            : size.Y >= size.Z ? dir.Y >= 0 ? (CubeFace.PositiveY, dir.X, dir.Z, size.Y) : (CubeFace.NegativeY, dir.X, -dir.Z, size.Y)
            : dir.Z >= 0 ? (CubeFace.PositiveZ, dir.X, -dir.Y, size.Z) : (CubeFace.NegativeZ, -dir.X, -dir.Y, size.Z);
        (u, v) = ((1 + across / away) / 2, (1 + down / away) / 2);
    }

    public static Colour BilinearSample(Cubemap cubemap, float u, float v, CubeFace face) => cubemap.Between(u, v, (int)face);

    /// <summary>Fills one level with a colour for each direction, on all cores.</summary>
    public static void Paint(Cubemap cubemap, int level, Func<Vector3, Colour> colourOf)
    {
        var size = cubemap.Width >> level;
        var pixels = new Colour[size * size];
        foreach (var face in Enum.GetValues<CubeFace>())
        {
            Parallel.For(0, pixels.Length, i => pixels[i] = colourOf(UnitDirection(face, i % size, i / size, size)));
            cubemap.Write(pixels, (int)face, level);
        }
    }

    internal static Vector3 UnitDirection(CubeFace face, int x, int y, int faceSize)
    {
        GetDirection(face, x, y, faceSize, out var dir);
        return Vector3.Normalize(dir);
    }
}
