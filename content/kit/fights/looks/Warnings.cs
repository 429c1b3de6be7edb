using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// Tells what is coming: from the wind-up until the blow lands its limb is lit, amber on the side to evade to, or red for the
/// shield. A sign beside it and a sound say the same. A feint lights the wrong limb first, but has neither.
/// </summary>
[Order(120)]
public sealed class Warnings : Component
{
    // The sign hangs close before the camera, where nobody can step in front of it. Its size is a share of the picture's height.
    const float SignAhead = 1.6f, SignSize = 0.11f, Kindles = 0.12f, Highest = 0.78f;

    readonly record struct Placed(SceneObject From, SceneObject To, float Radius, Limb Other);

    readonly Dictionary<string, Blow> blows = [];
    readonly Dictionary<Limb, Placed> limbs = [];
    readonly SpriteView sign = new();
    LimbLight light = null!;
    SceneObject body = null!;
    float strength, shownFor;
    /// <summary>-1 if the middle of the picture lies to the left of the limb, or else 1.</summary>
    int middle;
    Vector3 signPlace;
    AttackMoveData? announced;

    /// <summary>The end of the limb that warns now, if one does.</summary>
    public SceneObject? Lit { get; private set; }

    public static Warnings On(SceneObject body, Measures measures, IEnumerable<Move> moves)
    {
        var warnings = new Warnings { body = body, light = new(body) };
        foreach (var blow in moves.SelectMany(static move => move.AndItsAnswers).OfType<Blow>()) warnings.blows[blow.Name] = blow;
        foreach (var limb in warnings.blows.Values.SelectMany(static blow => blow.With.Concat(blow.Mirrored.With)).Distinct())
        {
            var (end, thickness) = limb.Shape ?? (measures.EndOf(limb.To), measures.Thickness);
            warnings.limbs[limb] = new(body.Place(limb.From), body.Place(limb.To, end), thickness * body.LocalScale.X, limb.Mirrored);
        }
        body.Add(new SceneObject("Warning", active: false) { warnings.sign });
        return warnings;
    }

    protected override void WhenDisabled() => Darken();

    protected override void EachFrameLate()
    {
        // A minion's body is lent to one fighter after another.
        if (Owner.GetAbove<Character>() is not { } fighter || Coming(fighter) is not { } blow)
        {
            if (strength > 0) Darken();
            return;
        }
        var isFeint = fighter.IsAttackingCharge && Seconds(blow.WindUp) < blow.Feints;
        var (first, last) = (LimbOf(blow.With[0], isFeint), LimbOf(blow.With[^1], isFeint));
        light.Along(first.From.Position, first.To.Position, first.Radius, isFirst: true);
        light.Along(last.From.Position, last.To.Position, last.Radius, isFirst: false);
        strength = Math.Min(strength + TimeManager.deltaTime / Kindles, 1);
        light.Shine((blow.Answer == Answer.Shield ? WarningSigns.Red : WarningSigns.Amber).WithAlpha(strength));

        Lit = isFeint ? null : first.To;
        sign.Owner.SetActive(!isFeint);
        if (isFeint || Camera.Main is not { } camera) return;
        // The strike takes the limb away, and the sign stays where it was read first.
        if (fighter.IsAttackingCharge || announced != fighter.CurrentAttackMove) signPlace = camera.ToViewport((first.To.Position + last.To.Position) / 2);
        if (announced != fighter.CurrentAttackMove) Announce(fighter.CurrentAttackMove, blow.Side);
        ShowSign(camera, blow.Side, first.Radius);
    }

    Blow? Coming(Character fighter) =>
        fighter is { IsAttackingReady: true, CurrentAttackMove: { } move } && blows.TryGetValue(move.name, out var blow)
        && GameplaysManager.Instance?.CurrentGameplayType == GameplaysManager.GameplayTypes.Fight
        && (fighter.IsAttackingCharge || Seconds(blow.Strike) < (blow.Throws?.At ?? blow.Lands)) ? blow : null;

    float Seconds(Motion playing) =>
        body.Get<Animator>() is { } animator ? (animator.IsFading ? animator.Next : animator.Current).Progress * playing.Length : 0;

    Placed LimbOf(Limb limb, bool isFeint) => isFeint ? limbs[limbs[limb].Other] : limbs[limb];

    void Announce(AttackMoveData? move, int side)
    {
        (announced, shownFor, middle) = (move, 0, signPlace.X > 0.5f ? -1 : 1);
        sign.Sprite = side == 0 ? WarningSigns.Shield : WarningSigns.Arrows;
        GameAudioManager.Instance?.PlaySound(side == 0 ? WarningSounds.Gong.Name : WarningSounds.Whistle.Name, 1, 0.7f * side);
    }

    void ShowSign(Camera camera, int side, float radius)
    {
        shownFor += TimeManager.deltaTime;
        var beat = MathF.Sin(shownFor * 16);
        var height = 2 * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2));
        var clear = radius / (height * MathF.Max(signPlace.Z, 1)) + SignSize * 0.6f;
        // Over a weapon that is held high there is no room, so there it stands beside it, towards the middle.
        var aside = side != 0 ? side * (clear + 0.008f * beat) : signPlace.Y + clear <= Highest ? 0 : middle * clear;
        var x = Math.Clamp(signPlace.X + aside / camera.Aspect, 0.05f, 0.95f);
        // At the right edge the hits are counted, and it passes above them.
        var aboveHits = Math.Min(0.72f, 0.72f - 4 * (0.8f - x));
        var place = new Vector3(x, Math.Clamp(signPlace.Y + (side == 0 ? clear : 0), Math.Max(0.25f, aboveHits), Highest), SignAhead);
        var size = SignSize * height * SignAhead * Math.Min(shownFor / Kindles, 1) * (side == 0 ? 1 + 0.08f * beat : 1);
        sign.Owner.Position = camera.FromViewport(place);
        sign.Owner.Rotation = camera.Owner.Rotation * Angles.Rotation(0, 0, side < 0 ? 180 : 0);
        sign.Owner.LocalScale = new(size / body.Scale.X);
    }

    void Darken()
    {
        (strength, announced, Lit) = (0, null, null);
        light.Shine(Colour.Clear);
        sign.Owner.SetActive(false);
    }
}
