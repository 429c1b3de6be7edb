using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// One thing that happens in a cut-scene, and when. Each kind reads only the fields of its own group;
/// <see cref="CutsceneScript"/> has a way to write each in one line.
/// </summary>
public sealed class CutsceneData : Component
{
    public CutscenesManager.CutsceneDataTypes type;

    // camera, toGameplayCamera
    public SceneObject? startCameraTr;
    public CameraManager.EasingTypes easingStartType;
    public float easingDuration;

    // beastAnim, playerAnim, camera_legacy
    public MoveData? beastAnimData;
    public SpecialMoveData? playerAnimData;
    public ObjectClip? cameraLegacyAnim;

    // shake
    public CameraManager.ShakeTypes shakeType;
    public float shakeDuration, shakeIntensity, shakeSmoothStart, shakeSmoothEnd;
    public bool shakeSource = true, shakeTarget = true;

    // toGameplayCamera
    public SceneObject? toGameplaySourceTr, toGameplayLookAtTr;
    /// <summary>Degrees that the camera leans to one side.</summary>
    public float skew;

    // beastTr
    public SceneObject? beastTr;
    public CameraManager.EasingTypes beastTrEasing;
    public float beastTrDuration;
    /// <summary>It turns all the way to its mark. Otherwise it looks where it goes, and turns after a share of the way.</summary>
    public bool beastRotateAtBeginning = true;
    public float beastRotateAtTime = 0.7f;
    /// <summary>It stops walking after a share of the way.</summary>
    public bool beastIdleAtFinish;
    public float beastIdleAtTime = 0.88f;

    // playerTr: the same for the hero
    public SceneObject? playerTr;
    public CameraManager.EasingTypes playerTrEasing;
    public float playerTrDuration;
    public bool playerRotateAtBeginning = true;
    public float playerRotateAtTime = 0.7f;
    public bool playerIdleAtFinish;
    public float playerIdleAtTime = 0.88f;

    // teleport
    public SceneObject? who, where;

    // sound
    public CutscenesManager.CutsceneSoundSubject subject;
    public string clipName = "";
    public float volume = 1, pan;
    /// <summary>Seconds by which the sound comes later, even while the cut-scene's time stands still.</summary>
    public float lockedSoundDelay;

    // flowEvent
    public CutscenesManager.CutsceneFlowEventTypes flowEventType;

    // effect
    public CutscenesManager.CutsceneEffectsType effectType;
    public SceneObject? effectTr;
    /// <summary>Seconds by which the effect comes later, even while the cut-scene's time stands still.</summary>
    public float lockedCutsceneDelay;

    // fovChange
    public float fovChangeDuration;
    public CameraManager.EasingTypes fovChangeEasing;
    /// <summary>Degrees. 0 or less is what the battle has.</summary>
    public float fovOptionalTo = -1;

    // timeFactorChange: 1 is the normal speed of the game
    public float timeFactorTo;

    // dialog
    public string dialogName = "";

    // msgToObject
    public string msgToObjectFunction = "";
    public SceneObject? msgToObjectGO;

    // playerStatusChange
    public GameplaysManager.PlayerStatusChanges playerStatusChange;

    // flowEvent beastLightOn: pitch, yaw and roll of the light
    public Vector3 lightRotation;

    /// <summary>Seconds from the start of the cut-scene.</summary>
    public float startDelay;

    bool started;

    /// <summary>It has happened in this showing.</summary>
    public bool Started { get => started; set => started = value; }
}
