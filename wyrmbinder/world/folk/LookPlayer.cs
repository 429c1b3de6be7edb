using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Turns a figure towards the hero. While a <see cref="Follower"/> above it is on the move, it looks where it goes.</summary>
public sealed class LookPlayer : Component
{
    const float Nimbleness = 6;

    Follower? follower;

    protected override void WhenCreated() => follower = Owner.GetAbove<Follower>();

    protected override void EachFrame()
    {
        if (Attention.IsOn(Sight.Cutscene)) return;
        var way = follower is { IsMoving: true }
            ? follower.Owner.Forward : (WorldGame.Instance.Player.Owner.Position - Owner.Position) with { Y = 0 };
        if (way.LengthSquared() > 0.01f)
            Owner.Rotation = Quaternion.Lerp(Owner.Rotation, Angles.Look(way), Math.Min(1, Nimbleness * Time.Delta));
    }
}
