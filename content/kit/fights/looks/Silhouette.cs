using System.Numerics;
using Engine;

namespace Content;

/// <summary>The places of a fighter that stick out the farthest. While they are in the picture, all of him is.</summary>
public sealed class Silhouette : Component
{
    public SceneObject[] Ends = [];

    public static Silhouette Of(SceneObject body, Vector3 crown, Vector3 fist, Vector3 leftFist) => new()
    {
        Ends =
        [
            body.Place("head", crown), body.Place("hips"), body.Place("footL"), body.Place("footR"),
            body.Place("handL", leftFist), body.Place("handR", fist),
        ],
    };
}
