using System.Numerics;
using Engine;

namespace Content;

/// <summary>The last view of a fight, from where the camera follows the hero on the road. If something stands there, it comes nearer to him.</summary>
sealed class RoomBehindHim : Component
{
    const float AroundLens = 0.4f, Nearest = 1.8f;

    public required SceneObject Hero;

    public void OnFightEnds()
    {
        var neck = Hero.Position with { Y = Owner.Position.Y };
        var way = Owner.Position - neck;
        if (Physics.Sphere(neck, AroundLens, way, way.Length(), TalkView.Opaque) is { } stands)
            Owner.Position = neck + Vector3.Normalize(way) * MathF.Max(stands.Distance, Nearest);
    }
}
