using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// A place in the world where a beast waits. It starts the fight when the hero comes too near, hides what is far away, and
/// brings the beast back some time after it was beaten.
/// </summary>
public sealed class MonsterSpawner : Component, IGoal
{
    public enum SpawnDifficulty { easy, medium, hard, nightmare, hell }

    public SceneObject battleTrigger = null!;
    public SceneObject? wanderArea;
    /// <summary>The beast stays where it is.</summary>
    public bool lockBeast;
    public bool lookAtPlayer = true;

    /// <summary>What follows when the player has his reward; a delayed dialog waits for a second reward too.</summary>
    public Cutscene? cutsceneAfterReward;
    public Dialog? DialogAfterReward;
    public bool DelayedDialog;

    /// <summary>The fight is where hero and beast meet.</summary>
    public bool relativizePositions = true;
    public int minMinions, maxMinions;
    public bool forceLeftMinion, forceRightMinion;
    public SpawnDifficulty difficulty = SpawnDifficulty.medium;

    /// <summary>Seconds until the beast is back; 0 for never. The settings can say it instead.</summary>
    public float respawnDelay = 180;
    public bool useConfigRespawn = true;

    public float visibleDistance = 75;
    public bool dontHideForDist;
    public SceneObject[] objectsToHide = [];

    /// <summary>A battle that several spawners share. It comes when it is needed.</summary>
    public SceneObject? battlePrefab;

    BattleData? battleData;
    (Vector3 Position, Quaternion Rotation)? waitingPlace;
    float respawnTime = -1, nextUpdateTime = -1;

    /// <summary>This spawner's own beast, if its battle is shared.</summary>
    public SceneObject? MainBeastOnly { get; private set; }

    static float Now => TimeManager.time;
    SceneObject? Battle => battleData.OrNone()?.Owner;
    SceneObject? Beast => (MainBeastOnly ?? battleData.OrNone()?.mainBeastGO).OrNone();

    bool IGoal.IsOver => BeastOf(Owner) is not { IsDead: false };

    /// <summary>Also before a spawner is in the world.</summary>
    public static Character? BeastOf(SceneObject spawner) =>
        spawner.GetBelow<BattleData>(inactiveToo: true) is { mainBeastGO: { } own }
            ? own.Need<Character>() : spawner.GetBelow<BeastFightLogic>(inactiveToo: true)?.Need<Character>();

    protected override void WhenCreated()
    {
        if (battlePrefab != null) MainBeastOnly = Owner.GetBelow<BeastFightLogic>(inactiveToo: true).Needed().Owner;
        else if (Owner.GetBelow<BattleData>(inactiveToo: true) is { } own) Adopt(own, isShared: false);
        else Owner.Destroy();
    }

    protected override void WhenEnabled() => nextUpdateTime = Now;

    void Adopt(BattleData battle, bool isShared)
    {
        battleData = battle;
        battle.InitBasedOnMonsterSpawner(maxMinions, forceLeftMinion, forceRightMinion, relativizePositions, destroyStuff: !isShared);
    }

    void OnBattleTriggered()
    {
        Log.Info("battle triggered");
        if (battlePrefab.IsAlive()) BorrowBattle(battlePrefab);
        // One that comes only once may be won already.
        if (battleData.OrNone() is not { } battle) return;
        battle.Owner.SetActive(true);
        battleTrigger.SetActive(false);
        if (Beast is { } beast) waitingPlace = (beast.Position, beast.Rotation);
        battle.Owner.Send(Messages.SetMinionsCount, Chance.Range(minMinions, maxMinions + 1), required: true);
        battle.Owner.Send(Messages.SetDifficulty, difficulty, required: true);
        GameManager.Instance.Owner.Send(Messages.OnSetupNewBattle, battle.Owner, required: true);
        foreach (var thing in objectsToHide) thing.SetActive(false);
        BattlesManager.IfAny?.OnBattleStarted(Owner);
    }

    void BorrowBattle(SceneObject shared)
    {
        Log.Info("linking battle");
        shared.SetActive(true);
        shared.SetParent(Owner, keepWorldPlace: false);
        (shared.LocalPosition, shared.LocalRotation, shared.LocalScale) = (default, Quaternion.Identity, Vector3.One);
        var battle = shared.Need<BattleData>();
        battle.mainBeastGO = MainBeastOnly;
        shared.Broadcast(Messages.OnRespawnBattle);
        Adopt(battle, isShared: true);
    }

    void OnBattleSuccess()
    {
        var battle = battleData.Needed();
        if (respawnDelay > 0) respawnTime = Now + (useConfigRespawn ? Setting.Whole("Monster_Respawn_Time") : respawnDelay);
        ShowOnMaps(false);
        battle.SaveUniqueData();
        foreach (var thing in objectsToHide) thing.SetActive(true);
        if (MainBeastOnly != null) GiveBattleBack();
        BattlesManager.IfAny?.OnBattleFinished();
    }

    void OnPlayerSurrendered()
    {
        if (battlePrefab.IsAlive())
        {
            Battle?.SetActive(false);
            GiveBattleBack();
        }
        BattlesManager.IfAny?.OnBattleFinished();
    }

    void GiveBattleBack()
    {
        if (battleData.OrNone() is { } battle) battle.mainBeastGO = null;
        battleData = null;
    }

    void OnRespawnBattle()
    {
        battleTrigger.SetActive(true);
        Log.Info("RESPAWN BATTLE");
        // The fight has drawn it to wherever it met the hero.
        if (waitingPlace is { } place && Beast is { } drawn) (drawn.Position, drawn.Rotation) = place;
        if (Battle is { } battle)
        {
            battle.SetActive(true);
            battle.Broadcast(Messages.OnRespawnBattle);
        }
        else if (MainBeastOnly.OrNone() is { } beast)
        {
            beast.SetActive(true);
            beast.Send(Messages.OnRevive, true, required: true);
            beast.Send(Messages.OnIdle, required: true);
            beast.Send(Messages.OnRespawnBattle);
        }
        ShowOnMaps(true);
    }

    void ShowOnMaps(bool visible) => Owner.GetBelow<MapIcon>(inactiveToo: true)?.Enabled = visible;

    protected override void EachFrame()
    {
        if (Battle == null && !battlePrefab.IsAlive())
        {
            Owner.Destroy();
            return;
        }
        if (dontHideForDist || Now < nextUpdateTime || !Attention.IsOn(Sight.Road)) return;
        // Spawners take turns.
        nextUpdateTime = Now + 0.12f + 0.02f * Chance.Range(0, 11);
        if (Vector3.DistanceSquared(WorldGame.Instance.PlayerTransform.Position, Owner.Position) > visibleDistance * visibleDistance)
            Hide();
        else if (Battle is { } battle) battle.SetActive(true);
        else if (Beast?.Need<Character>() is { } beast) beast.Owner.SetActive(beast.DeadTime > 0 || (!beast.IsDead && respawnTime <= 0));
    }

    /// <summary>A beaten beast comes back while nobody is there to see it.</summary>
    void Hide()
    {
        if (respawnTime.IsDue()) OnRespawnBattle();
        (Battle ?? MainBeastOnly.OrNone())?.SetActive(false);
    }
}
