/*
 * Checks the sound player: its pool of three sources, the names and delays it accepts, fades,
 * pauses and the switches for sounds and music. A sound takes the first free source, so Sources[0]
 * is the one to look at after a single call. A pause comes from the master clock, to which the
 * player reacts by itself; pausing and switching off both mute, and a source is heard only when
 * neither holds.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class SoundPlayerTests : AudioTest
{
    [Fact]
    public void WhoeverFindsThePoolEmptyIsNotHeard()
    {
        Player.PlaySound("Interface/click");
        Frames(30);
        // With click still playing, two sources are free, so the third swish0 is lost without an
        // error.
        for (var i = 0; i < 3; i++) Player.PlaySound("swish0", 0.5f);
        Assert.Equal(["click", "swish0", "swish0"], Playing);
        // 70 frames after its start click is over, while both swish0 still run. The wind therefore
        // gets the first source and fills the pool again.
        Frames(40);
        Player.PlaySound("ambient_wind", 0.5f);
        Assert.Equal("ambient_wind", Sources[0].Clip!.Name);
        Assert.Null(Player.GetValidSource());
    }

    [Fact]
    public void ASoundThatIsMissingIsNamedAndTakesNoSource()
    {
        Player.PlaySound("Interface/clack");
        Player.PlaySound("");
        Assert.Empty(Playing);
        // The warning gives the name without its folder. An empty name is passed over without any
        // warning.
        Assert.Equal(["[ WARNING ] : AudioManager::PlaySound -> sound not found ! clack"], Warnings);
    }

    [Fact]
    public void ASoundCanWait()
    {
        Player.PlaySoundDelayed("Player/swish0", 0.8f, false, 0.5f, -1);
        Frames(29);
        Assert.Empty(Playing);
        Frames(4);
        Assert.Equal((0.8f, -1f), (Sources[0].Volume, Sources[0].Pan));
        Assert.True(Sources[0].IsPlaying);
        Player.PlaySoundDelayed("click", 0);
        // The range appends an index below the given count to the name, so a count of 1 can only
        // give swish0.
        Player.PlaySoundRange("Player/swish", 1);
        Assert.Equal(["swish0", "click", "swish0"], Playing);
    }

    [Fact]
    public void OnlyTheOwnNameOfAClipStopsIt()
    {
        Player.PlaySound("Player/swish0");
        Player.PlaySound("click");
        Player.PlaySound("swish0");
        // PlaySound drops the folder but StopSound compares the name as given, so this stops
        // nothing. The bare name stops both sources that play the clip.
        Player.StopSound("Player/swish0");
        Assert.Equal(3, Playing.Length);
        Player.StopSound("swish0");
        Assert.Equal(["click"], Playing);
    }

    [Fact]
    public void TheSurroundingsAreHeardOnce()
    {
        Player.PlayAmbientSound("Ambient/ambient_wind", 0.4f);
        // With or without its folder it is the same clip, and a second request for it is ignored.
        Player.PlayAmbientSound("ambient_wind", 0.4f);
        Frames(200);
        Assert.Equal(["ambient_wind"], Playing);
        Player.StopAmbientSounds();
        Assert.False(Player.IsPlayingAmbient("ambient_wind"));
        Player.PlayAmbientSound("ambient_wind", 0.4f);

        // Its source is free again, and what plays there now is no part of the surroundings.
        Player.StopSound("ambient_wind");
        Player.PlaySound("click");
        Player.StopAmbientSounds();
        Assert.Equal(["click"], Playing);
    }

    [Fact]
    public void ASoundThatFadesLeavesItsSourceToTheNextAtFullVolume()
    {
        Player.PlaySoundWithFade("click", 2);
        Frames(30);
        // A fade of 2 seconds from full volume has lost a quarter after half a second.
        Assert.Equal(0.75f, Sources[0].Volume, 0.03f);
        // The fade is broken off by the stop. Were it still tied to the source, it would pull down
        // the volume of the sound that takes it next.
        Sources[0].Stop();
        Player.PlaySound("swish0", 0.9f);
        Frames(10);
        Assert.Equal(0.9f, Sources[0].Volume);
    }

    [Fact]
    public void APauseSilencesAllButTheInterface()
    {
        Player.PlaySound("click");
        Player.PlayMusic("walking", 0.5f, 3);
        Frames(6);
        var clock = TimeManager.Instance.MasterSource!;
        clock.Pause();
        var position = Player.CurrentMusicOffset();
        Expect.All((0, true, true), (Listener.Volume, Sources[0].Mute, Music.Mute));
        // A sound allowed in the pause turns the listener up again, so the others stay silent only
        // because their own sources are muted.
        Player.PlaySound("Interface/click", playInPause: true);
        Assert.Equal((1, false), (Listener.Volume, Sources[1].Mute));
        // An ordinary sound during the pause brings the listener back to 0.
        Player.PlaySound("swish0");
        Assert.Equal(0, Listener.Volume);
        Frames(60);
        clock.Resume();
        Expect.All((1, false, false), (Listener.Volume, Sources[0].Mute, Music.Mute));
        // The 60 frames of the pause must not move the music on.
        Assert.Equal(position, Player.CurrentMusicOffset(), 0.01f);

        Player.StopMusic();
        // Resume brings back only what was playing, not music that had been stopped before.
        clock.Pause();
        clock.Resume();
        Assert.False(Music.IsPlaying);
    }

    [Fact]
    public void ASoundWithAPlaceStandsStillInAPauseAndThenGoesOn()
    {
        var clock = TimeManager.Instance.MasterSource!;
        AudioSource roar = new() { Clip = Walking, MaxDistance = 20 }, late = new() { Clip = Fighting, MaxDistance = 20 };
        Scenes.Add(new SceneObject("Beast") { roar, new SceneObject("Another") { late } });
        Player.Play3DSound(roar);
        Frames(30);
        // The roar has played for half a second. Had it run on through the 60 frames of the pause,
        // it would stand at 1.5 and miss the range below.
        clock.Pause();
        Player.Play3DSound(late);
        Player.PlaySound("Interface/click", playInPause: true);
        Frames(60);
        Assert.Equal((false, false), (roar.IsPlaying, late.IsPlaying));
        clock.Resume();
        Frames(1);
        Assert.True(late.IsPlaying);
        Assert.InRange(roar.Position, 0.4f, 0.7f);
    }

    [Fact]
    public void WhatWasSwitchedOffInAPauseIsHeardOnceItIsOnAgain()
    {
        Player.PlayAmbientSound("ambient_wind", 0.4f);
        Player.PlayMusic("walking", 0.5f);
        var clock = TimeManager.Instance.MasterSource!;
        clock.Pause();
        Player.DisableSounds();
        Player.DisableMusics();
        // The end of the pause must not lift the mute, since the switch is still off.
        clock.Resume();
        Assert.True(Sources[0].Mute);
        Player.EnableSounds();
        Player.EnableMusics();
        Assert.Equal((true, false), (Sources[0].IsPlaying, Sources[0].Mute));
        Assert.Equal((true, false), (Music.IsPlaying, Music.Mute));
    }

    [Fact]
    public void SoundsThatAreSwitchedOffStaySoInTheNextGame()
    {
        var fire = new AudioSource { Clip = Wind, Loop = true, MaxDistance = 20 };
        Scenes.Add(new SceneObject("Fire") { fire });
        // It is heard when the story switches it on.
        var asleep = new AudioSource { Clip = Walking, PlaysWhenEnabled = true };
        Scenes.Add(new SceneObject("Machine", active: false) { asleep });
        var second = new GameAudioManager { AUDIO_SOURCES = 1, GenericAudioClips = [Click] };
        Scenes.Add(new SceneObject("Second") { second });
        Player.PlaySound("click");
        // The switch reaches sources throughout the scene, even one on an inactive object, and is
        // remembered beyond this player: `next`, created afterwards, starts with sounds off and
        // music on.
        second.DisableSounds();
        Assert.True(fire.Mute && asleep.Mute);
        second.PlaySound("click");
        Assert.Equal(["click"], Playing);

        var next = new GameAudioManager { AUDIO_SOURCES = 1, GenericAudioClips = [Click] };
        Scenes.Add(new SceneObject("Next") { next });
        next.Play3DSound(fire);
        Expect.All((false, true, false), (next.SoundsEnabled, next.MusicsEnabled, fire.IsPlaying));
        next.EnableSounds();
        Assert.False(fire.Mute);
    }

    [Fact]
    public void AFireIsHeardOnlyFromNearby()
    {
        var ears = Scenes.Add(new SceneObject("Main Camera", tag: "MainCamera", at: new(0, 0, 30)) { new Camera(), new Listener() });
        var fire = new AudioSource { Clip = Wind, Loop = true, MaxDistance = 20 };
        Scenes.Add(new SceneObject("Fire") { fire, new WorldAmbientSound() });
        // The source reaches 20, and the ears stand at 30, then 19, then 21. The 12 frames after
        // each move leave time for the distance to be looked at again.
        Frames(12);
        Assert.False(fire.IsPlaying);
        ears.Position = new(0, 0, 19);
        Frames(12);
        Assert.Equal((true, false), (fire.IsPlaying, fire.Mute));
        TimeManager.Instance.MasterSource!.Pause();
        Frames(1);
        Assert.True(fire.Mute);
        TimeManager.Instance.MasterSource.Resume();
        ears.Position = new(0, 0, 21);
        Frames(12);
        // Out of reach the fire is stopped and not muted, so no mute is left over from the pause.
        Assert.Equal((false, false), (fire.IsPlaying, fire.Mute));
    }

    [Fact]
    public void APlayerWithoutSourcesSaysSoAndIsSilent()
    {
        var mute = new GameAudioManager { GenericAudioClips = [Click] };
        Scenes.Add(new SceneObject("Mute") { mute });
        // The missing pool is reported once, at the start; later calls do nothing and add no
        // error.
        Assert.Contains("pool size", Assert.Single(Errors));
        mute.PlaySound("click");
        mute.PlayMusic("walking", 1);
        mute.StopAllSources();
        Frames(2);
        Assert.Single(Errors);
    }

    /// <summary>
    /// The name includes its folder, so finding the clip by it must make no garbage either.
    /// </summary>
    [Fact]
    public void PlayingMakesNoGarbage() => Assert.Equal(0, Garbage(() =>
    {
        Player.PlaySound("Interface/click", 0.5f);
        Frames(1, 0.4);
    }));

    [Fact]
    public void AWorldThatBeginsInAPauseIsSilentUntilItGoesOn()
    {
        var clock = TimeManager.Instance.MasterSource!;
        clock.Pause();
        Scenes.Add(new SceneObject("World") { new GameAudioManager { AUDIO_SOURCES = 1 } });
        // No pause begins after this player is made, so it has to ask for the state of the clock
        // when it starts.
        Assert.Equal(0, Listener.Volume);
        clock.Resume();
        Assert.Equal(1, Listener.Volume);
    }
}
