using System.Numerics;

namespace Engine;

/// <summary>
/// Plays one sound at a time: the same everywhere, or from the place of its object if it has a <see cref="MaxDistance"/>.
/// It falls silent when its object is switched off.
/// </summary>
public sealed class AudioSource : Component
{
    // What is heard must not change how the game goes, so this is chance of its own.
    static Random whim = new(1);

    readonly Voice voice = new();
    // Where the next play begins, in seconds.
    float start;
    // Of this play, beside what was asked for.
    float livelyVolume = 1, livelyPitch = 1;

    static AudioSource() => Game.Forgotten += static () => whim = new(1);

    /// <summary>A change stops the source.</summary>
    public SoundName? Clip
    {
        get;
        set
        {
            if (field == value) return;
            Stop();
            field = value;
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Volume { get; set { field = Within(value, 0, 1); Tune(); } } = 1;

    /// <summary>2 is an octave higher and twice as fast.</summary>
    public float Pitch { get; set { field = Within(value, 0, 4); Tune(); } } = 1;

    /// <summary>From -1, left, to 1, right.</summary>
    public float Pan { get; set { field = Within(value, -1, 1); Tune(); } }

    public bool Loop { get; set { field = value; Tune(); } }

    /// <summary>Unheard, but time goes on for it.</summary>
    public bool Mute { get; set { field = value; Tune(); } }

    /// <summary>Plays whenever the object is switched on.</summary>
    public bool PlaysWhenEnabled { get; set; }

    /// <summary>How near is near enough for the full volume, in metres.</summary>
    public float MinDistance { get; set; } = 1;

    /// <summary>Where it can't be heard any more; between the two it fades evenly. 0 for a sound without a place.</summary>
    public float MaxDistance { get; set; }

    public bool IsPlaying => voice.IsPlaying;

    /// <summary>In seconds. It can be set while playing, or before.</summary>
    public float Position
    {
        get => IsPlaying ? (float)(voice.Position / Sound.Rate) : start;
        set
        {
            start = Within(value, 0, Clip?.Length ?? 0);
            if (IsPlaying) Begin(0);
        }
    }

    /// <summary>Plays from the position that was set, or where it was paused, or from the start.</summary>
    public void Play() => PlayDelayed(0);

    /// <summary>Counts as playing from now on, and is heard after so many seconds.</summary>
    public void PlayDelayed(float seconds)
    {
        if (IsDestroyed || !Enabled || !Owner.IsActive) return;
        if (start == 0) BeginOtherwise();
        Begin(seconds);
        start = 0;
    }

    public void Pause()
    {
        if (!IsPlaying) return;
        start = Position;
        Speaker.Mixer.Stop(voice);
    }

    public void Stop()
    {
        start = 0;
        if (IsPlaying) Speaker.Mixer.Stop(voice);
    }

    // Up to a semitone higher or lower, and up to 2 dB softer.
    void BeginOtherwise()
    {
        var varies = Clip is { Varies: true } && !Loop;
        (livelyVolume, livelyPitch) = varies ? (1 - 0.2f * whim.NextSingle(), MathF.Pow(2, (whim.NextSingle() - 0.5f) / 6)) : (1, 1);
        if (Clip?.Beginnings is { Count: > 0 } beginnings) start = beginnings[whim.Next(beginnings.Count)];
    }

    void Begin(float after)
    {
        if (Clip == null || Sounds.Get(Clip.Name) is not { } sound) return;
        voice.Name = Clip.Name;
        TuneVoice();
        Speaker.Mixer.Play(voice, sound, (double)start * Sound.Rate, (int)(MathF.Max(after, 0) * Sound.Rate));
    }

    protected internal override void WhenEnabled()
    {
        if (PlaysWhenEnabled) Play();
    }

    protected internal override void WhenDisabled() => Stop();

    protected internal override void EachFrameLast()
    {
        if (!IsPlaying) return;
        // A position set during play also holds for a play in the same frame, but no longer.
        start = 0;
        if (MaxDistance > 0) TuneVoice();
    }

    void Tune()
    {
        if (IsPlaying) TuneVoice();
    }

    void TuneVoice()
    {
        var (volume, pan) = (Mute ? 0 : Volume * livelyVolume, Pan);
        if (MaxDistance > 0 && Listener.Current is { } listener)
        {
            var way = Owner.Position - listener.Owner.Position;
            var distance = way.Length();
            volume *= Within((MaxDistance - distance) / MathF.Max(MaxDistance - MinDistance, 0.001f), 0, 1);
            // Never quite in one ear alone, and in the middle when it is right here.
            pan = Within(pan + 0.7f * Vector3.Dot(way, listener.Owner.Right) / MathF.Max(distance, MinDistance), -1, 1);
        }
        // As loud on the way from one side to the other as in the middle.
        (voice.Left, voice.Right) = (volume * MathF.Sqrt(1 - pan), volume * MathF.Sqrt(1 + pan));
        (voice.Speed, voice.Loops) = (Pitch * livelyPitch, Loop);
    }

    /// <summary>Clamps, and takes what is no number for the least.</summary>
    internal static float Within(float value, float least, float most) => value > least ? MathF.Min(value, most) : least;
}
