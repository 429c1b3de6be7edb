using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>A beast that lies still until somebody comes. For a rematch it lies down where it lay before.</summary>
public sealed class Sleeper : Component
{
    public GenericAnimData? Sleep;

    Vector3 lair;
    Quaternion facing;

    protected override void WhenCreated() => (lair, facing) = (Owner.Position, Owner.Rotation);

    void OnRespawnBattle()
    {
        (Owner.Position, Owner.Rotation) = (lair, facing);
        Get<Character>()!.CurrentIdleData = Sleep;
        Owner.Send("OnIstantIdle", required: true);
    }
}
