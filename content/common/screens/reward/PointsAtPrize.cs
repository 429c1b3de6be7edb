using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Leads a hand from circle to circle, and takes it away when all are tapped.</summary>
public sealed class PointsAtPrize : Component
{
    const float Waits = 0.7f;

    public UIRewardElement[] Circles = [];
    public SceneObject? Hand, Words;

    float shownAt;

    protected override void WhenEnabled()
    {
        shownAt = Time.Now;
        Hand?.SetActive(false);
    }

    protected override void EachFrame()
    {
        var next = Next();
        Words?.SetActive(next != null);
        if (Hand == null) return;
        if (next != null) Hand.LocalPosition = Vector3.Lerp(next.LocalPosition, Hand.LocalPosition, Hand.IsActiveSelf ? MathF.Exp(-10 * Time.Delta) : 0);
        Hand.SetActive(next != null && Time.Now - shownAt > Waits);
    }

    SceneObject? Next()
    {
        foreach (var circle in Circles)
            if (circle is { IsOn: true, tapped: false }) return circle.Owner;
        return null;
    }
}
