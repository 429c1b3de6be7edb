using Engine;
using static Wyrmbinder.CutscenesManager.CutsceneFlowEventTypes;

namespace Wyrmbinder;

// What an entry can ask of the game around the cut-scene.
public sealed partial class CutscenesManager
{
    void Do(CutsceneFlowEventTypes flowEvent, CutsceneData data)
    {
        switch (flowEvent)
        {
            case rewardPos: ShowFinalReward(); break;
            case boosterActivation: OfferBlessings(); break;

            case stopAmbient: GameAudioManager.Instance.StopAmbientSounds(); break;
            case startOffgameMusic: GameAudioManager.Instance.PlayMusic("Interface/music_offgame", 0.68f, 8.5f); break;
            case fadeOutMusic: GameAudioManager.Instance.FadeOutMusic(3); break;

            case minionCall: currentBattleData?.Owner.Send(Messages.OnMinionCall, required: true); break;
            case minionEscape: currentBattleData?.Owner.Send(Messages.OnMinionEscape, required: true); break;

            case beastLightOn: lightsGO?.Send(Messages.OnActivateBeastLight, data.lightRotation, required: true); break;
            case beastLightOff: lightsGO?.Send(Messages.OnDeactivateBeastLight, required: true); break;
            case fadeToBlack: UIRoot.Instance.FadeToBlack(1); break;
            case fadeToNormal: UIRoot.Instance.FadeToTransparent(1); break;

            case lockCutscene:
                OnLockCutscene();
                Log.Info($"LOCK CUTSCENE{data.Owner.Name}");
                break;
            case unlockCutscene:
                OnUnlockCutscene();
                Log.Info($"UNLOCK CUTSCENE BY CUTSCENE MANAGER{data.Owner.Name}");
                break;
        }
    }

    static void ShowFinalReward()
    {
        Log.Info("FINAL FLOW REWARD STICAZZI");
        UIManager.Instance.GoToPage("FinalRewardPage");
    }

    static void OfferBlessings()
    {
        // Who has quit is offered nothing while the picture fades.
        if (UIManager.Instance.ActivePage is { Owner.IsActive: false }) return;
        UIManager.Instance.ActivePage?.Owner.Send(Messages.SetHUDVisibility, true, required: true);
        UIManager.Instance.PushPopup("FightBoostPopup");
    }
}
