/*
 * Renders tunes and effects to bytes, reads them back through Sound and measures the samples for
 * pitch, loudness, rests and seams. Left turns the bytes into one line of samples, Play wraps a
 * few notes in a plain tune, and Strength and HasNoSeam judge the line. Other tests go through the
 * sounds of the finished pack in the same way, so they need one that has sounds in it.
 */
using Engine;
using Workshop;

namespace Tests;

/// <summary>What the workshop makes of descriptions, as the game would read it.</summary>
public class SoundingTests
{
    static float[] Left(byte[] rendered)
    {
        var sound = new Sound(rendered);
        var (all, window) = (new float[sound.Frames], new float[Sound.Window * sound.Channels]);
        for (var at = 0; at < all.Length; at++)
        {
            // A window is filled whenever a new page begins. It holds one frame before the page,
            // hence the + 1 below: the first sample of a page is at frame 1. Multiplied by the
            // number of channels, the index picks the first channel.
            if (at % Sound.Page == 0) sound.Read(at / Sound.Page, window);
            all[at] = window[(at % Sound.Page + 1) * sound.Channels];
        }
        return all;
    }

    /// <summary>
    /// At 60 beats a minute and two beats to a bar, a bar lasts two seconds and is shared evenly
    /// among its marks: four marks get half a second each, eight a quarter.
    /// </summary>
    static Tune Play(Instrument instrument, string notes, bool loops = false) => new("test tune")
    {
        BeatsPerMinute = 60,
        Beats = 2,
        Loops = loops,
        Sway = 0,
        Room = new(0.5f, 0.05f),
        Staves = [new(instrument, notes) { Pan = 0 }],
    };

    public static TheoryData<Instrument, string, float> Notes => new()
    {
        { new Lute(), "D3", 146.83f }, { new Lute(), "A4", 440 },
        { new Flute(), "Bb4", 466.16f }, { new Flute(), "D5", 587.33f },
        { new Choir(), "F#3", 185 }, { new Choir(), "E4", 329.63f },
        { new Horn(), "A2", 110 }, { new Horn(), "F4", 349.23f },
        { new Drum(), "D2", 73.42f }, { new Chimes(), "D6", 1174.66f },
        { new Fiddle(), "D4", 293.66f }, { new Fiddle(), "A5", 880 }, { new Squeezebox(), "G4", 392 },
    };

    [Theory]
    [MemberData(nameof(Notes))]
    public void InstrumentsAreInTune(Instrument instrument, string note, float pitch)
    {
        // The first fifth of a second is left out, so that the attack of the note does not blur
        // its pitch.
        var line = Left(Play(instrument, note).Render())[(Sound.Rate / 5)..Sound.Rate];
        // Tries 21 pitches, from 40 cents below the right one to 40 above in steps of 4, and takes
        // the strongest. An octave has 1200 cents.
        var best = Enumerable.Range(-10, 21).Select(i => i * 4).MaxBy(cents => Strength(line, pitch * MathF.Pow(2, cents / 1200f)));
        Assert.InRange(best, -8, 8);
    }

    [Fact]
    public void EverySoundLiesAroundZeroAndBeginsThere()
    {
        var wrong = new List<string>();
        foreach (var name in Pack.Names("sounds/"))
        {
            var rendered = Pack.Read(name)!;
            // Longer ones are music and weather, which go round and are kept less exactly.
            if (new Sound(rendered).Frames > 4 * Sound.Rate) continue;
            var line = Left(rendered);
            if (MathF.Abs(line.Average()) > 0.003f || MathF.Abs(line[0]) > 0.001f) wrong.Add($"{name}: around {line.Average()}, from {line[0]}");
        }
        // Without any sounds the list of wrong ones would be empty too, and the test would pass.
        Assert.NotEmpty(Pack.Names("sounds/"));
        Assert.Empty(wrong);
    }

    [Fact]
    public void TunesAreEquallyLoudHoweverHighTheirPeaksAre()
    {
        var (even, sharp) = (Left(Play(new Choir(), "A3+D4 | - | - | -").Render()), Left(Play(new Lute(), "A3 D4 A3 D4 | D4 A3 D4 A3").Render()));
        Assert.InRange(Strength(even) / Strength(sharp), 0.8f, 1.25f);
        // The plucked tune must really have the higher peaks, or the comparison above would prove
        // nothing.
        Assert.True(sharp.Max() > 1.3f * even.Max());

        // Within this test it hides the other Strength. It is the root mean square of the first
        // three seconds, so a line must last at least that long.
        static float Strength(float[] line) => MathF.Sqrt(line[..(3 * Sound.Rate)].Average(static sample => sample * sample));
    }

    [Fact]
    public void NotesAreHeldRestedAndSoundedTogether()
    {
        var line = Left(Play(new Flute(), "A4 - . . | . . D5 -").Render());
        var highest = line.Max();
        float Peak(float from, float to) => line[(int)(from * Sound.Rate)..(int)(to * Sound.Rate)].Max(MathF.Abs) / highest;
        // A4 fills the first second and D5 the fourth. Between them are rests, measured from 1.8 s
        // on so that the first note has time to fade.
        Assert.True(Peak(0.7f, 0.95f) > 0.43f && Peak(3.2f, 3.95f) > 0.43f);
        Assert.True(Peak(1.8f, 2.9f) < 0.03f);

        var chord = Left(Play(new Lute(), "D4+A4 -").Render());
        // 350 Hz lies between the two notes and belongs to neither, so it shows how strong a pitch
        // seems that was not played.
        Assert.True(Strength(chord, 293.66f) > 20 * Strength(chord, 350) && Strength(chord, 440) > 20 * Strength(chord, 350));

        // A misspelt note has to stop the rendering rather than be passed over in silence.
        foreach (var wrong in (string[])["H4", "A", "Ax4", "A4+", "4"])
            Assert.ThrowsAny<Exception>(() => Play(new Lute(), wrong).Render());
    }

    [Fact]
    public void WhatRingsOnAtTheEndOfALoopIsHeardAtItsStart()
    {
        // The note takes up the last quarter of a second of a loop of two. The loop may not grow
        // longer, so the ringing goes to the start, where the rests leave nothing else to be
        // heard.
        var line = Left(Play(new Lute(), ". . . . . . . A4", loops: true).Render());
        Assert.Equal(2 * Sound.Rate, line.Length);
        Assert.True(line[..2400].Max(MathF.Abs) > 0.2f);
        Assert.True(HasNoSeam(line));
    }

    [Fact]
    public void TheSameDescriptionGivesTheSameSound()
    {
        static SoundEffect Effect(float pitch) => new("test effect")
        {
            Room = new(0.3f, 0.2f),
            Layers =
            [
                new Noise { Grains = 4000, Resonances = [new([(0, 900), (0.2f, pitch)], 3)], Flutter = 20 },
                new Workshop.Tone { Pitch = 200, Buzz = 1, Roughness = 0.5f, Strain = 1 },
                new Struck { Tones = [(1, 1, 0.2f), (2.7f, 0.5f, 0.1f)] },
            ],
        };
        // Noise and roughness must come out the same each time, byte for byte.
        Assert.Equal(Effect(1500).Render(), Effect(1500).Render());
        Assert.Equal(Effect(1500).Description, Effect(1500).Description);
        // Even a resonance moved from 1500 to 1501 has to show in the description.
        Assert.NotEqual(Effect(1500).Description, Effect(1501).Description);
        var tune = Play(new Choir(), "D4+A4");
        Assert.Equal(tune.Render(), tune.Render());
    }

    [Fact]
    public void EverySoundOfTheGameEndsQuietlyOrWithoutASeam()
    {
        var names = Pack.Names("sounds/");
        Assert.NotEmpty(names);
        Assert.All(names, name =>
        {
            var bytes = Pack.Read(name)!;
            Assert.True(Sound.IsWhole(bytes));
            var line = Left(bytes);
            Assert.InRange(line.Max(MathF.Abs), 0.1f, 1);
            // A sound that goes round is judged by its seam, and any other must have died away by
            // its last sample, or it would click.
            if (new Sound(bytes).IsSeamless) Assert.True(HasNoSeam(line), $"{name} clicks where it begins again");
            else Assert.True(MathF.Abs(line[^1]) < 0.001f, $"{name} ends at {line[^1]}");
        });
    }

    [Fact]
    public void MusicIsPlayedFromThePackAndTakesNoMemory()
    {
        var name = SnowMusic.GreatBattle.Name;
        var whole = new Sound(Pack.Read("sounds/" + name)!);
        var (expected, heard) = (new float[Sound.Window * 2], new float[Sound.Window * 2]);

        // Counting begins once the whole sound and both buffers exist, so it covers just the
        // reading from the pack. The 100,000 bytes are the allowance for the entire piece.
        var before = GC.GetAllocatedBytesForCurrentThread();
        var music = Sounds.Get(name)!;
        for (var page = 0; page * Sound.Page < whole.Frames; page++)
        {
            whole.Read(page, expected);
            music.Read(page, heard);
            Assert.True(heard.AsSpan().SequenceEqual(expected));
        }
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000);

        var stretch = Pack.Find("sounds/" + name)!.Value;
        // A stretch that is one byte short must be refused.
        Assert.Null(Sound.In(stretch with { Length = stretch.Length - 1 }));
    }

    // Where it begins again, it goes on as it does right before and right after.
    static bool HasNoSeam(float[] line)
    {
        // The 240 samples from either side make 479 steps, and step 239 leads from the last sample
        // to the first. It may be at most 1.2 times as large as the largest of the others.
        float[] around = [.. line[^240..], .. line[..240]];
        var steps = around.Zip(around.Skip(1), static (from, to) => MathF.Abs(to - from)).ToArray();
        return steps[239] <= steps.Where(static (_, i) => i != 239).Max() * 1.2f;
    }

    /// <summary>
    /// Weighs one pitch by multiplying the line with its cosine and sine and adding up. The window
    /// rises from zero and falls back to it, which keeps other pitches from leaking in. The sum is
    /// not divided by the length, so results compare only between lines of the same length.
    /// </summary>
    static double Strength(float[] line, float pitch)
    {
        var (x, y) = (0.0, 0.0);
        for (var i = 0; i < line.Length; i++)
        {
            var window = 1 - Math.Cos(Math.Tau * i / line.Length);
            x += line[i] * window * Math.Cos(Math.Tau * pitch * i / Sound.Rate);
            y += line[i] * window * Math.Sin(Math.Tau * pitch * i / Sound.Rate);
        }
        return Math.Sqrt(x * x + y * y);
    }
}
