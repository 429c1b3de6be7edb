using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

// A world's story is told to its end.
public sealed partial class GameManager
{
    /// <summary>After the last reward of a world the hero is praised in his camp, and the world stays open to him.</summary>
    public void StageCompleted() => Start(CompletedGameTask());

    /// <summary>He may have left between the last deed and its praise.</summary>
    protected override void WhenStarted()
    {
        if (UICongratulationsPopup.IsDue) Start(PraiseOnTheRoad());
    }

    static IEnumerator<Wait> PraiseOnTheRoad()
    {
        while (!WorldGame.Instance.HUD.IsShown()) yield return Wait.Frame;
        UIRoot.Instance.OpenPopup("CongratulationsPopup");
    }

    IEnumerator<Wait> CompletedGameTask()
    {
        QuestManager.DontOpenQuestMenu = true;
        UIManager.Instance.ActivePage?.Owner.SetActive(false);
        yield return Wait.Seconds(1);
        UIRoot.Instance.FadeToBlack(1);
        yield return Wait.Seconds(1.8f);

        ReturnToCamp();
        yield return Wait.Seconds(1);
        UIRoot.Instance.OpenPopup("CongratulationsPopup");
        UIRoot.Instance.FadeToTransparent(1);
        yield return Wait.Seconds(1);

        World.Of(Scenes.Current)?.WhenTold?.Invoke();
        QuestManager.Instance.QuestMenuDelay = 4;
        UIRoot.Instance.OpenPopup("QuestMenu");
    }

    static void ReturnToCamp()
    {
        DialogsManager.Instance.EndAllDialog();
        DialogsManager.Instance.IsInDialog = false;
        CutscenesManager.Instance.EndCutscene();
        GameplaysManager.Instance.OnChangeGameplay(GameplayTypes.OpenWorld);
        WorldGame.Instance.UnlockInput();
        Teleporter.Instance.Teleport("TP_BaseCamp", 0, 0, 0);
        WorldGame.Instance.Player.GoIdle();
        UIRoot.Instance.CloseActivePopupOnPause();
        // It may be waiting unseen for its turn.
        WorldGame.Instance.QuestMenu.Need<UIAnimatedPopup>().ForceClose();
    }
}
