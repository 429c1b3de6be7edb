using Workshop;
using static Content.Voice;

namespace Content;

/// <summary>Jory: young, quick, and never without a sound when he strikes.</summary>
public static class HeroVoice
{
    static readonly Voice jory = new(168);

    public static readonly SoundEffect[] Efforts =
    [
        Effort(0, jory.Shout(A, O, 0.26f, 1.35f)),
        Effort(1, jory.Shout(E, A, 0.3f, 1.25f)),
        Effort(2, jory.Shout(U, O, 0.2f, 1.2f, breath: 0.4f)),
        Effort(3, jory.Shout(O, A, 0.36f, 1.45f)),
        Effort(4, jory.Shout(Ae, E, 0.24f, 1.4f)),
        Effort(5, jory.Shout(A, A, 0.44f, 1.5f, breath: 0.2f)),
        Effort(6, jory.Shout(U, U, 0.18f, 1.1f, breath: 0.6f)),
        Effort(7, jory.Shout(E, E, 0.28f, 1.55f)),
        Effort(8, jory.Shout(O, U, 0.3f, 1.2f, breath: 0.35f)),
        // "Hey-ah!"
        Effort(9, [.. jory.Shout(E, Ae, 0.16f, 1.2f, volume: 0.7f), .. jory.Shout(A, A, 0.32f, 1.5f, at: 0.15f)]),
    ];

    public static readonly SoundEffect[] Cries =
    [
        Cry(0, jory.Shout(A, U, 0.38f, 1.6f, breath: 0.35f)),
        Cry(1, jory.Shout(O, O, 0.3f, 1.3f, breath: 0.5f)),
        Cry(2, jory.Shout(Ae, A, 0.45f, 1.75f)),
        // The air is knocked out of him, then he groans.
        Cry(3, [.. jory.Shout(U, A, 0.15f, 1.1f, breath: 0.9f), .. jory.Shout(U, U, 0.4f, 1.05f, at: 0.2f, volume: 0.55f)]),
    ];

    static SoundEffect Effort(int number, Layer[] layers) => new("human_effort" + number) { Volume = 0.3f, Layers = layers };
    static SoundEffect Cry(int number, Layer[] layers) => new("human_ouch" + number) { Volume = 0.38f, Layers = layers };
}
