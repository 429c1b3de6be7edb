using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The bow is beside the camera, and arrows sink. This allows for both, so that they land under the crosshair.</summary>
static class Marksmanship
{
    const float LongestFlight = 1.8f, IntoTheMark = 0.1f, ArrowsLength = 0.9f;
    /// <summary>Before the bow. What is nearer lies beside it, where it can't shoot.</summary>
    const float Nearest = 1.5f;

    /// <summary>Where an arrow sets out, which is mostly at the bow, and which way it looks.</summary>
    public static (Vector3 From, Quaternion Turn) Aim(Vector3 bow, Camera eye, Arrow.ArrowTypes type)
    {
        var (speed, weight) = Arrow.FlightOf(type);
        var (seenFrom, ahead) = (eye.Owner.Position, eye.Owner.Forward);
        var (toBow, reach) = (Vector3.Dot(bow - seenFrom, ahead), speed * LongestFlight);
        // Who aims at nothing is ahead of something that moves, and that is seldom far.
        var away = FirstSeen(seenFrom + ahead * eye.Near, ahead, toBow + reach) is { } hit
            ? hit.Distance + eye.Near + IntoTheMark : toBow + reach / 3;
        var mark = seenFrom + ahead * away;
        // What can't be struck from the bow, but lies open before the player's eye, is struck from there.
        var from = away > toBow + Nearest && !IsHidden(mark, bow)
            ? bow : seenFrom + ahead * Math.Clamp(away - ArrowsLength, eye.Near, Math.Max(toBow, eye.Near));
        var way = mark - from;
        var raised = way;
        // A higher shot flies longer, and so wants to be higher still.
        for (var i = 0; i < 6; i++) raised = way + Vector3.UnitY * (weight / 2 * raised.LengthSquared() / (speed * speed));
        return (from, Angles.Look(raised));
    }

    static bool IsHidden(Vector3 mark, Vector3 bow) =>
        FirstSeen(bow, mark - bow, Vector3.Distance(mark, bow)) is { } hit && Vector3.Distance(hit.Point, mark) > ArrowsLength;

    static RayHit? FirstSeen(Vector3 from, Vector3 way, float reach)
    {
        foreach (var hit in WorldGame.Instance.ArrowRaycast(from, new(way, 0), reach))
            if ((!hit.Collider.IsTrigger || hit.Collider.Owner.Layer == Layers.ArrowHit)
                && hit.Collider.Owner.GetBelow<ModelView>() is not { Tint.A: < 0.5f })
                return hit;
        return null;
    }
}
