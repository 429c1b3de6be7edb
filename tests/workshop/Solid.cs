using System.Numerics;
using Engine;
using Workshop;

namespace Tests;

/// <summary>What can be asked of a level of detail as a solid thing.</summary>
static class Solid
{
    public static Model Make(Action<Sculptor> describe, float cell = 0.05f, int triangles = 2000)
    {
        var sculpt = new Sculpt("trial", cell, triangles, describe);
        return ModelMaker.Make(sculpt, sculpt.Describe());
    }

    /// <summary>Vertices at one place count as one: they are only apart where looks or normals differ.</summary>
    public static bool IsClosed(ModelLevel level)
    {
        var edges = new Dictionary<(Vector3, Vector3), int>();
        for (var i = 0; i < level.Indices.Length; i++)
        {
            var (from, to) = (level.Vertices[level.Indices[i]].Position, level.Vertices[level.Indices[i % 3 == 2 ? i - 2 : i + 1]].Position);
            edges[(from, to)] = edges.GetValueOrDefault((from, to)) + 1;
            edges[(to, from)] = edges.GetValueOrDefault((to, from)) - 1;
        }
        return edges.Values.All(v => v == 0);
    }

    /// <summary>Positive only if the triangles run clockwise seen from outside.</summary>
    public static float Volume(ModelLevel level)
    {
        var sum = 0f;
        for (var i = 0; i < level.Indices.Length; i += 3)
        {
            var (a, b, c) = (level.Vertices[level.Indices[i]], level.Vertices[level.Indices[i + 1]], level.Vertices[level.Indices[i + 2]]);
            sum += Vector3.Dot(a.Position, Vector3.Cross(b.Position, c.Position)) / 6;
        }
        return sum;
    }
}
