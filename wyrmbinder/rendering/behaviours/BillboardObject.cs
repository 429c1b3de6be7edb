using Engine;

namespace Wyrmbinder;

/// <summary>Turns its object so that the main camera sees it from the front.</summary>
[Order(1100)]
public sealed class BillboardObject : Component
{
    SceneObject? m_pCamera;

    protected override void EachFrameLast()
    {
        if (m_pCamera is not { IsDestroyed: false, Tag: "MainCamera" }) m_pCamera = Camera.Main?.Owner;
        if (m_pCamera != null) Owner.Rotation = m_pCamera.Rotation;
    }
}
