using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>A place for the bow glitters, and can be touched, only while Ysolde has hers. Until then it is old straw.</summary>
sealed class CallsArchers(SceneObject glow) : Component
{
    const float LooksEvery = 0.5f;

    float nextLook;

    protected override void EachFrame()
    {
        if (TimeManager.time < nextLook) return;
        nextLook = TimeManager.time + LooksEvery;
        glow.SetActive(Wyrmbinder.Ysolde.HasBow);
        Get<OnTapEvent>()?.Enabled = Wyrmbinder.Ysolde.HasBow;
    }
}
