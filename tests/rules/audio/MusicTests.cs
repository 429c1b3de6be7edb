/*
 * Checks how music fades, waits, changes with the zone and comes back after a battle or a quest.
 * Some tests call Player directly; others use Enter, which tells the HabitatsManager on `zones`
 * which habitat is current and leaves the choice of music to it. Both ways end at the one Music
 * source, whose clip and state Heard reads. Times are counted in frames, 60 to the second.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class MusicTests : AudioTest
{
    readonly SceneObject zones = new("Habitats", tag: "Habitats") { new HabitatsManager() };
    /// <summary>
    /// Three kinds of zone: slope has music but no start offsets, camp has music with the offset 0,
    /// and cave has an empty name, which means silence.
    /// </summary>
    readonly Habitat slope = Zone("walking"), camp = Zone("resting", 0), cave = Zone("");

    public MusicTests()
    {
        Scenes.Add(zones);
        foreach (var zone in (Habitat[])[slope, camp, cave]) zones.Add(zone.Owner);
    }

    static Habitat Zone(string music, params float[] startOffsets)
    {
        var audio = new HabitatAudio { Music = music, MusicVolume = 0.5f, StartOffsets = [.. startOffsets] };
        var zone = new Habitat { Audio = audio };
        // The object is not kept here, but putting the zone into it sets zone.Owner, which the
        // constructor needs to hang the zone below `zones`.
        _ = new SceneObject("Zone") { zone, audio };
        return zone;
    }

    void Enter(Habitat zone) => zones.Send(Messages.OnSetCurrentHabitat, zone, required: true);

    (string, bool) Heard => (Music.Clip?.Name ?? "", Music.IsPlaying);

    [Fact]
    public void MusicFadesInUpToItsVolume()
    {
        Player.FadeInMusic("walking", 2, 0.5f, offset: 3, delay: 0);
        Assert.Equal((0, 3), (Music.Volume, Music.Position));
        // The volume rises by 1/2 a second for a fade of 2, so half a second gives 0.25 and the
        // limit of 0.5 is reached after one second, not two.
        Frames(30);
        Assert.Equal(0.25f, Music.Volume, 0.02f);
        Frames(120);
        Assert.Equal(0.5f, Music.Volume);

        Player.FadeOutMusic(1);
        Frames(30);
        Assert.Equal(0.25f, Music.Volume, 0.02f);
        // A fade of 0 overrides the one still running: a frame later the music has stopped and its
        // name is forgotten.
        Player.FadeOutMusic(0);
        Frames(1);
        Assert.Equal((false, ""), (Music.IsPlaying, Player.GetLastMusic()));
    }

    [Fact]
    public void MusicCanWait()
    {
        Player.PlayMusic("walking", 0.5f);
        Player.PlayMusicDelayed("Musics/fighting", 0.5f, 0.8f);
        // The delay of 0.5 seconds is 30 frames. Until it is over the old tune goes on, and the
        // folder before the slash is no part of the clip's name.
        Frames(29);
        Assert.Equal(("walking", true), Heard);
        Frames(3);
        Assert.Equal(("fighting", true), Heard);
        Player.PlayMusicDelayed("walking", 0.1f, 1);
        // Stopping also cancels the start that is still pending, which would have come after 6
        // frames.
        Player.StopMusic();
        Frames(20);
        Assert.False(Music.IsPlaying);
    }

    /// <summary>Who begins to fish hears the zone's music fade into that of the water.</summary>
    [Fact]
    public void MusicThatFollowsAFadeStaysWheneverItBegins()
    {
        // Fade and delay both last 0.4 seconds, so the end of the one and the start of the other
        // fall together. The clock differs in each round, and rounding may put either first; in
        // both orders the new tune must survive the fade's final stop.
        for (var begun = 0; begun < 40; begun++)
        {
            Player.PlayMusic("walking", 0.5f);
            Frames(10);
            Player.FadeOutMusic(0.4f);
            Player.PlayMusicDelayed("fighting", 0.4f, 0.68f);
            Frames(30);
            Assert.Equal((("fighting", true), 0.68f, ""), (Heard, Music.Volume, Player.GetLastMusic()));
        }
    }

    [Fact]
    public void EachZoneHasItsOwnMusic()
    {
        Enter(slope);
        Frames(60);
        Assert.Equal((("walking", true), 0.5f), (Heard, Music.Volume));
        Enter(camp);
        Frames(60);
        Assert.Equal("walking", Heard.Item1);
        // A second after the border the old tune is still fading; the new one begins only when
        // that is done.
        Assert.InRange(Music.Volume, 0.1f, 0.25f);
        Frames(120);
        Assert.Equal((("resting", true), 0.5f), (Heard, Music.Volume));
        Enter(cave);
        Frames(100);
        Assert.False(Music.IsPlaying);
        Enter(slope);
        Frames(180);
        Assert.Equal((("walking", true), 0.5f), (Heard, Music.Volume));
    }

    [Theory]
    [InlineData(20)]
    [InlineData(60)]
    public void WhoTurnsBackAtABorderHearsTheOldMusicAgain(int frames)
    {
        Enter(slope);
        Frames(90);
        Enter(camp);
        // After 20 as after 60 frames the old tune is still on its way out. The long wait after
        // turning back gives a change that was not cancelled time to show itself.
        Frames(frames);
        Enter(slope);
        Frames(400);
        Assert.Equal((("walking", true), 0.5f), (Heard, Music.Volume));
        Enter(cave);
        Frames(frames);
        Enter(slope);
        Frames(400);
        Assert.Equal((("walking", true), 0.5f), (Heard, Music.Volume));
    }

    /// <summary>At the start of a world he falls through the zones in which the title stood.</summary>
    [Fact]
    public void APlaceThatWasLeftAtOnceIsNotWaitedFor()
    {
        Enter(slope);
        Frames(1);
        Enter(camp);
        // The slope's music had one frame to rise, so there is next to nothing to fade and the
        // camp's begins almost at once.
        Frames(2);
        Assert.Equal(("resting", true), Heard);

        Frames(90);
        Enter(slope);
        // Here the fade of the camp's music is cut short by a second change. The slope that was
        // passed through must not start later, nor may the silence of the cave hold up the next
        // tune.
        Frames(20);
        Enter(cave);
        Frames(200);
        Assert.False(Music.IsPlaying);
        Enter(slope);
        Frames(2);
        Assert.Equal(("walking", true), Heard);
    }

    [Fact]
    public void ATuneMayBeginInItsMiddle()
    {
        var player = new GameAudioManager { AUDIO_SOURCES = 1, SceneAudioClips = [new Medley("fighting")] };
        Scenes.Add(new SceneObject("Arena") { player });
        var begun = new HashSet<float>();
        // Without an offset PlayMusic picks one of the Beginnings. Were the picks even and
        // independent, thirty would miss one of the three about once in 64,000 runs.
        for (var i = 0; i < 30; i++)
        {
            player.StopMusic();
            player.PlayMusic("fighting", 1);
            begun.Add(player.CurrentMusicOffset());
        }
        Assert.Equal([0, 4, 8], begun.Order());
        // A given offset is taken as it is, even though 3 is not among the Beginnings.
        player.PlayMusic("fighting", 1, 3);
        Assert.Equal(3, player.CurrentMusicOffset());
    }

    sealed class Medley(string name) : SoundName(name)
    {
        public override IReadOnlyList<float> Beginnings => [0, 4, 8];
    }

    [Fact]
    public void ABattleTakesTheMusicAndGivesItBackWhereItWas()
    {
        Enter(camp);
        Frames(90);
        Enter(slope);
        Frames(20);
        // The battle breaks into the change from camp to slope. The slope's music, still waiting
        // for its turn, must not replace the fight's during the next 200 frames.
        Player.prevOffset = 6;
        Player.StopMusic();
        Player.PlayMusic("fighting", 0.9f, 0);
        Frames(200);
        Assert.Equal((("fighting", true), 0.9f), (Heard, Music.Volume));
        Enter(camp);
        Frames(94);
        Assert.Equal("resting", Heard.Item1);
        // 94 frames are about 1.6 seconds, so a tune begun at the camp's own offset of 0 could not
        // have come this far: the position stems from the stored prevOffset of 6.
        Assert.Equal(5.75f, Music.Position, 0.1f);
    }

    [Fact]
    public void AQuestHasTheMusicToItself()
    {
        Enter(slope);
        Player.PlayTemporaryMusic("Musics/fighting", 0.7f);
        // The change of zone is remembered but not heard. When the quest ends, the music is that
        // of the camp, where he is now, and not of the slope, where the quest began.
        Enter(camp);
        Frames(200);
        Assert.Equal(("fighting", true), Heard);
        Player.StopTemporaryMusic();
        Assert.Equal(("resting", true), Heard);
        Frames(12);
        Assert.Equal(0.5f, Music.Volume, 0.03f);
    }

    /// <summary>He fishes, or steps on a viewpoint, or opens the wizard's chest, while raiders roam the coast.</summary>
    [Fact]
    public void AQuestGetsItsMusicBackFromWhateverHadItMeanwhile()
    {
        Enter(slope);
        Player.PlayTemporaryMusic("Musics/fighting", 0.7f);
        Player.FadeOutMusic(0.4f);
        Player.PlayMusicDelayed("resting", 0.4f, 0.68f);
        Frames(60);
        // After this fade of 48 frames nothing plays, so PlayOpenWorldMusic has to start the
        // quest's tune anew and at its own volume, not merely let it go on.
        Player.FadeOutMusic(0.8f);
        Frames(60);
        Player.PlayOpenWorldMusic();
        Assert.Equal((("fighting", true), 0.7f), (Heard, Music.Volume));

        Player.PlayMusic("resting", 1);
        Player.PlayOpenWorldMusic();
        Assert.Equal("fighting", Heard.Item1);

        // Temporary tunes nest: the first stop returns to the outer one at 0.7, and only the
        // second gives the music back to the zone.
        Player.PlayTemporaryMusic("resting", 1);
        Player.StopTemporaryMusic();
        Assert.Equal((("fighting", true), 0.7f), (Heard, Music.Volume));
        Player.StopTemporaryMusic();
        Assert.Equal((("walking", true), false), (Heard, Player.TempMusicPlaying));
    }

    [Fact]
    public void MusicThatIsSwitchedOnAgainIsThatOfTheZone()
    {
        Enter(slope);
        Frames(90);
        Player.DisableMusics();
        Enter(camp);
        Frames(200);
        Assert.False(Music.IsPlaying);
        Player.EnableMusics();
        Frames(20);
        Assert.InRange(Music.Volume, 0.2f, 0.45f);
        Frames(100);
        Assert.Equal((("resting", true), 0.5f), (Heard, Music.Volume));
    }

    [Fact]
    public void AZoneSoundsNowAndThen()
    {
        // With a RandomAdd of 0 the click is due every 2 seconds exactly: heard at frame 2, over
        // by 92 and back by 132, while the wind goes on throughout.
        slope.Audio!.AmbientSounds = ["World/click"];
        (slope.Audio.Delay, slope.Audio.RandomAdd, slope.Audio.Ambient) = (2, 0, "Ambient/ambient_wind");
        Enter(slope);
        Frames(2);
        Assert.Equal(["ambient_wind", "click"], Playing);
        Frames(90);
        Assert.Equal(["ambient_wind"], Playing);
        Frames(40);
        Assert.Equal(["ambient_wind", "click"], Playing);
        Enter(camp);
        Frames(240);
        Assert.Empty(Playing);
    }
}
