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
}
