using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The rules hold the hero at his place. His body goes as far from it as it takes for the blade to touch.</summary>
public sealed class Lunge : Component
{
    /// <summary>From his feet to a hand's breadth below the point of the sword, at the end of a cut.</summary>
    const float Reach = 1.55f;
    const float Farthest = 2.2f, Springs = 16, Withdraws = 7;

    public SceneObject? Body;

    Character hero = null!;
    float ahead;

    protected override void WhenCreated() => hero = Get<Character>()!;

    protected override void EachFrame()
    {
        var wanted = hero.IsAttackingOnly && Target is { } target ? Math.Clamp(Owner.PointToLocal(target.Position).Z - Reach, 0, Farthest) : 0;
        if (wanted == ahead) return;
        ahead = float.Lerp(wanted, ahead, MathF.Exp(-TimeManager.deltaTime * (hero.IsAttackingOnly ? Springs : Withdraws)));
        if (MathF.Abs(wanted - ahead) < 0.002f) ahead = wanted;
        Body?.LocalPosition = Vector3.UnitZ * ahead;
    }

    SceneObject? Target => GameplaysManager.Instance?.CurrentGameplayType == GameplaysManager.GameplayTypes.Fight
        ? hero.CurrentBattleData.OrNone()?.mainBeastGO.OrNone()?.Get<BeastEffects>()?.beastTr : null;
}
