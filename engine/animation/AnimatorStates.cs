using System.Collections;

namespace Engine;

/// <summary>
/// The states of a figure by name; it begins in the first one. Figures may share one table.
/// <code>States = { ["Pla_idle"] = Human.Idle, ["Pla_run"] = new(Human.Run) { Speed = 1.2f } }</code>
/// </summary>
public sealed class AnimatorStates : IEnumerable<AnimatorState>
{
    readonly Dictionary<int, AnimatorState> byId = [];
    readonly List<AnimatorState> inOrder = [];
    readonly HashSet<int> missed = [];

    public AnimatorState this[string name]
    {
        set
        {
            (value.Name, value.Id) = (name, new StateId(name).Number);
            if (!byId.TryAdd(value.Id, value)) throw new ArgumentException($"There are two states \"{name}\".");
            inOrder.Add(value);
        }
    }

    internal AnimatorState? First => inOrder.Count > 0 ? inOrder[0] : null;

    /// <summary>The state, or nothing and one line in the log the first time it is missed.</summary>
    internal AnimatorState? Find(StateId id, Component askedBy)
    {
        if (byId.TryGetValue(id.Number, out var state)) return state;
        if (missed.Add(id.Number)) Log.Error($"{askedBy} has no state \"{id}\".");
        return null;
    }

    public IEnumerator<AnimatorState> GetEnumerator() => inOrder.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
