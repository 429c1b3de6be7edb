using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>
/// Whatever comes from the side goes round a shield, and throws aside who hides behind it. Who steps aside is safe, and so is who
/// catches it in the last moment.
/// </summary>
public sealed class RoundTheShield : Component
{
    /// <summary>What a broken shield lets through by itself.</summary>
    const float LetThrough = 0.6f;

    static readonly HitData
        thrown = Defence.Hit with { From = HitDirections.BlockHit },
        thrownLeft = Defence.HitLeft with { From = HitDirections.BlockHit },
        thrownRight = Defence.HitRight with { From = HitDirections.BlockHit };

    /// <summary>Who stands behind a shield can't give way.</summary>
    public float Harder = 1.5f;

    Character beast = null!;
    HitData? lands;

    protected override void WhenCreated() => beast = Get<Character>()!;

    void OnMeetsShield(bool isPerfect)
    {
        if (isPerfect || beast.CurrentAttackMove is not { correctEvade: not EvadeDirections.None } blow
            || GameManager.IfAny?.playerGO.Get<Character>() is not { } hero) return;
        var damage = Sting.Of(beast) * (hero.IsShieldBroken ? Harder - LetThrough : Harder);
        hero.Owner.Send(Messages.OnHealthDamage, (int)Math.Max(damage - AmuletOfIron.value1, 0), required: true);
        // As after every blow that lands. Otherwise blocks would tire him all the same.
        Owner.Send(Messages.OnStunRestore, 20f, required: true);
        UIRoot.IfAny?.LaunchFightFeedbackFlyer(LocalizationsManager.GetLocaleString("round_the_shield"), true);

        if (beast.WillBeStunned) return;
        lands = blow.secondHitZone switch { EvadeDirections.Left => thrownLeft, EvadeDirections.Right => thrownRight, _ => thrown };
        // Who is about to reel doesn't bounce off a shield. So the blow sweeps on to its end.
        beast.WillBeStunned = true;
    }

    void OnBeingBlocked()
    {
        if (lands == null) return;
        beast.WillBeStunned = beast.StunEnergy <= 0;
        Owner.Send(Messages.OnFreezeAnimation, beast.CurrentAttackMove?.hitLockTime ?? 0, required: true);
    }

    // By now the hero believes that he has caught it.
    protected override void EachFrameLate()
    {
        if (lands is not { } hit) return;
        lands = null;
        if (GameManager.IfAny?.playerGO.Get<Character>() is not { IsDead: false } hero) return;
        hero.Owner.Send(Messages.OnHit, hit, required: true);
        hero.Owner.Send(Messages.PlayHitSuffer);
        EffectsManager.IfAny?.OnPlayerHitEffect(hero);
        EffectsManager.IfAny?.OnHitFlash();
    }
}
