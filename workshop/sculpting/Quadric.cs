using System.Numerics;

namespace Workshop;

/// <summary>
/// The sum of squared distances from many planes, in a space of nine dimensions: where a point is, what colour it has, and
/// what it hangs on. A flat, plain triangle is a plane there, too, so one measure keeps shape, colours and joints.
/// The numbers lie in a span: a symmetric matrix row by row, a vector, and a constant.
/// </summary>
static class Quadric
{
    public const int Dimensions = 9;
    const int Linear = Dimensions * (Dimensions + 1) / 2;
    const int Constant = Linear + Dimensions;
    public const int Size = Constant + 1;

    /// <summary>Adds the plane of a triangle.</summary>
    public static void Add(Span<double> to, ReadOnlySpan<float> a, ReadOnlySpan<float> b, ReadOnlySpan<float> c, double weight)
    {
        Span<double> u = stackalloc double[Dimensions], v = stackalloc double[Dimensions];
        for (var i = 0; i < Dimensions; i++) (u[i], v[i]) = (b[i] - a[i], c[i] - a[i]);
        if (!Normalise(u)) return;
        var along = Dot(u, v);
        for (var i = 0; i < Dimensions; i++) v[i] -= along * u[i];
        if (!Normalise(v)) return;

        double au = 0, av = 0, aa = 0;
        for (var i = 0; i < Dimensions; i++) (au, av, aa) = (au + a[i] * u[i], av + a[i] * v[i], aa + (double)a[i] * a[i]);
        var at = 0;
        for (var i = 0; i < Dimensions; i++)
        {
            for (var j = i; j < Dimensions; j++) to[at++] += weight * ((i == j ? 1 : 0) - u[i] * u[j] - v[i] * v[j]);
            to[Linear + i] += weight * (au * u[i] + av * v[i] - a[i]);
        }
        to[Constant] += weight * (aa - au * au - av * av);
    }

    /// <summary>Adds a plane that does not care about colours and joints.</summary>
    public static void Add(Span<double> to, Vector3 point, Vector3 normal, double weight)
    {
        var distance = Vector3.Dot(point, normal);
        for (int i = 0, at = 0; i < 3; at += Dimensions - i++)
        {
            for (var j = i; j < 3; j++) to[at + j - i] += weight * normal[i] * normal[j];
            to[Linear + i] -= weight * distance * normal[i];
        }
        to[Constant] += weight * distance * distance;
    }

    /// <summary>The weighted sum of squared distances of a point.</summary>
    public static double Error(ReadOnlySpan<double> of, ReadOnlySpan<float> point)
    {
        var (sum, at) = (of[Constant], 0);
        for (var i = 0; i < Dimensions; i++)
        {
            var row = of[at++] * point[i] + 2 * of[Linear + i];
            for (var j = i + 1; j < Dimensions; j++) row += 2 * of[at++] * point[j];
            sum += row * point[i];
        }
        return Math.Max(0, sum);
    }

    /// <summary>Moves a point to where the error is least. Where that is open, as along a flat side, the point stays.</summary>
    public static void Settle(ReadOnlySpan<double> of, Span<float> point)
    {
        Span<double> rows = stackalloc double[Dimensions * Dimensions], x = stackalloc double[Dimensions];
        var hold = Weight(of) * 0.01;
        var at = 0;
        for (var i = 0; i < Dimensions; i++)
        {
            for (var j = i; j < Dimensions; j++) rows[j * Dimensions + i] = of[at++];
            rows[i * Dimensions + i] += hold;
            x[i] = hold * point[i] - of[Linear + i];
        }

        // Cholesky: the matrix is symmetric and, thanks to the hold, positive.
        for (var i = 0; i < Dimensions; i++)
            for (var j = 0; j <= i; j++)
            {
                var sum = rows[i * Dimensions + j];
                for (var k = 0; k < j; k++) sum -= rows[i * Dimensions + k] * rows[j * Dimensions + k];
                if (i != j) rows[i * Dimensions + j] = sum / rows[j * Dimensions + j];
                else if (sum <= 0) return;
                else rows[i * Dimensions + i] = Math.Sqrt(sum);
            }
        for (var i = 0; i < Dimensions; i++)
        {
            for (var k = 0; k < i; k++) x[i] -= rows[i * Dimensions + k] * x[k];
            x[i] /= rows[i * Dimensions + i];
        }
        for (var i = Dimensions - 1; i >= 0; i--)
        {
            for (var k = i + 1; k < Dimensions; k++) x[i] -= rows[k * Dimensions + i] * x[k];
            x[i] /= rows[i * Dimensions + i];
        }
        for (var i = 0; i < Dimensions; i++) point[i] = (float)x[i];
    }

    // The total weight of the planes.
    static double Weight(ReadOnlySpan<double> of)
    {
        var (sum, at) = (0.0, 0);
        for (var i = 0; i < Dimensions; at += Dimensions - i++) sum += of[at];
        return sum / (Dimensions - 2);
    }

    static double Dot(ReadOnlySpan<double> a, ReadOnlySpan<double> b)
    {
        var sum = 0.0;
        for (var i = 0; i < Dimensions; i++) sum += a[i] * b[i];
        return sum;
    }

    static bool Normalise(Span<double> v)
    {
        var length = Math.Sqrt(Dot(v, v));
        if (length < 1e-9) return false;
        for (var i = 0; i < Dimensions; i++) v[i] /= length;
        return true;
    }
}
