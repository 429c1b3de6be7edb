using Engine;
using static Wyrmbinder.Beats;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

// The companion saves Garrow from the bats, and what becomes of her bow and of him.
public sealed partial class SkaeSpecificEvents
{
    static SceneObject? GarrowInCamp => At("NPCs/Garrow_BaseCamp");

    /// <summary>She aims the way that "BatRescueMarker" looks, seen from "bowCam".</summary>
    public void EnableYsoldeBow() => GameManager.Instance?.Start(BeginRescue());
    public void QuitBowAndPlayCutscene() => Start(EndRescue());
    /// <summary>The last word of "cutscene_garrow_saved".</summary>
    public void ReEnableStuffAfterGarrow() => GameManager.Instance?.Start(PitchCamp());

    /// <summary>Whenever the quests go on, Garrow is where the story has left him.</summary>
    public void FirstSkaeCheck()
    {
        if (IsDone("00_InvestigateArea"))
        {
            Scenes.Find("Garrow_WithBats")?.Destroy();
            Scenes.Find("BatsGarrow")?.Destroy();
        }
        // Just rescued, he stays, although the quest is not yet paid for.
        else if (Scenes.Find("Garrow_WithBats", inactiveToo: true) != null) GarrowInCamp?.SetActive(false);
        if (IsDone("05_ReportToGarrowAfterView")) DestroyGarrowBsseCamp();
    }

    public void DestroyGarrowBsseCamp() => GarrowInCamp?.Destroy();

    public void DisableYsoldeBowInCollectArrowsQuest() => Ysolde.CannotShoot = true;
    public void ReEnableYsoldeBowAfterCollectArrowsQuest() => Ysolde.CannotShoot = false;

    public void DisableYsoldesBowWhenNoArrows()
    {
        Ysolde.CannotShoot = true;
        if (Ysolde.BowEnabled) WorldGame.Instance?.CloseBowSession();
    }

    public void EnableExplosiveArrows()
    {
        Ysolde.BowExplosiveDiscovered = true;
        WorldGame.Instance?.BowHUD?.ShowTutorialExplosive = true;
    }

    static IEnumerator<Wait> BeginRescue()
    {
        yield return Wait.Seconds(0.3f);
        if (WorldGame.Instance is not { Cam: { } cam } hub) yield break;
        HandCameraToPlayer(cam);
        hub.OpenBowSession();
        cam.InputEnabled = true;
        hub.BowHUD?.SetupForQuest();
        if (Scenes.Find("BatRescueMarker") is { } marker) Companion?.Owner.Rotation = marker.Rotation;
        Put(cam.Owner, on: Scenes.Find("bowCam"));
        cam.SaveRot();
        cam.RestoreLastRot();
        if (BowChallengesManager.Instance?.IsInChallenge == true) yield break;
        yield return Wait.Seconds(0.8f);
        TutorialsManager.Instance?.ShowTutorial("Bow_Tutorial");
    }

    static IEnumerator<Wait> EndRescue()
    {
        WorldGame.Instance?.BowHUD?.Owner.SetActive(false);
        yield return Wait.Seconds(1);
        UIRoot.Instance?.FadeToBlack(0.5f);
        yield return Wait.Seconds(0.6f);
        Audio?.StopTemporaryMusic();
        // By closing the session, which also gives the camera its usual distance back.
        WorldGame.Instance?.CloseBowSession();
        GarrowInCamp?.SetActive(true);
        CutscenesManager.Instance?.PlayCutscene("cutscene_garrow_saved");
        Scenes.Find("Garrow_WithBats")?.Destroy();
        Ysolde.BowDiscovered = true;
        Teleporter.SetLastGate("TP_BaseCamp");
    }

    static IEnumerator<Wait> PitchCamp()
    {
        CutscenesManager.Instance?.EndCutscene();
        UIRoot.Instance?.FadeToBlack(0.5f);
        yield return Wait.Seconds(0.51f);
        WorldGame.Instance?.CloseBowSession();
        yield return Wait.Seconds(0.51f);

        DialogsManager.Instance?.IsInDialog = false;
        if (GameplaysManager.Instance is { CurrentGameplayType: not GameplayTypes.OpenWorld } rules) rules.OnChangeGameplay(GameplayTypes.OpenWorld);
        if (WorldGame.Instance?.Cam is { } cam) HandCameraToPlayer(cam);
        Scenes.Find("BaseCampStuff")?.Get<SkaeBaseCampHandler>()?.Camp?.SetActive(true);
        UIRoot.Instance?.FadeToTransparent(1);
        TutorialsManager.Instance?.ShowTutorialDelayed("BowIcon_Tutorial", 0, 1);
    }

    static void HandCameraToPlayer(WorldCamera cam)
    {
        cam.Get<CutsceneCamera>()?.Enabled = false;
        (cam.Enabled, cam.InputEnabled) = (true, true);
    }
}
