using Engine;

namespace Content;

/// <summary>Teaches a body its moves.</summary>
public static class MoveStates
{
    /// <summary>Moves may share a state, but only with the same clip in it.</summary>
    public static AnimatorStates With(this AnimatorStates states, IEnumerable<Move> moves)
    {
        foreach (var (state, clip) in moves.SelectMany(static move => move.AndItsAnswers).SelectMany(static move => move.Clips).Distinct())
            if (!states.Has(state)) states[state] = clip;
            else throw new ArgumentException($"Two moves need a state \"{state}\" each. Give one of them a Name of its own.");
        foreach (var tug in moves.OfType<Tug>().Distinct()) states[tug.Name] = tug.State;
        return states;
    }
}
