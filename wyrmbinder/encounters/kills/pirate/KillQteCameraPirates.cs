using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Films the hero's leap at a pirate. Besides holding still and gliding it swings around the two.</summary>
[Order(100)]
public sealed class KillQteCameraPirates : KillQteCamera
{
    /// <summary>Degrees per second of the game's time: as it begins, and while time stands still.</summary>
    const float Swings = 560, Creeps = 70;

    Vector3 rotationLookAtTarget, rotationStartVector;
    float rotSpeed = -1;

    public void OnRotate(Vector3 lookAtTarget) =>
        (rotationLookAtTarget, rotationStartVector, rotSpeed) = (lookAtTarget, lookAtTarget - Film.Position, Swings);

    /// <summary>Below 0 it ends the orbit.</summary>
    public void SetRotationSpeed(float value) => rotSpeed = value;

    protected override void WhenDisabled() => rotSpeed = -1;

    protected override void EachFrameLate()
    {
        if (rotSpeed < 0) base.EachFrameLate();
        else Swing(Film, GameManager.Instance.playerGO);
    }

    void Swing(SceneObject camera, SceneObject hero)
    {
        var speed = TimeManager.Instance.MasterSource.TimeMultiplier <= 0.01f ? Creeps : rotSpeed;
        rotationStartVector = Vector3.Transform(rotationStartVector, Angles.Turn(-speed * TimeManager.deltaTime));
        camera.Position = rotationLookAtTarget - rotationStartVector;
        camera.LookAt(rotationLookAtTarget + hero.Forward * 0.65f, Vector3.UnitY);
    }
}
