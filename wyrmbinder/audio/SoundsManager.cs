using Engine;

namespace Wyrmbinder;

/// <summary>
/// A switchboard for sources that stand in the scene: it mutes them by two switches of its own, and holds them while the game
/// is paused. It is there from when it is first asked for.
/// </summary>
public sealed class SoundsManager : Manager<SoundsManager>
{
    const string MusicSwitch = "sm_mu", SoundsSwitch = "sm_sf";

    readonly HashSet<AudioSource> wasPlaying = [];
    List<AudioSource> sources = [];
    bool musicOn = true, soundsOn = true;

    /// <summary>A source with this clip is music; all others are sounds.</summary>
    public SoundName? musicClip;
    public bool pauseMusic;

    public static new SoundsManager Instance => GetOrCreate(dontDestroyOnLoad: true) ?? Manager<SoundsManager>.Instance;

    public bool MusicActive
    {
        get => musicOn;
        set { if (value != musicOn) ToggleMusicOnOff(); }
    }

    public bool SoundsActive
    {
        get => soundsOn;
        set { if (value != soundsOn) ToggleSoundsOnOff(); }
    }

    // The game's sound player sees to its own.
    static IEnumerable<AudioSource> Placed => Scenes.FindAll<AudioSource>().Where(static source => source.Owner.Get<AudioManager>() == null);

    static bool IsPaused => TimeManager.IfAny?.MasterSource.IsPaused == true;

    public void ToggleMusicOnOff()
    {
        musicOn = !musicOn;
        Preferences.Set(MusicSwitch, musicOn ? 1 : 0);
        UpdateMusicOnOff();
    }

    public void ToggleSoundsOnOff()
    {
        soundsOn = !soundsOn;
        Preferences.Set(SoundsSwitch, soundsOn ? 1 : 0);
        UpdateSources();
        foreach (var source in sources)
            if (!IsMusic(source)) source.Mute = !soundsOn;
    }

    public void UpdateSources() =>
        sources = Scenes.FindAll<AudioSource>(inactiveToo: true).FindAll(static source => source.Owner.Root.IsActive);

    public void UpdateMusicOnOff()
    {
        foreach (var source in MusicSources()) source.Mute = !musicOn;
    }

    public void UpdateDeviceMusicPlaying() => UpdateMusicOnOff();

    public void PlayMusicSource(AudioSource source)
    {
        source.Play();
        if (IsPaused && pauseMusic) source.Pause();
        source.Mute = !musicOn;
    }

    public void StopMusicSource()
    {
        foreach (var source in MusicSources()) source.Stop();
        musicClip = null;
    }

    public void PlaySource(AudioSource source, bool dontPause = false)
    {
        source.Play();
        if (IsPaused && !dontPause) Hold(source);
        source.Mute = !soundsOn;
    }

    public void StopSource(AudioSource source)
    {
        source.Stop();
        wasPlaying.Remove(source);
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        (musicOn, soundsOn) = (Preferences.Get(MusicSwitch, 1) == 1, Preferences.Get(SoundsSwitch, 1) == 1);
    }

    protected override void WhenStarted()
    {
        TimeManager.Instance.onGamePaused.AddTarget(Owner, nameof(SoundsManager_OnGamePaused));
        TimeManager.Instance.onGameResumed.AddTarget(Owner, nameof(SoundsManager_OnGameResumed));
    }

    protected override void WhenPaused(bool paused)
    {
        if (paused) return;
        UpdateMusicOnOff();
        if (IsPaused) SoundsManager_OnGamePaused();
    }

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        TimeManager.IfAny?.onGamePaused.RemoveTarget(Owner);
        TimeManager.IfAny?.onGameResumed.RemoveTarget(Owner);
    }

    void SoundsManager_OnGamePaused()
    {
        foreach (var source in Placed)
            if (!IsMusic(source)) Hold(source);
            else if (pauseMusic) source.Pause();
    }

    void SoundsManager_OnGameResumed()
    {
        foreach (var source in Placed)
            if (!source.IsPlaying && (IsMusic(source) ? pauseMusic : wasPlaying.Contains(source))) source.Play();
        wasPlaying.Clear();
    }

    void Hold(AudioSource source)
    {
        if (source.IsPlaying) wasPlaying.Add(source);
        source.Pause();
    }

    bool IsMusic(AudioSource source) => musicClip != null && source.Clip == musicClip;

    List<AudioSource> MusicSources()
    {
        if (musicClip == null) return [];
        UpdateSources();
        return sources.FindAll(IsMusic);
    }
}
