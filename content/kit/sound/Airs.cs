using Workshop;

namespace Content;

/// <summary>What the air of a place is made of. Each loop lasts two breaths of the wind, and begins in a lull.</summary>
public static class Airs
{
    const float Length = 18;

    public static Curve Breaths(float lull, float gust) =>
        [(0, lull), (4, float.Lerp(lull, gust, 0.7f)), (8, lull), (13, gust), (Length - 1.5f, lull), (Length, lull)];

    public static Noise Wind(float low, float high, float narrow) =>
        new() { Resonances = [new(Breaths(low, high), narrow)], Loudness = Breaths(0.6f, 1) };

    public static Noise Whistle(float low, float high, float volume) =>
        new() { Volume = volume, Flutter = 0.4f, Resonances = [new(Breaths(low, high), 35)], Loudness = Breaths(0.4f, 1) };

    public static Noise Hiss(float grains, float volume) =>
        new() { Volume = volume, Grains = grains, From = 3200, UpTo = 9000, Loudness = Breaths(0.3f, 1) };

    public static SoundEffect Loop(string name, params Layer[] layers) =>
        new(name) { Volume = 0.62f, Loops = true, IsWide = true, Layers = layers };
}
