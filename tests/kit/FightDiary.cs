using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What a beast does in a fight, move by move, and what it takes meanwhile.</summary>
sealed class FightDiary : Component
{
    readonly List<MoveData> moves = [];
    MoveData[] scheduled = [];
    PlayerFightLogic hero = null!;
    Character beast = null!;
    Warnings warnings = null!;
    string[] repertoire = [];

    /// <summary>The share of its blows that it has shown. From the left or from the right, a blow is the same.</summary>
    public double Shown => repertoire.Intersect(OwnBlows).Count() / (double)repertoire.Length;

    /// <summary>The share of the hero's blows that it took while it threatened him.</summary>
    public double Stolen => stolen / (double)Math.Max(taken, 1);
    int taken, stolen;

    /// <summary>How often the hero drew back for a heavy blow while it stood idle.</summary>
    public int DrawnBack { get; private set; }
    /// <summary>So many of those landed.</summary>
    public int Landed { get; private set; }
    /// <summary>So often it raised a guard out of turn while he held one.</summary>
    public int Foreseen { get; private set; }
    bool wasHolding, aimsAtIdle, hasReeled;

    IEnumerable<string> OwnBlows => moves.Where((_, i) => !PaysBack(i)).Select(KindOf);

    protected internal override void WhenCreated()
    {
        (beast, warnings) = (Get<Character>()!, Get<Warnings>()!);
        hero = GameManager.Instance.playerGO.Get<PlayerFightLogic>()!;
        scheduled = [.. beast.CurrentBattleData!.slices.SelectMany(static slice => slice.MoveSequences).SelectMany(static sequence => sequence.moves)
            .Select(static item => item.move)];
        repertoire = [.. scheduled.OfType<AttackMoveData>().Select(KindOf).Distinct()];
    }

    public override string ToString() => string.Join(" ", moves.Select((move, i) => move is DefenseMoveData ? "guard" : PaysBack(i) ? $"({move})" : $"{move}"));

    static string KindOf(MoveData move) => move.name.Replace("Mirrored", "", StringComparison.Ordinal);

    bool PaysBack(int i) => i > 0 && moves[i - 1] is DefenseMoveData { counterMoveData: { } counter } && counter == moves[i];

    protected internal override void EachFrame()
    {
        if (hero.IsHoldingAttack && !wasHolding && (aimsAtIdle = beast.IsIdle)) DrawnBack++;
        wasHolding = hero.IsHoldingAttack;
    }

    void OnStartNewMove()
    {
        if (beast.CurrentMove is not { } move) return;
        moves.Add(move);
        if (move is DefenseMoveData && wasHolding && !hasReeled && !scheduled.Contains(move)) Foreseen++;
        hasReeled = false;
    }

    void OnEndStunned() => hasReeled = true;

    void OnBeastHit(BeastFightLogic.MsgInfo hit)
    {
        if (hit.PowerChargeLevel > 0 && aimsAtIdle)
        {
            aimsAtIdle = false;
            Landed++;
        }
        taken++;
        if (warnings.Glows && !beast.WillBeStunned) stolen++;
    }
}
