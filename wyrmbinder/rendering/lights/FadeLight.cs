using Engine;

namespace Wyrmbinder;

/// <summary>A flash: each time it is switched on, a light begins bright and fades out.</summary>
public sealed class FadeLight : Component
{
    public float StartIntensity = 2, Duration = 0.5f;
    /// <summary>Without one, it is the light of this object.</summary>
    public Light? m_pLight;

    Light Lit => m_pLight ??= Need<Light>();

    protected override void WhenEnabled() => Lit.Strength = StartIntensity;

    protected override void EachFrame()
    {
        if (Lit.Strength > 0)
            Lit.Strength = Duration <= 0 ? 0 : MathF.Max(0, Lit.Strength - StartIntensity / Duration * TimeManager.deltaTime);
    }
}
