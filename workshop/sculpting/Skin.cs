using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>Makes points of the clay into vertices: shades them and lets the limbs down.</summary>
sealed class Skin(Clay clay, Rest rest, float cell)
{
    public Vertex Vertex(Vector3 point, Vector3 normal, Look look, Hold hold)
    {
        var way = rest.Way(hold);
        normal = Vector3.Normalize(Vector3.TransformNormal(normal, way));
        return Vertices.Make(Vector3.Transform(point, way), normal, look, hold);
    }

    /// <summary>Corners are darker: the clay is nearer there than the way one has gone from it.</summary>
    public float Shade(Vector3 point, Vector3 normal)
    {
        var light = 1f;
        for (var i = 1; i <= 4; i++)
        {
            var way = 3 * cell * i;
            light -= MathF.Max(0, 1 - clay.Distance(point + normal * way) / way) * 0.1f;
        }
        return Math.Clamp(light, 0.35f, 1);
    }
}
