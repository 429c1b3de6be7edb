using System.Numerics;

namespace Engine;

/// <summary>What can be seen from somewhere, and how exactly.</summary>
readonly struct Sight
{
    // So far away the haze hides half of what is wrong.
    const float Hazy = 150;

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
    public Hills? Hills { get; init; }

    /// <summary>What a camera sees, as exactly as the quality asks, or with some <see cref="Thrift"/>.</summary>
    public static Sight Of(in View view, float thrift = 1, Hills? hills = null)
    {
        var (quality, coarser) = (Quality.Current, MathF.Pow(thrift, 0.4f));
        var error = quality.Detail * coarser * 2 / (view.ToScreen.M22 * view.Height);
        var isFlat = view.Camera.FlatHalfHeight > 0;
        return new(view.WorldToClip, view.Eye, isFlat ? error : 0, isFlat ? 0 : error)
        {
            Smallest = isFlat ? 1 : quality.Smallest * thrift / (quality.Detail * coarser),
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

    public float Distance(Vector3 point) => (point - eye).Length();

    public float ErrorAt(float distance) => distance <= 0 ? error : error + errorPerMetre * distance * (1 + distance / Hazy);

    static Vector4 Row(in Matrix4x4 m, int i) => new(m[i, 0], m[i, 1], m[i, 2], m[i, 3]);
    static Vector4 Plane(Vector4 p) => p / new Vector3(p.X, p.Y, p.Z).Length();
}
