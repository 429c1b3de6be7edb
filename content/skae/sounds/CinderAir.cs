using Workshop;
using static Content.Airs;

namespace Content.Skae;

/// <summary>The air of the burnt places. Below all of them the mountain hums.</summary>
public static class CinderAir
{
    public static readonly SoundEffect AshRoad = Loop("ambient_ash_road", Mountain(0.4f), Wind(190, 330, 1.2f), Ash(0.2f));
    /// <summary>A forge that is never let go out, and iron that cools.</summary>
    public static readonly SoundEffect Camp = Loop("ambient_forge", Mountain(0.25f), Embers(0.5f, 34),
        new Noise { Volume = 0.35f, From = 60, UpTo = 420, Flutter = 6, Loudness = Breaths(0.7f, 1) },
        new Noise { Volume = 0.25f, Grains = 0.9f, Strain = 0.1f, Resonances = [new(2210, 50), new(3480, 50, 0.6f)], Loudness = Breaths(0.6f, 1) });
    /// <summary>Nothing between here and the sky but wind.</summary>
    public static readonly SoundEffect Ridge = Loop("ambient_ridge", Mountain(0.5f), Wind(320, 640, 1), Whistle(247, 294, 0.4f));
    /// <summary>Somebody breathes who has no need to.</summary>
    public static readonly SoundEffect Cave = Loop("ambient_knights_cave", Wind(85, 140, 2.8f), Whistle(165, 175, 0.35f), Drips(1.1f, 1480),
        new Noise { Volume = 0.25f, Grains = 0.7f, Strain = 0.15f, Resonances = [new(880, 30), new(1390, 30, 0.6f)], Loudness = Breaths(0.4f, 1) });
    /// <summary>Ropes, old beams, and a wheel that still turns.</summary>
    public static readonly SoundEffect SiegeYard = Loop("ambient_siege_yard", Mountain(0.35f), Wind(210, 380, 1.2f),
        new Noise { Volume = 0.4f, Grains = 3.5f, Strain = 0.2f, Resonances = [new(230, 15), new(370, 13, 0.7f)], Loudness = Breaths(0.3f, 1) });
    public static readonly SoundEffect Battlefield = Loop("ambient_battlefield", Mountain(0.5f), Wind(240, 460, 1.1f), Whistle(196, 208, 0.3f),
        new Noise { Volume = 0.25f, From = 110, UpTo = 800, Flutter = 8, Loudness = Breaths(0.2f, 1) });
    /// <summary>It is thick, and it flows.</summary>
    public static readonly SoundEffect Lava = Loop("ambient_lava", Mountain(1), Embers(0.35f, 18), Bubbles(2.4f, 90), Bubbles(1.1f, 150));
    public static readonly SoundEffect Mausoleum = Loop("ambient_mausoleum", Wind(100, 170, 2.4f), Whistle(220, 221, 0.3f), Whistle(330, 331, 0.2f), Mountain(0.3f));
    /// <summary>Cold flames make hardly a sound, and that is worse.</summary>
    public static readonly SoundEffect Pits = Loop("ambient_pits", Mountain(0.6f), Hiss(6000, 0.18f), Whistle(659, 660, 0.15f), Bubbles(1.6f, 110));
    public static readonly SoundEffect Eyrie = Loop("ambient_eyrie", Wind(380, 820, 0.9f), Whistle(330, 494, 0.4f), Embers(0.3f, 26), Mountain(0.5f));
    /// <summary>A flute that nobody plays.</summary>
    public static readonly SoundEffect ColdTube = Loop("ambient_cold_tube", Mountain(0.8f), Wind(70, 120, 3), Whistle(110, 131, 0.35f), Embers(0.2f, 8));

    static Noise Mountain(float volume) => new() { Volume = volume, From = 28, UpTo = 110, Flutter = 1.7f, Loudness = Breaths(0.7f, 1) };
    static Noise Ash(float volume) => new() { Volume = volume, Grains = 1400, From = 2600, UpTo = 7000, Loudness = Breaths(0.3f, 1) };
    static Noise Embers(float volume, float aSecond) =>
        new() { Volume = volume, Grains = aSecond, Strain = 0.25f, Resonances = [new(1800, 3), new(3600, 3, 0.8f)], Loudness = Breaths(0.8f, 1) };
    static Noise Bubbles(float aSecond, float pitch) =>
        new() { Volume = 0.7f, Grains = aSecond, Strain = 0.4f, Resonances = [new(pitch, 7), new(pitch * 1.9f, 6, 0.5f)], Loudness = Breaths(0.8f, 1) };
    static Noise Drips(float aSecond, float pitch) =>
        new() { Volume = 0.45f, Grains = aSecond, Strain = 0.1f, Resonances = [new(pitch, 60), new(pitch * 1.33f, 60, 0.6f)], Loudness = Breaths(1, 1) };
}
