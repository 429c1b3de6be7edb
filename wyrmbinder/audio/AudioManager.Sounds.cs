using Engine;

namespace Wyrmbinder;

// Sounds without a place in the world. They share a pool of sources; whoever finds it empty is not heard.
public abstract partial class AudioManager
{
    readonly record struct Fading(AudioSource Source, float PerSecond);

    readonly List<AudioSource> sources = [], ambients = [];
    readonly List<Fading> fadingSounds = [];
    readonly Dictionary<(string Name, int Number), string> variants = [];
    readonly Dictionary<string, int> lastPlays = [];
    int plays;

    /// <param name="playInPause">It is heard while the game is paused: for the interface.</param>
    public void PlaySound(string name, bool playInPause = false) => Play(name, playInPause: playInPause);
    public void PlaySound(string name, float volume, bool loop = false) => Play(name, volume, loop);
    /// <param name="pan">From -1, left, to 1, right.</param>
    public void PlaySound(string name, float volume, float pan) => Play(name, volume, pan: pan);
    public void PlaySoundWithPitch(string name, float volume, float pitch) => Play(name, volume, pitch: pitch);

    public void PlaySoundDelayed(string name, float delay) => PlaySoundDelayed(name, 1, false, delay);
    public void PlaySoundDelayed(string name, float volume, float delay) => PlaySoundDelayed(name, volume, false, delay);
    public void PlaySoundDelayed(string name, float volume, bool loop, float delay, float pan = 0)
    {
        if (delay <= 0) Play(name, volume, loop, pan);
        else if (SoundsEnabled) Start(PlayLater(name, volume, loop, delay, pan));
    }

    /// <summary>Plays one of several variants, whose names end with 0, 1, 2 and so on, but not the one that was heard last.</summary>
    public void PlaySoundRange(string name, int range, float volume = 1, bool loop = false, float pan = 0)
    {
        var draw = new Draw();
        for (var i = 0; i < range; i++) draw.Add(LastPlay(Variant(name, i)));
        Play(Variant(name, draw.Pick()), volume, loop, pan);
    }

    /// <summary>The number of the play in which a sound was heard last; 0 if it never was.</summary>
    public int LastPlay(string name) =>
        lastPlays.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(LastPart(name), out var play) ? play : 0;

    /// <summary>Plays a sound that dies away from its start.</summary>
    public void PlaySoundWithFade(string name, float fadeTime)
    {
        if (Play(name) is { } source) fadingSounds.Add(new(source, 1 / MathF.Max(fadeTime, 0.01f)));
    }

    /// <summary>Ends all sounds of a clip, by the clip's own name.</summary>
    public void StopSound(string name)
    {
        foreach (var source in sources)
            if (source.IsPlaying && source.Clip?.Name == name) source.Stop();
    }

    public void Play3DSound(AudioSource source)
    {
        if (!SoundsEnabled) return;
        source.Play();
        if (source.Clip != null) Remember(source.Clip);
        if (isPaused) Hold(source);
    }

    public void Play3DSound(AudioSource source, SoundName clip)
    {
        source.Clip = clip;
        Play3DSound(source);
    }

    /// <summary>Begins a loop of the surroundings, unless it can already be heard.</summary>
    public void PlayAmbientSound(string name, float volume)
    {
        if (!IsPlayingAmbient(name) && Play(name, volume, loop: true) is { } source) ambients.Add(source);
    }

    public bool IsPlayingAmbient(string name)
    {
        foreach (var source in ambients)
            if (source.Clip != null && LastPart(name).SequenceEqual(source.Clip.Name)) return true;
        return false;
    }

    public void StopAmbientSounds()
    {
        foreach (var source in ambients) source.Stop();
        ambients.Clear();
    }

    public void StopAllSources()
    {
        foreach (var source in sources) source.Stop();
        StopAmbientSounds();
        StopMusic();
    }

    /// <summary>The first source that is free.</summary>
    public AudioSource? GetValidSource()
    {
        foreach (var source in sources)
            if (!source.IsPlaying) return source;
        return null;
    }

    AudioSource? Play(string name, float volume = 1, bool loop = false, float pan = 0, bool playInPause = false, float pitch = 1)
    {
        if (!SoundsEnabled || GetValidSource() is not { } source || GetSoundClip(name) is not { } clip) return null;
        Forget(source);
        (source.Clip, source.Volume, source.Loop, source.Pan, source.Pitch, source.Mute) = (clip, volume, loop, pan, pitch, false);
        if (playInPause) Listener.Volume = 1;
        else if (isPaused) Listener.Volume = 0;
        source.Play();
        Remember(clip);
        return source;
    }

    void Remember(SoundName played) => lastPlays[played.Name] = ++plays;

    // Steps come all the time, and a new name for each would be garbage.
    string Variant(string name, int number) =>
        variants.TryGetValue((name, number), out var known) ? known : variants[(name, number)] = name + number;

    // It ended by itself or was stopped, and nothing that was meant for its last sound may touch the next.
    void Forget(AudioSource source)
    {
        ambients.Remove(source);
        for (var i = fadingSounds.Count - 1; i >= 0; i--)
            if (fadingSounds[i].Source == source) fadingSounds.RemoveAt(i);
    }

    IEnumerator<Wait> PlayLater(string name, float volume, bool loop, float delay, float pan)
    {
        yield return Wait.Seconds(delay);
        Play(name, volume, loop, pan);
    }

    void UpdateFadingSounds()
    {
        for (var i = fadingSounds.Count - 1; i >= 0; i--)
        {
            var (source, perSecond) = fadingSounds[i];
            source.Volume -= perSecond * TimeManager.deltaTime;
            if (source.Volume > 0) continue;
            source.Stop();
            fadingSounds.RemoveAt(i);
        }
    }
}
