/*
 * Checks which sounds heroes, beasts and creatures make when the messages of a fight are sent to
 * them. The constructor first puts `many` into the scene, a pool of 16 sources that is ample for
 * these tests, and Heard lists by name what its sources are playing. The voices last one second,
 * so 60 frames let a cry run out.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class FighterSoundTests : AudioTest
{
    static readonly SoundName ouch0 = Make("ouch0", Sine(400, 0.5f, 1)), ouch1 = Make("ouch1", Sine(400, 0.5f, 1)), thud = Make("thud", Sine(100, 0.5f, 1)),
        roar0 = Make("roar0", Sine(90, 0.5f, 1)), roar1 = Make("roar1", Sine(80, 0.5f, 1));

    readonly GameAudioManager many = new() { AUDIO_SOURCES = 16, GenericAudioClips = [ouch0, ouch1, thud, roar0, roar1, Click] };

    public FighterSoundTests() => Scenes.Add(new SceneObject("Many") { many });

    string[] Heard => [.. many.Owner.Components.OfType<AudioSource>().Where(s => s.IsPlaying).Select(s => s.Clip!.Name).Order()];

    [Fact]
    public void TheHeroHasOneVoice()
    {
        var hero = Scenes.Add(new SceneObject("Player") { new PlayerSounds { humanOuch = [ouch0], playerHit = [thud] } });
        hero.Send(Messages.PlayHitSuffer, required: true);
        Frames(12);
        hero.Send(Messages.PlayHitSuffer, required: true);
        Assert.Equal(["ouch0", "thud", "thud"], Heard);
        // At frame 66 the first hit's sounds, due to end at 60, are over, while those of the
        // second, begun at 12, still run. An ouch0 among them shows that the second cry replaced
        // the first and was not dropped.
        Frames(54);
        Assert.Equal(["ouch0", "thud"], Heard);
    }

    [Fact]
    public void ABeastDoesNotRepeatItsRoar()
    {
        var beast = Scenes.Add(new SceneObject("Beast") { new BeastSounds { beastGroan = [roar0, roar1] } });
        var last = "";
        for (var i = 0; i < 12; i++)
        {
            beast.Send(Messages.PlayBeastGroarSound, 0.5f, required: true);
            var roar = Assert.Single(Heard);
            Assert.NotEqual(last, roar);
            last = roar;
            // 70 frames outlast a roar, so the next round finds just the new one.
            Frames(70);
        }
    }

    [Fact]
    public void ABeastCriesWithTwoVoicesAtMost()
    {
        var beast = Scenes.Add(new SceneObject("Beast") { new BeastSounds { beastHit = [ouch0], hitCustomVolume = 0.3f } });
        // The third cry is dropped although the pool has free sources.
        for (var i = 0; i < 3; i++) beast.Send(Messages.PlayBeastSufferSound, true, required: true);
        Assert.Equal(["ouch0", "ouch0"], Heard);
        Assert.Equal(0.3f, many.Owner.Get<AudioSource>()!.Volume);
        Frames(70);
        beast.Send(Messages.PlayBeastSufferSound, true);
        Assert.Single(Heard);
    }

    /// <summary>
    /// One of the two sounds is left out only at throwTime 0 with the switch off; at -1 the switch
    /// changes nothing.
    /// </summary>
    [Theory]
    [InlineData(-1, true, 2)]
    [InlineData(-1, false, 2)]
    [InlineData(0, true, 2)]
    [InlineData(0, false, 1)]
    public void AThrowMayBeWoundUpInSilence(float throwTime, bool throwsUseNormalSwish, int sounds)
    {
        var beast = Scenes.Add(new SceneObject("Beast") { new BeastSounds { beastGroan = [roar0], beastSwish = [Click], throwsUseNormalSwish = throwsUseNormalSwish } });
        beast.Send(Messages.OnNotifyChargeReady, new AttackMoveData("throw") { throwTime = throwTime }, required: true);
        Assert.Equal(sounds, Heard.Length);
    }

    [Fact]
    public void ACreatureIsHeardWhenItRuns()
    {
        var source = new AudioSource();
        var toad = Scenes.Add(new SceneObject("FireToad") { source, new FireToadSound { runAudioClip = Click } });
        // 0.3 seconds are 18 frames: silent after 17, heard by 20.
        toad.Send(Messages.Run3DSound, 0.3f, required: true);
        Frames(17);
        Assert.False(source.IsPlaying);
        Frames(3);
        Assert.True(source.IsPlaying);
        // Without this stop the last check would meet the sound that is already playing.
        source.Stop();
        many.DisableSounds();
        toad.Send(Messages.Run3DSound, 0f);
        Assert.False(source.IsPlaying);
    }
}
