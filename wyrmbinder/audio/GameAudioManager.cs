using Engine;

namespace Wyrmbinder;

/// <summary>Plays the sounds of a world by their names, for everyone.</summary>
public sealed class GameAudioManager : Manager<GameAudioManager>
{
    readonly List<AudioSource> sources = [];

    public static GameAudioManager? Instance => Get();

    public List<SoundName> GenericAudioClips { get; set; } = [];

    /// <summary>Plays a sound once. One that the world does not have plays nothing.</summary>
    public void PlaySound(string name)
    {
        if (GenericAudioClips.Find(c => c.Name == name) is not { } clip) return;
        var source = sources.Find(static s => !s.IsPlaying);
        if (source == null)
        {
            sources.Add(source = new AudioSource());
            Owner.Add(source);
        }
        source.Clip = clip;
        source.Play();
    }
}
