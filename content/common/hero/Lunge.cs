using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The rules hold the hero at his place. His body goes as far from it as it takes for the blade to touch, and raises itself against what is taller.</summary>
public sealed class Lunge : Component
{
    const float Springs = 16, Withdraws = 7;

    /// <summary>From his feet to a hand's breadth below the point of the sword, at the end of a cut.</summary>
    static readonly Vector3 reach = new(0.29f, 1.2f, 1.65f);
    /// <summary>From the small of his back to the same.</summary>
    const float FromHisBack = 1.45f;
    static readonly Vector3 least = new(-0.6f, 0, 0), most = new(0.3f, 0.5f, 2.7f);

    public SceneObject? Body;

    Character hero = null!;
    Animator? figure;
    Vector3 away;

    protected override void WhenCreated() => (hero, figure) = (Get<Character>()!, Body?.Get<Animator>());

    protected override void EachFrame()
    {
        var wanted = hero.IsAttackingOnly && Target is { } target ? Vector3.Clamp(Owner.PointToLocal(target.Position) - reach, least, most) : default;
        // Over the rail of a boat there is nothing to stand on.
        if (Physics.Ray(Owner.PointToWorld(Vector3.UnitY), Owner.Forward, wanted.Z, Layers.Mask(Layers.Default)) is { } rail) wanted.Z = rail.Distance;
        if (wanted == away) return;
        away = Vector3.Lerp(wanted, away, MathF.Exp(-TimeManager.deltaTime * (hero.IsAttackingOnly ? Springs : Withdraws)));
        if (Vector3.Distance(wanted, away) < 0.002f) away = wanted;
        Body?.LocalPosition = away with { Y = 0 };
        figure?.LeansBack = float.RadiansToDegrees(MathF.Asin(away.Y / FromHisBack));
    }

    SceneObject? Target => GameplaysManager.IfAny?.CurrentGameplayType == GameplaysManager.GameplayTypes.Fight
        ? hero.CurrentBattleData.OrNone()?.mainBeastGO.OrNone()?.Get<BeastEffects>()?.beastTr : null;
}
