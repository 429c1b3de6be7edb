using System.Numerics;
using Engine;

namespace Content;

/// <summary>Places on a body that move with its bones.</summary>
public static class BodyPlaces
{
    public static SceneObject Place(this SceneObject body, string bone, Vector3 way = default)
    {
        if (body.Child(bone) is not { } follower) body.Add(follower = new(bone) { new OnBone(bone) });
        var place = new SceneObject("place", way);
        follower.Add(place);
        return place;
    }

    /// <summary>Makes somebody who lies there as solid as he looks: a ball around each of those bones.</summary>
    public static SceneObject Solid(this SceneObject body, params ReadOnlySpan<(string Bone, float Radius)> parts)
    {
        foreach (var (bone, radius) in parts) body.Place(bone).Add(new SphereCollider { Radius = radius });
        return body;
    }
}
