using Engine;

namespace Wyrmbinder;

/// <summary>Switches its object off after some seconds, so that it can be used again.</summary>
public sealed class DisableAfterTimeout : Component
{
    float timeout, timer;

    /// <summary>In seconds.</summary>
    public float Left => timeout - (Time.Now - timer);

    public void Init(float timeout) => (this.timeout, timer) = (timeout, Time.Now);

    protected override void EachFrame()
    {
        if (Left < 0) Owner.SetActive(false);
    }
}
