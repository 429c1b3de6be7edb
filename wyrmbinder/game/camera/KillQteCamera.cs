using Engine;

namespace Wyrmbinder;

/// <summary>Films how a minion is finished.</summary>
[Order(100)]
public class KillQteCamera() : PosedCamera(GameplaysManager.GameplayTypes.KillQTE)
{
    protected override void WhenEnabled()
    {
        CameraManager.Instance.EndShakeImmediately();
        OnReset();
    }
}
