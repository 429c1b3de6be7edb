/*
 * Does quaternion arithmetic on all four components alike and returns it through out parameters.
 * ScaleBy, Add and Sub can leave a length other than 1, which Normalize mends.
 */
using System.Numerics;

namespace Wyrmbinder;

public static class QuaternionExtensions
{
    /// <summary>Gives the length back; a rotation without one becomes the identity.</summary>
    public static float Normalize(this Quaternion self, out Quaternion q0)
    {
        var squared = self.LengthSquared();
        // Tested before the division by the length; the returned 0 tells the caller that the
        // identity was put in.
        if (squared < RNXMath.SqrEpsilon)
        {
            q0 = Quaternion.Identity;
            return 0;
        }
        var length = MathF.Sqrt(squared);
        q0 = self * (1 / length);
        return length;
    }

    public static void ScaleBy(this Quaternion self, float value, out Quaternion q0) => q0 = self * value;
    public static void Add(this Quaternion self, Quaternion q0, out Quaternion q1) => q1 = self + q0;
    public static void Sub(this Quaternion self, Quaternion q0, out Quaternion q1) => q1 = self - q0;
}
