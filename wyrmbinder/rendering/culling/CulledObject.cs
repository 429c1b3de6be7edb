using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Its children are there only while the player is near. They have a few seconds to set themselves up first.</summary>
public sealed class CulledObject : Component
{
    public float VisibleDistance = 60;

    float m_fUpdateTime, m_fCullTime;

    protected override void WhenEnabled() => (m_fUpdateTime, m_fCullTime) = (TimeManager.time, Chance.Range(2f, 4f));

    protected override void EachFrame()
    {
        if (TimeManager.time - m_fUpdateTime <= m_fCullTime || WorldGame.Instance.PlayerTransform is not { } player) return;
        var isNear = Vector3.Distance(player.Position, Owner.Position) < VisibleDistance;
        for (var i = 0; i < Owner.Children.Count; i++) Owner.Children[i].SetActive(isNear);
    }
}
