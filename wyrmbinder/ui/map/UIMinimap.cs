using Engine;

namespace Wyrmbinder;

/// <summary>For a world without a chart: the camera on its object shows the land around the hero in a corner of the screen.</summary>
public sealed class UIMinimap : Component
{
    /// <summary>In pixels.</summary>
    public const float Width = 140, Height = 175;

    Camera m_pMapCamera = null!;

    protected override void WhenStarted() => m_pMapCamera = Need<Camera>();

    protected override void EachFrame()
    {
        var (wide, high) = (Width / Screen.Width, Height / Screen.Height);
        m_pMapCamera.Frame = new(1 - wide, 1 - high, wide, high);
        Owner.Position = WorldGame.Instance.Player.Owner.Position with { Y = Owner.Position.Y };
    }
}
