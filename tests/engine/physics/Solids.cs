/*
 * Builds colliders for the physics tests and puts each into the scene on an owner of its own. The
 * overloads and Box all end in the generic Add, which returns the collider.
 */
using System.Numerics;
using Engine;

namespace Tests;

/// <summary>Ground and walls for the physics tests.</summary>
static class Solids
{
    /// <summary>A square of ground around the origin, two triangles a metre, with the heights of a function.</summary>
    public static Triangles Land(int size, Func<float, float, float> height, float step = 1)
    {
        var points = new List<Vector3>();
        var corners = new List<int>();
        for (var i = 0; i <= size; i++)
            for (var j = 0; j <= size; j++)
            {
                // Centred on the origin: a size of 60 with step 1 runs from -30 to 30.
                var (x, z) = ((i - size / 2f) * step, (j - size / 2f) * step);
                points.Add(new(x, height(x, z), z));
                // The last row and column only close the squares before them.
                if (i == size || j == size) continue;
                var at = i * (size + 1) + j;
                // With size 2 the first square is 0, 1, 3 and 1, 4, 3; this order makes both cross
                // products point up.
                corners.AddRange([at, at + 1, at + size + 1, at + 1, at + size + 2, at + size + 1]);
            }
        return new([.. points], [.. corners]);
    }

    public static Collider Add(Triangles triangles) => Add(new MeshCollider(triangles), default);

    public static Collider Box(Vector3 at, Vector3 size, float yaw = 0, float roll = 0) => Add(new BoxCollider { Size = size }, at, yaw, roll);

    public static T Add<T>(T collider, Vector3 at, float yaw = 0, float roll = 0, int layer = 0, string name = "Solid") where T : Collider
    {
        var owner = new SceneObject(name, at, layer: layer) { collider };
        owner.LocalRotation = Angles.Rotation(0, yaw, roll);
        Scenes.Add(owner);
        return collider;
    }
}
