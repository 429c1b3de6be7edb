using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>Who has sprung farther away than a sword can follow is not hit.</summary>
public sealed class OutOfReach : Component
{
    /// <summary>The hero's longest lunge, with his arm and his blade.</summary>
    const float Metres = 3.9f;

    BeastFightLogic logic = null!;
    SceneObject target = null!;

    protected override void WhenCreated() => (logic, target) = (Get<BeastFightLogic>()!, Get<BeastEffects>()!.beastTr!);

    protected override void EachFrame()
    {
        if (GameManager.IfAny?.playerGO is not { } hero) return;
        var isAway = logic.Enabled && Vector3.Distance(hero.Position, target.Position) > Metres;
        if (isAway != logic.Unhittable) Owner.Send(Messages.OnNotifyUnhittable, isAway);
    }
}
