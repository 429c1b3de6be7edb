using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;

namespace Content;

/// <summary>
/// Whatever comes from the side goes round a shield, and hurts who hides behind it. Who steps aside is safe, and so is who catches
/// it in the last moment.
/// </summary>
public sealed class RoundTheShield : Component
{
    /// <summary>What a broken shield lets through by itself.</summary>
    const float LetThrough = 0.6f;

    /// <summary>Who stands behind a shield can't give way.</summary>
    public float Harder = 1.5f;

    Character beast = null!;

    protected override void WhenCreated() => beast = Get<Character>()!;

    void OnMeetsShield(bool isPerfect)
    {
        if (isPerfect || beast.CurrentAttackMove is not { correctEvade: not EvadeDirections.None } blow
            || beast.CurrentBattleData is not { } battle || GameManager.Instance?.playerGO?.Get<Character>() is not { } hero) return;
        var damage = blow.hitType == PlayerFightLogic.HitTypes.Heavy ? battle.BeastHeavyDamage : battle.BeastNormalDamage;
        damage *= hero.IsShieldBroken ? Harder - LetThrough : Harder;
        hero.Owner.Send("OnHealthDamage", (int)Math.Max(damage - AmuletOfIron.value1, 0), required: true);
        // As after every blow that lands. Otherwise blocks would tire him all the same.
        Owner.Send("OnStunRestore", 20f, required: true);
        UIRoot.Instance?.LaunchFightFeedbackFlyer(LocalizationsManager.GetLocaleString("round_the_shield"), true);
    }
}
