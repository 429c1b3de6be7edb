using System.Numerics;

namespace Engine;

/// <summary>What can be seen from somewhere, and how exactly.</summary>
readonly struct Sight
{
    // What is near is always as exact as the quality asks. So much farther, the haze hides half of what is wrong.
    const float Near = 25, Hazy = 150, Haziest = 4;

    readonly Vector4 left, right, bottom, top, near, far;
    readonly Vector3 eye;
    readonly float error, errorPerMetre;

    /// <summary>A surface may be off by <paramref name="error"/> metres, and more the farther it is from the eye.</summary>
    public Sight(in Matrix4x4 toClip, Vector3 eye, float error, float errorPerMetre)
    {
        var m = Matrix4x4.Transpose(toClip);
        var (x, y, z, w) = (Row(m, 0), Row(m, 1), Row(m, 2), Row(m, 3));
        (left, right, bottom, top, near, far) = (Plane(w + x), Plane(w - x), Plane(w + y), Plane(w - y), Plane(w + z), Plane(w - z));
        (this.eye, this.error, this.errorPerMetre) = (eye, error, errorPerMetre);
    }

    /// <summary>A thing is left out where it is no more than this many times as large as a surface may be off.</summary>
    public float Smallest { get; init; } = 1;
    /// <summary>By what share more may be wrong with each metre beyond what is near.</summary>
    public float Haze { get; init; }
    /// <summary>How many times as wrong ground and rock may be: they stay whole however coarse they get.</summary>
    public float LandShare { get; init; } = 1;
    /// <summary>Beyond so many metres the bare ground is all that is left of the land.</summary>
    public float RocksWithin { get; init; } = float.PositiveInfinity;
    public Hills? Hills { get; init; }
    public Vector3 Eye => eye;

    /// <summary>What a camera sees, as exactly as the quality asks, or with some <see cref="Thrift"/>.</summary>
    public static Sight Of(in View view, float thrift = 1, Hills? hills = null)
    {
        var quality = Quality.Current;
        var error = quality.Detail * 2 / (view.ToScreen.M22 * view.Height);
        var ofLand = MathF.Min(thrift, Thrift.Unseen);
        var isFlat = view.Camera.FlatHalfHeight > 0;
        return new(view.WorldToClip, view.Eye, isFlat ? error : 0, isFlat ? 0 : error)
        {
            Smallest = isFlat ? 1 : quality.Smallest / quality.Detail * MathF.Pow(thrift, 0.4f),
            Haze = thrift / Hazy,
            LandShare = MathF.Pow(ofLand, 0.4f),
            RocksWithin = 600 / MathF.Pow(ofLand, 0.6f),
            Hills = hills,
        };
    }

    public bool Sees(Vector3 centre, float radius)
    {
        var point = new Vector4(centre, 1);
        return Vector4.Dot(left, point) > -radius && Vector4.Dot(right, point) > -radius
            && Vector4.Dot(bottom, point) > -radius && Vector4.Dot(top, point) > -radius
            && Vector4.Dot(near, point) > -radius && Vector4.Dot(far, point) > -radius;
    }

    /// <summary>More exactly, for what a ball fits badly.</summary>
    public bool Sees(Vector3 centre, Vector3 half)
    {
        foreach (var plane in (ReadOnlySpan<Vector4>)[left, right, bottom, top, near, far])
            if (Vector4.Dot(plane, new(centre, 1)) + Vector3.Dot(Vector3.Abs(plane.AsVector3()), half) < 0) return false;
        return true;
    }

    public float Distance(Vector3 centre, Vector3 half) => Vector3.MaxNative(Vector3.Abs(centre - eye) - half, Vector3.Zero).Length();
    public float Distance(Vector3 point) => (point - eye).Length();

    public float ErrorAt(float distance) =>
        distance <= 0 ? error : error + errorPerMetre * distance * (1 + float.ClampNative((distance - Near) * Haze, 0, Haziest));

    static Vector4 Row(in Matrix4x4 m, int i) => new(m[i, 0], m[i, 1], m[i, 2], m[i, 3]);
    static Vector4 Plane(Vector4 p) => p / new Vector3(p.X, p.Y, p.Z).Length();
}
