using Engine;

namespace Wyrmbinder;

/// <summary>A flash: each time it is switched on, a light begins bright and fades out.</summary>
public sealed class FadeLight : Component
{
    public float StartIntensity = 2, Duration = 0.5f;
    /// <summary>Without one, it is the light of this object.</summary>
    public Light? m_pLight;

    protected override void WhenEnabled()
    {
        m_pLight ??= Get<Light>();
        m_pLight?.Strength = StartIntensity;
    }

    protected override void EachFrame()
    {
        if (m_pLight is not { Strength: > 0 }) return;
        m_pLight.Strength = Duration <= 0 ? 0 : MathF.Max(0, m_pLight.Strength - StartIntensity / Duration * TimeManager.deltaTime);
    }
}
