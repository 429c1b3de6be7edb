/*
 * Checks the order and timing of a playlist by listening to the Music source frame by frame.
 * Playlist builds the list inactive, with one child object for each step, and GotoAndPlay sets it
 * going. Listen then notes each change of tune, with "" for silence.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class PlaylistTests : AudioTest
{
    // A step is a second of silence, two of music and half a one of fading.
    AudioSequence Playlist(bool loops, params string[] musics)
    {
        var list = new AudioSequence { Loop = loops };
        Scenes.Add(new SceneObject("Playlist", active: false)
        {
            list,
            musics.Select(music => new SceneObject(music) { new AudioSequenceStep { Music = music, SilenceTime = 1, Duration = 2, FadeOutDuration = 0.5f } }),
        });
        return list;
    }

    List<string> Listen(float seconds)
    {
        var heard = new List<string>();
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            Frames(1);
            var now = Music.IsPlaying ? Music.Clip!.Name : "";
            // LastOrDefault gives null for an empty list, so silence at the very start is noted
            // too.
            if (heard.LastOrDefault() != now) heard.Add(now);
        }
        return heard;
    }

    /// <summary>
    /// Each step takes 3.5 seconds, so a looping list is back at walking after 8. The index 2 lies
    /// past the last step and plays nothing.
    /// </summary>
    [Theory]
    [InlineData(true, 0, ",walking,,resting,,walking")]
    [InlineData(false, 0, ",walking,,resting,")]
    [InlineData(false, 1, ",resting,")]
    [InlineData(false, 2, "")]
    public void StepsFollowEachOther(bool loops, int first, string heard)
    {
        var list = Playlist(loops, "walking", "resting");
        list.GotoAndPlay(first);
        Assert.Equal(heard, string.Join(",", Listen(9)));
        Assert.Equal(loops, list.Owner.IsActive);
    }

    [Fact]
    public void APausedStepBeginsAgainHoweverOftenItWasPaused()
    {
        var list = Playlist(false, "walking", "resting");
        list.GotoAndPlay(0);
        Listen(5);
        list.Pause();
        list.Pause();
        // Two pauses need just one Resume, which repeats the step from its second of silence.
        Assert.Equal([""], Listen(3));
        list.Resume();
        Assert.Equal(["", "resting"], Listen(2));
    }

    [Fact]
    public void AStepThatIsLeftDoesNotCutOffTheNext()
    {
        var list = Playlist(false, "walking", "resting");
        list.GotoAndPlay(0);
        Listen(1.5f);
        list.GotoAndPlay(1);
        // The step that was left would have ended its music 1.5 seconds from here, in the middle
        // of the new one.
        Assert.Equal(["", "resting"], Listen(2.9f));
    }
}
