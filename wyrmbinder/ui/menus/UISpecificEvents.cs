using Engine;

namespace Wyrmbinder;

/// <summary>What the cues of interface clips can do to the world behind them.</summary>
public sealed class UISpecificEvents : Component
{
    public void ShakeCamLow() => CameraManager.Instance.StartShake(CameraManager.ShakeTypes.Random, 0.058f, 0.12f, 0.1f, 0.1f);
}
