using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>How small creatures get somewhere.</summary>
static class Way
{
    /// <summary>A step for those whose figures look backwards.</summary>
    public static void FlyTo(this SceneObject creature, Vector3 goal, float metres, float share)
    {
        creature.Position = creature.Position.Towards(goal, metres);
        creature.TurnTo(creature.Position - goal, share);
    }

    /// <summary>Turns a share of the way into a direction, and stays upright.</summary>
    public static void TurnTo(this SceneObject creature, Vector3 direction, float share)
    {
        direction.Y = 0;
        if (direction.LengthSquared() > 1e-6f)
            creature.Rotation = Quaternion.Slerp(creature.Rotation, Angles.Look(direction), Math.Min(share, 1));
    }
}
