using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// Tells what is coming, twice. From the wind-up on its limb is lit, amber on the side to evade to, or red for the shield: get ready.
/// The <see cref="WarningSign"/> and its sound mean now: whoever answers them goes unhurt. A feint lights the wrong limb first, but
/// has neither.
/// </summary>
[Order(120)]
public sealed class Warnings : Component
{
    /// <summary>So many seconds before it reaches the hero the sign appears: time to see it, to press a key, and to be out of the way.</summary>
    public const float Ahead = 0.8f;

    const float Kindles = 0.12f;

    readonly record struct Placed(SceneObject From, SceneObject To, float Radius, Limb Other);

    readonly Dictionary<string, Blow> blows = [];
    readonly Dictionary<Limb, Placed> limbs = [];
    LimbLight light = null!;
    Approach approach = null!;
    SceneObject face = null!;
    float strength;

    /// <summary>The end of the limb that warns now, if one does.</summary>
    public SceneObject? Lit { get; private set; }
    /// <summary>A limb is lit, be it the right one or not.</summary>
    public bool Glows => strength > 0;
    /// <summary>What was thrown is in the air, for all to see.</summary>
    public bool HasThrown => approach.HasThrown;
    public WarningSign Sign { get; private set; } = null!;

    public static Warnings On(SceneObject body, Measures measures, IEnumerable<Move> moves)
    {
        var warnings = new Warnings { light = new(body), approach = new(body), Sign = new(body), face = body.Place("head", measures.Crown * 0.5f) };
        foreach (var blow in moves.SelectMany(static move => move.AndItsAnswers).OfType<Blow>()) warnings.blows[blow.Name] = blow;
        foreach (var limb in warnings.blows.Values.SelectMany(static blow => blow.With.Concat(blow.Mirrored.With)).Distinct())
        {
            var (end, thickness) = limb.Shape ?? (measures.EndOf(limb.To), measures.Thickness);
            warnings.limbs[limb] = new(body.Place(limb.From), body.Place(limb.To, end), thickness * body.LocalScale.X, limb.Mirrored);
        }
        return warnings;
    }

    protected override void WhenDisabled() => Forget();

    protected override void EachFrameLate()
    {
        // A minion's body is lent to one fighter after another.
        if (Owner.GetAbove<Character>() is not { IsDead: false } fighter || GameplaysManager.IfAny?.CurrentGameplayType != GameplaysManager.GameplayTypes.Fight)
        {
            Forget();
            return;
        }
        approach.Follow(fighter, fighter is { IsAttackingReady: true, CurrentAttackMove: { } move } ? blows.GetValueOrDefault(move.name) : null);
        if (approach is not { Blow: { } blow, Seconds: > 0 })
        {
            Forget();
            return;
        }
        var isFeint = fighter.IsAttackingCharge && approach.WoundUp < blow.Feints;
        var (first, last) = (LimbOf(blow.With[0], isFeint), LimbOf(blow.With[^1], isFeint));
        if (approach.HasThrown) Darken();
        else Kindle(blow, first, last);
        Lit = isFeint || approach.HasThrown ? null : first.To;

        if (isFeint || approach.Seconds > Ahead) Sign.Hide();
        else Sign.Show(blow.Side, (first.To.Position + last.To.Position) / 2, first.Radius, follows: fighter.IsAttackingCharge, face.Position);
    }

    Placed LimbOf(Limb limb, bool isFeint) => isFeint ? limbs[limbs[limb].Other] : limbs[limb];

    void Kindle(Blow blow, Placed first, Placed last)
    {
        light.Along(first.From.Position, first.To.Position, first.Radius, isFirst: true);
        light.Along(last.From.Position, last.To.Position, last.Radius, isFirst: false);
        strength = Math.Min(strength + TimeManager.deltaTime / Kindles, 1);
        light.Shine((blow.Answer == Answer.Shield ? WarningSigns.Red : WarningSigns.Amber).WithAlpha(strength));
    }

    void Darken()
    {
        if (strength > 0) light.Shine(Colour.Clear);
        (strength, Lit) = (0, null);
    }

    void Forget()
    {
        approach.Forget();
        Darken();
        Sign.Hide();
    }
}
