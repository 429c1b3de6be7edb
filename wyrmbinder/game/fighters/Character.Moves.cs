/*
 * Holds the move a fighter is at and turns it into the message that starts its animation. A move
 * is first stored in CurrentMove, then OnStartNewMove is sent, whose handler reads it back;
 * Perform does both, while the beast's schedule stores the move and its fight logic sends the
 * message later. What the body is really doing is asked of charAnimator, so a remembered move says
 * nothing about whether its animation still runs.
 */
using Engine;
using static Wyrmbinder.MoveData;

namespace Wyrmbinder;

// What a fighter does.
public sealed partial class Character
{
    /// <summary>A side that is dodged to, or that a blow reaches.</summary>
    public enum EvadeDirections { Left, Right, Center, LeftOrRight, None }

    MoveData? currentMove;

    /// <summary>What he does now. The last move of each kind is remembered beside it, until there is no move at all.</summary>
    public MoveData? CurrentMove
    {
        get => currentMove;
        // A guard leaves CurrentAttackMove in place, and BeastSchedule relies on that: after an
        // inserted guard it still asks whether the last blow was the second part of a combo. A
        // move of an unknown kind is logged, yet stays the current one.
        set
        {
            currentMove = value;
            switch (value)
            {
                case null: (CurrentAttackMove, CurrentDefenseMove, CurrentSpecialMove) = (null, null, null); break;
                case AttackMoveData attack: CurrentAttackMove = attack; break;
                case DefenseMoveData defense: CurrentDefenseMove = defense; break;
                case SpecialMoveData special: CurrentSpecialMove = special; break;
                default: Log.Error($"{this} can't do {value} ({value.GetType().Name}): it is no move of its own."); break;
            }
        }
    }

    public AttackMoveData? CurrentAttackMove { get; private set; }
    public DefenseMoveData? CurrentDefenseMove { get; private set; }
    public SpecialMoveData? CurrentSpecialMove { get; private set; }
    /// <summary>What jaws or arms do while the body swims.</summary>
    public SpecialMoveData? CurrentLayerOneSpecialMove { get; set; }
    public HitData? CurrentHitData { get; set; }
    public GenericAnimData? CurrentIdleData { get => idleData; set => idleData = value; }

    /// <summary>The blow follows so closely on another that it begins in its swing.</summary>
    public bool LastAttackIsCombo { get; set; }

    /// <summary>
    /// Comes from the last defense remembered, so it keeps its value after the dodge is over and
    /// during later blows. Ask IsEvading as well to learn whether he is dodging now.
    /// </summary>
    public EvadeDirections EvadingDir => CurrentDefenseMove?.evadeDir ?? EvadeDirections.None;

    public bool IsAttacking => IsAttackingReady || IsAttackingReturn;
    /// <summary>
    /// Wind-up and swing, but not the drawing back, which only IsAttacking includes.
    /// </summary>
    public bool IsAttackingReady => IsAttackingOnly || IsAttackingCharge;
    public bool IsAttackingOnly => charAnimator.IsAttackAnim;
    public bool IsAttackingCharge => charAnimator.IsAttackChargeAnim;
    public bool IsAttackingReturn => charAnimator.IsAttackReturnAnim;
    public bool IsEvading => charAnimator.IsEvadeAnim;
    public bool IsEvadingMax => charAnimator.IsEvadeAnimAroundMax;
    public bool IsEvadingStrict => charAnimator.IsEvadingStrict;
    public bool IsHitDuringEvading => charAnimator.IsHitDuringEvading;
    public bool IsHitStart => charAnimator.IsHitStart;
    public bool IsHitHeavy => charAnimator.IsHitHeavy;
    public bool IsBlocking => charAnimator.IsBlockingAnim;
    public bool IsBlockingLoop => charAnimator.IsBlockingLoop;
    public bool IsBeingBlocked => charAnimator.IsBeingBlockedAnim;
    public bool IsIdle => charAnimator.IsIdle;
    public bool IsNearIdle(float toleranceForEvadeEnd) => charAnimator.IsNearIdle(toleranceForEvadeEnd);

    /// <summary>Begins a move, whatever he is at.</summary>
    public void Perform(MoveData? move)
    {
        // Null leaves the present move alone, whereas setting CurrentMove to null forgets the
        // remembered ones too.
        if (move == null) return;
        CurrentMove = move;
        Owner.Send(Messages.OnStartNewMove, required: true);
    }

    /// <summary>Begins the move that was set just before.</summary>
    void OnStartNewMove()
    {
        if (currentMove is not { } move) return;
        // A blow with a charge animation starts with that, and one without goes straight to the
        // swing. Move types not named here start as the first special.
        Owner.Send(move.moveType switch
        {
            MoveTypes.Attack => move is AttackMoveData { chargeAnim: not "" } ? Messages.OnStartChargeAnim : Messages.OnStartAttackAnim,
            MoveTypes.Block => Messages.OnStartBlockAnim,
            MoveTypes.Evade => Messages.OnStartEvadeAnim,
            MoveTypes.SpecialTwo => Messages.OnSpecialTwo,
            MoveTypes.SpecialThree => Messages.OnSpecialThree,
            _ => Messages.OnSpecialOne,
        }, required: true);
        move.PlaySounds();
        // Minions stay silent here, so the battle hears only of the moves of its main beast.
        if (IsBeast && !IsMinion) currentBattleData.OrNone()?.Owner.Send(Messages.OnNotifyBeastNewMove, move);
    }

    void OnStopBlockingChar() => Owner.Send(Messages.OnStartBlockReturnAnim, required: true);
    void OnStopEvading() => Owner.Send(Messages.OnStartEvadeReturnAnim, required: true);

    void OnHit(HitData hit)
    {
        // Stored before the message goes out, so that whoever handles the start of the hit finds
        // this hit and not the one before.
        CurrentHitData = hit;
        Owner.Send(hit.hitDirection == PlayerFightLogic.HitDirections.BlockHit ? Messages.OnBlockHitStart : Messages.OnHitStart,
            required: true);
    }
}
