using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Hears the clip of a falling palm, and raises the dust where it lands.</summary>
public sealed class AnimEvents : Component
{
    /// <summary>The middle of the fallen trunk; its up runs along it.</summary>
    public SceneObject FallPosition = null!;
    public SceneObject FX_PalmFall = null!;

    public void AddPalmFallPuff()
    {
        Beats.Shake(CameraManager.ShakeTypes.MoreDown, 0.05f, 0.1f);
        foreach (var along in (ReadOnlySpan<float>)[0, -0.5f, 0.5f, 1, -1])
            FX_PalmFall.Copy(FallPosition.Position + along * FallPosition.Up, Quaternion.Identity).Destroy(after: 4);
    }
}
