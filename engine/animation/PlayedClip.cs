namespace Engine;

/// <summary>A clip of a <see cref="ClipPlayer"/>: how far it is, and how it goes on.</summary>
public sealed class PlayedClip
{
    readonly ClipPlayer player;
    float time;
    int cuesTaken;
    bool wasSet, isOver;

    internal PlayedClip(ClipPlayer player, ObjectClip clip) => (this.player, Clip, Wrap) = (player, clip, clip.Wrap);

    public ObjectClip Clip { get; }
    public float Length => Clip.Length;
    public Wrap Wrap { get; set; }
    /// <summary>0 freezes it; it still counts as playing.</summary>
    public float Speed { get; set; } = 1;
    public bool IsPlaying => player.IsPlaying && player.Current == this;

    /// <summary>
    /// Seconds from the start. Who sets it each frame takes over the clip's clock; past the end, the clip ends as if it
    /// had got there by itself.
    /// </summary>
    public float Time
    {
        get => time;
        set
        {
            if (value < time) cuesTaken = Clip.Cues.CountBefore(value / Length, Length, Wrap == Wrap.Loop);
            (time, wasSet, isOver) = (value, true, false);
        }
    }

    /// <summary>0 at the start, 1 at the end, and above while it loops or holds.</summary>
    public float Progress { get => time / Length; set => Time = value * Length; }

    internal void Rewind() => (time, cuesTaken, wasSet, isOver) = (0, 0, false, false);

    internal void Begin()
    {
        if (isOver) Rewind();
    }

    /// <summary>Goes on. True if that was the end.</summary>
    internal bool Advance(float seconds)
    {
        if (!wasSet) time += seconds * Speed;
        wasSet = false;
        isOver = Wrap == Wrap.Once && time >= Length;
        return isOver;
    }

    internal Cue? TakeCue() => Clip.Cues.Take(ref cuesTaken, Progress, Length, Wrap == Wrap.Loop);

    internal void Apply(SceneObject to) => Clip.Apply(to, Wrap == Wrap.Loop ? time % Length : time, Length, Wrap == Wrap.Loop);
}
