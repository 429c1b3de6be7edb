using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;

namespace Content.Skae;

/// <summary>
/// Who throws fire or spears learns what becomes of them, as of a blow: they may hit him, find him gone, or meet his shield. What glows
/// amber goes round that.
/// </summary>
sealed class Tidings : Component
{
    /// <summary>Who raises his shield so shortly before it comes catches it all the same.</summary>
    const float JustInTime = 0.15f;

    /// <summary>It flies straight: who steps aside has answered it, even if it asked for the shield.</summary>
    public bool CanBeEvaded;

    float lastOpen;

    static Character? Hero => GameManager.IfAny?.playerGO.Get<Character>();

    protected override void EachFrame()
    {
        if (Hero?.IsBlocking != true) lastOpen = TimeManager.time;
    }

    protected override void WhenEntered(Collider other)
    {
        if (!other.Owner.Name.Contains("projectiles_collider") || Hero is not { IsDead: false } hero
            || GameplaysManager.IfAny is not { CurrentGameplayType: GameplayTypes.Fight, CurrentBattleData.mainBeastGO: { } beast }
            || beast.Get<Scorn>() == null || ThrownBy(beast.Get<Character>()!) is not { } blow || blow.name == FireMoves.PastHim.Name) return;
        var isAmber = blow.correctEvade != EvadeDirections.None;
        if ((isAmber || CanBeEvaded) && hero.IsEvading || !isAmber && hero.IsBlocking) beast.Send(Messages.OnStunDamage, 0f, required: true);
        else if (hero.IsBlocking)
        {
            beast.Send(Messages.OnMeetsShield, TimeManager.time - lastOpen < JustInTime);
            beast.Send(Messages.OnBeingBlocked, false, required: true);
        }
        else if (!hero.IsHitHeavy && !hero.IsHitDuringEvading) beast.Send(Messages.OnHasHitPlayer, required: true);
        // The ball itself no longer fells one whom her scorn has killed.
        if (hero.IsDead) hero.Owner.Send(Messages.OnStatusKillPlayer, required: true);
    }

    // Those at his side throw while he waits, or just begins.
    static AttackMoveData? ThrownBy(Character beast) =>
        beast is { IsAttacking: true, CurrentAttackMove: { throwTime: >= 0 } blow } && (blow.isSecondPartOfCombo || !beast.IsAttackingCharge) ? blow : null;
}
