using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// He takes only so many blows in a quick row, and sees one coming that is drawn back: then his guard goes up, unless he is
/// striking or reels. With a guard that counters, that is the end of those who strike without looking.
/// </summary>
public sealed class Temper : Component
{
    const float InARow = 0.7f;
    /// <summary>Longer than anybody can hold a blow.</summary>
    const float Patience = 3.2f;

    const float StrikesBackIn = 0.35f;

    public int Takes;
    /// <summary>He takes them in turn.</summary>
    public DefenseMoveData[] Guards = [], PatientGuards = [];

    BeastFightLogic logic = null!;
    Character beast = null!;
    int taken, raised;
    float lastBlow = -1;
    bool isGuarding;

    public static Temper Of(Guard guard, int takes) => new()
    {
        Takes = takes, Guards = [.. guard.Each], PatientGuards = [.. guard.Each.Select(static one => one with { Lasts = Patience })],
    };

    bool CanGuard => logic.Enabled && beast is ({ IsIdle: true } or { IsAttackingReturn: true }) and { IsStunned: false, WillBeStunned: false }
        && TutorialsManager.IfAny?.InTutorial != true;

    protected override void WhenCreated() => (logic, beast) = (Get<BeastFightLogic>()!, Get<Character>()!);

    // Who has blocked strikes back before anybody can begin another row.
    void OnBlockReturnFinished() => Owner.Send(Messages.OnAnticipateNextAttack, TimeManager.time + StrikesBackIn, required: true);

    protected override void EachFrame()
    {
        if (beast.IsBlocking && !isGuarding) TakeTheNextGuard();
        isGuarding = beast.IsBlocking;
        if (!CanGuard || GameManager.IfAny?.playerGO?.Get<PlayerFightLogic>() is not { IsHoldingAttack: true }) return;
        logic.ForceBlockSimple();
        beast.CurrentMove = PatientGuards[raised % PatientGuards.Length];
    }

    // What he pays back with comes from the other side next time.
    void TakeTheNextGuard()
    {
        raised++;
        if (logic.blockMoveData is DefenseMoveData { counterMoveData: not null }) logic.blockMoveData = Guards[raised % Guards.Length];
    }

    void OnBeastHit()
    {
        taken = TimeManager.time - lastBlow < InARow ? taken + 1 : 1;
        lastBlow = TimeManager.time;
        if (taken < Takes || !CanGuard) return;
        taken = 0;
        logic.ForceBlockSimple();
    }
}
