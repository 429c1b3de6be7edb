using Engine;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>What each zone of the valley sounds like. The higher the road climbs, the more the air has to say beside the music.</summary>
public static class ValleySounds
{
    public static HabitatAudio Camp() => new()
    {
        Music = SnowMusic.Camp.Name, MusicVolume = 0.7f,
        Ambient = SnowAir.Camp.Name, AmbientVolume = 0.6f,
        AmbientSounds = Names(SnowAir.Logs), Delay = 9, RandomAdd = 12,
    };

    /// <summary>Fights are many here, so the music goes on after each where it was.</summary>
    public static HabitatAudio River() => new()
    {
        Music = SnowMusic.World.Name, MusicVolume = 0.5f, StartOffsets = [0],
        Ambient = SnowAir.Valley.Name, AmbientVolume = 0.35f,
        AmbientSounds = Names([.. SnowAir.Ice, SnowAir.Trunk]), Delay = 10, RandomAdd = 14,
    };

    public static HabitatAudio Pass() => new()
    {
        Music = SnowMusic.Pass.Name, MusicVolume = 0.56f,
        Ambient = SnowAir.Pass.Name, AmbientVolume = 0.5f,
        AmbientSounds = Names([SnowAir.Avalanche, SnowAir.Ice[1]]), Delay = 18, RandomAdd = 20,
    };

    static List<string> Names(SoundName[] sounds) => [.. sounds.Select(sound => sound.Name)];
}
