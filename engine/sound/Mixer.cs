namespace Engine;

/// <summary>Adds up all that plays. The game's thread and the device's thread meet here, and only here.</summary>
sealed class Mixer
{
    // What is cut off fades out within some 10 ms.
    const int Fade = 512;

    readonly Lock gate = new();
    readonly List<Voice> playing = [];
    readonly float[] cut = new float[Fade * 2], ending = new float[Fade * 2];
    int endingAt;
    float volume = 1;

    /// <summary>Of everything, from 0 to 1.</summary>
    public float Volume = 1;

    /// <summary>Takes down all that is mixed, for makers without a loudspeaker.</summary>
    public Recording? Recording;

    /// <summary>Fades everything out and stops its time, until it goes on from there.</summary>
    public volatile bool IsPaused;

    public void Play(Voice voice, Sound sound, double from, int after)
    {
        lock (gate)
        {
            FadeOut(voice);
            voice.Begin(sound, from, after);
            Recording?.Begins(voice);
            if (!playing.Contains(voice)) playing.Add(voice);
        }
    }

    public void Stop(Voice voice)
    {
        lock (gate)
        {
            FadeOut(voice);
            voice.IsPlaying = false;
        }
    }

    /// <summary>Fills the span with the next frames, left and right side by side.</summary>
    public void Mix(Span<float> into)
    {
        into.Clear();
        if (IsPaused && volume < 0.001f) return;
        lock (gate)
        {
            for (var i = playing.Count - 1; i >= 0; i--)
            {
                if (Recording == null) playing[i].Mix(into);
                else Recording.Mix(playing[i], into);
                ForgetIfDone(i);
            }
            for (var i = 0; i < into.Length; i++)
            {
                into[i] += ending[endingAt];
                ending[endingAt] = 0;
                endingAt = (endingAt + 1) % ending.Length;
            }
        }
        for (var i = 0; i < into.Length; i += 2)
        {
            volume += ((IsPaused ? 0 : Volume) - volume) / 256;
            into[i] *= volume;
            into[i + 1] *= volume;
        }
    }

    /// <summary>Lets time pass when nobody can hear.</summary>
    public void Skip(int frames)
    {
        lock (gate)
        {
            for (var i = playing.Count - 1; i >= 0; i--)
            {
                if (playing[i].IsPlaying) playing[i].Skip(frames);
                ForgetIfDone(i);
            }
            Array.Clear(ending);
        }
    }

    public void Clear()
    {
        lock (gate)
        {
            foreach (var voice in playing) voice.IsPlaying = false;
            playing.Clear();
            Array.Clear(ending);
            (volume, Volume, IsPaused, Recording) = (1, 1, false, null);
        }
    }

    void ForgetIfDone(int index)
    {
        if (playing[index].IsPlaying) return;
        playing[index] = playing[^1];
        playing.RemoveAt(playing.Count - 1);
    }

    // The next moments of a voice that is cut off are mixed ahead, so that the voice itself is free at once.
    void FadeOut(Voice voice)
    {
        if (!voice.IsPlaying) return;
        Array.Clear(cut);
        voice.Mix(cut);
        for (var i = 0; i < cut.Length; i++) ending[(endingAt + i) % ending.Length] += cut[i] * (1 - (float)i / cut.Length);
    }
}
