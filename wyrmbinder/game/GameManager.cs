using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// Holds a world scene together. It sets battles up, lets everything follow that a cut-scene leads to, and runs what must
/// outlive the object that began it.
/// </summary>
public sealed partial class GameManager : Manager<GameManager>
{
    SceneObject? currentBattleGO;
    BattleData? currentBattleData;
    MonsterSpawner? currentMonsterSpawner;
    GameplayTypes afterBoostersGameplay;
    bool isBoosterSkipped;

    public static GameManager? Instance => Get();

    public SceneObject? playerGO { get; private set; }
    public SceneObject? cameraGO { get; private set; }
    /// <summary>The root of all pages and popups.</summary>
    public SceneObject? uiGO { get; private set; }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        playerGO = Scenes.FindTagged("Player");
        cameraGO = Scenes.FindTagged("MainCamera");
        uiGO = Scenes.FindTagged("UI");
    }

    /// <summary>Some fights at sea are won by tapping.</summary>
    public void TouchInput()
    {
        if (GameplaysManager.Instance?.CurrentGameplayType is GameplayTypes.Pump or GameplayTypes.Resist) currentBattleGO.OrNone()?.Send("TouchInput");
    }

    void OnSetupNewBattle(SceneObject battleGO)
    {
        Log.Info("setup new battle!");
        if (battleGO.Get<BattleData>() is not { } battle) return;
        (currentBattleGO, currentBattleData, currentMonsterSpawner) = (battleGO, battle, battleGO.Parent?.Get<MonsterSpawner>());
        isBoosterSkipped = false;
        battle.mainBeastGO?.SetActive(true);
        battleGO.Send("OnInitBattle", battle);
        if (battle.relativizePositions) battle.RelativizePositions();
        UIRoot.Instance?.OpenPage("IngamePage");

        playerGO?.Send("OnInitBattle", battle, required: true);
        battle.mainBeastGO?.Send("OnInitBattle", battle, required: true);
        cameraGO?.Send("OnInitBattle", battle, required: true);
        Owner.Send("OnInitBattle", battle, required: true);
        if (EffectsManager.Instance is { } effects) effects.Owner.Send("OnInitBattle", battle);
        uiGO?.Broadcast("OnInitBattle", battle);
        Scenes.FindTagged("Habitats")?.Send("OnInitBattle", battle);
        battleGO.Send("OnChangeSlice", required: true);
        battleGO.Send("OnStartCutscene", required: true);
    }

    void OnCutSceneEnded(Cutscene cutscene)
    {
        if (cutscene.nextGameplay != GameplayTypes.None)
        {
            // The mode waits for the player to close the shop before the fight, unless he already has.
            afterBoostersGameplay = cutscene.hasBoosters ? cutscene.nextGameplay : GameplayTypes.None;
            if (!cutscene.hasBoosters || isBoosterSkipped) GameplaysManager.Instance?.OnChangeGameplay(cutscene.nextGameplay);
            isBoosterSkipped = false;
        }
        if (cutscene.mustChangeSlice) currentBattleGO.OrNone()?.Send("OnChangeSlice", required: true);
        if (cutscene is { nextGameplay: GameplayTypes.OpenWorld } && currentBattleGO != null && currentBattleData is { basicXP: > 0 }) ShowRewards();
    }

    void ShowRewards()
    {
        currentBattleGO = null;
        if (GameplaysManager.Instance is not { } rules) return;
        var reward = new FightReward(rules.SuccessArtifact, rules.SuccessBattleCoins, rules.SuccessBattleGems, rules.SuccessBattlePotions, rules.SuccessBattleXP);
        if (uiGO?.GetBelow<IRewardPage>(inactiveToo: true) is { } page) page.Show(reward);
        else reward.Pay();
    }

    void OnBoosterSkip()
    {
        if (GameplaysManager.Instance?.CurrentGameplayType == GameplayTypes.Cutscene) isBoosterSkipped = true;
        else if (afterBoostersGameplay != GameplayTypes.None) GameplaysManager.Instance?.OnChangeGameplay(afterBoostersGameplay);
    }

    void OnBattleSuccess() => currentMonsterSpawner.OrNone()?.Owner.Send("OnBattleSuccess", required: true);

    void OnSurrenderPlayer()
    {
        Log.Info($"surrender game {currentMonsterSpawner.OrNone()?.Owner.Name}");
        currentBattleGO = null;
    }

    void OnRewardCollected()
    {
        if (currentMonsterSpawner.OrNone()?.cutsceneAfterReward is { } cutscene) Owner.Send("OnPlayCutscene", cutscene, required: true);
    }

    /// <summary>Leaves the world and comes back to its title.</summary>
    public void QuitGame()
    {
        QuestManager.Instance?.SaveActiveQuests();
        LoadWorld(Scenes.Current);
    }

    /// <summary>Goes to a world by way of the loading screen.</summary>
    public static void LoadWorld(string world)
    {
        // An open popup may have paused the game, and the pause would come along.
        UIManager.Instance?.ClearPopups();
        LoadingScreen.LevelToLoad = world;
        UIStartPage.ChangedScene = false;
        Scenes.Load("loading");
    }
}
