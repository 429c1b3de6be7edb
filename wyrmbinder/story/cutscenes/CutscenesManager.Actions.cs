using Engine;
using static Wyrmbinder.CutscenesManager.CutsceneDataTypes;

namespace Wyrmbinder;

// What each kind of entry does. Without a battle, what would need one does nothing.
public sealed partial class CutscenesManager
{
    // A shared battle forgets its beast with the last blow, before it has been seen to fall.
    SceneObject? beastGO { get => field.OrNone(); set; }
    static SceneObject playerGO => GameManager.Instance.playerGO.Needed();

    /// <summary>Makes one entry happen now.</summary>
    public void Do(CutsceneData data)
    {
        switch (data.type)
        {
            case camera: MoveCamera(data); break;
            case toGameplayCamera: ReturnCamera(data); break;
            case camera_legacy: cutsceneCamera.PlayLegacyAnimation(data.cameraLegacyAnim.Needed()); break;
            case fovChange: ChangeFov(data); break;
            case shake: Shake(data); break;

            case beastAnim: PlayBeast(data.beastAnimData.Needed()); break;
            case playerAnim: Play(data.playerAnimData.Needed(), playerGO); break;
            case beastTr: WalkBeast(data); break;
            case playerTr: WalkPlayer(data); break;
            case teleport: Place(data.who.Needed(), data.where.Needed()); break;
            case playerStatusChange: Owner.Send(Messages.OnPlayerStatusChange, data.playerStatusChange, required: true); break;

            case sound: PlaySound(data); break;
            case effect: ShowEffect(data); break;
            case timeFactorChange: SetTimeFactor(data.timeFactorTo); break;
            case dialog: DialogsManager.Instance.ShowDialog(data.dialogName, Owner); break;
            case msgToObject: Tell(data); break;
            case flowEvent: Do(data.flowEventType, data); break;
        }
    }

    void MoveCamera(CutsceneData data) =>
        cutsceneCamera.OnSetStartTransform(data.startCameraTr.Needed(), data.easingStartType, data.easingDuration);

    void ReturnCamera(CutsceneData data) => cutsceneCamera.OnSetToGameplayCamera(
        data.toGameplaySourceTr.Needed(), data.toGameplayLookAtTr.Needed(), data.easingStartType, data.easingDuration, data.skew);

    void ChangeFov(CutsceneData data)
    {
        var target = data.fovOptionalTo > 0 ? data.fovOptionalTo : currentBattleData?.cameraFOV ?? 0;
        if (target <= 0) return;
        if (data.fovChangeEasing != CameraManager.EasingTypes.None)
            CameraManager.Instance.OnStartFovEasing(target, data.fovChangeEasing, data.fovChangeDuration);
        else cameraRef.FieldOfView = target;
    }

    static void Shake(CutsceneData data) => CameraManager.Instance.StartShake(data.shakeType, data.shakeIntensity, data.shakeDuration,
        data.shakeSmoothStart, data.shakeSmoothEnd, data.shakeSource, data.shakeTarget);

    void PlayBeast(MoveData move)
    {
        if (beastGO is not { } beast) return;
        Play(move, beast);
        move.PlaySounds();
    }

    static void Play(MoveData move, SceneObject who)
    {
        who.Need<Character>().CurrentMove = move;
        who.Send(Messages.OnSpecialOne, required: true);
    }

    void WalkBeast(CutsceneData data)
    {
        var mark = data.beastTr.Needed();
        beastGO?.Need<CharacterScriptedMovement>().OnSetScriptedMovement(mark.Position, mark.Rotation, data.beastTrEasing,
            data.beastTrDuration, data.beastRotateAtBeginning, data.beastRotateAtTime, data.beastIdleAtFinish, data.beastIdleAtTime);
    }

    static void WalkPlayer(CutsceneData data)
    {
        var mark = data.playerTr.Needed();
        playerGO.Need<CharacterScriptedMovement>().OnSetScriptedMovement(mark.Position, mark.Rotation, data.playerTrEasing,
            data.playerTrDuration, data.playerRotateAtBeginning, data.playerRotateAtTime, data.playerIdleAtFinish, data.playerIdleAtTime);
    }

    static void Place(SceneObject who, SceneObject where)
    {
        who.SetActive(true);
        playerGO.Need<CharacterScriptedMovement>().OnSetScriptedMovement(who, where);
    }

    static void PlaySound(CutsceneData data)
    {
        if (data.lockedSoundDelay > 0)
            GameAudioManager.Instance.PlaySoundDelayed(data.clipName, data.volume, false, data.lockedSoundDelay, data.pan);
        else
            GameAudioManager.Instance.PlayCutsceneSound(new(data.subject, data.volume, data.clipName, data.pan));
    }

    void ShowEffect(CutsceneData data)
    {
        if (data.lockedCutsceneDelay > 0) Start(ShowEffectLater(data));
        else ShowEffectNow(data);
    }

    static IEnumerator<Wait> ShowEffectLater(CutsceneData data)
    {
        Log.Info("effect during locked cutscene");
        yield return Wait.Seconds(data.lockedCutsceneDelay);
        ShowEffectNow(data);
    }

    static void ShowEffectNow(CutsceneData data)
    {
        var (effects, place) = (EffectsManager.Instance, data.effectTr.Needed());
        switch (data.effectType)
        {
            case CutsceneEffectsType.groundHit: effects.OnCutsceneGroundHitEffect(place.Position); break;
            case CutsceneEffectsType.groundHitBig: effects.OnCutsceneGroundHitBigEffect(place.Position); break;
            case CutsceneEffectsType.enemyHit: effects.OnCutsceneEnemyHitEffect(place.Position); break;
            case CutsceneEffectsType.groundHitAlt: effects.OnCutsceneGroundHitAltEffect(place); break;
            case CutsceneEffectsType.groundHitBigAlt: effects.OnCutsceneGroundHitBigAltEffect(place); break;
        }
    }

    static void Tell(CutsceneData data)
    {
        if (data.msgToObjectFunction != "") data.msgToObjectGO.Needed().SendNamed(data.msgToObjectFunction);
    }
}
