using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>
/// He is stone all over: whatever meets him glances off, however far it was drawn back, and takes a chip at the most. But who
/// catches his claw with the shield in the last moment throws him open at once.
/// </summary>
public sealed class Reef : Component
{
    const float Chip = 0.32f, SmallChip = 0.22f, SoonAgain = 0.75f;
    /// <summary>The share of a cut after which the blade touches.</summary>
    const float Touches = 0.78f;
    /// <summary>So many claws caught too early do it as well. Nobody has to stay here for ever.</summary>
    const int Patience = 4;

    Character beast = null!;
    float lastGlance = -1;
    int caught;

    bool IsOpen => beast.IsStunned || beast.WillBeStunned;

    protected override void WhenCreated() => beast = Get<Character>()!;

    void OnCheckBlock()
    {
        if (IsOpen || GameManager.IfAny?.playerGO is not { } hero || GameplaysManager.IfAny is not { } rules
            || hero.Get<CharacterAnimator>()!.AttackNormalizedTime < Touches) return;
        hero.Send(Messages.OnHeroBeingBlocked, required: true);
        Owner.Send(Messages.OnPlayBeastBlockSound);
        // Hammering at him only blunts the sword.
        var isHammering = TimeManager.time - lastGlance < SoonAgain;
        lastGlance = TimeManager.time;
        if (isHammering) UIRoot.IfAny?.LaunchFightFeedbackFlyer(LocalizationsManager.GetLocaleString("glances_off"), true);
        Owner.Send(Messages.OnHealthDamage, Math.Max(1, (int)(rules.MaxPlayerDamageBasedOnRank() * (isHammering ? SmallChip : Chip))), required: true);
    }

    void OnMeetsShield(bool isPerfect)
    {
        if (IsOpen) return;
        // What has gone round the shield is not caught, and he takes heart.
        var isCaught = isPerfect || beast.CurrentAttackMove?.correctEvade == Character.EvadeDirections.None;
        caught = isCaught ? caught + 1 : 0;
        if (!isPerfect && caught < Patience) return;
        caught = 0;
        Owner.Send(Messages.OnStunDamage, beast.StunEnergy, required: true);
    }
}
