using Engine;

namespace Wyrmbinder;

/// <summary>Has all spawners of a world below it. While one of them fights, the others are away.</summary>
public sealed class BattlesManager : Manager<BattlesManager>
{
    public void OnBattleStarted(SceneObject exception)
    {
        foreach (var spawner in Owner.Children)
            if (spawner != exception) spawner.SetActive(false);
    }

    public void OnBattleFinished()
    {
        // Quests decide about the others.
        foreach (var spawner in Owner.Children)
            if (spawner.Get<WorldEntity>() == null) spawner.SetActive(true);
    }
}
