namespace Engine;

/// <summary>
/// Plays clips on its object, one at a time. Its clock is that of the game; it stops while the object is inactive, and
/// begins anew afterwards. What the clips' cues say is heard here or further up: see <see cref="Cue"/>.
/// </summary>
public sealed class ClipPlayer : Component, IAnimated
{
    readonly List<PlayedClip> known = [];
    PlayedClip? playing;
    int changes;

    public ClipPlayer() { }
    public ClipPlayer(params ObjectClip[] clips) => Clips = [.. clips];

    public List<ObjectClip> Clips { get; set; } = [];

    /// <summary>The clip that is meant where no name is given. None means the first one.</summary>
    public ObjectClip? Clip { get; set; }

    /// <summary>Plays the clip from its start whenever the object is switched on.</summary>
    public bool StartsByItself { get; set; }

    public bool IsPlaying => playing != null;

    /// <summary>What plays, or would play.</summary>
    public PlayedClip? Current => playing ?? Chosen;

    /// <summary>Seconds that this takes.</summary>
    public float Length => Current?.Length ?? 0;

    /// <summary>A clip by its name.</summary>
    public PlayedClip this[string name]
    {
        get
        {
            foreach (var clip in known)
                if (clip.Clip.Name == name) return clip;
            foreach (var clip in Clips)
                if (clip.Name == name) return Find(clip);
            // A clip that does nothing stands in for an unknown one, so that this is said once and hurts nobody.
            Complaints.Add(this, this, $"there is no clip \"{name}\"");
            return Find(new(name, 0));
        }
    }

    /// <summary>
    /// Plays on from where the clip is, or from the start if it was over. On an inactive object it begins when that is switched on.
    /// </summary>
    public void Play()
    {
        if (Chosen is { } clip) Play(clip);
    }

    /// <inheritdoc cref="Play()"/>
    public void Play(string name) => Play(this[name]);

    void Play(PlayedClip clip)
    {
        changes++;
        if (playing != clip) playing?.Rewind();
        clip.Begin();
        playing = clip;
    }

    /// <summary>Ends the clip where it is; the next time it plays from its start.</summary>
    public void Stop()
    {
        changes++;
        playing?.Rewind();
        playing = null;
    }

    /// <summary>Sets all clips to their start. What plays goes on from there.</summary>
    public void Rewind()
    {
        foreach (var clip in known) clip.Rewind();
    }

    /// <summary>Shows what the current clip shows at its time, now and whether it plays or not.</summary>
    public void Sample() => Current?.Apply(Owner);

    protected internal override void WhenEnabled()
    {
        if (playing == null && StartsByItself)
        {
            Chosen?.Rewind();
            Play();
        }
        if (playing != null) Sample();
        Animation.Join(this);
    }

    protected internal override void WhenStarted()
    {
        foreach (var clip in Clips)
        {
            foreach (var problem in clip.ProblemsWith(Owner))
                Complaints.Add(this, clip, $"\"{clip.Name}\" can't move everything: {problem}");
            foreach (var cue in clip.Cues)
                if (cue.Listener(Owner) == null) Complaints.Add(this, clip, $"nobody hears \"{cue.Message}\" of \"{clip.Name}\"");
        }
    }

    protected internal override void WhenDisabled()
    {
        Stop();
        Animation.Leave(this);
    }

    void IAnimated.Advance(float seconds)
    {
        if (playing is not { } clip) return;
        // A clip is over before its last cues are heard, so that they can play it again.
        if (clip.Advance(seconds)) playing = null;
        var before = changes;
        while (changes == before && clip.TakeCue() is { } cue) cue.Send(Owner);
        (changes == before ? clip : playing)?.Apply(Owner);
    }

    PlayedClip? Chosen => Clip != null ? Find(Clip) : Clips.Count > 0 ? Find(Clips[0]) : null;

    PlayedClip Find(ObjectClip clip)
    {
        foreach (var one in known)
            if (one.Clip == clip) return one;
        known.Add(new(this, clip));
        return known[^1];
    }
}
