/*
 * Fills a place with creatures up to a limit and replaces the dead after a random delay.
 * WhenStarted gathers the spawn points, SpawnAll brings the first group, and after that EachFrame
 * adds one at a time. Creatures get this spawner by message and report back through EnemyDied,
 * which frees their place in the list. The same list serves to switch them off while the camera is
 * far away.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Keeps some creatures alive for the bow. Its children say where they appear, and are gone once it has started.</summary>
public sealed class EnemySpawner : Component
{
    /// <summary>It hears "SetSpawner", and has an <see cref="ArrowTarget"/>.</summary>
    public SceneObject? EnemyPrefab;
    public SceneObject? SpawnEffect;
    public Finish? OutlineShader;
    public float SpawnDelayMin = 30, SpawnDelayMax = 120, CullDistance = 60;
    public int MaxEnemies, MaxEnemiesOnQuest;
    public Quest? OnQuest;
    /// <summary>It begins with as many as it may have.</summary>
    public bool FirstTimeSpawn = true;
    public float FirstTimeSpawnDelay;
    public bool UsedInBowChallenge, WaitQuestManagerInit;

    readonly List<SceneObject> m_kEnemies = [];
    Vector3[] m_kSpawnPoints = [];
    float m_fSpawnTimer, m_fSpawnNext;
    int m_iCullTimer, m_iNextCull, m_iSpawnIndex;
    bool m_bActiveForCulling = true, m_bSpawning;

    public bool IsActiveInBowChallenge { get; set; }
    public IReadOnlyList<SceneObject> Enemies => m_kEnemies;

    public int GetMaxEnemies() => OnQuest != null && QuestManager.Instance.IsActive(OnQuest) ? MaxEnemiesOnQuest : MaxEnemies;
    /// <summary>
    /// Forgets the creatures without destroying them. Their places count as free, and a later
    /// EnemyDied for one of them changes nothing.
    /// </summary>
    public void ResetSpawner() => m_kEnemies.Clear();

    public void EnemyDied(SceneObject pEnemy)
    {
        // Read before the removal, for the delay restarts just when a full group loses one. With a
        // limit of 3, a death at second 100 sets the timer to 100, and another at 110 leaves it
        // there, as a place was already waiting.
        var wasFull = m_kEnemies.Count >= GetMaxEnemies();
        if (m_kEnemies.Remove(pEnemy) && wasFull) m_fSpawnTimer = TimeManager.time;
    }

    public void ForceCulling()
    {
        // The next increment now exceeds the limit, so this call of EachFrame culls at once,
        // unless one of its early conditions holds it back.
        m_iCullTimer = m_iNextCull;
        EachFrame();
    }

    protected override void WhenStarted()
    {
        // Positions are taken before the points are destroyed. Without children its own position
        // serves, so the list is not empty and the modulo in SpawnEnemy can't divide by zero.
        m_kSpawnPoints = [.. Owner.Children.Select(static point => point.Position).DefaultIfEmpty(Owner.Position)];
        foreach (var point in Owner.Children) point.Destroy();
        WaitForNext();
    }

    protected override void EachFrame()
    {
        if (m_bSpawning || (WaitQuestManagerInit && QuestManager.IfAny is not { Started: true })) return;
        if (FirstTimeSpawn) Start(SpawnAll());
        else if (!UsedInBowChallenge || IsActiveInBowChallenge)
        {
            if (++m_iCullTimer > m_iNextCull) Cull();
            if (m_kEnemies.Count < GetMaxEnemies() && TimeManager.time - m_fSpawnTimer > m_fSpawnNext) SpawnEnemy(bAddSpawnEffect: true);
        }
    }

    // Its zone may be left while it waits for the first ones. They come when it is back.
    protected override void WhenDisabled() => m_bSpawning = false;

    IEnumerator<Wait> SpawnAll()
    {
        // Keeps EachFrame from starting this routine again during the delay. FirstTimeSpawn is
        // cleared at the end, so a group that was interrupted is still owed.
        m_bSpawning = true;
        if (FirstTimeSpawnDelay > 0) yield return Wait.Seconds(FirstTimeSpawnDelay);
        for (var left = GetMaxEnemies(); left > 0; left--) SpawnEnemy(bAddSpawnEffect: false);
        (FirstTimeSpawn, m_bSpawning) = (false, false);
    }

    void SpawnEnemy(bool bAddSpawnEffect)
    {
        if (EnemyPrefab == null) return;
        // Moves on before use: with three points the order is 1, 2, 0, 1.
        m_iSpawnIndex = (m_iSpawnIndex + 1) % m_kSpawnPoints.Length;
        var enemy = EnemyPrefab.Copy(m_kSpawnPoints[m_iSpawnIndex], Quaternion.Identity, under: Owner);
        m_kEnemies.Add(enemy);
        enemy.Name = $"{EnemyPrefab.Name}-<{Owner.Name}>- {m_kEnemies.Count}";
        enemy.Send(Messages.SetSpawner, this, required: true);
        enemy.Need<ArrowTarget>().UsedInBowChallenge = UsedInBowChallenge;
        if (OutlineShader != null) OutlineObjects.SetOutline(enemy, OutlineShader);

        // Draws a fresh delay, so the doubling must come after it: 30 to 120 seconds become 60 to
        // 240.
        WaitForNext();
        // Before the player's eyes they come back more slowly.
        if (!UsedInBowChallenge && m_bActiveForCulling) m_fSpawnNext *= 2;

        if (!bAddSpawnEffect || SpawnEffect == null) return;
        Effects.AddCachedEffect(enemy.Position, SpawnEffect, 2, cache: false);
        if (enemy.Name.Contains("Flame")) GameAudioManager.Instance.PlaySound("fire_wham");
    }

    void WaitForNext() => (m_fSpawnTimer, m_fSpawnNext) = (TimeManager.time, Chance.Range(SpawnDelayMin, SpawnDelayMax));

    void Cull()
    {
        (m_iCullTimer, m_iNextCull) = (0, Chance.Range(25, 50));
        m_bActiveForCulling = Vector3.DistanceSquared(WorldGame.Instance.Cam.Owner.Position, Owner.Position) < CullDistance * CullDistance;
        foreach (var enemy in m_kEnemies) enemy.SetActive(m_bActiveForCulling);
    }
}
