using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Springs that stay calm at any time step, and directions.
public static partial class RNXMath
{
    /// <param name="zeta">Damping: 1 comes to rest without swinging.</param>
    /// <param name="omega">How fast it swings, in radians per second.</param>
    /// <param name="h">The time step.</param>
    public static void Spring(ref float x, ref float v, float xt, float zeta, float omega, float h)
    {
        var (f, a, b, d) = Terms(zeta, omega, h);
        (x, v) = (d * (f * x + h * v + b * xt), d * (v + a * (xt - x)));
    }

    /// <inheritdoc cref="Spring(ref float, ref float, float, float, float, float)"/>
    public static void Spring(ref Vector2 x, ref Vector2 v, Vector2 xt, float zeta, float omega, float h)
    {
        var (f, a, b, d) = Terms(zeta, omega, h);
        (x, v) = (d * (f * x + h * v + b * xt), d * (v + a * (xt - x)));
    }

    /// <inheritdoc cref="Spring(ref float, ref float, float, float, float, float)"/>
    public static void Spring(ref Vector3 x, ref Vector3 v, Vector3 xt, float zeta, float omega, float h)
    {
        var (f, a, b, d) = Terms(zeta, omega, h);
        (x, v) = (d * (f * x + h * v + b * xt), d * (v + a * (xt - x)));
    }

    /// <summary>The same spring as a damping and a force, for what a physics body carries.</summary>
    public static void Spring(float xi, float xt, float zeta, float omega, float h, out float damping, out float force)
    {
        var n = omega * omega * h * h + 2 * h * zeta * omega + 1;
        (damping, force) = (1 / n, omega * omega * (xt - xi) / n);
    }

    /// <summary>The spring that has lost a share <paramref name="pd"/> of its swing after some seconds, at a frequency in hertz.</summary>
    public static void SpringParams(float pd, float td, float f, out float zeta, out float omega)
    {
        omega = f * 2 * MathF.PI;
        zeta = MathF.Log(1 - Math.Clamp(pd, 0, 1)) / (-omega * MathF.Max(0.001f, td));
    }

    /// <summary>A random direction at most some degrees from another.</summary>
    public static Vector3 RandomDirection(Vector3 direction, float angle)
    {
        var d = Vector3.Normalize(direction);
        var axis = Vector3.Cross(d + Chance.OnSphere(), d);
        return Vector3.Transform(d, Angles.About(axis, Chance.Range(0f, 1f) * angle));
    }

    /// <summary>Places something at a point so that its forward axis looks at another.</summary>
    public static Matrix4x4 MatrixLookAt(Vector3 eye, Vector3 target, Vector3 up)
    {
        var forward = Vector3.Normalize(target - eye);
        var right = Vector3.Normalize(Vector3.Cross(up, forward));
        var head = Vector3.Cross(forward, right);
        return Matrix4x4Extensions.FromAxes(right, head, forward, eye);
    }

    static (float f, float a, float b, float d) Terms(float zeta, float omega, float h)
    {
        var f = 1 + 2 * h * zeta * omega;
        var a = omega * omega * h;
        return (f, a, a * h, 1 / (f + a * h));
    }
}
