using Engine;

namespace Wyrmbinder;

// While the game is paused nothing is heard but what the interface plays.
public abstract partial class AudioManager
{
    // Those that sound from a place in the world. Any sound of the interface would make them heard again.
    readonly List<(AudioSource Source, float Position)> held = [];
    bool isPaused;
    // Of the music that played when the pause began; -1 if there was none, or another since.
    float positionAtPause = -1;

    void OnPause() => PauseSources();
    void OnResume() => ResumeSources();

    public void PauseSources()
    {
        if (isPaused || music == null) return;
        isPaused = true;
        foreach (var source in sources) source.Mute = true;
        foreach (var source in Scenes.FindAll<AudioSource>())
            if (source.IsPlaying && source.Owner != Owner) Hold(source);
        positionAtPause = music.IsPlaying ? music.Position : -1;
        music.Mute = true;
        Listener.Volume = 0;
    }

    public void ResumeSources()
    {
        if (!isPaused || music == null) return;
        isPaused = false;
        if (SoundsEnabled)
            foreach (var source in sources) source.Mute = false;
        // Music that was switched off has stopped, and must be heard when it is switched on again.
        music.Mute = false;
        if (MusicsEnabled && positionAtPause >= 0) music.Position = positionAtPause;
        Listener.Volume = 1;
        // Who was stopped meanwhile has lost his place.
        foreach (var (source, position) in held)
            if (!source.IsPlaying && source.Position >= position) source.Play();
        held.Clear();
    }

    void Hold(AudioSource source)
    {
        held.Add((source, source.Position));
        source.Pause();
    }
}
