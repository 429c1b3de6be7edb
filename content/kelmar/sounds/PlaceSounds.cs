using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>What each place sounds like: its music, its air, and what is heard now and then.</summary>
public static class PlaceSounds
{
    public static HabitatAudio Wreck() => Surf(0.5f);
    public static HabitatAudio Camp() => Surf(0.35f);
    public static HabitatAudio Palms() => Surf(0.5f);
    public static HabitatAudio Snapjaw() => Surf(0.4f);
    public static HabitatAudio Flats() => Surf(0.4f);
    public static HabitatAudio Valley() => Surf(0.15f);
    public static HabitatAudio Cove() => Surf(0.5f);
    public static HabitatAudio Totem() => Surf(0.2f);
    public static HabitatAudio Skull() => Surf(0.2f);
    public static HabitatAudio Grotto() => Surf(0.2f);
    public static HabitatAudio Island() => Surf(0.5f);
    public static HabitatAudio Ocean() => Surf(0.6f);

    static HabitatAudio Surf(float volume) => new() { Ambient = WaterSounds.Surf.Name, AmbientVolume = volume };
}
