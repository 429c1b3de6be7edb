using System.Numerics;
using Engine;

namespace Wyrmbinder;

public static class BoundsExtensions
{
    /// <summary>The corners, round the near side and then round the far one.</summary>
    public static Vector3[] GetVertices(this Box self)
    {
        var (min, max) = (self.Min, self.Max);
        return
        [
            min, new(max.X, min.Y, min.Z), new(max.X, max.Y, min.Z), new(min.X, max.Y, min.Z),
            new(min.X, min.Y, max.Z), new(max.X, min.Y, max.Z), max, new(min.X, max.Y, max.Z),
        ];
    }

    /// <summary>The box around the moved corners.</summary>
    public static Box Transform(this Box self, Matrix4x4 matrix)
    {
        var reach = Vector3.Abs(matrix.GetXAxis()) * self.Extents.X + Vector3.Abs(matrix.GetYAxis()) * self.Extents.Y
            + Vector3.Abs(matrix.GetZAxis()) * self.Extents.Z;
        return new(Vector3.Transform(self.Centre, matrix), reach);
    }

    /// <summary>The lower corner has to lie truly inside, so no box contains itself.</summary>
    public static bool Contains(this Box self, Box other) =>
        RNXMath.LessAll(self.Min, other.Min) && RNXMath.GreaterEqualAll(self.Max, other.Max);

    /// <summary>Boxes that touch count too.</summary>
    public static bool Intersect(this Box self, Box other) =>
        !RNXMath.LessAny(self.Max, other.Min) && !RNXMath.GreaterAny(self.Min, other.Max);
}
