using System.Numerics;

namespace Engine;

/// <summary>The plane of an object, in which flat things lie: its x and y axes with their scale.</summary>
readonly struct Surface
{
    readonly Vector3 origin, x, y;

    public Surface(SceneObject owner)
    {
        var place = owner.ToWorld;
        (origin, x, y) = (place.Translation, new(place.M11, place.M12, place.M13), new(place.M21, place.M22, place.M23));
    }

    public Vector3 At(float right, float up) => origin + x * right + y * up;

    public (Vector3 Min, Vector3 Max) BoundsOf(Area area)
    {
        var (a, b, c, d) = (At(area.X, area.Y), At(area.Right, area.Y), At(area.Right, area.Top), At(area.X, area.Top));
        return (Vector3.Min(Vector3.Min(a, b), Vector3.Min(c, d)), Vector3.Max(Vector3.Max(a, b), Vector3.Max(c, d)));
    }
}
