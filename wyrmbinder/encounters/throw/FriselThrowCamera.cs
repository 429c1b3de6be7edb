using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Films the throw, in each slice from a place of its own. It is on the battle's object, and moves the main camera.</summary>
[Order(100)]
public sealed class FriselThrowCamera : CameraType
{
    public SceneObject[] sources = [], targets = [];
    /// <summary>Degrees by which the picture is rolled.</summary>
    public float[] skews = [];

    public FriselThrowCamera() => (gameplayType, Enabled) = (GameplaysManager.GameplayTypes.Throw, false);

    protected override void EachFrameLate()
    {
        var (slice, manager) = (Need<BattleData>().CurrentSliceIdx - 1, CameraManager.Instance);
        manager.Owner.Position = sources[slice].Position + manager.Noise;
        manager.Owner.Rotation = Angles.Look(targets[slice].Position - sources[slice].Position) * Angles.About(Vector3.UnitZ, skews[slice]);
    }
}
