using System.Numerics;
using Engine;
using static Wyrmbinder.CameraManager;

namespace Wyrmbinder;

/// <summary>Slides with the balance while hero and serpent push. It is on the battle's object, and moves the main camera.</summary>
[Order(100)]
public sealed class ResistCamera : CameraType
{
    /// <summary>For each slice, where it is while they are even, as the hero wins, and as he loses.</summary>
    public SceneObject[] sources = [], sourcesTop = [], sourcesBottom = [];
    /// <summary>Where it looks from there.</summary>
    public SceneObject[] targets = [], targetsTop = [], targetsBottom = [];
    /// <summary>Degrees by which the picture is rolled.</summary>
    public float[] skews = [];

    readonly CameraPush beastPush = new(), heroPush = new();
    float resistValue = 0.5f;

    public ResistCamera() => (gameplayType, Enabled) = (GameplaysManager.GameplayTypes.Resist, false);

    public void OnUpdateResistValue(float value) => resistValue = value;

    public void OnMoveTargetAndSource(Vector3 newTargetOffset, Vector3 newSourceOffset, EasingTypes easeType, float duration)
    {
        var beast = Need<BattleData>().Beast;
        beastPush.Begin(beast.DirectionToWorld(newTargetOffset), beast.DirectionToWorld(newSourceOffset), easeType, duration);
    }

    public void OnMoveTargetAndSourcePlayer(Vector3 newTargetOffset, Vector3 newSourceOffset, EasingTypes easeType, float duration)
    {
        var hero = GameManager.Instance.playerGO;
        heroPush.Begin(hero.DirectionToWorld(newTargetOffset), hero.DirectionToWorld(newSourceOffset), easeType, duration);
    }

    public void OnResetPlayerTargetSource(EasingTypes easeType, float duration) => heroPush.Begin(default, default, easeType, duration);

    protected override void WhenEnabled()
    {
        resistValue = 0.5f;
        beastPush.Stop();
        heroPush.Stop();
    }

    protected override void EachFrameLate()
    {
        var (slice, manager) = (Need<BattleData>().CurrentSliceIdx - 1, CameraManager.Instance);
        beastPush.Advance(manager);
        heroPush.Advance(manager);
        var film = manager.Owner;
        film.Position = Between(sourcesBottom[slice], sources[slice], sourcesTop[slice])
            + beastPush.Source + heroPush.Source + manager.Noise;
        film.LookAt(Between(targetsBottom[slice], targets[slice], targetsTop[slice]) + beastPush.Target + heroPush.Target + manager.Noise);
        film.Turn(Vector3.UnitZ, skews[slice]);
    }

    Vector3 Between(SceneObject lost, SceneObject even, SceneObject won) =>
        Vector3.Lerp(even.Position, (resistValue > 0.5f ? won : lost).Position, 2 * Math.Abs(resistValue - 0.5f));
}
