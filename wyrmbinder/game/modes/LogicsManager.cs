using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>Switches on what its object does in the current gameplay mode, and everything else off.</summary>
public sealed class LogicsManager : Component
{
    readonly List<Logic> logics = [];
    readonly List<CameraType> cameras = [];

    protected override void WhenCreated()
    {
        Owner.GetAll(logics);
        Owner.GetAll(cameras);
    }

    void OnGameplayChanged(GameplayTypes mode)
    {
        foreach (var logic in logics) logic.Enabled = logic.gameplayType == mode;
        foreach (var camera in cameras) camera.Enabled = camera.gameplayType == mode;
    }
}
