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

struct Playhead(AnimatorState state, float at)
{
    public readonly AnimatorState? State = state;
    public double Time = at;
    int cuesTaken = state.Clips[0].Cues.CountBefore(at, state.Length, state.Loops);

    public Cue? TakeCue() => State!.Clips[0].Cues.Take(ref cuesTaken, Time, State.Length, State.Loops);

    public readonly void Read(Skeleton skeleton, Animator animator, Pose into)
    {
        var clips = State!.Clips;
        var part = (float)(State.Loops ? Time % 1 : Math.Min(Time, 1));
        if (clips.Length == 1)
        {
            skeleton.Bake(clips[0]).Read(part, into);
            return;
        }
        var blend = Math.Clamp(animator.Number(State.Blend), 0, 1) * (clips.Length - 1);
        var first = Math.Min((int)blend, clips.Length - 2);
        skeleton.Bake(clips[first]).Read(part, into);
        skeleton.Bake(clips[first + 1]).Read(part, skeleton.Spare);
        into.Mix(skeleton.Spare, blend - first);
    }
}
