using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Now and then switches things on that are near a point, and the others off. It gathers them once, when it starts.</summary>
public sealed class DistanceCuller : Component
{
    const float Jitter = 0.2f;

    public SceneObject FocalPoint = null!;
    public float Distance = 90, UpdateTimer = 0.5f;
    /// <summary>Their children are switched, never they themselves.</summary>
    public SceneObject[] ItemsGroup = [];
    public SceneObject[] Items = [];

    List<SceneObject> m_kAllItems = [];
    float m_fTimer;

    protected override void WhenStarted() =>
        (m_fTimer, m_kAllItems) = (TimeManager.time, [.. ItemsGroup.SelectMany(group => group.Children), .. Items]);

    protected override void EachFrame()
    {
        if (TimeManager.time - m_fTimer <= UpdateTimer) return;
        m_fTimer = TimeManager.time + Chance.Range(0, Jitter);
        m_kAllItems.RemoveAll(static item => item.IsDestroyed);
        var middle = FocalPoint.Position;
        foreach (var item in m_kAllItems) item.SetActive(Vector3.DistanceSquared(item.Position, middle) < Distance * Distance);
    }
}
