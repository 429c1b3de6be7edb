/*
 * Takes its object's children as enemies at the start, makes itself known to each, and drops them
 * from the list as EnemyDied names them.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Keeps count of the flying targets that belong to one place.</summary>
public sealed class EnemySpawner : Component
{
    readonly List<SceneObject> m_kEnemies = [];

    public bool UsedInBowChallenge;

    public IReadOnlyList<SceneObject> Enemies => m_kEnemies;

    protected override void WhenStarted()
    {
        m_kEnemies.AddRange(Owner.Children);
        // No enemy may call EnemyDied during this loop: changing the list would break it.
        foreach (var enemy in m_kEnemies)
        {
            enemy.Send("SetSpawner", this, required: true);
            enemy.Get<ArrowTarget>()?.UsedInBowChallenge = UsedInBowChallenge;
        }
    }

    public void EnemyDied(SceneObject pEnemy) => m_kEnemies.Remove(pEnemy);
}
