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

    public AnimatorState this[string name]
    {
        set
        {
            var state = value.Named(name);
            if (!byId.TryAdd(state.Id, state)) throw new ArgumentException($"There are two states \"{name}\".");
            inOrder.Add(state);
        }
    }

    /// <summary>A table of its own, for one figure that is to learn more.</summary>
    public AnimatorStates Copy()
    {
        var copy = new AnimatorStates();
        foreach (var state in inOrder) copy[state.Name] = state;
        return copy;
    }

    public bool Has(StateId state) => byId.ContainsKey(state.Number);

    /// <summary>Whoever waits for the end of such a state waits for ever.</summary>
    public bool Loops(StateId state) => byId.GetValueOrDefault(state.Number) is { Loops: true };

    internal AnimatorState? First => inOrder.Count > 0 ? inOrder[0] : null;

    /// <summary>The state, or nothing and one line in the log the first time it is missed.</summary>
    internal AnimatorState? Find(StateId id, Component askedBy)
    {
        if (byId.TryGetValue(id.Number, out var state)) return state;
        Complaints.Add(askedBy, this, $"there is no state \"{id}\"");
        return null;
    }

    /// <summary>Says once what can't work: wrong names that the compiler does not see.</summary>
    internal void Check(Component animator, Skeleton? skeleton)
    {
        foreach (var state in inOrder)
        {
            if (state.LacksClip) Say($"the state \"{state.Name}\" has no clip; static fields that hold clips belong above the table");
            foreach (var follower in state.On.Values.Concat(state.After.Values).Append(state.Then))
                if (follower != null && !Has(follower)) Say($"after \"{state.Name}\" comes \"{follower}\", but there is no such state");
            foreach (var clip in state.Clips)
            {
                foreach (var bone in clip.Bones)
                    if (skeleton?.IndexOf(bone) < 0) Say($"the clip \"{clip.Name}\" moves a bone \"{bone}\" that the model lacks");
                foreach (var cue in clip.Cues)
                    if (cue.Listener(animator.Owner) == null) Say($"nobody hears \"{cue.Message}\" of the clip \"{clip.Name}\"");
            }
        }

        void Say(string problem) => Complaints.Add(animator, this, problem);
    }

    public IEnumerator<AnimatorState> GetEnumerator() => inOrder.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
