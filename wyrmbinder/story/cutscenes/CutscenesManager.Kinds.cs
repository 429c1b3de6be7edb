namespace Wyrmbinder;

// What can happen in a cut-scene.
public sealed partial class CutscenesManager
{
    public enum CutsceneDataTypes
    {
        camera, toGameplayCamera, beastAnim, playerAnim, beastTr, playerTr, shake, sound, flowEvent,
        effect, fovChange, timeFactorChange, dialog, teleport, msgToObject, playerStatusChange, camera_legacy,
    }

    public enum CutsceneFlowEventTypes
    {
        rewardPos, rewardNeg, stopAmbient, startOffgameMusic, specialEventToLevel, minionCall, minionEscape, beastLightOn,
        beastLightOnTwo, beastLightOff, fadeToBlack, fadeToNormal, fadeOutMusic, boosterActivation,
        /// <summary>The cut-scene's time stands still until somebody sends "OnUnlockCutscene".</summary>
        lockCutscene,
        unlockCutscene,
    }

    public enum CutsceneSoundSubject { player, beast, ambient }

    public enum CutsceneEffectsType { groundHit, groundHitBig, enemyHit, groundHitAlt, groundHitBigAlt }

    /// <param name="pan">From -1 on the left to 1 on the right.</param>
    public readonly record struct CutsceneSoundData(CutsceneSoundSubject subject, float volume, string clipName, float pan);
}
