namespace Engine;

/// <summary>A state that plays, and how far it is.</summary>
public readonly struct Playing
{
    readonly AnimatorState? state;

    internal Playing(Playhead head) => (state, Time) = (head.State, (float)head.Time);

    public string Name => state?.Name ?? "";
    /// <summary>The number that stands for the state, 0 if there is none.</summary>
    public int Id => state?.Id ?? 0;
    /// <summary>0 at the start and 1 at the end of one play; it goes on above 1 while the clip loops or holds its last pose.</summary>
    public float Time { get; }
    public bool Loops => state is { Loops: true };

    public bool Is(StateId id) => state != null && Id == id.Number;
}

struct Playhead
{
    public AnimatorState? State;
    public double Time;
    int cuesSent;

    public Playhead(AnimatorState state, float at)
    {
        (State, Time) = (state, at);
        while (CueAfter(cuesSent) is { } due && due < at) cuesSent++;
    }

    /// <summary>The next cue that the time has passed. Each comes once a loop, none is lost in a long frame.</summary>
    public Cue? TakeCue()
    {
        if (CueAfter(cuesSent) is not { } due || due > Time) return null;
        var cues = State!.Clips[0].Cues;
        return cues[cuesSent++ % cues.Count];
    }

    readonly double? CueAfter(int sent)
    {
        var cues = State!.Clips[0].Cues;
        if (cues.Count == 0 || (sent >= cues.Count && !State.Loops)) return null;
        return sent / cues.Count + Math.Min(1, cues[sent % cues.Count].At / State.Length);
    }

    public readonly void Read(Skeleton skeleton, Animator animator, Pose into)
    {
        var clips = State!.Clips;
        var part = (float)(State.Loops ? Time % 1 : Math.Min(Time, 1));
        if (clips.Length == 1)
        {
            skeleton.Bake(clips[0]).Read(part, into);
            return;
        }
        var blend = Math.Clamp(animator.Number(State.Blend!), 0, 1) * (clips.Length - 1);
        var first = Math.Min((int)blend, clips.Length - 2);
        skeleton.Bake(clips[first]).Read(part, into);
        skeleton.Bake(clips[first + 1]).Read(part, skeleton.Spare);
        into.Mix(skeleton.Spare, blend - first);
    }
}
