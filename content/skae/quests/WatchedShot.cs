using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>Stands on the catapult. Whoever pulls its rope is shown what comes of it: the scene fires it, and flies behind the barrel.</summary>
sealed class WatchedShot : Component
{
    const float Behind = 3.4f, Above = 1.5f, Follows = 9;

    readonly SceneObject view = new("View");
    bool isPulled;

    public Cutscene? Scene;

    Catapult Engine => Get<Catapult>()!;
    SceneObject? Barrel => Engine.FlamingBarrel.OrNone();

    public void OnRopePulled()
    {
        if (isPulled || Barrel is not { IsActive: true }) return;
        isPulled = true;
        CutscenesManager.IfAny?.PlayCutscene(Scene);
    }

    public void Fire() => Engine.ShootBarrel();

    /// <summary>Until the scene looks elsewhere, or there is no barrel any more.</summary>
    public void FlyAlong(float seconds) => GameManager.IfAny?.Start(Fly(seconds));

    // The scene may have been cut short before it came to that.
    protected override void EachFrame()
    {
        if (!isPulled || Attention.IsOn(Sight.Cutscene)) return;
        Fire();
        Enabled = false;
    }

    IEnumerator<Wait> Fly(float seconds)
    {
        var film = GameManager.IfAny?.cameraGO.Get<CutsceneCamera>();
        var (ahead, gate) = (Owner.Forward, Owner.Position + Owner.Forward * Siege.Range + new Vector3(0, 1.5f, 0));
        var eye = default(Vector3?);
        for (var flown = 0f; flown < seconds && Barrel is { } barrel && Attention.IsOn(Sight.Cutscene); flown += Time.Delta)
        {
            var goal = barrel.Position - ahead * Behind + new Vector3(0, Above, 0);
            eye = eye is { } last ? Vector3.Lerp(last, goal, Math.Min(1, Follows * Time.Delta)) : goal;
            (view.Position, view.Rotation) = (eye.Value, Angles.Look(Vector3.Lerp(barrel.Position, gate, 0.45f) - eye.Value));
            film?.OnSetStartTransform(view, CameraManager.EasingTypes.None, 0);
            yield return Wait.Frame;
        }
    }
}
