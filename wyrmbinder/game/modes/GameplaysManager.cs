using Engine;

namespace Wyrmbinder;

/// <summary>Knows what the player does right now, and tells everyone when that changes.</summary>
public sealed partial class GameplaysManager : Manager<GameplaysManager>
{
    SceneObject? beastGO;
    BattleData? currentBattleData;

    public static GameplaysManager? Instance => Get();

    public GameplayTypes CurrentGameplayType { get; private set; }
    public BattleData? CurrentBattleData => currentBattleData;

    public void OnChangeGameplay(GameplayTypes newGameplayType)
    {
        Log.Info($"changing gameplay to {newGameplayType}");
        CurrentGameplayType = newGameplayType;
        beastGO.OrNone()?.Broadcast("OnGameplayChanged", newGameplayType);
        currentBattleData.OrNone()?.Owner.Send("OnGameplayChanged", newGameplayType);
        CameraManager.Instance?.Owner.Send("OnGameplayChanged", newGameplayType);
        GameManager.Instance?.playerGO?.Send("OnGameplayChanged", newGameplayType);
    }

    void OnInitBattle(BattleData battle) => (currentBattleData, beastGO) = (battle, battle.mainBeastGO);
}
