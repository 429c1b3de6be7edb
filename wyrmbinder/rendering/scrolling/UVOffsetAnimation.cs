using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Moves the texture of this one model: a waterfall, a tongue of lava.</summary>
public sealed class UVOffsetAnimation : Component
{
    public enum UVDirection { Up, Down, Right, Left }

    public UVDirection ScrollDirection;
    /// <summary>In widths of the texture a second.</summary>
    public float ScrollSpeed = 0.1f;

    Material m_pMaterial = null!;
    float m_fSpeedX, m_fSpeedY;

    protected override void WhenStarted() => m_pMaterial = Need<ModelView>().Material.Needed();

    protected override void EachFrame()
    {
        // A new direction keeps the speed that the other axis had.
        switch (ScrollDirection)
        {
            case UVDirection.Up: m_fSpeedY = ScrollSpeed; break;
            case UVDirection.Down: m_fSpeedY = -ScrollSpeed; break;
            case UVDirection.Right: m_fSpeedX = ScrollSpeed; break;
            case UVDirection.Left: m_fSpeedX = -ScrollSpeed; break;
        }
        m_pMaterial.TextureOffset += new Vector2(m_fSpeedX, m_fSpeedY) * TimeManager.deltaTime;
    }
}
