using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A way that the story has not opened yet: somebody says why, and the player is turned round.</summary>
public sealed class PathBlocker : Component
{
    const float SecondsToGetAway = 0.7f;

    public Dialog dialog = null!;

    protected override void WhenEntered(Collider other)
    {
        if (!other.Owner.IsSteered) return;
        var hub = WorldGame.Instance;
        if (WorldGame.IsCompanionPlayed) hub.YsoldeNPC!.YsoldeStop();
        else if (hub.Player is { Enabled: true } hero) hero.State = WorldPlayer.States.IDLE;
        else return;
        hub.LockInput();
        DialogsManager.Instance.ShowDialog(dialog, Owner);
    }

    // It may have been taken away while it was switched off.
    protected override void WhenEnabled() => Need<Collider>().Enabled = true;

    void CompleteDialog(Dialog said)
    {
        var (player, camera) = (WorldGame.Instance.PlayerTransform, WorldGame.Instance.Cam);
        Need<Collider>().Enabled = false;
        if (WorldGame.IsCompanionPlayed) StepBack(player, camera.groundLayer);
        else StepBack(WorldGame.Instance.Player);
        player.Rotation *= Angles.Turn(180);
        camera.Restore(0, bInstantRestore: true);
        camera.InputEnabled = true;
        Start(BlockAgain());
    }

    static void StepBack(WorldPlayer hero)
    {
        hero.Enabled = false;
        hero.Enabled = true;
        hero.GetController()?.Move(-1.5f * hero.Owner.Forward);
    }

    // It is her figure that turns while she is steered.
    static void StepBack(SceneObject companion, uint ground)
    {
        var figure = companion.Need("ysolde");
        var (place, facing) = (figure.Position - 2 * figure.Forward, figure.Rotation);
        if (Physics.Ray(place + 2 * Vector3.UnitY, -Vector3.UnitY, 5, ground) is { } hit) place.Y = hit.Point.Y + 0.1f;
        figure.LocalRotation = Quaternion.Identity;
        (companion.Position, companion.Rotation) = (place, facing);
    }

    IEnumerator<Wait> BlockAgain()
    {
        yield return Wait.Seconds(SecondsToGetAway);
        Need<Collider>().Enabled = true;
    }
}
