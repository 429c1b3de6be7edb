using System.Numerics;
using Engine;

namespace RNX.IBL;

/// <summary>Chooses directions so that few of them say much.</summary>
public static class ImportanceSample
{
    /// <summary>Walks through points that cover a square evenly, however few they are. It begins at 0, 0.</summary>
    public struct HammersleySample
    {
        float _x, _y, k, oosc;

        public readonly float x => _x;
        public readonly float y => _y;

        /// <summary>The point, on the half of a ball that faces up.</summary>
        public readonly Vector3 hemisphereSample
        {
            get
            {
                var (height, (sin, cos)) = (1 - _x, float.SinCosPi(2 * _y));
                var radius = MathF.Sqrt(1 - height * height);
                return new(radius * cos, height, radius * sin);
            }
        }

        public void Reset(int samplesCount) => (_x, _y, k, oosc) = (0, 0, 0, 1f / samplesCount);

        /// <summary>False if this was the last point.</summary>
        public bool Next()
        {
            _x = 0;
            for (var (bits, share) = ((int)k, 0.5f); bits != 0; bits >>= 1, share /= 2) _x += (bits & 1) * share;
            _y = (k + 0.5f) * oosc;
            return ++k * oosc < 1;
        }

        /// <summary>So many points, with 0, 0 as the first.</summary>
        internal static HammersleySample[] First(int count)
        {
            var (points, point) = (new HammersleySample[count], new HammersleySample());
            point.Reset(count);
            for (var i = 0; i < count; i++, point.Next()) points[i] = point;
            return points;
        }
    }

    /// <summary>The normal of one of the tiny facets of a rough surface that faces n.</summary>
    public static Vector3 Next(HammersleySample s, float roughness, Vector3 n)
    {
        var spread = roughness * roughness * roughness * roughness;
        var straight = MathF.Min(1, (1 - s.y) / ((spread - 1) * s.y + 1));
        var (sin, cos) = float.SinCosPi(2 * s.x);
        var across = Vector3.Normalize(Vector3.Cross(MathF.Abs(n.Z) < 0.999f ? Vector3.UnitZ : Vector3.UnitX, n));
        return (across * cos + Vector3.Cross(n, across) * sin) * MathF.Sqrt(1 - straight) + n * MathF.Sqrt(straight);
    }
}
