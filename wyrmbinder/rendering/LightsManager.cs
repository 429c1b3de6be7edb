using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Lights a world, or the one beast in it that matters now.</summary>
public sealed class LightsManager : Component
{
    public Sun? beastLight, envLight;

    /// <param name="angles">Pitch, yaw and roll of the beast's light.</param>
    void OnActivateBeastLight(Vector3 angles)
    {
        if (beastLight == null) return;
        beastLight.Owner.SetActive(true);
        beastLight.Owner.Angle = angles;
        envLight?.Owner.SetActive(false);
    }

    void OnDeactivateBeastLight()
    {
        beastLight?.Owner.SetActive(false);
        envLight?.Owner.SetActive(true);
    }
}
