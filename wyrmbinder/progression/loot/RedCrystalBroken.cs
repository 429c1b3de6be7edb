/*
 * Plays the debris of a shattered crystal with a set of bodies that is used again and again. Broke
 * ties the set to a crystal and throws the pieces; EachFrame caps their speed for four seconds,
 * then Sink lowers the whole set and returns it to the pool. Set and crystal point at each other,
 * so the link must be made and cut on both sides.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The fragments of a crystal: they burst, lie a while, and sink into the ground.</summary>
public sealed class RedCrystalBroken : Component
{
    const float Fastest = 2.15f, SecondsUntilSinking = 4, Depth = 0.2f;

    readonly record struct StayPart(RigidBody Body, Vector3 pos, Quaternion rot);

    StayPart[] stayParts = [];
    RedCrystal? redCrystal;
    float startY;
    bool disabledRB = true;

    /// <summary>When it was lent.</summary>
    public float spawnTime { get; private set; }

    /// <summary>It bursts in the place of a crystal, wherever it was.</summary>
    public void Broke(RedCrystal crystal)
    {
        // A set may be taken while it still serves another crystal. If that link stayed, the old
        // crystal would call OnRedCrystalRespawn when it grows again and take the fragments from
        // the new one.
        redCrystal?.redCrystalBroken = null;
        (redCrystal, crystal.redCrystalBroken) = (crystal, this);
        (Owner.Position, Owner.Rotation, Owner.LocalScale) = (crystal.Owner.Position, crystal.Owner.Rotation, crystal.Owner.LocalScale);
        (spawnTime, startY) = (TimeManager.time, Owner.Position.Y);
        Owner.SetActive(true);
        Freeze(false);
        foreach (var (body, pos, rot) in stayParts)
        {
            (body.Owner.LocalPosition, body.Owner.LocalRotation) = (pos, rot);
            (body.Velocity, body.Spin) = (Owner.DirectionToWorld(pos) * 8, Chance.OnSphere() * 6);
        }
    }

    public void OnRedCrystalRespawn()
    {
        redCrystal?.redCrystalBroken = null;
        redCrystal = null;
        Freeze(true);
        RedCrystalsManager.Instance.Unspawn(this);
    }

    protected override void WhenCreated()
    {
        // The resting places are read once, before a burst moves the pieces, so that Broke can put
        // them back.
        stayParts = [.. from body in Owner.GetAllBelow<RigidBody>()
            select new StayPart(body, body.Owner.LocalPosition, body.Owner.LocalRotation)];
        Freeze(true);
    }

    protected override void EachFrame()
    {
        if (redCrystal == null) return;
        if (TimeManager.time - spawnTime > SecondsUntilSinking) Sink();
        else
            foreach (var (body, _, _) in stayParts)
                if (body.Velocity.Length() > Fastest) body.Velocity = Vector3.Normalize(body.Velocity) * Fastest;
    }

    void Sink()
    {
        // Frozen once, so that gravity no longer moves the pieces while the set goes down. At one
        // unit a second, a depth of 0.2 takes about 0.2 seconds.
        if (!disabledRB) Freeze(true);
        Owner.Position -= Vector3.UnitY * TimeManager.deltaTime;
        if (Owner.Position.Y < startY - Depth) OnRedCrystalRespawn();
    }

    void Freeze(bool isFrozen)
    {
        disabledRB = isFrozen;
        foreach (var (body, _, _) in stayParts)
        {
            body.Need<Collider>().Enabled = !isFrozen;
            (body.IsKinematic, body.HasGravity) = (isFrozen, !isFrozen);
        }
    }
}
