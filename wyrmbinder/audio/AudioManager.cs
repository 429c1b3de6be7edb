using Engine;

namespace Wyrmbinder;

/// <summary>
/// Plays sounds and music by their names, for everyone. A name may say where the sound belongs, as "Interface/click" does:
/// only what comes after the last stroke counts.
/// </summary>
public abstract partial class AudioManager : Component
{
    readonly Dictionary<string, SoundName> clips = [];
    List<AudioSource> sources3D = [];

    /// <summary>How many sounds can be heard at once. One more than that is not heard.</summary>
    public int AUDIO_SOURCES { get; set; }
    /// <summary>The sounds that every scene has.</summary>
    public List<SoundName> GenericAudioClips { get; set; } = [];
    /// <summary>Those of this scene.</summary>
    public List<SoundName> SceneAudioClips { get; set; } = [];

    public bool SoundsEnabled { get; private set; }
    public bool MusicsEnabled { get; private set; }

    protected void Initialize()
    {
        if (AUDIO_SOURCES <= 0)
        {
            Log.Error("[ ERROR ] : AudioManager::Initialize -> please specify pool size in the inspector!");
            return;
        }
        foreach (var clip in GenericAudioClips.Concat(SceneAudioClips)) clips[clip is Alias alias ? alias.Role : clip.Name] = clip;

        SoundsEnabled = Preferences.Get(nameof(SoundsEnabled), 1) > 0;
        MusicsEnabled = Preferences.Get(nameof(MusicsEnabled), 1) > 0;
        sources3D = Scenes.FindAll<AudioSource>(inactiveToo: true).FindAll(static s => s.Clip != null);
        if (!SoundsEnabled) Mute3DSounds(true);

        for (var i = 0; i < AUDIO_SOURCES; i++) sources.Add(Owner.Add<AudioSource>());
        music = Owner.Add<AudioSource>();
        music.Loop = true;
        Listener.Volume = 1;
        TimeManager.Instance.onGamePaused.AddTarget(Owner, nameof(OnPause));
        TimeManager.Instance.onGameResumed.AddTarget(Owner, nameof(OnResume));
        if (TimeManager.Instance.MasterSource is { IsPaused: true }) PauseSources();
    }

    protected override void WhenDestroyed()
    {
        TimeManager.IfAny?.onGamePaused.RemoveTarget(Owner);
        TimeManager.IfAny?.onGameResumed.RemoveTarget(Owner);
    }

    protected override void EachFrame()
    {
        if (MusicsEnabled) UpdateMusic();
        if (SoundsEnabled) UpdateFadingSounds();
    }

    public SoundName? GetSoundClip(string name)
    {
        if (name == "") return null;
        if (clips.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(LastPart(name), out var clip)) return clip;
        Log.Warn($"[ WARNING ] : AudioManager::PlaySound -> sound not found ! {LastPart(name)}");
        return null;
    }

    /// <summary>Silences all new sounds. Those in the pool end as they would have.</summary>
    public void DisableSounds() => SwitchSounds(false);

    public void EnableSounds()
    {
        SwitchSounds(true);
        // Loops that a pause has silenced meanwhile.
        if (isPaused) return;
        foreach (var source in sources) source.Mute = false;
    }

    public void DisableMusics()
    {
        SwitchMusics(false);
        StopMusic();
    }

    public void EnableMusics()
    {
        SwitchMusics(true);
        // What was to fade in while nobody could hear it does so now.
        fadeStartTime = TimeManager.time;
        music?.Play();
    }

    void SwitchSounds(bool on)
    {
        SoundsEnabled = on;
        Remember(nameof(SoundsEnabled), on);
        Mute3DSounds(!on);
    }

    void SwitchMusics(bool on)
    {
        MusicsEnabled = on;
        Remember(nameof(MusicsEnabled), on);
    }

    static void Remember(string key, bool on)
    {
        Preferences.Set(key, on ? 1 : 0);
        Preferences.Save();
    }

    // The sources that stand in the world: fires, birds, a catapult that does not work yet.
    void Mute3DSounds(bool muted)
    {
        sources3D.RemoveAll(static s => s.IsDestroyed);
        foreach (var source in sources3D) source.Mute = muted;
    }

    static ReadOnlySpan<char> LastPart(string name) => name.AsSpan(name.LastIndexOf('/') + 1);
}
