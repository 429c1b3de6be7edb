using System.Numerics;
using Engine;

namespace Content;

/// <summary>The places of a fighter that stick out the farthest. While they are in the picture, all of him is.</summary>
public sealed class Silhouette : Component
{
    public SceneObject[] Ends = [];

    public static Silhouette Of(SceneObject body, params IEnumerable<(string Bone, Vector3 Way)> ends) =>
        new() { Ends = [.. ends.Select(end => body.Place(end.Bone, end.Way))] };
}
