using Workshop;
using static Content.Airs;

namespace Content.Kelmar;

/// <summary>The air of the places by the sea. In nearly all of them there is surf, near or far.</summary>
public static class ShoreAir
{
    /// <summary>Waves slap against old timber, which complains.</summary>
    public static readonly SoundEffect Wreck = Loop("ambient_wreck", Surf(1, 5000), Slaps(6, 380),
        new Noise { Volume = 0.35f, Grains = 3, Strain = 0.2f, Resonances = [new(210, 14), new(340, 12, 0.6f)], Loudness = Breaths(0.3f, 1) });

    /// <summary>A fire, a pond that trickles, and ropes against a mast.</summary>
    public static readonly SoundEffect Camp = Loop("ambient_beach_camp", Surf(0.35f, 900), Trickle(0.4f, 900),
        new Noise { Volume = 0.3f, Grains = 24, Strain = 0.25f, Resonances = [new(1700, 3), new(3400, 3, 0.8f)], Loudness = Breaths(1, 1) },
        new Noise { Volume = 0.3f, Grains = 1.4f, Strain = 0.1f, Resonances = [new(1180, 30)], Loudness = Breaths(0.5f, 1) });

    public static readonly SoundEffect Coast = Loop("ambient_coast", Surf(1, 6500), Hiss(5000, 0.12f), Palms(0.3f));
    /// <summary>High above the water, where only the wind is near.</summary>
    public static readonly SoundEffect Sight = Loop("ambient_sight", Surf(0.3f, 500), Wind(300, 620, 1.1f), Whistle(330, 392, 0.3f));
    /// <summary>It pops and seeps wherever something has dug itself in.</summary>
    public static readonly SoundEffect Flats = Loop("ambient_flats", Surf(0.3f, 700), Wind(160, 240, 1.4f),
        new Noise { Volume = 0.55f, Grains = 14, Strain = 0.2f, Resonances = [new(620, 16), new(980, 14, 0.7f), new(1500, 12, 0.4f)], Loudness = Breaths(0.5f, 1) });
    /// <summary>Water falls on all sides, from very high up.</summary>
    public static readonly SoundEffect Valley = Loop("ambient_valley_of_tears",
        new Noise { From = 90, UpTo = 700, Flutter = 2, Loudness = Breaths(0.9f, 1) }, new Noise { Volume = 0.5f, From = 900, UpTo = 5200, Flutter = 5, Loudness = Breaths(0.85f, 1) }, Trickle(0.35f, 700));
    public static readonly SoundEffect Cove = Loop("ambient_cove", Surf(0.8f, 3000), Wind(150, 260, 1.8f), Whistle(196, 220, 0.25f));
    /// <summary>Insects, leaves, and a drum that hangs in a tree.</summary>
    public static readonly SoundEffect Totem = Loop("ambient_totem", Insects(3900, 0.35f), Palms(0.5f),
        new Noise { Volume = 0.3f, Grains = 0.8f, Strain = 0.1f, Resonances = [new(140, 18)], Loudness = Breaths(0.6f, 1) });
    /// <summary>The sea breathes through a hole somewhere.</summary>
    public static readonly SoundEffect Skull = Loop("ambient_skull", Surf(0.7f, 260), Wind(90, 130, 2.6f), Drips(1.3f, 1320));
    public static readonly SoundEffect Hidden = Loop("ambient_hidden_cove", Surf(0.4f, 600), Drips(2.4f, 1760), Whistle(587, 588, 0.12f));
    public static readonly SoundEffect Island = Loop("ambient_island", Surf(0.6f, 2200), Insects(4700, 0.5f), Palms(0.35f));
    /// <summary>Planks, water along a hull, and a sail that can't decide.</summary>
    public static readonly SoundEffect OpenSea = Loop("ambient_open_sea", Wind(240, 480, 1), Slaps(4, 260), Hiss(8000, 0.16f),
        new Noise { Volume = 0.35f, Grains = 4, Strain = 0.2f, Resonances = [new(180, 16), new(290, 14, 0.7f)], Loudness = Breaths(0.3f, 1) });

    static Noise Surf(float volume, float upTo) => new() { Volume = volume, From = 70, UpTo = upTo, Flutter = 0.5f, Loudness = Breaths(0.25f, 1) };
    static Noise Slaps(float aSecond, float pitch) =>
        new() { Volume = 0.5f, Grains = aSecond, Strain = 0.3f, Resonances = [new(pitch, 4), new(pitch * 2.1f, 4, 0.6f)], Loudness = Breaths(0.4f, 1) };
    static Noise Trickle(float volume, float pitch) =>
        new() { Volume = volume, Grains = 38, Strain = 0.3f, Resonances = [new(pitch, 9), new(pitch * 1.6f, 9, 0.7f), new(pitch * 2.5f, 8, 0.5f)], Loudness = Breaths(0.9f, 1) };
    static Noise Drips(float aSecond, float pitch) =>
        new() { Volume = 0.5f, Grains = aSecond, Strain = 0.1f, Resonances = [new(pitch, 60), new(pitch * 1.34f, 60, 0.6f)], Loudness = Breaths(1, 1) };
    static Noise Palms(float volume) => new() { Volume = volume, Grains = 900, From = 1600, UpTo = 7000, Flutter = 1.2f, Loudness = Breaths(0.2f, 1) };
    static Noise Insects(float pitch, float volume) => new() { Volume = volume, Flutter = 21, Resonances = [new(pitch, 45), new(pitch * 1.02f, 45)], Loudness = Breaths(0.5f, 0.9f) };
}
