using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Somebody who is seen where there will be a fight with him, although the fight itself brings another of his figure.</summary>
public sealed class AlreadyThere : Component
{
    readonly SceneObject figure;
    readonly Func<bool> isHisTurn;

    AlreadyThere(SceneObject figure, Func<bool> isHisTurn) => (this.figure, this.isHisTurn) = (figure, isHisTurn);

    /// <summary>He is there when one quest is done, until another brings the fighter.</summary>
    public static SceneObject Before(SceneObject figure, Quest since, Quest until) =>
        Create(figure, () => since.IsCompleted && !until.IsCompleted && QuestManager.IfAny is { } quests && !quests.IsActive(until));

    /// <summary>He keeps the fighter of this spawner company, and takes part when it begins.</summary>
    public static SceneObject With(SceneObject figure, SceneObject fight) =>
        Create(figure, () => fight is { IsDestroyed: false, IsActive: true } && fight.Get<MonsterSpawner>() is IGoal { IsOver: false } and var spawner && !IsFighting(spawner));

    static bool IsFighting(IGoal spawner) => !Attention.IsOn(Sight.Road) && GameplaysManager.IfAny is { CurrentBattleData: { } battle }
        && battle.Owner.GetAbove<MonsterSpawner>() == spawner;

    static SceneObject Create(SceneObject figure, Func<bool> isHisTurn)
    {
        figure.SetActive(false);
        return new($"{figure.Name}, already there") { new AlreadyThere(figure, isHisTurn), figure };
    }

    protected override void EachFrame() => figure.SetActive(isHisTurn());
}
