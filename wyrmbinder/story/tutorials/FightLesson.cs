using Engine;
using static Wyrmbinder.Character;

namespace Wyrmbinder;

/// <summary>
/// Beside a <see cref="BattleData"/>, it makes that duel the one in which shield, evade, blow and charge are taught. The blows
/// to practise on are taken from the beast's own, and afterwards it fights as it would have.
/// </summary>
public sealed class FightLesson : Component
{
    const string Shield = "UseShield_Tutorial", Evade = "Evade_Tutorial";

    static FightLesson? current;

    static FightLesson() => Scenes.Ended += static () => current = null;

    MoveSequence[]? usualMoves;

    /// <summary>The present duel is one that teaches, and the player has yet to learn.</summary>
    public static bool IsDue => current.IsAlive() && TutorialsManager.TutorialsEnabled && !TutorialsManager.Instance.HasWatched(Shield);

    protected override void WhenDisabled() => Leave();

    void OnInitBattle(BattleData battle)
    {
        current = this;
        if (battle.slices is not [var first, ..]) return;
        first.MoveSequences = usualMoves ??= first.MoveSequences;
        if (!IsDue) return;

        var blows = battle.slices.SelectMany(static slice => slice.MoveSequences).SelectMany(static sequence => sequence.moves)
            .Select(static item => item.move).OfType<AttackMoveData>()
            .Where(static blow => blow is { attackReturnAnim: not "", isSecondPartOfCombo: false }).ToArray();
        if (Drill(blows, EvadeDirections.None) is { } toBlock) first.MoveSequences = toBlock;
        (TutorialsManager.Instance.Template(Shield) as UIUseShieldTutorial)?.forcedMoveSequence =
            Drill(blows, EvadeDirections.Left, EvadeDirections.Right, EvadeDirections.LeftOrRight);
        (TutorialsManager.Instance.Template(Evade) as UIEvadeTutorial)?.forcedMoveSequence = usualMoves;
    }

    void OnGameplayChanged(GameplaysManager.GameplayTypes mode)
    {
        if (mode == GameplaysManager.GameplayTypes.OpenWorld) Leave();
    }

    void Leave()
    {
        if (current == this) current = null;
    }

    /// <summary>One single blow for each of these answers, as far as the beast has one.</summary>
    static MoveSequence[]? Drill(AttackMoveData[] blows, params EvadeDirections[] answers)
    {
        MoveSequence[] drill = [.. answers
            .Select(answer => blows.FirstOrDefault(blow => blow.correctEvade == answer)).OfType<AttackMoveData>()
            .Select(static blow => new MoveSequence { { 0, blow } })];
        return drill.Length > 0 ? drill : null;
    }
}
