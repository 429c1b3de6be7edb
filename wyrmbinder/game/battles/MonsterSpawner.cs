using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// A place in the world where a beast waits. It starts the fight when the hero comes too near, hides what is far away, and
/// brings the beast back some time after it was beaten.
/// </summary>
public sealed class MonsterSpawner : Component
{
    public enum SpawnDifficulty { easy, medium, hard, nightmare, hell }

    public SceneObject? battleTrigger;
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
    float respawnTime = -1, nextUpdateTime = -1;

    /// <summary>This spawner's own beast, if its battle is shared.</summary>
    public SceneObject? MainBeastOnly { get; private set; }

    static float Now => TimeManager.time;
    SceneObject? Battle => battleData.OrNone()?.Owner;

    protected override void WhenCreated()
    {
        battleData = Owner.GetBelow<BattleData>(inactiveToo: true);
        if (battleData == null && battlePrefab == null) Owner.Destroy();
        else if (battlePrefab == null) battleData!.InitBasedOnMonsterSpawner(maxMinions, forceLeftMinion, forceRightMinion, relativizePositions, destroyStuff: true);
        else MainBeastOnly = Owner.GetBelow<BeastFightLogic>(inactiveToo: true)?.Owner;
    }

    protected override void WhenEnabled() => nextUpdateTime = Now;

    void OnBattleTriggered()
    {
        Log.Info("battle triggered");
        if (battlePrefab.IsAlive()) BorrowBattle(battlePrefab);
        if (battleData.OrNone() is not { } battle) return;
        battle.Owner.SetActive(true);
        battleTrigger?.SetActive(false);
        battle.Owner.Send("SetMinionsCount", Chance.Range(minMinions, maxMinions + 1), required: true);
        battle.Owner.Send("SetDifficulty", difficulty, required: true);
        GameManager.Instance?.Owner.Send("OnSetupNewBattle", battle.Owner, required: true);
        foreach (var thing in objectsToHide) thing.SetActive(false);
        BattlesManager.Instance?.OnBattleStarted(Owner);
    }

    void BorrowBattle(SceneObject shared)
    {
        Log.Info("linking battle");
        shared.SetActive(true);
        shared.SetParent(Owner, keepWorldPlace: false);
        (shared.LocalPosition, shared.LocalRotation, shared.LocalScale) = (default, Quaternion.Identity, Vector3.One);
        battleData = shared.Get<BattleData>();
        if (battleData == null) return;
        battleData.mainBeastGO = MainBeastOnly;
        shared.Broadcast("OnRespawnBattle");
        battleData.InitBasedOnMonsterSpawner(maxMinions, forceLeftMinion, forceRightMinion, relativizePositions, destroyStuff: false);
    }

    void OnBattleSuccess()
    {
        if (respawnDelay > 0)
            respawnTime = Now + (useConfigRespawn ? (int)WyrmbinderDataLoader.Instance.GetConfigValue("Monster_Respawn_Time") : respawnDelay);
        battleData.OrNone()?.SaveUniqueData();
        foreach (var thing in objectsToHide) thing.SetActive(true);
        if (MainBeastOnly != null) GiveBattleBack();
        BattlesManager.Instance?.OnBattleFinished();
    }

    void OnPlayerSurrendered()
    {
        if (battlePrefab.IsAlive())
        {
            Battle?.SetActive(false);
            GiveBattleBack();
        }
        BattlesManager.Instance?.OnBattleFinished();
    }

    void GiveBattleBack()
    {
        if (battleData.OrNone() is { } battle) battle.mainBeastGO = null;
        battleData = null;
    }

    void OnRespawnBattle()
    {
        battleTrigger?.SetActive(true);
        Log.Info("RESPAWN BATTLE");
        if (Battle is { } battle)
        {
            battle.SetActive(true);
            battle.Broadcast("OnRespawnBattle");
        }
        else if (MainBeastOnly.OrNone() is { } beast)
        {
            beast.SetActive(true);
            beast.Send("OnRevive", true, required: true);
            beast.Send("OnIdle", required: true);
        }
    }

    protected override void EachFrame()
    {
        if (Battle == null && !battlePrefab.IsAlive())
        {
            Owner.Destroy();
            return;
        }
        if (dontHideForDist || Now < nextUpdateTime || GameplaysManager.Instance?.CurrentGameplayType != GameplaysManager.GameplayTypes.OpenWorld) return;
        if (WorldGame.Instance?.PlayerTransform is not { } hero) return;
        // Spawners take turns.
        nextUpdateTime = Now + 0.12f + 0.02f * Chance.Range(0, 11);
        if (Vector3.DistanceSquared(hero.Position, Owner.Position) > visibleDistance * visibleDistance) Hide();
        else if (Battle is { } battle) battle.SetActive(true);
        else if (MainBeastOnly.OrNone() is { } beast)
            beast.SetActive(beast.Get<Character>() is { } character && (character.DeadTime > 0 || (!character.IsDead && (respawnDelay <= 0 || respawnTime <= 0))));
    }

    /// <summary>A beaten beast comes back while nobody is there to see it.</summary>
    void Hide()
    {
        if (respawnTime.IsDue()) OnRespawnBattle();
        (Battle ?? MainBeastOnly.OrNone())?.SetActive(false);
    }
}
