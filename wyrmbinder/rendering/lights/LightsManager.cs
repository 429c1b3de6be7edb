using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Lights a world, or the one beast in it that matters now. It is found by the tag "LightsManager".</summary>
public sealed class LightsManager : Component
{
    public Light envLight = null!;
    public Light? beastLight;

    /// <param name="angles">Pitch, yaw and roll of the beast's light.</param>
    void OnActivateBeastLight(Vector3 angles)
    {
        // Without a light to take its place, the world's own stays on.
        if (beastLight == null) return;
        beastLight.Owner.SetActive(true);
        beastLight.Owner.Angle = angles;
        envLight.Owner.SetActive(false);
    }

    void OnDeactivateBeastLight()
    {
        beastLight?.Owner.SetActive(false);
        envLight.Owner.SetActive(true);
    }
}
