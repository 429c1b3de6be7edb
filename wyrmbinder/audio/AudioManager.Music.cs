using Engine;

namespace Wyrmbinder;

// One music at a time: it begins at once, later or softly, and fades out.
public abstract partial class AudioManager
{
    const float Faint = 0.1f;

    enum Fade { None, Out, In }

    // Where a scene is silent there is none.
    AudioSource? music;
    string lastMusic = "";
    Fade fade;
    float fadeStartTime, fadeDuration, fadeVolume;
    SoundName? nextMusic;
    float nextMusicTime = -1, nextMusicVolume = 1;

    /// <summary>The name by which the music was asked for; empty if there is none.</summary>
    public string GetLastMusic() => lastMusic;

    /// <summary>In seconds.</summary>
    public float CurrentMusicOffset() => music?.Position ?? 0;

    public bool IsFadingMusicOut => fade == Fade.Out;

    /// <summary>Beyond the first moments of fading in.</summary>
    protected bool IsMusicHeard => music is { IsPlaying: true, Volume: > Faint };

    public void PlayMusic(string name, float volume) => PlayMusic(name, volume, 0);

    public virtual void PlayMusic(string name, float volume, float startOffset)
    {
        fade = Fade.None;
        BeginMusic(name, volume, startOffset);
    }

    public void PlayMusicDelayed(string name, float delay, float volume) =>
        (nextMusic, nextMusicTime, nextMusicVolume) = (GetSoundClip(name), TimeManager.time + delay, volume);

    public void SetMusicVolume(float volume)
    {
        if (music != null) music.Volume = volume;
    }

    public void StopMusic()
    {
        (fade, nextMusicTime, positionAtPause, lastMusic) = (Fade.None, -1, -1, "");
        music?.Stop();
    }

    public void FadeOutMusic(float duration) =>
        (fade, fadeStartTime, fadeDuration, fadeVolume) = (Fade.Out, TimeManager.time, duration, music?.Volume ?? 0);

    /// <summary>Begins in silence and grows by 1 in <paramref name="duration"/> seconds, up to a volume.</summary>
    public void FadeInMusic(string name, float duration, float endVolume, float offset, float delay)
    {
        (fade, fadeStartTime, fadeDuration, fadeVolume) = (Fade.In, TimeManager.time, duration, MathF.Min(endVolume, 1));
        BeginMusic(name, 0, offset, delay);
    }

    void BeginMusic(string name, float volume, float offset, float delay = 0)
    {
        if (music == null) return;
        (lastMusic, positionAtPause) = (name, -1);
        // Another clip ends the one that plays.
        music.Clip = GetSoundClip(name);
        (music.Position, music.Volume) = (offset, volume);
        if (!MusicsEnabled) return;
        if (delay > 0) music.PlayDelayed(delay);
        else if (!music.IsPlaying) music.Play();
    }

    void UpdateMusic()
    {
        if (music == null) return;
        var isNextDue = nextMusicTime >= 0 && TimeManager.time >= nextMusicTime;
        var way = (TimeManager.time - fadeStartTime) / MathF.Max(fadeDuration, 1e-6f);
        if (fade == Fade.Out)
        {
            // What lacks a hair to silence when the next music begins would silence that.
            music.Volume = isNextDue ? 0 : (1 - MathF.Min(way, 1)) * fadeVolume;
            if (music.Volume <= 0)
            {
                music.Stop();
                (fade, lastMusic) = (Fade.None, "");
            }
        }
        else if (fade == Fade.In)
        {
            music.Volume = MathF.Min(way, fadeVolume);
            if (way >= fadeVolume) fade = Fade.None;
        }
        if (!isNextDue) return;
        nextMusicTime = -1;
        (music.Clip, music.Volume) = (nextMusic, nextMusicVolume);
        music.Play();
    }
}
