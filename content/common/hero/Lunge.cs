using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The rules hold the hero at his place. His body springs as far and as high from it as it takes for the blade to touch.</summary>
public sealed class Lunge : Component
{
    const float Springs = 16, Withdraws = 7, Gravity = 24;
    /// <summary>The blade sweeps so much higher by itself. For less he stays on the ground, or he would seem to hover.</summary>
    const float LowestLeap = 0.12f;

    /// <summary>From his feet to a hand's breadth below the point of the sword, at the end of a cut.</summary>
    static readonly Vector3 reach = new(0.29f, 1.2f, 1.65f);
    static readonly Vector3 least = new(-0.6f, 0, 0), most = new(0.3f, 0.5f, 2.2f);

    public SceneObject? Body;

    Character hero = null!;
    Vector3 away;
    float falls;

    protected override void WhenCreated() => hero = Get<Character>()!;

    protected override void EachFrame()
    {
        var wanted = hero.IsAttackingOnly && Target is { } target ? Vector3.Clamp(Owner.PointToLocal(target.Position) - reach, least, most) : default;
        if (wanted.Y < LowestLeap) wanted.Y = 0;
        if (wanted == away) return;
        var (seconds, height) = (TimeManager.deltaTime, away.Y);
        away = Vector3.Lerp(wanted, away, MathF.Exp(-seconds * (hero.IsAttackingOnly ? Springs : Withdraws)));
        // He comes down as fast as he has to, and doesn't stand in the air.
        falls = wanted.Y < height ? falls + Gravity * seconds : 0;
        if (falls > 0) away.Y = MathF.Max(wanted.Y, height - falls * seconds);
        if (Vector3.Distance(wanted, away) < 0.002f) away = wanted;
        Body?.LocalPosition = away;
    }

    SceneObject? Target => GameplaysManager.IfAny?.CurrentGameplayType == GameplaysManager.GameplayTypes.Fight
        ? hero.CurrentBattleData.OrNone()?.mainBeastGO.OrNone()?.Get<BeastEffects>()?.beastTr : null;
}
