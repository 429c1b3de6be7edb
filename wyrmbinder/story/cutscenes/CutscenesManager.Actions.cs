using Engine;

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
            case CutsceneDataTypes.camera:
                cutsceneCamera.OnSetStartTransform(data.startCameraTr.Needed(), data.easingStartType, data.easingDuration);
                break;
            case CutsceneDataTypes.toGameplayCamera:
                cutsceneCamera.OnSetToGameplayCamera(data.toGameplaySourceTr.Needed(), data.toGameplayLookAtTr.Needed(),
                    data.easingStartType, data.easingDuration, data.skew);
                break;
            case CutsceneDataTypes.camera_legacy:
                cutsceneCamera.PlayLegacyAnimation(data.cameraLegacyAnim.Needed());
                break;
            case CutsceneDataTypes.fovChange:
                ChangeFov(data);
                break;
            case CutsceneDataTypes.shake:
                CameraManager.Instance.StartShake(data.shakeType, data.shakeIntensity, data.shakeDuration,
                    data.shakeSmoothStart, data.shakeSmoothEnd, data.shakeSource, data.shakeTarget);
                break;

            case CutsceneDataTypes.beastAnim:
                if (beastGO is not { } beast) break;
                var move = data.beastAnimData.Needed();
                Play(move, beast);
                move.PlaySounds();
                break;
            case CutsceneDataTypes.playerAnim:
                Play(data.playerAnimData.Needed(), playerGO);
                break;
            case CutsceneDataTypes.beastTr:
                var place = data.beastTr.Needed();
                beastGO?.Need<CharacterScriptedMovement>().OnSetScriptedMovement(place.Position, place.Rotation, data.beastTrEasing,
                    data.beastTrDuration, data.beastRotateAtBeginning, data.beastRotateAtTime, data.beastIdleAtFinish, data.beastIdleAtTime);
                break;
            case CutsceneDataTypes.playerTr:
                var mark = data.playerTr.Needed();
                playerGO.Need<CharacterScriptedMovement>().OnSetScriptedMovement(mark.Position, mark.Rotation, data.playerTrEasing,
                    data.playerTrDuration, data.playerRotateAtBeginning, data.playerRotateAtTime, data.playerIdleAtFinish, data.playerIdleAtTime);
                break;
            case CutsceneDataTypes.teleport:
                var who = data.who.Needed();
                who.SetActive(true);
                playerGO.Need<CharacterScriptedMovement>().OnSetScriptedMovement(who, data.where.Needed());
                break;
            case CutsceneDataTypes.playerStatusChange:
                Owner.Send(Messages.OnPlayerStatusChange, data.playerStatusChange, required: true);
                break;

            case CutsceneDataTypes.sound:
                PlaySound(data);
                break;
            case CutsceneDataTypes.effect:
                if (data.lockedCutsceneDelay > 0) Start(EffectLater(data));
                else ShowEffect(data);
                break;
            case CutsceneDataTypes.timeFactorChange:
                SetTimeFactor(data.timeFactorTo);
                break;
            case CutsceneDataTypes.dialog:
                DialogsManager.Instance.ShowDialog(data.dialogName, Owner);
                break;
            case CutsceneDataTypes.msgToObject:
                if (data.msgToObjectFunction != "") data.msgToObjectGO.Needed().SendNamed(data.msgToObjectFunction);
                break;
            case CutsceneDataTypes.flowEvent:
                Do(data.flowEventType, data);
                break;
        }
    }

    void Do(CutsceneFlowEventTypes flowEvent, CutsceneData data)
    {
        switch (flowEvent)
        {
            case CutsceneFlowEventTypes.rewardPos:
                Log.Info("FINAL FLOW REWARD STICAZZI");
                UIManager.Instance.GoToPage("FinalRewardPage");
                break;
            case CutsceneFlowEventTypes.stopAmbient:
                GameAudioManager.Instance.StopAmbientSounds();
                break;
            case CutsceneFlowEventTypes.startOffgameMusic:
                GameAudioManager.Instance.PlayMusic("Interface/music_offgame", 0.68f, 8.5f);
                break;
            case CutsceneFlowEventTypes.fadeOutMusic:
                GameAudioManager.Instance.FadeOutMusic(3);
                break;
            case CutsceneFlowEventTypes.minionCall:
                currentBattleData?.Owner.Send(Messages.OnMinionCall, required: true);
                break;
            case CutsceneFlowEventTypes.minionEscape:
                currentBattleData?.Owner.Send(Messages.OnMinionEscape, required: true);
                break;
            case CutsceneFlowEventTypes.beastLightOn:
                lightsGO?.Send(Messages.OnActivateBeastLight, data.lightRotation, required: true);
                break;
            case CutsceneFlowEventTypes.beastLightOff:
                lightsGO?.Send(Messages.OnDeactivateBeastLight, required: true);
                break;
            case CutsceneFlowEventTypes.fadeToBlack:
                UIRoot.Instance.FadeToBlack(1);
                break;
            case CutsceneFlowEventTypes.fadeToNormal:
                UIRoot.Instance.FadeToTransparent(1);
                break;
            case CutsceneFlowEventTypes.boosterActivation:
                // Who has quit is offered nothing while the picture fades.
                if (UIManager.Instance.ActivePage is { Owner.IsActive: false }) break;
                UIManager.Instance.ActivePage?.Owner.Send(Messages.SetHUDVisibility, true, required: true);
                UIManager.Instance.PushPopup("FightBoostPopup");
                break;
            case CutsceneFlowEventTypes.lockCutscene:
                OnLockCutscene();
                Log.Info($"LOCK CUTSCENE{data.Owner.Name}");
                break;
            case CutsceneFlowEventTypes.unlockCutscene:
                OnUnlockCutscene();
                Log.Info($"UNLOCK CUTSCENE BY CUTSCENE MANAGER{data.Owner.Name}");
                break;
        }
    }

    static void Play(MoveData move, SceneObject who)
    {
        who.Need<Character>().CurrentMove = move;
        who.Send(Messages.OnSpecialOne, required: true);
    }

    static void PlaySound(CutsceneData data)
    {
        if (data.lockedSoundDelay > 0)
            GameAudioManager.Instance.PlaySoundDelayed(data.clipName, data.volume, false, data.lockedSoundDelay, data.pan);
        else
            GameAudioManager.Instance.PlayCutsceneSound(new(data.subject, data.volume, data.clipName, data.pan));
    }

    static IEnumerator<Wait> EffectLater(CutsceneData data)
    {
        Log.Info("effect during locked cutscene");
        yield return Wait.Seconds(data.lockedCutsceneDelay);
        ShowEffect(data);
    }

    static void ShowEffect(CutsceneData data)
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

    void ChangeFov(CutsceneData data)
    {
        var target = data.fovOptionalTo > 0 ? data.fovOptionalTo : currentBattleData?.cameraFOV ?? 0;
        if (target <= 0) return;
        if (data.fovChangeEasing != CameraManager.EasingTypes.None)
            CameraManager.Instance.OnStartFovEasing(target, data.fovChangeEasing, data.fovChangeDuration);
        else cameraRef.FieldOfView = target;
    }
}
