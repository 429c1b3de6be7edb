/*
 * Synthesises the growls and yelps of the wolves and bundles them into two sets of sounds, light
 * and deep. Fighters hold Voice or DeepVoice as a method, and calling it yields the sounds;
 * MurkjawsPack does so once for each of its wolves. Growl layers a rolling tone, a shout and a
 * snap.
 */
using Workshop;
using Wyrmbinder;
using static Content.Voice;

namespace Content.Frisel;

/// <summary>The voices of wolves. Those of the black ones come from deeper down.</summary>
public static class WolfCries
{
    /// <summary>
    /// The number becomes part of the sound's name, so the deep growls count on from 3.
    /// </summary>
    public static readonly SoundEffect[] Growls =
        [Growl(0, 1), Growl(1, 0.87f), Growl(2, 1.15f)], DeepGrowls = [Growl(3, 0.68f, loud: 0.62f), Growl(4, 0.6f, loud: 0.62f)];
    public static readonly SoundEffect[] Yelps =
        new Voice(430, 0.2f, 1.1f).Pains("wolf_yelp", 0.32f), DeepYelps = new Voice(190, 0.45f, 0.85f).Pains("black_wolf_yelp", 0.32f);

    public static BeastSounds Voice() => Voices.Light(Growls, Yelps, BeastBlows.Block);
    public static BeastSounds DeepVoice() => Voices.Heavy(DeepGrowls, DeepYelps);

    // It rolls in the throat, and ends in a snap of the jaws.
    static SoundEffect Growl(int number, float pitch, float loud = 0.5f) => new("wolf_growl" + number)
    {
        Volume = loud,
        Layers =
        [
            new Tone
            {
                // The roll climbs to 92 * pitch, where the shout takes over: at pitch 0.6 both
                // meet at 55.2. The resonances don't move with pitch.
                Pitch = [(0, 62 * pitch), (0.4f, 78 * pitch), (0.7f, 92 * pitch)], Buzz = 1, Roughness = 0.75f,
                Strain = 1.2f, Flutter = [(0, 22), (0.7f, 31)],
                Resonances = [new([(0, 330), (0.7f, 520)], 3), new([(0, 1050), (0.7f, 1400)], 4, 0.6f), new(2500, 5, 0.35f)], UpTo = 4500,
                Loudness = [(0, 0), (0.15f, 0.7f), (0.6f, 1), (0.74f, 0)],
            },
            .. new Voice(92 * pitch, 0.55f, 0.85f).Shout(O, A, 0.17f, 1.7f, breath: 0.5f, at: 0.68f),
            new Struck { At = 0.86f, Volume = 0.3f, Pitch = 1900 * pitch, Loudness = [(0, 0.8f), (0.002f, 1), (0.06f, 0)], Tones = [(1, 1, 0.03f), (1.7f, 0.7f, 0.02f)] },
        ],
    };
}
