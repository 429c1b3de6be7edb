/*
 * Checks that repeated sounds differ: variants do not follow themselves, and clips whose Varies is
 * true change a little in pitch and loudness. The constructor gives a player of its own the three
 * steps, which vary, and Click, which does not. One test reads the names of the clips, the other
 * measures the sound that comes out.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What keeps the same sounds from tiring the ear.</summary>
public class VarietyTests : AudioTest
{
    static readonly SoundName[] steps = [.. Enumerable.Range(0, 3).Select(static i => new Lively(Make($"step{i}", Sine(480, 0.5f, 0.1f)).Name))];

    readonly GameAudioManager player = new() { AUDIO_SOURCES = 4, GenericAudioClips = [.. steps, Click] };

    public VarietyTests() => Scenes.Add(new SceneObject("Hero") { player });

    sealed class Lively(string name) : SoundName(name)
    {
        public override bool Varies => true;
    }

    string Heard => player.Owner.Components.OfType<AudioSource>().Single(static source => source.IsPlaying).Clip!.Name;

    [Fact]
    public void NoVariantIsHeardTwiceRunning()
    {
        var heard = new List<string>();
        for (var i = 0; i < 60; i++)
        {
            // Both ways of choosing a variant take turns, so they must share the memory of the
            // last one. The steps last 6 frames and are over before the next round.
            if (i % 2 == 0) player.PlaySoundRange("Player/step", 3);
            else steps.Any().Play();
            heard.Add(Heard);
            Frames(10);
        }
        Assert.DoesNotContain(heard.Zip(heard.Skip(1)), static pair => pair.First == pair.Second);
        // Without repeats no name can fill more than 30 of the 60 places, so it is the lower limit
        // that tests the balance.
        Assert.All(steps, step => Assert.InRange(heard.Count(name => name == step.Name), 10, 30));
    }

    [Fact]
    public void OnlyWhatIsNoInstrumentChangesItsPitchAndLoudness()
    {
        var (lively, tuned) = (Listen("step0"), Listen("click"));
        // The lower limits show that there is variety at all, the upper ones that it stays small.
        // About 43 waves fit into 0.09 seconds at 480 Hz, so a change of 5 percent is some two
        // waves.
        Assert.InRange(lively.Max(static one => one.Peak) / lively.Min(static one => one.Peak), 1.1f, 1.27f);
        Assert.InRange(lively.Max(static one => one.Waves) / (float)lively.Min(static one => one.Waves), 1.05f, 1.15f);
        Assert.Single(tuned.Distinct());

        (float Peak, int Waves)[] Listen(string name) => [.. Enumerable.Range(0, 20).Select(_ =>
        {
            player.PlaySound(name, 0.5f);
            // The variation does not show in the source, whose volume and pitch stay as asked;
            // only the output reveals it.
            Assert.Equal((0.5f, 1), (player.Owner.Get<AudioSource>()!.Volume, player.Owner.Get<AudioSource>()!.Pitch));
            var (left, _) = Hear(0.09f);
            player.StopSound(name);
            // Lets the stopped sound leave the output before the next is measured.
            Hear(0.1f);
            return (MathF.Round(Peak(left), 2), Waves(left));
        })];
    }
}
