/*
 * Builds the voices of three sorts of pirate from synthesised layers. Three throats of different
 * pitch go through the same recipes, so the sorts differ in sound and not in what they shout. The
 * effects are made once, as static fields, and the methods that return a BeastSounds only join
 * them to the parry sound, which the three have in common.
 */
using Workshop;
using Wyrmbinder;
using static Content.Voice;

namespace Content.Kelmar;

/// <summary>The voices of pirates. All of them sound as if there were water in it.</summary>
public static class PirateCries
{
    /// <summary>
    /// Keep these above the arrays: static fields are set from top to bottom, and ShoutsOf needs
    /// the throats ready.
    /// </summary>
    static readonly Voice sailor = new(178, 0.45f, 1.02f), officer = new(232, 0.3f, 1.12f), captain = new(84, 0.65f, 0.82f);

    public static readonly SoundEffect[] Shouts = ShoutsOf("pirate_shout", sailor), Pains = sailor.Pains("pirate_pain", 0.38f, static () => [Bubbling(0.05f, 0.35f)]);
    public static readonly SoundEffect[] SharpShouts = ShoutsOf("corsair_shout", officer), SharpPains = officer.Pains("corsair_pain", 0.38f, static () => [Bubbling(0.05f, 0.35f)]);
    public static readonly SoundEffect[] DeepShouts = ShoutsOf("reefgrin_shout", captain), DeepPains = captain.Pains("reefgrin_pain", 0.38f, static () => [Bubbling(0.05f, 0.35f)]);

    public static BeastSounds Voice() => Voices.Light(Shouts, Pains, PirateSounds.Parries);
    public static BeastSounds SharpVoice() => Voices.Light(SharpShouts, SharpPains, PirateSounds.Parries);
    public static BeastSounds DeepVoice() => Voices.Light(DeepShouts, DeepPains, PirateSounds.Parries);

    static SoundEffect[] ShoutsOf(string name, Voice throat) =>
    [
        // "Arr!", the long way and the short.
        new(name + 0) { Volume = 0.42f, Layers = [.. throat.Shout(A, Ae, 0.62f, 1.35f), Bubbling(0.1f, 0.5f)] },
        new(name + 1) { Volume = 0.42f, Layers = [.. throat.Shout(A, O, 0.3f, 1.6f), Bubbling(0.05f, 0.3f)] },
        // "Yo-ho!"
        new(name + 2) { Volume = 0.42f, Layers = [.. throat.Shout(E, O, 0.24f, 1.15f), .. throat.Shout(O, O, 0.42f, 1.5f, at: 0.26f), Bubbling(0.3f, 0.4f)] },
    ];

    /// <summary>
    /// The curves stretch with the length: at 0.5 seconds the pitch is highest after 0.25 and the
    /// loudness after 0.15.
    /// </summary>
    static Tone Bubbling(float at, float seconds) => new()
    {
        At = at, Volume = 0.3f, Pitch = [(0, 420), (seconds * 0.5f, 760), (seconds, 520)],
        Flutter = [(0, 21), (seconds, 34)], Loudness = [(0, 0), (seconds * 0.3f, 1), (seconds, 0)],
    };
}
