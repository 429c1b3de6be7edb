using Engine;

namespace Tests;

/// <summary>A game with a few plain sounds, and ears for what the mixer makes of them.</summary>
public abstract class SoundTest : GameTest
{
    /// <summary>A second of an even tone that begins and ends at zero.</summary>
    protected static readonly SoundName Tone = Make("test tone", Sine(480, 0.5f, 1));
    /// <summary>Half a second of another one that leads into itself.</summary>
    protected static readonly SoundName Hum = Make("test hum", Sine(240, 0.5f, 0.5f), isSeamless: true);

    protected readonly AudioSource Source;

    protected SoundTest() => Source = Scenes.Add(new SceneObject("Source")).Add<AudioSource>();

    protected static SoundName Make(string name, float[] samples, int channels = 1, bool isSeamless = false)
    {
        Sounds.Put(name, new(Sound.Write(samples, channels, isSeamless)));
        return new(name);
    }

    protected static float[] Sine(float frequency, float peak, float seconds) =>
        [.. Enumerable.Range(0, (int)(seconds * Sound.Rate)).Select(i => peak * MathF.Sin(MathF.Tau * frequency * i / Sound.Rate))];

    protected static (float[] Left, float[] Right) Hear(float seconds)
    {
        var mixed = new float[(int)MathF.Round(seconds * Sound.Rate) * 2];
        Speaker.Mixer.Mix(mixed);
        return ([.. mixed.Where((_, i) => i % 2 == 0)], [.. mixed.Where((_, i) => i % 2 == 1)]);
    }

    protected static float Peak(IEnumerable<float> samples) => samples.Max(MathF.Abs);

    /// <summary>How many times a sound swings up through zero.</summary>
    protected static int Waves(float[] samples) => Enumerable.Range(1, samples.Length - 1).Count(i => samples[i - 1] < 0 && samples[i] >= 0);
}
