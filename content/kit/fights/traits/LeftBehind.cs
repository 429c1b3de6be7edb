using Engine;

namespace Content;

/// <summary>What stays at the place of a fight until the rematch: a great beast, asleep.</summary>
public sealed class LeftBehind : Component
{
    public required SceneObject Figure;

    public void OnShow() => Figure.SetActive(true);

    void OnRespawnBattle() => Figure.SetActive(false);
}
