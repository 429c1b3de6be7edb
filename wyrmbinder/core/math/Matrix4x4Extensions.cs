using System.Numerics;

namespace Wyrmbinder;

/// <summary>
/// Matrices as the game's formulas write them: applied from the right, axes and position in columns. The runtime's own
/// type keeps them in rows; this is the one place that knows it.
/// </summary>
public static class Matrix4x4Extensions
{
    public static Matrix4x4 FromAxes(Vector3 x, Vector3 y, Vector3 z, Vector3 position) => new(
        x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, position.X, position.Y, position.Z, 1);

    public static Vector3 GetXAxis(this Matrix4x4 self) => new(self.M11, self.M12, self.M13);
    public static Vector3 GetYAxis(this Matrix4x4 self) => new(self.M21, self.M22, self.M23);
    public static Vector3 GetZAxis(this Matrix4x4 self) => new(self.M31, self.M32, self.M33);
    public static Vector3 GetPosition(this Matrix4x4 self) => self.Translation;

    public static float GetDeterminant(this Matrix4x4 self) => self.GetDeterminant();

    /// <summary>Of the axes alone.</summary>
    public static float GetFastDeterminant(this Matrix4x4 self) =>
        Vector3.Dot(self.GetXAxis(), Vector3.Cross(self.GetYAxis(), self.GetZAxis()));

    /// <summary>The way back of a matrix of axes and position; the identity if an axis is flat.</summary>
    public static Matrix4x4 GetFastInverse(this Matrix4x4 self)
    {
        var (x, y, z) = (self.GetXAxis(), self.GetYAxis(), self.GetZAxis());
        var determinant = self.GetFastDeterminant();
        if (MathF.Abs(determinant) < RNXMath.Epsilon) return Matrix4x4.Identity;
        var (a, b, c) = (Vector3.Cross(y, z) / determinant, Vector3.Cross(z, x) / determinant, Vector3.Cross(x, y) / determinant);
        var position = self.Translation;
        return FromAxes(new(a.X, b.X, c.X), new(a.Y, b.Y, c.Y), new(a.Z, b.Z, c.Z),
            -new Vector3(Vector3.Dot(a, position), Vector3.Dot(b, position), Vector3.Dot(c, position)));
    }

    /// <summary>Does <paramref name="m0"/> first, then this one. Only axes and positions count.</summary>
    public static Matrix4x4 FastMultiply(this Matrix4x4 self, Matrix4x4 m0)
    {
        Vector3 Turned(Vector3 v) => v.X * self.GetXAxis() + v.Y * self.GetYAxis() + v.Z * self.GetZAxis();
        return FromAxes(Turned(m0.GetXAxis()), Turned(m0.GetYAxis()), Turned(m0.GetZAxis()), Turned(m0.Translation) + self.Translation);
    }

    public static Quaternion GetRotation(this Matrix4x4 self)
    {
        QuaternionExtensions.Normalize(Quaternion.CreateFromRotationMatrix(self), out var rotation);
        return rotation;
    }
}
