using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Looks through the ground and the cliffs where they hide the hero. They can't fade as things do, so the lens begins to see behind them.
/// </summary>
sealed class Lens(Camera eye, uint land)
{
    const float NearPlane = 0.61f, NearestPlane = 0.1f;
    /// <summary>So much of what is right behind him is seen.</summary>
    const float BehindHim = 0.8f;
    /// <summary>What is to be seen of him: from the top of his head to his chest, and his arms.</summary>
    const float ToHisChest = 0.6f, ToHisArms = 0.35f;
    /// <summary>From farther away one sees a rock that hides only his arm, and would see into it if it were cut open.</summary>
    const float AtHisBack = 3;
    /// <summary>From farther away one doesn't look at him yet: the eye is still on its way.</summary>
    const float Farthest = 8;

    readonly List<RayHit> hits = [];

    /// <summary>Another camera takes over.</summary>
    public void Clear() => eye.Near = NearPlane;

    public void Focus(Vector3 head)
    {
        var (chest, side) = (head - new Vector3(0, ToHisChest, 0), eye.Owner.Right * ToHisArms);
        var away = Vector3.Distance(head, eye.Owner.Position);
        var isHidden = (away < Farthest && IsLandBefore(head))
            || (away < AtHisBack && (IsLandBefore(chest - side) || IsLandBefore(chest + side)));
        eye.Near = isHidden ? Math.Max(Vector3.Dot(head - eye.Owner.Position, eye.Owner.Forward) - BehindHim, NearestPlane)
            // Where the near plane cuts the ground, one looks into it.
            : IsLandInACorner() ? NearestPlane : NearPlane;
    }

    bool IsLandInACorner()
    {
        for (var i = 0; i < 4; i++)
            if (IsLandBefore(eye.FromViewport(new(i % 2, i / 2, NearPlane)))) return true;
        return false;
    }

    bool IsLandBefore(Vector3 point)
    {
        var from = eye.Owner.Position;
        Physics.RayAll(from, point - from, Vector3.Distance(from, point), land, hits);
        foreach (var hit in hits)
            if (hit.Collider.Owner.Get<ModelView>() is { IsLand: true }) return true;
        return false;
    }
}
