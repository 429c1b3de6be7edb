using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Blow after blow that finds no answer makes him bolder, and the next one harder. One answer in time sobers him.</summary>
public sealed class Scorn : Component
{
    /// <summary>So many blows in a row land on anybody.</summary>
    public int Forgives = 5;
    /// <summary>What each further one takes beside its own, as a share of it.</summary>
    public float Grows = 0.35f;
    /// <summary>What he pays back a blow at his guard with can hardly be answered. Does it count all the same?</summary>
    public bool CountsCounters;

    Character beast = null!;
    int unanswered;

    protected override void WhenCreated() => beast = Get<Character>()!;

    void OnHasHitPlayer()
    {
        if (!CountsCounters && beast.CurrentAttackMove == beast.CurrentDefenseMove?.counterMoveData) return;
        if (++unanswered == Forgives) UIRoot.IfAny?.LaunchFightFeedbackFlyer(LocalizationsManager.GetLocaleString("harder_and_harder"), true);
        if (unanswered <= Forgives) return;
        var more = Grows * (unanswered - Forgives) * Sting.Of(beast);
        GameManager.IfAny?.playerGO.Send(Messages.OnHealthDamage, (int)more, required: true);
    }

    // Only who steps aside or catches a blow wears him out.
    void OnStunDamage(float worn) => unanswered = 0;

    void OnMeetsShield(bool isPerfect)
    {
        if (isPerfect || beast.CurrentAttackMove?.correctEvade == Character.EvadeDirections.None) unanswered = 0;
    }

    // It meets the ground because the hero is no longer there.
    void PlayBeastGroundHit() => unanswered = 0;

    protected override void WhenEnabled() => unanswered = 0;
}
