using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>How small creatures get somewhere.</summary>
static class Way
{
    /// <summary>A step towards a goal, and never beyond it.</summary>
    public static Vector3 Towards(Vector3 from, Vector3 to, float step)
    {
        var apart = Vector3.Distance(from, to);
        return apart <= step ? to : from + (to - from) * (step / apart);
    }

    /// <summary>Turns a share of the way into a direction, and stays upright.</summary>
    public static void TurnTo(this SceneObject creature, Vector3 direction, float share)
    {
        direction.Y = 0;
        if (direction.LengthSquared() > 1e-6f)
            creature.Rotation = Quaternion.Slerp(creature.Rotation, Angles.Look(direction), Math.Min(share, 1));
    }
}
