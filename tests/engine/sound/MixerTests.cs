/*
 * Examines the samples that come out of the mixer: whether changes click, what a pause leaves,
 * whether mixing takes memory, how the limiter treats loud parts and how well a written sound
 * reads back. Tests of playing use the shared source and listen with Hear, or let Frames pass the
 * time when nothing is mixed. The limiter and the sound format are fed with arrays directly, so
 * their results can be compared sample by sample.
 */
using Engine;

namespace Tests;

public class MixerTests : SoundTest
{
    /// <summary>
    /// Each entry is one sudden change to a sound that is playing. The text only names the change
    /// when the test fails, and the last two act on all sound instead of the one source.
    /// </summary>
    public static TheoryData<string, Action<AudioSource>> Cuts => new()
    {
        { "stop", s => s.Stop() },
        { "seek", s => s.Position = 0.7113f },
        { "quiet", s => s.Volume = 0 },
        { "quieter", s => s.Volume = 0.7f },
        { "mute", s => s.Mute = true },
        { "aside", s => s.Pan = 1 },
        { "again", s => s.Play() },
        { "other", s => { s.Clip = Hum; s.Position = 0.013f; s.Play(); } },
        { "all", _ => Listener.Volume = 0 },
        { "pause", _ => Speaker.Pause() },
    };

    [Theory]
    [MemberData(nameof(Cuts))]
    public void NeverClicks(string what, Action<AudioSource> cut)
    {
        Source.Clip = Tone;
        Source.Play();
        Hear(0.01f);
        // The cut comes after 0.1005 seconds, or 48.24 waves, which is close to the crest of the
        // tone, where a bare cut is at its worst.
        var before = Hear(0.0905f).Left;
        cut(Source);
        var after = Hear(0.1f).Left;
        // A sine of this pitch and loudness never steps by more than 0.032. A bare cut here steps by 0.5.
        float[] all = [.. before, .. after];
        // Both stretches are joined first, so the step from the last sample before the cut to the
        // first one after it is checked as well. The limit of 0.065 leaves room for two tones that
        // overlap in a blend.
        var steps = Enumerable.Range(1, all.Length - 1).Max(i => MathF.Abs(all[i] - all[i - 1]));
        Assert.True(steps < 0.065f, $"{what}: {steps}");
    }

    [Fact]
    public void StandsStillInAPause()
    {
        Source.Clip = Tone;
        Source.Play();
        Hear(0.1f);
        Speaker.Pause();
        for (var i = 0; i < 100; i++) Hear(0.01f);
        // A second of mixing has gone by since the pause. The position may run on a little, by
        // 0.06 at most, while the sound fades out.
        Assert.InRange(Source.Position, 0.1f, 0.16f);
        Assert.Equal(0, Peak(Hear(0.1f).Left));
        Speaker.Resume();
        Assert.Equal(0.5f, Peak(Hear(0.1f).Left), 0.01);
    }

    [Fact]
    public void WithoutADeviceNothingIsMissedInAPauseEither()
    {
        Source.Clip = Tone;
        Source.Play();
        Frames(6);
        Speaker.Pause();
        Speaker.Resume();
        // Six frames bring the position to 0.1. The single frame after the pause lasts ten
        // minutes, and none of that may count as time played.
        Frames(1, seconds: 600);
        Assert.Equal(0.1f, Source.Position, 0.01f);
        Frames(6);
        Assert.Equal(0.2f, Source.Position, 0.01f);
    }

    [Fact]
    public void KeepsTheEdgeOfABlow()
    {
        Source.Clip = Make("blow", [0, .. Enumerable.Range(0, 4800).Select(i => MathF.Exp(-i / 300f) * (i % 20 < 10 ? 0.9f : -0.9f))]);
        Source.Play();
        // The blow leaps from 0 to 0.9 at its second sample, so the third should be about 0.897. A
        // fade at the start of a sound would flatten it.
        Assert.True(Hear(0.001f).Left[2] > 0.7f);
    }

    [Fact]
    public void CostsNoMemory()
    {
        // The pitches run from 1 to 1.31, so nearly all of these sources have to be read between
        // samples while the memory is measured.
        for (var i = 0; i < 32; i++)
        {
            var source = Source.Owner.Add<AudioSource>();
            (source.Clip, source.Loop, source.Pitch) = (i % 2 == 0 ? Tone : Hum, true, 1 + i * 0.01f);
            source.Play();
        }
        var piece = new float[960];
        // 960 values are 480 for each ear, a hundredth of a second. Neither mixing nor changing a
        // source may leave garbage.
        Assert.Equal(0, Garbage(() => Speaker.Mixer.Mix(piece)));
        Assert.Equal(0, Garbage(() => { Source.Clip = Tone; Source.Play(); Source.Volume = 0.4f; Source.Stop(); }));
    }

    [Fact]
    public void TurnsDownOnlyWhatIsTooLoud()
    {
        var limiter = new Limiter();
        float[] quiet = Sine(480, 0.6f, 0.5f), loud = Sine(480, 9, 0.5f), all = [.. quiet, .. loud, .. quiet, .. quiet];
        var passed = new List<float>();
        for (var at = 0; at + Limiter.Piece <= all.Length; at += Limiter.Piece)
        {
            // The limiter takes left and right in turn, so each sample is doubled going in and
            // every other one is dropped coming out.
            float[] piece = [.. all[at..(at + Limiter.Piece)].SelectMany(s => new[] { s, s })];
            limiter.Pass(piece);
            passed.AddRange(piece.Where((_, i) => i % 2 == 0));
        }
        // What comes out is one piece late. Quiet sound must pass exactly, without a tolerance,
        // and its last piece is left out because the loud part is already in sight by then.
        for (var i = 0; i < quiet.Length - Limiter.Piece; i++) Assert.Equal(quiet[i], passed[i + Limiter.Piece]);
        Assert.True(Peak(passed) is > 0.9f and <= 0.971f, $"{Peak(passed)}");
        // After the loud part the gain has to recover fully, which is checked in the last 0.1
        // seconds.
        Assert.Equal(0.6f, Peak(passed[^4800..]), 0.01);
        // Loud parts keep their shape: cut-off peaks would give the tone new edges.
        Assert.True(Enumerable.Range(1, passed.Count - 1).Max(i => MathF.Abs(passed[i] - passed[i - 1])) < 0.1f);
    }

    [Theory]
    [InlineData(1, false, 0.2f, 70)]
    [InlineData(2, true, 0.2f, 70)]
    [InlineData(1, false, 11, 35)]
    [InlineData(2, true, 11, 35)]
    public void PlaysWhatWasWritten(int channels, bool isSeamless, float seconds, int noiseBelow)
    {
        var random = new Random(3);
        var samples = new float[channels * (int)(seconds * Sound.Rate)];
        // The two channels have different tones, so mixing them up would show as an error. The
        // noise stays within 0.005, and the fixed seed makes it the same in each run.
        for (var i = 0; i < samples.Length; i++)
            samples[i] = 0.4f * MathF.Sin(i / channels * (i % channels == 0 ? 0.05f : 0.02f)) + 0.01f * (random.NextSingle() - 0.5f);
        var sound = new Sound(Sound.Write(samples, channels, isSeamless));
        Assert.Equal(seconds, sound.Length, 0.001);

        var window = new float[Sound.Window * channels];
        double error = 0, power = 0;
        // The pages are read out of order, so that none can depend on the one read before.
        foreach (var page in (int[])[3, 0, 4, 1, 2])
        {
            sound.Read(page, window);
            for (var i = 0; i < window.Length; i++)
            {
                // A window begins one frame before its page. For page 0 that is the last frame of
                // a seamless sound, and silence for any other; silence is also expected past the
                // end.
                var at = (page * Sound.Page - 1) * channels + i;
                if (isSeamless) at = (at + samples.Length) % samples.Length;
                var expected = at >= 0 && at < samples.Length ? samples[at] : 0;
                error += Math.Pow(window[i] - expected, 2);
                power += expected * expected;
            }
        }
        // 70 dB means that the error has less than a ten-millionth of the sound's power. The
        // sounds of 11 seconds need only 35.
        Assert.True(10 * Math.Log10(power / error) > noiseBelow, $"{10 * Math.Log10(power / error)} dB");
    }

    [Fact]
    public void DoesWithoutADamagedSound()
    {
        var bytes = Sound.Write(Sine(480, 0.5f, 0.1f), 1, false);
        Assert.True(Sound.IsWhole(bytes));
        // One missing byte is enough to be refused, and so are no bytes at all and 2000 zeros. The
        // answer is false, not an exception.
        Assert.False(Sound.IsWhole(bytes.AsSpan(0, bytes.Length - 1)));
        Assert.False(Sound.IsWhole([]));
        Assert.False(Sound.IsWhole(new byte[2000]));
    }
}
