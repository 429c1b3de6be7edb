using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A mound of a crab's trail: it stands for a moment, and sinks away.</summary>
public sealed class CrabBall : Component
{
    float goDownTime;

    protected override void WhenEnabled() => goDownTime = TimeManager.time + 0.15f;

    protected override void EachFrame()
    {
        var sinks = TimeManager.time - goDownTime;
        if (sinks > 0) Owner.Position -= Vector3.UnitY * TimeManager.deltaTime;
        if (sinks > 1.5f) Owner.SetActive(false);
    }
}
