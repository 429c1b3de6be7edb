using Engine;

namespace Wyrmbinder;

/// <summary>Where the two stand before and after shooting. All of it happens behind a black screen.</summary>
static class Stances
{
    public const float FadeTime = 0.5f;

    /// <summary>The screen goes black, and the player waits for that.</summary>
    public static Wait Darken()
    {
        UIRoot.Instance.FadeToBlack(FadeTime);
        return Cutaway.Hold(FadeTime);
    }

    public static void Brighten() => UIRoot.Instance.FadeToTransparent(FadeTime);

    /// <summary>The hero leaves the scene, and the companion stands there.</summary>
    public static void StepUp(this WorldGame hub, SceneObject pose)
    {
        hub.Player.Owner.SetActive(false);
        hub.Put(hub.YsoldeNPC.Needed().Owner, pose);
    }

    /// <summary>The bow is put away, and whom the player steers stands at his exit.</summary>
    public static void StepDown(this WorldGame hub, SceneObject herosExit, SceneObject companionsExit)
    {
        hub.CloseBowSession();
        hub.Player.Owner.SetActive(!WorldGame.IsCompanionPlayed);
        hub.Put(hub.PlayerTransform, WorldGame.IsCompanionPlayed ? companionsExit : herosExit);
        hub.UnlockInput();
    }

    /// <summary>Puts somebody at a place, and the camera behind him.</summary>
    public static void Put(this WorldGame hub, SceneObject somebody, SceneObject pose)
    {
        (somebody.Position, somebody.Rotation) = (pose.Position, pose.Rotation);
        hub.Cam.SetCameraTarget(somebody);
        hub.Cam.Restore(0, bInstantRestore: true);
    }
}
