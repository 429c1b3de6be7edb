using Engine;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MonsterSpawner;

namespace Wyrmbinder;

/// <summary>
/// A battle: who fights, in which parts, and what it pays. It runs from slice to slice until the beast falls, and puts
/// everything back for a rematch. It stands below the spawner where the beast waits.
/// </summary>
public sealed partial class BattleData : Component
{
    /// <summary>A move in a sequence. Moves with the same number follow each other without a pause.</summary>
    public readonly record struct SequenceItem(int index, MoveData move);

    /// <summary>A battle that several spawners share has none until one of them borrows it.</summary>
    public SceneObject? mainBeastGO;
    public SliceData[] slices = [];

    /// <summary>How the fight begins: with minions or without, where the hero met the beast or at a fixed place.</summary>
    public Cutscene? firstCutscene, noMinionsCutscene, instantFirstCutscene, instantNoMinionsCutscene;
    /// <summary>Drops the beginnings that this battle can't have.</summary>
    public bool optimizeCutscenes = true;
    public float cameraFOV = 45;

    public float beastNormalDamage = 12, beastHeavyDamage = 20, beastSoftDamage = 10;
    /// <summary>For the first fights of a new player.</summary>
    public bool tempCannotDie;
    public PlayerStatusChanges statusAbility;
    /// <summary>A blow leaves its mark when a draw from 0 to 100 reaches this.</summary>
    public float statusTriggerChance = 50;
    public float statusChangeValue = 2, statusChangeFrequency = 2;

    public float basicXP = 20, basicCoins = 10;
    public int gems, DailyGems;

    public string music = "";
    public float musicVolume = 1;

    /// <summary>Once won, it never comes back.</summary>
    public bool UniqueBattle;
    /// <summary>The beast has not fallen, but fallen asleep.</summary>
    public bool EndsInSleep;
    public bool HellAccelerateAnim = true;
    /// <summary>Somebody throws things at the hero.</summary>
    public bool usePlayerProjectilesCollider;
    public SceneObject[] deactivateAtBeginning = [], reactivateAtEnd = [];

    bool mainBeastActiveAtBeginning = true;

    public SpawnDifficulty Difficulty { get; private set; } = SpawnDifficulty.medium;

    public float BeastNormalDamage => beastNormalDamage * DamageFactor;
    public float BeastHeavyDamage => beastHeavyDamage * DamageFactor;
    public float BeastSoftDamage => beastSoftDamage * DamageFactor;

    float DamageFactor => Difficulty switch
    {
        SpawnDifficulty.easy => 0.75f,
        SpawnDifficulty.hard => 1.5f,
        SpawnDifficulty.nightmare => 2,
        SpawnDifficulty.hell => 2.3f,
        _ => 1,
    };

    /// <summary>The beast, as long as it is fought.</summary>
    public SceneObject Beast => mainBeastGO.Needed();
    /// <summary>Where the beast waits for the hero, unless the battle is fought by itself.</summary>
    internal MonsterSpawner? Spawner => Owner.Parent?.Get<MonsterSpawner>();

    static SceneObject Hero => GameManager.Instance.playerGO;
    static SceneObject Rules => GameplaysManager.Instance.Owner;
    string WonKey => Owner.Name + "UniqueBattleFinished";

    protected override void WhenCreated()
    {
        if (UniqueBattle && DataManager.GetFlag(WonKey))
        {
            Owner.DestroyNow();
            return;
        }
        relativizePositions = Spawner?.relativizePositions ?? relativizePositions;
        mainBeastActiveAtBeginning = mainBeastGO?.IsActiveSelf ?? true;
        RememberPositions();
    }

    protected override void EachFrame() => KeepMinionsInPlace();

    void SetDifficulty(SpawnDifficulty difficulty) => Difficulty = difficulty;

    void OnInitBattle()
    {
        (currentSliceIdx, changeCondIdx) = (0, 0);
        positionsContainer?.SetActive(true);
        foreach (var thing in deactivateAtBeginning) Show(thing, false);
        SetProjectilesCollider(true);
        BringMinionBodies();
    }

    // Its zone would switch it on again.
    static void Show(SceneObject thing, bool visible)
    {
        if (thing.Get<WorldEntity>() is { } entity) entity.Enabled = visible;
        thing.SetActive(visible);
    }

    void SetProjectilesCollider(bool active)
    {
        if (usePlayerProjectilesCollider) Hero.Need<PlayerFightLogic>().projectile_target_anchor.SetActive(active);
    }

    void OnStartCutscene() => Play(Beginning(IsMinionFightWithNoMinions(), relativizePositions));

    /// <summary>A beast that may have minions but has drawn none begins as if it had: it calls, and nobody comes.</summary>
    internal Cutscene? Beginning(bool isAlone, bool isWhereTheyMeet)
    {
        var (usual, alone) = isWhereTheyMeet ? (firstCutscene, noMinionsCutscene) : (instantFirstCutscene, instantNoMinionsCutscene);
        return isAlone && alone.IsAlive() ? alone : usual.OrNone();
    }

    /// <summary>Without a cut-scene nothing would ever go on.</summary>
    void Play(Cutscene? cutscene)
    {
        if (cutscene.IsAlive()) CutscenesManager.Instance.Owner.Send(Messages.OnPlayCutscene, cutscene, required: true);
        else Log.Error($"The battle {Owner.Name} lacks the cut-scene it needs now.");
    }

    void OnNotifyPlayerRevive() => Beast.Send(Messages.OnNotifyPlayerRevive, required: true);

    void OnRestart()
    {
        (currentSliceIdx, changeCondIdx) = (0, 0);
        OnChangeSlice();
    }

    /// <summary>Puts the battle back for a rematch.</summary>
    void OnRespawnBattle()
    {
        Log.Info($"on respawn battle {Owner.Parent?.Name}");
        PutPositionsBack();
        if (mainBeastGO.OrNone() is { } beast)
        {
            beast.SetActive(true);
            beast.Send(Messages.OnRevive, true, required: true);
            beast.Send(Messages.OnIdle, required: true);
            beast.SetActive(mainBeastActiveAtBeginning);
        }
        foreach (var thing in deactivateAtBeginning) Show(thing, true);
        SetProjectilesCollider(false);
        SendMinionsAway();
    }

    /// <summary>Keeps in mind that a battle was won which comes only once.</summary>
    public void SaveUniqueData()
    {
        if (UniqueBattle) DataManager.SetGenericData(WonKey, true);
    }
}
