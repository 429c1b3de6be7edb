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
    readonly HashSet<string> said = [];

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

    /// <summary>Says once what can't work: wrong names that the compiler does not see.</summary>
    internal void Check(Component animator, Skeleton? skeleton)
    {
        foreach (var state in inOrder)
        {
            if (state.LacksClip) Say($"The state \"{state.Name}\" has no clip. Are the clips' static fields written above the table?");
            foreach (var follower in state.On.Values.Append(state.Then))
                if (follower != null && !byId.ContainsKey(new StateId(follower).Number)) Say($"After \"{state.Name}\" comes \"{follower}\", but there is no such state.");
            foreach (var clip in state.Clips)
            {
                foreach (var bone in clip.Bones)
                    if (skeleton?.IndexOf(bone) < 0) Say($"The clip \"{clip.Name}\" moves a bone \"{bone}\" that the model lacks.");
                foreach (var cue in clip.Cues)
                    if (cue.Listener(animator.Owner) == null) Say($"Nobody hears \"{cue.Message}\" of the clip \"{clip.Name}\".");
            }
        }

        void Say(string problem)
        {
            if (said.Add(problem)) Log.Warn($"{animator}: {problem}");
        }
    }

    public IEnumerator<AnimatorState> GetEnumerator() => inOrder.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
