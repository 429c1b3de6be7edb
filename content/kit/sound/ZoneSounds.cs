using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What a zone sounds like.</summary>
public static class ZoneSounds
{
    /// <param name="every">After so many seconds, or about twice as many, one of the last sounds is heard.</param>
    public static HabitatAudio Of(SoundName music, float musicVolume, SoundName air, float airVolume, float every = 8, params SoundName[] sounds) =>
        new()
        {
            // Fights are many, so the music goes on after each where it was.
            Music = music.Name, MusicVolume = musicVolume, StartOffsets = [0],
            Ambient = air.Name, AmbientVolume = airVolume,
            AmbientSounds = [.. sounds.Select(sound => sound.Name)], Delay = every, RandomAdd = every * 1.3f,
        };
}
