using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>
/// He takes only so many blows in a quick row, and sees one coming that is drawn back: then his guard goes up, unless he is
/// striking or reels. With a guard that counters, that is the end of those who strike without looking. But he can do more than that:
/// he pays back only once, and next comes a blow of his own, whatever the other does.
/// </summary>
public sealed class Temper : Component
{
    const float InARow = 0.7f;
    /// <summary>Longer than anybody can hold a blow.</summary>
    const float Patience = 3.2f;

    const float StrikesBackIn = 0.35f;
    /// <summary>So many blows of his own lie between two guards against quick rows.</summary>
    const int Between = 2;

    public int Takes;
    /// <summary>He takes them in turn.</summary>
    public DefenseMoveData[] Guards = [], PatientGuards = [];
    /// <summary>Behind this one he only waits for his turn.</summary>
    public required DefenseMoveData Cover;

    BeastFightLogic logic = null!;
    Character beast = null!;
    PlayerFightLogic? hero;
    int taken, raised, struck;
    float lastBlow = -1;
    bool isGuarding, paysBack, hasPaidBack, hasBegun;

    static bool IsTeaching => TutorialsManager.IfAny?.InTutorial == true;

    public static Temper Of(Guard guard, int takes) => new()
    {
        Takes = takes, Guards = [.. guard.Each], PatientGuards = [.. guard.Each.Select(static one => one with { Lasts = Patience })],
        Cover = guard with { Counter = null },
    };

    protected override void WhenCreated()
    {
        (logic, beast) = (Get<BeastFightLogic>()!, Get<Character>()!);
        paysBack = logic.blockMoveData is DefenseMoveData { counterMoveData: not null };
    }

    void OnInitBattle() => hero = GameManager.Instance.playerGO.Need<PlayerFightLogic>();
    void OnSliceChanged() => (hasBegun, hasPaidBack) = (false, false);

    void OnStartNewMove()
    {
        if (beast.CurrentMove is not AttackMoveData blow) return;
        hasPaidBack = blow == beast.CurrentDefenseMove?.counterMoveData;
        if (!hasPaidBack) (hasBegun, struck) = (true, struck + 1);
        ChooseGuard();
    }

    void OnBlockReturnFinished() => StrikeBack();

    void OnAttackReturnFinished()
    {
        if (hasPaidBack) StrikeBack();
    }

    void OnBeingBlockedFinished() => OnAttackReturnFinished();

    protected override void EachFrame()
    {
        // What he pays back with comes from the other side next time.
        if (beast.IsBlocking && !isGuarding)
        {
            raised++;
            ChooseGuard();
        }
        isGuarding = beast.IsBlocking;
        if (hero is { IsHoldingAttack: true } && Answers(after: 1)) beast.CurrentMove = PatientGuards[raised % PatientGuards.Length];
    }

    void OnBeastHit()
    {
        taken = TimeManager.time - lastBlow < InARow ? taken + 1 : 1;
        lastBlow = TimeManager.time;
        if (taken >= Takes && Answers(after: Between)) taken = 0;
    }

    /// <summary>He has had enough. True if his guard goes up, which it does after so many blows of his own.</summary>
    bool Answers(int after)
    {
        if (!logic.Enabled || beast.IsStunned || beast.WillBeStunned || IsTeaching) return false;
        // In place of a blow that is still to come, a guard takes that from him. Only before the first one he can begin anew.
        var guards = (beast.IsAttackingReturn && struck >= after) || (beast.IsIdle && !hasBegun && !hasPaidBack);
        if (guards)
        {
            struck = 0;
            logic.ForceBlockSimple();
        }
        else if (beast.IsIdle) StrikeIn(0);
        return guards;
    }

    // Before anybody can begin another row.
    void StrikeBack()
    {
        if (!IsTeaching)
        {
            if (!hasBegun) logic.ForceNewSequence();
            // He was about to lure him into another guard.
            if (beast.CurrentMove is DefenseMoveData) Owner.Send(Messages.OnRestartBeastAttacking, required: true);
        }
        StrikeIn(StrikesBackIn);
    }

    void StrikeIn(float seconds) => Owner.Send(Messages.OnAnticipateNextAttack, TimeManager.time + seconds, required: true);

    void ChooseGuard()
    {
        if (paysBack) logic.blockMoveData = hasPaidBack ? Cover : Guards[raised % Guards.Length];
    }
}
