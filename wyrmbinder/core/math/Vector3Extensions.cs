using System.Numerics;

namespace Wyrmbinder;

public static class Vector3Extensions
{
    /// <summary>Gives the length back; a vector without one stays zero.</summary>
    public static float NormalizeRetMag(this Vector3 self, out Vector3 v)
    {
        var squared = self.LengthSquared();
        if (squared < RNXMath.SqrEpsilon)
        {
            v = Vector3.Zero;
            return 0;
        }
        var length = MathF.Sqrt(squared);
        v = self / length;
        return length;
    }
}
