using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What stays at the place of a fight until the rematch: a great beast, asleep.</summary>
public sealed class LeftBehind : Component
{
    public required SceneObject Figure;

    public void OnShow()
    {
        if (Owner.GetAbove<BattleData>()?.Beast is { } fighter && Shape(fighter) == Shape(Figure)) TakePlaceOf(fighter);
        Figure.SetActive(true);
    }

    void OnRespawnBattle() => Figure.SetActive(false);

    /// <summary>A double lies where the fight has driven the fighter, who would seem to jump otherwise, and is still there when the fight is cleared away.</summary>
    void TakePlaceOf(SceneObject fighter)
    {
        Figure.SetParent(null);
        (Figure.Position, Figure.Rotation) = (fighter.Position, fighter.Rotation);
        if (Figure.Get<Remnant>() == null) Figure.Add(new Remnant());
    }

    static ModelName? Shape(SceneObject figure) => figure.GetBelow<ModelView>(inactiveToo: true)?.Model;
}
