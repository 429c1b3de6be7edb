using Engine;
using static Wyrmbinder.Beats;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

// The companion saves Garrow from the bats, and what becomes of her bow and of him.
public sealed partial class SkaeSpecificEvents
{
    static SceneObject GarrowInCamp => Things.Garrow_BaseCamp;

    /// <summary>She aims the way that the marker of the rescue looks.</summary>
    public void EnableYsoldeBow() => GameManager.Instance.Start(BeginRescue());
    public void QuitBowAndPlayCutscene() => Start(EndRescue());
    /// <summary>The last word of the scene in which he is saved.</summary>
    public void ReEnableStuffAfterGarrow() => GameManager.Instance.Start(PitchCamp());

    /// <summary>Whenever the quests go on, Garrow is where the story has left him.</summary>
    public void FirstSkaeCheck()
    {
        // Quests go on also in a yard, and in a world that nobody has told of.
        if (SkaeThings.IfAny is not { } things) return;
        if (IsDone(things.InvestigateArea))
        {
            things.Garrow_WithBats.Destroy();
            things.BatsGarrow.Destroy();
        }
        // Just rescued, he stays, although the quest is not yet paid for.
        else if (things.Garrow_WithBats.IsAlive()) GarrowInCamp.SetActive(false);
        if (IsDone(things.ReportToGarrow)) DestroyGarrowBsseCamp();
    }

    public void DestroyGarrowBsseCamp() => GarrowInCamp.Destroy();

    public void DisableYsoldeBowInCollectArrowsQuest() => Ysolde.CannotShoot = true;
    public void ReEnableYsoldeBowAfterCollectArrowsQuest() => Ysolde.CannotShoot = false;

    public void DisableYsoldesBowWhenNoArrows()
    {
        Ysolde.CannotShoot = true;
        if (Ysolde.BowEnabled) WorldGame.Instance.CloseBowSession();
    }

    public void EnableExplosiveArrows()
    {
        Ysolde.BowExplosiveDiscovered = true;
        WorldGame.Instance.BowHUD?.ShowTutorialExplosive = true;
    }

    static IEnumerator<Wait> BeginRescue()
    {
        yield return Wait.Seconds(0.3f);
        if (WorldGame.Instance is not { Cam: { } cam } hub) yield break;
        HandCameraToPlayer(cam);
        hub.OpenBowSession();
        cam.InputEnabled = true;
        hub.BowHUD?.SetupForQuest();
        Companion?.Owner.Rotation = Things.BatRescueMarker.Rotation;
        Put(cam.Owner, on: Things.bowCam);
        cam.SaveRot();
        cam.RestoreLastRot();
        if (BowChallengesManager.Instance.IsInChallenge) yield break;
        yield return Wait.Seconds(0.8f);
        TutorialsManager.Instance.ShowTutorial("Bow_Tutorial");
    }

    static IEnumerator<Wait> EndRescue()
    {
        Cutaway.Begin();
        yield return Cutaway.Hold(1);
        UIRoot.Instance.FadeToBlack(0.5f);
        yield return Cutaway.Hold(0.6f);
        Audio.StopTemporaryMusic();
        // By closing the session, which also gives the camera its usual distance back.
        WorldGame.Instance.CloseBowSession();
        GarrowInCamp.SetActive(true);
        CutscenesManager.Instance.PlayCutscene(Things.GarrowIsSaved);
        Things.Garrow_WithBats.Destroy();
        Ysolde.BowDiscovered = true;
        Teleporter.SetLastGate("TP_BaseCamp");
    }

    static IEnumerator<Wait> PitchCamp()
    {
        CutscenesManager.Instance.EndCutscene();
        UIRoot.Instance.FadeToBlack(0.5f);
        yield return Wait.Seconds(0.51f);
        WorldGame.Instance.CloseBowSession();
        yield return Wait.Seconds(0.51f);

        DialogsManager.Instance.IsInDialog = false;
        if (GameplaysManager.Instance is { CurrentGameplayType: not GameplayTypes.OpenWorld } rules)
            rules.OnChangeGameplay(GameplayTypes.OpenWorld);
        HandCameraToPlayer(WorldGame.Instance.Cam);
        Things.BaseCampStuff.Camp.SetActive(true);
        UIRoot.Instance.FadeToTransparent(1);
        TutorialsManager.Instance.ShowTutorialDelayed("BowIcon_Tutorial", 0, 1);
    }

    static void HandCameraToPlayer(WorldCamera cam)
    {
        cam.Need<CutsceneCamera>().Enabled = false;
        (cam.Enabled, cam.InputEnabled) = (true, true);
    }
}
