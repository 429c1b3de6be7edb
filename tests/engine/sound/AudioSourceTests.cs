/*
 * Measures what an AudioSource sends to the left and right ear, and how its position and playing
 * state change while time passes. Hear pulls samples straight from the mixer, Frames runs the
 * game's own frames, and Speaker.Advance moves the sounds on without mixing them. The base class
 * supplies the source, a tone of one second and a seamless hum of half a second, both with a peak
 * of 0.5. Each test makes its settings, calls Play and then listens, and every further Hear
 * carries on where the last one ended.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class AudioSourceTests : SoundTest
{
    /// <summary>
    /// The tone peaks at 0.5, so volume 0.5 gives 0.25, volume 15 counts as 1, and a negative
    /// volume or NaN is silent. Panned fully aside, one ear gets 0.5 * 1.414 = 0.707 and the other
    /// nothing; pan 9 counts as 1.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0.5f, 0.5f)]
    [InlineData(0.5f, 0, 0.25f, 0.25f)]
    [InlineData(15, 0, 0.5f, 0.5f)]
    [InlineData(-1, 0, 0, 0)]
    [InlineData(float.NaN, 0, 0, 0)]
    [InlineData(1, -1, 0.707f, 0)]
    [InlineData(1, 1, 0, 0.707f)]
    [InlineData(1, 9, 0, 0.707f)]
    public void IsAsLoudOnEachSideAsItsVolumeAndPanSay(float volume, float pan, float left, float right)
    {
        (Source.Clip, Source.Volume, Source.Pan) = (Tone, volume, pan);
        Source.Play();
        var heard = Hear(0.2f);
        Assert.Equal(left, Peak(heard.Left), 0.01);
        Assert.Equal(right, Peak(heard.Right), 0.01);
    }

    [Theory]
    [InlineData(1, 480, 1)]
    [InlineData(2, 960, 0.5f)]
    [InlineData(0.5f, 240, 2)]
    public void IsFasterAtAHigherPitch(float pitch, int waves, float seconds)
    {
        (Source.Clip, Source.Pitch) = (Tone, pitch);
        Source.Play();
        // At pitch 2 the 480 waves a second become 960, which makes 384 in 0.4 seconds. One more
        // or less is allowed, because the stretch can begin or end within a wave.
        Assert.Equal(waves * 0.4f, Waves(Hear(0.4f).Left), 1.0);
        // Stops a millisecond before the end, and the next two milliseconds step over it. At pitch
        // 2 the clip lasts 0.5 seconds: 0.4 + 0.099 = 0.499, then 0.501.
        Hear(seconds - 0.401f);
        Assert.True(Source.IsPlaying);
        Hear(0.002f);
        Assert.False(Source.IsPlaying);
        Assert.Equal(0, Peak(Hear(0.1f).Left));
    }

    [Fact]
    public void LoopsWithoutASeam()
    {
        (Source.Clip, Source.Loop) = (Hum, true);
        Source.Play();
        Hear(0.1f);
        // The hum holds 120 whole waves, so looped it must equal one unbroken sine. The comparison
        // starts 4800 samples in, for the 0.1 seconds already heard.
        var expected = Sine(240, 0.5f, 1.7f);
        var heard = Hear(1.5f).Left;
        for (var i = 0; i < heard.Length; i++) Assert.Equal(expected[i + 4800], heard[i], 0.01);
        // 1.6 seconds are three rounds of 0.5 and 0.1 of the fourth. Without the loop 0.4 seconds
        // remain, which the next 0.41 use up.
        Assert.Equal(0.1f, Source.Position, 0.001);
        Source.Loop = false;
        Hear(0.41f);
        Assert.False(Source.IsPlaying);
    }

    [Fact]
    public void PlaysFromAnyPosition()
    {
        // Louder from moment to moment, so that one can hear where it is.
        Source.Clip = Make("rising", [.. Sine(480, 1, 2).Select((s, i) => s * i / 96000)]);
        Source.Position = 1;
        Source.Play();
        // The peak at any moment is half the position in seconds, so it tells where the source is:
        // 1.05 gives 0.525.
        Assert.Equal(0.525f, Peak(Hear(0.05f).Left), 0.01);
        Assert.Equal(1.05f, Source.Position, 0.001);
        Source.Position = 0.3f;
        // The jump is blended with what played before, so this stretch is left out. The next one
        // runs from 0.35 to 0.4 and peaks at 0.2.
        Hear(0.05f);
        Assert.Equal(0.2f, Peak(Hear(0.05f).Left), 0.01);

        Source.Pause();
        Assert.False(Source.IsPlaying);
        Assert.Equal(0.4f, Source.Position, 0.001);
        Hear(1);
        Source.Play();
        Assert.Equal(0.4f, Source.Position, 0.001);

        // As after a pause of the game: set, then played, while it was going on unheard.
        Source.Position = 1.5f;
        // Play keeps a position that was set just before it, even on a source that is going on.
        // Once a frame has passed, another Play starts from 0.
        Source.Play();
        Assert.Equal(1.5f, Source.Position, 0.001);
        Frames(1);
        Source.Play();
        Assert.Equal(0, Source.Position);

        Source.Position = -0.25f;
        Assert.Equal(0, Source.Position);
        // Past the end of the two-second clip a source that doesn't loop is finished, whereas a
        // negative position becomes 0.
        Source.Position = 100;
        Assert.False(Source.IsPlaying);
        Source.Loop = true;
        Source.Position = 100;
        Source.Play();
        Assert.Equal((true, 0), (Source.IsPlaying, Source.Position));
    }

    [Fact]
    public void WaitsBeforeADelayedPlay()
    {
        Source.Clip = Tone;
        Source.PlayDelayed(0.25f);
        // A source that waits for its delay already counts as playing, but its position stays at 0
        // until the delay is over.
        Assert.True(Source.IsPlaying);
        Assert.Equal(0, Peak(Hear(0.25f).Left));
        Assert.Equal(0, Source.Position);
        Assert.Equal(0.5f, Peak(Hear(0.1f).Left), 0.01);
    }

    [Fact]
    public void StopsWhenItsClipChangesOrItsObjectGoes()
    {
        // Without a clip Play does nothing. Setting the same clip again lets the sound go on; only
        // a different one stops it.
        Source.Play();
        Assert.False(Source.IsPlaying);
        Source.Clip = Tone;
        Source.Play();
        Source.Clip = Tone;
        Assert.True(Source.IsPlaying);
        Source.Clip = Hum;
        Assert.False(Source.IsPlaying);

        Source.Play();
        Source.Owner.SetActive(false);
        // Play has no effect while the owner is inactive. Below it is PlaysWhenEnabled that starts
        // the source when the owner becomes active.
        Source.Play();
        Assert.False(Source.IsPlaying);
        Source.PlaysWhenEnabled = true;
        Source.Owner.SetActive(true);
        Assert.True(Source.IsPlaying);
        Source.Owner.Destroy();
        Frames(1);
        Assert.False(Source.IsPlaying);
    }

    [Theory]
    [InlineData(0, 0, 0.5f, 0.5f)]
    [InlineData(0, 5, 0.5f, 0.5f)]
    [InlineData(0, 15, 0.25f, 0.25f)]
    [InlineData(0, 25, 0, 0)]
    [InlineData(0, 40, 0, 0)]
    [InlineData(15, 0, 0.137f, 0.326f)]
    public void FadesWithDistance(float x, float z, float left, float right)
    {
        // Turned right, so that the way to the source is turned too.
        Scenes.Add(new SceneObject("Ears", at: new(100, 0, 0), yaw: 90) { new Listener() });
        (Source.Clip, Source.MinDistance, Source.MaxDistance) = (Tone, 5, 25);
        // Loudness is full up to 5, gone from 25 and falls evenly between: at 15 it is (25 - 15) /
        // (25 - 5) = 0.5 of 0.5. To the side the ears differ, but their squares add up to the
        // same: 0.137² + 0.326² = 2 * 0.25².
        Source.Play();
        Source.Owner.Position = new Vector3(100 + z, 0, -x);
        // The frame passes the new place on to the sound, and the first 0.05 seconds are not
        // measured, as the loudness is still gliding there.
        Frames(1);
        Hear(0.05f);
        var heard = Hear(0.1f);
        Assert.Equal(left, Peak(heard.Left), 0.01);
        Assert.Equal(right, Peak(heard.Right), 0.01);
    }

    [Theory]
    [InlineData(0.1f, 0.5f)]
    [InlineData(10, 0)]
    public void ReachesNoFurtherThanItsMaxDistance(float away, float peak)
    {
        // MaxDistance is smaller than MinDistance here, which leaves no span to fade over. Close
        // by the tone must still be full, and far away silent.
        Scenes.Add(new SceneObject("Ears") { new Listener() });
        (Source.Clip, Source.MinDistance, Source.MaxDistance) = (Tone, 1, 0.5f);
        Source.Owner.Position = new(0, 0, away);
        Source.Play();
        Assert.Equal(peak, Peak(Hear(0.1f).Left), 0.01);
    }

    [Fact]
    public void TakesItsTimeWhenNobodyCanHear()
    {
        var looping = Source.Owner.Add<AudioSource>();
        (looping.Clip, looping.Loop) = (Hum, true);
        Source.Clip = Tone;
        Source.PlayDelayed(0.5f);
        looping.Play();
        // 89 frames make 1.483 seconds. Less the delay the tone is at 0.983 of 1, and the hum is
        // 0.483 into its third round. The 0.02 seconds that follow carry only the tone past its
        // end.
        for (var i = 0; i < 89; i++) Speaker.Advance(1 / 60f);
        Assert.True(Source.IsPlaying);
        Assert.Equal(89 / 60f - 0.5f, Source.Position, 0.001);
        Assert.Equal(89 / 60f - 1, looping.Position, 0.001);
        Speaker.Advance(1 / 50f);
        Assert.False(Source.IsPlaying);
        Assert.True(looping.IsPlaying);
    }

    [Fact]
    public void GivesItsSettingsToItsCopies()
    {
        (Source.Clip, Source.Volume, Source.Pitch, Source.Loop, Source.MaxDistance) = (Tone, 0.3f, 1.5f, true, 20);
        Source.Play();
        var copy = Source.Owner.Copy().Get<AudioSource>()!;
        Expect.All((Tone, 0.3f, 1.5f, true, 20), (copy.Clip, copy.Volume, copy.Pitch, copy.Loop, copy.MaxDistance));
        // The settings go over to the copy, but not the playing.
        Assert.False(copy.IsPlaying);
    }
}
