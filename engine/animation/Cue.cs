using System.Collections;

namespace Engine;

/// <summary>
/// A message that a clip sends when it passes a moment. It goes to the nearest object, from the animated one upwards, that
/// has a handler for it: a fighter hears it although its body is a child.
/// </summary>
public sealed record Cue(float At, string Message, object? Value = null)
{
    internal void Send(SceneObject from)
    {
        if (Listener(from) is not { } listener) return;
        if (Value == null) listener.SendNamed(Message);
        else listener.SendNamed(Message, Value);
    }

    internal SceneObject? Listener(SceneObject from)
    {
        var at = from;
        while (at != null && !at.Hears(Message)) at = at.Parent;
        return at;
    }
}

/// <summary>The cues of a clip, by time.</summary>
public sealed class CueList : IEnumerable<Cue>
{
    readonly List<Cue> cues = [];

    public void Add(Cue cue)
    {
        var place = cues.Count;
        while (place > 0 && cues[place - 1].At > cue.At) place--;
        cues.Insert(place, cue);
    }

    /// <summary>How many cues come before a time, counted in lengths of the clip.</summary>
    internal int CountBefore(double time, float length, bool loops)
    {
        var count = 0;
        while (DueAt(count, length, loops) < time) count++;
        return count;
    }

    /// <summary>The next cue that the time has reached. Each comes once a lap, and none is lost in a long frame.</summary>
    internal Cue? Take(ref int taken, double time, float length, bool loops) =>
        DueAt(taken, length, loops) <= time ? cues[taken++ % cues.Count] : null;

    double DueAt(int index, float length, bool loops) =>
        cues.Count == 0 || (!loops && index >= cues.Count) ? double.PositiveInfinity
        : index / cues.Count + Math.Min(1, cues[index % cues.Count].At / length);

    public IEnumerator<Cue> GetEnumerator() => cues.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
