using Engine;

namespace Wyrmbinder;

/// <summary>
/// The sounds and the music of a world. Each zone has its own music; a quest or a battle may put another in its place for a
/// while and then hand back to it.
/// </summary>
public sealed class GameAudioManager : AudioManager
{
    public const float FADE_TIME = 1.5f;
    const float QuickFadeIn = 0.4f;

    static GameAudioManager? instance, silence;

    // What a quest plays, and over it what the wizard's chest does.
    readonly Stack<(string Music, float Volume)> temporary = [];
    bool wasPlayingMusic, fading;

    static GameAudioManager() => Game.Forgotten += static () => (instance, silence) = (null, null);

    /// <summary>That of the scene. A scene without sounds has one that nobody hears.</summary>
    public static GameAudioManager Instance => instance.OrNone() ?? (silence ??= Silence());

    /// <summary>The scene has sounds, and they are ready.</summary>
    public static bool IsThere => instance.OrNone() != null;

    /// <summary>Seconds in which the next zone's music fades in. It holds for one time.</summary>
    public float FadeInTime { get; set; } = 1;
    /// <summary>Where the zone's music was when a battle began.</summary>
    public float prevOffset { get; set; }
    /// <summary>A quest has the music to itself: zones and battles leave it alone.</summary>
    public bool TempMusicPlaying => temporary.Count > 0;

    protected override void WhenCreated()
    {
        instance = this;
        Initialize();
    }

    public override void PlayMusic(string name, float volume, float startOffset)
    {
        base.PlayMusic(name, volume, startOffset);
        StopWaiting();
    }

    /// <summary>Goes over to what belongs to the zone that the player is in, unless a quest has the music.</summary>
    public void PlayOpenWorldMusic()
    {
        if (temporary.TryPeek(out var quest))
        {
            // Fishing or a view over the land may have had it meanwhile.
            if (GetLastMusic() != quest.Music) PlayMusic(quest.Music, quest.Volume);
            return;
        }
        if (!Owner.IsActive || HabitatsManager.IfAny?.CurrentHabitat is not { } habitat) return;
        if (habitat.Audio is not { } audio)
        {
            Log.Warn("No Habitat audio was set");
            return;
        }
        StopAmbientSounds();
        if (audio.Ambient != "") PlayAmbientSound(audio.Ambient, audio.AmbientVolume);

        if (audio.Music == "")
        {
            if (wasPlayingMusic) FadeOutMusic(FADE_TIME);
            else StopMusic();
        }
        else if (!wasPlayingMusic)
        {
            Log.Info($"--> 2 new music , fade in {audio.Music}");
            wasPlayingMusic = true;
            FadeIn(audio, 0);
        }
        else if (!Suits(audio)) Start(CrossFade(audio));
    }

    public void PlayTemporaryMusic(string music, float volume)
    {
        if (temporary.TryPeek(out var before) && before.Music == music) temporary.Pop();
        temporary.Push((music, volume));
        StopMusic();
        PlayMusic(music, volume);
    }

    public void StopTemporaryMusic()
    {
        if (!TempMusicPlaying) return;
        temporary.Pop();
        (FadeInTime, wasPlayingMusic) = (QuickFadeIn, false);
        StopWaiting();
        StopMusic();
        PlayOpenWorldMusic();
    }

    /// <summary>The music of the title.</summary>
    public void PlayOffgameMusic()
    {
        StopAllSources();
        FadeInMusic("Interface/music_offgame", duration: 2.85f, endVolume: 0.7f, offset: 2.2f, delay: 0);
    }

    public void PlayCutsceneSound(CutscenesManager.CutsceneSoundData sound)
    {
        if (sound.subject == CutscenesManager.CutsceneSoundSubject.ambient) PlayAmbientSound("Ambient/ambient_wind", 1);
        else PlaySound(sound.clipName, sound.volume, sound.pan);
    }

    // It never comes into the game, and so has nothing to play with.
    static GameAudioManager Silence()
    {
        var mute = new GameAudioManager();
        _ = new SceneObject("Silence") { mute };
        return mute;
    }

    IEnumerator<Wait> CrossFade(HabitatAudio audio)
    {
        while (fading) yield return Wait.FrameEnd;
        if (Suits(audio) || WasLeft(audio)) yield break;
        Log.Info($"--> 1 new music , fade out and fade in {audio.Music} old {GetLastMusic()}");
        if (IsMusicHeard)
        {
            fading = true;
            FadeOutMusic(FADE_TIME);
            yield return Wait.Seconds(FADE_TIME + 0.05f);
            fading = false;
            if (WasLeft(audio)) yield break;
        }
        // It goes on a little before the place where a battle broke in.
        FadeIn(audio, audio.StartOffsets.Count == 0 ? 0 : prevOffset - 0.25f);
    }

    void FadeIn(HabitatAudio audio, float offset)
    {
        FadeInMusic(audio.Music, FadeInTime, audio.MusicVolume, offset, delay: 0);
        FadeInTime = 1;
    }

    // Whoever came later waits for his turn already.
    static bool WasLeft(HabitatAudio audio) => HabitatsManager.IfAny?.CurrentHabitat?.Audio is { } now && now != audio;

    // Music that is fading out does not count: who turns back at a border wants it again.
    bool Suits(HabitatAudio audio) => GetLastMusic() == audio.Music && !IsFadingMusicOut;

    // New music cuts off all that was still to come: another music, and delayed sounds.
    void StopWaiting()
    {
        StopRoutines();
        fading = false;
    }
}
