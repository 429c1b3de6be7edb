using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>A lesson in getting about. It makes room for all that happens in the world, and comes back afterwards.</summary>
public abstract class WalkTutorial : Tutorial
{
    internal override bool HasItsMoment => Mode == GameplayTypes.OpenWorld && !Panorama.IsInPanorama
        && DialogsManager.Instance is not { IsInDialog: true } && UIRoot.Instance?.ThereAreActivePopups2() != true;

    internal override bool IsPatient => true;

    protected static WorldPlayer? Hero => WorldGame.Instance?.Player;
    protected static WorldCamera? View => WorldGame.Instance?.Cam;

    protected void Finish()
    {
        Hero?.Stop();
        Next();
    }
}
