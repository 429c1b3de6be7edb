/*
 * Leads a battle from message to message. OnSetupNewBattle makes it known to those who take part
 * and starts the first cut-scene, and OnCutSceneEnded then decides on mode, slice, quest and
 * dialog. A return to the open world hands out the winnings. The battle, its spawner and the mode
 * that waits for the boosters are shared by these steps; payment and surrender drop the battle but
 * keep the spawner, which the dialog and cut-scene after the reward still need.
 */
using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

// A battle from the moment the hero meets the beast until he has his reward.
public sealed partial class GameManager
{
    SceneObject? currentBattleGO;
    MonsterSpawner? currentMonsterSpawner;
    GameplayTypes afterBoostersGameplay;
    bool isBoosterSkipped;

    public SceneObject? currentMonsterSpawnerGO => currentMonsterSpawner.OrNone()?.Owner;

    static bool IsRewardOpen => UIRoot.Instance.IsActive("RewardPage");

    void OnSetupNewBattle(SceneObject battleGO)
    {
        Log.Info("setup new battle!");
        var battle = battleGO.Need<BattleData>();
        (currentBattleGO, currentMonsterSpawner) = (battleGO, battle.Spawner);
        (afterBoostersGameplay, isBoosterSkipped) = (GameplayTypes.None, false);
        battle.Beast.SetActive(true);
        battleGO.Send(Messages.OnInitBattle, battle);
        if (battle.relativizePositions) battle.RelativizePositions();
        // Also while a popup waits for its turn: nobody can fight without this page.
        UIManager.Instance.GoToPage("IngamePage");

        foreach (var one in (SceneObject[])[playerGO, battle.Beast, cameraGO, Owner])
            one.Send(Messages.OnInitBattle, battle, required: true);
        EffectsManager.Instance.Owner.Send(Messages.OnInitBattle, battle);
        uiGO.Broadcast(Messages.OnInitBattle, battle);
        HabitatsManager.IfAny?.Owner.Send(Messages.OnInitBattle, battle);
        // Comes after the rounds of OnInitBattle, so that whoever answers to the slice or the
        // cut-scene already has the battle.
        battleGO.Send(Messages.OnChangeSlice, required: true);
        battleGO.Send(Messages.OnStartCutscene, required: true);
    }

    void OnCutSceneEnded(Cutscene cutscene)
    {
        if (cutscene.nextGameplay != GameplayTypes.None)
        {
            // The mode waits for the player to choose his blessings, unless he already has.
            afterBoostersGameplay = cutscene.hasBoosters ? cutscene.nextGameplay : GameplayTypes.None;
            // Without boosters the mode starts now, and likewise if they were skipped during the
            // cut-scene. Otherwise it stays in afterBoostersGameplay until OnBoosterSkip starts
            // it.
            if (!cutscene.hasBoosters || isBoosterSkipped) GameplaysManager.Instance.OnChangeGameplay(cutscene.nextGameplay);
            isBoosterSkipped = false;
        }
        if (cutscene.mustChangeSlice) currentBattleGO.OrNone()?.Send(Messages.OnChangeSlice, required: true);
        if (cutscene.activateQuestAtEnd.OrNone() is { } quest)
        {
            quest.IsLocked = false;
            QuestManager.Instance.StartAvailableQuests();
        }
        if (cutscene.endDialog is { } dialog)
        {
            WorldGame.Instance.LockInput();
            DialogsManager.Instance.ShowDialog(dialog, Owner);
        }
        // Stands last because ShowRewards forgets the battle, to which the change of slice above
        // must still be sent.
        if (cutscene.nextGameplay == GameplayTypes.OpenWorld) ShowRewards(delay: cutscene.endDialog != null ? 2 : 0.5f);
    }

    void OnBoosterSkip()
    {
        if (Attention.IsOn(Sight.Cutscene)) isBoosterSkipped = true;
        else if (afterBoostersGameplay != GameplayTypes.None) GameplaysManager.Instance.OnChangeGameplay(afterBoostersGameplay);
    }

    void ShowRewards(float delay)
    {
        // Does nothing unless both winnings and bonus are there. They are cleared before being
        // handed out, so a later return to the open world does not pay them twice.
        if (GameplaysManager.IfAny is not { Winnings: { } reward, WinningsBonus: { } bonus } rules) return;
        (currentBattleGO, rules.Winnings, rules.WinningsBonus) = (null, null, null);
        if (uiGO.GetBelow<IRewardPage>(inactiveToo: true) is { } page)
        {
            // The bonus is settled before the page opens; the page then pays, so Pay is called
            // here only where there is none.
            bonus.Settle();
            page.Show(reward, delay);
        }
        else
        {
            reward.Pay();
            bonus.Pay();
        }
    }

    void OnBattleSuccess()
    {
        if (currentMonsterSpawner.OrNone() is not { } spawner) return;
        spawner.Owner.Send(Messages.OnBattleSuccess, required: true);
        if (spawner.DialogAfterReward is { } dialog) Start(ShowAfterReward(dialog, spawner.DelayedDialog));
    }

    /// <summary>
    /// Holds the dialog back until no cut-scene runs, the road is in sight and the reward page is
    /// closed. A delayed one waits a second more and looks again, as the page may have opened
    /// meanwhile.
    /// </summary>
    IEnumerator<Wait> ShowAfterReward(Dialog dialog, bool isDelayed)
    {
        yield return Wait.Seconds(1);
        while (Attention.IsOn(Sight.Cutscene) || !Attention.IsOn(Sight.Road)) yield return Wait.Frame;
        while (IsRewardOpen) yield return Wait.Frame;
        if (isDelayed)
        {
            yield return Wait.Seconds(1);
            while (IsRewardOpen) yield return Wait.Frame;
        }
        Log.Info("Dialog After Reward !");
        DialogsManager.Instance.ShowDialog(dialog, null);
    }

    void OnRewardCollected()
    {
        if (currentMonsterSpawner.OrNone()?.cutsceneAfterReward is { } cutscene)
            Owner.Send(Messages.OnPlayCutscene, cutscene, required: true);
    }

    void OnSurrenderPlayer()
    {
        if (currentMonsterSpawner.OrNone()?.Owner is { } spawner)
            Log.Info($"surrender game {spawner.Name}, surrender game hier {spawner.IsActive}, surrender game self {spawner.IsActiveSelf}");
        // From now on a cut-scene that ends finds no battle whose slice it could change.
        currentBattleGO = null;
    }
}
