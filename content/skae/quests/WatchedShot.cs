using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>Stands on the catapult. Whoever pulls its rope is shown what comes of it.</summary>
sealed class WatchedShot(Cutscene scene) : Component
{
    public void ShootBarrel()
    {
        if (Get<Catapult>() is { FlamingBarrel: { IsActive: true } }) CutscenesManager.Instance?.PlayCutscene(scene);
    }
}
