/*
 * Keeps a layer's progress, counted in plays of the state, takes cues from the first clip only,
 * and reads the pose from one clip or from two neighbours mixed.
 */
namespace Engine;

/// <summary>Where a layer is in a state.</summary>
struct Playhead(AnimatorState state, float at)
{
    public readonly AnimatorState? State = state;
    public double Progress = at;
    int cuesTaken = state.Clips[0].Cues.CountBefore(at, state.Length, state.Loops);

    public Cue? TakeCue() => State!.Clips[0].Cues.Take(ref cuesTaken, Progress, State.Length, State.Loops);

    public readonly void Read(Skeleton skeleton, Animator animator, Pose into)
    {
        var clips = State!.Clips;
        var part = (float)(State.Loops ? Progress % 1 : Math.Min(Progress, 1));
        if (clips.Length == 1)
        {
            skeleton.Bake(clips[0]).Read(part, into);
            return;
        }
        // With three clips and a number of 0.75, blend is 1.5: clips 1 and 2 mix by half. At 1,
        // first stays 1 and the share is 1.
        var blend = Math.Clamp(animator.Number(State.Blend), 0, 1) * (clips.Length - 1);
        var first = Math.Min((int)blend, clips.Length - 2);
        skeleton.Bake(clips[first]).Read(part, into);
        skeleton.Bake(clips[first + 1]).Read(part, skeleton.Spare);
        into.Mix(skeleton.Spare, blend - first);
    }
}
