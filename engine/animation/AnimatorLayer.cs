namespace Engine;

/// <summary>One line of movements of an animator: a state plays, another may fade in over it.</summary>
public sealed class AnimatorLayer
{
    readonly Animator animator;
    Playhead current, next;
    float faded, fadeLength;
    bool isFrozen;
    int changes;
    Pose? shown, from;

    internal AnimatorLayer(Animator animator) => this.animator = animator;

    /// <summary>How much of it shows, from 0 to 1.</summary>
    public float Weight { get; set; } = 1;

    /// <summary>Until a fade is over, the state that fades out.</summary>
    public Playing Current => new(current);
    /// <summary>The state that fades in, if one does.</summary>
    public Playing Next => new(next);
    public bool IsFading => next.State != null;

    /// <summary>Switches at once. Without a time, a state that plays already goes on where it is.</summary>
    /// <param name="at">0 for the start of the clip, 1 for its end.</param>
    public void Play(StateId state, float? at = null)
    {
        if (animator.States.Find(state, animator) is { } found) Play(found, at);
    }

    /// <summary>Fades to a state.</summary>
    /// <param name="part">How long it takes, as a part of the new state's length.</param>
    public void CrossFade(StateId state, float part, float at = 0)
    {
        if (animator.States.Find(state, animator) is { } found)
            Fade(found, Math.Min(part, 1) * found.Length / MathF.Max(found.Speed, 0.001f), at);
    }

    /// <summary>Fades to a state in some seconds.</summary>
    public void CrossFadeFor(StateId state, float seconds, float at = 0)
    {
        if (animator.States.Find(state, animator) is { } found) Fade(found, seconds, at);
    }

    internal void Play(AnimatorState state, float? at)
    {
        if (at != null || (current.State != state && next.State != state)) current = new(state, at ?? 0);
        else if (current.State != state) current = next;
        (next, isFrozen) = (default, false);
        changes++;
    }

    void Fade(AnimatorState to, float seconds, float at)
    {
        if (seconds <= 0 || current.State == null)
        {
            Play(to, at);
            return;
        }
        if (to.After.Count > 0 && to.After.TryGetValue((next.State ?? current.State).Name, out var between)
            && animator.States.Find(between, animator) is { } first)
            to = first;
        // A fade that is overtaken leaves the pose it had reached, and that pose fades.
        if (IsFading && shown != null)
        {
            isFrozen = true;
            from!.CopyFrom(shown);
        }
        (next, faded, fadeLength) = (new(to, at), 0, seconds);
        changes++;
    }

    internal void Advance(float seconds)
    {
        if (current.State == null) return;
        var before = changes;
        Advance(ref current, seconds);
        if (!IsFading || changes != before) return;
        Advance(ref next, seconds);
        if (changes != before || (faded += seconds) < fadeLength) return;
        (current, next, isFrozen) = (next, default, false);
    }

    void Advance(ref Playhead head, float seconds)
    {
        head.Progress += seconds * head.State!.Speed / head.State.Length;
        // Who hears a cue may play another state; this one is over then.
        var before = changes;
        while (changes == before && head.TakeCue() is { } cue) cue.Send(animator.Owner);
    }

    /// <summary>Follows what the current state says about the next one.</summary>
    internal void FollowOn()
    {
        if (IsFading || current.State is not { } state) return;
        foreach (var (flag, follower) in state.On)
            if (animator.IsSet(flag))
            {
                FollowWith(follower);
                return;
            }
        if (state.Then != null && current.Progress >= 1) FollowWith(state.Then);
    }

    void FollowWith(string state)
    {
        if (animator.States.Find(state, animator) is { } found) Fade(found, found.FadeIn, 0);
    }

    /// <summary>The pose of this moment, or nothing if no state plays.</summary>
    internal Pose? Evaluate(Skeleton skeleton)
    {
        if (current.State == null) return null;
        if (shown?.Turns.Length != skeleton.Bones.Length) (shown, from) = (new(skeleton.Bones.Length), new(skeleton.Bones.Length));
        if (isFrozen) shown.CopyFrom(from!);
        else current.Read(skeleton, animator, shown);
        if (IsFading)
        {
            next.Read(skeleton, animator, skeleton.SpareNext);
            shown.Mix(skeleton.SpareNext, Ease.InOut.Apply(Math.Clamp(faded / fadeLength, 0, 1)));
        }
        return shown;
    }
}
