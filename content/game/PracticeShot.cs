/*
 * Shoots an arrow from the hero at an object that is tapped. At puts this component and an
 * OnTapEvent on one object, and OnTap aims at the collider it finds there.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Stands in for the companion's bow in the yard: a tap on its object sends an arrow there from the hero.</summary>
public sealed class PracticeShot : Component
{
    const float Speed = 30;

    public Arrow.ArrowTypes Kind;

    public static SceneObject At(SceneObject thing, Arrow.ArrowTypes kind = Arrow.ArrowTypes.Normal)
    {
        // OnTap looks for the collider on its own object, so both components go where the sphere
        // is, or on the thing itself if there is none.
        var target = thing.GetBelow<SphereCollider>()?.Owner ?? thing;
        target.Add(new PracticeShot { Kind = kind });
        target.Add(new OnTapEvent { PlayerDistance = 10, Mask = Tap.Felt });
        return thing;
    }

    void OnTap()
    {
        if (WorldGame.Instance?.PlayerTransform is not { } hero || Get<Collider>() is not { } target) return;
        var from = hero.Position + PropKit.Up(1.4f);
        var way = Vector3.Normalize(Owner.PointToWorld(target.Centre) - from);
        // It starts one unit ahead of the hero and has a second to live, which at Speed 30 takes
        // it about 30 units.
        Scenes.Add(new("Arrow", from + way)
        {
            new Arrow { ArrowType = Kind },
            new SphereCollider { Radius = 0.05f },
            new RigidBody { HasGravity = false, Velocity = way * Speed },
            EffectKit.Motes(Glimmers.Gold, 200, 0.05f, 0.1f, follows: false),
        }).Destroy(after: 1);
    }
}
