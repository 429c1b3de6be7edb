/*
 * Checks sounds that belong to objects in the scene: how they obey the stored switches, hold
 * during a pause and work after a change of scene. Make adds a RandomSound and returns the source
 * it has set up.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class SceneSoundsTests : AudioTest
{
    static AudioSource Make()
    {
        var sound = new RandomSound { soundClips = [Walking, Resting] };
        Scenes.Add(new SceneObject("Sound") { sound });
        return sound.soundSource!;
    }

    [Fact]
    public void TheSwitchOfSoundsIsKeptAndLeavesMusicAlone()
    {
        Preferences.Set("sm_sf", 0);
        var source = Make();
        // Switched off means muted, not stopped, so the sound can be heard again later without a
        // new start.
        Assert.True(source is { IsPlaying: true, Mute: true, Volume: 1, MaxDistance: 25 });

        var board = SoundsManager.Instance;
        // A source counts as music if it plays the board's musicClip; the two switches then act on
        // it and on the other source separately.
        Source.Clip = board.musicClip = Fighting;
        board.MusicActive = false;
        board.SoundsActive = true;
        Assert.Equal((false, true), (source.Mute, Source.Mute));
        Assert.Equal((1, 0), (Preferences.Get("sm_sf", -1), Preferences.Get("sm_mu", -1)));
    }

    [Fact]
    public void APauseHoldsWhatPlaysAndWhatBeginsInIt()
    {
        var (playing, stopped) = (Make(), Make());
        Player.PlayAmbientSound(Wind.Name, 1);
        Frames(2);
        var clock = TimeManager.Instance.MasterSource!;
        clock.Pause();
        var late = Make();
        // What is stopped during the pause must not be woken by Resume.
        SoundsManager.Instance.StopSource(stopped);
        Player.PlaySound(Click.Name, playInPause: true);
        Assert.Equal((false, false), (playing.IsPlaying, late.IsPlaying));
        clock.Resume();
        Frames(2);
        Expect.All((true, true, false, true), (playing.IsPlaying, late.IsPlaying, stopped.IsPlaying, Playing.Contains(Wind.Name)));
    }

    [Fact]
    public void TheNextSceneIsHeardToo()
    {
        Make();
        Scenes.Load(Scenes.Current);
        Frames(1);
        Assert.True(Make().IsPlaying);
    }
}
