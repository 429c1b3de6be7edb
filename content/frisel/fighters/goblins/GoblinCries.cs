/*
 * Makes the shouts and cries of pain for a small throat and a fat one, and bundles each set with
 * the sound of a blocked shield. The sounds are made once and kept in arrays; Voice and FatVoice
 * pass on those same arrays at each call.
 */
using Workshop;
using Wyrmbinder;
using static Content.Voice;

namespace Content.Frisel;

/// <summary>The voices of goblins. Ulgrot's has more room to come from.</summary>
public static class GoblinCries
{
    /// <summary>
    /// These must stay above the arrays: static fields are filled from top to bottom, and the
    /// arrays use both throats.
    /// </summary>
    static readonly Voice small = new(235, 0.5f, 1.18f), fat = new(128, 0.6f, 0.95f);

    public static readonly SoundEffect[] Shouts = ShoutsOf("goblin_shout", small), FatShouts = ShoutsOf("ulgrot_shout", fat);
    public static readonly SoundEffect[] Pains = small.Pains("goblin_pain", 0.34f), FatPains = fat.Pains("ulgrot_pain", 0.34f);

    public static BeastSounds Voice() => Voices.Light(Shouts, Pains, FightSounds.ShieldBlock);
    public static BeastSounds FatVoice() => Voices.Light(FatShouts, FatPains, FightSounds.ShieldBlock);

    /// <summary>
    /// The number is joined to the name, so "goblin_shout" yields goblin_shout0 to goblin_shout2.
    /// The laugh is four layers beginning at 0, 0.13, 0.26 and 0.4.
    /// </summary>
    static SoundEffect[] ShoutsOf(string name, Voice throat) =>
    [
        new(name + 0) { Volume = 0.38f, Layers = [.. throat.Shout(E, Ae, 0.2f, 1.3f), .. throat.Shout(A, Ae, 0.34f, 1.6f, at: 0.17f)] },
        new(name + 1) { Volume = 0.38f, Layers = throat.Shout(Ae, E, 0.45f, 1.5f) },
        // He laughs.
        new(name + 2)
        {
            Volume = 0.38f,
            Layers =
            [
                .. throat.Shout(E, E, 0.11f, 1.5f), .. throat.Shout(E, E, 0.11f, 1.4f, at: 0.13f),
                .. throat.Shout(E, Ae, 0.12f, 1.3f, at: 0.26f), .. throat.Shout(Ae, A, 0.26f, 1.15f, at: 0.4f),
            ],
        },
    ];
}
