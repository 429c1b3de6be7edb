/*
 * Mixes the crabs' sounds out of layers of noise, tones, clacks and bubbles, and bundles them into
 * voices. Each maker takes a name and a pitch that multiplies frequencies but leaves the times
 * alone, so variants differ in height and not in length, save for the hisses with their number of
 * clacks. The arrays are made once; Voice and TitanVoice put them together at each call.
 */
using Workshop;
using Wyrmbinder;
using static Content.Kelmar.CrabSounds;

namespace Content.Kelmar;

/// <summary>What is heard of crabs in a fight: bubbles and claws. The Titan's claws are as large as doors.</summary>
public static class CrabCries
{
    public static readonly SoundEffect[] Hisses = [Hiss("crab_hiss0", 1, 2), Hiss("crab_hiss1", 1.15f, 3), Hiss("crab_hiss2", 0.9f, 1)];
    public static readonly SoundEffect[] Cracks = [Crack("crab_crack0", 1), Crack("crab_crack1", 1.2f), Crack("crab_crack2", 0.86f)];
    public static readonly SoundEffect[] Creaks = [Creak("titan_creak0", 1), Creak("titan_creak1", 0.84f), Creak("titan_creak2", 1.14f)];
    /// <summary>
    /// The thud of 150 becomes 210 at a pitch of 1.4 and 117 at 0.78.
    /// </summary>
    public static readonly SoundEffect[] Groans = [Groan("titan_groan0", 1), Groan("titan_groan1", 1.4f), Groan("titan_groan2", 0.78f)];

    public static BeastSounds Voice() => Voices.Light(Hisses, Cracks, BeastBlows.Block, isHard: true);

    /// <summary>
    /// Voices.Heavy sets the volumes first. Both are then multiplied by the same 1.25, so the
    /// balance between them stays as it was.
    /// </summary>
    public static BeastSounds TitanVoice()
    {
        var voice = Voices.Heavy(Creaks, Groans, isHard: true);
        // He creaks where the drums of his music are.
        voice.groarCustomVolume *= 1.25f;
        voice.hitCustomVolume *= 1.25f;
        return voice;
    }

    /// <summary>
    /// The clacks start at 0.5, just before the noise has died at 0.55, and follow 0.15 apart:
    /// three of them fall at 0.5, 0.65 and 0.8. Stepping by 3 modulo 5 makes the bubbles hop, 420,
    /// 930, 590, 1100, 760, instead of climbing like a scale.
    /// </summary>
    static SoundEffect Hiss(string name, float pitch, int clacks) => new(name)
    {
        Volume = 0.65f,
        Layers =
        [
            new Noise
            {
                Volume = 0.7f, Flutter = [(0, 40), (0.5f, 70)], Resonances = [new([(0, 1500 * pitch), (0.5f, 3100 * pitch)], 2.5f)],
                Loudness = [(0, 0), (0.1f, 0.8f), (0.4f, 1), (0.55f, 0)],
            },
            .. Enumerable.Range(0, 7).Select(i => WaterSounds.Bubble(0.06f * i, 0.5f, (420 + 170 * (i * 3 % 5)) * pitch)),
            .. Enumerable.Range(0, clacks).SelectMany(i => Clack(0.5f + 0.15f * i, 0.9f, pitch)),
        ],
    };

    /// <summary>
    /// The tone leaps up and drops below its start: at a pitch of 1.2 from 1080 to 2040 and down to
    /// 840. The two bubbles fill the end.
    /// </summary>
    static SoundEffect Crack(string name, float pitch) => new(name)
    {
        Volume = 0.65f,
        Layers =
        [
            .. Clack(0, 1, 1.5f * pitch),
            new Tone
            {
                At = 0.02f, Volume = 0.6f, Pitch = [(0, 900 * pitch), (0.06f, 1700 * pitch), (0.22f, 700 * pitch)], Buzz = 0.7f, Roughness = 0.4f,
                Loudness = [(0, 0), (0.03f, 1), (0.24f, 0)],
            },
            WaterSounds.Bubble(0.16f, 0.6f, 800 * pitch), WaterSounds.Bubble(0.24f, 0.4f, 1100 * pitch),
        ],
    };

    // Ship's timber under strain, and stone that has not moved for years.
    static SoundEffect Creak(string name, float pitch) => new(name)
    {
        Volume = 0.6f,
        Room = new(1.4f, 0.2f, Size: 1.3f, Softness: 3500),
        Layers =
        [
            new Tone
            {
                // Tone and first resonance rise and fall together, with their peak at 0.5. The
                // clack comes at 0.95, when the loudness has reached zero.
                Pitch = [(0, 58 * pitch), (0.5f, 96 * pitch), (0.9f, 66 * pitch)], Buzz = 1, Roughness = 0.75f, Flutter = [(0, 11), (0.9f, 24)],
                Resonances = [new([(0, 260 * pitch), (0.5f, 520 * pitch), (0.9f, 300 * pitch)], 5), new(1150 * pitch, 7, 0.6f)], Loudness = [(0, 0), (0.2f, 0.8f), (0.6f, 1), (0.95f, 0)],
            },
            new Noise { Volume = 0.3f, Grains = [(0, 90), (0.9f, 400)], Resonances = [new(1500 * pitch, 5)], Loudness = [(0, 0), (0.5f, 1), (0.95f, 0)] },
            .. Clack(0.95f, 0.8f, 0.42f * pitch),
        ],
    };

    /// <summary>
    /// The bubbles hop here too, 190, 370, 550, 280, 460, 190. Content.Voice is written out because
    /// a bare Voice in that place would mean the method above.
    /// </summary>
    static SoundEffect Groan(string name, float pitch) => new(name)
    {
        Volume = 0.55f,
        Room = new(1.4f, 0.2f, Size: 1.3f, Softness: 3500),
        Layers =
        [
            BodySounds.Thud(0, 0.7f, 150 * pitch, 60, 0.2f), .. Clack(0, 0.8f, 0.6f * pitch),
            .. new Voice(70 * pitch, 0.8f, 0.6f).Shout(Content.Voice.O, Content.Voice.U, 0.6f, 1.5f, at: 0.04f, volume: 0.8f),
            .. Enumerable.Range(0, 6).Select(i => WaterSounds.Bubble(0.15f + 0.07f * i, 0.7f, (190 + 90 * (i * 2 % 5)) * pitch)),
        ],
    };
}
