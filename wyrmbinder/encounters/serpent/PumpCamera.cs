using System.Numerics;
using Engine;
using static Wyrmbinder.CameraManager;

namespace Wyrmbinder;

/// <summary>Swims along with the hero. It is on the battle's object, and moves the main camera.</summary>
[Order(100)]
public sealed class PumpCamera : CameraType
{
    /// <summary>Where it looks and where it is at first, as the hero sees it.</summary>
    public Vector3 targetOffset = new(0, 0.3f, 0), sourceOffset = new(0, 1.2f, -3.5f);

    readonly CameraPush offsets = new();

    public PumpCamera() => (gameplayType, Enabled) = (GameplaysManager.GameplayTypes.Pump, false);

    public void OnMoveTargetAndSource(Vector3 newTargetOffset, Vector3 newSourceOffset, EasingTypes easeType, float duration) =>
        offsets.Begin(newTargetOffset, newSourceOffset, easeType, duration);

    protected override void WhenEnabled() => offsets.Stop(targetOffset, sourceOffset);

    protected override void EachFrameLate()
    {
        var (hero, manager) = (GameManager.Instance.playerGO, CameraManager.Instance);
        offsets.Advance(manager);
        manager.Owner.Position = hero.PointToWorld(offsets.Source) + manager.Noise;
        manager.Owner.LookAt(hero.PointToWorld(offsets.Target) + manager.Noise);
    }
}
