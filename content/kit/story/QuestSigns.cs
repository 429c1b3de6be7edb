using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Shows where the quests lead: for each that the player is at, one sign on the maps, on the nearest thing that is left to do.</summary>
public sealed class QuestSigns : Component
{
    const int Most = 3;
    const float SecondsBetweenLooks = 0.25f;

    readonly List<MapIcon> signs = [];
    float nextLook;

    internal Dictionary<QuestStep, SceneObject[]> Targets { get; } = [];
    internal Dictionary<QuestStep, SceneObject> Crossings { get; } = [];

    protected override void WhenCreated()
    {
        for (var i = 0; i < Most; i++)
        {
            signs.Add(new() { Sprite = QuestMarks.Goal, IsGoal = true, Enabled = false });
            Owner.Add(new SceneObject("Goal") { signs[i] });
        }
    }

    protected override void EachFrame()
    {
        if (Time.Now < nextLook || QuestManager.IfAny is not { } quests || WorldGame.IfAny?.PlayerTransform is not { } player) return;
        nextLook = Time.Now + SecondsBetweenLooks;
        for (var i = 0; i < Most; i++)
        {
            var target = i < quests.ActiveQuests.Count && quests.ActiveQuests[i].GetCurrentStep() is { } step ? Nearest(step, player.Position) : null;
            signs[i].Enabled = target != null;
            if (target != null) signs[i].Owner.Position = target.Position;
        }
    }

    SceneObject? Nearest(QuestStep step, Vector3 player)
    {
        if (OnlyWayOut.From(player) is { } door) return door;
        if (Crossings.GetValueOrDefault(step) is { IsActive: true } ferry) return ferry;
        var (nearest, least) = ((SceneObject?)null, float.MaxValue);
        foreach (var target in Targets.GetValueOrDefault(step, []))
            if (IsLeft(target) && Vector3.DistanceSquared(target.Position, player) is var away && away < least) (nearest, least) = (target, away);
        return nearest;
    }

    static bool IsLeft(SceneObject target) => target.IsActive && target.Get<IGoal>() is not { IsOver: true };
}
