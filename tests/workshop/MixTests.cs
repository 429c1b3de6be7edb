/*
 * Records the game's own sound while it is played and compares how loud its kinds are. One test
 * hears each arena fight for 40 seconds; the other leads the hero along the ways of a world and
 * records five seconds of running in each habitat he comes upon. Both take their figures from a
 * Hearing, which is given the one shared table of kinds.
 */
using Content;
using Content.Kelmar;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Tests;

/// <summary>What is heard of the game: its own mix, recorded while somebody plays, and weighed as an ear weighs it.</summary>
public class MixTests
{
    static readonly SoundKinds kinds = new(Project.OfContent);

    public static IEnumerable<TheoryDataRow<string>> Fights => Arena.Meetings.Select(static meeting => new TheoryDataRow<string>(meeting.Name));

    static readonly Dictionary<string, Content.Way[]> lands = new() { ["Frisel"] = Roads.All, ["Kelmar"] = Paths.All, ["Skae"] = CinderRoads.All };

    [Theory, Long(2)]
    [MemberData(nameof(Fights))]
    public void InAFightOneHearsTheWarningsThenTheBlowsThenTheFoeThenTheMusic(string fight)
    {
        using var game = new TestGame();
        Worlds.Register();
        var heard = new Hearing("Arena" + fight, kinds, seconds: 40);
        // An empty list would let the next check pass without a single warning having been heard.
        Assert.NotEmpty(heard.Warnings);
        Assert.All(heard.Warnings, static one => Assert.True(one.Decibels >= Prominence.Clear, $"{one.Warning.Sound} is lost after {one.Warning.At:F1} s."));
        var (blows, cries, music) = (heard.LoudnessOf(SoundKinds.Blows), heard.LoudnessOf(SoundKinds.Cries), heard.LoudnessOf(SoundKinds.Music));
        Assert.True(blows > cries && cries > music, $"Blows {blows:F1}, cries {cries:F1}, music {music:F1} LUFS.");
        // A script may ask for one of them by name.
        Assert.InRange(heard.Repeated, 0, 0.1f);
    }

    /// <summary>He comes to each place of a world, and runs there for a while.</summary>
    [Theory, Long]
    [InlineData("Frisel")]
    [InlineData("Kelmar")]
    [InlineData("Skae")]
    public void OnTheRoadTheStepsLieUnderTheMusicAndTheAir(string world)
    {
        UIStartPage.ChangedScene = true; // no title
        using var game = PlayedGame.Start(world, inWindow: false, withStory: false);
        game.Until(static () => WorldGame.IfWorld is { Player.Enabled: true });
        // The spawners are switched off before the walk, so that their monsters neither get in the
        // hero's way nor sound in the recording.
        foreach (var spawner in Scenes.FindAll<MonsterSpawner>()) spawner.Owner.SetActive(false);
        var (hero, places) = (game.Find("Player"), new Dictionary<Habitat, string>());
        foreach (var spot in lands[world].SelectMany(static way => way.Every(20)))
        {
            hero.Position = spot.OnGround();
            game.Frames(3);
            // A habitat is measured at the first spot where it is met; spots that lie in none are
            // passed over.
            if (HabitatsManager.Instance.CurrentHabitat is not { } place || places.ContainsKey(place)) continue;
            // The last music fades out, and the next one in.
            game.Wait(4);
            // The mixer records from here until this is set to null again, so the five seconds of
            // running are all that is weighed.
            var recording = Speaker.Mixer.Recording = new(kinds.Of);
            game.Hold(Keyboard.W, () => game.Wait(5));
            Speaker.Mixer.Recording = null;
            var heard = new Hearing(recording, kinds);
            var (steps, music, air) = (heard.LoudnessOf(SoundKinds.Steps), heard.LoudnessOf(SoundKinds.Music), heard.LoudnessOf(SoundKinds.Air));
            // Steps must be audible and yet below both the air and the music. A failure keeps its
            // figures until the end, so one run tells of all the wrong places.
            places[place] = steps < air && steps < music && steps > Loudness.Silence ? "" : $"{place.Owner.Name}: steps {steps:F1}, air {air:F1}, music {music:F1} LUFS";
        }
        // A walk that met hardly any habitat would prove little.
        Assert.True(places.Count > 5);
        Assert.All(places.Values, static wrong => Assert.Equal("", wrong));
    }
}
