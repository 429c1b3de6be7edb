using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The bow is beside the camera, and arrows sink. This allows for both, so that they land under the crosshair.</summary>
static class Marksmanship
{
    const float Nearest = 1.5f, LongestFlight = 1.8f, IntoTheMark = 0.1f;

    public static Quaternion Aim(Vector3 bow, SceneObject eye, Arrow.ArrowTypes type)
    {
        var (speed, weight) = Arrow.FlightOf(type);
        var way = Mark(bow, eye, reach: speed * LongestFlight) - bow;
        var raised = way;
        // A higher shot flies longer, and so wants to be higher still.
        for (var i = 0; i < 6; i++) raised = way + Vector3.UnitY * (weight / 2 * raised.LengthSquared() / (speed * speed));
        return Angles.Look(raised);
    }

    static Vector3 Mark(Vector3 bow, SceneObject eye, float reach)
    {
        var ahead = eye.Forward;
        var from = eye.Position + ahead * (Vector3.Dot(bow - eye.Position, ahead) + Nearest);
        foreach (var hit in WorldGame.Instance.ArrowRaycast(from, new(ahead, 0), reach))
            if (!hit.Collider.IsTrigger || hit.Collider.Owner.Layer == Layers.ArrowHit) return hit.Point + ahead * IntoTheMark;
        // Who aims at nothing is ahead of something that moves, and that is seldom far.
        return from + ahead * (reach / 3);
    }
}
