using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>
/// On the body of a crab at the side of a fight. His place there is fixed, but below the trail that runs to the hero he runs along.
/// </summary>
public sealed class Tunneller : Component
{
    const float Runs = 0.6f, BeforeTheHero = 1.4f;

    Vector3 goal;
    float left;

    bool IsAway => Owner.LocalPosition != default;

    public void SetsOut()
    {
        if (Owner.Parent is not { } place || GameManager.IfAny?.playerGO is not { } hero) return;
        var way = place.PointToLocal(hero.Position) with { Y = 0 };
        (goal, left) = (way - Vector3.Normalize(way) * BeforeTheHero, Runs);
    }

    public void GoesHome() => (Owner.LocalPosition, left) = (default, 0);

    protected override void WhenEnabled() => GoesHome();

    protected override void EachFrame()
    {
        if (left > 0)
        {
            left = MathF.Max(0, left - TimeManager.deltaTime);
            Owner.LocalPosition = goal * (1 - left / Runs);
        }
        // Whoever was called off before he struck is back where he belongs.
        else if (IsAway && Owner.GetAbove<Character>() is { IsIdle: true, IsDead: false }) GoesHome();
    }
}
