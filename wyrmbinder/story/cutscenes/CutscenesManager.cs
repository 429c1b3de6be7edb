using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Plays one cut-scene at a time: makes happen what it says, when it says it, and hands over at its end.</summary>
public sealed partial class CutscenesManager : Manager<CutscenesManager>
{
    Cutscene? currentCutscene;
    float cutSceneStartTime = -1, cutsceneLockStartTime = -1, cutsceneLockDuration;
    int showings;
    bool isRestarting;

    SceneObject cameraGO = null!;
    /// <summary>An arena has none.</summary>
    SceneObject? lightsGO;
    Camera cameraRef = null!;
    CutsceneCamera cutsceneCamera = null!;
    Vector3 cameraTrAtBeginningPos;
    Quaternion cameraTrAtBeginningRot;
    BattleData? currentBattleData;

    /// <summary>Changes whenever a cut-scene begins or ends.</summary>
    public int Showing => showings;

    internal Cutscene? CurrentCutscene => currentCutscene;

    public bool InCutscene() => currentCutscene != null;

    /// <summary>Its time stands still until somebody unlocks it.</summary>
    internal bool IsLocked => cutsceneLockStartTime > 0;

    public void PlayCutscene(Cutscene? pCut)
    {
        if (pCut != null) OnPlayCutscene(pCut);
    }

    /// <summary>Plays the cut-scene on the active object of that name.</summary>
    public void PlayCutscene(string strObjectName) => PlayCutscene(Scenes.Find(strObjectName)?.Get<Cutscene>());

    public void EndCutscene()
    {
        if (currentCutscene == null) return;
        Log.Info("EndCutscene");
        OnEndCutscene();
    }

    /// <summary>Begins the cut-scene anew, with the camera where it was before.</summary>
    public void RepeatCutscene()
    {
        Log.Info($"repeat cutscene {currentCutscene}");
        if (currentCutscene is not { } cutscene) return;
        Stop(cutscene);
        (cameraGO.Position, cameraGO.Rotation) = (cameraTrAtBeginningPos, cameraTrAtBeginningRot);
        cameraGO.Send(Messages.OnRepeatCutscene, required: true);
        OnPlayCutscene(cutscene);
    }

    /// <summary>Lets the cut-scene's time go on.</summary>
    public void OnUnlockCutscene()
    {
        if (!IsLocked)
        {
            Log.Error("ERROR, UNLOCKED A NOT LOCKED CUTSCENE");
            return;
        }
        (cutsceneLockDuration, cutsceneLockStartTime) = (TimeManager.time - cutsceneLockStartTime, -1);
        Log.Info($"UNLOCKED CUTSCENE{cutsceneLockDuration}");
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        lightsGO = Scenes.FindTagged("LightsManager");
        cameraGO = Scenes.FindTagged("MainCamera").Needed();
        (cameraRef, cutsceneCamera) = (cameraGO.Need<Camera>(), cameraGO.Need<CutsceneCamera>());
    }

    protected override void WhenStarted()
    {
        CutsceneCheck.Scene();
        // An arena has no title.
        if (UIManager.Instance.GetPage("StartPage") is { } title) UIManager.Instance.GoToPage(title);
    }

    protected override void EachFrame()
    {
        if (currentCutscene is not { } cutscene || cutSceneStartTime < 0 || IsLocked) return;
        // A popup of its own must not come to lie over a pause that began in this very frame.
        if (TimeManager.Instance.MasterSource.IsPaused) return;
        var elapsed = TimeManager.time - cutSceneStartTime - cutsceneLockDuration;
        var showing = showings;
        foreach (var data in cutscene.CutsceneDatas)
        {
            if (elapsed < data.startDelay) break;
            if (data.Started || !data.Owner.IsActive) continue;
            data.Started = true;
            Do(data);
            // That may have ended the cut-scene, or begun another.
            if (showing != showings) return;
        }
        if (elapsed > cutscene.totalDuration && cutscene.totalDuration >= 0 && !IsLocked) OnEndCutscene();
    }

    void OnPlayCutscene(Cutscene pCut)
    {
        EndSlowMotionOf(currentCutscene);
        showings++;
        (cameraTrAtBeginningPos, cameraTrAtBeginningRot) = (cameraGO.Position, cameraGO.Rotation);
        Owner.Send(Messages.OnChangeGameplay, GameplaysManager.GameplayTypes.Cutscene, required: true);
        (currentCutscene, cutSceneStartTime) = (pCut, TimeManager.time);
        cutsceneCamera.OnReset();
        (cutsceneLockStartTime, cutsceneLockDuration) = (-1, 0);
    }

    void OnEndCutscene()
    {
        var ended = currentCutscene;
        Stop(ended);
        // Who hears of the end may begin the next one at once.
        currentCutscene = null;
        if (ended != null) Owner.Send(Messages.OnCutSceneEnded, ended, required: true);
    }

    void OnStartIntro() => OnEndCutscene();

    void OnSkipCutscene()
    {
        OnEndCutscene();
        if (currentBattleData != null) cameraRef.FieldOfView = currentBattleData.cameraFOV;
        SetTimeFactor(1);
    }

    void OnRestart()
    {
        // The message goes on to the other managers on this object, and so comes back.
        if (isRestarting) return;
        isRestarting = true;
        OnSkipCutscene();
        Owner.Send(Messages.OnRestart, required: true);
        UIManager.Instance.GoToPage("StartPage");
        isRestarting = false;
    }

    void OnLockCutscene() => cutsceneLockStartTime = TimeManager.time;

    void OnInitBattle(BattleData battle) => (currentBattleData, beastGO) = (battle, battle.mainBeastGO);

    void Stop(Cutscene? cutscene)
    {
        showings++;
        cutSceneStartTime = -1;
        cameraGO.Send(Messages.OnStopCutsceneCamera, required: true);
        if (cutscene == null) return;
        EndSlowMotionOf(cutscene);
        foreach (var data in cutscene.CutsceneDatas) data.Started = false;
    }

    // Cut short, it never comes to the entry that would do this.
    static void EndSlowMotionOf(Cutscene? cutscene)
    {
        if (cutscene?.CutsceneDatas.Any(static data => data is { Started: true, type: CutsceneDataTypes.timeFactorChange }) == true)
            SetTimeFactor(1);
    }

    static void SetTimeFactor(float factor) => TimeManager.Instance.MasterSource.TimeMultiplier = factor;
}
