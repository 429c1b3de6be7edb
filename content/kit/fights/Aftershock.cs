using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// The fight's camera is shaken by a blow together with what it looks at. That of a cut-scene would be turned by the same shake, and lose both
/// fighters out of the picture. So after the blow that leads to one, it is only moved a little.
/// </summary>
public sealed class Aftershock : Component
{
    const float Strength = 0.12f, Lasts = 0.15f, Fades = 0.1f;

    public void OnBlowEnds()
    {
        CameraManager.Instance.EndShakeImmediately();
        CameraManager.Instance.StartShake(CameraManager.ShakeTypes.Random, Strength, Lasts, smoothStartSpeed: 0, Fades, shakeTarget: false);
    }
}
