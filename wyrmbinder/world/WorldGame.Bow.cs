using Engine;

namespace Wyrmbinder;

// The companion aims with her bow: the camera looks over her shoulder, and all is put back afterwards.
public sealed partial class WorldGame
{
    float OldDistAdj, OldDist, OldMaxY, OldMinY, OldSpeedX, OldSpeedY, OldDamping, OldNextDistInterpCoeff;

    public void OpenBowSession()
    {
        var (archer, cam) = (YsoldeNPC.Needed(), Cam);
        UIManager.Instance.GoToPage("BowHUD");
        BowHUD.Needed().ShootButton.Owner.SetActive(false);
        cam.SetCameraTarget(archer.Owner);
        // Opened once more, the session must not take its own view for the one to go back to.
        if (!Ysolde.BowEnabled)
        {
            (OldDistAdj, OldDist, OldMaxY, OldMinY) = (cam.DistanceAdjust, cam.Distance, cam.MaxY, cam.MinY);
            (OldSpeedX, OldSpeedY, OldDamping, OldNextDistInterpCoeff) = (cam.SpeedX, cam.SpeedY, cam.Damping, cam.NextDistInterpCoeff);
            cam.SetDampProgressive(1, 4.5f);
        }
        (cam.DistanceAdjust, cam.Distance, cam.MaxY, cam.MinY, cam.SpeedX, cam.SpeedY, cam.NextDistInterpCoeff) =
            (0, 2.25f, 12, -30, 18, 18, 4);
        cam.SaveRot();
        archer.EnableBow();
        Player.Enabled = false;
    }

    public void CloseBowSession()
    {
        UIManager.Instance.GoToPage("WorldHUD");
        if (!Ysolde.BowEnabled) return;
        var (archer, cam) = (YsoldeNPC.Needed(), Cam);
        (cam.DistanceAdjust, cam.Distance, cam.MaxY, cam.MinY) = (OldDistAdj, OldDist, OldMaxY, OldMinY);
        (cam.SpeedX, cam.SpeedY, cam.Damping, cam.NextDistInterpCoeff) = (OldSpeedX, OldSpeedY, OldDamping, OldNextDistInterpCoeff);
        archer.DisableBow();
        if (archer.IsControlledByPlayer())
        {
            archer.SetControlledByPlayer(true, true);
            return;
        }
        cam.SetCameraTarget(Player.Owner);
        WorldPlayer.DontReset = true;
        Player.Enabled = true;
        archer.EnableController();
    }
}
